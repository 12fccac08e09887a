/*
 * Exchanges vendor properties with a device and changes its scenes, partly through those
 * properties and partly through the standard scene messages. Property reads and writes meet in
 * exchangeProperty, which logs, sends, retries and turns a refusal into a MeshRefusedError.
 * Storing and deleting a single scene goes through changeSceneRegister, which checks the status in
 * the same spirit but sends once.
 */
import { Effect } from 'effect';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoProperty, type KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { MessageStatusCode, SceneStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshRefusedError } from '@/core/services/meshErrors';
import { accepting } from '@/mesh/messages/accepting';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import { DeviceTransfers } from './DeviceTransfers';

const { SceneIds, SceneRegisterAllStates } = KvoProperty.ids;

const isRefused = ({ status }: { status: number }) => status !== MessageStatusCode.Success;

/** The maker's own settings of a device, which may hold secrets: their values reach no log. And its scenes. */
export abstract class DeviceProperties extends DeviceTransfers {
  kvoPropertyGet(propertyId: KvoPropertyId, payload: readonly number[] | undefined, address: number) {
    // An undefined payload stays undefined, while an empty one is passed on as an empty array. The
    // copy gives the message a mutable array without exposing the caller's.
    return this.exchangeProperty(
      propertyId,
      Messages.KvoPropertyGet(propertyId, payload && [...payload]),
      address,
    );
  }

  kvoPropertySet(propertyId: KvoPropertyId, bytes: readonly number[], address: number) {
    return this.exchangeProperty(propertyId, Messages.KvoPropertySet(propertyId, [...bytes]), address);
  }

  private exchangeProperty(
    propertyId: KvoPropertyId,
    request: ReturnType<typeof Messages.KvoPropertyGet | typeof Messages.KvoPropertySet>,
    address: number,
  ) {
    // Names the operation and the property but leaves out the bytes, which must stay out of the
    // log.
    this.device.logger.debug(`${request.opcode.debugDescription} ${propertyId}`);
    // Answers about another property are passed over, so exchanges that overlap don't take each
    // other's status.
    const isAnswer = accepting(Messages.isKvoPropertyStatus, (answer) => answer.propertyId === propertyId);
    const exchange = EffectUtils.retryMessage(
      this.device.node.mesh.sendAppMessage(request, isAnswer, address),
    );
    // The status is checked after the retries, not within them: a missing answer is worth another
    // attempt, but a refusal is an answer and rejects at once.
    return runPromiseSafe(
      exchange.pipe(
        Effect.filterOrFail(
          (answer) => !isRefused(answer),
          ({ status }) => new MeshRefusedError({ status }),
        ),
      ),
    );
  }

  /** Tells the buttons at an address which scenes they recall. Rejects unless the device took it. */
  async setSceneIds(sceneIds: readonly number[], address: number): Promise<void> {
    // The count comes first, then each id with its low byte before its high byte: the ids 1 and
    // 258 become 2, 1, 0, 2, 1.
    const bytes = [sceneIds.length, ...sceneIds.flatMap((id) => [id & 0xff, id >> 8])];
    await this.kvoPropertySet(SceneIds, bytes, address);
  }

  /** One byte for each scene of the device. */
  deviceSceneSet(values: readonly number[]) {
    return this.kvoPropertySet(SceneRegisterAllStates, values, this.device.deviceMeshAddress.asNumber);
  }

  async deleteScenes(): Promise<void> {
    await this.deviceSceneSet([0]);
  }

  /** Of all devices of the node. When one doesn't answer, the others won't either: nobody waits for each. */
  async deleteAllScenes(): Promise<void> {
    for (const device of this.device.box.filterActuatorChildren()) await device.mesh.deleteScenes();
  }

  asyncSceneGet(address: number) {
    return this.ask(Messages.SceneGet(), Messages.isSceneStatus, address);
  }

  asyncSceneRegisterGet(address: number) {
    return this.ask(Messages.SceneRegisterGet(), Messages.isSceneRegisterStatus, address);
  }

  storeScene(sceneNumber: number) {
    return this.changeSceneRegister(Messages.SceneStore(sceneNumber));
  }

  deleteScene(sceneNumber: number) {
    return this.changeSceneRegister(Messages.SceneDelete(sceneNumber));
  }

  private async changeSceneRegister(request: ReturnType<typeof Messages.SceneStore>) {
    const answer = await this.ask(request, Messages.isSceneRegisterStatus);
    // ask resolves with any matching status, even one that reports a failure such as a full
    // register, so the code has to be looked at here.
    if (answer.status !== SceneStatusCode.Success) throw new MeshRefusedError({ status: answer.status });
    return answer;
  }
}
