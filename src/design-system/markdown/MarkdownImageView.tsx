import type { ComponentType } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import type { LineType, MarkdownLine } from './MarkdownLine';

export interface MarkdownPictureProps {
  style?: StyleProp<ImageStyle>;
  /** What the text calls the picture. */
  accessibilityLabel?: string;
}

/** The pictures that a text may name, by their names: bitmaps, or views that draw. */
export type MarkdownImageMap = Readonly<
  Record<string, ImageSourcePropType | ComponentType<MarkdownPictureProps>>
>;

export interface MarkdownImageViewProps {
  image: Extract<MarkdownLine, { type: LineType.image }>;
  style?: StyleProp<ImageStyle>;
  imageMap?: MarkdownImageMap;
}

/** Draws a picture of the app or from the network. Other addresses show nothing. */
export function MarkdownImageView({ image, style, imageMap }: MarkdownImageViewProps) {
  const picture = pictureAt(image.content.url, imageMap);
  const props = { style, accessibilityLabel: /!\[([^\]]+)/.exec(image.text)?.[1] };
  if (typeof picture === 'function') {
    const Picture = picture;
    return <Picture {...props} />;
  }
  return picture ? <Image source={picture} {...props} /> : null;
}
MarkdownImageView.displayName = 'MarkdownImageView';

const LOCAL = 'local://';

function pictureAt(url: string, imageMap: MarkdownImageMap = {}): MarkdownImageMap[string] | undefined {
  if (url.startsWith('https://')) return { uri: url };
  const name = url.startsWith(LOCAL) ? url.slice(LOCAL.length) : '';
  return Object.hasOwn(imageMap, name) ? imageMap[name] : undefined;
}
