/*
 * Wraps a list and turns a downward pull into a refresh. The start of a touch is noted in a ref,
 * moves set the pulled distance as state, and the release compares that distance with the
 * threshold. A disc with a progress indicator follows the distance, and rests at the threshold
 * while `refreshing` is true.
 */
import { type ComponentRef, type PropsWithChildren, useRef, useState } from 'react';
import { type GestureResponderEvent, type RefreshControlProps, View } from 'react-native';
import {
  collapseDistance,
  createViewStyle,
  ProgressIndicator,
  useScreenConfiguration,
  useTheme,
} from '@/design-system';

/** How far a list is pulled until it is read anew. */
const FAR = 80;
/** A finger that has moved less may mean something else. */
const NEAR = 10;
const SIZE = 40;

const disc = createViewStyle({
  position: 'absolute',
  alignSelf: 'center',
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE,
  justifyContent: 'center',
});

/** Browsers have no list that is pulled down. This one lies around the list and follows a finger or the mouse. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const { tokens } = useTheme();
  const { appBarVariant } = useScreenConfiguration();
  const frame = useRef<ComponentRef<typeof View>>(null);
  // Page position at which the touch began. A ref will do, as nothing drawn depends on it
  // directly.
  const start = useRef(0);
  const [pulled, setPulled] = useState(0);
  const wayOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current;
  // In a browser the ref holds a DOM element. The list has to be the first child, and a missing
  // one counts as not at the top, so the pull isn't taken over.
  const isAtTop = () => (frame.current as unknown as Element | null)?.firstElementChild?.scrollTop === 0;
  // A pull of 50 puts the disc's top at 10 plus the bar's offset, with an opacity of 0.625; beyond
  // 80 it stays put.
  const shown = refreshing ? FAR : Math.min(pulled, FAR);
  return (
    <View
      ref={frame}
      style={style}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        // Only notes the position. Returning false leaves the press to the rows.
        start.current = nativeEvent.pageY;
        return false;
      }}
      onMoveShouldSetResponderCapture={(event) => enabled && !refreshing && wayOf(event) > NEAR && isAtTop()}
      onResponderMove={(event) => setPulled(Math.max(0, wayOf(event)))}
      onResponderRelease={() => {
        setPulled(0);
        // `pulled` is still the distance of this render, as the reset above takes effect with the
        // next one.
        if (pulled >= FAR) onRefresh?.();
      }}
      onResponderTerminate={() => setPulled(0)}
    >
      {children}
      {shown > 0 ? (
        <View
          pointerEvents="none"
          style={[
            disc,
            {
              top: shown - SIZE + collapseDistance(appBarVariant),
              opacity: shown / FAR,
              backgroundColor: tokens['md.sys.color.inverse-surface'],
            },
          ]}
        >
          <ProgressIndicator
            size="small"
            animating={refreshing}
            hidesWhenStopped={false}
            color={tokens['md.sys.color.inverse-on-surface']}
          />
        </View>
      ) : null}
    </View>
  );
}
