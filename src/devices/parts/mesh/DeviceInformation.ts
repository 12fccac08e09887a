import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshElementNotFoundError } from '@/core/services/meshErrors';
import { accepting } from '@/mesh/messages/accepting';
import { DeviceRequests } from './DeviceRequests';

const { HEALTH_SERVER } = ModelId.mesh;

const BATTERY_TEST = 0;
const ATTENTION_TIMEOUT = 2000;

/** What a device tells about itself: its make-up, its health and its properties. */
export abstract class DeviceInformation extends DeviceRequests {
  /** The node then knows its elements and their models. */
  async getCompositionData() {
    this.device.networkStore.addProvisioningLogPoint('request composition data');
    this.device.note({ debugMessage: 'get composition data' });
    return runPromiseSafe(this.device.node.mesh.getCompositionData());
  }

  /** The node leaves the network, with everything that it was set up for. */
  nodeReset() {
    const reset = this.device.node.mesh.sendConfigMessage(Messages.NodeReset(), Messages.isNodeResetStatus);
    return runPromiseSafe(reset);
  }

  async testHealthFault() {
    const answer = await this.ask(Messages.HealthFaultGet(Vendors.ids.orvanta), Messages.isHealthFaultStatus);
    this.handleMeshHealthFaultStatus(answer);
    return answer;
  }

  handleMeshHealthFaultStatus({ id, faults }: Message<'HealthFaultStatus'>): void {
    const hasBatteryWarning = id === BATTERY_TEST && faults.includes(HealthFaultValue.BatteryLowWarning);
    this.device.note({ isBatteryWarningRead: false });
    if (hasBatteryWarning === this.device.hasBatteryWarning) return;
    this.device.update({ hasBatteryWarning });
    this.device.saveInBackground();
  }

  /** Keeps a sleeping device awake and lets it show which one it is. 0 seconds end that. */
  async setAttention(seconds = 30) {
    const server = this.device.node.findElementForModel(HEALTH_SERVER)?.getModel(HEALTH_SERVER);
    if (!server) throw new MeshElementNotFoundError();
    await runPromiseSafe(server.bindIfUnbound());
    return this.ask(
      Messages.HealthAttentionSet(seconds),
      Messages.isHealthAttentionStatus,
      undefined,
      ATTENTION_TIMEOUT,
    );
  }

  getGenericUserProperty(key: GenericUserPropertyKey) {
    return this.ask(
      Messages.GenericUserPropertyGet(key),
      accepting(Messages.isGenericUserPropertyStatus, ({ propertyId }) => propertyId === key),
    );
  }
}
