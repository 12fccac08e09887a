import { Effect } from 'effect';
import type { CloudHttp } from './CloudHttp';
import {
  type AccountLinkingQueryParams,
  type ConsentData,
  decodeAccountLinkingInfo,
  decodeAllowAccountLinking,
  decodeAppToAppLinkingURLs,
  decodeLinkedClients,
} from './records';

/** Other services that may use the account, such as a voice assistant. */
export class LinvoMeshCloudAccountLinking {
  constructor(private readonly http: CloudHttp) {}

  getLinkedClients() {
    return this.http.send({ url: '/clients/linked' }).pipe(Effect.flatMap(decodeLinkedClients));
  }

  unlinkClient(clientId: string) {
    return this.http.remove(`/clients/linked/${encodeURIComponent(clientId)}`);
  }

  /** Who asks for access, and for what. Fails unless the cloud knows the client and its address. */
  getAccountLinkingInfo(params: AccountLinkingQueryParams) {
    return this.http
      .send({ url: '/mobile/accountLinkingInfo', params })
      .pipe(Effect.flatMap(decodeAccountLinkingInfo));
  }

  /** Gives the code with which the other service gets its access. */
  allow(data: ConsentData) {
    return this.http.send({ method: 'post', url: '/mobile/allowAccountLinking', data }).pipe(
      Effect.flatMap(decodeAllowAccountLinking),
      Effect.map(({ code }) => code),
    );
  }

  deny(data: ConsentData) {
    return Effect.asVoid(this.http.send({ method: 'post', url: '/mobile/denyAccountLinking', data }));
  }

  /** Where the voice assistant lets its user confirm. It sends the state back. */
  getAppToAppLinkingURLs(state: string) {
    const withState = (link: string) => `${link}&${new URLSearchParams({ state })}`;
    return this.http.send({ url: '/mobile/amazonAppToAppLinkingUrls' }).pipe(
      Effect.flatMap(decodeAppToAppLinkingURLs),
      Effect.map(({ universalLink, fallbackLink }) => ({
        universalLink: withState(universalLink),
        fallbackLink: withState(fallbackLink),
      })),
    );
  }

  link(code: string) {
    return Effect.asVoid(
      this.http.send({ method: 'post', url: '/mobile/linkAmazonAccount', data: { code } }),
    );
  }
}
