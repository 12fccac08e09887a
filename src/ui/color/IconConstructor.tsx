/*
 * Lays out an editor for a symbol and its colour: a preview on top, then the colour presets where
 * they apply, then the symbols. It keeps no choice itself. Each pick goes to the caller, and the
 * preview and both pickers follow from the props that come back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { type IconKind, useTheme } from '@/design-system';
import { ListItemLeadingButton } from '../device-icons/ListItemLeadingButton';
import { ColorPresetPicker } from './ColorPresetPicker';
import { IconPicker } from './IconPicker';
import type { SymbolKind } from './symbolNames';
import { useSymbolColor } from './useSymbolColor';

interface IconConstructorProps extends ViewProps {
  icon: IconKind;
  icons: readonly SymbolKind[];
  /** Shown in place of a plain tile. */
  iconPreview?: ReactNode;
  /**
   * Left out where there is no colour to show: the preview then has a neutral tile, the presets
   * are hidden, and the symbols are outlined in the primary colour.
   */
  color?: string;
  onIconChange: (icon: IconKind) => void;
  /** Without it the colour can't be changed. */
  onColorChange?: (color: string) => void;
}

/** Puts an icon, and for scenes a colour, together. The caller holds both. */
export function IconConstructor({
  icon,
  icons,
  iconPreview,
  color,
  onIconChange,
  onColorChange,
  style,
  ...viewProps
}: IconConstructorProps) {
  const { t } = useTranslation();
  const { tokens, spacing } = useTheme();
  const onSurface = tokens['md.sys.color.on-surface'];
  // Hooks must run on every render, so this is asked for even without a colour. The result is then
  // unused, as the preview takes the colour for text on a surface.
  const symbolColor = useSymbolColor(color);
  const texts = tk.group_management.scene.image_slector;
  return (
    <View style={[styles.container, { gap: spacing(2) }, style]} {...viewProps}>
      <View style={styles.preview}>
        {iconPreview ?? (
          <ListItemLeadingButton
            icon={icon}
            iconColor={color ? symbolColor : onSurface}
            backgroundColor={color ?? tokens['md.custom.color.surface.elevation3']}
          />
        )}
      </View>
      {color && onColorChange ? (
        <ColorPresetPicker color={color} onChange={onColorChange} title={t(texts.background_color)} />
      ) : null}
      <IconPicker
        title={t(texts.symbols_title)}
        icon={icon}
        icons={icons}
        iconColor={onSurface}
        borderColor={color ?? tokens['md.sys.color.primary']}
        onChange={onIconChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%', maxWidth: 664, alignSelf: 'center' },
  preview: { alignItems: 'center' },
});
