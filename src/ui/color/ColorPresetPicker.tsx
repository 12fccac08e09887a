/*
 * Offers the scene colours of the current theme as a group of radio buttons. The caller holds the
 * chosen colour and gets a new one as a colour value, not as a token name.
 */
import { sceneColors } from '@/core/colors/customColors';
import { IconPickerContainer } from './IconPickerContainer';
import { SelectableColor } from './SelectableColor';
import { useCustomTokens } from './useCustomTokens';

interface ColorPresetPickerProps {
  color: string;
  onChange: (color: string) => void;
  title: string;
}

/** The colours that a scene can have. */
export function ColorPresetPicker({ color, onChange, title }: ColorPresetPickerProps) {
  // The choice is found by comparing colour strings, so a colour that is missing from the current
  // theme's set, or is written differently, leaves every disc unselected.
  const custom = useCustomTokens();
  return (
    <IconPickerContainer title={title} role="radiogroup" aria-label={title}>
      {sceneColors.map((token, index) => (
        <SelectableColor
          key={token}
          aria-label={`${title} ${index + 1}`}
          color={custom[token]}
          isSelected={custom[token] === color}
          onPress={() => onChange(custom[token])}
        />
      ))}
    </IconPickerContainer>
  );
}
