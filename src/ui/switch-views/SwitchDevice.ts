import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

interface SwitchModule {
  id: number;
  device: { id: string };
  target: ModuleTarget | null;
}

/** A device with buttons, of which one is chosen on its page. */
export interface SwitchDevice {
  id: string;
  type?: string;
  controls: {
    modules?: readonly SwitchModule[];
    uiSelectedModuleId: number;
    useQuickSetup?: boolean;
  };
}

export const selectedModuleOf = ({ controls }: SwitchDevice): SwitchModule | undefined =>
  controls.modules?.find(({ id }) => id === controls.uiSelectedModuleId);
