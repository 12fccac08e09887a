import { type ComponentRef, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { leadTo } from '@/platform/screenReader';
import { Typography, type TypographyProps } from '../typography/Typography';
import { useAnnouncement } from './useAnnouncement';

interface NewsTitleProps extends Omit<TypographyProps, 'children'> {
  title: string;
  /** What follows the title. It is said with it. */
  info?: string;
}

/** The heading of what takes the place of a page's content, such as how something ended. */
export function NewsTitle({ title, info, ...textProps }: NewsTitleProps) {
  const heading = useRef<ComponentRef<typeof Text>>(null);
  useAnnouncement([title, info].filter(Boolean).join('\n'));
  useEffect(() => {
    if (title && heading.current) leadTo(heading.current);
  }, [title]);
  return (
    <Typography variant="headlineSmall" role="heading" align="center" {...textProps} ref={heading}>
      {title}
    </Typography>
  );
}
