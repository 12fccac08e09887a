/*
 * Shows a square tile with an icon and, beneath it, a caption, both of which call the same press
 * handler. When available is false, both stop taking presses and look disabled: the tile fades and
 * the text changes colour. The icon component next to it presets a colour for what is drawn
 * inside.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  CompatIcon,
  createViewStyle,
  Touchable,
  TouchableSurface,
  Typography,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';

import { useTileColor } from './useTileColor';

interface ConfigurationDeviceButtonProps {
  onPress: () => void;
  /** There is room for it. */
  available?: boolean;
  label: string;
  /** The icon. */
  children?: ReactNode;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The height follows from the width, so the tile stays square in whatever column the caller's
 * style gives it.
 */
const card = createViewStyle({
  width: '100%',
  aspectRatio: 1,
  alignItems: 'center',
  justifyContent: 'center',
});

/** A device that can be plugged into a box. */
export function ConfigurationDeviceButton({
  onPress,
  available = true,
  label,
  children,
  testID,
  style,
}: ConfigurationDeviceButtonProps) {
  const { tokens } = useTheme();
  // The tile already carries the label for screen readers. The caption is therefore a touch area
  // that isn't accessible, or the same device would be offered twice.
  return (
    <VStack spacing={8} style={style}>
      <TouchableSurface
        disableShadow
        disableTint
        backgroundColor={useTileColor()}
        fixedElevation={3}
        stateColor={useDrawnColors()['md.sys.color.primary']}
        disabled={!available}
        onPress={onPress}
        role="button"
        aria-label={label}
        testID={testID}
        style={[
          card,
          { borderRadius: tokens['md.sys.shape.corner.small'] },
          !available && { opacity: tokens['md.custom.disabled.content.opacity'] },
        ]}
      >
        {children}
      </TouchableSurface>
      <Touchable accessible={false} enabled={available} underlayColor="transparent" onPress={onPress}>
        <Typography
          variant="labelMedium"
          align="center"
          preventWrapSingleWord
          textColor={available ? 'primary' : 'disabled'}
        >
          {label}
        </Typography>
      </Touchable>
    </VStack>
  );
}

export function ConfigurationDeviceIcon(props: ComponentProps<typeof CompatIcon>) {
  // The props are spread after the colour, so a caller can pass another.
  return <CompatIcon color={useDrawnColors()['md.sys.color.on-background']} {...props} />;
}
