import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, Typography, VStack } from '@/design-system';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { testIds } from '@/ui/testIds';
import { useOnPressAddDevice } from '../useOnPressAddDevice';

/** Invites to add the first device. */
export function SetupEmptyView() {
  const { t } = useTranslation();
  const addDevice = useOnPressAddDevice();
  return (
    <VStack flex alignItems="center" justifyContent="center" spacing={16} padding={16}>
      <YieldingIllustration source={illustrations.empty.devices} />
      <Typography align="center">{t(tk.network_project.empty.title)}</Typography>
      <Button variant="filled" testID={testIds.home.add} onPress={() => addDevice()}>
        {t(tk.network_project.empty.add)}
      </Button>
    </VStack>
  );
}
