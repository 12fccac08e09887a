import type { Env } from '@/core/environment/Env';
import type { FileService } from '@/core/services/FilesService';

/** The address of a package that came with the app. */
export function firmwarePath(
  fileName: string,
  { platform }: Pick<Env, 'platform'>,
  { paths }: Pick<FileService, 'paths'>,
): string {
  if (platform !== 'ios') return `file:///android_asset/${fileName}`;
  const folder = paths.MainBundlePath.split('/').map(encodeURIComponent).join('/');
  return `file://${folder}/${fileName}`;
}
