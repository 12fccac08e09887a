import { filePicker, type PickedFile } from '@/platform/filePicker';
import type { PermissionsService } from './permissionsService';
import { untilDone } from './work';

/** The file that somebody picks; nothing if they cancel the dialog, or don't let the app read files. */
export async function chooseFile(
  permissionsService: Pick<PermissionsService, 'requestFileReadPermissions'>,
): Promise<PickedFile | undefined> {
  const isAllowed = await permissionsService.requestFileReadPermissions();
  const [file] = isAllowed ? await untilDone(filePicker.pick()).catch(() => []) : [];
  return file;
}
