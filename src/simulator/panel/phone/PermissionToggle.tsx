import type { IconKind } from '@/design-system';
import type { AndroidPermission } from '@/platform/permissions';
import { useSimulator } from '../SimulatorContext';
import { Toggle } from '../Toggle';
import { usePhone } from './usePhone';

interface Props {
  icon: IconKind;
  label: string;
  permissions: readonly AndroidPermission[];
}

/** As in the app's page of the system settings, from which people come back to the app. */
export function PermissionToggle({ icon, label, permissions }: Props) {
  const simulator = useSimulator();
  const { phone } = simulator;
  const isGranted = usePhone(
    (owned) => permissions.every(owned.permissions.isGranted),
    (owned) => [owned.permissions.onChange],
  );
  const allow = (isAllowed: boolean) => {
    for (const permission of permissions) phone.permissions.set(permission, isAllowed);
    // iPhones start an app anew whose permissions have changed.
    if (phone.os.name === 'ios') simulator.restartApp();
    else phone.appState.set('active');
  };
  return <Toggle icon={icon} label={label} isOn={isGranted} onChange={allow} />;
}
