/*
 * A switch for a camera's light that keeps no state: `isOn` decides the icon, the selected look
 * and what screen readers announce.
 */
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { IconButton } from '@/design-system';

/**
 * Icon and label are set here and can't be passed; other button props, such as `onPress`, go
 * through.
 */
interface FlashButtonProps extends Omit<ComponentProps<typeof IconButton>, 'icon' | 'aria-label'> {
  isOn: boolean;
}

export const FlashButton = ({ isOn, ...buttonProps }: FlashButtonProps) => {
  const { t } = useTranslation();
  return (
    <IconButton
      variant="filled"
      selected={isOn}
      icon={isOn ? 'ui/flashOn' : 'ui/flashOff'}
      role="switch"
      aria-label={t(tk.common.flashlight)}
      aria-checked={isOn}
      {...buttonProps}
    />
  );
};
