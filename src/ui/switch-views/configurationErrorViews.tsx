/*
 * Holds the full-screen messages for when a device, a group or the phone fails during
 * configuration. Two of them differ in their texts alone and share `RetryScreenView`. The general
 * one adapts instead to an obstacle, if `useObstacle` reports one. Retrying, closing and
 * cancelling are left to the handlers that the parent passes in.
 */
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, observerFC, useTheme } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { AwaitMemberView } from '../attention/AwaitMemberView';
import { SilenceHint } from '../attention/SilenceHint';
import { ObstacleToast } from '../feedback/ObstacleToast';
import { SnackBarWrapped } from '../feedback/SnackBarWrapped';
import { useObstacle } from '../feedback/useObstacle';
import { illustrations } from '../pictures/illustrations';
import { ErrorPlaceholder } from '../results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '../results/ScreenErrorView';
import { WarningButton } from '../screen/footerButtons';
import { phoneFullTexts } from '../screen/useSave';

interface AttentionErrorProps {
  deviceType: string;
  onCancel: () => void;
}

interface ConfigurationErrorProps {
  onClose: () => void;
  onRetry: () => void;
}

/**
 * `not_reachable` is spread into `RetryScreenView` as props, so it must keep keys named `title`
 * and `description`.
 */
const texts = tk.device.remote;

/** Nobody has woken the device. */
export function SwitchAndRemoteErrorAttentionScreenView({ deviceType, onCancel }: AttentionErrorProps) {
  const { t } = useTranslation();
  // The back button is switched off and no close handler is given, so the cancel button in the
  // footer is the way out offered here.
  return (
    <ScreenErrorView
      backButton="none"
      ErrorPlaceholderComponent={<AwaitMemberView isLate deviceType={deviceType} />}
      ScreenFooterComponent={<WarningButton onPress={onCancel}>{t(tk.common.cancel)}</WarningButton>}
    />
  );
}

/** The devices that the group was made of didn't all join it. */
export const SwitchAndRemoteGroupCreationErrorScreenView = (props: ConfigurationErrorProps) => (
  <RetryScreenView {...texts.not_reachable} {...props} />
);

/** Nothing is told to a device that the phone can't remember. */
export const PhoneFullScreenView = (props: ConfigurationErrorProps) => (
  <RetryScreenView {...phoneFullTexts} {...props} />
);

/**
 * The texts come as keys and are translated inside the view. The two components that pass them on
 * therefore need no hook of their own.
 */
interface RetryScreenViewProps extends ConfigurationErrorProps {
  title: TextKey;
  description: TextKey;
}

function RetryScreenView({ title, description, onClose, onRetry }: RetryScreenViewProps) {
  const { t } = useTranslation();
  return (
    <ScreenErrorView
      onCloseScreen={onClose}
      ErrorPlaceholderComponent={
        <ErrorPlaceholder illustration={illustrations.problem} title={t(title)} subtitle={t(description)} />
      }
      ScreenFooterComponent={<WarningButton onPress={onRetry}>{t(tk.common.retry)}</WarningButton>}
      // It may be the phone's own fault.
      ScreenOverlayContent={<ObstacleToast />}
    />
  );
}

/** The device didn't take what it is to do, or the phone has lacked something to tell it. */
export const SwitchAndRemoteErrorScreenView = observerFC<ConfigurationErrorProps>(
  'SwitchAndRemoteErrorScreenView',
  ({ onClose, onRetry }) => {
    const { t } = useTranslation();
    const { tokens } = useTheme();
    // An obstacle takes precedence over the general failure. Its title and info replace the usual
    // texts one by one, so an obstacle without info still gets the standard description.
    const obstacle = useObstacle();
    // The overlay shows either the obstacle or the snack bar, not both. `onRetry` is wired to the
    // snack bar's action, so it isn't offered from here while an obstacle is known; closing is
    // possible in both cases.
    return (
      <ScreenErrorView
        onCloseScreen={onClose}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder
            title={obstacle?.title ?? t(texts.error_title)}
            subtitle={obstacle?.info ?? t(texts.error_description)}
          >
            <SilenceHint isLate />
          </ErrorPlaceholder>
        }
        ScreenOverlayContent={
          obstacle ? (
            <ObstacleToast />
          ) : (
            <SnackBarWrapped
              label={t(texts.error_alert_label)}
              detailLeft={<CompatIcon kind="ui/error" color={tokens['md.sys.color.error']} />}
              action={{ label: t(texts.error_alert_retry), onPress: onRetry }}
            />
          )
        }
      />
    );
  },
);
