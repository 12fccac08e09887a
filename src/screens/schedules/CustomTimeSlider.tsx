import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, observerFC } from '@/design-system';
import type { ScheduleEdit } from '@/network/schedules/ScheduleEdit';
import { secondsToLabel } from '@/network/schedules/scheduleTexts';
import { SliderWithRange } from '@/ui/inputs/SliderWithRange';

const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** Fades that people choose, in seconds: the longer, the coarser. */
const fades = [
  ...[0, 1, 2, 3, 5, 10, 30],
  ...[1, 5, 10, 20, 30].map((minutes) => minutes * MINUTE),
  ...[1, 1.5, 2, 2.5, 3, 3.5, 4, 4.5, 5, 5.5, 6].map((hours) => hours * HOUR),
];

const inset = createViewStyle({ marginHorizontal: 16 });

export const CustomTimeSlider = observerFC<{ scheduleEdit: ScheduleEdit; disabled?: boolean }>(
  'CustomTimeSlider',
  ({ scheduleEdit, disabled }) => {
    const { t } = useTranslation();
    return (
      <SliderWithRange
        range={fades}
        value={scheduleEdit.fadeSeconds}
        onValueChange={(seconds) => scheduleEdit.setCustomFade(seconds, 'seconds')}
        disabled={disabled}
        spokenValue={{ text: secondsToLabel(scheduleEdit.fadeSeconds, t) }}
        aria-label={t(tk.schedule.fading.time)}
        style={inset}
      />
    );
  },
);
