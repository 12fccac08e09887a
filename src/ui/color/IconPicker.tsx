import { useTranslation } from '@/core/translation/translations';
import { IconButton, type IconKind, useTheme } from '@/design-system';
import { testIds } from '../testIds';
import { IconPickerContainer } from './IconPickerContainer';
import { type SymbolKind, symbolNames } from './symbolNames';
import { useCustomTokens } from './useCustomTokens';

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
  const gray = useCustomTokens()['md.custom.color.gray'];
  // Gray can't be told from the ground.
  const visible = (color: string) => (color === gray ? tokens['md.sys.color.primary'] : color);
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
      backgroundColor={tokens['md.custom.color.surface.elevation3']}
      onPress={onPress}
    />
  );
}

interface IconPickerProps extends Pick<SelectableIconProps, 'borderColor' | 'iconColor'> {
  title: string;
  icon?: IconKind | null;
  icons: readonly SymbolKind[];
  onChange: (icon: IconKind) => void;
}

export function IconPicker({ title, icon, icons, iconColor, borderColor, onChange }: IconPickerProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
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
