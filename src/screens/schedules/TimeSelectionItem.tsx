/*
 * Shows one time of a schedule and lets the user change it through a TimeEdit store. Android opens
 * a dialog when the row is pressed, whereas the iOS row isn't pressable and holds its controls in
 * the right detail. Both ways end in the same change function, which writes the picked time to the
 * store and commits it.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { timeService } from '@/core/services/TimeService';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isAndroid, observerFC, useDrawnColors } from '@/design-system';
import { timeEditLabel } from '@/network/schedules/scheduleTexts';
import type { TimeEdit } from '@/network/schedules/TimeEdit';
import { openTimePicker } from '@/platform/timePicker';
import { SectionCell } from '@/ui/lists/settingsSections';
import { testIds } from '@/ui/testIds';
import { scheduleRow } from './rowStyles';
import { TimeSelectionRightDetail } from './TimeSelectionRightDetail';

interface TimeSelectionItemProps {
  timeStore: TimeEdit;
  /** People may do without the time. */
  optional?: boolean;
  primary: string;
  leftDetail?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A time of day to choose: in the phone's dialog on Android, in the row itself on iPhones. */
export const TimeSelectionItem = observerFC<TimeSelectionItemProps>(
  'TimeSelectionItem',
  ({ timeStore, optional = false, style = scheduleRow, ...cellProps }) => {
    const { t } = useTranslation();
    const color = useDrawnColors()['md.sys.color.primary'];
    // Required times start turned on, optional ones only if they already have a time. This has to
    // be state of its own, since on iOS a time can be turned on before one is picked; Android's
    // switch looks at the store instead.
    const [isOn, setOn] = useState(!optional || timeStore.time !== undefined);

    // Takes the result of either picker. Without a date it resets the edit and returns before the
    // commit; with one, the time must be set first, as the commit takes no argument and works on
    // what the store holds.
    const change = (date: Date | undefined) => {
      if (!date) return timeStore.resetEdit();
      timeStore.setEditTime(date);
      timeStore.commitEdit();
    };
    // Starts the dialog at shownTime, which is there even when no time has been chosen, and waits
    // for its answer before changing anything.
    const open = async () =>
      change(
        await openTimePicker({
          date: timeStore.shownTime,
          uses24hourClock: timeService.uses24hourClock,
          color,
          testID: testIds.schedule.time.picker,
        }),
      );
    // Built for both platforms, but Android places it only on optional rows, because its only use
    // there is the switch that removes the time.
    const rightDetail = (
      <TimeSelectionRightDetail
        timeStore={timeStore}
        optional={optional}
        isOn={isOn}
        onTurn={setOn}
        label={cellProps.primary}
        onPressTime={open}
        onChangeTime={change}
      />
    );
    // Example on iOS: an optional end without a time reads as never while off, as choose_time once
    // turned on, and loses the text as soon as a time is picked.
    const { never, choose_time } = tk.schedule.time;
    const secondaryProps = { numberOfLines: 1, style: { color } };
    if (!isAndroid) {
      // The clock shows the current time until another one is picked, so the row says that none is chosen yet.
      return (
        <SectionCell
          enabled={false}
          secondary={timeStore.time ? undefined : t(isOn ? choose_time : never)}
          secondaryProps={secondaryProps}
          rightDetail={rightDetail}
          style={style}
          {...cellProps}
        />
      );
    }
    // Here the store's label comes first and the fallback depends on optional alone, not on isOn.
    // The row itself stays pressable beside the switch, so an existing time can be changed without
    // removing it first.
    return (
      <SectionCell
        secondary={timeEditLabel(timeStore, t) ?? t(optional ? never : choose_time)}
        secondaryProps={secondaryProps}
        rightDetail={optional ? rightDetail : undefined}
        buttonAt={optional ? 'end' : undefined}
        onPress={open}
        style={style}
        {...cellProps}
      />
    );
  },
);
