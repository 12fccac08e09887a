/*
 * Lets the user page through the button layouts that fit a Jung switch and sends the chosen one to
 * the device. The screen holds the index of the page, and LayoutPages reports a new index through
 * onTurn after a swipe or an accessibility step. Nothing reaches the switch while paging. On
 * confirm, a task with the new layout is loaded into the provision store and started, and then the
 * loading screen opens for the same device.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  createTextStyle,
  createViewStyle,
  isIOS,
  pageScrolls,
  Typography,
  useSliderAccessibility,
  useTheme,
  VStack,
} from '@/design-system';
import { type JungLayout, jungSwitchReconfigurationEffect } from '@/devices/families/jung/JungKeyControls';
import { JUNG_BUTTON_LAYOUT } from '@/devices/families/jung/jungProtocol';
import { PageDots } from '@/ui/layout/PageDots';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useIsNetworkConnected, useProvisionStore } from '@/ui/stores/storeHooks';
import { JungSwitchLayoutPreview } from '@/ui/switch-views/JungSwitchLayoutPreview';
import { testIds } from '@/ui/testIds';

/** What a switch can be given, in the order of the pages. */
const jungLayouts: Readonly<Record<'single' | 'double', readonly JungLayout[]>> = {
  single: ['singleGangRocker', 'singleGangButtons'],
  double: [
    'doubleGangRockerButtons',
    'doubleGangButtonsButtons',
    'doubleGangButtonsRocker',
    'doubleGangRockerRocker',
  ],
};

/**
 * The keys below this one include the JungLayout names, so a layout added to jungLayouts needs a
 * text of the same name here.
 */
const texts = tk.device_settings.jung_button.layout;
/** How far from the middle a layout comes in. */
const ENTRANCE = 120;
const hintText = createTextStyle({ maxWidth: 280, paddingTop: 24 });
const page = createViewStyle({ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 });

/** Says which halves of a switch are rockers. It joins the network anew with the buttons that it has then. */
export const JungLayoutConfigurationScreen = devicePage(
  'JungLayoutConfigurationScreen',
  ({ device }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    // While the connection is still unknown it counts as missing, which keeps the confirm button
    // disabled.
    const isConnected = useIsNetworkConnected() ?? false;
    const provisionStore = useProvisionStore();
    const layouts = jungLayouts[device.kind === 'jungSwitch' ? 'single' : 'double'];
    const { layout: current, modules } = device.controls;
    // Starts at the layout the switch has now. A layout that isn't in the list gives -1, which is
    // raised to 0, the first page. This runs once, so a later change of the device's layout
    // doesn't move the page.
    const [index, setIndex] = useState(() => Math.max(layouts.indexOf(current), 0));
    // The index stays in range because it starts at 0 or a found position, and LayoutPages wraps
    // what it hands back.
    const layout = layouts[index]!;
    return (
      <Screen
        variant="center-aligned"
        title={t(texts.title)}
        backButton="close"
        modal={isIOS}
        confirm={{
          label: t(texts.configure),
          testID: testIds.device.saveButton,
          disabled: !isConnected,
          // The task has to be loaded before it is started, and the loading screen comes last so
          // that it finds a running configuration. An unchanged layout can be sent too, as the
          // button depends on the connection alone.
          onPress: () => {
            provisionStore.loadAutoConfigAndBindingTask(device, {
              configurationEffect: jungSwitchReconfigurationEffect(
                device.controls,
                JUNG_BUTTON_LAYOUT[layout],
              ),
            });
            provisionStore.startConfiguration();
            navigate('RootDeviceConfigScreen', {
              screen: 'DeviceConfigLoadingScreen',
              params: { deviceId: device.id },
            });
          },
        }}
      >
        <ScreenScrollView>
          <LayoutPages
            name={t(texts[layout])}
            index={index}
            count={layouts.length}
            onTurn={setIndex}
            hint={modules.some(({ held, target }) => held ?? target) ? t(texts.reconnect) : undefined}
            isHintShown={layout !== current}
          >
            <JungSwitchLayoutPreview type={device.type} layout={layout} />
          </LayoutPages>
        </ScreenScrollView>
      </Screen>
    );
  },
  'jungSwitch',
  'jungDoubleSwitch',
);

interface LayoutPagesProps {
  name: string;
  index: number;
  count: number;
  /**
   * Gets an index that is already wrapped into 0 to count - 1.
   */
  onTurn: (index: number) => void;
  /** What it costs to go on. It has its place while it isn't shown, so that nothing moves. */
  hint: string | undefined;
  isHintShown: boolean;
  children: ReactNode;
}

/** A page that follows the finger, and gives way to the next. After the last comes the first. */
function LayoutPages({ name, index, count, onTurn, hint, isHintShown, children }: LayoutPagesProps) {
  const { spacing } = useTheme();
  const offset = useSharedValue(0);
  // Adding count keeps the remainder from going negative: with four pages, a step of -1 from 0
  // gives 3, and a step of 1 from 3 gives 0. The first set puts the new page 120 to the side it
  // comes from, and the spring then runs from there. Without it the page would start where the
  // finger let go, on the wrong side after a swipe.
  const turn = (step: 1 | -1) => {
    onTurn((index + step + count) % count);
    offset.set(step * ENTRANCE);
    offset.set(withSpring(0, { mass: 1, stiffness: 200, damping: 24 }));
  };
  const swipe = usePanGesture(
    pageScrolls({
      activeOffsetX: [-10, 10],
      failOffsetY: [-15, 15],
      onUpdate: ({ translationX }) => {
        'worklet';
        offset.set(translationX);
      },
      // Dragging to the right brings back the previous page, as with paper. There is no least
      // distance beyond the 10 points that start the pan. The handler runs on the UI thread, while
      // turn sets React state, so it is scheduled on the RN thread.
      onDeactivate: ({ translationX }) => {
        'worklet';
        scheduleOnRN(turn, translationX > 0 ? -1 : 1);
      },
    }),
  );
  // Screen readers count from 1, hence index + 1. A swipe can't be relied on there, so steps go
  // through the same turn, and a step of 0 is ignored.
  const accessibility = useSliderAccessibility({
    label: name,
    value: { now: index + 1, min: 1, max: count, text: name },
    onStep: (right) => {
      if (right) turn(right > 0 ? 1 : -1);
    },
  });
  // Fades with distance: at 120 the page is half visible, at 240 it is gone, and the maximum keeps
  // longer drags from going below 0.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: offset.get() }],
    opacity: Math.max(0, 1 - Math.abs(offset.get()) / (2 * ENTRANCE)),
  }));
  return (
    <GestureDetector gesture={swipe}>
      <View style={page}>
        <Animated.View {...accessibility} style={place}>
          <VStack alignItems="center" spacing={spacing(2)}>
            {children}
            <Typography variant="titleMedium">{name}</Typography>
          </VStack>
        </Animated.View>
        <VStack paddingTop={spacing(3)}>
          <PageDots size={count} activeIndex={index} />
        </VStack>
        {hint ? (
          <Typography
            align="center"
            textColor="secondary"
            aria-hidden={!isHintShown}
            style={[hintText, { opacity: isHintShown ? 1 : 0 }]}
          >
            {hint}
          </Typography>
        ) : null}
      </View>
    </GestureDetector>
  );
}
