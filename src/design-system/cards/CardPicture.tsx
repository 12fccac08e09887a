/*
 * Draws an image that fills its frame and is cropped where the proportions differ. The surface
 * colour shows while there is no picture, and the caller's style supplies the size.
 */
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import { useTheme } from '../theme/ThemeContext';

export interface CardPictureProps {
  source?: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
}

/** A picture that covers its frame. */
export function CardPicture({ source, style }: CardPictureProps) {
  const { tokens } = useTheme();
  return (
    <Image
      source={source}
      resizeMode="cover"
      style={[{ backgroundColor: tokens['md.sys.color.surface'] }, style]}
    />
  );
}
