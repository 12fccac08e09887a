/*
 * Keeps what a screen has picked for one module apart from what the module is set to do. A pick
 * first lands in `uiGroupId` or `uiSceneId`; confirming turns it into a target through
 * `setUiTarget`, and `confirmUiTarget` then passes `uiTarget` to `setTarget` and saves the device.
 * So the pick has to come before the confirmation, which otherwise logs an error and changes
 * nothing. The progress getters derive from `deviceModuleConfigurationState`, while the group's
 * name and pending state follow the target, not the pick.
 */
import { action, computed, makeObservable, observable } from 'mobx';
import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { SwitchBehaviour } from '@/mesh/formats/moduleTarget';
import type { DeviceControls } from './DeviceControls';
import { ModuleModel } from './ModuleModel';

/** What screens read and choose of a module. The device learns of it in a configuration run. */
export abstract class ChosenModule extends ModuleModel {
  uiGroupId: string | null = null;
  uiSceneId: string | null = null;

  constructor(controls: DeviceControls, record: KvoDeviceModuleJson) {
    super(controls, record);
    makeObservable(this, {
      uiGroupId: observable,
      uiSceneId: observable,
      uiIsProcessing: computed,
      uiGroupNeedsProcessing: computed,
      uiGroupName: computed,
      setUiGroup: action,
      setUiScene: action,
      chooseButtonScene: action,
    });
  }

  get isQuickSetup(): boolean {
    return this.controls.useQuickSetup;
  }

  get uiIsProcessing(): boolean {
    return this.deviceModuleConfigurationState.type === 'loading' || this.uiIsGroupProcessing;
  }

  get uiIsGroupProcessing(): boolean {
    return this.deviceModuleConfigurationState.type === 'addingDevicesToGroup';
  }

  get uiHasErrorWarning(): boolean {
    return this.deviceModuleConfigurationState.type === 'error';
  }

  get uiIsSuccess(): boolean {
    return this.deviceModuleConfigurationState.type === 'success';
  }

  /** Devices of the chosen group are yet to join it. */
  get uiGroupNeedsProcessing(): boolean {
    return this.targetGroup?.deviceEntries.some(({ status }) => status === 'pending') ?? false;
  }

  get uiGroupName(): string | undefined {
    return this.targetGroup?.uiNameLabel;
  }

  get deviceDefaultBehaviour(): SwitchBehaviour {
    return this.controls.defaultBehaviour;
  }

  setUiGroup(id: string | null): void {
    this.uiGroupId = id;
  }

  setUiScene(id: string | null): void {
    this.uiSceneId = id;
  }

  onPressSelectGroup = ({ id }: { id: string }): void => this.setUiGroup(id);

  onPressSelectScene = ({ id }: { id: string }): void => this.setUiScene(id);

  onPressConfirmGroup = (isRoom = false): void => {
    const { uiGroupId: groupId, uiTarget } = this;
    if (groupId === null) {
      this.logger.error('group is not selected');
      return;
    }
    const behaviour = this.controls.behaviourInGroup(uiTarget, this.deviceDefaultBehaviour);
    // Without a room the spread of `false` adds nothing, so the target has no `isRoom` key rather
    // than one set to false.
    this.setUiTarget({ type: 'group', groupId, ...behaviour, ...(isRoom && { isRoom }) });
    this.confirmUiTarget();
  };

  onPressConfirmRoom = (): void => this.onPressConfirmGroup(true);

  onPressConfirmScene = (): void => {
    const { uiSceneId: sceneId } = this;
    if (sceneId === null) {
      this.logger.error('scene is not selected');
      return;
    }
    this.setUiTarget({ type: 'scene', sceneId });
    this.confirmUiTarget();
  };

  /** Of a remote's channel: position 0 is button A, scene 0 is none. The remote learns of it in a configuration run. */
  chooseButtonScene(position: number, sceneNumber: number): void {
    // Replaces one entry and keeps the others: with [0, 5, 0, 0], position 2 and scene 7 give [0,
    // 5, 7, 0]. A module without a list starts from four zeros; a position outside 0 to 3 changes
    // nothing.
    const [a, b, c, d] = (this.sceneIdList ?? [0, 0, 0, 0]).map((former, index) =>
      index === position ? sceneNumber : former,
    );
    this.update({ sceneIdList: [a!, b!, c!, d!] });
    // The target alone wouldn't show that the remote lacks something.
    this.unconfirmed = this.target;
    this.confirmUiTarget();
  }

  /**
   * Doesn't wait for the save: if that fails, the error is logged and the target stays set in
   * memory.
   */
  confirmUiTarget(): void {
    this.setTarget(this.uiTarget);
    this.device.saveToStorage().catch((error) => this.logger.error('could not save', error));
  }

  /**
   * Null for a scene or no target; callers also allow for a group that can't be found.
   */
  private get targetGroup() {
    const { target } = this;
    return target?.type === 'group' ? this.device.place.groupStore.findGroupById(target.groupId) : null;
  }
}
