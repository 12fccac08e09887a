import { linkingService } from '@/core/services/LinkingService';
import { useEnv } from '@/ui/stores/storeHooks';
import { useReportFailure } from './useReportFailure';

/** Opens a page of the cloud's own site in the browser. */
export function useOpenCloudPage(): (path: string) => void {
  const { cloudBaseUrl } = useEnv();
  const report = useReportFailure();
  return (path) => {
    linkingService.openURL(cloudBaseUrl.replace(/\/+$/, '') + path).catch(report);
  };
}
