import { buildSettings } from '@/core/environment/buildSettings';

/** A service that may use people's accounts. */
export interface LinkableService {
  id: string;
  /** As the cloud lists it. */
  name: string;
  /** As people know it. */
  title: string;
  info: string;
  /** Answers go nowhere else. */
  redirectUris: readonly string[];
  permissions: readonly ('read' | 'write' | 'offline_access')[];
}

export const ASSISTANT_URL = 'https://assistant.example';

export const voiceAssistant: LinkableService = {
  id: 'voice-assistant',
  name: 'linvo-mesh-homeskill',
  title: 'Voice assistant',
  info: 'Control your devices with your voice.',
  redirectUris: [`${ASSISTANT_URL}/linked`, `${ASSISTANT_URL}/linked?vendor=linvo`],
  permissions: ['read', 'write', 'offline_access'],
};

export const services: readonly LinkableService[] = [
  voiceAssistant,
  {
    id: 'energy-diary',
    name: 'Energy diary',
    title: 'Energy diary',
    info: 'Keeps a diary of how long your lights are on.',
    redirectUris: ['https://diary.example/linked'],
    permissions: ['read'],
  },
];

/** The link with which a service asks the owner of an account for access. */
export function accessLink({ id, permissions }: LinkableService, redirectUri: string, state: string): string {
  const query = new URLSearchParams({
    client_id: id,
    response_type: 'code',
    redirect_uri: redirectUri,
    scope: permissions.join(' '),
    state,
  });
  return `${buildSettings.cloudUrl}/oauth2/auth?${query}`;
}
