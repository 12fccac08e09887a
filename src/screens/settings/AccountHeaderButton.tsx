/*
 * Draws the account button of an app bar in one of two looks. Logged out, it is a plain outlined
 * icon; logged in, a filled icon in another colour lies on a small disc.
 */
import { StyleSheet, View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, AppBarIconButton, createViewStyle, useTheme } from '@/design-system';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';
import { testIds } from '@/ui/testIds';

interface AccountHeaderButtonProps {
  loggedIn: boolean;
  onPress: () => void;
}

/**
 * The radius is half of the side, 18 / 2 = 9, which makes the square a circle. Its colour is added
 * at render, since it depends on the theme.
 */
const disc = createViewStyle({ width: 18, height: 18, borderRadius: 9 });

export function AccountHeaderButton({ loggedIn, onPress }: AccountHeaderButtonProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  return (
    // It lies where the home has the button that leads here.
    <AppBarButtonContainer style={useTouchesOfThisPage()}>
      {loggedIn ? (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.centered]}>
          <View style={[disc, { backgroundColor: tokens['md.sys.color.on-tertiary-container'] }]} />
        </View>
      ) : null}
      <AppBarIconButton
        icon={loggedIn ? 'ui/circledUser-filled' : 'ui/circledUser'}
        aria-label={t(tk.cloud.overview.title)}
        iconColor={loggedIn ? tokens['md.sys.color.tertiary-container'] : undefined}
        testID={testIds.settings.account.button}
        onPress={onPress}
      />
    </AppBarButtonContainer>
  );
}

/**
 * Centres the disc in a layer that fills the container. The layer comes before the button, so it
 * is painted beneath the icon, and it lets touches through.
 */
const styles = StyleSheet.create({ centered: { alignItems: 'center', justifyContent: 'center' } });
