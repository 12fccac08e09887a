import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useTheme } from '@/design-system';
import type { IconKind } from '@/design-system/icons/IconKind';
import { ListItemLeadingButton } from '../device-icons/ListItemLeadingButton';
import { NamingInput, type NamingInputProps } from './NamingInput';

interface RoomNamingInputProps extends Omit<NamingInputProps, 'icon'> {
  icon: IconKind;
  onPressIcon?: () => void;
}

/** The name of a room, below its symbol. */
export function RoomNamingInput({ icon, onPressIcon, ...inputProps }: RoomNamingInputProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  return (
    <NamingInput
      placeholder={t(tk.room.management.name_placeholder)}
      icon={
        <ListItemLeadingButton
          icon={icon}
          iconColor={tokens['md.sys.color.on-background']}
          backgroundColor={tokens['md.custom.color.surface.elevation3']}
          onPress={onPressIcon}
        />
      }
      onPressChangeSymbol={onPressIcon}
      {...inputProps}
    />
  );
}
