import { createViewStyle, selectAndroidOrIOS } from '@/design-system';

/** The rows of schedules are higher than others on iPhones: some hold a clock. */
export const scheduleRow = createViewStyle(selectAndroidOrIOS({}, { minHeight: 60 }));

/** Beside the line that joins two times, which is as long as two such rows are apart. */
export const timelineRow = createViewStyle(
  selectAndroidOrIOS({ minHeight: 72, paddingLeft: 0 }, { minHeight: 60 }),
);
