/*
 * Draws a text in the styles of the theme and chooses how it is laid out. A text nested in another
 * without a variant of its own adds no more than a colour, so the font around it carries through.
 * A plain string that stands alone and may take several lines is searched for a word too long for
 * its room, and `WholeWords` draws it if there is one. Other children get a context that tells the
 * texts among them that they are nested.
 */
import { type ComponentProps, createContext, type ReactNode, useContext } from 'react';
import { Text, type TextStyle } from 'react-native';
import { deviceInformation } from '@/platform/deviceInformation';
import { useTheme } from '../theme/ThemeContext';
import { longWordOf } from './longWord';
import { type TextColorRole, textColors } from './textColors';
import type { TypeScaleName } from './typeScale';
import { typographyStyleForVariant } from './typographyStyleForVariant';
import { WholeWords } from './WholeWords';

export interface TypographyProps extends ComponentProps<typeof Text> {
  /** "bodyMedium" unless the text stands inside another, whose style it then takes on. */
  variant?: TypeScaleName;
  textColor?: TextColorRole;
  align?: TextStyle['textAlign'];
  /** Keeps the last word of a paragraph from standing on a line of its own. */
  preventWrapSingleWord?: boolean;
  /** Takes the font's own line height, for texts that are centred in a control. */
  ignoreLineHeight?: boolean;
}

const InsideText = createContext(false);

export function Typography({
  variant,
  textColor,
  align,
  preventWrapSingleWord = false,
  ignoreLineHeight = false,
  style,
  children,
  ...textProps
}: TypographyProps) {
  const theme = useTheme();
  const isInside = useContext(InsideText);
  const inherits = isInside && !variant;
  // For a text that inherits, `align` and `ignoreLineHeight` have no effect.
  const ownStyle = inherits
    ? textColor && { color: textColors(theme)[textColor] }
    : typographyStyleForVariant(theme, variant ?? 'bodyMedium', align, textColor, !ignoreLineHeight);
  const text = preventWrapSingleWord ? bindLastWord(children) : children;
  const ownProps = { ...textProps, style: [ownStyle, style] };
  if (typeof text !== 'string') {
    return (
      <Text {...ownProps}>
        <InsideText value={true}>{text}</InsideText>
      </Text>
    );
  }
  const { fontScale } = deviceInformation;
  const longWord = isInside || textProps.numberOfLines === 1 ? undefined : longWordOf(text, fontScale);
  if (longWord === undefined) return <Text {...ownProps}>{text}</Text>;
  // A new word or font scale changes the key and so mounts the text anew: a size chosen for the
  // former word doesn't linger.
  return (
    <WholeWords key={`${longWord} ${fontScale}`} longWord={longWord} {...ownProps}>
      {text}
    </WholeWords>
  );
}

function bindLastWord(text: ReactNode): ReactNode {
  // Needs three words in a line: "Turn it off" keeps "it off" together, while "Turn off" stays as
  // it is. The "m" flag does this for each paragraph.
  return typeof text === 'string' ? text.replace(/(\S[^\S\n]+\S+)[^\S\n]+(\S+)$/gm, '$1\u00a0$2') : text;
}
