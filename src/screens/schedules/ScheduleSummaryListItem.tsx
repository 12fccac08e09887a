/*
 * Draws one row of the schedule editor, with the name of the setting and its current value in the
 * primary colour. Android puts the value below the title and an icon in front, iOS puts it at the
 * right before a chevron.
 */
import type { ReactNode } from 'react';
import { HStack, type IconKind, isAndroid, Typography, useDrawnColors } from '@/design-system';
import { LeadingIcon } from '@/ui/lists/CardListItemIcon';
import { SectionCell, SectionChevron } from '@/ui/lists/settingsSections';
import { scheduleRow } from './rowStyles';

interface ScheduleSummaryListItemProps {
  title: string;
  /** What is chosen. */
  description: string;
  /**
   * Drawn on Android only; the iOS row ignores it.
   */
  icon: IconKind;
  /**
   * When given, it also moves the row's button to the end position. The iOS row ignores it.
   */
  androidRightDetail?: ReactNode;
  onPress: () => void;
  testID?: string;
}

/** A part of a schedule that is being edited, and the way to change it. */
export function ScheduleSummaryListItem({
  title,
  description,
  icon,
  androidRightDetail,
  ...cellProps
}: ScheduleSummaryListItemProps) {
  // Read before the platform branch because both layouts tint the value with it.
  const color = useDrawnColors()['md.sys.color.primary'];
  return isAndroid ? (
    <SectionCell
      primary={title}
      secondary={description}
      secondaryProps={{ numberOfLines: 1, style: { color } }}
      leftDetail={<LeadingIcon kind={icon} />}
      rightDetail={androidRightDetail}
      buttonAt={androidRightDetail ? 'end' : undefined}
      {...cellProps}
    />
  ) : (
    <SectionCell
      primary={title}
      rightDetail={
        <HStack spacing={4} alignItems="center">
          <Typography numberOfLines={1} style={{ color }}>
            {description}
          </Typography>
          <SectionChevron />
        </HStack>
      }
      style={scheduleRow}
      {...cellProps}
    />
  );
}
