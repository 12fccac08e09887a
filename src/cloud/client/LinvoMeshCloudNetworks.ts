/*
 * Reads, stores and deletes an account's networks and their gateways by sending requests through
 * the shared CloudHttp and decoding the answers with the schemas of records. Uploads and updates
 * share one path: the file on the phone becomes a form part, the form is sent, and the answer is
 * decoded as the network's info. Nearly all unreadable answers fail the program; only the question
 * for a gateway turns them into an empty Option.
 */
import type { AxiosProgressEvent } from 'axios';
import { Effect } from 'effect';
import { filePart } from '@/platform/filePart';
import { type CloudHttp, FILE_TIME } from './CloudHttp';
import { CloudUnknownError } from './errors';
import {
  decodeAddGatewayResponse,
  decodeGetGatewayResponse,
  decodeGetNetworksResponse,
  decodeNetwork,
  decodeNetworkInfo,
} from './records';

interface NetworkFile {
  name: string;
  /** Where the file is on the phone. */
  uri: string;
}

/** Takes the share that has been sent, from 0 to 1. */
type ProgressListener = (fraction: number) => void;

/** The networks that an account keeps in the cloud, and their gateways. */
export class LinvoMeshCloudNetworks {
  constructor(private readonly http: CloudHttp) {}

  getNetworks() {
    return this.http.send({ url: '/networks' }).pipe(Effect.flatMap(decodeGetNetworksResponse));
  }

  uploadNetwork(file: NetworkFile, onProgress?: ProgressListener) {
    return this.sendFile('post', '/networks', file, onProgress);
  }

  updateNetwork(networkId: string, file: NetworkFile, onProgress?: ProgressListener) {
    return this.sendFile('put', `/networks/${networkId}`, file, onProgress);
  }

  getNetwork(networkId: string) {
    return this.http
      .send({ url: `/networks/${networkId}`, timeout: FILE_TIME })
      .pipe(Effect.flatMap(decodeNetwork));
  }

  delete(networkId: string) {
    return this.http.remove(`/networks/${networkId}`);
  }

  /** The cloud's name for the gateway's id is misspelt. */
  addGateway(networkId: string, gatwayId?: string) {
    // Without an id the spread adds nothing, so the body then holds networkId alone and no empty
    // field.
    const data = { networkId, ...(gatwayId && { gatwayId }) };
    return this.http
      .send({ method: 'post', url: '/gateways', data })
      .pipe(Effect.flatMap(decodeAddGatewayResponse));
  }

  getGateway(networkId: string) {
    // This decoder gives an Option and not a program, hence map and not flatMap. A request that
    // fails still fails here; only an answer of another shape becomes none.
    return Effect.map(this.http.send({ url: `/gateways/${networkId}` }), decodeGetGatewayResponse);
  }

  private sendFile(
    method: 'post' | 'put',
    url: string,
    { name, uri }: NetworkFile,
    onProgress?: ProgressListener,
  ) {
    const part = Effect.tryPromise({
      try: () => filePart(uri, name),
      catch: (err) => new CloudUnknownError({ err }),
    });
    return part.pipe(
      Effect.flatMap((file) => {
        const data = new FormData();
        data.append('file', file, name);
        const headers = { 'Content-Type': 'multipart/form-data' };
        // Stays undefined when nobody listens.
        const onUploadProgress = onProgress && fractionsFor(onProgress);
        return this.http.send({ method, url, data, headers, onUploadProgress, timeout: FILE_TIME });
      }),
      Effect.flatMap(decodeNetworkInfo),
    );
  }
}

/**
 * With 512 of 2048 bytes loaded the listener gets 0.25. A total of 0 is replaced by 1, so that 0
 * of 0 gives 0 and not NaN.
 */
const fractionsFor =
  (onProgress: ProgressListener) =>
  ({ loaded, total }: AxiosProgressEvent) =>
    onProgress(loaded / (total || 1));
