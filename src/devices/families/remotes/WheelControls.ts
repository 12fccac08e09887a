import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import { type BehaviourInGroup, DeviceControls } from '../../parts/controls/DeviceControls';
import type { SettingWrites } from '../../parts/controls/SettingWrites';

const { GENERIC_LEVEL_CLIENT, GENERIC_ON_OFF_CLIENT } = ModelId.mesh;

/** What the wheel changes first besides the brightness. */
export type WheelPriority = 'temperature' | 'color';

export const priorityOf = (target: ModuleTarget | null): WheelPriority =>
  (target?.type === 'group' && 'priority' in target && target.priority) || 'temperature';

/** So much of the whole range is one step of the wheel. */
const SIXTH = Math.floor(0xffff / 6);
const TWENTY_FOURTH = Math.floor(0xffff / 24);

/** Each quantity has an element of the wheel, and an address in the group. */
const brightness = { step: SIXTH, address: 'multicastAddress' } as const;
const saturation = { step: SIXTH, address: 'multicastAddress4' } as const;
const temperature = { step: SIXTH, address: 'multicastAddress2' } as const;
const color = { step: TWENTY_FOURTH, address: 'multicastAddress3' } as const;
const quantities = {
  temperature: [brightness, saturation, temperature, color],
  color: [brightness, saturation, color, temperature],
} as const satisfies Record<WheelPriority, unknown>;

/** A mode, then the step of each element, as the device reads them. */
export const controlWheelMode = (priority: WheelPriority): number[] => [
  0,
  ...quantities[priority].flatMap(({ step }) => [step & 0xff, step >> 8]),
];

/** A wheel that changes brightness, saturation, temperature and colour of a group, each from an element of its own. */
export abstract class WheelControls extends DeviceControls {
  get controlWheelBaseElementAddress(): number {
    return this.device.deviceMeshAddress.asNumber;
  }

  /** A wheel has no gestures: a target with them would lose its priority when it is stored. */
  protected override behaviourInGroup(former: ModuleTarget | null): BehaviourInGroup {
    return former?.type === 'group' && 'priority' in former && former.priority
      ? { priority: former.priority }
      : {};
  }

  async bindControlWheel(offset = 0): Promise<void> {
    const base = this.controlWheelBaseElementAddress + offset;
    await this.device.models.bindElementApplicationKey(GENERIC_ON_OFF_CLIENT, base);
    for (const element of [0, 1, 2, 3]) {
      await this.device.models.bindElementApplicationKey(GENERIC_LEVEL_CLIENT, base + element);
    }
  }

  async publishControlWheelToGroup(
    group: Group,
    writes: SettingWrites,
    options = ONCE,
    offset = 0,
    priority: WheelPriority = 'temperature',
  ): Promise<void> {
    const base = this.controlWheelBaseElementAddress + offset;
    const all = group.multicastAddress.asNumber;
    await this.device.models.publishModelAsync(GENERIC_ON_OFF_CLIENT, all, base, options);
    for (const [element, { address }] of quantities[priority].entries()) {
      await this.device.models.publishModelAsync(
        GENERIC_LEVEL_CLIENT,
        group[address].asNumber,
        base + element,
        options,
      );
    }
    await writes.set(KvoProperty.ids.ControlWheelMode, controlWheelMode(priority), base);
  }

  async unpublishControlWheelFromGroup(offset = 0): Promise<void> {
    const base = this.controlWheelBaseElementAddress + offset;
    await this.silence(base, GENERIC_ON_OFF_CLIENT);
    for (const element of [0, 2, 3, 1]) await this.silence(base + element, GENERIC_LEVEL_CLIENT);
  }

  /** What is bound besides the models of every device with a battery, while the device is kept awake. */
  protected abstract bindOwnModels(): Promise<void>;

  override async bind(force: boolean): Promise<void> {
    if (!force && this.device.isModelKeyBound) return;
    await this.device.battery?.bind(force);
    const attention = this.device.reach.rxAttention().subscribe();
    try {
      await this.bindOwnModels();
    } catch (error) {
      this.device.logger.debug('failed binding the wheel: ', error);
      throw error;
    } finally {
      attention.unsubscribe();
    }
    this.device.note({ isModelKeyBound: true });
  }
}
