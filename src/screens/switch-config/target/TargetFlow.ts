import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import type { Confirm } from '@/ui/screen/Confirm';

/** How the module of a page gets what it acts on, which differs between kinds of devices. */
export interface TargetFlow {
  module: DeviceModule | null;
  /** What it acts on, or is to act on. */
  wish: ModuleTarget | null;
  /** Choosing that once more makes a difference. */
  canRepeat: boolean;
  confirmText: Pick<Confirm, 'label' | 'ios'>;
  connectGroup: (groupId: string, isRoom?: boolean) => void;
  connectScene: (sceneId: string) => void;
  /** Stores the group first. Its devices join it when the module's own device is told. */
  connectNewGroup: (group: Group) => Promise<void>;
  /** Opens the page on which a new group gets its name. */
  nameNewGroup: (group: Group) => void;
}

/** For the pages on which devices become a group that the module acts on. */
export interface NewGroupProps {
  group: Group;
  flow: TargetFlow;
}
