/*
 * Wraps a SceneIcon in a Touchable and shows its spinner for one fixed period after a press. The
 * caller's onPress runs first, then the period starts. The button stays open to presses meanwhile:
 * each still reaches onPress, but none prolongs the spinner.
 */
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { type IconKind, Touchable, useTheme } from '@/design-system';
import { LIST_ITEM_HEIGHT } from '../layout/rowLayout';
import { SceneIcon } from '../lists/SceneListItem';

/**
 * The testID goes to the SceneIcon rather than to the Touchable around it.
 */
export interface SceneIconButtonProps extends Omit<ComponentProps<typeof Touchable>, 'children'> {
  /** The diameter. */
  size?: number;
  icon: IconKind;
  backgroundColor: string;
}

const LOADING_PERIOD = 1000;

/** Recalls a scene. Nobody answers a recall, so a spinner turns for a moment to say that the press was heard. */
export function SceneIconButton({
  size = LIST_ITEM_HEIGHT,
  icon,
  backgroundColor,
  style,
  onPress,
  enabled = true,
  testID,
  ...touchableProps
}: SceneIconButtonProps) {
  const { tokens } = useTheme();
  const [loading, startLoading] = useLoadingPeriod();
  const opacity = enabled ? 1 : tokens['md.custom.disabled.content.opacity'];
  return (
    <Touchable
      enabled={enabled}
      onPress={() => {
        onPress?.();
        startLoading();
      }}
      style={[{ width: size, height: size, borderRadius: size, opacity }, style]}
      {...touchableProps}
    >
      <SceneIcon
        size={size}
        icon={icon}
        backgroundColor={backgroundColor}
        loading={loading}
        testID={testID}
      />
    </Touchable>
  );
}

function useLoadingPeriod(): [isLoading: boolean, start: () => void] {
  const [isLoading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending timer on unmount, so that it doesn't set the state of a component that is
  // gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  const start = () => {
    // A press 600 ms into a period is ignored here, so the spinner stops at 1000 ms and not at
    // 1600.
    if (timer.current) return;
    setLoading(true);
    timer.current = setTimeout(() => {
      // Must be emptied, or the check in start would turn away every later press.
      timer.current = undefined;
      setLoading(false);
    }, LOADING_PERIOD);
  };
  return [isLoading, start];
}
