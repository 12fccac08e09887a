import type { SecureSessionService } from '../SecureSessionService';
import { CloudHttp } from './CloudHttp';
import { LinvoMeshCloudAccountLinking } from './LinvoMeshCloudAccountLinking';
import { LinvoMeshCloudAuth } from './LinvoMeshCloudAuth';
import { LinvoMeshCloudNetworks } from './LinvoMeshCloudNetworks';

/** The web API of the cloud. Each operation is a program, and nothing is sent before it runs. */
export class LinvoMeshCloudClient {
  readonly auth: LinvoMeshCloudAuth;
  readonly accountLinking: LinvoMeshCloudAccountLinking;
  readonly networks: LinvoMeshCloudNetworks;

  constructor(baseUrl: string, sessionService: SecureSessionService) {
    const http = new CloudHttp(baseUrl.replace(/\/+$/, ''), sessionService);
    this.auth = new LinvoMeshCloudAuth(http, sessionService);
    this.accountLinking = new LinvoMeshCloudAccountLinking(http);
    this.networks = new LinvoMeshCloudNetworks(http);
  }
}
