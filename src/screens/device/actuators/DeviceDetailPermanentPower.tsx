/*
 * Draws a port that can't be switched as a filled disc in a ring, with its state in words below.
 * An unreachable device gets muted colours and a dash, because its state can't be vouched for. The
 * drawing is a component of its own that knows nothing of devices and takes only size, look and
 * plain view props.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  CompatIcon,
  createViewStyle,
  observerFC,
  Typography,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ControlLabel } from '@/ui/controls/ControlLabel';
import { BUTTON_SIZE, GAP, STROKE_WIDTH } from '@/ui/controls/controlConstants';
import { ActuatorDetail } from './ActuatorDetail';

/**
 * Keeps the label from shrinking when the dash takes the place of the word.
 */
const state = createViewStyle({ minWidth: 70 });

/** A port that always has power. */
export const DeviceDetailPermanentPower = observerFC<{ device: Device }>(
  'DeviceDetailPermanentPower',
  ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const texts = tk.device_settings.permanent_power;
    const { isUnreachable } = device.reach;
    return (
      <ActuatorDetail device={device}>
        <VStack alignItems="center" spacing={spacing(3)}>
          <PermanentPower inactive={isUnreachable} />
          <ControlLabel style={state}>
            <Typography>{isUnreachable ? '–' : t(texts.state)}</Typography>
          </ControlLabel>
        </VStack>
        <Typography>{t(texts.label)}</Typography>
      </ActuatorDetail>
    );
  },
);

/**
 * The style of the view props is left out because the rest of them go to the outer ring, while the
 * style here belongs to the disc.
 */
interface PermanentPowerProps extends Omit<ViewProps, 'style'> {
  size?: number;
  inactive?: boolean;
  /** Of the disc within the ring. */
  style?: StyleProp<ViewStyle>;
}

/**
 * A radius beyond half the side gives a full circle, so this holds for sizes up to 1998.
 */
const round = createViewStyle({ borderRadius: 999 });
/**
 * With flex the disc fills what the ring leaves free, so it needs no size of its own.
 */
const disc = createViewStyle({ flex: 1, alignItems: 'center', justifyContent: 'center' });

/** Looks like a button that is on, and can't be pressed. */
export function PermanentPower({
  size = BUTTON_SIZE,
  inactive = false,
  style,
  ...viewProps
}: PermanentPowerProps) {
  const { tokens } = useTheme();
  const drawn = useDrawnColors();
  // One colour serves both ring and disc, so the two can't drift apart when the state changes.
  const color = tokens[inactive ? 'md.custom.color.surface.elevation5' : 'md.sys.color.primary'];
  const iconColor = inactive ? drawn['md.sys.color.on-surface-variant'] : tokens['md.sys.color.on-primary'];
  // Width and height include border and padding, so the disc is smaller by twice the stroke and
  // the gap. With a size of 100, a stroke of 3 and a gap of 5 it would be 100 - 2 * 8 = 84 wide.
  // The icon stays at 32 whatever the size, so a small ring needs care.
  return (
    <View
      style={[
        round,
        { width: size, height: size, borderWidth: STROKE_WIDTH, borderColor: color, padding: GAP },
      ]}
      {...viewProps}
    >
      <View style={[round, disc, { backgroundColor: color }, style]}>
        <CompatIcon kind="modules/electricity" size={32} color={iconColor} />
      </View>
    </View>
  );
}
