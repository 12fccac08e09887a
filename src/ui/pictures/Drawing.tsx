import { useMemo } from 'react';
import { type SvgProps, SvgXml } from 'react-native-svg';
import { useTheme } from '@/design-system';
import type { DrawingName } from './DrawingSource';
import { drawings } from './drawings';
import { paint } from './paint';

export interface DrawingProps extends Omit<SvgProps, 'children'> {
  name: DrawingName;
  /** Colours for paints that the theme doesn't know, or knows otherwise. */
  highlight?: string;
  background?: string;
}

/** A drawing of assets/pictures in the colours of the theme. */
export function Drawing({ name, highlight, background, ...svgProps }: DrawingProps) {
  const theme = useTheme();
  const xml = useMemo(
    () => paint(drawings[name], theme, { highlight, background }),
    [name, theme, highlight, background],
  );
  return <SvgXml xml={xml} {...svgProps} />;
}
