import { useRoute } from '@react-navigation/native';
import { useTranslation } from '@/core/translation/translations';
import { ComingNote } from '@/ui/navigation/ComingPage';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { homeTabs } from './homeTabs';
import { TabScreen } from './TabScreen';

/** Stands in for a tab that the app has no code for yet. */
export function ComingTab() {
  const { t } = useTranslation();
  const { name } = useRoute();
  const tab = homeTabs.find((candidate) => candidate.name === name);
  return (
    <TabScreen title={tab && t(tab.label)}>
      <ScreenScrollView>
        <ComingNote />
      </ScreenScrollView>
    </TabScreen>
  );
}
