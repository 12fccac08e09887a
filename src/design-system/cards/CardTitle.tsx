import { Paragraph, type ParagraphProps } from '../buttons/Paragraph';

/** A title and a description, each on one line unless told otherwise. */
export const CardTitle = ({ titleProps, descriptionProps, ...paragraphProps }: ParagraphProps) => (
  <Paragraph
    titleProps={{ numberOfLines: 1, ...titleProps }}
    descriptionProps={{ numberOfLines: 1, ...descriptionProps }}
    {...paragraphProps}
  />
);
CardTitle.displayName = 'CardTitle';
