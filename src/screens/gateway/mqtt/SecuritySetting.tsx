import { useState } from 'react';
import { chooseFile } from '@/core/services/chooseFile';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  IconButton,
  InputLabel,
  ListItem,
  ListItemLeadingIcon,
  observerFC,
  useDrawnColors,
  VStack,
} from '@/design-system';
import type { CertificateSlot } from '@/devices/families/gateway/certificateSlots';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import type { GatewayPageProps } from '../gatewayPage';

const texts = tk.gateway.mqtt;
const ids = testIds.device.gateway.mqtt.upload;

const slotTexts = {
  serverCertificate: { label: texts.server_certificate, upload: texts.upload_server_certificate },
  clientCertificate: { label: texts.client_certificate, upload: texts.upload_client_certificate },
  clientKey: { label: texts.client_key, upload: texts.upload_client_key },
};

/** A file that an encrypted connection takes, or the way to choose one. */
export const SecuritySetting = observerFC<GatewayPageProps & { slot: CertificateSlot }>(
  'SecuritySetting',
  ({ gateway, slot }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const { navigate } = useRootNavigation();
    const { permissionsService } = useNetworkStore().ctx;
    const [isChoosing, setChoosing] = useState(false);
    const { mqtt } = gateway.own;
    const task = mqtt.uploadFor(slot);
    const showUpload = () => navigate('GatewayMqttUploadLoadingScreen', { deviceId: gateway.id, slot });

    const upload = async () => {
      setChoosing(true);
      const chosen = await chooseFile(permissionsService);
      setChoosing(false);
      if (!chosen) return;
      mqtt.loadCertificateTask(slot, chosen).runPromise();
      showUpload();
    };
    const remove = () => mqtt.removeCertificate(slot);

    const file = mqtt.certificateIn(slot);
    return (
      <VStack spacing={4}>
        <InputLabel label={t(slotTexts[slot].label)} />
        {task?.available === false ? (
          <ListItem primary={t(texts.upload.progress)} loading testID={ids[slot]} onPress={showUpload} />
        ) : file ? (
          <ListItem
            primary={file.name}
            leftDetail={<ListItemLeadingIcon kind="ui/certificate" selected={false} />}
            rightDetail={
              <IconButton
                icon="ui/bin"
                aria-label={t(tk.common.delete)}
                iconColor={tokens['md.sys.color.error']}
                onPress={remove}
              />
            }
          />
        ) : (
          <ListItem
            primary={t(slotTexts[slot].upload)}
            secondary={task?.hasError ? t(texts.upload.error.title) : undefined}
            secondaryProps={{ style: { color: tokens['md.sys.color.error'] } }}
            leftDetail={<ListItemLeadingIcon kind="ui/add" selected />}
            disabled={isChoosing}
            testID={ids[slot]}
            onPress={upload}
          />
        )}
      </VStack>
    );
  },
);
