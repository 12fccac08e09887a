import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import { isLightingPadSensorType } from '../deviceTypes';
import { vendorMap } from '../vendorMap';

/** The modules of a control device that has none stored: its buttons, rockers or inputs, not yet assigned. */
export function modulesForDevice(type: string | null | undefined): KvoDeviceModuleJson[] {
  const entry = vendorMap.get(type);
  if (!entry) return [];
  const icons = entry.isQuendraSensor ? [entry.icon] : (entry.modules ?? []);
  // The sensor of a lighting pad dims its own lamp until the user chooses something else.
  const target = isLightingPadSensorType(type) ? ({ type: 'self' } as const) : null;
  return icons.flatMap((icon, id) =>
    icon === null
      ? []
      : {
          id,
          icon,
          target,
          current: target,
          sceneIdList: null,
          publishRetransmitCount: null,
          publishRetransmitIntervalSteps: null,
        },
  );
}
