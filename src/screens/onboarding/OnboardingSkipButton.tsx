/*
 * Offers the way out of the onboarding, as a text button on iOS and as a cancel icon elsewhere.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton, isIOS } from '@/design-system';
import { DoneHeaderButton } from '@/ui/screen/headerTextButtons';
import { testIds } from '@/ui/testIds';

export function OnboardingSkipButton({ onCancel }: { onCancel: () => void }) {
  const { t } = useTranslation();
  // Common to both forms, so that the test id and the handler stay the same on each platform.
  const button = { testID: testIds.onboarding.closeButtonAllViews, onPress: onCancel };
  return isIOS ? (
    <DoneHeaderButton title={t(tk.intro.skip)} {...button} />
  ) : (
    <AppBarIconButton icon="ui/cancel" aria-label={t(tk.intro.skip)} {...button} />
  );
}
