import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Divider, observerFC, TextInput, Typography, useTheme, VStack } from '@/design-system';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { testIds } from '@/ui/testIds';
import type { GatewayPageProps } from '../gatewayPage';
import { SecuritySetting } from './SecuritySetting';

const texts = tk.gateway.mqtt;
const ids = testIds.device.gateway.mqtt.input;

export const GatewayMqttForm = observerFC<GatewayPageProps>('GatewayMqttForm', ({ gateway }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { mqtt } = gateway.own;
  const { form, isMqtts } = mqtt;
  const field = (name: keyof typeof form): ComponentProps<typeof TextInput> => ({
    variant: 'filled',
    autoCapitalize: 'none',
    autoCorrect: false,
    value: form[name],
    onChangeText: (text) => mqtt.change(name, text),
    ...(mqtt.isTooLong(name) && { error: true, supportingText: t(texts.too_long) }),
  });
  /** Below the one of the two that is still empty. */
  const loginField = (name: 'username' | 'password') => ({
    ...field(name),
    ...(!mqtt.isLoginComplete &&
      !form[name] && { required: true, error: true, supportingText: t(texts.incomplete_login) }),
  });
  return (
    <VStack spacing={spacing(2)} padding={spacing(2)}>
      {mqtt.saveSettingsTask.hasError ? (
        <Typography textColor="error">{t(tk.device.remote.error_description)}</Typography>
      ) : null}
      <TextInput
        {...field('url')}
        required
        label={t(texts.url)}
        placeholder="mqtt://localhost:1883"
        keyboardType="url"
        testID={ids.url}
      />
      {isMqtts ? <SecuritySetting gateway={gateway} slot="serverCertificate" /> : null}
      <TextInput
        {...field('topic')}
        required
        label={t(texts.root_topic)}
        placeholder="home"
        testID={ids.rootTopic}
      />
      <TextInput
        {...field('clientId')}
        label={t(texts.client_id)}
        placeholder={t(texts.client_id)}
        testID={ids.client_id}
      />
      <VStack spacing={spacing(1)}>
        <Divider />
        <Typography variant="titleSmall" role="heading">
          {t(texts.auth)}
        </Typography>
      </VStack>
      <TextInput
        {...loginField('username')}
        label={t(texts.username)}
        placeholder={t(texts.username)}
        testID={ids.username}
      />
      <PasswordInput
        {...loginField('password')}
        autoFocus={false}
        label={t(texts.password)}
        placeholder={t(texts.password)}
        testID={ids.password}
      />
      {isMqtts ? (
        <>
          <SecuritySetting gateway={gateway} slot="clientCertificate" />
          <SecuritySetting gateway={gateway} slot="clientKey" />
        </>
      ) : null}
    </VStack>
  );
});
