import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { type SimulatedCloud, simulatedCloud } from './cloud/SimulatedCloud';
import { showSite } from './cloud/sites';
import { holidayFlat, livingRoom, newDevices, plainRoom } from './home/firstHome';
import { moveIntoFirstHome, prepareFirstHome } from './home/prepareFirstHome';
import { quickMesh, Simulator } from './home/Simulator';
import type { Piece } from './home/seedNode';
import { storeNetwork } from './home/storeNetwork';
import { dragRows } from './phone/dragRows';
import { hideScrollbars } from './phone/hideScrollbars';
import { keepTime, pageTime } from './phone/keepTime';
import { type SimulatedPhone, simulatedPhone } from './phone/SimulatedPhone';

type FirstHome = 'furnished' | 'new';

const ANDROID_12 = 31;
const HOME_STORE = 'simulator';

const appStores = () => ({
  networks: openKeyValueStore('kvo-mesh-db'),
  settings: openKeyValueStore('kvo-app-db'),
});

/** The simulated home and phone of a page. */
class PageSimulator extends Simulator {
  constructor(readonly phone: SimulatedPhone) {
    super(globalThis.window && openKeyValueStore(HOME_STORE), pageTime);
    const { os, permissions, bluetooth, location, advertiser, firmware, links } = phone;
    this.radio.askPermission = async () => {
      // iPhones ask by themselves.
      if (os.name === 'ios') return permissions.answers.BLUETOOTH_SCAN !== 'denied';
      return permissions.check(os.version >= ANDROID_12 ? 'BLUETOOTH_SCAN' : 'ACCESS_FINE_LOCATION');
    };
    bluetooth.onChange((isOn) => this.radio.switch('bluetooth', isOn));
    location.onChange((isOn) => this.radio.switch('location', isOn));
    this.radio.requestLocation = location.requestOn;
    advertiser.receiver = this.hearPhone;
    firmware.receiver = this.installFirmware;
    links.browse = (url) => showSite(url, this.cloud, links);
  }

  /** Read late: the first page does without it. */
  get cloud(): SimulatedCloud {
    return simulatedCloud;
  }

  /**
   * Adds devices that are a network already, and leaves that in the app as its only one. An app that runs finds it
   * when it starts again.
   */
  furnish(pieces: readonly (DeviceType | Piece)[]): NetworkDocument {
    const network = this.seed(pieces);
    storeNetwork(network, appStores().networks, this.phone.information.appVersion);
    return network;
  }

  /**
   * Empties home and phone and starts the page anew, in the present: with a furnished room and some new devices
   * beside it, or with all of them new, so that the app welcomes its owner and has no network.
   */
  async startOver(home: FirstHome): Promise<void> {
    await this.phone.files.removeAll();
    localStorage.clear();
    this.clear();
    this.clock.advance(-this.clock.lead);
    this.moveIn(home);
    this.restartApp();
  }

  restartApp(): void {
    location.reload();
  }

  /** The phone is in another home, which others have brought theirs to. */
  visit(home: Simulator): void {
    home.radio.share(this.radio);
    this.radio.travelTime = () => home.air.delay?.() ?? 0;
    const { connectTime, lossTime } = home.radio;
    Object.assign(this.radio, { connectTime, lossTime });
    this.phone.advertiser.receiver = home.hearPhone;
    this.phone.firmware.receiver = home.installFirmware;
  }

  /** The text of the QR code that lies in a holiday flat: its network is prepared for whoever comes. */
  get codeOfFlat(): string {
    const store = openKeyValueStore(HOME_STORE);
    const name = 'Holiday flat';
    const network = store.getString(name) ?? JSON.stringify({ ...this.seedFormer(holidayFlat), name });
    store.set(name, network);
    return this.cloud.autoSetup.prepare(network, name);
  }

  /** Time passes for the phone, too. */
  override advance(milliseconds: number): void {
    super.advance(milliseconds);
    this.movePhone();
  }

  movePhone(): void {
    keepTime(() => this.clock.lead);
  }

  /** Brings what is new, and the pieces of a room that is set up; without them, the living room is new, too. */
  unpack(room?: readonly Piece[]): void {
    if (room) this.furnish(room);
    const others = room ? [] : livingRoom.map(({ type }) => type);
    for (const type of [...others, ...newDevices]) this.add(type);
  }

  moveIn(home: FirstHome): void {
    if (home === 'new') {
      this.unpack();
      return;
    }
    const devices = moveIntoFirstHome(appStores(), this.phone.information.appVersion);
    for (const [, record] of devices) this.install(record);
  }

  protected override lostAll(): void {
    this.moveIn('furnished');
    this.restartApp();
  }

  /** The app's own mesh library, for scripts in the page. Loaded late, since its radio is this one. */
  openLibrary = async (): Promise<BleMeshLibrary> => {
    const { BleMeshLibrary } = await import('@/bluetooth-mesh/BleMeshLibrary');
    return new BleMeshLibrary();
  };
}

declare global {
  interface SimulatorControls extends PageSimulator {}
}

// `?home=new` in the address of a first visit leaves everything to be set up, `?home=furnished` a room without habits.
const wanted = globalThis.window && new URLSearchParams(location.search).get('home');
if (globalThis.window && !wanted) {
  const { appVersion } = simulatedPhone.information;
  prepareFirstHome(openKeyValueStore(HOME_STORE), appStores(), appVersion);
}

export const simulator = new PageSimulator(simulatedPhone);

if (globalThis.window) {
  window.simulator = simulator;
  // Scenarios let the page's clock run ahead. By that, answers that take their time would come too late.
  simulator.useMesh(wanted ? { ...quickMesh, sendingTime: 0 } : quickMesh);
  dragRows();
  hideScrollbars();
  if (simulator.clock.lead > 0) simulator.movePhone();
  window.addEventListener('pagehide', () => simulator.storeNow());
  if (simulator.isNew) simulator.unpack(wanted === 'furnished' ? plainRoom : undefined);
}
