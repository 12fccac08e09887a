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
    // The library's own copy would stay in the cache, with whatever keys are in the file.
    const { assets } = await getDocumentAsync({ type: types, copyToCacheDirectory: false });
    if (!assets) throw new Error('No file was chosen');
    return assets.map(({ uri, name }) => ({ uri, name }));
  },
};
