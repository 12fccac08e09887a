import type { ComponentType, FunctionComponent } from 'react';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/ThemeContext';

type Defaulted<Props, Defaults> = Omit<Props, keyof Defaults> &
  Partial<Pick<Props, Extract<keyof Defaults, keyof Props>>>;

/** The component with other defaults. A prop that the caller gives replaces the default whole, styles too. */
export function withDefaultProps<Props extends object, const Defaults extends Partial<Props>>(
  Component: ComponentType<Props>,
  defaults: Defaults,
): FunctionComponent<Defaulted<Props, Defaults>> {
  return (props) => <Component {...({ ...defaults, ...props } as unknown as Props)} />;
}

/** The same, with defaults that follow the theme. */
export function withDefaultThemedProps<Props extends object, const Defaults extends Partial<Props>>(
  Component: ComponentType<Props>,
  defaultsOfTheme: (theme: Theme) => Defaults,
): FunctionComponent<Defaulted<Props, Defaults>> {
  return (props) => <Component {...({ ...defaultsOfTheme(useTheme()), ...props } as unknown as Props)} />;
}
