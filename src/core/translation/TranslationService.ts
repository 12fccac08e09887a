import { Effect } from 'effect';
import { makeObservable, observableRef, runInAction } from 'mobx';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { Logger } from '../logger/Logger';
import { getLocalizedIconDefaultName } from './iconDefaultNames';
import { asTranslatedText, dynamicText, type Translate, type TranslatedText } from './TranslatedText';
import translationsReady from './translations';

const logger = new Logger('serv:translation');

/** What the service reads of a module of a switch or remote. */
export interface NamedModule {
  /** Counted from 0. */
  id: number;
  parentDeviceType: string;
}

const { preset } = tk.group_management;

/** The names among which a user's own name isn't: a newly chosen icon may replace them. */
const PRESET_NAMES: readonly TextKey[] = [
  preset.bathroom,
  preset.bedroom,
  preset.deskroom,
  preset.diningroom,
  preset.dressingroom,
  preset.fitnessroom,
  preset.garage,
  preset.gazebo,
  preset.kitchen,
  preset.laundryroom,
  preset.livingroom,
  preset.nursery,
  preset.toilet,
  preset.warehouse,
  preset.scene,
  preset.cosy,
  preset.day,
  preset.default,
  preset.evening,
  preset.food,
  preset.friends,
  preset.morning,
  preset.night,
  preset.party,
  preset.romantic,
  preset.winter,
  preset.basement,
  preset.garden,
  tk.group_management.default.name,
  tk.group_management.default.room_name,
  tk.group_management.scene.default.name,
];

/** What the service asks of the catalogue. */
export interface DeviceTypes {
  kindOf(type: string | undefined): DeviceKind;
  getLocalizedDeviceDefaultName(type: string | undefined, t: Translate): TranslatedText;
}

const { switch: switches, remote } = tk.group_selection;

/** Whatever else controls others is a sensor. */
const KIND_NAMES: { readonly [kind in DeviceKind]?: TextKey } = {
  wallSwitch: switches.default,
  wallSwitchUS: switches.default,
  modernWallSwitch: switches.default,
  wallController: switches.default,
  socket: switches.default,
  multiSensor: switches.default,
  remote,
  remoteEco: remote,
  furnitureSwitch: remote,
};

const CATEGORY_NAMES = new Map<string, TextKey>(Object.entries(tk.devices_category));

/** Texts for stores, models and everything else without a view. */
export class TranslationService {
  t?: Translate = undefined;

  constructor(private readonly deviceTypes: DeviceTypes) {
    makeObservable(this, { t: observableRef });
  }

  init(): Effect.Effect<void> {
    return Effect.promise(async () => {
      const t = await translationsReady;
      runInAction(() => {
        this.t = t;
      });
    });
  }

  /** The translate function; every text is empty until the service has started. */
  get translations(): Translate {
    return this.t ?? (() => asTranslatedText(''));
  }

  get provisionCompleteToastLabel() {
    return this.translations(tk.provisioning.device.notification_complete);
  }

  get updateUnknownDeviceLabel() {
    return this.translations(tk.device_update.found.unknown_name);
  }

  get deviceDefaultNameLabel() {
    return this.translations(tk.device_settings.title);
  }

  get roomDefaultNameLabel() {
    return this.translations(tk.group_management.default.room_name);
  }

  get networkSectionLabel() {
    return this.translations(tk.network_manager.local);
  }

  get networkSectionArchivedLabel() {
    return this.translations(tk.network_manager.archived);
  }

  get networkDefaultNameLabel() {
    return this.translations(tk.data.default.network_name);
  }

  get networkDefaultDemoNameLabel() {
    return this.translations(tk.data.default.demo_network_name);
  }

  get networkDefaultLocationLabel() {
    return this.translations(tk.data.default.location_name);
  }

  get settingsPublishNoneLabel() {
    return this.translations(tk.advanced_device_settings.publish.none_description);
  }

  getDeviceNameForType(type?: string): TranslatedText {
    return this.deviceTypes.getLocalizedDeviceDefaultName(type, this.translations);
  }

  getTypeDeviceName(type: string): TranslatedText {
    return this.translations(KIND_NAMES[this.deviceTypes.kindOf(type)] ?? tk.common.sensor);
  }

  getModuleName({ parentDeviceType, id }: NamedModule): TranslatedText {
    const { remote_all_channels, rozize } = tk.data.device_name;
    const kind = this.deviceTypes.kindOf(parentDeviceType);
    if (kind === 'lightingPad') {
      const { direct_sensor, indirect_sensor } = rozize.lighting.pad;
      return this.translations(id === 5 ? indirect_sensor : direct_sensor);
    }
    const name = this.getDeviceNameForType(parentDeviceType);
    if (kind !== 'remoteEco') return dynamicText(`${name} ${id + 1}`);
    // The eco remote's first module acts on all channels, so that the others are numbered by their id.
    return dynamicText(`${name} ${id === 0 ? this.translations(remote_all_channels) : id}`);
  }

  getModuleDescriptionLabel({ id, parentDeviceType }: NamedModule): TranslatedText {
    logger.verbose('get module description label', { id, parentDeviceType });
    return this.translations(tk.group_selection.switch.no);
  }

  /** Tells a name that came with an icon from one that the user typed. */
  isPresetRoomText(text: string): boolean {
    const name = text.trim();
    return PRESET_NAMES.some((key) => this.translations(key) === name);
  }

  getNameForIcon(icon: string, fallback: string): TranslatedText {
    return getLocalizedIconDefaultName(icon, fallback, this.translations);
  }

  /** Told apart from a room of the same name, an imported group carries this word after its own. */
  getGroupSuffix(): TranslatedText {
    return this.translations(tk.group_management.default.name);
  }

  getFilterCategory(category: string): TranslatedText | undefined {
    const key = CATEGORY_NAMES.get(category);
    return key && this.translations(key);
  }
}
