import { type ComponentProps, type ReactNode, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, TextInput, useTheme, VStack } from '@/design-system';
import { testIds } from '../testIds';

export interface NamingInputProps extends ComponentProps<typeof TextInput> {
  name: string;
  onChangeName: (name: string) => void;
  /** The symbol of what gets the name. The button below it is enough for screen readers. */
  icon?: ReactNode;
  onPressChangeSymbol?: () => void;
  /** The most characters that can be typed. */
  maxNameLength?: number;
}

/** The field in which everything gets its name. The name is the caller's. */
export function NamingInput({
  name,
  onChangeName,
  icon,
  onPressChangeSymbol,
  maxNameLength = 20,
  ...inputProps
}: NamingInputProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  // Names that the app gave, or that came with a network, may be longer: phones would cut them off.
  const [maxLength, setMaxLength] = useState(maxNameLength);
  if (name.length > maxLength) setMaxLength(name.length);
  return (
    <VStack spacing={spacing(3)}>
      {icon ? (
        <VStack alignItems="center" spacing={spacing(1)}>
          {icon}
          {onPressChangeSymbol ? (
            <Button testID={testIds.button.changeSymbol} onPress={onPressChangeSymbol}>
              {t(tk.common.change_symbol)}
            </Button>
          ) : null}
        </VStack>
      ) : null}
      <TextInput
        variant="filled"
        autoFocus
        placeholder={t(tk.common.name)}
        value={name}
        onChangeText={onChangeName}
        maxLength={maxLength}
        supportingText={t(tk.common.input.charater_count, { count: name.length, maxCount: maxLength })}
        {...inputProps}
      />
    </VStack>
  );
}
