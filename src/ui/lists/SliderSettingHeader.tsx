/*
 * Draws a row with a title, a description and an optional icon, which can be pressed only if it is
 * given a handler.
 */
import type { ReactNode } from 'react';
import { CompatIcon, type IconKind, MaterialListItem, useDrawnColors } from '@/design-system';

interface SliderSettingHeaderProps {
  icon?: IconKind;
  title: string;
  /**
   * Shown in full, as `numberOfLines` of 0 sets no limit.
   */
  description: string;
  rightDetail?: ReactNode;
  /**
   * Its presence alone enables the row.
   */
  onPress?: () => void;
}

/** Names the setting whose slider is below it. */
export function SliderSettingHeader({
  icon,
  title,
  description,
  rightDetail,
  onPress,
}: SliderSettingHeaderProps) {
  const tokens = useDrawnColors();
  return (
    <MaterialListItem
      enabled={onPress !== undefined}
      onPress={onPress}
      leftDetail={icon && <CompatIcon kind={icon} size={24} color={tokens['md.sys.color.on-surface']} />}
      primary={title}
      secondary={description}
      secondaryProps={{ numberOfLines: 0 }}
      rightDetail={rightDetail}
    />
  );
}
