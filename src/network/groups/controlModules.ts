import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

/** A button, channel or sensor input, as far as groups are concerned. */
export interface ControlModule {
  /** What the user wants it to act on. */
  readonly target: ModuleTarget | null;
  /** What the device has been configured with. */
  readonly current: ModuleTarget | null;
  setTarget(target: ModuleTarget | null): void;
  setUiTarget(target: ModuleTarget | null): void;
  setCurrent(target: ModuleTarget | null): void;
}

interface ControlDevice {
  moduleList: readonly ControlModule[];
}

/** None unless the device controls others. */
export const modulesOf = (device: object): readonly ControlModule[] =>
  'moduleList' in device ? ((device as ControlDevice).moduleList ?? []) : [];

export const actsOnGroup = (target: ModuleTarget | null, groupId: string): boolean =>
  target?.type === 'group' && target.groupId === groupId;
