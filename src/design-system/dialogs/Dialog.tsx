/*
 * Lays out icon, title, scrolling text and actions from top to bottom on a raised surface. A part
 * without content is left out. The supporting text and the children share one scroll view, while
 * the title and the actions stay outside of it. Props that it doesn't use itself go on to the
 * surface and win over the defaults set here.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { Surface, type SurfaceProps } from '../surfaces/Surface';
import { useTheme } from '../theme/ThemeContext';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { Typography } from '../typography/Typography';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { VStack } from '../utilities/Stack';

export interface DialogProps
  extends Omit<SurfaceProps, 'elevation' | 'children'>,
    Partial<Pick<SurfaceProps, 'elevation'>> {
  icon?: IconKind;
  /**
   * Also names the dialog for screen readers.
   */
  title?: string;
  supportingText?: string;
  /** Scrolls together with the supporting text. */
  children?: ReactNode;
  /** Drawn below the part that scrolls. */
  actions?: ReactNode;
  /**
   * Colours only the icon; the actions choose their own colours.
   */
  isWarning?: boolean;
}

// Each layer around the text shrinks with the window, so that title and actions stay in view.
const fitting = createViewStyle({ flexShrink: 1, maxWidth: '100%' });
/**
 * On a window with less than 560 to give, flexShrink makes the surface lower than its content
 * wants, and the text scrolls instead.
 */
const size = createViewStyle({ minWidth: 280, maxWidth: 560, maxHeight: 560, flexShrink: 1 });
/**
 * A scroll view grows to fill its parent by default. With flexGrow 0 it is only as tall as its
 * text, and flexShrink lets it scroll once the room runs out.
 */
const scrolling = createViewStyle({ flexGrow: 0, flexShrink: 1 });
const inset = createTextStyle({ paddingHorizontal: 24 });
const centered = createTextStyle({ textAlign: 'center' });

export function Dialog({
  icon,
  title,
  supportingText,
  children,
  actions,
  isWarning = false,
  style,
  ...surfaceProps
}: DialogProps) {
  const { tokens, spacing } = useTheme();
  // Used unless the caller passes an elevation, which is spread later and replaces it.
  const elevation = useSharedValue(3);
  // Stands before the caller's style, which can therefore change the corners.
  const corners = {
    borderRadius: selectAndroidOrIOS(tokens['md.sys.shape.corner.extra-large'], 14),
  };
  return (
    <TouchableWithoutFeedback style={fitting}>
      <Surface
        elevation={elevation}
        disableShadow
        role="dialog"
        aria-label={title}
        style={[size, corners, style]}
        {...surfaceProps}
      >
        <VStack spacing={spacing(2)} justifyContent="center" paddingVertical={spacing(3)} style={fitting}>
          {icon ? (
            <CompatIcon
              kind={icon}
              color={tokens[isWarning ? 'md.sys.color.error' : 'md.sys.color.secondary']}
              style={[inset, centered]}
            />
          ) : null}
          {title ? (
            <Typography
              variant="headlineSmall"
              textColor="primary"
              role="heading"
              align={icon ? 'center' : 'auto'}
              android_hyphenationFrequency="full"
              style={inset}
            >
              {title}
            </Typography>
          ) : null}
          {supportingText || children ? (
            <ScrollView style={scrolling}>
              {supportingText ? (
                <Typography variant="bodyMedium" textColor="secondary" style={inset}>
                  {supportingText}
                </Typography>
              ) : null}
              {children}
            </ScrollView>
          ) : null}
          {actions}
        </VStack>
      </Surface>
    </TouchableWithoutFeedback>
  );
}
Dialog.displayName = 'Dialog';
