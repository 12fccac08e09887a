import { type ConnectionState, connectionStateDebugDescription } from '@/link/connection/ConnectionState';

/** How far a device has got with a configuration that makes it another one. */
export type ConfigurationState =
  | {
      type:
        | 'idle'
        | 'binding'
        | 'bindingComplete'
        | 'reconfiguring'
        | 'reconfiguringReset'
        | 'reconfiguringComplete'
        /** The device has the configuration and has left the network. */
        | 'complete';
    }
  | { type: 'connecting'; taskState: ConnectionState }
  | {
      type: 'error';
      reason: 'fatalError' | 'connectionError' | 'indirect' | 'bindingError';
      cause?: unknown;
    };

export function configurationStateDebugDescription(state: ConfigurationState): string {
  switch (state.type) {
    case 'error':
      return `error/${state.reason}`;
    case 'connecting':
      return `connecting/${connectionStateDebugDescription(state.taskState)}`;
    default:
      return state.type;
  }
}
