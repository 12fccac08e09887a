import { isJungSwitchDoubleType, isJungSwitchSingleType } from '@/catalogue/typePredicates';
import type { HoldAction, SwitchBehaviour, TapAction } from '@/mesh/formats/moduleTarget';
import type { LightPresetName } from '@/mesh/formats/sceneRecord';
import { recallPreset } from '../../model/modules/recallPreset';
import { type JungLayout, JungSwitchBase } from './JungSwitchBase';

export class JungSwitchSingle extends JungSwitchBase {
  protected readonly defaultLayout = 'singleGangRocker';

  override quickSetup(groupId: string): void {
    for (const module of this.modules) {
      module.setUiTarget({ type: 'group', groupId, ...this.defaultBehaviour });
      module.confirmUiTarget();
    }
  }
}

type KeyUse = 'brightness' | 'temperature' | LightPresetName;

/** What the keys do after quick set-up, from the left and the top. */
const KEY_USES: { readonly [layout in JungLayout]?: readonly KeyUse[] } = {
  doubleGangRockerButtons: ['brightness', 'bright', 'dimmed'],
  doubleGangButtonsRocker: ['bright', 'dimmed', 'brightness'],
  doubleGangButtonsButtons: ['brightness', 'brightness', 'bright', 'dimmed'],
};
const TWO_ROCKERS: readonly KeyUse[] = ['brightness', 'temperature'];

export class JungSwitchDouble extends JungSwitchBase {
  protected readonly defaultLayout = 'doubleGangRockerRocker';

  override quickSetup(groupId: string): void {
    const uses = KEY_USES[this.layout] ?? TWO_ROCKERS;
    for (const module of this.modules) {
      const use = uses[module.id];
      if (!use) continue;
      module.setUiTarget({ type: 'group', groupId, ...this.behaviourFor(use) });
      module.confirmUiTarget();
    }
  }

  private behaviourFor(use: KeyUse): SwitchBehaviour {
    const key = (tap: TapAction, hold: HoldAction['type']): SwitchBehaviour => ({
      ...this.defaultBehaviour,
      tap,
      hold: { type: hold },
    });
    if (use === 'brightness') return this.defaultBehaviour;
    if (use === 'temperature') return key({ type: 'toggle' }, 'temperatureUpDown');
    return key(recallPreset(this.network.sceneStore, use), 'none');
  }
}

export const isJungSwitchSingle = (device: { type: string }): device is JungSwitchSingle =>
  isJungSwitchSingleType(device.type);
export const isJungSwitchDouble = (device: { type: string }): device is JungSwitchDouble =>
  isJungSwitchDoubleType(device.type);
