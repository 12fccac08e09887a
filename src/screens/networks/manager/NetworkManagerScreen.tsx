/*
 * Lays out the network manager: the list of networks, a button for adding one, a way to the
 * settings, and the sheet and dialog that open above them. The add button expands the sheet
 * through a ref, and the sheet reports back whether it is open. The dialog needs no such wiring,
 * as it follows the selection in the network store. While either is open, the page beneath is
 * marked as covered.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AppBarButtonContainer,
  AppBarIconButton,
  type BottomSheetControls,
  CoveredView,
  isAndroid,
  isIOS,
} from '@/design-system';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { SingleLineLogo } from '@/ui/pictures/Logo';
import { Screen } from '@/ui/screen/Screen';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { ButtonFabCompat } from '../../home/ButtonFabCompat';
import { NetworkOptionsViewController } from '../NetworkOptionsViewController';
import { NetworkDialogViewController } from './NetworkDialogViewController';
import { NetworkManagerViewController } from './NetworkManagerViewController';

/** Every network that the phone knows, and the ways to further ones. */
export const NetworkManagerScreen = observer(function NetworkManagerScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // Read during render, so that the observer draws the page anew when a row is pressed or the
  // dialog closes.
  const { uiOverviewSelection } = useNetworkStore();
  // Stays null until the sheet is mounted; a press before that does nothing.
  const sheet = useRef<BottomSheetControls>(null);
  // Follows the sheet through onOpenChange and isn't set by the add button, so it is also right
  // after the user drags the sheet shut.
  const [isAdding, setAdding] = useState(false);
  const label = t(tk.home.fab_button.network);
  // Shared by both forms of the add button. iOS has it as an icon in the app bar, Android as a
  // floating button over the page, so only one of them carries the test id at a time.
  const add = { testID: testIds.network.addButton, onPress: () => sheet.current?.expand() };
  return (
    <>
      {/* Its app bar would lie above the dialog and the sheet. */}
      <CoveredView isCovered={isAdding || uiOverviewSelection !== null}>
        <Screen
          title=""
          variant="center-aligned"
          TitleComponent={SingleLineLogo}
          backButton="none"
          headerRight={
            <AppBarButtonContainer>
              {isIOS ? <AppBarIconButton icon="ui/add" aria-label={label} {...add} /> : null}
              <AppBarIconButton
                icon="ui/settings"
                aria-label={t(tk.home.tabs_title.settings)}
                onPress={() => navigate('RootSettingsScreen')}
              />
            </AppBarButtonContainer>
          }
          ScreenOverlayContent={
            isAndroid ? <ButtonFabCompat iconKind="ui/add" label={label} {...add} /> : null
          }
        >
          <NetworkManagerViewController />
        </Screen>
      </CoveredView>
      <NetworkOptionsViewController ref={sheet} onOpenChange={setAdding} />
      <NetworkDialogViewController />
    </>
  );
});
