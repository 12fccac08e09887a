/*
 * Holds the open menu as state and shares it through two contexts, one with the record and one
 * with the setter alone. MenuController is drawn just where there is no NativeMenu.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { CoveredView } from '../overlays/CoveredView';
import { MenuContext, SetMenuContext } from './MenuContext';
import { MenuController } from './MenuController';
import type { MenuRecord } from './MenuRecord';
import { NativeMenu } from './nativeMenu';

/** Draws the menus that the views below open above everything else. */
export function MenuProvider({ children }: { children?: ReactNode }) {
  // A single record, so opening a menu replaces the one before. React keeps the setter the same
  // between renders, so SetMenuContext doesn't change.
  const [menu, setMenu] = useState<MenuRecord>();
  return (
    <SetMenuContext value={setMenu}>
      <MenuContext value={useMemo(() => ({ menu, setMenu }), [menu])}>
        <CoveredView isCovered={menu !== undefined}>{children}</CoveredView>
        {NativeMenu ? null : <MenuController />}
      </MenuContext>
    </SetMenuContext>
  );
}
MenuProvider.displayName = 'MenuProvider';
