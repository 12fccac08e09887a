/*
 * Lists the debug actions for the vendor models of a device: binding the configuration server,
 * reading, setting and clearing the box configuration, and sending scene ids. Reading, setting and
 * clearing share one formatter, so each shows the configuration that came back rather than the one
 * sent. The three presets are built by `setPorts` and differ only in title, log name and bytes.
 */
import type { Message } from '@/bluetooth-mesh/messages/Messages';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { tk } from '@/i18n/tk';
import { action, type DebugAction, type DebugSection } from './DebugAction';

const texts = tk.internal.debug.vendor;

const configurationText = ({ configuration }: Message<'QuendraConfigurationStatus'>): string =>
  `got ${toHex(configuration)}`;

/** A count of entries, then the type and the ports of each. */
const setPorts = (
  key: (typeof texts)[keyof typeof texts],
  log: string,
  bytes: readonly number[],
): DebugAction =>
  action(
    { key },
    { log, run: ({ device }) => device.mesh.setBoxConfiguration(bytes), answers: configurationText },
  );

/**
 * In the presets, `[1, 0, 0]` is one entry of type 0 on port 0, and `[1, 2, 0, 1, 2]` is one entry
 * of type 2 on ports 0, 1 and 2. No byte gives the number of ports.
 */
export const vendorActions: DebugSection = {
  title: { key: texts.title },
  actions: [
    action(
      { key: texts.bind_config_key },
      {
        log: 'onPressBindConfigKey',
        run: ({ device: { models, deviceMeshAddress } }) =>
          models.bindElementApplicationKey(Vendors.orvanta.BOX_CONFIG_SERVER, deviceMeshAddress.asNumber),
        answers: () => 'bound config key',
      },
    ),
    action(
      { key: texts.get_reconfig_state },
      {
        log: 'onPressGetConfig',
        run: ({ device }) => device.mesh.getBoxConfiguration(),
        answers: configurationText,
      },
    ),
    setPorts(texts.set_reconfig_light, 'onPressSetConfig', [1, 0, 0]),
    setPorts(texts.set_reconfig_ctl, 'onPressSetConfigCtl', [1, 1, 0, 1]),
    setPorts(texts.set_reconfig_hsl, 'onPressSetConfigHsl', [1, 2, 0, 1, 2]),
    action(
      { key: texts.clear_reconfig },
      {
        log: 'onPressClearConfig',
        run: ({ device }) => device.mesh.clearConfiguration(),
        answers: configurationText,
      },
    ),
    action(
      { key: texts.set_scene_ids },
      {
        log: 'onPressSetSceneIds',
        // The ids are fixed here and do not depend on the scenes the network knows.
        run: ({ device }) => device.mesh.setSceneIds([2, 3, 4], device.deviceMeshAddress.asNumber),
      },
    ),
  ],
};
