import { deviceInformation } from '@/platform/deviceInformation';
import { measureWidth } from '@/platform/measureWidth';
import type { Theme } from '../theme/Theme';
import type { TypographyProps } from '../typography/Typography';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { selectAndroidOrIOS } from '../utilities/platform';
import { smallTitleStyle } from './AppBarTitle';

/** What a long title takes of the space on either side. */
const MARGIN = 8;
/** Two lines of these fit into the small row. */
const smaller = selectAndroidOrIOS({ fontSize: 17, lineHeight: 22 }, { fontSize: 15, lineHeight: 20 });
const SMALLEST = 11;

/** A title that is too long for one line takes two, in letters as small as its longest word needs. */
export function longTitle(title: string, room: number, theme: Theme): TypographyProps | undefined {
  const font = { ...typographyStyleForVariant(theme, 'titleLarge'), ...smallTitleStyle };
  const width = measureWidth(title, font);
  if (width <= room) return undefined;
  const wide = { marginHorizontal: -MARGIN };
  const wideRoom = room + 2 * MARGIN;
  if (width <= wideRoom) return { style: wide };
  const widths = title.split(/[ -]/).map((word) => measureWidth(word, { ...font, ...smaller }));
  const share = (wideRoom * deviceInformation.fontScale) / Math.max(...widths);
  const fontSize = Math.max(SMALLEST, Math.floor(smaller.fontSize * Math.min(1, share)));
  return { numberOfLines: 2, maxFontSizeMultiplier: 1, style: { ...smaller, ...wide, fontSize } };
}
