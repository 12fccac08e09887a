import { deviceInformation } from '@/platform/deviceInformation';
import { measureWidth } from '@/platform/measureWidth';
import type { Theme } from '../theme/Theme';
import type { TypographyProps } from '../typography/Typography';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { selectAndroidOrIOS } from '../utilities/platform';
import { smallTitleStyle } from './AppBarTitle';

/** Two lines of these fit into the small row. */
const smaller = selectAndroidOrIOS({ fontSize: 17, lineHeight: 22 }, { fontSize: 15, lineHeight: 20 });
const SMALLEST = 11;

/**
 * How a title is drawn that needs more than its usual room: nearer to the buttons, and if that isn't enough, in two
 * lines, with letters as small as its longest word needs.
 */
export function longTitle(
  title: string,
  theme: Theme,
  usualRoom: number,
  wholeRoom: number,
): TypographyProps | undefined {
  const font = { ...typographyStyleForVariant(theme, 'titleLarge'), ...smallTitleStyle };
  const width = measureWidth(title, font);
  if (width <= usualRoom) return undefined;
  if (width <= wholeRoom) return {};
  const widths = title.split(/[ -]/).map((word) => measureWidth(word, { ...font, ...smaller }));
  const share = (wholeRoom * deviceInformation.fontScale) / Math.max(...widths);
  const fontSize = Math.max(SMALLEST, Math.floor(smaller.fontSize * Math.min(1, share)));
  return { numberOfLines: 2, maxFontSizeMultiplier: 1, style: { ...smaller, fontSize } };
}
