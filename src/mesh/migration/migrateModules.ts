/*
 * Converts the buttons and sensors of a former device into module records. The old pair of groupId
 * and target, together with the device type, decides what a module controls; gesturesOf then
 * spells out the old switching behaviour as single gestures. Wall switches are reordered last,
 * when all modules are converted.
 */
import {
  isFurnitureSensorType,
  isLightingPadType,
  isWallswitchType,
  isWallswitchUSType,
} from '@/catalogue/deviceTypes';
import type { KvoDeviceModuleJson } from '../formats/deviceRecord';
import type { ModuleTarget, SwitchBehaviour } from '../formats/moduleTarget';
import type { LegacyDevice, LegacyModule } from './LegacyNetwork';
import { migrateUUID } from './legacyValues';

const SWITCH_ON = 1;
const SWITCH_OFF = 2;
const SCENE_BUTTONS = 4;

/** Its second and third button pair are numbered the other way round by now. */
const WALL_SWITCH_ORDER = [0, 2, 1, 3];

export function migrateModules({ type, modules }: LegacyDevice): KvoDeviceModuleJson[] | null {
  // A device without a module list keeps null, while an empty list stays an empty list.
  if (!modules) return null;
  const migrated = modules.map((module): KvoDeviceModuleJson => {
    const target = targetOf(module, type);
    const { id, icon, sceneIdList, publishRetransmitCount = 0, publishRetransmitIntervalSteps = 0 } = module;
    return {
      id,
      icon,
      target,
      current: target,
      sceneIdList: isSceneList(sceneIdList) ? sceneIdList : null,
      publishRetransmitCount,
      publishRetransmitIntervalSteps,
    };
  });
  if (!isWallswitchType(type)) return migrated;
  // The contents move but the ids stay: position 1 gets what module 2 held, under its own id.
  // Where the table or the list has no such entry, the module keeps its own contents.
  return migrated.map(({ id }, position) => ({
    ...(migrated[WALL_SWITCH_ORDER[position]!] ?? migrated[position]!),
    id,
  }));
}

function targetOf({ groupId, target, switchingBehaviour }: LegacyModule, type: string): ModuleTarget | null {
  // A lighting pad that has a target but no group controls itself; otherwise both are needed.
  if (!groupId || !target) return isLightingPadType(type) && target ? { type: 'self' } : null;
  const group = { type: 'group', groupId: migrateUUID(groupId) } as const;
  // With the gestures of a button, a stored target would lose one of the two.
  if (isFurnitureSensorType(type)) return { ...group, motion: { type: 'on' } };
  // Equal ids mean the group itself, a different target is a scene.
  if (groupId !== target) return { type: 'scene', sceneId: migrateUUID(target) };
  return { ...group, ...gesturesOf(switchingBehaviour, isWallswitchUSType(type)) };
}

function gesturesOf(behaviour: number | undefined, isUS: boolean): SwitchBehaviour {
  if (behaviour === SWITCH_ON) {
    return {
      tap: { type: 'on' },
      hold: { type: isUS ? 'brightnessUp' : 'brightnessUpDown' },
      tapTap: { type: 'none' },
      tapHold: { type: isUS ? 'temperatureUp' : 'none' },
    };
  }
  if (behaviour === SWITCH_OFF) {
    return {
      tap: { type: 'off' },
      hold: { type: isUS ? 'brightnessDown' : 'brightnessUpDown' },
      tapTap: { type: 'none' },
      tapHold: { type: isUS ? 'temperatureDown' : 'none' },
    };
  }
  // Also for a missing behaviour: one button has to do both, so a tap switches on and holding
  // switches off.
  return {
    tap: { type: 'on' },
    hold: { type: 'off' },
    tapTap: { type: isUS ? 'off' : 'none' },
    tapHold: { type: 'temperatureUpDown' },
  };
}

const isSceneList = (list: number[] | null | undefined): list is [number, number, number, number] =>
  list?.length === SCENE_BUTTONS;
