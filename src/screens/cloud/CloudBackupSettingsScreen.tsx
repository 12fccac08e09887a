/*
 * Lists the account's networks from the cloud store and, below them in the list's footer, the
 * phone's networks that the account lacks. Gaining focus fetches the networks if they aren't known
 * yet, and pulling the list down fetches them in any case. Both go through the same task, and the
 * rows follow the store as it changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { VStack } from '@/design-system';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useCloudStore, useEnv } from '@/ui/stores/storeHooks';
import { AccountListScreen } from './AccountScreen';
import { useLeaveWithoutLogin } from './finishedSteps';
import { NetworkListItemView } from './NetworkListItemView';
import { PhoneNetworkListItemView } from './PhoneNetworkListItemView';
import { useCloudTask } from './useCloudTask';

const texts = tk.cloud.backup_settings;

/** The networks of the account, and those of the phone that could join them. */
export const CloudBackupSettingsScreen = withSnackbar(
  observer(function CloudBackupSettingsScreen() {
    const { t } = useTranslation();
    const cloudStore = useCloudStore();
    // With this flag off, phoneNetworks is empty and the footer has no rows.
    const { cloudNetwork: canUpload } = useEnv().featureFlags;
    const { run } = useCloudTask();
    const phoneNetworks = canUpload ? cloudStore.missingNetworks : [];
    useLeaveWithoutLogin();
    // Unknown differs from none: an empty list gets its "no networks" picture only once this is
    // true, so that a failed or unfinished fetch isn't taken for an empty account.
    const { areNetworksKnown } = cloudStore;
    // The cloud may have been out of reach when the app started.
    useFocusEffect(
      useCallback(() => {
        // A focused page runs this again whenever a dependency changes. Once the networks are
        // known, that run fetches nothing. The function run has to stay the same between renders:
        // a new one each time would start another fetch after each render while the networks are
        // unknown.
        if (!areNetworksKnown) run(cloudStore.fetchNetworks());
      }, [areNetworksKnown, run, cloudStore]),
    );
    return (
      <AccountListScreen title={t(texts.title)}>
        <ScreenFlatCustomList
          data={cloudStore.networkList}
          keyExtractor={({ cloudNetworkId }) => cloudNetworkId}
          renderItem={({ item }) => <NetworkListItemView network={item} />}
          refreshControl={
            <RefreshControl
              refreshing={cloudStore.isFetchingNetworks}
              onRefresh={() => run(cloudStore.fetchNetworks())}
            />
          }
          ListEmptyComponent={
            areNetworksKnown ? (
              <ImagePlaceholder
                image={illustrations.networkcloud}
                title={t(texts.no_networks)}
                paddingBottom={16}
              />
            ) : undefined
          }
          ListFooterComponent={
            <VStack spacing={8} paddingTop={cloudStore.networkList.length > 0 ? 8 : 0}>
              {phoneNetworks.map((network) => (
                <PhoneNetworkListItemView key={network.id} network={network} />
              ))}
            </VStack>
          }
        />
      </AccountListScreen>
    );
  }),
);
