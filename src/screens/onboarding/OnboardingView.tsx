/*
 * Draws the whole onboarding from the list of pages: a stack of full-size pictures, and over its
 * lower part a panel with page dots, titles and the button. It keeps no state; the caller passes
 * activeIndex and reacts to onPress and onCancel. All pages are mounted at once, and each picture
 * and title compares its own index with activeIndex to fade in or out.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle, isIOS, useTheme } from '@/design-system';
import { PageDots } from '@/ui/layout/PageDots';
import { testIds } from '@/ui/testIds';
import { OnboardingAnimatedText } from './OnboardingAnimatedText';
import { OnboardingSceneMultipleView } from './OnboardingSceneMultipleView';
import { OnboardingSceneView } from './OnboardingSceneView';
import { OnboardingSkipButton } from './OnboardingSkipButton';
import { onboardingPages } from './onboardingPages';

interface OnboardingViewProps {
  activeIndex: number;
  /**
   * Sets the number of dots only. Pictures and titles come from onboardingPages, so the two have
   * to agree.
   */
  screenCount: number;
  buttonTitle: string;
  showSkipButton: boolean;
  onPress: () => void;
  onCancel: () => void;
}

const filling = createViewStyle({ flex: 1, justifyContent: 'flex-end' });
/**
 * A minimum and not a fixed height: the panel grows upwards over the pictures when its texts need
 * more than 35%.
 */
const controls = createViewStyle({ minHeight: '35%', alignItems: 'center', paddingTop: 8 });
/**
 * Has to be a row. The titles cancel their own width with a negative right margin, which places
 * them on top of one another only along this direction.
 */
const titles = createViewStyle({
  flexGrow: 1,
  flexDirection: 'row',
  width: '100%',
  marginTop: 32,
  marginBottom: 16,
});
/**
 * Applied on iOS only; elsewhere the button keeps its own width.
 */
const wide = createViewStyle({ minWidth: 211 });

/** A picture for each page, one above the other, and below them what the page says. */
export function OnboardingView({
  activeIndex,
  screenCount,
  buttonTitle,
  showSkipButton,
  onPress,
  onCancel,
}: OnboardingViewProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  // The insets keep the controls clear of the system's areas: with a bottom inset of 34 the panel
  // gets a padding of 20 + 34 = 54.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View testID={testIds.onboarding.container} style={filling}>
      {onboardingPages.map(({ images, testID }, index) => {
        // The pages are drawn in order, so a later picture lies above the earlier ones, as the
        // fading of the scenes requires.
        const layer = { index, activeIndex, testID };
        // Only used for a page with a single picture. Each page must have at least one, since the
        // `!` below merely quiets the type check.
        const [image] = images;
        return images.length > 1 ? (
          <OnboardingSceneMultipleView key={testID} images={images} {...layer} />
        ) : (
          <OnboardingSceneView key={testID} image={image!} {...layer} />
        );
      })}
      {/* Large texts need more room than the pictures leave. */}
      <View
        style={[controls, { paddingBottom: 20 + bottom, backgroundColor: tokens['md.sys.color.background'] }]}
      >
        <PageDots size={screenCount} activeIndex={activeIndex} />
        <View style={titles}>
          {onboardingPages.map(({ title }, index) => (
            <OnboardingAnimatedText key={title} title={t(title)} index={index} activeIndex={activeIndex} />
          ))}
        </View>
        <Button
          variant="filled"
          testID={testIds.onboarding.next}
          onPress={onPress}
          style={isIOS ? wide : undefined}
        >
          {buttonTitle}
        </Button>
      </View>
      {isIOS && showSkipButton ? (
        <View style={{ position: 'absolute', right: 8, top: top + 2 }}>
          <OnboardingSkipButton onCancel={onCancel} />
        </View>
      ) : null}
    </View>
  );
}
