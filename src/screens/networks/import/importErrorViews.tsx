import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { testIds } from '@/ui/testIds';

interface ErrorViewProps {
  onCloseScreen: () => void;
}

interface ImportErrorViewProps extends ErrorViewProps {
  title: string;
  subtitle: string;
  action: string;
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

/** The network comes from a newer app. */
export function NetworkImportVersionErrorScreenView({
  version,
  maxSupportedVersion,
  onCloseScreen,
}: ErrorViewProps & { version: number; maxSupportedVersion: number }) {
  const { t } = useTranslation();
  const { title, subtitle } = tk.network_import.error.version;
  return (
    <ImportErrorView
      title={t(title)}
      subtitle={t(subtitle, { version, maxSupportedVersion })}
      action={t(tk.common.cancel)}
      onCloseScreen={onCloseScreen}
    />
  );
}

export function NetworkImportErrorScreenView({ onCloseScreen }: ErrorViewProps) {
  const { t } = useTranslation();
  const { title, subtitle } = tk.network_import.qr.error.import;
  return (
    <ImportErrorView
      title={t(title)}
      subtitle={t(subtitle)}
      action={t(tk.common.retry)}
      onCloseScreen={onCloseScreen}
    />
  );
}

export function NetworkDownloadErrorScreenView({
  onCloseScreen,
  onPressRetry,
}: ErrorViewProps & { onPressRetry: () => void }) {
  const { t } = useTranslation();
  const { title, subtitle } = tk.network_import.qr.error.download;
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
