/*
 * Draws the head of an account page: a round icon, the name or address under it and, if asked for,
 * a divider after it. The name decides the layout: with one, the address moves to a second,
 * quieter line; without one, the address takes the main line and can carry a tick. The cloud's URL
 * comes from the environment rather than from the caller.
 */
import type { ComponentProps } from 'react';
import { defaultCloudBaseUrl } from '@/core/environment/computeEnv';
import {
  CompatIcon,
  Divider,
  HStack,
  type IconKind,
  observerFC,
  shrinking,
  Typography,
  useDrawnColors,
  useTheme,
  VStack,
  withDefaultThemedProps,
} from '@/design-system';
import { useEnv } from '../stores/storeHooks';
import { CircleIcon } from './CircleIcon';

/**
 * Defaults that follow the theme. The symbol has its own colour here, so CircleIcon doesn't fall
 * back to the one it derives from the background.
 */
export const AccountIcon = withDefaultThemedProps(CircleIcon, ({ tokens, spacing }) => ({
  size: spacing(6),
  icon: 'ui/circledUser-filled',
  backgroundColor: tokens['md.sys.color.tertiary-container'],
  iconColor: tokens['md.sys.color.on-tertiary-container'],
}));
AccountIcon.displayName = 'AccountIcon';

interface AccountHeaderProps extends ComponentProps<typeof VStack> {
  /** Stands above the address. */
  name?: string;
  /**
   * The tick stands only beside an address without a name: with `name` set, `verified` changes
   * nothing.
   */
  email: string;
  /** Ticks the address. */
  verified?: boolean;
  /**
   * Without it, no `icon` prop is handed on, which leaves the default of AccountIcon in force.
   */
  icon?: IconKind;
  /** Parts the account from what follows. */
  withDivider?: boolean;
}

/** Whose account in the cloud a page is about. */
export const AccountHeader = observerFC<AccountHeaderProps>(
  'AccountHeader',
  ({ name, email, verified = false, icon, withDivider = false, style, ...columnProps }) => {
    const { tokens, spacing } = useTheme();
    const { 'md.sys.color.secondary': tickColor } = useDrawnColors();
    // Written under the account only if it differs from the default URL.
    const { cloudBaseUrl } = useEnv();
    return (
      <>
        <VStack
          alignItems="center"
          spacing={spacing(3)}
          style={[withDivider && { paddingTop: spacing(2), paddingBottom: spacing(3) }, style]}
          {...columnProps}
        >
          <AccountIcon {...(icon && { icon })} />
          {name ? (
            <VStack alignItems="center">
              <Typography variant="bodyLarge" align="center">
                {name}
              </Typography>
              <Typography textColor="secondary" align="center">
                {email}
              </Typography>
            </VStack>
          ) : (
            <HStack alignItems="center" spacing={spacing(1)}>
              <Typography variant="bodyLarge" align="center" style={shrinking}>
                {email}
              </Typography>
              {verified ? <CompatIcon kind="ui/done" color={tickColor} /> : null}
            </HStack>
          )}
          {cloudBaseUrl === defaultCloudBaseUrl ? null : (
            <Typography textColor="secondary" align="center">
              {cloudBaseUrl}
            </Typography>
          )}
        </VStack>
        {withDivider ? <Divider style={{ backgroundColor: tokens['md.sys.color.surface-variant'] }} /> : null}
      </>
    );
  },
);
