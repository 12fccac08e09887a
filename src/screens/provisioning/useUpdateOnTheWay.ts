import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { AutoOtaState } from '@/pipelines/updates/AutoOtaState';
import { useRootProvisioningNavigation } from '@/ui/navigation/useRootNavigation';
import { useOtaStore, useProvisionStore, useScanStore } from '@/ui/stores/storeHooks';

/**
 * The update that a device needs before it can be finished. Wherever the person is in the flow when it ends, adding
 * the device goes on, once.
 */
export function useUpdateOnTheWay(): { isAtWork: boolean; start: () => void } {
  const { navigate } = useRootProvisioningNavigation();
  const provisionStore = useProvisionStore();
  const scanStore = useScanStore();
  const otaStore = useOtaStore();
  // "Try again" may begin another update of it.
  const awaited = useRef<MeshDbNode | null>(null);

  useEffect(() => {
    const goOn = (state: AutoOtaState | undefined) => {
      const isBack = state?.type === 'completeOta' || state?.type === 'complete';
      if (!isBack || awaited.current !== otaStore.autoOtaTask?.ctx.node) return;
      awaited.current = null;
      if (state.type === 'completeOta' && state.deviceServices === 'provisioning')
        provisionStore.addAgain(scanStore.createPeripheral(state.advertisement));
      else provisionStore.autoProvisioningAndBindingTask?.startAutoBindingAndSetup();
      navigate('ProvisioningScreen');
    };
    return reaction(() => otaStore.autoOtaTask?.state, goOn);
  }, [navigate, provisionStore, scanStore, otaStore]);

  return {
    isAtWork: otaStore.autoOtaTask?.isAtWork ?? false,
    start: () => {
      const node = provisionStore.autoProvisioningAndBindingTask?.node;
      if (!node || !otaStore.updateNode(node, { autoProvisionAndBind: false })) return;
      awaited.current = otaStore.autoOtaTask?.ctx.node ?? null;
      navigate('ProvisioningUpdatingScreen');
    },
  };
}
