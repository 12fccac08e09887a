/*
 * Shows a network that can be uploaded to the cloud, with a single button for it. The store does
 * the upload and also knows by id whether one is running, so the progress doesn't depend on state
 * within the row.
 */
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { useTranslation } from '@/core/translation/translations';
import { IconButton, observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import { useSnackbar } from '@/ui/feedback/SnackbarViewContainer';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { NetworkListItemIcon } from '../networks/manager/NetworkListItemIcon';
import { ListItemAsync } from './ListItemAsync';
import { useReportFailure } from './useReportFailure';

const { uploading, update } = tk.cloud.network_state;

/** A network that only the phone has. */
export const PhoneNetworkListItemView = observerFC<{ network: NetworkOverviewModel }>(
  'PhoneNetworkListItemView',
  ({ network: { id, name } }) => {
    const { t } = useTranslation();
    const cloudStore = useCloudStore();
    const report = useReportFailure();
    const { clear } = useSnackbar();
    // Nothing waits for the promise; its rejection goes to the reporter.
    const upload = () => {
      clear();
      void runPromiseSafe(cloudStore.uploadStoredNetwork(id)).catch(report);
    };
    // While the upload runs, ListItemAsync puts a progress indicator where the button was, so it
    // can't be pressed twice.
    return (
      <ListItemAsync
        onPress={null}
        primary={name}
        leftDetail={<NetworkListItemIcon />}
        state={cloudStore.isUploading(id) ? 'uploading' : undefined}
        translations={{ uploading }}
        rightDetail={<IconButton icon="ui/upload" aria-label={t(update.upload)} onPress={upload} />}
      />
    );
  },
);
