import { useMemo, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, isIOS, useTheme, VStack } from '@/design-system';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { getListItemPositions } from '@/ui/layout/rowLayout';
import { Placeholder } from '@/ui/results/Placeholder';
import { idKeyExtractor } from '@/ui/screen/idKeyExtractor';
import { renderSectionHeader } from '@/ui/screen/renderSectionHeader';
import { ScreenSectionList } from '@/ui/screen/ScreenSectionList';
import { testIds } from '@/ui/testIds';
import { FirstHelpCard } from './FirstHelpCard';
import { type FoundHelp, findHelp } from './findHelp';
import type { HelpEntry, HelpSection } from './HelpEntry';
import { HelpListItemViewController } from './HelpListItemViewController';

const besideCells = createViewStyle(isIOS ? { marginHorizontal: 16 } : {});

interface FoundSection {
  title?: string;
  data: readonly FoundHelp[];
}

interface HelpListViewProps {
  helpData: readonly HelpSection[];
  firstHelp: HelpEntry;
}

/** All pages of the manual, or those that know something about what was typed. */
export function HelpListView({ helpData, firstHelp }: HelpListViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const [question, setQuestion] = useState('');
  const isAsking = question.trim() !== '';
  const sections = useMemo((): FoundSection[] => {
    if (!isAsking)
      return helpData.map(({ title, data }) => ({ title, data: data.map((help) => ({ help })) }));
    const found = findHelp([firstHelp, ...helpData.flatMap(({ data }) => data)], question);
    return found.length > 0 ? [{ data: found }] : [];
  }, [helpData, firstHelp, isAsking, question]);
  const { placeholder, empty } = tk.help.search;
  return (
    <ScreenSectionList<FoundHelp, FoundSection>
      sections={sections}
      keyExtractor={idKeyExtractor}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      testID={testIds.help.scrollview}
      renderSectionHeader={renderSectionHeader}
      renderItem={({ item: { help, line }, index, section }) => (
        <HelpListItemViewController
          item={help}
          secondary={line}
          secondaryProps={line ? { numberOfLines: 2 } : undefined}
          style={besideCells}
          {...getListItemPositions(section.data, index)}
        />
      )}
      ListHeaderComponent={
        <VStack padding={spacing(2)} spacing={spacing(2)}>
          <SearchInput
            placeholder={t(placeholder)}
            value={question}
            onChangeText={setQuestion}
            testID={testIds.help.search}
          />
          {isAsking ? null : <FirstHelpCard help={firstHelp} />}
        </VStack>
      }
      ListEmptyComponent={<Placeholder disabled title={t(empty.title)} description={t(empty.description)} />}
    />
  );
}
