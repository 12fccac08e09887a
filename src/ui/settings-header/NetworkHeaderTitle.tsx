/*
 * Shows a network as a round icon above its name, with a small cloud on the icon while it is
 * connected. The inner view wraps the icon alone, because the cloud is placed against the edges of
 * that view and would otherwise land in a corner of the whole title.
 */
import { View } from 'react-native';
import {
  CompatIcon,
  createTextStyle,
  type IconKind,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import { CircleIcon } from './CircleIcon';
import { HeaderXSmall } from './HeaderXSmall';

interface NetworkHeaderTitleProps {
  name: string;
  icon?: IconKind;
  /**
   * Falls back to a surface colour of the theme; the symbol keeps its colour on either.
   */
  iconBackgroundColor?: string;
  isConnected?: boolean;
}

/** The face of a network. */
export function NetworkHeaderTitle({
  name,
  icon = 'ui/networkDecentral',
  iconBackgroundColor,
  isConnected = false,
}: NetworkHeaderTitleProps) {
  const { tokens } = useTheme();
  return (
    <VStack alignItems="center" spacing={8}>
      <View>
        <CircleIcon
          size={48}
          icon={icon}
          iconColor={tokens['md.sys.color.on-surface']}
          backgroundColor={iconBackgroundColor ?? tokens['md.custom.color.surface.elevation3']}
        />
        {isConnected ? <CloudIcon /> : null}
      </View>
      <HeaderXSmall align="center" style={{ color: tokens['md.sys.color.on-background'] }}>
        {name}
      </HeaderXSmall>
    </VStack>
  );
}

/**
 * On the 48 wide tile, the cloud of 16 spans 30 to 46 from the left.
 */
const inCorner = createTextStyle({ position: 'absolute', right: 2, bottom: 2 });

/** Says that the cloud knows what it lies on. */
export const CloudIcon = () => (
  <CompatIcon kind="ui/cloud" size={16} color={useDrawnColors()['md.sys.color.secondary']} style={inCorner} />
);
