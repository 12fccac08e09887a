/*
 * Turns an import status into a title and subtitle for an error page. Two reasons have texts of
 * their own, filled with details from the status.
 */
import type { Translate } from '@/core/translation';
import { tk } from '@/i18n/tk';
import type { ImportStatus } from '@/network/files/ImportStatus';

const { version, stranger } = tk.network_import.error;

/** Why a network was not imported. */
export function importErrorTexts(status: ImportStatus, t: Translate): { title: string; subtitle: string } {
  if (status.type === 'error' && status.reason === 'version') {
    // A file of version 5 with a maximum of 3 puts both numbers into the subtitle.
    const { foundVersion, maxSupportedVersion } = status;
    return {
      title: t(version.title),
      subtitle: t(version.subtitle, { version: foundVersion, maxSupportedVersion }),
    };
  }
  if (status.type === 'error' && status.reason === 'stranger') {
    return { title: t(stranger.title), subtitle: t(stranger.subtitle, { name: status.name }) };
  }
  // Every other status ends here, even one that is no error, so callers always get a text.
  const { title, subtitle } = tk.network_import.qr.error.import;
  return { title: t(title), subtitle: t(subtitle) };
}
