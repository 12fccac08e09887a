import { buildSettings } from '@/core/environment/buildSettings';

/**
 * Whether a text is an address of the auto-setup service. Nothing is parsed: phones read odd addresses differently,
 * and some find another host in them. Whatever follows this beginning leads nowhere else.
 */
export const isSetupLink = (text: string): boolean =>
  text.trim().startsWith(`${buildSettings.autoSetup.url}/`);
