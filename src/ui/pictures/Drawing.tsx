import { useMemo } from 'react';
import { type SvgProps, SvgXml } from 'react-native-svg';
import { type Theme, useTheme } from '@/design-system';
import type { DrawingName } from './DrawingSource';
import { drawingColors } from './drawingColors';
import { drawings } from './drawings';

interface DrawingProps extends Omit<SvgProps, 'children'> {
  name: DrawingName;
}

/** A drawing of assets/pictures in the colours of the theme. */
export function Drawing({ name, ...svgProps }: DrawingProps) {
  const theme = useTheme();
  const xml = useMemo(() => paint(drawings[name] ?? '', theme), [name, theme]);
  return <SvgXml xml={xml} accessible={false} {...svgProps} />;
}

function paint(drawing: string, theme: Theme): string {
  const colors: Readonly<Record<string, string>> = drawingColors(theme);
  return drawing.replace(/var\(--(\w+)\)/g, (_, paintName: string) => colors[paintName] ?? '');
}
