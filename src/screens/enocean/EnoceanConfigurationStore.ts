import { actionBound, makeObservable, observable, observableRef } from 'mobx';
import { Subscription } from 'rxjs';
import {
  isEnoceanSwitchType,
  isPreconfiguredDevice,
  isPreconfiguredPartiallyDevice,
} from '@/catalogue/deviceTypes';
import { type EnoceanSwitchType, portTypes } from '@/catalogue/portTypes';
import { Logger } from '@/core/logger/Logger';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import type { Device } from '@/devices/model/Device';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { NamingInputStore } from '@/network/schedules/NamingInputStore';
import { autoConfigStateDebugDescription } from '@/pipelines/configuration/AutoConfigAndBindingTask';
import type { ProvisioningStore } from '@/pipelines/provisioning/ProvisioningStore';

interface EnoceanConfigurationContext {
  /** Of the active network. */
  getDeviceNames: () => string[];
  provisioningStore: ProvisioningStore;
}

const logger = new Logger('store:enocean', { level: 'trace' });

/** A switch has the last elements of its box. */
const ELEMENT_COUNT = 8;

const RECEIVER: BoxConfigurationEntryJson = {
  type: portTypes.enoceanSwitch,
  ports: [],
  configurable: true,
  // The switch becomes a device of its own kind here.
  skipCreation: true,
};

/** What people choose for a new switch without a mesh radio, page after page, and how it becomes a device. */
export class EnoceanConfigurationStore {
  type: EnoceanSwitchType | null = null;
  naming = new NamingInputStore('', []);
  roomId: string | null = null;
  /** The box that is to hear it. */
  proxyDevice: Device | null = null;
  private reconfiguration = Subscription.EMPTY;

  constructor(private readonly ctx: EnoceanConfigurationContext) {
    makeObservable(this, {
      type: observable,
      naming: observableRef,
      roomId: observable,
      proxyDevice: observableRef,
      setType: actionBound,
      setRoomId: actionBound,
      setProxy: actionBound,
      onSelectType: actionBound,
    });
  }

  setType(type: EnoceanSwitchType): void {
    logger.trace('set type', type);
    this.type = type;
  }

  setRoomId(roomId: string | null): void {
    logger.trace('set room', roomId);
    this.roomId = roomId;
  }

  setProxy(device: Device): void {
    logger.trace('set proxy', device.name);
    this.proxyDevice = device;
  }

  /** Begins with another switch. */
  onSelectType(type: EnoceanSwitchType, name = '', roomId: string | null = null): void {
    this.setType(type);
    this.naming = new NamingInputStore(name, this.ctx.getDeviceNames());
    this.setRoomId(roomId);
  }

  /** Has the chosen box hear the switch. If it has to become another box for that, the switch is added in the end. */
  enableEnoceanProxy(): { needsToBeReconfigured: boolean } {
    const proxy = chosen(this.proxyDevice, 'Proxy device');
    const type = chosen(this.type, 'Type');
    const entries = proxy.boxConfiguration.asKvoJson ?? [];
    logger.debug('current configuration', entries);
    const hears = entries.some((entry) => entry.type === RECEIVER.type || entry.type === type);
    if (!hears) this.reconfigure(proxy, [...entriesToKeep(proxy, entries), RECEIVER]);
    return { needsToBeReconfigured: !hears };
  }

  /** Answers the id of the new device. */
  addEnoceanSwitchToProxy(): string {
    const { node } = chosen(this.proxyDevice, 'Proxy device');
    const type = chosen(this.type, 'Type');
    const roomId = chosen(this.roomId, 'Room id');
    const box = chosen(node.primaryDevice, 'Proxy device');
    const device = box.box.cloneVirtualBoxConfig(type, node.elements.length - ELEMENT_COUNT, []);
    device.setName(this.naming.name.trim());
    device.update({ roomId, enoceanTeachedInList: [] });
    node.addDevice(device);
    box.saveInBackground();
    return device.id;
  }

  /** Whatever becomes of the box, nobody waits for the switch any more. */
  cancelReconfiguration(): void {
    this.reconfiguration.unsubscribe();
  }

  private reconfigure(proxy: Device, entries: readonly BoxConfigurationEntryJson[]): void {
    const { provisioningStore } = this.ctx;
    logger.info('enabling enocean proxy', entries);
    this.cancelReconfiguration();
    provisioningStore.loadAutoConfigAndBindingTask(proxy, {
      boxConfiguration: DeviceBoxConfiguration.fromJSON(entries),
    });
    // Before the provisioning store, which then lets the network connect.
    this.reconfiguration = new Subscription();
    this.reconfiguration.add(
      provisioningStore.autoConfigAndBindingTask?.rxState.subscribe((state) => {
        logger.debug(autoConfigStateDebugDescription(state));
        if (state.type !== 'complete' || state.reason !== 'success') return;
        this.cancelReconfiguration();
        this.addEnoceanSwitchToProxy();
      }),
    );
    provisioningStore.startConfiguration();
  }
}

/** What a box has besides: fixed ports are none of what it is told. */
function entriesToKeep(
  { type }: Device,
  entries: readonly BoxConfigurationEntryJson[],
): BoxConfigurationEntryJson[] {
  if (isPreconfiguredDevice(type)) return [];
  const others = entries.filter((entry) => !isEnoceanSwitchType(entry.type));
  return isPreconfiguredPartiallyDevice(type) ? others.filter(({ configurable }) => configurable) : others;
}

/** Pages ask for what is missing before they go on. */
function chosen<Value>(value: Value | null | undefined, name: string): Value {
  if (value === null || value === undefined) throw new Error(`${name} cannot be null`);
  return value;
}
