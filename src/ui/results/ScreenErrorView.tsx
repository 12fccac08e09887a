/*
 * Builds error pages on top of Screen. ScreenErrorView frames whatever placeholder it is given,
 * and its callers can replace the preset title, back button and variant, because their screen
 * props are spread last. ErrorFatalScreenView fills that frame with the general error texts and a
 * footer button.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { WarningButton } from '../screen/footerButtons';
import { Screen, type ScreenProps } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { ErrorPlaceholder } from './ImagePlaceholderWithSubtitle';

interface ScreenErrorViewProps extends Omit<ScreenProps, 'children'> {
  /** What went wrong: as a rule an `ErrorPlaceholder`. */
  ErrorPlaceholderComponent: ReactNode;
  onCloseScreen?: () => void;
}

/** The end of something that failed. */
export const ScreenErrorView = ({
  ErrorPlaceholderComponent,
  onCloseScreen,
  modal = isIOS,
  ...screenProps
}: ScreenErrorViewProps) => (
  <Screen
    title=""
    backButton="close"
    variant="center-aligned"
    onPressBackButton={onCloseScreen}
    modal={modal}
    {...screenProps}
  >
    <ScreenScrollView>{ErrorPlaceholderComponent}</ScreenScrollView>
  </Screen>
);

/** Stands for a page that lacks what it should show. */
export function ErrorFatalScreenView({
  onCloseScreen,
  modal,
}: {
  onCloseScreen?: () => void;
  /**
   * May stay undefined: ScreenErrorView's default then applies, which is modal on iOS only.
   */
  modal?: boolean;
}) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Serves the app bar's button and the footer's alike, so a caller's handler replaces going back
  // for both.
  const close = onCloseScreen ?? (() => navigation.goBack());
  const { title, description, button } = tk.common.error_fatal;
  return (
    <ScreenErrorView
      modal={modal}
      onCloseScreen={close}
      ErrorPlaceholderComponent={<ErrorPlaceholder title={t(title)} subtitle={t(description)} />}
      ScreenFooterComponent={<WarningButton onPress={close}>{t(button)}</WarningButton>}
    />
  );
}
