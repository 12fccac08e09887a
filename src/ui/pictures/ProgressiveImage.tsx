/*
 * Lays a picture over a spinner on a coloured frame; the picture's `onLoadEnd`, which fires after
 * success and failure alike, stops the spinner.
 */
import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDrawnColors } from '@/design-system';
import { Image, type ImageProps } from './Image';

interface ProgressiveImageProps {
  source: ImageProps['source'];
  /** Of the frame and of the picture in it. */
  style?: StyleProp<ViewStyle>;
  loadingColor?: string;
}

/** A spinner until the picture has come, or won't come. */
export function ProgressiveImage({ source, style, loadingColor }: ProgressiveImageProps) {
  const tokens = useDrawnColors();
  // Set back to true by nothing but a new mount.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={[styles.frame, { backgroundColor: tokens['md.sys.color.surface-variant'] }, style]}>
      <View style={styles.middle}>
        <ActivityIndicator
          size="small"
          animating={isLoading}
          color={loadingColor ?? tokens['md.sys.color.primary']}
        />
      </View>
      <Image
        source={source}
        style={[styles.picture, style as ImageProps['style']]}
        onLoadEnd={() => setIsLoading(false)}
      />
    </View>
  );
}

/**
 * `middle` is absolute so that the spinner takes no room from the picture. The caller's style
 * follows `picture`, so a width of 80 holds for the frame and, instead of the 100%, for the
 * picture.
 */
const styles = StyleSheet.create({
  frame: { position: 'relative' },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
