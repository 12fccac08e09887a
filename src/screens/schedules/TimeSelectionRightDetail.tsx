/*
 * Supplies the controls at the right of a time row, different for each platform. Android gets a
 * switch that mirrors whether the store has a time, iOS a clock with a switch before it if the
 * time is optional. Both clear the time directly in the store, but leave picking one to the
 * callbacks of the row.
 */
import { View } from 'react-native';
import { HStack, isAndroid, observerFC, Switch, shrinking, useTheme } from '@/design-system';
import type { TimeEdit } from '@/network/schedules/TimeEdit';
import { testIds } from '@/ui/testIds';
import { ControlledSwitch } from '../home/lists/ControlledSwitch';
import { IOSDateTimePicker } from './IOSDateTimePicker';

interface TimeSelectionRightDetailProps {
  timeStore: TimeEdit;
  optional: boolean;
  /** On iPhones an optional time is turned on before it is picked. */
  isOn: boolean;
  onTurn: (isOn: boolean) => void;
  /** What the time is for. */
  label: string;
  onPressTime: () => void;
  onChangeTime: (date: Date) => void;
}

/** Takes a time away that isn't needed, and holds the clock on iPhones. */
export const TimeSelectionRightDetail = observerFC<TimeSelectionRightDetailProps>(
  'TimeSelectionRightDetail',
  (props) => (isAndroid ? <EndSwitch {...props} /> : <InlineClock {...props} />),
);

/**
 * Ignores isOn and onTurn, as the store alone says whether the switch is on.
 */
const EndSwitch = observerFC<TimeSelectionRightDetailProps>(
  'EndSwitch',
  ({ timeStore, label, onPressTime }) => {
    // Turning the switch on only opens the picker. If no time comes back, this stays false and the
    // switch remains off; once one is committed, the observer draws it as on.
    const hasTime = timeStore.time !== undefined;
    return (
      <ControlledSwitch
        value={hasTime}
        onPress={hasTime ? () => timeStore.clearTime() : onPressTime}
        aria-label={label}
        testID={testIds.schedule.time.switch}
      />
    );
  },
);

/**
 * Keeps the clock visible but dimmed and disabled while the time is off, so the row doesn't change
 * its layout when switched.
 */
const InlineClock = observerFC<TimeSelectionRightDetailProps>(
  'InlineClock',
  ({ timeStore, optional, isOn, onTurn, label, onChangeTime }) => {
    const { tokens } = useTheme();
    // Turning on changes only the row's state and leaves the store without a time until the user
    // picks one. Turning off also clears the store, or the hidden choice would still count for the
    // schedule.
    const toggle = (turnedOn: boolean) => {
      onTurn(turnedOn);
      if (!turnedOn) timeStore.clearTime();
    };
    return (
      <HStack spacing={12} alignItems="center" justifyContent="flex-end" style={shrinking}>
        {optional ? (
          <Switch
            value={isOn}
            onValueChange={toggle}
            aria-label={label}
            testID={testIds.schedule.time.switch}
          />
        ) : null}
        <View style={{ opacity: isOn ? 1 : tokens['md.custom.disabled.content.opacity'] }}>
          <IOSDateTimePicker
            value={timeStore.shownTime}
            onChange={onChangeTime}
            disabled={!isOn}
            aria-label={label}
            testID={testIds.schedule.time.picker}
          />
        </View>
      </HStack>
    );
  },
);
