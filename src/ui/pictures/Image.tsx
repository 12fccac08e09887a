/*
 * Sends a source to one of two renderers: an object with `drawing` becomes an SVG in the theme's
 * colours, and anything else goes to expo-image.
 */
import { Image as Bitmap, type ImageProps as BitmapProps } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from './Drawing';
import type { DrawingSource } from './DrawingSource';

export interface ImageProps extends Omit<BitmapProps, 'source'> {
  source?: DrawingSource | BitmapProps['source'];
}

/**
 * `typeof null` is 'object' as well, and `in` throws on null and on strings, so both tests have to
 * come first.
 */
const isDrawing = (source: ImageProps['source']): source is DrawingSource =>
  typeof source === 'object' && source !== null && 'drawing' in source;

/** A drawing or a bitmap. Bitmaps are never cached, so one that was replaced shows at once. */
export const Image = ({ source, ...imageProps }: ImageProps) =>
  isDrawing(source) ? (
    <DrawnImage {...imageProps} source={source} />
  ) : (
    <Bitmap {...imageProps} source={source} cachePolicy="none" />
  );

/**
 * Takes just these props; others that a bitmap knows have no effect on a drawing.
 */
function DrawnImage({
  source,
  contentFit,
  onLoadEnd,
  style,
  testID,
  accessibilityLabel,
}: ImageProps & { source: DrawingSource }) {
  // A drawing has nothing to load, so the end is reported after mounting, and again whenever the
  // caller passes a new function.
  useEffect(() => onLoadEnd?.(), [onLoadEnd]);
  return (
    <View
      testID={testID}
      accessible={Boolean(accessibilityLabel)}
      role={accessibilityLabel ? 'img' : undefined}
      accessibilityLabel={accessibilityLabel}
      style={[styles.frame, style as object]}
    >
      <Drawing
        name={source.drawing}
        width="100%"
        height="100%"
        preserveAspectRatio={contentFit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
