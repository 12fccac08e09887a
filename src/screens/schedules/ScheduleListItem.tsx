/*
 * Renders a title with its description as a disabled row. Android puts the description below the
 * title, while other platforms put it at the right edge, where a custom detail can replace it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type IconKind, isAndroid, ListItemRightDetailLabel } from '@/design-system';
import { LeadingIcon } from '@/ui/lists/CardListItemIcon';
import { SectionCell } from '@/ui/lists/settingsSections';
import { scheduleRow } from './rowStyles';

interface ScheduleListItemProps {
  title: string;
  description: string;
  /**
   * Shown on Android alone; the other layout ignores it.
   */
  icon?: IconKind;
  /** Takes the place of the description on iPhones. */
  iOSRightDeatail?: ReactNode;
  /**
   * Undefined falls back to scheduleRow, so a caller can pass a condition such as a timeline style
   * that applies only with an end.
   */
  style?: StyleProp<ViewStyle>;
}

/** A part of a schedule, to look at. */
export const ScheduleListItem = ({
  title,
  description,
  icon,
  iOSRightDeatail,
  style = scheduleRow,
}: ScheduleListItemProps) =>
  isAndroid ? (
    <SectionCell
      primary={title}
      secondary={description}
      leftDetail={icon && <LeadingIcon kind={icon} />}
      enabled={false}
      style={style}
    />
  ) : (
    <SectionCell
      primary={title}
      rightDetail={
        iOSRightDeatail ?? (
          <ListItemRightDetailLabel variant="bodyMedium" style={{ paddingRight: 0 }}>
            {description}
          </ListItemRightDetailLabel>
        )
      }
      enabled={false}
      style={style}
    />
  );
