import { buildSettings } from '@/core/environment/buildSettings';

/** Whether a text is an address of the auto-setup service. */
export function isSetupLink(text: string): boolean {
  try {
    const { protocol, host } = new URL(text.trim());
    return protocol === 'https:' && host === new URL(buildSettings.autoSetup.url).host;
  } catch {
    return false;
  }
}
