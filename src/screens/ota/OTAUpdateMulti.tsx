import { getIconForType } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  CompatIcon,
  Configuration,
  createViewStyle,
  HStack,
  isIOS,
  ListHeader,
  observerFC,
  ProgressIndicator,
  Typography,
  VStack,
} from '@/design-system';
import type { OtaTask, OtaTaskState } from '@/pipelines/updates/OtaTask';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useOtaStore } from '@/ui/stores/storeHooks';

/** How far the update of several devices is. */
export const OTAUpdateMulti = observerFC('OTAUpdateMulti', () => {
  const { t } = useTranslation();
  const { tasks, progress, room } = useOtaStore().otaManager;
  const { done, total, percent } = progress;
  const texts = tk.device_update.total;
  return (
    <Screen title={room?.uiNameLabel} variant="center-aligned" modal={isIOS} backButton="none">
      <ScreenScrollView>
        <Configuration
          padding={16}
          title={t(texts.progress, { percent: t(tk.common.percent, { value: Math.ceil(percent * 100) }) })}
          hint={t(texts.label, { done, total })}
          progress={percent}
        />
        <ListHeader>{t(texts.title)}</ListHeader>
        {tasks.map((update) => (
          <OTAUpdateMultiTask key={update.device.id} update={update} />
        ))}
      </ScreenScrollView>
    </Screen>
  );
});

const PREPARING: readonly OtaTaskState[] = [
  'connecting',
  'requestAttention',
  'prepareDevice',
  'enterBootloader',
  'searching',
];

/** The steps that a device has before it, and the one that it is at. One that has failed has none. */
const OTAUpdateMultiTask = observerFC<{ update: OtaTask }>('OTAUpdateMultiTask', ({ update }) => {
  const { t } = useTranslation();
  const { state } = update;
  const { prepare_step, bootloader_step, firmware_step } = tk.device_update.total.update;
  const isPreparing = PREPARING.includes(state);
  const isBefore = isPreparing || state === 'idle';
  const steps = [
    { title: prepare_step, isShown: isBefore, active: isPreparing },
    {
      title: bootloader_step,
      isShown: isBefore || state === 'updateBootloader',
      active: state === 'updateBootloader',
    },
    { title: firmware_step, isShown: state !== 'error', active: state === 'updateFirmware' },
  ];
  return (
    <VStack>
      {steps
        .filter(({ isShown }) => isShown)
        .map(({ title, active }) => (
          <OTAUpdateItem key={title} update={update} active={active} title={t(title)} />
        ))}
    </VStack>
  );
});

const growing = createViewStyle({ flex: 1 });

interface OTAUpdateItemProps {
  update: OtaTask;
  active: boolean;
  title: string;
}

const OTAUpdateItem = observerFC<OTAUpdateItemProps>('OTAUpdateItem', ({ update, active, title }) => (
  <HStack
    alignItems="center"
    spacing={16}
    paddingHorizontal={16}
    paddingVertical={8}
    style={{ opacity: active ? 1 : 0.4 }}
  >
    <CompatIcon kind={getIconForType(update.device.type)} size={24} />
    <Typography numberOfLines={1} style={growing}>
      {`${update.device.nameLabel}: ${title}`}
    </Typography>
    {active ? <ProgressIndicator size="small" /> : null}
  </HStack>
));
