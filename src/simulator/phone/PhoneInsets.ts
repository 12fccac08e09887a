import type { EdgeInsets } from 'react-native-safe-area-context';
import { Signal } from './Signal';

/** What the phone's own bars take of each edge of the window. */
export class PhoneInsets {
  edges: EdgeInsets = { top: 24, right: 0, bottom: 34, left: 0 };
  private readonly changed = new Signal();

  onChange = this.changed.add;

  set(edges: Partial<EdgeInsets>): void {
    this.edges = { ...this.edges, ...edges };
    this.changed.emit();
  }
}
