import { useEffect } from 'react';
import { useCloudStore } from '@/ui/stores/storeHooks';

/** What was typed into the password field is forgotten when its page is left. Observers call it. */
export function usePasswordOfPage() {
  const { password, onChangePassword } = useCloudStore();
  useEffect(() => () => onChangePassword(''), [onChangePassword]);
  return { value: password, onChangeText: onChangePassword };
}
