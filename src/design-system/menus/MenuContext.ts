import { createContext, useContext } from 'react';
import type { MenuRecord } from './MenuRecord';

export interface MenuContextValue {
  /** The open menu. */
  menu?: MenuRecord;
  /** Opens a menu in place of any other, or closes the open one. */
  setMenu: (menu?: MenuRecord) => void;
}

export const MenuContext = createContext<MenuContextValue | undefined>(undefined);

/** The same function alone: whoever only opens or closes menus isn't drawn anew with each. */
export const SetMenuContext = createContext<MenuContextValue['setMenu']>(() => {});
export const useSetMenu = () => useContext(SetMenuContext);

export function useMenuContext(): MenuContextValue {
  const context = useContext(MenuContext);
  if (!context) throw new Error('useMenuContext must be used within a MenuContextProvider');
  return context;
}
