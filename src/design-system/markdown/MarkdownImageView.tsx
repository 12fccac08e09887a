import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import type { LineType, MarkdownLine } from './MarkdownLine';

/** The pictures that a text may name, by their names. */
export type MarkdownImageMap = Readonly<Record<string, ImageSourcePropType>>;

export interface MarkdownImageViewProps {
  image: Extract<MarkdownLine, { type: LineType.image }>;
  style?: StyleProp<ImageStyle>;
  imageMap?: MarkdownImageMap;
}

/** Draws a picture of the app or from the network. Other addresses show nothing. */
export function MarkdownImageView({ image, style, imageMap }: MarkdownImageViewProps) {
  const source = pictureSource(image.content.url, imageMap);
  return source ? <Image source={source} style={style} /> : null;
}
MarkdownImageView.displayName = 'MarkdownImageView';

const LOCAL = 'local://';

function pictureSource(url: string, imageMap: MarkdownImageMap = {}): ImageSourcePropType | undefined {
  if (url.startsWith('https://')) return { uri: url };
  const name = url.startsWith(LOCAL) ? url.slice(LOCAL.length) : '';
  return Object.hasOwn(imageMap, name) ? imageMap[name] : undefined;
}
