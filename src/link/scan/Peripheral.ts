/*
 * Merges what successive advertisements say of one device into a single observable object. The
 * first advertisement fills it, and later ones are folded in by three rules: signal and time are
 * replaced, service data and UUIDs stay when the new one has none, and name, type and hardware
 * version change together when another known type turns up. The signal grade and its icon are
 * derived from the latest strength.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import type { TranslationService } from '@/core/translation/TranslationService';
import { DeviceSignalStrenth } from '@/link/scan/DeviceSignalStrenth';
import { ServiceUUID, serviceDescription } from '@/link/scan/ServiceUUID';
import type { JungPayload, ScanAdvertisement } from './ScanAdvertisement';

export interface PeripheralContext {
  translationService: Pick<TranslationService, 'getDeviceNameForType'>;
}

/** In dBm. */
const WEAK_BELOW = -90;
/**
 * With both limits, -91 is weak, -90 and -61 are medium, and -60 is strong.
 */
const STRONG_FROM = -60;

/**
 * Has no entry for unknown. The getter below is typed by these keys, so the lookup can't miss.
 */
const SIGNAL_ICONS = {
  [DeviceSignalStrenth.weak]: 'ui/connectionWifiWeak',
  [DeviceSignalStrenth.medium]: 'ui/connectionWifiMedium',
  [DeviceSignalStrenth.strong]: 'ui/connectionWifiStrong',
} as const;

/** A device that scans have seen, merged from all its advertisements. */
export class Peripheral {
  /**
   * Fixed for life. Updates don't compare it, so the caller must hand over advertisements of this
   * same device.
   */
  readonly id: string;
  hardwareVersion: string | null;
  name: string | null;
  type: string;
  /** What people call devices of this type. */
  displayName: TranslatedText;
  rssi: number;
  macBytes: string | null;
  serviceUUID: string | null;
  serviceData: string | null;
  meshUUID: string | null;
  jung: JungPayload | null;
  isProvisioned = false;
  /** When it was heard first, in milliseconds. */
  readonly knownSince = Date.now();
  /** When it was heard last. */
  lastPresenceDate = Date.now();

  constructor(
    private readonly ctx: PeripheralContext,
    public latestAdvertisement: ScanAdvertisement,
  ) {
    const advertisement = latestAdvertisement;
    this.id = advertisement.id;
    this.hardwareVersion = advertisement.hardwareVersion;
    this.name = advertisement.name;
    // A missing type becomes the generic one, which updates treat as not known yet.
    this.type = advertisement.type ?? GENERIC_TYPE;
    this.displayName = ctx.translationService.getDeviceNameForType(this.type);
    this.rssi = advertisement.rssi;
    this.macBytes = advertisement.macBytes;
    this.serviceUUID = advertisement.serviceUUID;
    this.serviceData = advertisement.serviceData;
    this.meshUUID = advertisement.meshUUID;
    this.jung = advertisement.jung;
    // What isn't listed, such as hardwareVersion, serviceData and latestAdvertisement, changes
    // without notifying observers. The Jung data are tracked by reference: replace the object,
    // since a change inside it goes unnoticed.
    makeObservable(this, {
      name: observable,
      type: observable,
      displayName: observable,
      rssi: observable,
      macBytes: observable,
      serviceUUID: observable,
      meshUUID: observable,
      isProvisioned: observable,
      lastPresenceDate: observable,
      jung: observableRef,
      displaySignalStrenth: computed,
      updateWithAdvertisement: action,
      setIsProvisioned: action,
    });
  }

  get displaySignalStrenth(): keyof typeof SIGNAL_ICONS {
    if (this.rssi < WEAK_BELOW) return DeviceSignalStrenth.weak;
    return this.rssi < STRONG_FROM ? DeviceSignalStrenth.medium : DeviceSignalStrenth.strong;
  }

  get displaySignalStrengthIcon() {
    return SIGNAL_ICONS[this.displaySignalStrenth];
  }

  updateWithAdvertisement(advertisement: ScanAdvertisement): void {
    const { type, name, macBytes, hardwareVersion, serviceUUID } = advertisement;
    this.latestAdvertisement = advertisement;
    this.rssi = advertisement.rssi;
    this.lastPresenceDate = Date.now();
    // Here and in the next two lines null means not mentioned, so the former value stays. The
    // fields can therefore stem from different advertisements.
    this.serviceData = advertisement.serviceData ?? this.serviceData;
    this.meshUUID = advertisement.meshUUID ?? this.meshUUID;
    this.jung = advertisement.jung ?? this.jung;
    // Many advertisements come without a name, so that only a known type says more than before.
    if (type && type !== GENERIC_TYPE && type !== this.type) {
      this.name = name;
      this.type = type;
      this.displayName = this.ctx.translationService.getDeviceNameForType(type);
      // Digits can be an empty text, which ?? would let through to wipe out known ones. The
      // hardware version below is replaced even by null, as it belongs to the new type.
      this.macBytes = macBytes || this.macBytes;
      this.hardwareVersion = hardwareVersion;
    }
    // The check after this looks at the advertisement's own service, not the remembered one. One
    // that names no service thus leaves isProvisioned alone.
    this.serviceUUID = serviceUUID ?? this.serviceUUID;
    // A device that left its network offers to join one again.
    if (serviceUUID === ServiceUUID.provision) this.isProvisioned = false;
  }

  setIsProvisioned(isProvisioned: boolean): void {
    this.isProvisioned = isProvisioned;
  }

  /**
   * JSON.stringify calls this by itself. It leaves out the translation service, the mesh UUID, the
   * Jung data and the latest advertisement.
   */
  toJSON(): Record<string, unknown> {
    const { id, name, type, macBytes, hardwareVersion, displayName, rssi } = this;
    const { serviceData, serviceUUID, isProvisioned, lastPresenceDate } = this;
    return {
      id,
      name,
      type,
      macBytes,
      hardwareVersion,
      displayName,
      rssi,
      serviceData,
      serviceUUID,
      isProvisioned,
      lastPresenceDate,
    };
  }

  toString(): string {
    const { id, meshUUID, type, name, rssi, serviceUUID } = this;
    return `Peripheral(peripheral=${id} meshUUID=${meshUUID} type=${type} name=${name} rssi=${rssi} service=${serviceDescription(serviceUUID)})`;
  }
}
