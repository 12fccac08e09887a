/*
 * Animates an SVG by cutting it into layers that lie exactly on top of each other and move on
 * their own. The artboard leads to a drawing, which is painted in the theme's colours and split at
 * its named markers. One shared `progress` from 0 to 1 drives the layers, so a frame changes
 * styles without rendering the components again.
 */
import { useEffect, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SvgXml } from 'react-native-svg';
import { useTheme } from '@/design-system';
import type { DrawingName } from '../DrawingSource';
import { drawings } from '../drawings';
import { ILLUSTRATION_SIZE } from '../ILLUSTRATION_SIZE';
import { paint } from '../paint';
import { type AnimationResource, type Artboard, drawingOf, type GatewayAnimation } from './artboards';
import { motions, valueAt } from './motions';

interface AnimationPlayerProps {
  resource: AnimationResource;
  artboard: Artboard;
  /** Which one of the artboard, where it has several. */
  animation?: GatewayAnimation;
  /** It waits, or halts, while this is false. */
  playing?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const DURATION = 2400;

/** Plays a picture once and stays at its end, which explains as much as the way there. */
export function AnimationPlayer({ resource, artboard, animation, ...stageProps }: AnimationPlayerProps) {
  const name = drawingOf(resource, artboard, animation);
  // The key mounts a new `Stage` for another drawing, so its progress starts at 0 again.
  return <Stage key={name} name={name} {...stageProps} />;
}

function Stage({
  name,
  playing = true,
  testID,
  style,
}: Pick<AnimationPlayerProps, 'playing' | 'testID' | 'style'> & { name: DrawingName }) {
  const theme = useTheme();
  const layers = useMemo(() => layersOf(paint(drawings[name], theme)), [name, theme]);
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!playing) return;
    // Goes on from where it halted: at a progress of 0.25 there are 0.75 * 2400 = 1800
    // milliseconds left. Linear easing keeps the pace the same after a halt.
    const rest = (1 - progress.get()) * DURATION;
    progress.set(withTiming(1, { duration: rest, easing: Easing.linear }));
    return () => cancelAnimation(progress);
  }, [playing, progress]);
  return (
    <View testID={testID} style={[styles.stage, style]}>
      {layers.map(({ motion, xml }) => (
        <Layer key={motion} motion={motion} xml={xml} progress={progress} />
      ))}
    </View>
  );
}

interface LayerProps {
  /**
   * Also the layer's React key, so a drawing must not use a name twice.
   */
  motion: string;
  xml: string;
  progress: SharedValue<number>;
}

function Layer({ motion, xml, progress }: LayerProps) {
  const moving = useAnimatedStyle(() => {
    const { at, opacity, x, y } = motions[motion] ?? still;
    const now = progress.get();
    return {
      opacity: valueAt(at, opacity, now),
      transform: [{ translateX: x ? valueAt(at, x, now) : 0 }, { translateY: y ? valueAt(at, y, now) : 0 }],
    };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, moving]}>
      <SvgXml xml={xml} width="100%" height="100%" />
    </Animated.View>
  );
}

const still = { at: [0], opacity: [1], x: undefined, y: undefined };

/** The drawing in pieces, each with the name of its motion; what comes first has none and stands still. */
function layersOf(drawing: string): Omit<LayerProps, 'progress'>[] {
  // Repeated for each layer, so that they share one coordinate system and stay aligned.
  const [opening = ''] = /^<svg[^>]*>/.exec(drawing) ?? [];
  // The captured names stay in the result: a base, a marker `lamp` and its shapes give [base,
  // 'lamp', shapes], hence the steps of 2 below. The drawing must end exactly with its closing
  // tag, whose 6 characters are cut off, and a marker must not stand inside a group, as each piece
  // has to be complete by itself.
  const [base = '', ...named] = drawing.slice(opening.length, -'</svg>'.length).split(/<!--(\w+)-->/);
  const layers = [{ motion: '', xml: `${opening}${base}</svg>` }];
  for (let index = 0; index < named.length; index += 2)
    layers.push({ motion: named[index]!, xml: `${opening}${named[index + 1]}</svg>` });
  return layers;
}

const styles = StyleSheet.create({ stage: { width: ILLUSTRATION_SIZE, height: ILLUSTRATION_SIZE } });
