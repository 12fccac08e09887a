import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { ConnectRules } from './ConnectFooter';
import type { TargetOffers } from './useChooseTarget';

/** Sensors with the same page. */
export type SensorKind = 'furnitureSensor' | 'jungSensor' | 'sensor' | 'steinelSensor' | 'lightingPadSensor';

/** "plain" to look at; the others lead to another choice, "guarded" not before devices of a former app are updated. */
type TargetRow = 'plain' | 'guarded' | 'open';

export interface SensorRules {
  /** How the page shows what the sensor acts on. What is missing the sensor can't have, and counts as nothing. */
  rows: { readonly [type in ModuleTarget['type']]?: TargetRow };
  /** What the row of the target offers instead. */
  change: (module: { held: ModuleTarget | null }) => TargetOffers;
  connect: ConnectRules;
  /** Explains the row that leads to another choice. */
  hint?: TextKey;
}

const nothing = () => ({});
const swapToDisconnect = tk.device.remote.reset_channel_replacement;

/** What differs between the pages of sensors. */
export const sensorRules: Readonly<Record<SensorKind, SensorRules>> = {
  furnitureSensor: {
    rows: { group: 'guarded' },
    change: () => ({ showReset: true }),
    connect: { isGuarded: true },
    hint: swapToDisconnect,
  },
  jungSensor: {
    rows: { self: 'plain', group: 'plain', scene: 'plain' },
    change: nothing,
    connect: {},
  },
  sensor: {
    rows: { self: 'plain', group: 'guarded', scene: 'open' },
    change: () => ({ showSceneSelection: true, showReset: true }),
    connect: { showSceneSelection: true },
    hint: swapToDisconnect,
  },
  steinelSensor: {
    rows: { group: 'guarded' },
    change: () => ({ showReset: true }),
    connect: { worksOffline: true },
    hint: swapToDisconnect,
  },
  lightingPadSensor: {
    rows: { self: 'guarded', group: 'guarded' },
    change: ({ held }) => ({ showSelf: held?.type !== 'self' }),
    connect: {},
    hint: tk.device_settings.lighting_pad_selection.control_replacement,
  },
};
