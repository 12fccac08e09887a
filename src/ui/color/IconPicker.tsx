/*
 * Shows symbols as a grid of radio buttons and marks the chosen one with an outline and, where a
 * colour was picked, with that colour. The picker decides which colours each symbol should have,
 * and each button then swaps those that would be too faint on its ground.
 */
import { useTranslation } from '@/core/translation/translations';
import { IconButton, type IconKind, useDrawnColors, useTheme } from '@/design-system';
import { testIds } from '../testIds';
import { IconPickerContainer } from './IconPickerContainer';
import { type SymbolKind, symbolNames } from './symbolNames';
import { visibleOn } from './visibleOn';

interface SelectableIconProps {
  icon: IconKind;
  'aria-label': string;
  borderColor: string;
  iconColor: string;
  isSelected: boolean;
  onPress: () => void;
}

export function SelectableIcon({
  icon,
  'aria-label': label,
  borderColor,
  iconColor,
  isSelected,
  onPress,
}: SelectableIconProps) {
  const { tokens } = useTheme();
  const ground = tokens['md.custom.color.surface.elevation3'];
  const primary = useDrawnColors()['md.sys.color.primary'];
  // Keeps the wanted colour if it stands out enough from the ground, else tries the primary
  // colour. If both are too faint, the clearer one is taken.
  const visible = (color: string) => visibleOn(ground, [color, primary]);
  return (
    <IconButton
      icon={icon}
      testID={testIds.symbol.icon}
      variant={isSelected ? 'outlined' : 'filled'}
      role="radio"
      aria-label={label}
      aria-checked={isSelected}
      borderWidth={2}
      borderColor={visible(borderColor)}
      iconColor={visible(iconColor)}
      backgroundColor={ground}
      onPress={onPress}
    />
  );
}

interface IconPickerProps extends Pick<SelectableIconProps, 'borderColor' | 'iconColor'> {
  title: string;
  /**
   * Without an icon, or with one that is not among the choices, nothing is marked.
   */
  icon?: IconKind | null;
  icons: readonly SymbolKind[];
  onChange: (icon: IconKind) => void;
}

export function IconPicker({ title, icon, icons, iconColor, borderColor, onChange }: IconPickerProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  // A primary border means that no colour of its own was picked, so the chosen symbol keeps the
  // common icon colour and only its outline tells it apart. Any other border colour tints the
  // symbol too.
  const selectedColor = borderColor === tokens['md.sys.color.primary'] ? iconColor : borderColor;
  return (
    <IconPickerContainer title={title} role="radiogroup" aria-label={title}>
      {icons.map((candidate) => (
        <SelectableIcon
          key={candidate}
          icon={candidate}
          aria-label={t(symbolNames[candidate])}
          borderColor={borderColor}
          iconColor={candidate === icon ? selectedColor : iconColor}
          isSelected={candidate === icon}
          onPress={() => onChange(candidate)}
        />
      ))}
    </IconPickerContainer>
  );
}
