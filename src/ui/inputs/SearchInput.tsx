/*
 * Draws a search field that keeps no text of its own: the caller holds it, and each edit goes out
 * through onChangeText. The same text picks the detail at the right, a search icon while it is
 * empty and a clearing button otherwise.
 */
import { type ComponentProps, type ComponentRef, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, IconButton, ListItemLeadingIcon, TextInput } from '@/design-system';

interface SearchInputProps extends Pick<ComponentProps<typeof TextInput>, 'placeholder' | 'testID'> {
  value: string;
  onChangeText: (text: string) => void;
}

const icon = createViewStyle({ marginRight: 12 });

/** A field whose words narrow down what is below it. */
export function SearchInput({ value, placeholder, onChangeText, testID }: SearchInputProps) {
  const { t } = useTranslation();
  const field = useRef<ComponentRef<typeof NativeTextInput>>(null);
  // Clearing goes through the caller like any other edit. The focus then returns to the field, so
  // that typing can go on without another press.
  const clear = () => {
    onChangeText('');
    field.current?.focus();
  };
  return (
    <TextInput
      ref={field}
      variant="filled"
      role="searchbox"
      aria-label={placeholder}
      placeholder={placeholder}
      value={value}
      onChangeText={onChangeText}
      autoCorrect={false}
      returnKeyType="search"
      testID={testID}
      rightDetail={
        value ? (
          <IconButton icon="ui/cancel" aria-label={t(tk.common.delete)} onPress={clear} />
        ) : (
          <ListItemLeadingIcon kind="ui/search" size={24} style={icon} />
        )
      }
    />
  );
}
