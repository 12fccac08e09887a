/*
 * Builds a cloud client on the shared session service, anew with each call.
 */
import { sessionService } from '../SecureSessionService';
import { LinvoMeshCloudClient } from './LinvoMeshCloudClient';

export const meshCloudService = (baseUrl: string): LinvoMeshCloudClient =>
  new LinvoMeshCloudClient(baseUrl, sessionService);
