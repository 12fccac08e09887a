/*
 * Fills a whole screen with the request to wake a battery device, under a title with the device's
 * name. A device that has been in use gets the view with the additional hint about its silence,
 * any other the plain request.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { NetworkToastViewController } from '../feedback/NetworkToastViewController';
import { Screen, type ScreenProps } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { AwaitMemberView } from './AwaitMemberView';
import { BatteryAwaitAttentionView } from './BatteryAwaitAttentionView';

/**
 * `children` is left out because the screen brings its own content. The other screen props are
 * spread last, so a caller's `title` or `modal` replaces the one set here.
 */
export interface BatteryAwaitAttentionScreenViewProps extends Omit<ScreenProps, 'children'> {
  deviceType?: string;
  deviceName?: string;
  /**
   * Lays the network's toasts over the screen, unless the caller passes a `ScreenOverlayContent`,
   * which takes their place.
   */
  showConnectionToast?: boolean;
  /** The device has been in use, and nothing else ends the wait. */
  isMember?: boolean;
}

/** Asks to wake a battery device, and shows how. */
export const BatteryAwaitAttentionScreenView = observerFC<BatteryAwaitAttentionScreenViewProps>(
  'BatteryAAScreen',
  ({ deviceType = '', deviceName = '', showConnectionToast = false, isMember = false, ...screenProps }) => {
    const { t } = useTranslation();
    return (
      <Screen
        title={t(tk.device_config.wakeup.title, { deviceName })}
        modal={isIOS}
        ScreenOverlayContent={showConnectionToast ? <NetworkToastViewController /> : undefined}
        {...screenProps}
      >
        <ScreenScrollView>
          {isMember ? (
            <AwaitMemberView deviceType={deviceType} />
          ) : (
            <BatteryAwaitAttentionView flex deviceType={deviceType} />
          )}
        </ScreenScrollView>
      </Screen>
    );
  },
);
