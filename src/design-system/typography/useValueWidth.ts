import { useWindowDimensions } from 'react-native';

/** For the box of a value, which keeps its width while the value changes. Large letters need more of it. */
export function useValueWidth(width: number): { width: number } {
  const { fontScale } = useWindowDimensions();
  return { width: width * Math.max(1, fontScale) };
}
