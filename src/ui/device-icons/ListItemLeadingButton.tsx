/*
 * Draws the pressable tile at the start of a row, with either an icon or the caller's children on
 * it. The background colour and the opacity are settled first, because the colour of the icon
 * depends on both. Presses go through only if the tile is enabled and has a handler, which then
 * receives the tile's data.
 */
import Color from 'color';
import type { ComponentProps, ReactNode } from 'react';
import { CompatIcon, type IconKind, TouchableSurface, useTheme } from '@/design-system';
import { visibleOn } from '../color/visibleOn';
import { LIST_ITEM_DETAIL_CONTAINER_STYLE, useListItemBorderRadiusStyle } from '../layout/rowLayout';

export interface ListItemLeadingButtonProps<Data = unknown>
  extends Omit<ComponentProps<typeof TouchableSurface>, 'onPress'> {
  icon?: IconKind;
  iconColor?: string;
  /** Shown in place of an icon. */
  children?: ReactNode;
  /**
   * Handed to onPress unchanged, so one handler can serve many rows.
   */
  data?: Data;
  onPress?: (data: Data) => void;
  inactive?: boolean;
  borderRadius?: number;
}

/** The tile before a row's texts, which switches what the row stands for. */
export function ListItemLeadingButton<Data>({
  icon,
  iconColor,
  children,
  data,
  onPress,
  disabled = false,
  enabled = !disabled,
  accessible = enabled && onPress !== undefined,
  inactive = false,
  backgroundColor,
  borderRadius,
  style,
  ...surfaceProps
}: ListItemLeadingButtonProps<Data>) {
  const { tokens } = useTheme();
  const corners = useListItemBorderRadiusStyle();
  const color = backgroundColor ?? tokens['md.sys.color.inverse-surface'];
  // When both are set, disabled wins over inactive. The opacity goes into the alpha of the
  // background alone, so children have to fade themselves. Passing enabled as false stops presses
  // without any fading.
  const opacity = disabled
    ? tokens['md.custom.disabled.container.opacity']
    : inactive
      ? tokens['md.custom.disabled.content.opacity']
      : 1;
  // Called only for an icon without a colour of its own, which spares other tiles the mixing.
  const symbolColor = () => {
    const onTile = tokens['md.sys.color.inverse-on-surface'];
    if (opacity === 1) return onTile;
    // The row shows through a faded tile.
    const ground = Color(tokens['md.custom.color.surface.elevation3']).mix(Color(color), opacity);
    // The contrast has to be judged against the mixed colour that is really seen. At an opacity of
    // 0.25, that is one quarter tile and three quarters row.
    return visibleOn(ground.hex(), [
      onTile,
      tokens['md.sys.color.on-surface'],
      tokens['md.ref.palette.neutral100'],
    ]);
  };
  return (
    <TouchableSurface
      stateColor={tokens['md.sys.color.on-surface']}
      disableTint
      disableShadow
      enabled={enabled && onPress !== undefined}
      onPress={onPress && (() => onPress(data as Data))}
      accessible={accessible}
      backgroundColor={opacity < 1 ? Color(color).alpha(opacity).hexa() : color}
      style={[
        LIST_ITEM_DETAIL_CONTAINER_STYLE,
        borderRadius === undefined ? corners : { borderRadius },
        style,
      ]}
      {...surfaceProps}
    >
      {icon ? <CompatIcon kind={icon} color={iconColor ?? symbolColor()} /> : children}
    </TouchableSurface>
  );
}
