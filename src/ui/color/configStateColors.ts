/*
 * Maps the state of a configuration to a pair of theme colour roles. Something being configured
 * already looks as if it were done.
 */
import type { ColorRoleKey } from '@/design-system';

export type ConfigState = 'unconfigured' | 'configuring' | 'configured' | 'error';

interface StateColors {
  primary: ColorRoleKey;
  secondary: ColorRoleKey;
}

const done: StateColors = { primary: 'md.sys.color.primary', secondary: 'md.sys.color.on-primary' };

/**
 * A map answers undefined for an unknown string, where a plain object could hand out an inherited
 * property. The type check still demands all four states.
 */
const colors = new Map<string, StateColors>(
  Object.entries({
    unconfigured: { primary: 'md.sys.color.on-surface', secondary: 'md.sys.color.on-surface-variant' },
    configuring: done,
    configured: done,
    error: { primary: 'md.sys.color.error', secondary: 'md.sys.color.on-error' },
  } satisfies Record<ConfigState, StateColors>),
);

/** The theme's tokens for something in this state of its configuration. */
export const configStateColors = (state: ConfigState | (string & {})): StateColors | undefined =>
  colors.get(state);
