import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

interface LoadedLate<Name extends string> {
  /** Brings a module that exports the page's component under the name of the route. */
  load: () => Promise<{ readonly [Key in Name]: ComponentType }>;
}

/** For a flow's own stack, whose pages are loaded late themselves. */
interface Ready {
  component: ComponentType;
}

export interface PageForm {
  options?: NativeStackNavigationOptions;
  /** Pages with different ids can be open at once. */
  getId?: (page: { params?: object }) => string | undefined;
}

type Page<Name extends string> = PageForm & (LoadedLate<Name> | Ready);

/** The pages of a stack by their routes. */
export type Pages<Routes extends object> = {
  readonly [Name in keyof Routes & string]: Page<Name>;
};
