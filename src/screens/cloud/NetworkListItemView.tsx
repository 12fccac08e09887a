/*
 * Shows one network of the cloud with buttons to download, upload and delete it, chosen by how the
 * copies in the cloud and on the phone differ. The operations belong to the network model, whose
 * `state` makes the row show progress in place of the buttons. Some need an answer first: a
 * download that meets a duplicate, an upload over a newer copy, a deletion that loses something.
 * Download and upload raise a question after their work only while the page has focus, and the
 * answer starts the operation again. Failures end up in the shared reporter.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'lodash/isEqual';
import type { CloudNetwork, CloudState } from '@/cloud/CloudNetwork';
import { CloudDuplicateError } from '@/cloud/client/errors';
import type { KnownNetwork } from '@/cloud/receiveNetwork';
import { useTranslation } from '@/core/translation/translations';
import { HStack, IconButton, linesFor, observerFC, useDrawnColors } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { NetworkComparison } from '@/network/versions/compareNetworks';
import { useSnackbar } from '@/ui/feedback/SnackbarViewContainer';
import { useAlert } from '@/ui/screen/useAlert';
import { useAlertDuplicateNetwork } from '@/ui/screen/useAlertDuplicateNetwork';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { useLeftOutText } from '../networks/import/useLeftOutText';
import { NetworkListItemIcon } from '../networks/manager/NetworkListItemIcon';
import { ListItemAsync } from './ListItemAsync';
import { useCloudTask } from './useCloudTask';
import { useReportFailure } from './useReportFailure';

const states = tk.cloud.network_state;
const texts = { downloading: states.downloading, updating: states.uploading, deleting: states.deleting };

/**
 * 'updated-both' belongs to this group and to the next one, so such a network gets both the
 * download and the upload button, while 'cloud-only' gets no upload button.
 */
const isNewerInCloud = (state: CloudState) =>
  state === 'cloud-only' || state === 'updated-remotely' || state === 'updated-both';
const isNewerOnPhone = (state: CloudState) => state === 'updated-locally' || state === 'updated-both';

/** A network in the cloud, and what can be done with it. It goes on when the page is left. */
export const NetworkListItemView = observerFC<{ network: CloudNetwork }>(
  'NetworkListItemView',
  ({ network }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const alert = useAlert();
    const askToReplace = useAlertDuplicateNetwork();
    const { isFocused } = useNavigation();
    const report = useReportFailure();
    const cloudStore = useCloudStore();
    const inquiry = useCloudTask();
    const { name, updateDate, state, cloudState } = network;
    const { clear } = useSnackbar();
    // Makes a press handler of an operation: it clears the earlier message, starts the work
    // without waiting for it and reports a rejection.
    const press = (operation: () => Promise<void>) => () => {
      clear();
      void operation().catch(report);
    };
    const leftOutText = useLeftOutText();
    const tellLeftOut = () => {
      const message = leftOutText();
      if (message && isFocused()) alert({ title: name, message, buttons: [{ text: t(tk.common.continue) }] });
    };
    // The first press passes no arguments. If the download fails as a duplicate, the answer calls
    // this again with 'replaced' or 'combined' and the comparison that was shown. `mayReplace`
    // then agrees only if the current comparison still deeply equals that one, so a consent
    // doesn't cover changes made in the meantime.
    const download = (ofKnown?: KnownNetwork, asked?: NetworkComparison) => {
      clear();
      // Whoever has left the page may be changing the home, and another phone the copy.
      const mayReplace = (now: NetworkComparison) => isFocused() && (!asked || isEqual(now, asked));
      network.download(ofKnown, mayReplace).then(tellLeftOut, (failure) => {
        if (!(failure instanceof CloudDuplicateError)) return report(failure);
        // Without the page there is nobody to ask, so the duplicate is dropped silently.
        if (!isFocused()) return;
        askToReplace(failure.comparison, {
          ok: () => download('replaced', failure.comparison),
          combine: () => download('combined', failure.comparison),
        });
      });
    };
    const ask = (title: string, message: string, text: string, onPress: () => void) =>
      alert({
        title,
        message,
        buttons: [
          { text: t(tk.common.cancel), style: 'cancel' },
          { text, style: 'destructive', onPress },
        ],
      });
    const upload = press(async () => {
      await network.update();
      // The flag is read after the update has resolved, because a newer copy in the cloud doesn't
      // show up as a rejection here. The question and `upload` refer to each other, which works as
      // both run only after the render has defined them.
      if (network.changedRemotely && isFocused()) askToUpload();
    });
    const askToUpload = () => ask(name, t(states.update.outdated), t(states.update.upload), upload);
    // The method is passed on without its object, so it must stay bound to the network.
    const remove = press(network.remove);
    // Asks only if something would be lost. With 'updated-locally' and no gateway the list is
    // empty and the removal starts at once; with 'updated-both' and a gateway the question has two
    // paragraphs.
    const askToRemove = (connectsGateway: boolean) => {
      const losses = [
        // The phone keeps what it has.
        ...(isNewerInCloud(cloudState) ? [t(states.delete.text)] : []),
        ...(connectsGateway ? [t(states.delete.gateway)] : []),
      ];
      if (losses.length === 0) return remove();
      ask(t(states.delete.title, { name }), losses.join('\n\n'), t(tk.common.delete), remove);
    };
    // Upload asks beforehand when the cloud is known to be newer, too. The bin first inquires
    // about the gateway and is disabled meanwhile, so a second press can't start another inquiry.
    return (
      <ListItemAsync
        onPress={null}
        primary={name}
        secondary={[
          updateDate.toLocaleString(),
          ...(isNewerOnPhone(cloudState) ? [t(states.update.title)] : []),
        ].join('\n')}
        secondaryProps={{
          numberOfLines: linesFor(4),
          style: { color: tokens['md.sys.color.on-surface-variant'] },
        }}
        leftDetail={<NetworkListItemIcon cloudState={cloudState} />}
        state={state}
        translations={texts}
        rightDetail={
          <HStack>
            {isNewerInCloud(cloudState) ? (
              <IconButton icon="ui/download" aria-label={t(states.download)} onPress={() => download()} />
            ) : null}
            {isNewerOnPhone(cloudState) ? (
              <IconButton
                icon="ui/upload"
                aria-label={t(states.update.upload)}
                onPress={isNewerInCloud(cloudState) ? askToUpload : upload}
              />
            ) : null}
            <IconButton
              icon="ui/bin"
              aria-label={t(tk.common.delete)}
              iconColor={tokens['md.sys.color.error']}
              disabled={inquiry.isRunning}
              onPress={() =>
                inquiry.run(cloudStore.connectsGateway(network.cloudNetworkId), {
                  done: askToRemove,
                  endsWithPage: true,
                })
              }
            />
          </HStack>
        }
      />
    );
  },
);
