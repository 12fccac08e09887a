/*
 * Keeps the list of devices heard by scans and derives from it those that can be added to a
 * network. An advertisement either updates the peripheral it belongs to or adds a new one, and
 * beyond a limit the oldest are dropped. The computed values follow the list, which is observed
 * only at the level of the array. Provisioning and reset change a flag on a listed peripheral,
 * which moves it out of `dataList` or makes it eligible again.
 */
import { action, actionBound, computed, makeObservable, observableShallow } from 'mobx';
import type { Env } from '@/core/environment/Env';
import { ServiceUUID, serviceUUIDMatches } from '@/link/scan/ServiceUUID';
import { extractMacAddressFromJungNodeId } from '@/mesh/partners/jungAdvertisement';
import type { Peripheral } from './Peripheral';
import type { ScanAdvertisement } from './ScanAdvertisement';
import { ombrixWhiteList, orvantaWhiteList } from './whiteLists';

export interface ScanListContext {
  env: Pick<Env, 'variant' | 'isDev' | 'isPrerelease'>;
  scanStore: { createPeripheral(advertisement: ScanAdvertisement): Peripheral };
}

/**
 * The 1001st device cuts the list to 901, so sorting by age happens again only after 100 more new
 * devices, not with each one.
 */
const MOST_PERIPHERALS = 1000;
const FORGOTTEN_AT_ONCE = 100;

/** The devices that scans have seen. */
export class ScanUIController {
  peripherals: Peripheral[] = [];

  constructor(protected readonly ctx: ScanListContext) {
    makeObservable(this, {
      peripherals: observableShallow,
      dataList: computed,
      hasProvisionerPeripherals: computed,
      isSorted: computed,
      reset: action,
      addPeripheral: action,
      sortAndCapPeripherals: action,
      onPressSort: actionBound,
      handleScanAdvertisement: action,
    });
  }

  /** Those that can join a network of this app. */
  get dataList(): Peripheral[] {
    const { env } = this.ctx;
    return this.peripherals.filter(
      ({ meshUUID, isProvisioned, serviceUUID, type, name }) =>
        meshUUID &&
        !isProvisioned &&
        serviceUUIDMatches(serviceUUID, ServiceUUID.provision) &&
        orvantaWhiteList(env, type, name) &&
        ombrixWhiteList(env, type),
    );
  }

  get hasProvisionerPeripherals(): boolean {
    return this.dataList.length > 0;
  }

  /** Whether the strongest signals come first. */
  get isSorted(): boolean {
    // Equal signals count as sorted, and so does an empty list: -40, -60, -60 is sorted, -60, -40
    // isn't.
    return this.peripherals.every(({ rssi }, i, all) => i === 0 || rssi <= all[i - 1]!.rssi);
  }

  reset(): void {
    this.peripherals = [];
  }

  addPeripheral(peripheral: Peripheral): void {
    // Checks neither duplicates nor the limit; `handleScanAdvertisement` does both around this
    // call.
    this.peripherals.push(peripheral);
  }

  /** Forgets those that were heard least recently. */
  sortAndCapPeripherals(): void {
    // Drops the first 100 whatever the length, so it may only run on a list over the limit. It
    // leaves the list in order of age, which undoes a sort by signal.
    this.peripherals = [...this.peripherals]
      .sort((a, b) => a.lastPresenceDate - b.lastPresenceDate)
      .slice(FORGOTTEN_AT_ONCE);
  }

  onPressSort(): void {
    // Sorts once: devices heard later are appended at the end, and changing signals don't move an
    // entry.
    this.peripherals = [...this.peripherals].sort((a, b) => b.rssi - a.rssi);
  }

  handleScanAdvertisement(advertisement: ScanAdvertisement): Peripheral {
    const known = this.peripherals.find((peripheral) => isSameDevice(peripheral, advertisement));
    if (known) {
      // Updated in place, so the entry keeps its position and those who hold the object see the
      // new values.
      known.updateWithAdvertisement(advertisement);
      return known;
    }
    const peripheral = this.ctx.scanStore.createPeripheral(advertisement);
    this.addPeripheral(peripheral);
    if (this.peripherals.length > MOST_PERIPHERALS) this.sortAndCapPeripherals();
    return peripheral;
  }

  didProvisionDevice(id: string): void {
    // An id that isn't in the list is ignored.
    this.peripherals.find((peripheral) => peripheral.id === id)?.setIsProvisioned(true);
  }

  /** Takes the id of the peripheral or of the device, which is its mesh UUID. */
  didResetNode(id: string): void {
    this.peripherals
      .find((peripheral) => peripheral.id === id || peripheral.meshUUID === id)
      ?.setIsProvisioned(false);
  }
}

/** Jung devices advertise under two ids; one of them holds the MAC address that the other one's data name. */
function isSameDevice(peripheral: Peripheral, advertisement: ScanAdvertisement): boolean {
  // Equal ids settle it for most makers. The other two conditions mirror each other, because
  // either of the two ids may have been heard first.
  return (
    peripheral.id === advertisement.id ||
    (advertisement.jung !== null &&
      advertisement.jung.macAddress === extractMacAddressFromJungNodeId(peripheral.id)) ||
    (peripheral.jung !== null &&
      peripheral.jung.macAddress === extractMacAddressFromJungNodeId(advertisement.id))
  );
}
