/*
 * Wraps the design system's text field with a switch that shows or hides the typed text.
 */
import { type ComponentProps, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { IconButton, selectAndroidOrIOS, TextInput } from '@/design-system';

type TextInputProps = ComponentProps<typeof TextInput>;

/** A field whose text is masked until the user wants to see it. */
export function PasswordInput(inputProps: TextInputProps) {
  const { t } = useTranslation();
  const [isMasked, setMasked] = useState(true);
  // The caller's props are spread last, so a rightDetail of its own would replace the switch.
  // 'visible-password' is a keyboard type that React Native has for Android alone, hence the
  // choice by platform.
  return (
    <TextInput
      variant="filled"
      autoFocus
      autoCapitalize="none"
      autoCorrect={false}
      clearButtonMode="never"
      secureTextEntry={isMasked}
      keyboardType={isMasked ? 'default' : selectAndroidOrIOS('visible-password', 'default')}
      rightDetail={
        <IconButton
          icon={isMasked ? 'ui/eye' : 'ui/hide'}
          role="switch"
          aria-label={t(tk.common.show_password)}
          aria-checked={!isMasked}
          onPress={() => setMasked((masked) => !masked)}
        />
      }
      {...inputProps}
    />
  );
}
