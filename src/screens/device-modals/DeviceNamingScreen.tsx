/*
 * Lets a user rename a device in a text field whose text lives in device.draft, not in this
 * component. What is typed goes to the draft, which gives back the name to show and whether it is
 * unique. Confirming runs the draft's own save inside save, with goBack passed along as the second
 * argument.
 */
import { useState } from 'react';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { NamingScreen } from '@/ui/naming/NamingScreen';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useForget } from '@/ui/screen/useForget';
import { useSave } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';

export const DeviceNamingScreen = devicePage('DeviceNamingScreen', ({ device }) => {
  const { t } = useTranslation();
  const { goBack } = useRootNavigation();
  const { save } = useSave();
  // Until then the name is taken by the device itself.
  const [isEdited, setEdited] = useState(false);
  useForget(device.draft.uiReset);
  const { uiName, uiHasUniqueName } = device.draft;
  const { placeholder, unique_warning_label } = tk.provisioning.v3.naming;
  return (
    <NamingScreen
      input={{
        name: uiName,
        onChangeName: (name) => {
          // Lets the warning show from now on. A name that isn't unique disables confirm even
          // before this, since that check doesn't look at isEdited.
          setEdited(true);
          device.draft.onChangeDeviceName(name);
        },
        placeholder: t(placeholder, { deviceDefaultName: getLocalizedDeviceDefaultName(device.type, t) }),
      }}
      isTaken={isEdited && !uiHasUniqueName}
      takenText={t(unique_warning_label)}
      withCount
      confirm={{
        label: t(tk.device.naming_button_save),
        testID: testIds.device.actions.rename.confirm,
        ios: { label: t(tk.common.next), testID: testIds.header.next },
        disabled: !uiHasUniqueName || uiName.trim() === '',
        // Out of reach for a blank name: three spaces trim to '' and disable the button.
        onPress: () => void save(() => device.draft.onPressSave(), goBack),
      }}
    />
  );
});
