/*
 * Draws one line of text with its emphasis. The text is cut into segments, and each finds its font
 * style and weight in a table by its emphasis. Several segments are nested in an outer Typography,
 * so that they flow as one paragraph.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Typography, type TypographyProps } from '../typography/Typography';
import { createTextStyle } from '../utilities/createStyle';
import { splitTextWithEmphasis } from './splitTextWithEmphasis';

export interface MarkdownTextViewProps extends Omit<TypographyProps, 'children' | 'style'> {
  text: string;
  style?: StyleProp<TextStyle>;
}

const emphasisStyles = {
  normal: createTextStyle({ fontStyle: 'normal', fontWeight: 'normal' }),
  italic: createTextStyle({ fontStyle: 'italic', fontWeight: 'normal' }),
  bold: createTextStyle({ fontStyle: 'normal', fontWeight: 'bold' }),
};

/** A paragraph with its bold and italic parts. */
export function MarkdownTextView({ text, style, ...typographyProps }: MarkdownTextViewProps) {
  const segments = splitTextWithEmphasis(text);
  // Empty text gives no segments at all and takes the path below, which draws an outer Typography
  // with nothing in it.
  if (segments.length === 1) {
    const [segment] = segments;
    // The emphasis comes after `style` and wins: a plain line has normal weight even if `style`
    // asks for bold.
    return (
      <Typography {...typographyProps} style={[style, emphasisStyles[segment!.emphasis]]}>
        {segment!.text}
      </Typography>
    );
  }
  return (
    <Typography {...typographyProps} style={style}>
      {segments.map((segment, index) => (
        <Typography key={index} style={emphasisStyles[segment.emphasis]}>
          {segment.text}
        </Typography>
      ))}
    </Typography>
  );
}
MarkdownTextView.displayName = 'MarkdownTextView';
