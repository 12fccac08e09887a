import type { ComponentProps } from 'react';
import { Button, createTextStyle, createViewStyle } from '@/design-system';
import { useOperation } from './useOperation';

type ButtonProps = ComponentProps<typeof Button>;

export interface AsyncButtonProps extends Omit<ButtonProps, 'onPress' | 'loading'> {
  /** Tells of its failure itself. */
  onPress: () => Promise<unknown>;
}

/** A button that spins, and takes no press, until what it started has ended. */
export function AsyncButton({ onPress, disabled = false, ...buttonProps }: AsyncButtonProps) {
  const { isRunning, run } = useOperation(onPress);
  return <Button {...buttonProps} onPress={run} disabled={disabled || isRunning} loading={isRunning} />;
}

/** How the sections of developer pages look. */
export const titleTextStyle = createTextStyle({ margin: 16 });
export const compatButtonStyle = createViewStyle({ marginHorizontal: 16, marginBottom: 8 });

export interface CompatButtonProps extends Omit<ButtonProps, 'children' | 'variant'> {
  title: string;
  variant?: ButtonProps['variant'];
}

export const CompatButton = ({ title, ...buttonProps }: CompatButtonProps) => (
  <Button variant="filled" {...buttonProps}>
    {title}
  </Button>
);

export interface LoadingButtonProps extends Omit<CompatButtonProps, 'onPress'> {
  onPressPromise: () => Promise<unknown>;
}

/** Marks its title when what it started has failed. */
export function LoadingButton({ title, onPressPromise, loading, ...buttonProps }: LoadingButtonProps) {
  const { isRunning, hasFailed, run } = useOperation(onPressPromise, loading);
  return (
    <CompatButton
      title={hasFailed ? `${title} ⚠` : title}
      loading={isRunning}
      onPress={run}
      {...buttonProps}
    />
  );
}
