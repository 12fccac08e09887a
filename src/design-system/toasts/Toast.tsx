/*
 * Draws a message of one line in a bubble that fades in when mounted and out when unmounted. A new
 * message in a mounted toast only changes the text, without a new animation.
 */
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';

/**
 * Spans the full width so that the bubble inside can be as narrow as its text and still sit in the
 * middle.
 */
const row = createViewStyle({
  position: 'absolute',
  bottom: 32,
  left: 0,
  right: 0,
  flexDirection: 'row',
  justifyContent: 'center',
});
/**
 * The percentage is of the row, so a long message is cut off before it reaches the screen's sides.
 */
const bubble = createViewStyle({
  paddingVertical: 8,
  paddingHorizontal: 16,
  borderRadius: 16,
  maxWidth: '80%',
});

/** A line of text in a bubble near the lower edge. */
export function Toast({ message }: { message: string }) {
  const { tokens } = useTheme();
  return (
    <View style={row}>
      <Animated.View
        entering={FadeInDown}
        exiting={FadeOutDown}
        style={[bubble, { backgroundColor: tokens['md.sys.color.inverse-surface'] }]}
      >
        <Typography
          variant="bodyMedium"
          numberOfLines={1}
          style={{ color: tokens['md.sys.color.inverse-on-surface'] }}
        >
          {message}
        </Typography>
      </Animated.View>
    </View>
  );
}
Toast.displayName = 'Toast';
