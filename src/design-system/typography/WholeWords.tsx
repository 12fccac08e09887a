/*
 * Shrinks a text until its longest word fits the room that layout gives it. The first drawing has
 * the usual size; each layout then may lead to a measurement, a new size in the state and another
 * layout. This comes to rest because `fitWord` returns the very object it was given when nothing
 * has to change, and React then skips the update.
 */
import { type ComponentProps, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, type TextStyle } from 'react-native';
import { deviceInformation } from '@/platform/deviceInformation';
import { measureWidth } from '@/platform/measureWidth';
import { withinParent } from '../utilities/shrinking';
import { fitWord, type WordFit } from './longWord';

interface WholeWordsProps extends ComponentProps<typeof Text> {
  longWord: string;
}

/** Of the letters on a phone that has them in the usual size. */
const SMALLEST = 0.8;

/**
 * The more specific padding wins: `padding` 8 with `paddingLeft` 4 gives 4 and 8.
 */
function sidePadding({ padding = 0, paddingHorizontal = padding, ...sides }: TextStyle) {
  const { paddingLeft = paddingHorizontal, paddingRight = paddingHorizontal } = sides;
  return [Number(paddingLeft), Number(paddingRight)] as const;
}

/** A text whose letters are as small as its longest word needs, or else that would go on in the next line. */
export function WholeWords({
  longWord,
  maxFontSizeMultiplier,
  style,
  onLayout,
  ...textProps
}: WholeWordsProps) {
  const [fit, setFit] = useState<WordFit>({ room: 0, size: 1 });
  const font = StyleSheet.flatten(style) ?? {};
  const { fontSize = 14, lineHeight } = font;
  const [left, right] = sidePadding(font);
  const { fontScale } = deviceInformation;
  // A multiplier of 0 or null sets no limit.
  const growth = Math.min(fontScale, maxFontSizeMultiplier || fontScale);
  const adapt = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width: outerWidth, height } = nativeEvent.layout;
    const room = outerWidth - left - right;
    // Less than two lines high means that no word was broken. Smaller letters are checked all the
    // same, as they may have room to grow again.
    const hasOneLine = height < 2 * fontSize * growth;
    if (hasOneLine && fit.size === 1) return;
    // Takes the full font scale out of the measured width and puts the limited one in: at scale 2
    // with a limit of 1.5, 200 becomes 150.
    const width = (measureWidth(longWord, font) * growth) / fontScale;
    // Enlarged letters may shrink further: at a growth of 1.6 down to 0.5 of their size.
    setFit((known) => fitWord(known, width, room, SMALLEST / growth));
  };
  const isSmaller = fit.size < 1;
  return (
    <Text
      {...textProps}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={[
        withinParent,
        style,
        isSmaller && { fontSize: fontSize * fit.size },
        isSmaller && lineHeight !== undefined && { lineHeight: lineHeight * fit.size },
      ]}
      onLayout={(event) => {
        onLayout?.(event);
        adapt(event);
      }}
    />
  );
}
