import { deviceInformation } from '@/platform/deviceInformation';
import { measureWidth } from '@/platform/measureWidth';
import type { Theme } from '../theme/Theme';
import type { TypographyProps } from '../typography/Typography';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { selectAndroidOrIOS } from '../utilities/platform';
import { smallTitleStyle, TITLE_GROWTH } from './AppBarTitle';

/** Two lines of these fit into the small row. */
const smaller = selectAndroidOrIOS({ fontSize: 17, lineHeight: 22 }, { fontSize: 15, lineHeight: 20 });
const SMALLEST = 11;
/** Letters that are larger than usual keep off the edges. */
const MARGIN = 12;

/**
 * How a title is drawn that needs more than its usual room: nearer to the buttons, then with letters that grow less
 * than those of other texts, and if that isn't enough, in two lines, with letters as small as its longest word needs.
 */
export function longTitle(
  title: string,
  theme: Theme,
  usualRoom: number,
  wholeRoom: number,
): TypographyProps | undefined {
  const font = { ...typographyStyleForVariant(theme, 'titleLarge'), ...smallTitleStyle };
  const { fontScale } = deviceInformation;
  const usualWidth = measureWidth(title, font) / fontScale;
  const width = usualWidth * Math.min(fontScale, TITLE_GROWTH);
  if (width <= usualRoom) return undefined;
  if (usualWidth <= wholeRoom) {
    const growth = Math.min(TITLE_GROWTH, (wholeRoom - MARGIN) / usualWidth);
    return { maxFontSizeMultiplier: Math.max(1, growth) };
  }
  const widths = title.split(/[ -]/).map((word) => measureWidth(word, { ...font, ...smaller }));
  const share = (wholeRoom * fontScale) / Math.max(...widths);
  const fontSize = Math.max(SMALLEST, Math.floor(smaller.fontSize * Math.min(1, share)));
  return { numberOfLines: 2, maxFontSizeMultiplier: 1, style: { ...smaller, fontSize } };
}
