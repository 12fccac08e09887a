import { useMemo, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, ListHeader } from '@/design-system';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useStores } from '@/ui/stores/StoreContext';
import { testIds } from '@/ui/testIds';
import { HelpListItemViewController } from './HelpListItemViewController';
import { HelpViewController } from './HelpViewController';
import { help as manual } from './help';

/** A page of the manual, and the way to those that it names. */
export function HelpDetailScreen() {
  const { t } = useTranslation();
  const { helpStore } = useStores();
  // Another page may be opened above this one.
  const [help] = useState(helpStore.helpSelected);
  const related = useMemo(
    () =>
      manual(t)
        .flatMap(({ data }) => data)
        .filter(({ title }) => title !== help?.title && help?.helpText.includes(`**${title}**`)),
    [t, help],
  );
  if (!help) return null;
  return (
    <Screen
      title={help.title || t(tk.help.title)}
      variant="center-aligned"
      modal={isIOS}
      testID={testIds.help.detailScreen.screen}
    >
      <ScreenScrollView testID={testIds.help.detailScreen.scrollview}>
        <HelpViewController help={help} />
        {related.length > 0 ? (
          <>
            <ListHeader>{t(tk.help.related_title)}</ListHeader>
            <SettingsSection>
              {related.map((page) => (
                <HelpListItemViewController key={page.title} item={page} testID={testIds.help.related} />
              ))}
            </SettingsSection>
          </>
        ) : null}
      </ScreenScrollView>
    </Screen>
  );
}
