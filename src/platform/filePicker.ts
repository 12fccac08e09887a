import { getDocumentAsync } from 'expo-document-picker';

export interface PickedFile {
  uri: string;
  name: string;
}

/** The system's dialog in which a person chooses files. */
export interface FilePicker {
  /** Takes MIME types. Rejects when the person cancels. */
  pick(types?: string[]): Promise<PickedFile[]>;
}

export const filePicker: FilePicker = {
  async pick(types = ['*/*']) {
    const { assets } = await getDocumentAsync({ type: types });
    if (!assets) throw new Error('No file was chosen');
    return assets.map(({ uri, name }) => ({ uri, name }));
  },
};
