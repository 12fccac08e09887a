/*
 * Stacks an optional title above a secondary-coloured text, and passes the remaining props to the
 * stack. An empty or absent title takes no room, whereas the text element is rendered in either
 * case.
 */
import { Typography, type TypographyProps } from '../typography/Typography';
import { type StackProps, VStack } from '../utilities/Stack';

export interface ParagraphProps extends Omit<StackProps, 'children'> {
  title?: string;
  text?: string;
  titleProps?: TypographyProps;
  descriptionProps?: TypographyProps;
  centered?: boolean;
}

/** A description, perhaps under a heading. */
export function Paragraph({
  title,
  text,
  titleProps,
  descriptionProps,
  centered = false,
  ...stackProps
}: ParagraphProps) {
  // Comes before `titleProps` and `descriptionProps` in the elements below, so either can set
  // another alignment for its own text.
  const align = centered ? 'center' : 'auto';
  return (
    <VStack spacing={2} {...stackProps}>
      {title ? (
        <Typography variant="titleMedium" align={align} {...titleProps}>
          {title}
        </Typography>
      ) : null}
      <Typography variant="bodyMedium" textColor="secondary" align={align} {...descriptionProps}>
        {text}
      </Typography>
    </VStack>
  );
}
Paragraph.displayName = 'Paragraph';
