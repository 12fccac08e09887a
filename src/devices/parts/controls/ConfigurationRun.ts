import type { Effect } from 'effect';
import { action, makeObservable, observableRef } from 'mobx';
import type { AppServices } from '@/core/runtime/linvoRuntime';
import { untilDone } from '@/core/services/work';
import type { DeviceControls } from './DeviceControls';
import type { ModuleConfigurationState } from './ModuleConfigurationState';

/** How a device is told what one of its modules does, or all of them, for a page to follow. */
export class ConfigurationRun {
  state: ModuleConfigurationState = { type: 'idle' };
  private cancellation = new AbortController();

  constructor(private readonly controls: DeviceControls) {
    makeObservable(this, { state: observableRef, setState: action });
  }

  setState(state: ModuleConfigurationState): void {
    this.state = state;
  }

  /** Returns at once. A run that still goes on gives way: this one tells what is open, whenever it was chosen. */
  start(program: Effect.Effect<void, unknown, AppServices>): void {
    this.cancellation.abort();
    this.cancellation = new AbortController();
    const { signal } = this.cancellation;
    this.controls.device.reach.uiSetAttention(false);
    this.setState({ type: 'loading' });
    void untilDone(this.controls.runConfiguration(program, signal)).then((state) => {
      if (!signal.aborted) this.setState(state);
    });
  }

  cancel(): void {
    this.cancellation.abort();
    this.setState({ type: 'idle' });
  }
}
