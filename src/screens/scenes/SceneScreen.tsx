import { observer } from 'mobx-react-lite';
import { observerFC, useTheme, VStack } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { SceneActivationButton } from '@/ui/controls/SceneActivationButton';
import { useSceneIcon } from '@/ui/controls/useSceneIcon';
import { useSceneName } from '@/ui/controls/useSceneName';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { useIsNetworkConnected, useSceneSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { FloatingSpace } from '../home/FloatingSpace';
import { HeaderButtonsSceneViewController } from './HeaderButtonsSceneViewController';
import { SceneAppBarHeaderViewController } from './SceneAppBarHeaderViewController';
import { SceneDevicesView } from './SceneDevicesView';
import { SceneProblemToastViewController } from './SceneProblemToastViewController';

/** The page of a scene. */
export const SceneScreen = observer(function SceneScreen() {
  const scene = useSceneSelection();
  return scene ? <SceneView scene={scene} /> : null;
});

const SceneView = observerFC<{ scene: Scene }>('SceneView', ({ scene }) => {
  const { spacing } = useTheme();
  const name = useSceneName(scene);
  const { icon, color } = useSceneIcon(scene);
  const isConnected = useIsNetworkConnected() ?? false;
  return (
    <ScreenWithCustomAppBar
      testID={testIds.scene.container}
      collapsedTitle={name}
      AppBarContent={<SceneAppBarHeaderViewController scene={scene} />}
      headerRight={<HeaderButtonsSceneViewController scene={scene} />}
      ScreenOverlayContent={<SceneProblemToastViewController scene={scene} />}
    >
      <ScreenScrollView>
        <VStack spacing={spacing(3)} paddingTop={spacing(3)}>
          <VStack alignItems="center">
            <SceneActivationButton
              icon={icon}
              backgroundColor={color}
              enabled={isConnected}
              onPress={() => void scene.onPressRecall()}
              aria-label={name}
              testID={testIds.scene.actions.recall}
            />
          </VStack>
          <SceneDevicesView scene={scene} />
          <FloatingSpace />
        </VStack>
      </ScreenScrollView>
    </ScreenWithCustomAppBar>
  );
});
