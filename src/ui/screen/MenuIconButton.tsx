/*
 * Draws an app bar button for a menu and lays an indicator dot over it on request. The button's
 * look and label are presets that callers can replace, because their props are spread last.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton, isIOS, useDrawnColors, useMenuContext } from '@/design-system';
import { testIds } from '../testIds';
import { OverlayIndicatorIcon } from './OverlayIndicatorIcon';

export type MenuIconButtonProps = Omit<ComponentProps<typeof AppBarIconButton>, 'icon' | 'aria-label'> & {
  /**
   * Leave it out to get the three dots: an explicit undefined would overwrite that preset.
   */
  icon?: ComponentProps<typeof AppBarIconButton>['icon'];
  /** Says with a dot that one of the entries matters now. */
  withIndicator?: boolean;
};

/** The three dots that open a page's menu. */
export const MenuIconButton = observer(function MenuIconButton({
  withIndicator = false,
  ...buttonProps
}: MenuIconButtonProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  // While the context holds a `menu`, the dot is hidden even if `withIndicator` is set. On iOS it
  // is never shown.
  const { menu } = useMenuContext();
  return (
    <OverlayIndicatorIcon isIndicatorShown={withIndicator && !menu && !isIOS} style={styles.dot}>
      <AppBarIconButton
        icon="ui/menuDots"
        aria-label={t(tk.common.more)}
        iconColor={tokens[isIOS ? 'md.sys.color.primary' : 'md.sys.color.on-surface-variant']}
        testID={testIds.button.menu}
        {...buttonProps}
      />
    </OverlayIndicatorIcon>
  );
});

/**
 * Overrides the corner offsets of -2 in OverlayIndicatorIcon, which moves the dot inwards from the
 * button's edge.
 */
const styles = StyleSheet.create({ dot: { right: 14, top: 12 } });
