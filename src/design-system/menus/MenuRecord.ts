import type { ComponentProps } from 'react';
import type { MenuItem } from './MenuItem';

/** Further fields go to the item that is drawn. */
export interface MenuAction extends Omit<ComponentProps<typeof MenuItem>, 'id' | 'children'> {
  /** Reported when the action is chosen, the title when there is none. */
  id?: string;
  title: string;
  attributes?: { hidden?: boolean; disabled?: boolean; destructive?: boolean };
  /** The symbol that iPhones draw beside the title. */
  image?: string;
}

export const isShown = ({ attributes }: MenuAction): boolean => !attributes?.hidden;

export interface MenuEvent {
  nativeEvent: { event: string };
}

export interface TriggerLayout {
  x: number;
  /** From the lower end of the phone's status bar. */
  y: number;
  w: number;
  h: number;
}

/** An open menu. */
export interface MenuRecord {
  actions: readonly MenuAction[];
  onPressAction?: (event: MenuEvent) => void;
  menuTriggerLayout: TriggerLayout;
  menuContainerWidth: number;
  /** As wide as the trigger. */
  fullWidth: boolean;
}
