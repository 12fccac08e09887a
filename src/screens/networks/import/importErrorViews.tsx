/*
 * Error pages for a network import. Both exported views pick their texts and a button label and
 * hand them to ImportErrorView, which lays out the shared page with a back button, a placeholder
 * and one warning button. For a failed import that button closes the page whatever its label says,
 * while for a failed download it runs the caller's retry.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { ImportStatus } from '@/network/files/ImportStatus';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { testIds } from '@/ui/testIds';
import { importErrorTexts } from './importErrorTexts';

interface ErrorViewProps {
  onCloseScreen: () => void;
}

interface ImportErrorViewProps extends ErrorViewProps {
  title: string;
  subtitle: string;
  action: string;
  /**
   * Left out, the button does the same as closing the page, because ImportErrorView falls back to
   * onCloseScreen.
   */
  onPress?: () => void;
}

const ImportErrorView = ({
  title,
  subtitle,
  action,
  onCloseScreen,
  onPress = onCloseScreen,
}: ImportErrorViewProps) => (
  <ScreenErrorView
    backButton="back"
    onCloseScreen={onCloseScreen}
    ErrorPlaceholderComponent={<ErrorPlaceholder title={title} subtitle={subtitle} />}
    ScreenFooterComponent={
      <WarningButton testID={testIds.network.import.retry} onPress={onPress}>
        {action}
      </WarningButton>
    }
  />
);

/** Nothing but a file that fails by chance is worth another attempt. */
export function NetworkImportErrorScreenView({
  status,
  onCloseScreen,
}: ErrorViewProps & { status: ImportStatus }) {
  const { t } = useTranslation();
  // Decides the label alone, not what the press does. An error with the reason 'duplicate' is
  // final and gives the cancel label; the reason 'unknown', or a status that is no error, gives
  // the retry label.
  const isFinal = status.type === 'error' && status.reason !== 'unknown';
  return (
    <ImportErrorView
      {...importErrorTexts(status, t)}
      action={t(isFinal ? tk.common.cancel : tk.common.retry)}
      onCloseScreen={onCloseScreen}
    />
  );
}

interface DownloadErrorViewProps extends ErrorViewProps {
  /** As far as the service can tell. */
  isWrongCode?: boolean;
  onPressRetry: () => void;
}

export function NetworkDownloadErrorScreenView({
  isWrongCode = false,
  onCloseScreen,
  onPressRetry,
}: DownloadErrorViewProps) {
  const { t } = useTranslation();
  // Both entries hold translation keys, not texts, so they still have to go through t.
  const { title, subtitle } = tk.network_import.qr.error[isWrongCode ? 'import' : 'download'];
  return (
    <ImportErrorView
      title={t(title)}
      subtitle={t(subtitle)}
      action={t(tk.common.retry)}
      onCloseScreen={onCloseScreen}
      onPress={onPressRetry}
    />
  );
}
