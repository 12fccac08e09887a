/*
 * Lays out a message box as a column: an optional icon, a paragraph with title and description,
 * and a row for up to two actions. One foreground colour tints the icon and both texts, while the
 * actions bring their own colours. ErrorBox and InfoBox fill in the icon and the colours from the
 * theme.
 */
import type { ReactNode } from 'react';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { Paragraph } from '../buttons/Paragraph';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { useTheme } from '../theme/ThemeContext';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack, type StackProps, VStack } from '../utilities/Stack';

export interface BoxProps extends Omit<StackProps, 'children' | 'variant'> {
  showIcon?: boolean;
  detailIcon: IconKind;
  title?: string;
  description?: string;
  centered?: boolean;
  /** Whether screen readers say it as soon as it is there. */
  isAnnounced?: boolean;
  /** Up to two actions at the end, as a rule buttons. */
  action1?: ReactNode;
  action2?: ReactNode;
  /**
   * Both colours are required because the box has no defaults for them; a preset or the caller
   * must supply a pair that reads well together.
   */
  backgroundColor: string;
  forgroundColor: string;
}

const titleSpace = createTextStyle({ marginBottom: selectAndroidOrIOS(0, 6) });
const fullWidth = createViewStyle({ width: '100%' });
const actions = createViewStyle({ width: '100%', flexWrap: 'wrap' });

/** A tinted box that tells something, perhaps with actions. */
export function Box({
  showIcon = true,
  detailIcon,
  title,
  description,
  centered = false,
  isAnnounced = false,
  action1,
  action2,
  backgroundColor,
  forgroundColor,
  style,
  ...stackProps
}: BoxProps) {
  const { tokens, spacing } = useTheme();
  // Missing parts are dropped before joining, so a title alone is passed on without a trailing
  // line break. The hook is called on every render and gets false when nothing should be
  // announced.
  useAnnouncement(isAnnounced && [title, description].filter(Boolean).join('\n'));
  // Decides both the bottom padding and whether the row exists, so a box without actions has no
  // empty row with its top margin. With actions, the bottom padding drops from spacing(2) to
  // spacing(1).
  const hasActions = Boolean(action1 || action2);
  const look = {
    backgroundColor,
    borderRadius: tokens['md.sys.shape.corner.medium'],
    padding: spacing(2),
    paddingBottom: spacing(hasActions ? 1 : 2),
  };
  const color = { color: forgroundColor };
  return (
    <VStack alignItems={centered ? 'center' : 'flex-start'} style={[look, style]} {...stackProps}>
      {showIcon ? <CompatIcon kind={detailIcon} color={forgroundColor} /> : null}
      <Paragraph
        title={title}
        text={description}
        centered={centered}
        titleProps={{ numberOfLines: 2, style: [color, titleSpace] }}
        descriptionProps={{ style: color }}
        style={[fullWidth, showIcon && { marginTop: spacing(1) }]}
      />
      {hasActions ? (
        <HStack spacing={spacing(2)} justifyContent="flex-end" style={[actions, { marginTop: spacing(2) }]}>
          {action1}
          {action2}
        </HStack>
      ) : null}
    </VStack>
  );
}
Box.displayName = 'Box';
