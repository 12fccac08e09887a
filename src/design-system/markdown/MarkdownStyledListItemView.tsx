/*
 * Draws a numbered list item as a row: a round badge in the primary colour that holds the marker,
 * then the item's text through MarkdownTextView. Colours and gaps come from the theme, and props
 * that the row doesn't use itself go on to the text.
 */
import { View } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';
import { MarkdownTextView, type MarkdownTextViewProps } from './MarkdownTextView';

export interface MarkdownStyledListItemViewProps extends MarkdownTextViewProps {
  /** Stands in the badge before the text. */
  marker: string;
}

/**
 * A radius of 20 is more than half of either side, so the square badge becomes a full circle.
 */
const badge = createViewStyle({
  width: 20,
  height: 20,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
});
const medium = createTextStyle({ fontWeight: '500' });

/** An item of a numbered list. */
export function MarkdownStyledListItemView({ marker, style, ...textProps }: MarkdownStyledListItemViewProps) {
  // `style` is taken out of the props to be joined with `shrinking`, while a `variant` among the
  // rest replaces bodyMedium.
  const { tokens, spacing } = useTheme();
  return (
    <HStack spacing={spacing(1)} alignItems="center" style={{ marginTop: spacing(1) }}>
      <View style={[badge, { backgroundColor: tokens['md.sys.color.primary'] }]}>
        <Typography style={[medium, { color: tokens['md.sys.color.on-primary'] }]}>{marker}</Typography>
      </View>
      <MarkdownTextView variant="bodyMedium" style={[shrinking, style]} {...textProps} />
    </HStack>
  );
}
MarkdownStyledListItemView.displayName = 'MarkdownStyledListItemView';
