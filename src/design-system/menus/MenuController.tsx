import { useEffect } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { backButton } from '@/platform/backButton';
import { Backdrop } from '../overlays/Backdrop';
import { MenuContainer } from './MenuContainer';
import { useMenuContext } from './MenuContext';

/** Draws the open menu. A press beside it, the back button or a turn of the phone closes it. */
export function MenuController() {
  const { menu, setMenu } = useMenuContext();
  useEffect(() => {
    if (!menu) return;
    return backButton.add(() => {
      setMenu(undefined);
      return true;
    });
  }, [menu, setMenu]);
  const { width } = useSafeAreaFrame();
  // Its trigger has another place then. A keyboard leaves the width as it is.
  useEffect(() => setMenu(undefined), [width, setMenu]);
  return menu ? (
    <Backdrop withScrim={false} onBackdropPress={() => setMenu(undefined)}>
      <MenuContainer menu={menu} setMenu={setMenu} />
    </Backdrop>
  ) : null;
}
MenuController.displayName = 'MenuController';
