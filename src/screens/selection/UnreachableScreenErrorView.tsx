/*
 * Fills the general error view for devices that can't be reached, with a text, an optional sign of
 * searching and up to two buttons in the footer. If useObstacle reports something, its words take
 * the place of the caller's. The handlers passed in decide which buttons exist, and with them the
 * footer's height. Other props go on to the error view, and override what is set here.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, ProgressIndicator, Typography, useTheme, VStack } from '@/design-system';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { useObstacle } from '@/ui/feedback/useObstacle';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { BottomButtonsContainer } from '@/ui/screen/footerButtons';
import { DEFAULT_FOOTER_HEIGHT, LARGE_FOOTER_HEIGHT } from '@/ui/screen/screenLayout';
import { testIds } from '@/ui/testIds';

interface UnreachableScreenErrorViewProps
  extends Omit<ComponentProps<typeof ScreenErrorView>, 'ErrorPlaceholderComponent'> {
  /**
   * Shown only while no obstacle supplies a title. It also names the progress indicator for screen
   * readers if searchingTitle is missing.
   */
  errorTitle: string;
  errorSubtitle: string;
  /** The app goes on looking for the devices. */
  isProcessing?: boolean;
  searchingTitle?: string;
  /**
   * When given, this is the filled main button, and the one for later steps back to a plain text
   * button. Alone, the one for later is filled.
   */
  onPressRetry?: () => void;
  onPressRetryLater?: () => void;
}

/** Devices are out of reach: the work on them waits, now or until later. */
export const UnreachableScreenErrorView = observer(function UnreachableScreenErrorView({
  errorTitle,
  errorSubtitle,
  isProcessing = false,
  searchingTitle,
  onPressRetry,
  onPressRetryLater,
  ...screenProps
}: UnreachableScreenErrorViewProps) {
  const { t } = useTranslation();
  // Title and info fall back separately, so an obstacle with a title but no info is shown with the
  // caller's subtitle.
  const obstacle = useObstacle();
  const { spacing } = useTheme();
  // One handler is enough for a footer. Both together need the large height, one or none keeps the
  // default.
  const hasFooter = Boolean(onPressRetry ?? onPressRetryLater);
  return (
    <ScreenErrorView
      ErrorPlaceholderComponent={
        <ErrorPlaceholder
          illustration={illustrations.problem}
          title={obstacle?.title ?? errorTitle}
          subtitle={obstacle?.info ?? errorSubtitle}
        >
          {isProcessing ? (
            <VStack spacing={spacing(1)} alignItems="center" paddingTop={spacing(3)}>
              <ProgressIndicator size={24} aria-label={searchingTitle ?? errorTitle} />
              <Typography align="center">{searchingTitle}</Typography>
            </VStack>
          ) : null}
        </ErrorPlaceholder>
      }
      bottomContainerHeight={onPressRetry && onPressRetryLater ? LARGE_FOOTER_HEIGHT : DEFAULT_FOOTER_HEIGHT}
      ScreenFooterComponent={
        hasFooter && (
          <BottomButtonsContainer>
            {onPressRetryLater ? (
              <Button
                variant={onPressRetry ? 'text' : 'filled'}
                testID={testIds.button.retry}
                onPress={onPressRetryLater}
              >
                {t(tk.common.retry_later)}
              </Button>
            ) : null}
            {onPressRetry ? (
              <Button variant="filled" testID={testIds.button.retry} onPress={onPressRetry}>
                {t(tk.common.retry)}
              </Button>
            ) : null}
          </BottomButtonsContainer>
        )
      }
      ScreenOverlayContent={<ObstacleToast />}
      {...screenProps}
    />
  );
});
