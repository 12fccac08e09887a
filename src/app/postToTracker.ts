import { buildSettings } from '@/core/environment/buildSettings';
import type { TrackerRequest } from '@/design-system';

/** Brings a tester's feedback to the issue tracker that the build names. */
export async function postToTracker({ path, headers, body }: TrackerRequest) {
  const { url } = buildSettings.tracker;
  if (!url) throw new Error('This build names no issue tracker');
  const response = await fetch(url + path, { method: 'POST', headers, body });
  return { status: response.status, body: await response.text() };
}
