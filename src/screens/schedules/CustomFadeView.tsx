import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  ButtonSegmented,
  createViewStyle,
  HStack,
  InfoBox,
  observerFC,
  TextInput,
  useTheme,
  VStack,
} from '@/design-system';
import type { ScheduleEdit } from '@/network/schedules/ScheduleEdit';
import { ListAccordion } from '@/ui/lists/ListAccordion';
import { CustomTimeSlider } from './CustomTimeSlider';

const third = createViewStyle({ flex: 1 });
const twoThirds = createViewStyle({ flex: 2 });

/** A fade of any length, to drag or to type. */
export const CustomFadeView = observerFC<{ scheduleEdit: ScheduleEdit }>(
  'CustomFadeView',
  ({ scheduleEdit }) => {
    const { t } = useTranslation();
    const { tokens } = useTheme();
    const { fading, fading_description } = tk.schedule;
    const { customFadeUnit: unit } = scheduleEdit;
    return (
      <VStack spacing={8} paddingVertical={8}>
        <CustomTimeSlider scheduleEdit={scheduleEdit} />
        <ListAccordion title={t(fading.advanced_input)} startOpen={false}>
          <VStack spacing={16} padding={16}>
            <HStack spacing={16} alignItems="center">
              <TextInput
                variant="filled"
                value={scheduleEdit.customFadeSteps}
                onChangeText={(text) => scheduleEdit.setCustomFadeSteps(text)}
                onEndEditing={() => scheduleEdit.blurCustomFadeSteps()}
                clearTextOnFocus
                inputMode="decimal"
                returnKeyType="done"
                aria-label={t(fading.time)}
                style={third}
              />
              <VStack style={twoThirds}>
                <ButtonSegmented
                  withSelectedIcon={false}
                  selected={unit}
                  selectable={(['seconds', 'minutes'] as const).map((value) => ({
                    value,
                    label: t(fading_description.units[value]),
                  }))}
                  onSelect={(chosen) => scheduleEdit.updateCustomFadeUnit(chosen)}
                />
              </VStack>
            </HStack>
            <InfoBox
              showIcon={false}
              backgroundColor={tokens['md.custom.color.surface.elevation3']}
              forgroundColor={tokens['md.sys.color.on-surface']}
              title={t(fading.range)}
              description={t(unit === 'seconds' ? fading.range_seconds : fading.range_minutes)}
            />
          </VStack>
        </ListAccordion>
      </VStack>
    );
  },
);
