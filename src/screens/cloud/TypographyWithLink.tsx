import type { ComponentProps } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { shrinking, Typography, useDrawnColors } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';

/** Words to press within a text. */
export function LinkText({ style, ...textProps }: ComponentProps<typeof Typography>) {
  const tokens = useDrawnColors();
  return <Typography role="link" style={[{ color: tokens['md.sys.color.primary'] }, style]} {...textProps} />;
}

interface TypographyWithLinkProps {
  /** The words between `<l>` and `</l>` are the link. */
  translationKey: TextKey;
  onPress: () => void;
  /** For the words around the link. */
  onPressText?: () => void;
}

const LINK = /<l>(.*)<\/l>/s;

export function TypographyWithLink({ translationKey, onPress, onPressText }: TypographyWithLinkProps) {
  const { t } = useTranslation();
  const [before, link, after] = t(translationKey).split(LINK);
  return (
    <Typography variant="bodyLarge" style={shrinking} onPress={onPressText}>
      {before}
      <LinkText variant="bodyLarge" onPress={onPress}>
        {link}
      </LinkText>
      {after}
    </Typography>
  );
}

/** The text as a screen reader says it. */
export const withoutLink = (text: string): string => text.replace(LINK, '$1');
