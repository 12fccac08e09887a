/*
 * Draws the tabs of a navigator as a row of round buttons that can scroll sideways. The navigator
 * owns the selection: the bar reads it from state, takes the titles from descriptors and sends
 * presses back through tabPresser. The selected tab is outlined and takes no presses, while the
 * others change their elevation with the state of the touch.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import {
  Divider,
  GestureState,
  SafeAreaViewFixed,
  TouchableSurface,
  Typography,
  tabPresser,
  useDrawnColors,
  useStripStyle,
  useTheme,
} from '@/design-system';

const SIZE = 48;
/**
 * Elevation for each state of the gesture: 5 from the first touch until it ends, 3 at rest and
 * after a failed, cancelled or finished one.
 */
const raised = {
  [GestureState.undetermined]: 3,
  [GestureState.failed]: 3,
  [GestureState.began]: 5,
  [GestureState.cancelled]: 3,
  [GestureState.active]: 5,
  [GestureState.end]: 3,
};

/** The channels of a remote, as round as its buttons. */
export function RemoteTabBar({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const theme = useTheme();
  const tokens = useDrawnColors();
  const { spacing } = theme;
  const press = tabPresser(navigation);
  return (
    <SafeAreaViewFixed edges={['left', 'right']}>
      <ScrollView
        role="tablist"
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.tabs, { gap: spacing(1), padding: spacing(2) }]}
      >
        {state.routes.map((route, index) => {
          const isFocused = index === state.index;
          // Serves as both the visible text and the accessible name, so a screen without a title
          // option gets a tab with neither.
          const title = descriptors[route.key]?.options.title;
          const color = tokens[isFocused ? 'md.sys.color.primary' : 'md.sys.color.on-surface'];
          // The selected tab is not enabled, but aria-disabled stays false so that assistive
          // technology reads it as selected and not as unavailable.
          return (
            <TouchableSurface
              key={route.key}
              role="tab"
              aria-selected={isFocused}
              aria-label={title}
              enabled={!isFocused}
              aria-disabled={false}
              onPress={() => press(route, isFocused)}
              disableShadow
              stateColor={tokens['md.sys.color.on-surface']}
              stateElevations={isFocused ? undefined : raised}
              fixedElevation={0}
              style={[styles.tab, isFocused && { borderWidth: 2, borderColor: color }]}
            >
              <Typography variant="titleSmall" style={{ color }}>
                {title}
              </Typography>
            </TouchableSurface>
          );
        })}
      </ScrollView>
      <Divider style={[useStripStyle(), { backgroundColor: theme.tokens['md.sys.color.surface-variant'] }]} />
    </SafeAreaViewFixed>
  );
}

/**
 * flexGrow lets a few tabs fill the width and sit in the middle, while more than fit still scroll.
 * The radius is half of 48, so 24 turns the square into a circle.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  tab: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
