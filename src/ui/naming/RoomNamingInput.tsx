/*
 * Gives the common name field what a room needs: a pressable symbol made from the icon kind, and a
 * placeholder of its own that callers can still override.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { IconKind } from '@/design-system';
import { NamingInput, type NamingInputProps } from './NamingInput';
import { RoomIconButton } from './RoomIconButton';

interface RoomNamingInputProps extends Omit<NamingInputProps, 'icon'> {
  icon: IconKind;
  onPressIcon?: () => void;
}

/** The name of a room, below its symbol. */
export function RoomNamingInput({ icon, onPressIcon, ...inputProps }: RoomNamingInputProps) {
  const { t } = useTranslation();
  // Symbol and button share one handler. Without `onPressIcon`, `NamingInput` draws no button.
  return (
    <NamingInput
      placeholder={t(tk.room.management.name_placeholder)}
      icon={<RoomIconButton icon={icon} onPress={onPressIcon} accessible={false} />}
      onPressChangeSymbol={onPressIcon}
      {...inputProps}
    />
  );
}
