/*
 * Shows one of two states and lets failure alone choose between them: a spinner without a footer,
 * or the reason with a button to try again. The view holds no state of its own, so the caller has
 * to clear failure when it asks again, as ask in CloudOauthAuthScreen does first of all.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, ProgressIndicator, VStack } from '@/design-system';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';

interface CloudInquiryViewProps {
  title: string;
  /** Why there is no answer. */
  failure?: { title?: string; subtitle: string };
  /**
   * Runs on a press of the footer button, which is there only while failure is set.
   */
  retry: () => void;
}

/** A page that has nothing to show until the cloud has answered. */
export function CloudInquiryView({ title, failure, retry }: CloudInquiryViewProps) {
  const { t } = useTranslation();
  return (
    <Screen
      title={title}
      modal={isIOS}
      ScreenFooterComponent={
        failure && (
          <BottomButton justifyContent="center" onPress={retry}>
            {t(tk.common.retry)}
          </BottomButton>
        )
      }
    >
      {failure ? (
        <ScreenScrollView>
          <ErrorPlaceholder {...failure} />
        </ScreenScrollView>
      ) : (
        <VStack flex alignItems="center" justifyContent="center">
          <ProgressIndicator />
        </VStack>
      )}
    </Screen>
  );
}
