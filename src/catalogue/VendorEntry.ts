import type { TextKey } from '@/i18n/TextKey';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import type { ConfigEntryType, InputKind } from './ConfigEntryType';
import type { DeviceKind } from './DeviceKind';
import type { MeshModels } from './meshModels';

export type Vendor =
  | 'Orvanta'
  | 'Mirelo'
  | 'Rozize'
  | 'Steinel'
  | 'Jung'
  | 'Fela'
  | 'Ledvance'
  | 'Sengled'
  | 'Nordic'
  | 'Generic'
  | 'Enocean'
  | 'Tandrel';

/** How a device behaves; "zentrio" is a box. */
export type DeviceCategory =
  | 'unknown'
  | 'zentrio'
  | 'lightness'
  | 'lightCtl'
  | 'lightHsl'
  | 'genericOnOff'
  | 'genericLevel'
  | 'permanent'
  | 'switch'
  | 'remote'
  | 'sensor'
  | 'gateway';

export type FilterCategory = 'light' | 'controller' | 'sensor' | 'zentrio' | 'other';

export type IconId = `${'devices' | 'modules' | 'ui'}/${string}`;

/** What sits on which ports of a box; `type` is a type of the catalogue. */
export interface FixedPort<Type extends string> extends BoxConfigurationEntryJson {
  type: Type;
}

/** Facts that most device types have in common, and that an entry therefore may leave out. */
export interface CommonFacts<Type extends string = string> {
  /** How many ports of a box the type takes, one after the other; -1 for what never sits on a box. */
  requiredSlotCount: number;
  /** The code of the type in the configuration of a box; -1 if it has none, null if it is never written. */
  boxConfigEntryType: ConfigEntryType | -1 | null;
  /** Ports of a box for lights, lifts and the like. */
  actuatorSlots: number;
  /** Ports of a box for an input. */
  sensorSlots: number;
  /** EnOcean switches that the device can be taught. */
  enoceanSlots: number;
  /** What the user may put on the ports, in the order of the menu. */
  configurableActuators: readonly Type[];
  configurableSensors: readonly Type[];
  /** What is wired to the ports of a preconfigured device. */
  configuration: readonly FixedPort<Type>[];
  /** The type of the switch that is built into the device and shows as a device of its own. */
  ownSwitch: Type | null;
  /** What was backed up as one of these types may come back as this one, and the other way round. */
  interchangeableWith: readonly Type[];
  /** A battery device that sleeps: it has to be woken before the app talks to it. */
  needsAttention: boolean;
  /** Elements from one button, rocker or channel of the device to the next. */
  elementCount: number;
  switchBehaviour: 'legacy' | 'modern' | 'motionSensor';
  /** Nodes below this firmware version are offered an update. */
  latestFirmware: string;
  /** The version inside the firmware package. */
  firmwareVersion: string;
  kelvinMin: number;
  kelvinMax: number;
  groupPublishBindings: readonly number[];
  groupSubscribeBindings: readonly number[];
}

/** A text of the catalogues, or the name of a product that no language translates. */
export type TypeName = TextKey | { readonly text: string };

interface OwnFacts {
  kind: DeviceKind;
  /** What a device is called until its user gives it a name. */
  name: TypeName;
  vendor: Vendor;
  /** The names by which devices of the type advertise themselves. */
  vendorNames: readonly string[];
  /** How the names of a partner's devices begin, and how many digits of the MAC address they end in. */
  partnerName?: readonly [start: string, macDigits: number];
  /** The number by which the advertisements of Jung's devices tell the type. */
  jungProduct?: number;
  icon: IconId;
  category: DeviceCategory;
  /** The group under which lists filter the type. */
  filterCategory: FilterCategory;
  /** Does something itself, as a light or a lock does; false for inputs, boxes, remotes and sensors. */
  isActuator: boolean;

  /** Tells the inputs apart that share the code `OrvantaIn`. */
  extraConfigType?: InputKind;
  /** Written after the ports: input mode and scene mask. */
  extraConfigParams?: readonly number[];
  /** Takes no port of a box. */
  skipConfigPorts?: boolean;
  /** The user chooses what sits on the ports. */
  hasConfigurablePorts?: boolean;
  /**
   * Whether the catalogue knows what sits on the ports: completely, also for a device that has models of its
   * own besides its parts, or partially, so that the box has to be asked for the rest.
   */
  preconfigured?: 'completely' | 'withOwnModels' | 'partially';
  /** The one device of its node as long as no box configuration says otherwise. */
  isSingleDevice?: boolean;
  /** Its first hardware revision understands EnOcean switches only with newer firmware. */
  hadOldEnocean?: boolean;
  /** Joins the network with its controller, not by itself. */
  joinsWithController?: boolean;
  /** Its models never get the application key. */
  takesNoKey?: boolean;
  /** Not bound as soon as it has joined the network, unless the set-up asks for it. */
  skipsAutoBinding?: boolean;

  /** The file that a firmware update uploads. */
  firmware?: string;
  otaNotSupported?: boolean;
  bootloaderOtaNotSupported?: boolean;
  /** A device that is updated from this version or an older one has to be configured again. */
  otaVersionReconfigurationNeeded?: string;

  /** The device's value when it is on: lightness, then kelvin or hue and saturation. */
  defaultOnValue?: readonly number[];
  defaultOffValue?: readonly number[];
  hasPowerDefaultModel?: boolean;
  onPowerUpSettingsNotSupported?: boolean;
  /** Shines as soon as somebody plugs it in. */
  isLitWhenNew?: boolean;
  /** The models by which an input controls others, if they aren't those that switch and dim. */
  clients?: readonly number[];
  /** Has no state in scenes. */
  isLeftOutOfScenes?: boolean;
  /** The kind of light in whose colour the device is drawn. */
  color?: 'white' | 'tunableWhite' | 'rgb';

  /** Icons of the buttons, rockers or inputs that the user assigns; null where the device lacks one. */
  modules?: readonly (IconId | null)[];
  /** A single input, with one module that shows the icon of the type. */
  isQuendraSensor?: boolean;
  /** Its modules can recall scenes. */
  controlsScenes?: boolean;
}

/** What the app knows of a device type. */
export type VendorEntry<Type extends string = string> = OwnFacts & CommonFacts<Type> & MeshModels;

/** The same as the catalogue holds it: without what goes without saying. */
export type CatalogueEntry<Type extends string = string> = OwnFacts & Partial<CommonFacts<Type>> & MeshModels;
/** What several entries share. */
export type EntryPart = Partial<CatalogueEntry>;
export type CatalogueEntries = Record<string, CatalogueEntry>;
