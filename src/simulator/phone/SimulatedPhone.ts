import type { DeviceInformation } from '@/platform/deviceInformation';
import type { HapticPattern } from '@/platform/haptics';
import type { OperatingSystem } from '@/platform/os';
import { expo } from '../../../app.json';
import { BackKey } from './BackKey';
import { BrowserFileStore } from './BrowserFileStore';
import { MemoryFileStore } from './FileStore';
import { OnScreenKeyboard } from './OnScreenKeyboard';
import { PhoneAppearance } from './PhoneAppearance';
import { PhoneAppState } from './PhoneAppState';
import { PhoneCamera } from './PhoneCamera';
import { PhoneFiles } from './PhoneFiles';
import { PhoneInsets } from './PhoneInsets';
import { PhoneLinks } from './PhoneLinks';
import { PhonePermissions } from './PhonePermissions';
import { PhoneSwitch } from './PhoneSwitch';
import { PhoneWifi } from './PhoneWifi';
import { RecordingShareSheet } from './RecordingShareSheet';
import { SimulatedAdvertiser } from './SimulatedAdvertiser';
import { SimulatedFilePicker } from './SimulatedFilePicker';
import { SimulatedFirmwareUploader } from './SimulatedFirmwareUploader';
import { SimulatedTimeUnseen } from './SimulatedTimeUnseen';
import { SystemAlerts } from './SystemAlerts';

type Writable<Type> = { -readonly [Key in keyof Type]: Type[Key] };

const ANDROID_12 = 31;

/** The phone that the browser and the tests run on. Scenarios read it and change it as `window.simulator.phone`. */
export class SimulatedPhone {
  readonly os: Writable<OperatingSystem> = operatingSystemFromAddress();
  readonly information: Writable<DeviceInformation> = {
    // An emulator would turn every network into a demo network.
    isEmulator: false,
    appVersion: expo.version,
    bundleId: expo.android.package,
    modelId: 'browser',
    brand: 'Simulated',
    systemName: this.os.name === 'ios' ? 'iOS' : 'Android',
    systemVersion: this.os.name === 'ios' ? '17' : '14',
    systemBuildId: 'simulated',
    type: 'phone',
    fontScale: 1,
  };
  readonly insets = new PhoneInsets(this.os.name);
  readonly appearance = new PhoneAppearance();
  readonly appState = new PhoneAppState();
  readonly timeUnseen = new SimulatedTimeUnseen(this.os);
  readonly backKey = new BackKey(() => this.os.name === 'android');
  readonly keyboard = new OnScreenKeyboard();
  readonly alerts = new SystemAlerts(this.os);
  readonly links = new PhoneLinks();
  readonly permissions = new PhonePermissions(this.appState);
  readonly bluetooth = new PhoneSwitch(
    () => this.os.version < ANDROID_12 || this.permissions.isGranted('BLUETOOTH_CONNECT'),
  );
  readonly location = new PhoneSwitch();
  readonly wifi = new PhoneWifi();
  readonly camera = new PhoneCamera();
  readonly advertiser = new SimulatedAdvertiser();
  readonly firmware = new SimulatedFirmwareUploader();
  readonly files = new PhoneFiles(
    globalThis.indexedDB ? new BrowserFileStore('simulated-phone.files') : new MemoryFileStore(),
  );
  readonly filePicker = new SimulatedFilePicker(this.files);
  readonly shareSheet = new RecordingShareSheet(this.files);
  /** Every pattern that the app played. */
  readonly haptics: HapticPattern[] = [];
  /** All that the app had the screen reader say. */
  readonly announcements: string[] = [];
  /** The screen stays on while one is left. */
  readonly awakeFor = new Set<string>();
}

/**
 * `?phone=ios` or `?phone=android&version=28` in the page's address choose another phone. `platform` means
 * the same, but the development server answers such an address itself.
 */
function operatingSystemFromAddress(): Writable<OperatingSystem> {
  const address = new URLSearchParams(globalThis.location?.search);
  const name = (address.get('phone') ?? address.get('platform')) === 'ios' ? 'ios' : 'android';
  return { name, version: Number(address.get('version') ?? (name === 'ios' ? 17 : 34)) };
}

declare global {
  /** What scenarios reach through `window.simulator`. */
  interface SimulatorControls {
    phone: SimulatedPhone;
  }
  interface Window {
    simulator?: SimulatorControls;
  }
}

export const simulatedPhone = new SimulatedPhone();
// The devices around the phone add the rest, in pages that use them.
if (globalThis.window) window.simulator ??= { phone: simulatedPhone } as SimulatorControls;
