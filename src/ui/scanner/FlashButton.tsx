import type { ComponentProps } from 'react';
import { IconButton } from '@/design-system';

interface FlashButtonProps extends Omit<ComponentProps<typeof IconButton>, 'icon'> {
  isOn: boolean;
}

export const FlashButton = ({ isOn, ...buttonProps }: FlashButtonProps) => (
  <IconButton variant="filled" selected={isOn} icon={isOn ? 'ui/flashOn' : 'ui/flashOff'} {...buttonProps} />
);
