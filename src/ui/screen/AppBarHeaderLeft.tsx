import type { ComponentType } from 'react';
import { AppBarBackButton, AppBarCloseButton, selectAndroidOrIOS } from '@/design-system';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { testIds } from '../testIds';
import { CancelHeaderButton, DoneHeaderButton } from './headerTextButtons';

export type BackButtonKind = 'back' | 'close' | 'done' | 'none';

const buttons: Record<
  Exclude<BackButtonKind, 'none'>,
  ComponentType<{ testID?: string; onPress?: () => void }>
> = {
  back: AppBarBackButton,
  close: selectAndroidOrIOS(AppBarCloseButton, CancelHeaderButton),
  done: selectAndroidOrIOS(AppBarCloseButton, DoneHeaderButton),
};

/** The way out of a page, at the left of its app bar. */
export function AppBarHeaderLeft({
  backButton = 'back',
  onPressBackButton,
}: {
  backButton?: BackButtonKind;
  onPressBackButton?: () => void;
}) {
  const { goBack } = useRootNavigation();
  if (backButton === 'none') return null;
  const BackButton = buttons[backButton];
  return <BackButton testID={testIds.header.cancel} onPress={() => (onPressBackButton ?? goBack)()} />;
}
