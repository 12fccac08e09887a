import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { SCHEDULE_ACTION, type SceneNumber } from '@/mesh/formats/scheduleRegister';
import type { Group } from '@/network/groups/Group';
import type { GroupAction } from '@/network/schedules/scheduleTarget';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { PresetOptions } from '@/ui/switch-views/PresetOptions';
import { WallSwitchActionListItemView } from '@/ui/switch-views/WallSwitchActionListItemView';
import { testIds } from '@/ui/testIds';

interface ActionSelectionProps {
  action?: GroupAction;
  setAction: (action: GroupAction) => void;
  selectedGroup?: Group;
}

const { action: actionTitle, action_turn_on, action_turn_off } = tk.device.wallswitch;
const { TURN_ON, TURN_OFF, SCENE_RECALL } = SCHEDULE_ACTION;
const switching = [
  { type: TURN_ON, name: action_turn_on, icon: 'ui/toggle', testID: testIds.schedule.action.on },
  { type: TURN_OFF, name: action_turn_off, icon: 'ui/toggleOff', testID: testIds.schedule.action.off },
] as const;

/** All that a schedule can do with a group: switch it, or show one of the light presets. */
export const ActionSelectionViewController = observerFC<ActionSelectionProps>(
  'ActionSelectionVC',
  ({ action, setAction, selectedGroup }) => {
    const { t } = useTranslation();
    if (!selectedGroup) return null;
    return (
      <>
        <SettingsSection title={t(actionTitle)}>
          {switching.map(({ type, name, ...row }) => (
            <WallSwitchActionListItemView
              key={type}
              name={t(name)}
              isActive={action?.type === type}
              onPress={() => setAction({ type })}
              {...row}
            />
          ))}
        </SettingsSection>
        <PresetOptions
          group={selectedGroup}
          sceneNumber={action?.type === SCENE_RECALL ? action.sceneNumber : undefined}
          onSelect={({ sceneNumber }) =>
            setAction({ type: SCENE_RECALL, sceneNumber: sceneNumber as SceneNumber })
          }
          testID={testIds.schedule.action.preset}
        />
      </>
    );
  },
);
