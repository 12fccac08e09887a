import type { CloudStore } from '@/cloud/CloudStore';
import { isAlexaClient } from '@/cloud/isAlexaClient';
import type { Translate, TranslatedText } from '@/core/translation';
import { dynamicText } from '@/core/translation';
import type { IconKind } from '@/design-system';
import { tk } from '@/i18n/tk';

/** Another service that uses the account, or could. */
export interface CloudService {
  title: TranslatedText;
  icon: IconKind;
  linked: boolean;
  /** Missing until the service is linked. */
  clientId?: string;
  linkedDescription: TranslatedText;
  notLinkedDescription: TranslatedText;
}

type Account = Pick<CloudStore, 'clientsList' | 'isAlexaLinked' | 'ctx'>;

/** The linked services, and the voice assistant before them as long as it isn't one of them. */
export function cloudServices({ clientsList, isAlexaLinked, ctx }: Account, t: Translate): CloudService[] {
  const { services, service } = tk.cloud;
  const alexa: CloudService = {
    title: t(services.alexa),
    icon: 'services/alexa',
    linked: false,
    linkedDescription: t(service.linked_alexa),
    notLinkedDescription: t(service.not.linked_alexa),
  };
  const linked = clientsList.map((client): CloudService => {
    const { id: clientId, name, info } = client;
    if (isAlexaClient(client, ctx.env)) return { ...alexa, linked: true, clientId };
    const description = dynamicText(info);
    return {
      title: dynamicText(name),
      icon: 'ui/puzzle',
      linked: true,
      clientId,
      linkedDescription: description,
      notLinkedDescription: description,
    };
  });
  return isAlexaLinked ? linked : [alexa, ...linked];
}
