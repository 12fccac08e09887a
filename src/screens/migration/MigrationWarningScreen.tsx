import { observer } from 'mobx-react-lite';
import { type ComponentType, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { useMigrationNavigation } from '@/ui/navigation/useRootNavigation';
import { devicePictures } from '@/ui/pictures/devicePictures';
import { FurnitureSensorPlaceholder } from '@/ui/pictures/devicePlaceholders';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { MigrationConfigurationWarningViewController } from './MigrationConfigurationWarningViewController';
import { type MigrationWarning, migrationWarnings } from './migrationWarnings';

const { wallswitch, configuration, furniture_sensor } = tk.migration;

const MigrationWallSwitchWarningView = () => {
  const { t } = useTranslation();
  return <ImagePlaceholder image={devicePictures.wallSwitch} title={t(wallswitch.subtitle)} />;
};

const MigrationFurnitureSensorWarningView = () => {
  const { t } = useTranslation();
  return <FurnitureSensorPlaceholder batteryDevice label={t(furniture_sensor.description)} />;
};

const pages: Record<MigrationWarning, { title: TextKey; View: ComponentType }> = {
  wallSwitch: { title: wallswitch.title, View: MigrationWallSwitchWarningView },
  configuration: { title: configuration.title, View: MigrationConfigurationWarningViewController },
  furnitureSensor: { title: furniture_sensor.title, View: MigrationFurnitureSensorWarningView },
};

/** What the owner has to get used to, one thing after the other. */
export const MigrationWarningScreen = observer(function MigrationWarningScreen() {
  const { t } = useTranslation();
  const { navigate } = useMigrationNavigation();
  const [index, setIndex] = useState(0);
  const warnings = migrationWarnings(useDeviceStore());
  const warning = warnings[index];
  const page = warning && pages[warning];
  return (
    <Screen
      title={page ? t(page.title) : ''}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.migration.button.next,
        onPress: () => (index < warnings.length - 1 ? setIndex(index + 1) : navigate('MigrationRoomScreen')),
      }}
    >
      <ScreenScrollView>{page ? <page.View /> : null}</ScreenScrollView>
    </Screen>
  );
});
