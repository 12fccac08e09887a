import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import type { Device } from '@/devices/model/Device';
import { DeviceSelection } from '@/devices/store/DeviceSelection';
import { tk } from '@/i18n/tk';
import type { KvoSceneJson, LightPreset } from '@/mesh/formats/sceneRecord';
import type { Group } from '../groups/Group';
import type { SceneContext } from './SceneContext';
import { SceneMembership } from './SceneMembership';

export type SceneWork = 'creating' | 'updating' | 'deleting';

/** A scene as its screens edit, store and recall it. */
export class Scene extends SceneMembership {
  uiName: string;
  uiColor: string;
  uiIcon: string;
  uiProcessType: SceneWork = 'creating';
  /** Who is to belong to the scene once that is confirmed. */
  readonly selection = new DeviceSelection();

  constructor(ctx: SceneContext, record: KvoSceneJson) {
    super(ctx, record);
    this.uiName = this.name;
    this.uiColor = this.color;
    this.uiIcon = this.icon;
    makeObservable<this, 'takeSelection'>(this, {
      uiName: observable,
      uiColor: observable,
      uiIcon: observable,
      uiProcessType: observable,
      uiHasUniqueName: computed,
      uiHasPendingDevices: computed,
      uiPendingProcess: computed,
      uiSelectedDevices: computed,
      uiDeselectedDevices: computed,
      uiSceneDevicesSectionData: computed,
      uiLightness: computed,
      uiReset: actionBound,
      uiSetName: actionBound,
      uiSetColor: actionBound,
      uiSetIcon: actionBound,
      onChangeIcon: actionBound,
      setUiProcessType: action,
      loadDeviceSelection: actionBound,
      onPressSave: actionBound,
      onPressPreset: actionBound,
      onSetLightnessDebounced: actionBound,
      onEndSetLightness: actionBound,
      onPressUiToggle: actionBound,
      onPressConfirm: actionBound,
      onPressConfirmEdit: actionBound,
      onPressDelete: actionBound,
      onPressRetry: actionBound,
      onPressRecall: actionBound,
      takeSelection: action,
    });
  }

  get uiNameTrimmed(): string {
    return this.uiName.trim();
  }

  get uiHasName(): boolean {
    return this.uiNameTrimmed !== '';
  }

  get uiHasUniqueName(): boolean {
    const name = this.uiNameTrimmed.toLowerCase();
    const others = this.ctx.sceneStore.sceneNameList.filter((other) => other !== this.name);
    return !others.some((other) => other.toLowerCase() === name);
  }

  get uiIsProcessing(): boolean {
    return this.uiProcess === 'loading';
  }

  get uiIsSuccess(): boolean {
    return this.uiProcess === 'success';
  }

  get uiIsError(): boolean {
    return this.uiProcess === 'error';
  }

  get uiHasPendingDevices(): boolean {
    return this.uiPendingProcess !== undefined;
  }

  /** The kind of the work that is left. */
  get uiPendingProcess(): SceneWork | undefined {
    const statuses = new Set(Object.values(this.deviceSettings).map(({ status }) => status));
    const isLeft = statuses.has('pending') || statuses.has('deleting');
    if (!isLeft) return undefined;
    if (statuses.size > 1) return 'updating';
    return statuses.has('deleting') ? 'deleting' : 'creating';
  }

  get uiSelectedDevices(): Device[] {
    return this.selectableDevices.filter(this.selection.has);
  }

  get uiDeselectedDevices(): Device[] {
    return this.selectableDevices.filter((device) => !this.selection.has(device) && this.hasDevice(device));
  }

  get uiHasSelectedDevices(): boolean {
    return this.uiSelectedDevices.length > 0;
  }

  get uiSceneDevicesSectionData() {
    return this.ctx.deviceStore.groupByRoom(this.uiSelectedDevices);
  }

  /** The mean of what the selected devices show. */
  get uiLightness(): number {
    const levels = this.uiSelectedDevices.map(({ output: { uiLightness } }) => uiLightness);
    return levels.length === 0 ? 0 : levels.reduce((sum, level) => sum + level, 0) / levels.length;
  }

  uiReset(): void {
    this.uiName = this.name;
    this.uiColor = this.color;
    this.uiIcon = this.icon;
  }

  uiSetName(name: string): void {
    this.uiName = name;
  }

  uiSetColor(color: string): void {
    this.uiColor = color;
  }

  uiSetIcon(icon: string): void {
    this.uiIcon = icon;
  }

  onChangeSceneName = (name: string): void => this.uiSetName(name);
  onChangeColor = (color: string): void => this.uiSetColor(color);

  /** The name goes with the icon unless the user has typed one. */
  onChangeIcon(icon: string): void {
    const { translationService } = this.ctx;
    const nameOfNoIcon = translationService.translations(tk.group_management.preset.scene);
    const isNamedByIcon =
      !this.uiName || this.uiName === translationService.getNameForIcon(this.uiIcon, nameOfNoIcon);
    this.uiIcon = icon;
    if (isNamedByIcon) this.uiName = translationService.getNameForIcon(icon, '');
  }

  setUiProcessType(type: SceneWork): void {
    this.uiProcessType = type;
  }

  /** A device whose removal was interrupted is none of the members any more. */
  loadDeviceSelection(): void {
    this.selection.choose(
      this.selectableDevices.filter(({ id }) => {
        const status = this.deviceSettings[id]?.status;
        return status !== undefined && status !== 'deleting';
      }),
    );
  }

  async onPressSave(): Promise<void> {
    this.update({ name: this.uiNameTrimmed, color: this.uiColor, icon: this.uiIcon });
    await this.saveToStorage();
  }

  async onPressPreset(preset: { lightPreset: LightPreset }): Promise<void> {
    await this.onSelected((device) => device.output.uiApplyPreset(preset));
  }

  onSetLightnessDebounced(lightness: number): void {
    for (const device of this.uiSelectedDevices) device.output.onSetLightnessDebounced(lightness);
  }

  async onEndSetLightness(lightness: number): Promise<void> {
    await this.onSelected((device) => device.output.onEndSetLightness(lightness));
  }

  async onPressUiToggle(): Promise<void> {
    await this.onSelected((device) => device.output.onPressUiToggleDevice());
  }

  /** Creates the scene of what the selected devices show. */
  async onPressConfirm(): Promise<void> {
    this.setUiProcessType('creating');
    this.takeSelection();
    this.ctx.sceneStore.addScene(this);
    void this.onPressSave();
    await this.runProcess();
  }

  async onPressConfirmEdit(): Promise<void> {
    this.setUiProcessType('updating');
    this.takeSelection();
    for (const device of this.uiDeselectedDevices) this.setDeviceSetting(device, device.value, 'deleting');
    await this.runProcess();
  }

  /** The scene stays as long as a device holds it. */
  async onPressDelete(): Promise<void> {
    this.setUiProcessType('deleting');
    for (const device of this.deviceList) this.setDeviceSetting(device, device.value, 'deleting');
    await this.runProcess();
    if (this.process.done) await this.leaveStore();
  }

  async onPressRetry(): Promise<void> {
    const work = this.uiPendingProcess;
    if (!work) return;
    this.setUiProcessType(work);
    await (this.process.done ? this.runProcess() : this.process.retry());
    if (work === 'deleting' && this.process.done) await this.leaveStore();
    else await this.saveToStorage();
  }

  /** Shows at once what the devices are about to do. Without a connection they do nothing. */
  async onPressRecall(group?: Group | null): Promise<void> {
    const { deviceStore, sceneStore, network } = this.ctx;
    if (!network.link.isConnected) return;
    for (const [id, { status, sceneValue }] of Object.entries(this.deviceSettings)) {
      if (status === 'completed') deviceStore.findById(id)?.output.setSceneValue(sceneValue);
    }
    const target = this.groupId ? network.groupStore.findGroupById(this.groupId) : group;
    await sceneStore.recallScene(this.sceneNumber, target);
  }

  dispose(): void {
    this.process.cancel();
  }

  private get selectableDevices(): Device[] {
    return this.ctx.sceneStore.selectableDevices;
  }

  private takeSelection(): void {
    for (const device of this.uiSelectedDevices) this.takeValueOf(device);
  }

  private async leaveStore(): Promise<void> {
    await this.ctx.sceneStore.deleteScene(this);
    await this.saveToStorage();
  }

  private async onSelected(change: (device: Device) => Promise<void>): Promise<void> {
    await Promise.all(this.uiSelectedDevices.map(change));
  }
}
