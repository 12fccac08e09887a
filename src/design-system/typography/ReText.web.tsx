import { useLayoutEffect, useState } from 'react';
import { Text } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { ReTextProps } from './ReText';

export type { ReTextProps } from './ReText';

/** A browser has one thread, so an ordinary text serves, which screen readers can find. */
export function ReText({ text, style, ...textProps }: ReTextProps) {
  const [shown, setShown] = useState('');
  useLayoutEffect(() => setShown(text.get()), [text]);
  useAnimatedReaction(
    () => text.get(),
    (current) => setShown(current),
  );
  return (
    <Text {...textProps} style={style}>
      {shown}
    </Text>
  );
}
