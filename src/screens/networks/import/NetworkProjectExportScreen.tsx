/*
 * Offers three ways on from a finished set-up: share the network, control it, or leave it. Sharing
 * keeps the navigation as it is, while the other two take the user off this page. The rows come
 * from one list and sit in a touch gate, which opens once useSettled says so.
 */
import { StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { IconKind } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { ResetActionNetworkManager } from '@/ui/navigation/resetActions';
import { TouchGate } from '@/ui/navigation/TouchGate';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettled } from '@/ui/navigation/useSettled';
import { useShareNetwork } from '@/ui/screen/useShareNetwork';
import { SettingsPage } from '@/ui/settings/SettingsPage';
import { useActiveNetwork, useAppStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

interface Way {
  icon: IconKind;
  texts: { headline: TextKey; description: TextKey };
  onPress: () => void;
}

/** The end of a set-up, and the ways on from there. */
export const NetworkProjectExportScreen = observer(function NetworkProjectExportScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  const appStore = useAppStore();
  const network = useActiveNetwork();
  const shareNetwork = useShareNetwork();
  const { title, share, control, leave } = tk.network_project.export;
  // Without an active network the share row does nothing. onPressShare is handed over without its
  // network, so it must work without a receiver.
  const ways: readonly Way[] = [
    { icon: 'ui/share', texts: share, onPress: () => network && void shareNetwork(network.onPressShare) },
    {
      icon: 'ui/exchange',
      texts: control,
      onPress: () => {
        appStore.onSelectMode('user');
        // This goes back to the first page of the present stack, with user mode already set.
        // Leaving, further down, dispatches a reset instead.
        dispatch(StackActions.popToTop());
      },
    },
    {
      icon: 'ui/logout',
      texts: leave,
      onPress: () => {
        // A lamp takes one phone at a time, and the home has its owners now.
        network?.link.disconnect();
        // The network manager opens even when there is no active network; only the disconnect is
        // skipped then. The link is let go first, while this page still has its network at hand.
        dispatch(ResetActionNetworkManager());
      },
    },
  ];
  return (
    // What leads here lies where two of the ways are.
    <TouchGate isOpen={useSettled(true)}>
      <SettingsPage
        title={t(title)}
        testID={testIds.network.networkExport.container}
        variant="center-aligned"
        groups={[
          {
            rows: ways.map(({ icon, texts, onPress }) => ({
              icon,
              title: t(texts.headline),
              text: t(texts.description),
              textProps: { dynamicLineCount: true },
              onPress,
            })),
          },
        ]}
      />
    </TouchGate>
  );
});
