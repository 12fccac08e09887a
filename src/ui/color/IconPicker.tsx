import { IconButton, type IconKind, useTheme } from '@/design-system';
import { testIds } from '../testIds';
import { IconPickerContainer } from './IconPickerContainer';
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
  icons: readonly IconKind[];
  onChange: (icon: IconKind) => void;
}

export function IconPicker({ title, icon, icons, iconColor, borderColor, onChange }: IconPickerProps) {
  const { tokens } = useTheme();
  const selectedColor = borderColor === tokens['md.sys.color.primary'] ? iconColor : borderColor;
  return (
    <IconPickerContainer title={title} role="radiogroup" aria-label={title}>
      {icons.map((candidate, index) => (
        <SelectableIcon
          key={candidate}
          icon={candidate}
          aria-label={`${title} ${index + 1}`}
          borderColor={borderColor}
          iconColor={candidate === icon ? selectedColor : iconColor}
          isSelected={candidate === icon}
          onPress={() => onChange(candidate)}
        />
      ))}
    </IconPickerContainer>
  );
}
