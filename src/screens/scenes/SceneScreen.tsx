import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListHeader, useTheme, VStack } from '@/design-system';
import { SceneActivationButton } from '@/ui/controls/SceneActivationButton';
import { useSceneIcon } from '@/ui/controls/useSceneIcon';
import { useSceneName } from '@/ui/controls/useSceneName';
import { scenePage } from '@/ui/navigation/pagesAbout';
import { oneSection, ScreenRowList } from '@/ui/screen/ScreenRowList';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { HeaderButtonsSceneViewController } from './HeaderButtonsSceneViewController';
import { SceneAppBarHeaderViewController } from './SceneAppBarHeaderViewController';
import { SceneDeviceListItem } from './SceneDeviceListItem';
import { SceneProblemToastViewController } from './SceneProblemToastViewController';

/** The page of a scene. */
export const SceneScreen = scenePage('SceneScreen', ({ scene }) => {
  const { t } = useTranslation();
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
      <ScreenRowList
        sections={oneSection(
          scene.members.devices.map((device) => ({
            id: device.id,
            device,
            setting: scene.deviceSettings[device.id]!,
          })),
        )}
        header={
          <VStack spacing={spacing(3)} paddingTop={spacing(3)}>
            <VStack alignItems="center">
              <SceneActivationButton
                icon={icon}
                backgroundColor={color}
                enabled={isConnected}
                onPress={() => void scene.onPressRecall()}
                aria-label={t(tk.common.spoken.activate, { name })}
                testID={testIds.scene.actions.recall}
                style={useTouchesOfThisPage()}
              />
            </VStack>
            <ListHeader>{t(tk.common.devices)}</ListHeader>
          </VStack>
        }
        renderItem={({ device, setting }) => <SceneDeviceListItem device={device} setting={setting} />}
      />
    </ScreenWithCustomAppBar>
  );
});
