import type { ReactNode } from 'react';
import { Screen, type ScreenProps } from './Screen';

/** A page whose tall app bar shows more than a title, as that of a device or a group does. */
export const ScreenWithCustomAppBar = ({
  collapsedTitle,
  ...screenProps
}: ScreenProps & { collapsedTitle?: ReactNode }) => (
  <Screen variant="extraLarge" title={collapsedTitle} {...screenProps} />
);
