import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useSceneName } from '@/ui/controls/useSceneName';
import { AppBarContent } from '@/ui/screen/AppBarContent';
import { useDeviceCountLabel } from '../groups/useDeviceCountLabel';

/** The scene that a page is about. */
export const SceneAppBarHeaderViewController = observerFC<{ scene: Scene }>(
  'SceneAppBarHeaderVC',
  ({ scene }) => (
    <AppBarContent title={useSceneName(scene)} subtitle={useDeviceCountLabel(scene.members.devices.length)} />
  ),
);
