/*
 * Shows which part of an EnOcean switch to press, beside a spinner and a text that ask for
 * patience, and offers the QR code instead. Nothing here listens for the switch or ends the wait;
 * the one thing reported is the press on the button.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { kindOf } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, HStack, Typography, useDrawnColors, useTheme, VStack } from '@/design-system';
import { Drawing } from '../pictures/Drawing';

/**
 * `name` and `highlight` are left out because `enoceanDrawing` sets them itself.
 */
interface EnoceanDrawingProps extends Omit<ComponentProps<typeof Drawing>, 'name' | 'highlight'> {
  /** Of the place to press. */
  highlightColor?: string;
}

/**
 * Makes a component for one drawing. It is called once for each, outside of any render: a
 * component made anew while rendering would be mounted again every time. Size and other props can
 * be replaced by the caller.
 */
const enoceanDrawing =
  (name: 'enocean/press2' | 'enocean/press4') =>
  ({ highlightColor = '#265EBF', ...svgProps }: EnoceanDrawingProps) => (
    <Drawing name={name} highlight={highlightColor} width={312} height={268} {...svgProps} />
  );

/** A finger on the upper left part of the rocker. */
export const SvgEnOcean2Buttons = enoceanDrawing('enocean/press2');
export const SvgEnOcean4Buttons = enoceanDrawing('enocean/press4');

interface EnoceanTeachInViewProps {
  /** Goes over to the QR code. */
  onPressSwitchMode: () => void;
  /**
   * Without it, the drawing for double switches is shown.
   */
  deviceType?: string;
}

export function EnoceanTeachInView({ onPressSwitchMode, deviceType }: EnoceanTeachInViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const primary = useDrawnColors()['md.sys.color.primary'];
  // A missing type is caught first, so `kindOf` is asked only about a real one. Kinds other than
  // `enoceanDoubleSwitch` get the drawing with two buttons.
  const Picture =
    !deviceType || kindOf(deviceType) === 'enoceanDoubleSwitch' ? SvgEnOcean4Buttons : SvgEnOcean2Buttons;
  const texts = tk.device_config.enocean.autocommission;
  return (
    <VStack flex>
      <VStack flex alignItems="center" justifyContent="center" padding={spacing(2)} spacing={spacing(1)}>
        <Picture highlightColor={primary} style={{ margin: spacing(2) }} />
        <HStack alignItems="center" justifyContent="center" spacing={spacing(1)}>
          <ActivityIndicator aria-hidden size="small" color={primary} />
          <Typography variant="titleMedium" textColor="accent">
            {t(texts.wait_label)}
          </Typography>
        </HStack>
        <Typography align="center">{t(texts.description)}</Typography>
      </VStack>
      <Button variant="text" onPress={onPressSwitchMode} style={{ margin: spacing(1) }}>
        {t(texts.button.qr_instead)}
      </Button>
    </VStack>
  );
}
