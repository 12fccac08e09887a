import { useRef } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useLeaveGuard } from '../navigation/useLeaveGuard';
import type { ImageProps } from '../pictures/Image';
import { SuccessButton } from '../screen/footerButtons';
import { Screen } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { SuccessPlaceholder } from './ImagePlaceholderWithSubtitle';

interface ScreenSuccessViewProps {
  onPressSuccess: () => void;
  /**
   * What the first try to leave the page does instead, as a rule the same. A way out that "Finish" takes is such
   * a try too, so the action runs twice then.
   */
  onBack: () => void;
  modal?: boolean;
  title?: string;
  subtitle?: string;
  illustration?: ImageProps['source'];
  /** "Finish" unless there is more to do. */
  button?: string;
}

/** The end of something that went well. */
export function ScreenSuccessView({
  onPressSuccess,
  onBack,
  modal = isIOS,
  button,
  ...placeholderProps
}: ScreenSuccessViewProps) {
  const { t } = useTranslation();
  const wasAsked = useRef(false);
  useLeaveGuard((leave) => {
    if (wasAsked.current) return leave();
    wasAsked.current = true;
    leave(onBack);
  });
  return (
    <Screen
      title=""
      backButton="none"
      variant="center-aligned"
      modal={modal}
      ScreenFooterComponent={
        <SuccessButton onPress={onPressSuccess}>{button ?? t(tk.common.finish)}</SuccessButton>
      }
    >
      <ScreenScrollView>
        <SuccessPlaceholder {...placeholderProps} />
      </ScreenScrollView>
    </Screen>
  );
}
