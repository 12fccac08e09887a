/*
 * Sets a short text centred, in the secondary colour and with themed padding.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { createTextStyle, Typography, useTheme, VStack } from '@/design-system';

/**
 * Keeps the lines short on wide screens. The caller's style comes after it in the list and can
 * override the width.
 */
const narrow = createTextStyle({ maxWidth: 280 });

/** Explains what a page offers, below it. */
export function InfoParagraph({ style, children }: { style?: StyleProp<TextStyle>; children: string }) {
  const { spacing } = useTheme();
  return (
    <VStack alignItems="center" paddingHorizontal={spacing(2)} paddingVertical={spacing(1)}>
      <Typography align="center" textColor="secondary" preventWrapSingleWord style={[narrow, style]}>
        {children}
      </Typography>
    </VStack>
  );
}
