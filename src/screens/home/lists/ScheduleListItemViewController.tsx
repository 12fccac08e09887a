import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/translation/translations';
import {
  createViewStyle,
  HStack,
  IndeterminateProgressBar,
  observerFC,
  Touchable,
  TouchableFace,
  Typography,
  useTheme,
  VStack,
} from '@/design-system';
import type { Schedule } from '@/network/schedules/Schedule';
import { timeDescription } from '@/network/schedules/scheduleTexts';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useLogger } from '@/ui/screen/useLogger';
import { testIds } from '@/ui/testIds';
import { repeatLabel } from './repeatLabel';
import { ScheduleState } from './ScheduleState';

const card = createViewStyle({ marginHorizontal: 16, borderRadius: 8, overflow: 'hidden' });
const face = createViewStyle({ flex: 1 });

/** The card of a schedule, with its switch. */
export const ScheduleListItemViewController = observerFC<{ schedule: Schedule }>(
  'ScheduleListItemVC',
  ({ schedule }) => {
    const { t } = useTranslation();
    const { tokens } = useTheme();
    const { navigate } = useRootNavigation();
    const logger = useLogger('slivc');
    const { id: scheduleId, uiState, process } = schedule;
    const repeat = repeatLabel(schedule.repeat, t);
    const open = () => {
      logger.debug('onPress', uiState);
      if (uiState !== 'activating' && uiState !== 'deactivating') {
        navigate('ScheduleScreen', { scheduleId });
        return;
      }
      // Somebody watches now, and decides when it is enough.
      process?.setMaxRetries();
      navigate('RootScheduleScreen', { screen: 'ScheduleProgressScreen', params: { scheduleId } });
    };
    return (
      <Touchable
        accessible={false}
        onPress={open}
        style={[card, { backgroundColor: tokens['md.custom.color.surface.elevation3'] }]}
      >
        <HStack alignItems="center" spacing={16} paddingRight={16}>
          <TouchableFace enabled onPress={open} style={face}>
            <VStack padding={16} spacing={8} testID={testIds.schedule.listItem}>
              <View>
                <Typography variant="bodyLarge" numberOfLines={1}>
                  {schedule.name}
                </Typography>
                <Typography variant="bodyMedium">{timeDescription(schedule.times, t)}</Typography>
              </View>
              {repeat ? (
                <Typography variant="bodyMedium" textColor="secondary">
                  {repeat}
                </Typography>
              ) : null}
            </VStack>
          </TouchableFace>
          <ScheduleState schedule={schedule} autoCancel />
        </HStack>
        {process?.running ? (
          <IndeterminateProgressBar
            aria-label={schedule.name}
            testID={testIds.schedule.progress}
            style={styles.progress}
          />
        ) : null}
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({ progress: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
