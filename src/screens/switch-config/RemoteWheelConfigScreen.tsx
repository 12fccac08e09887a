/*
 * Lets the user pick whether a remote's wheel gives priority to temperature or to color, with a
 * drawing that changes along with the selection. The selection is local until it is confirmed.
 * Saving rebuilds the held group target with the new priority, gives it to the module, starts the
 * configuration and follows it. A module that holds no group target can't be saved.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC, VStack } from '@/design-system';
import { priorityOf } from '@/devices/families/remotes/WheelControls';
import { ChoiceCell } from '@/ui/lists/ChoiceCell';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { Drawing } from '@/ui/pictures/Drawing';
import { useHelpImageStyle } from '@/ui/pictures/useHelpImageStyle';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceModuleSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useFollowConfiguration } from './useFollowConfiguration';

/**
 * These names are also keys of the drawings and of the wheel texts, so a new priority needs an
 * entry in both.
 */
const priorities = ['temperature', 'color'] as const;
type Priority = (typeof priorities)[number];

const drawings = {
  temperature: 'remote/prioritizeTemperature',
  color: 'remote/prioritizeColor',
} as const;

/** Chooses what the wheel of a remote changes when it is pressed at its left or right. */
export const RemoteWheelConfigScreen = observerFC('RemoteWheelConfigScreen', () => {
  const { t } = useTranslation();
  const follow = useFollowConfiguration();
  const module = useDeviceModuleSelection();
  // Checking the type here narrows it, so that groupId and isRoom can be read when saving.
  const held = module?.held?.type === 'group' ? module.held : undefined;
  // Reads the module's target once, on the first render. Later changes to the target don't
  // override what the user has picked.
  const [priority, setPriority] = useState(() => priorityOf(module?.target ?? null));

  const save = () => {
    if (!module || !held) return;
    // A wheel has a priority alone, no gestures.
    const { type, groupId, isRoom } = held;
    // A falsy isRoom spreads nothing, so the key is left out instead of being stored as false. The
    // choice has to be made before the start, which would otherwise go ahead without it.
    module.choose({ type, groupId, ...(isRoom && { isRoom }), priority });
    module.onPressStartConfiguration();
    follow(module);
  };
  const { wheel } = tk.device.remote;
  return (
    <Screen
      title={t(wheel.left_right)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.header.next,
        ios: { label: t(tk.common.done), testID: testIds.header.next },
        disabled: !held || (!module?.hasChanges && 'priority' in held && held.priority === priority),
        onPress: save,
      }}
    >
      <ScreenScrollView>
        <VStack alignItems="center">
          <RemoteWheelBehaviorIllustration priority={priority} />
        </VStack>
        <SettingsSection>
          {priorities.map((option) => (
            <ChoiceCell
              key={option}
              primary={t(wheel[option].title)}
              secondary={t(wheel[option].description)}
              secondaryProps={{ dynamicLineCount: true }}
              isSelected={option === priority}
              onPress={() => setPriority(option)}
            />
          ))}
        </SettingsSection>
      </ScreenScrollView>
    </Screen>
  );
});

/**
 * Width and height are taken out of the style because Drawing gets them as props. What remains of
 * the style goes to the frame.
 */
export const RemoteWheelBehaviorIllustration = ({ priority }: { priority: Priority }) => {
  const { width, height, ...frame } = useHelpImageStyle();
  return <Drawing name={drawings[priority]} width={width} height={height} style={frame} />;
};
