import type { ReactNode } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { Button } from '@/design-system';
import { tk } from '@/i18n/tk';
import { ErrorPlaceholder } from '../results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '../results/ScreenErrorView';
import { BottomButtonsContainer } from '../screen/footerButtons';
import { DEFAULT_FOOTER_HEIGHT, LARGE_FOOTER_HEIGHT } from '../screen/screenLayout';

interface CameraBusyScreenViewProps {
  onRetry: () => void;
  /** For pages that can do without a camera. */
  ContinueButton?: ReactNode;
}

/** Stands for a page that reads codes: the app may use the camera, and gets no picture of it. */
export function CameraBusyScreenView({ onRetry, ContinueButton }: CameraBusyScreenViewProps) {
  const { t } = useTranslation();
  const { title, info } = tk.permissions.camera.busy;
  return (
    <ScreenErrorView
      ErrorPlaceholderComponent={<ErrorPlaceholder title={t(title)} subtitle={t(info)} />}
      bottomContainerHeight={ContinueButton ? LARGE_FOOTER_HEIGHT : DEFAULT_FOOTER_HEIGHT}
      ScreenFooterComponent={
        <BottomButtonsContainer alignItems="center">
          <Button variant="filled" onPress={onRetry}>
            {t(tk.common.retry)}
          </Button>
          {ContinueButton}
        </BottomButtonsContainer>
      }
    />
  );
}
