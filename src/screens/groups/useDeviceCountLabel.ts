import { useTranslation } from '@/core/translation/translations';
import { deviceCountLabel } from '@/network/groups/deviceCountLabel';

/** "No devices", "1 device", "2 devices". */
export const useDeviceCountLabel = (count: number) => deviceCountLabel(count, useTranslation().t);
