/*
 * Lays out the page that stands in when a permission is missing: a picture, the reason and a
 * request, in a view that scrolls when they don't fit. Callers hand in the footer, the title and
 * other props of `Screen`, which pass through untouched.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, Typography, useTheme, VStack } from '@/design-system';
import type { ImageProps } from '../pictures/Image';
import { ImagePlaceholderTitle } from '../pictures/ImagePlaceholder';
import { YieldingIllustration } from '../pictures/YieldingIllustration';
import { Screen, type ScreenProps } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';

interface MissingPermissionsScreenViewProps extends Omit<ScreenProps, 'children'> {
  imagePlaceholder: ImageProps['source'];
  /** What the app needs the permission for. */
  imagePlaceholderTitle: string;
  /**
   * Left out, the general request is shown; an empty string is kept and shows no text.
   */
  requestTitle?: string;
}

/** Stands for a page that the phone's owner has to permit first. Its footer leads to the permission. */
export function MissingPermissionsScreenView({
  imagePlaceholder,
  imagePlaceholderTitle,
  requestTitle,
  ...screenProps
}: MissingPermissionsScreenViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  // `screenProps` comes last so that a caller can replace the variant, the close button or the
  // modal look, which is otherwise for iOS.
  return (
    <Screen variant="center-aligned" backButton="close" modal={isIOS} {...screenProps}>
      <ScreenScrollView>
        <VStack flex alignItems="center" justifyContent="center" spacing={spacing(2)} padding={spacing(2)}>
          <YieldingIllustration source={imagePlaceholder} />
          <ImagePlaceholderTitle>{imagePlaceholderTitle}</ImagePlaceholderTitle>
          <Typography align="center">{requestTitle ?? t(tk.permissions.request)}</Typography>
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
}
