import type { Translate } from '@/core/translation/TranslatedText';
import { type IconKind, selectAndroidOrIOS } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { hasFirmware } from '@/mesh/nodes/firmwareNeeds';
import { testIds } from '@/ui/testIds';
import type { HelpEntry, HelpSection } from './HelpEntry';
import { boxPictures, remoteEcoPictures, remotePictures } from './helpPictures';

interface HelpTexts {
  title: TextKey;
  subtitle?: TextKey;
  description1: { text: TextKey };
}

type Page = [texts: HelpTexts, icon: IconKind, own?: Partial<Pick<HelpEntry, 'testID' | 'images'>>];

const { setup, device, config, network } = tk.help;
const { general, device: deviceIds, network: networkIds } = testIds.help;

const updates: Page = [setup.device_ota, 'ui/update'];

const sections: readonly { title: TextKey; testID: string; pages: readonly Page[] }[] = [
  {
    title: tk.help.general_title,
    testID: general.config,
    pages: [
      [setup.device_placement, 'modules/location'],
      [setup.setup_order, 'ui/listNumber'],
      [setup.setup_mode, 'ui/import'],
      [setup.network_create, 'ui/import'],
      [setup.room, 'rooms/defaultroom'],
      [setup.led_status, 'devices/steinelRound'],
      [setup.device_add, 'ui/add'],
      [setup.device_configure, 'ui/configuration'],
      [setup.device_reset, 'ui/reset'],
      ...(hasFirmware() ? [updates] : []),
      [setup.migration, 'ui/upgrade'],
      [setup.compatibility, 'modules/bluetooth'],
    ],
  },
  {
    title: tk.help.devices_title,
    testID: deviceIds.motionSensor,
    pages: [
      [device.zentrio, 'devices/quendra6', { testID: deviceIds.zentrio, images: boxPictures }],
      [device.wallswitch, 'devices/wallSwitchOrvanta', { testID: deviceIds.wallswitch }],
      [device.wallswitch_us, 'devices/wallSwitchOrvantaUS', { testID: deviceIds.wallswitch }],
      [device.remote, 'devices/bleRemote2', { testID: deviceIds.remote, images: remotePictures }],
      [device.remote_eco, 'devices/bleRemote2', { testID: deviceIds.remote, images: remoteEcoPictures }],
      [device.furniture_switch, 'devices/remoteDirection', { testID: deviceIds.furnitureSwitch }],
      [config.enocean_switch, 'devices/enoceanSwitch4Buttons', { testID: deviceIds.enoceanSwitch }],
      [device.two_channel_interface, 'devices/socket', { testID: deviceIds.twoChannel }],
      [device.four_channel_interface, 'devices/switchDouble', { testID: deviceIds.fourChannel }],
      [device.motion_sensor, 'devices/motionSensor'],
      [device.zentrio_sensors, 'ui/sensor', { testID: deviceIds.sensors }],
      [device.modul_q, 'devices/QSeries'],
      [device.cubic, 'devices/Cubic'],
      [device.q_four, 'devices/QFour'],
      [device.zen, 'devices/zen'],
      [device.lighting_pad_lounge, 'devices/lightingPadRound'],
      [device.gateway, 'devices/meshGateway'],
      [device.ledvance_socket, 'devices/socket'],
      [device.jung_wallswitch, 'devices/switchDouble'],
      [device.jung_socket, 'devices/socket'],
      [device.steinel_devices, 'devices/socket'],
    ],
  },
  {
    title: tk.help.network_title,
    testID: networkIds.management,
    pages: [
      [tk.help.rooms, 'rooms/defaultroom'],
      [tk.help.groups, 'ui/grid'],
      [tk.help.scenes, 'ui/scene'],
      [tk.help.scheduling, 'modules/time'],
      [tk.help.poweroff_behaviour, 'modules/electricity'],
      [tk.help.lock_mode, 'devices/lock'],
      [tk.help.network_management, 'ui/networkDecentral'],
      [network.share, selectAndroidOrIOS('ui/share', 'ui/shareIOS')],
      [tk.help.webapi, 'ui/windowConsole'],
      [tk.help.veriviruvav, 'ui/magic'],
    ],
  },
  {
    title: tk.help.faq_title,
    testID: networkIds.management,
    pages: [
      [tk.help.app20, 'ui/new'],
      [tk.help.mesh_network, 'ui/networkDecentral'],
      [tk.help.network_range, 'ui/distance'],
      [tk.help.supported_langauges, 'modules/speech'],
      [tk.help.supported_os, 'devices/smartphone'],
      [tk.help.mainspowered_devices, 'modules/electricity'],
      [tk.help.batteypowered_devices, 'ui/batteryFull'],
    ],
  },
];

/** Describes a page that isn't opened from the list. */
export const helpEntry = (
  t: Translate,
  { title, subtitle = title, description1 }: HelpTexts,
  icon: IconKind,
  own?: Page[2],
): HelpEntry => ({
  title: t(title),
  subtitle: t(subtitle),
  icon,
  helpText: t(description1.text),
  testID: general.config,
  ...own,
});

/** The user manual: its pages, in sections. */
export const help = (t: Translate): HelpSection[] =>
  sections.map(({ title, testID, pages }) => ({
    title: t(title),
    data: pages.map(([texts, icon, own]) => helpEntry(t, texts, icon, { testID, ...own })),
  }));

/** What to do when something doesn't work. It stands above the sections. */
export const firstHelp = (t: Translate): HelpEntry => helpEntry(t, tk.help.trouble, 'ui/help');
