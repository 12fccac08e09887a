/*
 * Offers the types of switch and fills the configuration store for the chosen one. The type goes
 * there together with a suggested name and the first room, which the pages for naming and for the
 * room then show and change.
 */
import { type EnoceanSwitchType, enoceanSwitchTypes } from '@/catalogue/portTypes';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC, useTheme, VStack } from '@/design-system';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { CardListItem } from '@/ui/lists/CardListItem';
import { useEnoceanNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceStore, useEnoceanConfigurationStore, useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { Explanation } from './Explanation';

const { selection } = tk.enocean;
/**
 * The names are text keys, since t exists only inside a component. The type does three jobs in a
 * row: it is the key, picks the icon and comes back as the argument of choose.
 */
const rows = [
  { type: enoceanSwitchTypes.single, name: selection.single, testID: testIds.enocean.type.single },
  { type: enoceanSwitchTypes.double, name: selection.double, testID: testIds.enocean.type.double },
];

/** Which kind of switch somebody has. It gets a name and a room to start from. */
export const EnoceanSwitchSelectionScreen = observerFC('EnoceanSwitchSelectionScreen', () => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate } = useEnoceanNavigation();
  const { onSelectType } = useEnoceanConfigurationStore();
  const deviceStore = useDeviceStore();
  // Undefined while there is no group store, and also when the list of rooms is empty. The type
  // can be chosen even so, just without a room to start from.
  const firstRoom = useGroupStore()?.roomGroups[0];
  const choose = (type: EnoceanSwitchType) => {
    // Comes before navigate, because the naming page reads its name from the store. The suggestion
    // is the default name of the type in the user's language, passed through getUniqueName;
    // without a device store nothing is worked out and the name is undefined.
    onSelectType(type, deviceStore?.getUniqueName('', getLocalizedDeviceDefaultName(type, t)), firstRoom?.id);
    navigate('EnoceanNamingScreen');
  };
  return (
    <Screen title={t(selection.title)} variant="center-aligned" backButton="close" modal={isIOS}>
      <ScreenScrollView>
        <Explanation>{t(selection.description)}</Explanation>
        <VStack spacing={spacing(1)}>
          {rows.map(({ type, name, testID }) => (
            <CardListItem
              key={type}
              primary={t(name)}
              inactive
              secondary={t(selection.manufacturer)}
              leftDetail={<ListItemDeviceIcon inactive deviceType={type} />}
              testID={testID}
              data={type}
              onPress={choose}
            />
          ))}
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
});
