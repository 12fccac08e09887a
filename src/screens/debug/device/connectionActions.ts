import { tk } from '@/i18n/tk';
import { action, type DebugSection } from './DebugAction';

export const connectionActions: DebugSection = {
  title: { key: tk.internal.debug.connection },
  actions: [
    action('Disconnect network', { log: 'disconnect', run: async ({ network }) => network.disconnect() }),
    action('Connect network', { log: 'connect', run: async ({ network }) => network.connect() }),
  ],
};
