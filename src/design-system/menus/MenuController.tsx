import { useEffect } from 'react';
import { backButton } from '@/platform/backButton';
import { Backdrop } from '../overlays/Backdrop';
import { MenuContainer } from './MenuContainer';
import { useMenuContext } from './MenuContext';

/** Draws the open menu. A press beside it or the back button closes it. */
export function MenuController() {
  const { menu, setMenu } = useMenuContext();
  useEffect(() => {
    if (!menu) return;
    return backButton.add(() => {
      setMenu(undefined);
      return true;
    });
  }, [menu, setMenu]);
  return menu ? (
    <Backdrop withScrim={false} onBackdropPress={() => setMenu(undefined)}>
      <MenuContainer menu={menu} setMenu={setMenu} />
    </Backdrop>
  ) : null;
}
MenuController.displayName = 'MenuController';
