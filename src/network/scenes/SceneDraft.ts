import { Effect } from 'effect';
import partition from 'lodash/partition';
import { actionBound, computed, makeObservable, when } from 'mobx';
import { isMovingType } from '@/catalogue/deviceTypes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { Draft } from '@/core/stdlib/Draft';
import { storeOrUndo } from '@/core/stdlib/storeOrUndo';
import type { Device } from '@/devices/model/Device';
import { DeviceSelection } from '@/devices/store/DeviceSelection';
import { tk } from '@/i18n/tk';
import type { LightPreset } from '@/mesh/formats/sceneRecord';
import { REPETITION } from '../link/sendRepeatedly';
import type { Scene } from './Scene';

/** Silent lamps hold up as few others as the mesh allows. */
const ASKED_TOGETHER = 8;
/** Milliseconds in which a phone that is back has a connection, if there is one to be had. */
const LONGEST_RETURN = 6000;

/** What the pages of a scene have chosen and not saved. The ticked devices show its light live. */
export class SceneDraft {
  private readonly draft: Draft<{ name: string; color: string; icon: string }>;
  /** Who is to belong to the scene once that is confirmed. */
  readonly selection = new DeviceSelection();
  /** The light of the scene is yet to be brought back, before anybody can change it. */
  private isLightMissing = false;
  /** What was chosen for silent devices, and whether somebody has chosen otherwise since: they may be back by then. */
  private readonly unheard = new Map<Device, { value: readonly number[]; isChanged: () => boolean }>();
  /** The light of a new scene. Before that has its name, a motion sensor may turn the room off. */
  private confirmed: ReadonlyMap<Device, readonly number[]> = new Map();
  private confirmation: Promise<void> = Promise.resolve();
  /** What the devices were last told together. */
  private sending: Promise<unknown> = Promise.resolve();

  constructor(private readonly scene: Scene) {
    this.draft = new Draft(() => ({ name: scene.name, color: scene.color, icon: scene.icon }));
    makeObservable(this, {
      uiHasUniqueName: computed,
      uiSelectedDevices: computed,
      uiSceneDevicesSectionData: computed,
      uiLightness: computed,
      uiReset: actionBound,
      onChangeSceneName: actionBound,
      onChangeColor: actionBound,
      onChangeIcon: actionBound,
      loadSelection: actionBound,
      beginEdit: actionBound,
      onPressSave: actionBound,
      onPressPreset: actionBound,
      onEndSetLightness: actionBound,
      onPressUiToggle: actionBound,
      settle: actionBound,
      create: actionBound,
      onPressConfirm: actionBound,
      onPressConfirmEdit: actionBound,
    });
  }

  get uiName(): string {
    return this.draft.values.name;
  }

  get uiColor(): string {
    return this.draft.values.color;
  }

  get uiIcon(): string {
    return this.draft.values.icon;
  }

  get uiHasName(): boolean {
    return this.uiNameTrimmed !== '';
  }

  get uiHasUniqueName(): boolean {
    const name = this.uiNameTrimmed.toLowerCase();
    const others = this.sceneStore.sceneNameList.filter((other) => other !== this.scene.name);
    return !others.some((other) => other.toLowerCase() === name);
  }

  get uiSelectedDevices(): Device[] {
    return this.sceneStore.selectableDevices.filter(this.selection.has);
  }

  get uiHasSelectedDevices(): boolean {
    return this.uiSelectedDevices.length > 0;
  }

  get uiSceneDevicesSectionData() {
    return this.scene.ctx.deviceStore.groupByRoom(this.uiSelectedDevices);
  }

  /** The mean of what the selected devices show. One that can't be reached shows nothing. */
  get uiLightness(): number {
    const shown = this.uiSelectedDevices.filter(({ reach }) => !reach.isUnreachable);
    const levels = shown.map(({ output: { uiLightness } }) => uiLightness);
    return levels.length === 0 ? 0 : levels.reduce((sum, level) => sum + level, 0) / levels.length;
  }

  uiReset(): void {
    this.draft.forget();
  }

  onChangeSceneName(name: string): void {
    this.draft.choose({ name });
  }

  onChangeColor(color: string): void {
    this.draft.choose({ color });
  }

  /** The name goes with the icon unless the user has typed one. */
  onChangeIcon(icon: string): void {
    const { translationService } = this.scene.ctx;
    const nameOfNoIcon = translationService.translations(tk.group_management.preset.scene);
    const isNamedByIcon =
      !this.uiName || this.uiName === translationService.getNameForIcon(this.uiIcon, nameOfNoIcon);
    this.draft.choose({ icon, ...(isNamedByIcon && { name: translationService.getNameForIcon(icon, '') }) });
  }

  /** Those that can hold another scene. Answers whether these are all. */
  chooseFree(devices: readonly Device[]): boolean {
    const free = devices.filter(({ place }) => !place.isAtSceneLimit);
    this.selection.choose(free);
    return free.length === devices.length;
  }

  loadSelection(): void {
    const { members } = this.scene;
    this.selection.choose(this.sceneStore.selectableDevices.filter((device) => members.isWanted(device)));
  }

  /** Ticks the members, and brings back their light as soon as there is a connection. The answer stops waiting for it. */
  beginEdit(): () => void {
    this.loadSelection();
    this.isLightMissing = true;
    this.unheard.clear();
    const { network } = this.scene.ctx;
    const edit = new AbortController();
    const { signal } = edit;
    const bringBack = () => {
      if (!this.isLightMissing) return;
      this.isLightMissing = false;
      void this.bringBackLight(signal);
    };
    when(() => network.link.isConnected, bringBack, { signal });
    return () => edit.abort();
  }

  onPressSave(): Promise<void> {
    return this.scene.change(this.looks);
  }

  /** Name, colour and symbol as they are to be stored. */
  private get looks() {
    const { light, ctx } = this.scene;
    const icon = this.uiIcon;
    const ownName =
      light && ctx.translationService.translations(tk.device.control.preset[light.lightPreset.name]);
    // A preset that keeps its own name has it in all languages.
    const name = this.uiNameTrimmed === ownName ? '' : this.uiNameTrimmed;
    const lightPreset = light && { lightPreset: { ...light.lightPreset, icon } };
    return { name, color: this.uiColor, icon, ...lightPreset };
  }

  async onPressPreset(preset: { lightPreset: LightPreset }): Promise<void> {
    await this.onSelected((device) => device.output.light.release(preset.lightPreset));
  }

  async onEndSetLightness(lightness: number): Promise<void> {
    await this.onSelected((device) => device.output.light.release({ lightness }));
  }

  async onPressUiToggle(): Promise<void> {
    await this.onSelected((device) => device.output.onPressUiToggleDevice());
  }

  /**
   * Once the app knows what the devices show, which is what an edited scene is to keep. If its light was never brought
   * back, it keeps what it had.
   */
  async settle(): Promise<void> {
    await this.sendLight();
    if (!this.isLightMissing) await this.ask(this.uiSelectedDevices.filter(this.states.isUnknown));
  }

  /** Until the light that was chosen for the devices has left the phone, they show, and would keep, another. */
  private async sendLight(): Promise<void> {
    await Promise.all([this.sending, ...this.uiSelectedDevices.map(({ output }) => output.light.settled)]);
  }

  /** The new scene is to keep what its devices show now, or were told in vain. */
  confirmLight(): Promise<void> {
    this.confirmation = this.noteLight();
    return this.confirmation;
  }

  private async noteLight(): Promise<void> {
    const confirmed = new Map<Device, readonly number[]>();
    this.confirmed = confirmed;
    const note = async (device: Device) => {
      await device.output.light.settled;
      confirmed.set(device, this.unheardValueOf(device) ?? device.value);
    };
    // How far a curtain opens, and what a wall switch has just made of a lamp, nobody but the device knows.
    const [unsure, others] = partition(
      this.uiSelectedDevices,
      (device) => isMovingType(device.type) || this.states.isInQuestion(device),
    );
    await Promise.all([...others.map(note), this.ask(unsure, note)]);
  }

  /** Side by side, once there is a link if the phone is about to have one. */
  private async ask(
    devices: readonly Device[],
    hasAnswered = async (_: Device): Promise<void> => {},
  ): Promise<void> {
    const { link } = this.scene.ctx.network;
    if (devices.length > 0 && link.isConnecting)
      await runPromiseSafe(Effect.timeoutOption(link.contact.isHeard(), LONGEST_RETURN));
    const ask = async (device: Device) => {
      await device.output.light.settled;
      if (link.isConnected) await this.states.inquire(device);
      await hasAnswered(device);
    };
    const options = { concurrency: ASKED_TOGETHER, discard: true } as const;
    await runPromiseSafe(Effect.forEach(devices, (device) => Effect.promise(() => ask(device)), options));
  }

  private get states() {
    return this.scene.ctx.network.networkTaskScheduler.states;
  }

  /** Stores the new scene, and tells nobody. Without room for it on the phone there is none, and this rejects. */
  async create(): Promise<void> {
    await this.sendLight();
    await this.confirmation;
    await storeOrUndo(() => this.scene.ctx.network.store(), this.add());
  }

  /** Creates the scene of the light that was confirmed, or else of what the selected devices show. */
  async onPressConfirm(): Promise<void> {
    this.add();
    await this.scene.members.tell('creating');
  }

  async onPressConfirmEdit(): Promise<void> {
    const { members, deviceSettings } = this.scene;
    // Whoever edits a scene wants to keep it.
    this.scene.update({ isToBeDeleted: undefined });
    for (const device of this.uiSelectedDevices) {
      const kept = this.isLightMissing ? deviceSettings[device.id]?.sceneValue : this.unheardValueOf(device);
      members.enlist(device, kept);
    }
    this.isLightMissing = false;
    for (const device of this.sceneStore.selectableDevices) {
      if (members.has(device) && !this.selection.has(device)) members.dismiss(device);
    }
    await members.tell('updating');
  }

  /** Answers how to undo it. */
  private add(): () => void {
    const { scene, sceneStore } = this;
    const { record } = scene;
    const isNew = !sceneStore.findSceneById(scene.id);
    for (const device of this.uiSelectedDevices)
      scene.members.enlist(device, this.confirmed.get(device) ?? this.unheardValueOf(device));
    scene.update(this.looks);
    sceneStore.addScene(scene);
    return () => {
      scene.update(record);
      if (isNew) sceneStore.leaveOut(scene);
    };
  }

  /** Lamps that are silent, or have missed the scene or its last change, are told one by one what was chosen for them. */
  private async bringBackLight(signal: AbortSignal): Promise<void> {
    const { members, deviceSettings } = this.scene;
    const [late, others] = partition(
      members.devices.filter((device) => members.isWanted(device)),
      ({ id, node }) => node.isSilent || deviceSettings[id]!.status === 'pending',
    );
    const recall = this.scene.onPressRecall();
    this.sending = Promise.allSettled([recall]);
    await recall;
    // They may turn out to have no power, too.
    for (const device of others) {
      const note = () => this.noteUnheard(device);
      when(() => device.node.isSilent, note, { signal });
    }
    // Lamps that stay silent keep it in the draft. An open curtain that does must not read as closed.
    for (const { id, type, output } of late)
      if (!isMovingType(type)) output.setSceneValue(deviceSettings[id]!.sceneValue);
    const tell = async (device: Device) => {
      const value = deviceSettings[device.id]!.sceneValue;
      // At once, it would end the repetition of the recall, and others may have missed that.
      const telling = device.undo.bringBack(value, REPETITION);
      const light = { value, isChanged: device.commands.watchAll() };
      this.unheard.set(device, light);
      // Somebody may have left the page and opened it again meanwhile.
      if ((await telling) && this.unheard.get(device) === light) this.unheard.delete(device);
    };
    await Promise.all(late.map(tell));
  }

  private noteUnheard(device: Device): void {
    this.unheard.set(device, { value: device.value, isChanged: device.commands.watchAll() });
  }

  private unheardValueOf(device: Device): readonly number[] | undefined {
    const light = this.unheard.get(device);
    return light?.isChanged() === false ? light.value : undefined;
  }

  private get sceneStore() {
    return this.scene.ctx.sceneStore;
  }

  private get uiNameTrimmed(): string {
    return this.uiName.trim();
  }

  private async onSelected(change: (device: Device) => Promise<void>): Promise<void> {
    const changes = this.uiSelectedDevices.map(async (device) => {
      const isTold = device.commands.watch();
      await change(device);
      // A socket has no brightness, and stays as it is.
      if (isTold() && device.node.isSilent) this.noteUnheard(device);
    });
    this.sending = Promise.allSettled(changes);
    await Promise.all(changes);
  }
}
