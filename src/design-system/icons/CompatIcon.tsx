import { useTheme } from '../theme/ThemeContext';
import type { IconProps } from './createAnimatedIcon';
import { DEFAULT_ICON_SIZE } from './defaultIconSize';
import { Icon } from './Icon';

/** An icon in the colour that the theme gives to things on a surface. */
export function CompatIcon({ size, kind, color, ...iconProps }: IconProps) {
  const { tokens } = useTheme();
  return (
    <Icon
      size={size ?? DEFAULT_ICON_SIZE}
      kind={kind}
      namespace="system"
      color={color ?? tokens['md.sys.color.on-surface']}
      {...iconProps}
    />
  );
}
