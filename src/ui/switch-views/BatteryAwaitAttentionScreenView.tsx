/*
 * Fills a screen with the request to wake a device, with the device's name in the title and its
 * type passed to the view that explains how. A toast about the network lies above it if the caller
 * wants one.
 */
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import { tk } from '@/i18n/tk';
import { BatteryAwaitAttentionView } from '../attention/BatteryAwaitAttentionView';
import { NetworkToastViewController } from '../feedback/NetworkToastViewController';
import { Screen, type ScreenProps } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';

/**
 * Everything else goes on to Screen after the values set here, so a caller's `title`, `modal` or
 * `ScreenOverlayContent` wins, even when it is passed as undefined. Children are left out because
 * the content is fixed.
 */
interface BatteryAwaitAttentionScreenViewProps extends Omit<ScreenProps, 'children'> {
  deviceType?: string;
  deviceName?: string;
  showConnectionToast?: boolean;
}

/** Asks to wake a device before anything can be done with it. */
export const BatteryAwaitAttentionScreenView = observerFC<BatteryAwaitAttentionScreenViewProps>(
  'BatteryAAScreen',
  ({ deviceType = '', deviceName = '', showConnectionToast = false, ...screenProps }) => {
    const { t } = useTranslation();
    return (
      <Screen
        title={t(tk.device_config.wakeup.title, { deviceName })}
        modal={isIOS}
        ScreenOverlayContent={showConnectionToast ? <NetworkToastViewController /> : undefined}
        {...screenProps}
      >
        <ScreenScrollView flex>
          <BatteryAwaitAttentionView deviceType={deviceType} flex />
        </ScreenScrollView>
      </Screen>
    );
  },
);
