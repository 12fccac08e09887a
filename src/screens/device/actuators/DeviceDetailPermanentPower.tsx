import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, createViewStyle, Typography, useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ControlLabel } from '@/ui/controls/ControlLabel';
import { BUTTON_SIZE, GAP, STROKE_WIDTH } from '@/ui/controls/controlConstants';
import { ActuatorDetail } from './ActuatorDetail';

const state = createViewStyle({ minWidth: 70 });

/** A port that always has power. */
export function DeviceDetailPermanentPower({ device }: { device: Device }) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const texts = tk.device_settings.permanent_power;
  return (
    <ActuatorDetail device={device}>
      <VStack alignItems="center" spacing={spacing(3)}>
        <PermanentPower />
        <ControlLabel style={state}>
          <Typography>{t(texts.state)}</Typography>
        </ControlLabel>
      </VStack>
      <Typography>{t(texts.label)}</Typography>
    </ActuatorDetail>
  );
}

interface PermanentPowerProps extends Omit<ViewProps, 'style'> {
  size?: number;
  /** Of the disc within the ring. */
  style?: StyleProp<ViewStyle>;
}

const round = createViewStyle({ borderRadius: 999 });
const disc = createViewStyle({ flex: 1, alignItems: 'center', justifyContent: 'center' });

/** Looks like a button that is on, and can't be pressed. */
export function PermanentPower({ size = BUTTON_SIZE, style, ...viewProps }: PermanentPowerProps) {
  const { tokens } = useTheme();
  const color = tokens['md.sys.color.primary'];
  return (
    <View
      style={[
        round,
        { width: size, height: size, borderWidth: STROKE_WIDTH, borderColor: color, padding: GAP },
      ]}
      {...viewProps}
    >
      <View style={[round, disc, { backgroundColor: color }, style]}>
        <CompatIcon kind="modules/electricity" size={32} color={tokens['md.sys.color.on-primary']} />
      </View>
    </View>
  );
}
