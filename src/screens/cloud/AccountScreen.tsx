import { isIOS, useTheme } from '@/design-system';
import { SnackbarViewController } from '@/ui/feedback/SnackbarViewContainer';
import { Screen, type ScreenProps } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';

/** A page of the account with the messages that there are for it. */
export function AccountScreen({ children, ...screenProps }: ScreenProps) {
  return (
    <AccountListScreen {...screenProps}>
      <ScreenScrollView>{children}</ScreenScrollView>
    </AccountListScreen>
  );
}

/** The same for a list, which scrolls by itself. */
export function AccountListScreen(screenProps: ScreenProps) {
  const { spacing } = useTheme();
  return (
    <Screen
      modal={isIOS}
      ScreenOverlayContent={<SnackbarViewController padding={spacing(1)} />}
      {...screenProps}
    />
  );
}
