import { when } from 'mobx';
import { tk } from '@/i18n/tk';
import { action, type DebugSection } from './DebugAction';

/** In milliseconds. A scan may take a while until a device of the network is heard. */
const PATIENCE = 30_000;

export const connectionActions: DebugSection = {
  title: { key: tk.internal.debug.connection },
  actions: [
    action('Disconnect network', {
      log: 'disconnect',
      run: async ({ network }) => network.link.disconnect(),
      answers: () => 'disconnected',
    }),
    action('Connect network', {
      log: 'connect',
      run: async ({ network }) => {
        network.link.connect();
        await when(() => network.link.isConnected, { timeout: PATIENCE });
      },
      answers: () => 'connected',
    }),
  ],
};
