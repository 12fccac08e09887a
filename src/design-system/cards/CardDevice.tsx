/*
 * Shows a device as a tile 155 wide, with a coloured strip at the start and a title and
 * description beside it. `active` alone drives the look: it switches elevation, background,
 * border, strip and text colours together.
 */
import { View } from 'react-native';
import { TouchableElevation } from '../elevation/TouchableElevation';
import { useTheme } from '../theme/ThemeContext';
import { HStack } from '../utilities/Stack';
import { CardTitle } from './CardTitle';

export interface CardDeviceProps {
  title?: string;
  description?: string;
  active?: boolean;
  /** Of the strip at the start while active. */
  indicatorColor?: string;
  onPress?: () => void;
}

/** A tile that stands out while its device is on. */
export function CardDevice({ title, description, active = false, indicatorColor, onPress }: CardDeviceProps) {
  const { tokens, spacing } = useTheme();
  // Also sets the width of the strip, which is half of it.
  const radius = tokens['md.sys.shape.corner.medium'];
  // The switch between states keeps the height: an inactive tile has a border of 1 at top and
  // bottom, an active one a padding of 1 instead. The strip likewise stays in place when inactive
  // and only turns transparent, so the texts keep their distance from it. Stretched items make the
  // strip as high as the texts.
  return (
    <View style={{ margin: spacing(1) }}>
      <TouchableElevation
        elevation={active ? 4 : 0}
        touchElevation={active ? 1 : 0}
        onPress={onPress}
        style={{
          width: 155,
          borderRadius: radius,
          backgroundColor: tokens[active ? 'md.sys.color.surface' : 'md.sys.color.background'],
          borderColor: tokens['md.sys.color.outline'],
          borderWidth: active ? 0 : 1,
          paddingVertical: active ? 1 : 0,
        }}
      >
        <HStack spacing={spacing(1)} alignItems="stretch">
          <View
            style={{
              width: radius / 2,
              backgroundColor: active ? indicatorColor : 'transparent',
            }}
          />
          <CardTitle
            title={title}
            text={description}
            paddingVertical={spacing(1.25)}
            titleProps={{ textColor: active ? 'primary' : 'hint' }}
            descriptionProps={{ textColor: active ? 'secondary' : 'hint' }}
            style={{ flexShrink: 1 }}
          />
        </HStack>
      </TouchableElevation>
    </View>
  );
}
CardDevice.displayName = 'CardDevice';
