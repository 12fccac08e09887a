/*
 * Draws the button by which a page is left. The page names a kind, which selects both the
 * component and its spoken label. A press ends typing first, then runs the page's own handler or,
 * without one, goes back in the root navigation.
 */
import type { ComponentType } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarBackButton, AppBarCloseButton, selectAndroidOrIOS } from '@/design-system';
import { endTyping } from '../inputs/endTyping';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { testIds } from '../testIds';
import { CancelHeaderButton, DoneHeaderButton } from './headerTextButtons';

export type BackButtonKind = 'back' | 'close' | 'done' | 'none';

/**
 * Chosen once, when the module loads, as the platform can't change while the app runs. "none" has
 * no entry, so AppBarHeaderLeft returns before it looks here.
 */
const buttons: Record<
  Exclude<BackButtonKind, 'none'>,
  ComponentType<{ 'aria-label': string; testID?: string; onPress?: () => void }>
> = {
  back: AppBarBackButton,
  close: selectAndroidOrIOS(AppBarCloseButton, CancelHeaderButton),
  done: selectAndroidOrIOS(AppBarCloseButton, DoneHeaderButton),
};

/**
 * "close" is announced with the word for cancel on both platforms, also where the button isn't
 * CancelHeaderButton.
 */
const labels = { back: tk.common.back, close: tk.common.cancel, done: tk.common.done };

/** The way out of a page, at the left of its app bar. */
export function AppBarHeaderLeft({
  backButton = 'back',
  onPressBackButton,
}: {
  backButton?: BackButtonKind;
  onPressBackButton?: () => void;
}) {
  const { t } = useTranslation();
  const { goBack } = useRootNavigation();
  if (backButton === 'none') return null;
  const BackButton = buttons[backButton];
  return (
    <BackButton
      aria-label={t(labels[backButton])}
      testID={testIds.header.cancel}
      onPress={() => {
        endTyping();
        (onPressBackButton ?? goBack)();
      }}
    />
  );
}
