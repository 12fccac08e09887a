/*
 * Edits the name that the configuration store holds for the new switch, then leads on to the
 * choice of a room. The page keeps no copy: the field, the warning about a taken name and the
 * change handler all work on the store's naming object.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { NamingScreen } from '@/ui/naming/NamingScreen';
import { useEnoceanNavigation } from '@/ui/navigation/useRootNavigation';
import { useEnoceanConfigurationStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** Names the switch. It has a name already that nobody has to change. */
export const EnoceanNamingScreen = observerFC('EnoceanNamingScreen', () => {
  const { t } = useTranslation();
  const { navigate } = useEnoceanNavigation();
  // naming.setName is handed on as a bare function below, so it has to work without naming as its
  // "this".
  const { naming } = useEnoceanConfigurationStore();
  return (
    <NamingScreen
      input={{
        name: naming.name,
        onChangeName: naming.setName,
        placeholder: t(tk.enocean.naming.placeholder),
        testID: testIds.enocean.naming.name,
        // Whoever just types replaces the suggestion.
        selectTextOnFocus: true,
      }}
      isTaken={!naming.hasUniqueName}
      takenText={t(tk.provisioning.v3.naming.unique_warning_label)}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.enocean.naming.next,
        onPress: () => navigate('EnoceanRoomSelectionScreen'),
      }}
    />
  );
});
