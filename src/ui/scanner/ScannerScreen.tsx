import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { useTheme, VStack } from '@/design-system';
import type { CameraObstacle } from '@/platform/CodeCamera';
import { CameraMissingPermissionsScreenView } from '../permissions/CameraMissingPermissionsScreenView';
import { Screen, type ScreenProps } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { useStores } from '../stores/StoreContext';
import { CameraBusyScreenView } from './CameraBusyScreenView';
import { QRScanner } from './QRScanner';

interface ScannerScreenProps extends Omit<ScreenProps, 'children'> {
  onScan: (text: string) => void;
  /** Which code is meant, below the camera's picture. */
  description?: string;
  /** The way on for people who don't let the app use the camera. */
  ContinueWithoutPermissionButton?: ReactNode;
}

/** A page that reads a code. Without a camera it asks for one. */
export const ScannerScreen = observer(function ScannerScreen({
  onScan,
  description,
  ContinueWithoutPermissionButton,
  ...screenProps
}: ScannerScreenProps) {
  const { spacing } = useTheme();
  const { isCameraPermissionGranted } = useStores().permissionsStore;
  const [obstacle, setObstacle] = useState<CameraObstacle>();
  // iPhones start the app anew when their owner allows it the camera after all.
  if (!isCameraPermissionGranted || obstacle === 'refused') {
    return (
      <CameraMissingPermissionsScreenView ContinueWithoutPermissionButton={ContinueWithoutPermissionButton} />
    );
  }
  if (obstacle === 'busy') {
    return (
      <CameraBusyScreenView
        onRetry={() => setObstacle(undefined)}
        ContinueButton={ContinueWithoutPermissionButton}
      />
    );
  }
  return (
    <Screen variant="center-aligned" {...screenProps}>
      <ScreenScrollView>
        <VStack flex padding={spacing(2)}>
          <QRScanner onScan={onScan} description={description} onUnavailable={setObstacle} />
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
});
