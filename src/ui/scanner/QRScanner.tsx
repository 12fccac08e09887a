/*
 * Draws a camera picture that can be pinched to zoom and lit with a button, and reports the codes
 * in it. Codes go from CodeCamera to `read`, through the CodeGate and on to `onScan`. Pinches
 * change `zoom`, a share from 0 to 1 that the camera is given on the next drawing.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePinchGesture } from 'react-native-gesture-handler';
import { clamp, Typography, useTheme, useToggle, VStack } from '@/design-system';
import { CodeCamera } from '@/platform/CodeCamera';
import { haptics } from '@/platform/haptics';
import { useIsAppActive } from '../screen/useIsAppActive';
import { CodeGate } from './CodeGate';
import { FlashButton } from './FlashButton';
import { type CameraOptics, zoomShare } from './recommendedZoom';

interface QRScannerProps extends Partial<Omit<ComponentProps<typeof CodeCamera>, 'style' | 'onCodes'>> {
  /** Told the text of a code, about once a second for as long as it is in the picture. */
  onScan: (text: string) => void;
  description?: string;
  /** What is known of the camera; as a rule nothing. */
  optics?: CameraOptics;
  /** Of the frame around the picture. */
  style?: StyleProp<ViewStyle>;
}

/** Reads QR codes and bar codes. The page around it has asked for the camera. */
export function QRScanner({ onScan, description, optics = {}, style, ...cameraProps }: QRScannerProps) {
  const { tokens, spacing } = useTheme();
  // Kept in state because the gate remembers when it last let a code through; a new one for each
  // drawing would forget that.
  const [gate] = useState(() => new CodeGate());
  const [isTorchOn, toggleTorch] = useToggle(false);
  // An owner's `onUnavailable` replaces the handler that clears this, since `cameraProps` are
  // spread last. The value then stays true, and the owner has to show something else itself, as
  // ScannerScreen does.
  const [hasCamera, setHasCamera] = useState(true);
  // Worked out once, so later optics don't change it. With no optics it is (1 - 1) / (Infinity -
  // 1) = 0, the whole picture.
  const [zoom, setZoom] = useState(() => zoomShare(optics));
  const zoomBeforePinch = useRef(zoom);
  const pinch = usePinchGesture({
    runOnJS: true,
    onBegin: () => {
      zoomBeforePinch.current = zoom;
    },
    // `scale` counts from the start of the pinch, so it is applied to the zoom of that moment.
    // From 0.2, a scale of 3 gives 0.2 + 2 / 4 = 0.7, and a scale of 5 gives 1.2, cut to 1.
    onUpdate: ({ scale }) => setZoom(clamp(zoomBeforePinch.current + (scale - 1) / 4, 0, 1)),
  });
  const isFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  // Stands below the hooks, which React needs to run in the same order in each drawing.
  if (!hasCamera) return null;

  const read = (codes: { text: string }[]) => {
    // Comes before the haptics, so that a code held in the picture doesn't buzz with every report.
    const text = gate.accept(codes);
    if (!text) return;
    haptics.play('notificationSuccess');
    onScan(text);
  };
  const corner = { position: 'absolute', right: spacing(2), bottom: spacing(2) } as const;
  return (
    <VStack flex alignItems="center" justifyContent="center" spacing={spacing(2)}>
      <View style={[styles.frame, { borderRadius: tokens['md.sys.shape.corner.extra-large'] }, style]}>
        <GestureDetector gesture={pinch}>
          <View style={StyleSheet.absoluteFill}>
            <CodeCamera
              style={StyleSheet.absoluteFill}
              isActive={isFocused && isAppActive}
              torch={isTorchOn}
              zoom={zoom}
              onCodes={read}
              onUnavailable={() => setHasCamera(false)}
              {...cameraProps}
            />
          </View>
        </GestureDetector>
        <View style={corner}>
          <FlashButton isOn={isTorchOn} onPress={toggleTorch} />
        </View>
      </View>
      {description ? <Typography align="center">{description}</Typography> : null}
    </VStack>
  );
}

/**
 * Hiding the overflow cuts the camera's picture to the rounded corners. The picture is laid out
 * absolutely and adds no height, hence the minimum.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 240, alignSelf: 'stretch', overflow: 'hidden' },
});
