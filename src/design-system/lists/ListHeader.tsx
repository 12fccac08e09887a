/*
 * Lays out a heading and an optional detail at opposite ends of a row that is at least 40 high.
 * `style` goes to the row, while the remaining props go to the `Typography`, spread last so that a
 * caller can replace the variant, the role or the limit of two lines.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Typography, type TypographyProps } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';

export interface ListHeaderProps extends Omit<TypographyProps, 'style'> {
  rightDetail?: ReactNode;
  /** Of the row that holds the title. */
  style?: StyleProp<ViewStyle>;
}

const rowHeight = createViewStyle({ minHeight: 40 });

/** The title of a group of rows. */
export function ListHeader({ rightDetail, style, ...titleProps }: ListHeaderProps) {
  return (
    <HStack
      spacing={8}
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal={16}
      style={[rowHeight, style]}
    >
      <Typography variant="titleSmall" role="heading" numberOfLines={2} style={shrinking} {...titleProps} />
      {rightDetail}
    </HStack>
  );
}
