import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ComingPage } from './comingPages';

interface LoadedLate<Name extends string> {
  /** Brings a module that exports the page's component under the name of the route. */
  load: () => Promise<{ readonly [Key in Name]: ComponentType }>;
}

/** For a flow's own stack, whose pages are loaded late themselves. */
interface Ready {
  component: ComponentType;
}

type Page<Name extends string> = { options?: NativeStackNavigationOptions } & (Name extends ComingPage
  ? { load?: undefined; component?: undefined }
  : LoadedLate<Name> | Ready);

/** The pages of a stack by their routes. One that is still among the `comingPages` has no code to load. */
export type Pages<Routes extends object> = {
  readonly [Name in keyof Routes & string]: Page<Name>;
};
