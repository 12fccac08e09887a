/*
 * Asks for the name of a schedule, and writes each change straight into the naming part of the
 * shared edit. A taken name brings up a warning, while a separate check of validity decides
 * whether the user can go on.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { NamingScreen } from '@/ui/naming/NamingScreen';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { nextButton } from './nextButton';
import { useScheduleEdit } from './ScheduleEditContext';

export const ScheduleNamingScreen = observer(function ScheduleNamingScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootScheduleNavigation();
  const { naming } = useScheduleEdit();
  return (
    <NamingScreen
      input={{
        name: naming.name,
        onChangeName: naming.setName,
        placeholder: t(tk.schedule.name_placeholder),
        testID: testIds.schedule.creation.name,
      }}
      isTaken={!naming.hasUniqueName}
      takenText={t(tk.schedule.unique_warning_label)}
      confirm={{
        ...nextButton(t),
        disabled: !naming.hasValidName,
        // Needs no saving step, because the edit already holds the name when the next page opens.
        onPress: () => navigate('ScheduleTargetSelectionScreen'),
      }}
    />
  );
});
