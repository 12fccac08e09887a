import type { SignalKind } from '@/ui/attention/SignalIcon';

/** None where the phone doesn't tell the strength, which goes from 0 to 100. */
export function wifiIcon(strength: number | null | undefined): SignalKind | undefined {
  if (strength == null) return undefined;
  if (strength < 25) return 'ui/connectionWifiWeak';
  return strength < 65 ? 'ui/connectionWifiMedium' : 'ui/connectionWifiStrong';
}
