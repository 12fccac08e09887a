/*
 * Shows the open menu at its place on the screen and reports the choice. The trigger's place and
 * the number of shown actions go to menuFrame, which gives the frame. An outer view has the
 * position and fades out at the end, while an inner one grows to the full height.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import Animated, { FadeOut, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { animationDurations } from '../motion/animationDurations';
import { createViewStyle } from '../utilities/createStyle';
import { Menu } from './Menu';
import type { MenuContextValue } from './MenuContext';
import { MenuItem } from './MenuItem';
import { isShown, type MenuAction, type MenuRecord } from './MenuRecord';
import { menuFrame } from './menuFrame';

export interface MenuContainerProps extends Pick<MenuContextValue, 'setMenu'> {
  menu: MenuRecord;
}

const duration = animationDurations.short3;
const leaving = FadeOut.duration(duration);
const placed = createViewStyle({ position: 'absolute' });

/** Places a menu beside its trigger and unfolds it. */
export function MenuContainer({ menu, setMenu }: MenuContainerProps) {
  const insets = useSafeAreaInsets();
  const window = useSafeAreaFrame();
  const actions = menu.actions.filter(isShown);
  // The trigger's `y` counts from below the upper inset, so both insets come off the height, and
  // the upper one is added to `top` again when the view is placed. With an inset of 40, a `top` of
  // 100 becomes 140.
  const area = { width: window.width - insets.right, height: window.height - insets.top - insets.bottom };
  const { top, height, ...frame } = menuFrame(menu, actions.length, area);

  const unfolded = useSharedValue(0);
  useEffect(() => {
    unfolded.set(withTiming(1, { duration }));
  }, [unfolded]);
  // One progress value drives both: at 0.5 a menu of height 200 is 100 high and half opaque.
  const unfolding = useAnimatedStyle(() => ({
    opacity: unfolded.get(),
    height: unfolded.get() * height,
  }));

  // Closes first, so that a menu opened by `onPressAction` isn't closed again at once.
  const choose = ({ id, title }: MenuAction) => {
    setMenu(undefined);
    menu.onPressAction?.({ nativeEvent: { event: id ?? title } });
  };
  return (
    <Animated.View exiting={leaving} style={[placed, frame, { top: top + insets.top }]}>
      <Animated.View style={unfolding}>
        <Menu fullWidth={menu.fullWidth}>
          <ScrollView>
            {actions.map((action) => {
              // `id ?? title` is both the key and the reported event, so actions with equal titles
              // need ids of their own.
              const { id, title, attributes, image: _, ...itemProps } = action;
              return (
                <MenuItem
                  key={id ?? title}
                  enabled={!attributes?.disabled}
                  onPress={() => choose(action)}
                  {...itemProps}
                >
                  {title}
                </MenuItem>
              );
            })}
          </ScrollView>
        </Menu>
      </Animated.View>
    </Animated.View>
  );
}
