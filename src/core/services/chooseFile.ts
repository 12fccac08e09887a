import { filePicker, type PickedFile } from '@/platform/filePicker';
import type { PermissionsService } from './permissionsService';
import { untilDone } from './work';

/** The file that somebody picks; nothing if they cancel the dialog. */
export async function chooseFile(
  permissionsService: Pick<PermissionsService, 'requestFileReadPermissions'>,
): Promise<PickedFile | undefined> {
  // The system hands over what is picked, whatever else the app may read.
  await permissionsService.requestFileReadPermissions();
  const [file] = await untilDone(filePicker.pick()).catch(() => []);
  return file;
}
