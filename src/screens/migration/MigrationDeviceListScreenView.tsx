import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { AutoOtaTask } from '@/pipelines/updates/AutoOtaTask';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { MigrationDeviceViewController } from './MigrationDeviceViewController';
import { MigrationHelpInfoBox } from './MigrationHelpScreenView';

interface MigrationDeviceListScreenViewProps {
  roomName: string;
  onPressHelp: () => void;
}

const keyOf = ({ ctx }: AutoOtaTask) => ctx.node.id;

/** The devices of the room, each of which is updated by a press, or all of them one after the other. */
export const MigrationDeviceListScreenView = observerFC<MigrationDeviceListScreenViewProps>(
  'MigrationDeviceListScreenView',
  ({ roomName, onPressHelp }) => {
    const { tasks } = useOtaStore().autoOtaManager;
    const isAnyOutOfReach = tasks.some(({ problem }) => problem === 'notFound' || problem === 'indirect');
    return (
      <Screen
        title={roomName}
        variant="center-aligned"
        modal={isIOS}
        ScreenFooterComponent={<SeriesButtonViewController />}
      >
        <ScreenFlatCustomList
          data={tasks}
          keyExtractor={keyOf}
          ListHeaderComponent={isAnyOutOfReach ? <MigrationHelpInfoBox onPress={onPressHelp} /> : undefined}
          renderItem={({ item }) => <MigrationDeviceViewController task={item} />}
        />
      </Screen>
    );
  },
);

const SeriesButtonViewController = observerFC('SeriesButtonVC', () => {
  const { t } = useTranslation();
  const otaStore = useOtaStore();
  const { autoOtaManager } = otaStore;
  const { isInSeries, isUpdateActive } = autoOtaManager;
  const { all, stop } = tk.migration.loading;
  return isInSeries ? (
    <BottomButton
      justifyContent="center"
      variant="outlined"
      onPress={() => autoOtaManager.setInSeries(false)}
    >
      {t(stop)}
    </BottomButton>
  ) : (
    <BottomButton
      justifyContent="center"
      disabled={isUpdateActive}
      onPress={() => void otaStore.onPressUpdateAll()}
    >
      {t(all)}
    </BottomButton>
  );
});
