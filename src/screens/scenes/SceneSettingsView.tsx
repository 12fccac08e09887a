import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import type { Confirm } from '@/ui/screen/Confirm';
import { Screen } from '@/ui/screen/Screen';
import { useLogger } from '@/ui/screen/useLogger';
import { SceneSettingsViewController } from './SceneSettingsViewController';

/** The page on which the devices of a scene are set to the light that it shall keep. */
export const SceneSettingsView = observerFC<{ scene: Scene; confirm: Confirm }>(
  'SceneSettingsView',
  ({ scene, confirm }) => {
    const { t } = useTranslation();
    const logger = useLogger('SceneSettings');
    return (
      <Screen
        title={t(tk.scene.management.settings_name)}
        variant="center-aligned"
        modal={isIOS}
        confirm={{
          ...confirm,
          onPress: () => {
            logger.debug('pressed confirm');
            confirm.onPress();
          },
        }}
      >
        <SceneSettingsViewController scene={scene} />
      </Screen>
    );
  },
);
