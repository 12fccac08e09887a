/*
 * Draws Markdown text as a column, line by line. The text is parsed into line records, and a
 * switch on a record's type picks the view for it, with styles and variants from the props. Task
 * lines are left out.
 */
import { type ReactNode, useMemo } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Divider } from '../dividers/Divider';
import { Typography, type TypographyProps } from '../typography/Typography';
import type { TypeScaleName } from '../typography/typeScale';
import { type StackProps, VStack } from '../utilities/Stack';
import { type MarkdownImageMap, MarkdownImageView } from './MarkdownImageView';
import { type LineHeadingSubType, LineListSubType, LineType, type MarkdownLine } from './MarkdownLine';
import { MarkdownStyledListItemView } from './MarkdownStyledListItemView';
import { MarkdownTextView } from './MarkdownTextView';
import { parseMarkdown } from './parseMarkdown';

export interface MarkdownStyles {
  text?: StyleProp<TextStyle>;
  /**
   * Set by level, so that levels can look different although they share `titleVariant`.
   */
  heading?: { readonly [level in LineHeadingSubType]?: StyleProp<TextStyle> };
  divider?: StyleProp<ViewStyle>;
  /** Of blank lines. */
  empty?: StyleProp<TextStyle>;
  /** Of the items of all lists. */
  list?: StyleProp<TextStyle>;
  image?: StyleProp<ImageStyle>;
}

export interface MarkdownViewProps extends Omit<StackProps, 'children' | 'variant'> {
  /**
   * Without it the text is empty, which still parses to one blank line and so draws one empty row.
   */
  markdown?: string;
  /** Of headings. */
  titleVariant?: TypeScaleName;
  /** Of plain lines. */
  bodyVariant?: TypeScaleName;
  markdownStyles?: MarkdownStyles;
  /** For sources that begin with "local://". */
  imageMap?: MarkdownImageMap;
  /** For all texts but those of numbered items. */
  commonTypographyProps?: Omit<TypographyProps, 'children'>;
}

export function MarkdownView({
  markdown = '',
  titleVariant = 'titleSmall',
  bodyVariant = 'bodyMedium',
  markdownStyles: styles = {},
  imageMap,
  commonTypographyProps: common,
  ...stackProps
}: MarkdownViewProps) {
  // The text is parsed again when it changes; a change of styles alone uses the same records.
  const lines = useMemo(() => parseMarkdown(markdown), [markdown]);

  // `lines.map(row)` passes the index as `key`. The text itself wouldn't do, since two blank lines
  // would have the same key.
  const row = (line: MarkdownLine, key: number): ReactNode => {
    switch (line.type) {
      // Wherever `common` is used it is spread last, so a `style` or `variant` in it replaces the
      // one set before it and isn't merged with it.
      case LineType.text:
        return (
          <MarkdownTextView
            key={key}
            text={line.text}
            variant={bodyVariant}
            style={styles.text}
            {...common}
          />
        );
      // The content goes straight to Typography and isn't split, so the asterisks in `# **a**`
      // stay visible.
      case LineType.heading:
        return (
          <Typography
            key={key}
            role="heading"
            variant={titleVariant}
            style={styles.heading?.[line.subtype]}
            {...common}
          >
            {line.content}
          </Typography>
        );
      case LineType.divider:
        return <Divider key={key} style={styles.divider} />;
      // The space gives the Typography something to lay out, so that a blank line is as high as a
      // line of text.
      case LineType.empty:
        return (
          <Typography key={key} variant="bodyMedium" style={styles.empty} {...common}>
            {' '}
          </Typography>
        );
      case LineType.list:
        // The parser keeps what follows the colon: `12: Press` has the item text ` Press`. The
        // space is trimmed here because the row sets its own gap after the badge. Other items get
        // their bullet as part of the text.
        return line.subtype === LineListSubType.styled ? (
          <MarkdownStyledListItemView
            key={key}
            marker={line.content.marker}
            text={line.content.itemText.trimStart()}
            style={styles.list}
          />
        ) : (
          <MarkdownTextView
            key={key}
            text={`• ${line.content}`}
            variant="bodyMedium"
            style={styles.list}
            {...common}
          />
        );
      case LineType.image:
        return <MarkdownImageView key={key} image={line} style={styles.image} imageMap={imageMap} />;
      case LineType.task:
        return null;
    }
  };
  return <VStack {...stackProps}>{lines.map(row)}</VStack>;
}
MarkdownView.displayName = 'MarkdownView';
