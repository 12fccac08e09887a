/*
 * Puts the design system's feedback form on a scrolling screen, which is modal on iOS only. The
 * form gets its store and environment through a context.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Feedback, FeedbackStoreContext, isIOS } from '@/design-system';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useStores } from '@/ui/stores/StoreContext';

/** For testers, who write to the developers here. */
export function FeedbackScreen() {
  const { t } = useTranslation();
  return (
    <Screen title={t(tk.settings.item.feedback)} modal={isIOS}>
      <ScreenScrollView>
        <FeedbackViewController />
      </ScreenScrollView>
    </Screen>
  );
}

function FeedbackViewController() {
  // The environment is taken from the feedback store's own ctx, so both values in the context
  // belong together.
  const { feedbackStore } = useStores();
  return (
    <FeedbackStoreContext value={{ feedbackStore, env: feedbackStore.ctx.env }}>
      <Feedback context="linvo" style={{ backgroundColor: 'transparent' }} />
    </FeedbackStoreContext>
  );
}
