/*
 * Reports a successful import, and closes in the same way whether the user confirms or goes back.
 */
import compact from 'lodash/compact';
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { useLeftOutText } from './useLeftOutText';

/** Also names what nobody could read of the network. */
export const NetworkImportSuccessScreenView = observer(function NetworkImportSuccessScreenView({
  subtitle,
  onCloseScreen,
}: {
  /**
   * When this is undefined, the general success text takes its place.
   */
  subtitle?: string;
  onCloseScreen: () => void;
}) {
  const { t } = useTranslation();
  const leftOutText = useLeftOutText();
  // compact drops a part that is falsy, so the blank line appears only when there are two texts to
  // separate.
  const { success_description } = tk.network_import.import;
  return (
    <ScreenSuccessView
      title={t(tk.common.success)}
      subtitle={compact([subtitle ?? t(success_description), leftOutText()]).join('\n\n')}
      onPressSuccess={onCloseScreen}
      onBack={onCloseScreen}
    />
  );
});
