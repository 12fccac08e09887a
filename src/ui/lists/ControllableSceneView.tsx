/*
 * Fills a device-style row with the name, member count and coloured icon of a scene. It runs as an
 * observer, so changes in the observable scene data it reads draw it again.
 */
import type { ComponentProps } from 'react';
import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useSceneIcon } from '../controls/useSceneIcon';
import { useSceneName } from '../controls/useSceneName';
import { CircleIcon } from '../settings-header/CircleIcon';
import { DevicesListItemView } from './DevicesListItemView';

/**
 * All row props are optional because the scene supplies the name, description and icon; those
 * passed are applied last and win.
 */
interface ControllableSceneViewProps extends Partial<ComponentProps<typeof DevicesListItemView>> {
  scene: Scene;
}

/** The scene that a sensor or a schedule recalls, to look at. */
export const ControllableSceneView = observerFC<ControllableSceneViewProps>(
  'ControllableSceneView',
  ({ scene, ...viewProps }) => {
    const { icon, color } = useSceneIcon(scene);
    return (
      <DevicesListItemView
        name={useSceneName(scene)}
        description={scene.members.countLabel}
        IconComponent={<CircleIcon icon={icon} backgroundColor={color} size={64} />}
        {...viewProps}
      />
    );
  },
);
