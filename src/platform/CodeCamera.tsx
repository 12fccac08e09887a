import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Why there is no picture: the phone's owner doesn't allow it, or the camera gives none. */
export type CameraObstacle = 'refused' | 'busy';

export interface CodeCameraProps {
  style?: StyleProp<ViewStyle>;
  /** Off, it shows and reads nothing. */
  isActive: boolean;
  torch?: boolean;
  /** From 0, the whole picture, to 1, the camera's closest. */
  zoom?: number;
  /** Hears the texts of QR and EAN-13 codes for as long as they are in the picture. */
  onCodes(codes: { text: string }[]): void;
  onUnavailable?(obstacle: CameraObstacle): void;
}

/** The picture of the back camera, which reads codes. */
export function CodeCamera({ style, isActive, torch, zoom, onCodes, onUnavailable }: CodeCameraProps) {
  const [permission, request] = useCameraPermissions();
  const isRefused = isActive && permission?.granted === false;
  const ask = useEffectEvent(async () => {
    const { granted } = await request();
    if (!granted) onUnavailable?.('refused');
  });
  useEffect(() => {
    if (isRefused) ask();
  }, [isRefused]);

  if (!isActive || !permission?.granted) return <View style={style} />;
  return (
    <CameraView
      style={style}
      facing="back"
      enableTorch={torch}
      zoom={zoom}
      barcodeScannerSettings={{ barcodeTypes: ['qr', 'ean13'] }}
      onBarcodeScanned={({ data }) => onCodes([{ text: data }])}
      onMountError={() => onUnavailable?.('busy')}
    />
  );
}
