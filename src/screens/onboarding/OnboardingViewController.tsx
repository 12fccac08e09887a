import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarTopSmall, type BottomSheetControls, CoveredView, isAndroid, useTheme } from '@/design-system';
import { LayoutContainer } from '@/ui/layout/LayoutContainer';
import { SingleLineLogo } from '@/ui/pictures/Logo';
import { useEnv, useNetworkStore } from '@/ui/stores/storeHooks';
import { NetworkOptionsViewController } from '../networks/NetworkOptionsViewController';
import { OnboardingSkipButton } from './OnboardingSkipButton';
import { OnboardingView } from './OnboardingView';

/** Turns the pages of the welcome. After the last one stands the choice of a first network. */
export const OnboardingViewController = observer(function OnboardingViewController() {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  const { top, left, right } = useSafeAreaInsets();
  const { onboardingShowSkipButton } = useEnv().featureFlags;
  const { onboardingUIController: pages } = useNetworkStore();
  const { activeIndex, screenCount } = pages;
  const sheet = useRef<BottomSheetControls>(null);
  const [isChoosing, setChoosing] = useState(false);
  const showOptions = () => sheet.current?.expand();

  const start = useRef(0);
  const swipe = usePanGesture({
    runOnJS: true,
    onActivate: ({ absoluteX }) => {
      start.current = absoluteX;
    },
    onDeactivate: ({ absoluteX }) => pages.navigate(pages.activeIndex + (absoluteX > start.current ? -1 : 1)),
  });

  const isLast = activeIndex === screenCount - 1;
  const atRest = useSharedValue(0);
  return (
    <LayoutContainer.Basic style={{ backgroundColor: tokens['md.sys.color.background'] }}>
      <CoveredView isCovered={isChoosing}>
        <GestureDetector gesture={swipe}>
          <View style={[StyleSheet.absoluteFill, { left, right }]}>
            <OnboardingView
              activeIndex={activeIndex}
              screenCount={screenCount}
              buttonTitle={t(isLast ? tk.common.start : tk.common.next)}
              showSkipButton={onboardingShowSkipButton}
              onPress={() => (isLast ? showOptions() : pages.navigate(activeIndex + 1))}
              onCancel={showOptions}
            />
          </View>
        </GestureDetector>
        <View pointerEvents="box-none" style={styles.appBar}>
          <AppBarTopSmall
            baseVariant="center-aligned"
            TitleComponent={SingleLineLogo}
            translationY={atRest}
            insetTop={top}
            headerRight={
              isAndroid && onboardingShowSkipButton ? <OnboardingSkipButton onCancel={showOptions} /> : null
            }
            style={styles.clear}
          />
        </View>
      </CoveredView>
      <NetworkOptionsViewController ref={sheet} onOpenChange={setChoosing} />
    </LayoutContainer.Basic>
  );
});

const styles = StyleSheet.create({
  appBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  clear: { backgroundColor: 'transparent' },
});
