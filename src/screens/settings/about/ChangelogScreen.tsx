import { Fragment } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Divider, isIOS, MarkdownView, useTheme, VStack } from '@/design-system';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';
import { VersionListItemViewController } from './VersionListItemViewController';

const { changelog } = tk;

/** Those of the app's first generation are shown nowhere. */
const versions = [
  changelog.v2_1_6,
  changelog.v2_1_5,
  changelog.v2_1_4,
  changelog.v2_1_3,
  changelog.v2_1_2,
  changelog.v2_1_1,
  changelog.v2_1_0,
  changelog.v2_0_15,
  changelog.v2_0_14,
  changelog.v2_0_13,
  changelog.v2_0_12,
  changelog.v2_0_11,
  changelog.v2_0_10,
  changelog.v2_0_9,
  changelog.v2_0_8,
  changelog.v2_0_7,
  changelog.v2_0_6,
  changelog.v2_0_5,
  changelog.v2_0_4,
  changelog.v2_0_3,
  changelog.v2_0_2,
  changelog.v2_0_1,
  changelog.v2_0_0,
];

/** What each version has brought, the latest first. */
export function ChangelogScreen() {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { container, scrollview } = testIds.settings.changelog;
  return (
    <Screen title={t(changelog.title)} modal={isIOS} testID={container}>
      <ScreenScrollView>
        <VStack testID={scrollview} margin={spacing(2)} spacing={spacing(1)}>
          {versions.map((version, index) => (
            <Fragment key={version}>
              {index > 0 ? <Divider /> : null}
              <MarkdownView markdown={t(version)} />
            </Fragment>
          ))}
        </VStack>
        <SettingsSection>
          <VersionListItemViewController />
        </SettingsSection>
      </ScreenScrollView>
    </Screen>
  );
}
