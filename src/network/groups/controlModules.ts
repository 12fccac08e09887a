import type { Device } from '@/devices/model/Device';
import { hasButtons } from '@/devices/parts/controls/ButtonControls';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

export const actsOnGroup = (target: ModuleTarget | null, groupId: string): boolean =>
  target?.type === 'group' && target.groupId === groupId;

/**
 * Nothing is wanted any more of what acted on a target that is being deleted. What the devices hold stays noted until
 * they are told; those that had been configured for it are offered for a new set-up.
 */
export async function releaseControls(
  devices: readonly Device[],
  isDeleted: (target: ModuleTarget | null) => boolean,
  sceneNumber?: number,
): Promise<void> {
  for (const device of devices) {
    const released = device.controls?.modules.filter(
      ({ target, held, sceneChoice }) =>
        isDeleted(target) || isDeleted(held) || sceneChoice?.some((number) => number === sceneNumber),
    );
    if (!released?.length) continue;
    for (const module of released) {
      // Without its wish a module goes on with what it does.
      if (isDeleted(module.target)) module.choose(isDeleted(module.held) ? null : module.held);
      if (sceneNumber !== undefined) module.dropScene(sceneNumber);
    }
    if (hasButtons(device) && device.controls.uiIsEmpty) device.controls.setQuickSetup(true);
    await device.saveToStorage();
  }
}
