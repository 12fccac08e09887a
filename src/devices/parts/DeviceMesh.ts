/*
 * Sends mesh messages to one device and takes in what it reports. Requests that expect an answer
 * mostly go through `ask`, which resolves with the status or rejects; the private helpers at the
 * end add repeats, a check of the returned status, or the address of another element. `tell` and
 * `setGenericOnOffUnack` wait for no answer. Light reports go through `takeReportedState` into the
 * device's `output`, while health answers go into its stored record. Health requests bind the
 * health model first, as a model without a bound key can't take them.
 */
import { runInAction } from 'mobx';
import type { AccessMessage, Question } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { BLOBBlockSizeLog, BLOBClientMTUSize, BLOBIdentifier } from '@/bluetooth-mesh/values/blob';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { KvoProperty, type KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import type { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import { MessageStatusCode, SceneStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { MeshElementNotFoundError, MeshRefusedError } from '@/core/services/meshErrors';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { encodeOnPowerUp } from '@/mesh/lights/onPowerUp';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { Manner } from '@/mesh/nodes/NodeMesh';
import { DevicePart } from './DevicePart';

const { SceneIds, SceneRegisterAllStates } = KvoProperty.ids;
const { HEALTH_SERVER } = ModelId.mesh;

/**
 * The `id` of a health answer that speaks of the battery. `DeviceBattery` compares with a constant
 * of its own, and the two have to agree.
 */
const BATTERY_TEST = 0;
/**
 * Short, so that `tryAquireAttention` fits several tries into its half minute.
 */
const ATTENTION_TIMEOUT = 2000;

interface Asking<Answer> extends Manner<Answer> {
  /** Of one of its elements. */
  address?: number;
}

/** What a device can be asked and told over the mesh: one method for each message. */
export class DeviceMesh extends DevicePart {
  /** Resolves with the device's answer, and rejects without one. */
  ask<Status extends AccessMessage>(
    question: Question<Status>,
    { address = this.device.deviceMeshAddress.asNumber, ...manner }: Asking<NoInfer<Status>> = {},
  ): Promise<Status> {
    // `manner` is what remains without the address, such as `timeout` or `accepts`, and is passed
    // on as it is. `NoInfer` lets the question alone decide the type of the answer, so an
    // `accepts` written for another status doesn't compile.
    return runPromiseSafe(this.device.node.mesh.sendAppMessage(question, address, manner));
  }

  /** Once, and without an answer: for what isn't a command, and for the steps of a finger that moves. */
  tell(message: AccessMessage, address = this.device.deviceMeshAddress.asNumber): Promise<void> {
    return this.device.network.link.tell(message, address);
  }

  getOnOff(manner?: Manner) {
    return this.ask(Messages.GenericOnOffGet(), manner);
  }

  getLightness(manner?: Manner) {
    return this.ask(Messages.LightLightnessGet(), manner);
  }

  getLightCtl(manner?: Manner) {
    return this.ask(Messages.LightCtlGet(), manner);
  }

  getLightHsl(manner?: Manner) {
    return this.ask(Messages.LightHslGet(), manner);
  }

  /**
   * Takes what the device tells, asked or by itself, such as a light that somebody else has changed. Answers whether that
   * is all that the app shows of it.
   */
  takeReportedState(message: AccessMessage): boolean {
    const { output, commands, isHsl, isCtl, isLightness } = this.device;
    // While commands are ahead, a report may describe a light from before them and would overwrite
    // what somebody has just chosen. It is dropped, and counts as not known.
    if (commands.areAhead) return false;
    // One action for all values: observers never see a new lightness with an old hue. The branches
    // take what a message holds, but answer true only if the device has nothing beyond that. A
    // colour lamp that reports just its lightness has it taken over, yet the answer is false,
    // since its hue may have changed too.
    const isAllKnown = runInAction(() => {
      if (Messages.isLightHslStatus(message)) {
        output.setLightness(message.presentLightness);
        output.setHue(message.presentHue);
        output.setSaturation(message.presentSaturation);
        return isHsl;
      }
      if (Messages.isLightCtlStatus(message)) {
        // During a transition the target is where the light will end: on the way from 0 to 30,000
        // a lamp may be at 12,000, and 30,000 is shown. `??` keeps a target of 0, which `||` would
        // replace by the present value.
        output.setLightness(message.targetLightness ?? message.presentLightness);
        output.setTemperature(message.targetTemperature ?? message.presentTemperature);
        return isCtl && !isHsl;
      }
      if (Messages.isLightLightnessStatus(message)) {
        output.setLightness(message.target ?? message.present);
        return isLightness && !isCtl && !isHsl;
      }
      // For a lamp with lightness, "on" doesn't tell how bright it is, so nothing is taken.
      // Messages of other kinds end here as well.
      if (!Messages.isGenericOnOffStatus(message) || isLightness) return false;
      output.takeOnOff(message.target ?? message.present);
      return true;
    });
    // After a partial report this is left out, although its values are in `output` by then.
    if (isAllKnown) output.noteSaid();
    return isAllKnown;
  }

  /** `transitionSteps`: seconds. */
  setGenericOnOffUnack(
    isOn: boolean,
    transitionSteps?: number,
    delay = 0,
    address = this.device.deviceMeshAddress.asNumber,
  ): Promise<void> {
    const { link, numbers } = this.device.network;
    // Without `transitionSteps` the message carries neither transition nor delay, as the two
    // fields belong together; a given `delay` is then ignored. 0 seconds still count as a given
    // transition.
    const change =
      transitionSteps === undefined
        ? undefined
        : Transition.fromSteps(transitionSteps, TransitionResolution.Seconds);
    // Each call takes a new transaction number. With the former one, the receiver could take the
    // message for a repeat and ignore it.
    const message = Messages.GenericOnOffSetUnacknowledged(isOn, numbers.nextTID(), change, change && delay);
    return link.command([message, address]);
  }

  getLightnessDefault() {
    return this.ask(Messages.LightLightnessDefaultGet());
  }

  setLightnessDefault(lightness: number) {
    return this.ask(Messages.LightLightnessDefaultSet(lightness));
  }

  setCtlDefault(lightness: number, temperature: number) {
    return this.ask(Messages.LightCtlDefaultSet(lightness, temperature, 0));
  }

  setHslDefault(lightness: number, hue: number, saturation: number) {
    return this.ask(Messages.LightHslDefaultSet(lightness, hue, saturation));
  }

  getOnPowerUp() {
    return this.ask(Messages.GenericOnPowerUpGet());
  }

  setOnPowerUp(setting: PowerManagementDefault) {
    return this.ask(Messages.GenericOnPowerUpSet(encodeOnPowerUp(setting)));
  }

  kvoPropertyGet(propertyId: KvoPropertyId, payload: readonly number[] | undefined, address: number) {
    return this.exchangeProperty(
      propertyId,
      Messages.KvoPropertyGet(propertyId, payload && [...payload]),
      address,
    );
  }

  kvoPropertySet(propertyId: KvoPropertyId, bytes: readonly number[], address: number) {
    return this.exchangeProperty(propertyId, Messages.KvoPropertySet(propertyId, [...bytes]), address);
  }

  /** Tells the buttons at an address which scenes they recall. Rejects unless the device took it. */
  async setSceneIds(sceneIds: readonly number[], address: number): Promise<void> {
    // The count comes first, then two bytes for each id, the low one before the high one: [3, 300]
    // becomes [2, 3, 0, 44, 1], as 300 is 1 * 256 + 44. An id has to fit into 16 bits.
    const bytes = [sceneIds.length, ...sceneIds.flatMap((id) => [id & 0xff, id >> 8])];
    await this.kvoPropertySet(SceneIds, bytes, address);
  }

  /** Which scenes the buttons at an address recall; 0 is none. */
  async getSceneIds(address: number): Promise<number[]> {
    const { value } = await this.kvoPropertyGet(SceneIds, undefined, address);
    const [count = 0, ...bytes] = value;
    // The reverse of `setSceneIds`: 44 and 1 give 300 again. An empty value counts as no scenes,
    // and bytes missing at the end are read as 0.
    return Array.from({ length: count }, (_, index) => bytes[2 * index]! | (bytes[2 * index + 1]! << 8));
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
    // The first rejection ends the loop: devices before it have been told, those after it haven't.
    for (const device of this.device.box.filterActuatorChildren()) await device.mesh.deleteScenes();
  }

  asyncSceneGet(address: number) {
    return this.ask(Messages.SceneGet(), { address });
  }

  asyncSceneRegisterGet(address: number) {
    return this.ask(Messages.SceneRegisterGet(), { address });
  }

  storeScene(sceneNumber: number) {
    return this.changeSceneRegister(Messages.SceneStore(sceneNumber));
  }

  deleteScene(sceneNumber: number) {
    return this.changeSceneRegister(Messages.SceneDelete(sceneNumber));
  }

  /** The node then knows its elements and their models. */
  async getCompositionData() {
    this.device.networkStore.debug.addProvisioningLogPoint('request composition data');
    this.device.note({ debugMessage: 'get composition data' });
    return runPromiseSafe(this.device.node.mesh.getCompositionData());
  }

  /**
   * The node leaves the network, with everything that it was set up for. This waits for a link as long as it takes; if
   * `cancel` is aborted by then, the node isn't told.
   */
  nodeReset(signal?: AbortSignal, cancel?: AbortSignal) {
    // The two signals differ: `cancel` goes along with the message and matters while it waits for
    // a link, whereas `signal` ends the whole run.
    const manner = { isPatient: true, cancel };
    const exchange = this.device.node.mesh.sendConfigMessage(Messages.NodeReset(), manner);
    return runPromiseSafe(exchange, { signal });
  }

  async testHealthFault() {
    await this.bindHealthServer();
    const answer = await this.ask(Messages.HealthFaultGet(Vendors.ids.orvanta));
    // The answer is recorded here, so callers that ignore it, such as `askLevel`, still update the
    // warning. If the request rejects, the record stays as it was.
    this.handleMeshHealthFaultStatus(answer);
    return answer;
  }

  private handleMeshHealthFaultStatus({ id, faults }: Message<'HealthFaultStatus'>): void {
    // An answer with another id counts as no warning here, whereas `checkHasFullBattery` takes it
    // as not full.
    const hasBatteryWarning = id === BATTERY_TEST && faults.includes(HealthFaultValue.BatteryLowWarning);
    // Comes before the comparison, so every answer resets this, even one that changes nothing
    // else.
    this.device.note({ isBatteryWarningRead: false });
    // Strict on purpose of the first answer: a record that holds neither true nor false yet
    // differs from false too, and is saved. Equal values cause no write.
    if (hasBatteryWarning === this.device.record.hasBatteryWarning) return;
    this.device.update({ hasBatteryWarning });
    this.device.saveInBackground();
  }

  /** Keeps a sleeping device awake and lets it show which one it is. 0 seconds end that. */
  async setAttention(seconds = 30) {
    await this.bindHealthServer();
    // The seconds travel in one byte, so 255 is the longest time; whoever needs more has to ask
    // again.
    return this.ask(Messages.HealthAttentionSet(seconds), { timeout: ATTENTION_TIMEOUT });
  }

  getGenericUserProperty(key: GenericUserPropertyKey) {
    // A status about another property of the same device must not pass for the answer.
    return this.ask(Messages.GenericUserPropertyGet(key), {
      accepts: ({ propertyId }) => propertyId === key,
    });
  }

  getBoxConfiguration() {
    return this.askBox(Messages.QuendraConfigurationGet());
  }

  setBoxConfiguration(bytes: readonly number[]) {
    return this.askBox(Messages.QuendraConfigurationSet([...bytes]));
  }

  clearConfiguration() {
    return this.askBox(Messages.QuendraConfigurationClear());
  }

  blobTransferStart(
    transferMode: number,
    blobId: number,
    blobSize: number,
    blockSizeLog: number,
    clientMtuSize: number,
  ) {
    // A transfer starts here, then each block with `blobBlockStart`, before its chunks are sent.
    // `blockSizeLog` is an exponent of 2: 12 stands for blocks of 4096 bytes.
    return this.ask(
      Messages.BLOBTransferStart(
        transferMode,
        BLOBIdentifier.of(blobId),
        blobSize,
        BLOBBlockSizeLog.of(blockSizeLog),
        BLOBClientMTUSize.of(clientMtuSize),
      ),
    );
  }

  blobTransferCancel(blobId: number): Promise<void> {
    return this.tell(Messages.BLOBTransferCancel(BLOBIdentifier.of(blobId)));
  }

  blobBlockStart(blockNumber: number, chunkSize: number) {
    return this.ask(Messages.BLOBBlockStart(blockNumber, chunkSize));
  }

  blobChunkTransfer(chunkNumber: number, chunkBytes: readonly number[]): Promise<void> {
    // Chunks get no answers of their own; `blobBlockGet` asks afterwards which ones of the block
    // are missing.
    return this.tell(Messages.BLOBChunkTransfer(chunkNumber, [...chunkBytes]));
  }

  blobBlockGet() {
    return this.ask(Messages.BLOBBlockGet());
  }

  /** The device starts anew and offers other services, which phones then have to read again. */
  async enterBootloaderMode(): Promise<void> {
    // A sleeping device is noticed here: without an answer this rejects, and `otaBatteryDevice`
    // tries again. The next request can't show it, as its failure is only logged.
    if (this.device.isBatteryDevice) await this.setAttention(0);
    // It may be gone before it gets round to its answer.
    await this.ask(Messages.BootloaderEnter()).catch((error) =>
      this.device.logger.debug('did not answer that it starts anew', error),
    );
    // Reached even without an answer, because the device may have restarted all the same, and a
    // phone that kept the old list of services wouldn't find the new ones.
    await runPromiseSafe(MeshService.use((service) => service.setClearCacheRequired));
  }

  getScheduler() {
    return this.ask(Messages.SchedulerGet());
  }

  getSchedulerAction(index: number) {
    return this.ask(Messages.SchedulerActionGet(index), { accepts: isActionOf(index) });
  }

  setSchedulerAction(index: number, time: ScheduledTime) {
    this.device.logger.debug(`set scheduler action ${index}`, time);
    // The answer has to name the same index, or a late status about another action would be taken
    // as the confirmation of this one.
    return this.askRetried(Messages.SchedulerActionSet(index, time), isActionOf(index));
  }

  getTime() {
    return this.ask(Messages.TimeGet());
  }

  /** The offset in quarter hours, as for the other two in the units of the mesh. */
  setTime(
    taiSeconds: number,
    subSeconds: number,
    uncertainty: number,
    timeAuthority: boolean,
    utcDelta: number,
    timeZoneOffset: number,
  ) {
    this.device.logger.debug('set time', { taiSeconds, utcDelta, timeZoneOffset });
    // The offset has to be in quarter hours: UTC+2 is 8, and UTC+5:30 is 22.
    return this.ask(
      Messages.TimeSet(
        TaiSeconds.fromSeconds(taiSeconds),
        subSeconds,
        uncertainty,
        timeAuthority,
        TaiUtcDelta.fromSeconds(utcDelta),
        TimeZoneOffset.fromQuarterHours(timeZoneOffset),
      ),
    );
  }

  getTimezone() {
    return this.ask(Messages.TimeZoneGet());
  }

  setTimezone(newOffsetHours: number, taiOfZoneChange: number) {
    // Unlike `setTime`, this takes hours: UTC+2 is 2 here. The zone changes at the given TAI
    // second, which may lie ahead.
    return this.ask(
      Messages.TimeZoneSet(TimeZoneOffset.fromHours(newOffsetHours), TaiSeconds.fromSeconds(taiOfZoneChange)),
    );
  }

  getTaiUtcDelta() {
    return this.ask(Messages.TaiUtcDeltaGet());
  }

  setTaiUtcDelta(newDeltaSeconds: number, taiOfDeltaChange: number) {
    return this.ask(
      Messages.TaiUtcDeltaSet(
        TaiUtcDelta.fromSeconds(newDeltaSeconds),
        TaiSeconds.fromSeconds(taiOfDeltaChange),
      ),
    );
  }

  getTimeRole() {
    return this.ask(Messages.TimeRoleGet());
  }

  setTimeRole(role: number) {
    return this.ask(Messages.TimeRoleSet(role));
  }

  private async bindHealthServer(): Promise<void> {
    // Looks through the whole node, not just this device's element. Without a health server it
    // throws, and the request that called it is never sent.
    const server = this.device.node.findElementForModel(HEALTH_SERVER)?.getModel(HEALTH_SERVER);
    if (!server) throw new MeshElementNotFoundError();
    await runPromiseSafe(server.bindIfUnbound());
  }

  /** Asks up to three times. */
  private askRetried<Status extends AccessMessage>(
    question: Question<Status>,
    accepts: (answer: Status) => boolean,
    address = this.device.deviceMeshAddress.asNumber,
  ): Promise<Status> {
    // An Effect that hasn't started yet, so each try can send the question afresh; a running
    // promise could only be awaited again.
    const exchange = this.device.node.mesh.sendAppMessage(question, address, { accepts });
    return runPromiseSafe(EffectUtils.retryMessage(exchange));
  }

  /** It may hold a secret: no log has the value. */
  private async exchangeProperty(
    propertyId: KvoPropertyId,
    request: Question<Message<'KvoPropertyStatus'>>,
    address: number,
  ) {
    this.device.logger.debug(`${request.opcode.debugDescription} ${propertyId}`);
    const answer = await this.askRetried(request, (status) => status.propertyId === propertyId, address);
    // A refusal is an answer, so it isn't retried: the repeats above are for silence, and a device
    // that said no once is believed.
    if (answer.status !== MessageStatusCode.Success) throw new MeshRefusedError({ status: answer.status });
    return answer;
  }

  private async changeSceneRegister(request: Question<Message<'SceneRegisterStatus'>>) {
    const answer = await this.ask(request);
    // An answer alone doesn't mean success: a device whose scene register is full answers as well.
    // Rejecting keeps callers from taking the scene as stored. Unlike properties, this is asked
    // without the repeats of `askRetried`.
    if (answer.status !== SceneStatusCode.Success) throw new MeshRefusedError({ status: answer.status });
    return answer;
  }

  private async askBox(question: Question<Message<'QuendraConfigurationStatus'>>) {
    // The ports are configured at an element of their own, so the device's address wouldn't do. A
    // device without that element rejects before anything is sent.
    const element = this.device.findConfigElement();
    if (!element) throw new MeshElementNotFoundError();
    return this.ask(question, { address: element.elementMeshAddress.asNumber });
  }
}

/**
 * Takes the index first and returns the test that `accepts` expects, for reading and writing an
 * action alike.
 */
const isActionOf = (index: number) => (answer: { index: number }) => answer.index === index;
