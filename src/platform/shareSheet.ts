import { shareAsync } from 'expo-sharing';
import { fileUrl } from './files';
import { os } from './os';

export interface SharedFile {
  title: string;
  /** A file's path. "file://" may stand before it, and its name is as the system shows it: nothing is encoded. */
  url: string;
  /** Its MIME type. */
  type: string;
}

/** The system's sheet that hands a file to another app. */
export interface ShareSheet {
  /** Rejects when the sheet doesn't open. */
  open(file: SharedFile): Promise<{ success: boolean; message: string }>;
}

export const shareSheet: ShareSheet = {
  async open({ title, url, type }) {
    // iOS tells the type by the file's name, and would add another ending for this one.
    const mimeType = os.name === 'android' ? type : undefined;
    await shareAsync(fileUrl(url.replace(/^file:\/\//, '')), { dialogTitle: title, mimeType });
    return { success: true, message: '' };
  },
};
