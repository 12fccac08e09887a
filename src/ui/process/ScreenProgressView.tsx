/*
 * Frames the progress of some work as a screen without a back button, so the page itself has to
 * move on when the work ends. Unless told otherwise it is modal on iOS, has a moving bar on
 * Android, and tells of obstacles.
 */
import type { ReactNode } from 'react';
import { IndeterminateProgressBar, isAndroid, isIOS } from '@/design-system';
import { ObstacleToast } from '../feedback/ObstacleToast';
import { defaultAppBarVariant, Screen } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';

interface ScreenProgressViewProps {
  title: string;
  /** What goes on: as a rule a `DeviceConnectionProgress`. */
  ProgressComponent: ReactNode;
  /**
   * Left out, it follows the platform: true on iOS only.
   */
  modal?: boolean;
  /**
   * Only undefined brings the default; null leaves Android without a bar.
   */
  ProgressBar?: ReactNode;
  HeaderRight?: ReactNode;
  /** Whether devices have to answer. */
  needsDevices?: boolean;
}

/** Work that has to be waited for. */
export const ScreenProgressView = ({
  title,
  ProgressComponent,
  modal = isIOS,
  ProgressBar = isAndroid ? <IndeterminateProgressBar /> : null,
  HeaderRight,
  needsDevices = true,
}: ScreenProgressViewProps) => (
  <Screen
    title={title}
    backButton="none"
    variant={defaultAppBarVariant}
    modal={modal}
    headerRight={HeaderRight}
    ScreenOverlayContent={needsDevices && <ObstacleToast />}
  >
    <ScreenScrollView>
      {ProgressBar}
      {ProgressComponent}
    </ScreenScrollView>
  </Screen>
);
