import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

interface SwitchModule {
  id: number;
  device: { id: string };
  target: ModuleTarget | null;
  setUiTarget: (target: ModuleTarget | null) => void;
}

/** A device with buttons, of which one is chosen on its page. */
export interface SwitchDevice {
  id: string;
  type?: string;
  modules?: readonly SwitchModule[];
  uiSelectedModuleId: number;
  useQuickSetup?: boolean;
}

export const selectedModuleOf = ({ modules, uiSelectedModuleId }: SwitchDevice): SwitchModule | undefined =>
  modules?.find(({ id }) => id === uiSelectedModuleId);
