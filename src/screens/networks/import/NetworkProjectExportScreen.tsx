import { StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { type IconKind, isIOS, MaterialListContainer, MaterialListItem } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { LeadingIcon } from '@/ui/lists/ListItemIcon';
import { ResetActionNetworkManager } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useShareNetwork } from '@/ui/screen/useShareNetwork';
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
  const ways: readonly Way[] = [
    { icon: 'ui/share', texts: share, onPress: () => network && void shareNetwork(network.onPressShare) },
    {
      icon: 'ui/exchange',
      texts: control,
      onPress: () => {
        appStore.onPressToggle();
        dispatch(StackActions.popToTop());
      },
    },
    { icon: 'ui/logout', texts: leave, onPress: () => dispatch(ResetActionNetworkManager()) },
  ];
  return (
    <Screen
      title={t(title)}
      testID={testIds.network.networkExport.container}
      variant="center-aligned"
      modal={isIOS}
    >
      <ScreenScrollView>
        <MaterialListContainer>
          {ways.map(({ icon, texts, onPress }) => (
            <MaterialListItem
              key={icon}
              leftDetail={<LeadingIcon kind={icon} />}
              primary={t(texts.headline)}
              secondary={t(texts.description)}
              secondaryProps={{ numberOfLines: 2 }}
              onPress={onPress}
            />
          ))}
        </MaterialListContainer>
      </ScreenScrollView>
    </Screen>
  );
});
