import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { useTheme, VStack } from '@/design-system';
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
  const [hasCamera, setHasCamera] = useState(true);
  if (!isCameraPermissionGranted) {
    return (
      <CameraMissingPermissionsScreenView ContinueWithoutPermissionButton={ContinueWithoutPermissionButton} />
    );
  }
  if (!hasCamera) {
    return (
      <CameraBusyScreenView
        onRetry={() => setHasCamera(true)}
        ContinueButton={ContinueWithoutPermissionButton}
      />
    );
  }
  return (
    <Screen variant="center-aligned" {...screenProps}>
      <ScreenScrollView>
        <VStack flex padding={spacing(2)}>
          <QRScanner onScan={onScan} description={description} onUnavailable={() => setHasCamera(false)} />
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
});
