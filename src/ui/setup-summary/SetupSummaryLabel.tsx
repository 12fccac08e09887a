/*
 * Writes the device count and, unless withRooms is false, the room count as one heading, with a
 * button beside it when there is a handler for details.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, ListHeader } from '@/design-system';

interface SetupSummaryLabelProps {
  deviceCount: number;
  roomCount: number;
  withRooms?: boolean;
  onPressDetails?: () => void;
}

/** "8 devices 2 rooms" */
export function SetupSummaryLabel({
  deviceCount,
  roomCount,
  withRooms = true,
  onPressDetails,
}: SetupSummaryLabelProps) {
  const { t } = useTranslation();
  const { devices, rooms } = tk.setup.title;
  // Exactly 1 takes the singular text, so 0 is worded with the same form as 8.
  const texts = [deviceCount === 1 ? t(devices.one) : t(devices.other, { deviceCount })];
  if (withRooms) texts.push(roomCount === 1 ? t(rooms.one) : t(rooms.other, { roomCount }));
  return (
    <ListHeader
      style={{ paddingHorizontal: 0 }}
      rightDetail={
        onPressDetails ? <Button onPress={onPressDetails}>{t(tk.setup.summary.view_details)}</Button> : null
      }
    >
      {texts.join(' ')}
    </ListHeader>
  );
}
