import { useMemo } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { Screen } from '@/ui/screen/Screen';
import { HelpListView } from './HelpListView';
import { firstHelp, help } from './help';

/** The user manual. */
export function HelpScreen() {
  const { t } = useTranslation();
  const manual = useMemo(() => ({ helpData: help(t), firstHelp: firstHelp(t) }), [t]);
  return (
    <Screen title={t(tk.help.title)} variant="center-aligned" modal={isIOS}>
      <HelpListView {...manual} />
    </Screen>
  );
}
