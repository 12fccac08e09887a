import { fileUrl } from './files';
import { os } from './os';

const TYPE = 'multipart/form-data';

/** A file of the phone as part of a form that the HTTP client sends. The phone reads it while it sends. */
export async function filePart(uri: string, name: string): Promise<Blob> {
  const address = os.name === 'ios' ? uri.replace('file://', '') : fileUrl(uri);
  // The phone's forms take this in place of a blob.
  return { uri: address, name, type: TYPE } as unknown as Blob;
}
