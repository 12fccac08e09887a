import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { MotionAction } from '@/mesh/formats/moduleTarget';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceModuleSelection, useGroupStore } from '@/ui/stores/storeHooks';
import { PresetOptions } from '@/ui/switch-views/PresetOptions';
import { WallSwitchActionListItemView } from '@/ui/switch-views/WallSwitchActionListItemView';
import { testIds } from '@/ui/testIds';
import { useFollowConfiguration } from './useFollowConfiguration';

/** Chooses what happens in the group of a furniture sensor when somebody comes near. */
export const FurnitureSensorActionSelectionScreen = observerFC('FurnitureSensorActionSelectionScreen', () => {
  const { t } = useTranslation();
  const follow = useFollowConfiguration();
  const groupStore = useGroupStore();
  const module = useDeviceModuleSelection();
  const { held, target: wish } = module ?? {};
  const [motion, setMotion] = useState<MotionAction>(
    (wish?.type === 'group' && 'motion' in wish && wish.motion) || { type: 'on' },
  );
  const group = held?.type === 'group' ? groupStore?.findGroupById(held.groupId) : null;
  if (!module || held?.type !== 'group' || !group) return null;

  const connect = () => {
    const { type, groupId, isRoom } = held;
    module.choose({ type, groupId, ...(isRoom && { isRoom }), motion });
    module.onPressStartConfiguration();
    follow(module);
  };
  const { action, action_turn_on } = tk.device.wallswitch;
  return (
    <Screen
      title={t(tk.device_settings.furniture_sensor.action)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      ScreenFooterComponent={
        <BottomButton justifyContent="center" onPress={connect} testID={testIds.device.saveButton}>
          {t(tk.common.connect)}
        </BottomButton>
      }
    >
      <ScreenScrollView>
        <SettingsSection title={t(action)}>
          <WallSwitchActionListItemView
            name={t(action_turn_on)}
            icon="ui/toggle"
            isActive={motion.type === 'on'}
            onPress={() => setMotion({ type: 'on' })}
          />
        </SettingsSection>
        <PresetOptions
          group={group}
          sceneNumber={motion.type === 'presetScene' ? motion.sceneNumber : undefined}
          onSelect={({ sceneNumber }) => setMotion({ type: 'presetScene', sceneNumber })}
        />
      </ScreenScrollView>
    </Screen>
  );
});
