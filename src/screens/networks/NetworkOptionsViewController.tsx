/*
 * Offers three ways to add a network from a bottom sheet: create one, import a file, or scan a
 * code. Each row first brings the network store into the state that the next page reads, and then
 * opens that page within the root settings. The rows share one component that hands its press to
 * the admin permission hook, so it is the hook that starts a row's work and not the tap itself.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  type BottomSheet,
  type IconKind,
  isIOS,
  MaterialListContainer,
  MaterialListItem,
  useTheme,
} from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { LeadingIcon } from '@/ui/lists/CardListItemIcon';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { DynamicHeightBottomSheet } from './DynamicHeightBottomSheet';
import { pickNetworkFile } from './pickNetworkFile';

/** The ways to a network that the phone doesn't have yet. Its owner opens the sheet. */
export const NetworkOptionsViewController = observer(function NetworkOptionsViewController(
  sheetProps: Pick<ComponentProps<typeof BottomSheet>, 'ref' | 'onOpenChange'>,
) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate } = useRootNavigation();
  const networkStore = useNetworkStore();
  const { create, import: file, scan } = tk.network_manager.options;
  return (
    <DynamicHeightBottomSheet aria-label={t(tk.home.fab_button.network)} {...sheetProps}>
      <MaterialListContainer style={isIOS && { paddingBottom: spacing(2) }}>
        <Option
          icon="ui/add"
          texts={create}
          testID={testIds.network.create.option}
          onPress={async () => {
            // The naming page reads newNetwork from the store and stays empty while there is none,
            // so the wait comes before the navigation. If the call rejects, no page opens.
            await networkStore.onPressCreateNetwork();
            navigate('RootSettingsScreen', { screen: 'NetworkNamingScreen' });
          }}
        />
        <Option
          icon="ui/download"
          texts={file}
          testID={testIds.network.import.option}
          onPress={async () => {
            // Without a truthy answer from the picker there is no import to follow, and no page
            // opens.
            if (await pickNetworkFile(networkStore)) {
              navigate('RootSettingsScreen', { screen: 'NetworkImportLoadingScreen' });
            }
          }}
        />
        <Option
          icon="modules/qr"
          texts={scan}
          testID={testIds.network.scan.option}
          onPress={() => {
            // The store keeps this status between scans, and the page after the scanner shows it.
            // An 'error' or 'success' from an earlier code would otherwise appear there for the
            // new one.
            networkStore.imports.setDownloadStatus({ type: 'idle' });
            navigate('RootSettingsScreen', { screen: 'QRImportScreen' });
          }}
        />
      </MaterialListContainer>
    </DynamicHeightBottomSheet>
  );
});

interface OptionProps {
  icon: IconKind;
  texts: { title: TextKey; description: TextKey };
  testID: string;
  onPress: () => void;
}

function Option({ icon, texts, testID, onPress }: OptionProps) {
  const { t } = useTranslation();
  // The row calls this with no arguments, so the touch event isn't handed on.
  const press = useWithAdminPermissionsCallback(onPress);
  return (
    <MaterialListItem
      leftDetail={<LeadingIcon kind={icon} />}
      primary={t(texts.title)}
      secondary={t(texts.description)}
      testID={testID}
      onPress={() => press()}
    />
  );
}
