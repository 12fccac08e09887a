import { shareSheet } from '@/platform/shareSheet';
import { untilDone } from './work';

type Shared = Awaited<ReturnType<typeof shareSheet.open>>;

export const shareService = {
  share: (title: string, url: string, type: string): Promise<Shared> =>
    untilDone(shareSheet.open({ title, url, type })),
};

export type ShareFileService = typeof shareService;
