import { useTheme, VStack } from '@/design-system';
import { SceneActivationButton } from '@/ui/controls/SceneActivationButton';
import { useSceneIcon } from '@/ui/controls/useSceneIcon';
import { useSceneName } from '@/ui/controls/useSceneName';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { FloatingSpace } from '../home/FloatingSpace';
import { HeaderButtonsSceneViewController } from './HeaderButtonsSceneViewController';
import { SceneAppBarHeaderViewController } from './SceneAppBarHeaderViewController';
import { SceneDevicesView } from './SceneDevicesView';
import { SceneProblemToastViewController } from './SceneProblemToastViewController';

/** The page of a scene. */
export const SceneScreen = scenePage('SceneScreen', ({ scene }) => {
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
