import type { EdgeInsets } from 'react-native-safe-area-context';
import { Signal } from './Signal';

/** What the phone's own bars take of each edge of the window. */
export class PhoneInsets {
  edges: EdgeInsets;
  private readonly changed = new Signal();

  constructor(platform: 'android' | 'ios') {
    this.edges = { top: platform === 'ios' ? 47 : 24, right: 0, bottom: 34, left: 0 };
  }

  onChange = this.changed.add;

  set(edges: Partial<EdgeInsets>): void {
    this.edges = { ...this.edges, ...edges };
    this.changed.emit();
  }
}
