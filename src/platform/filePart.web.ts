import { files } from './files';

export const filePart = async (uri: string): Promise<Blob> =>
  new Blob([await files.readFile(uri)], { type: 'multipart/form-data' });
