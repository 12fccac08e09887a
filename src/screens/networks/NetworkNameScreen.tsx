import { observer } from 'mobx-react-lite';
import type { Network } from '@/network/networks/Network';
import { NamingScreen, type NamingScreenProps } from '@/ui/naming/NamingScreen';

interface NetworkNameScreenProps extends Omit<NamingScreenProps, 'input' | 'isTaken'> {
  network: Network | null;
}

/** The page on which a network gets its name, new or not. It is empty when there is none. */
export const NetworkNameScreen = observer(function NetworkNameScreen({
  network,
  ...screenProps
}: NetworkNameScreenProps) {
  if (!network) return null;
  return (
    <NamingScreen
      backButton="close"
      input={{ name: network.draft.uiName, onChangeName: (name) => network.draft.onChangeNetworkName(name) }}
      isTaken={!network.draft.uiHasUniqueName}
      {...screenProps}
    />
  );
});
