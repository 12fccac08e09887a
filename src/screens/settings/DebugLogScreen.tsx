/*
 * Lists the log files of the debug log store, and lets the user start or stop logging, share a
 * file or delete them all. The store holds the files and the setting; the screen only reads them
 * and passes presses on. Its own texts are plain English, apart from the translated title.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, useTheme } from '@/design-system';
import { AsyncButton } from '@/ui/buttons/AsyncButton';
import {
  BottomContainerLayout,
  BottomContainerLayoutBottom,
  BottomContainerLayoutTop,
} from '@/ui/layout/BottomContainerLayout';
import { Placeholder } from '@/ui/results/Placeholder';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useLogger } from '@/ui/screen/useLogger';
import { SettingsRows } from '@/ui/settings/SettingsPage';
import { useStores } from '@/ui/stores/StoreContext';

/** For developers: the app writes down what it does, and the files can be shared. */
export const DebugLogScreen = observer(function DebugLogScreen() {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const logger = useLogger('DebugLogScreen');
  const { debugLogStore } = useStores();
  const { logSettings, currentLogfile, logFiles } = debugLogStore;
  // The current file comes first, with a fixed label where the others show their size. Without a
  // current file and with an empty list there are no rows, and the placeholder explains what to
  // do.
  const rows = [
    ...(currentLogfile ? [{ name: currentLogfile, size: 'Current Logfile' }] : []),
    ...logFiles,
  ].map(({ name, size }) => ({
    title: name,
    text: size,
    // The list doesn't wait for sharing. A rejected promise ends in the logger, as nothing else
    // would handle it, and the user sees no message from here.
    onPress: () => void debugLogStore.shareFile(name).catch((error) => logger.error('not shared', error)),
  }));
  return (
    <Screen title={t(tk.settings.item.debug)} modal={isIOS}>
      <BottomContainerLayout>
        <BottomContainerLayoutTop>
          <ScreenScrollView>
            {rows.length > 0 ? (
              <SettingsRows rows={rows} />
            ) : (
              <Placeholder
                title="No log files"
                description="Activate logging, repeat what went wrong, then share the file."
              />
            )}
          </ScreenScrollView>
        </BottomContainerLayoutTop>
        <BottomContainerLayoutBottom style={{ gap: spacing(1) }}>
          <AsyncButton variant="filled" onPress={debugLogStore.toggleLogging}>
            {logSettings === 'none' ? 'Activate Logging' : 'Stop Logging'}
          </AsyncButton>
          <AsyncButton variant="filled" onPress={() => debugLogStore.deleteAll()}>
            Clear All
          </AsyncButton>
        </BottomContainerLayoutBottom>
      </BottomContainerLayout>
    </Screen>
  );
});
