import axios, { type AxiosInstance } from 'axios';
import { UUIDRegex } from '@/mesh/formats/configValues';
import { httpAdapter } from '@/platform/httpAdapter';

/** Takes the share of the transfer that is done, from 0 to 1. */
type ProgressListener = (fraction: number) => void;

/** For a network's whole document. Android alone would wait for ever, and nobody may leave the page meanwhile. */
const ANSWER_TIME = 120_000;

const SETUP_LINK = new RegExp(`/setup/${UUIDRegex.source}`, 'i');

const following = (onProgress?: ProgressListener) =>
  onProgress &&
  (({ loaded, total }: { loaded: number; total?: number }) => onProgress(loaded / (total || 1)));

/** The web service that keeps networks which an installer has prepared. */
export class API {
  private readonly http: AxiosInstance;

  constructor(bearerToken: string) {
    this.http = axios.create({
      headers: { Authorization: `Bearer ${bearerToken}` },
      timeout: ANSWER_TIME,
      ...(httpAdapter && { adapter: httpAdapter }),
    });
  }

  /** Turns the link of a QR code into the address of an operation. */
  patchUrl(link: string, operation: string): string {
    return link.replaceAll('/setup/', `/api/${operation}/`).trim();
  }

  async getTemplate(link: string, onProgress?: ProgressListener): Promise<unknown> {
    return this.get(link, 'template/setup', onProgress);
  }

  async getSetupStatus(link: string): Promise<unknown> {
    return this.get(link, 'setup/info');
  }

  uploadNetwork(link: string, file: Blob, onProgress?: ProgressListener) {
    const form = new FormData();
    form.append('file', file);
    const onUploadProgress = following(onProgress);
    return this.http.post(this.patchUrl(link, 'setup'), form, { onUploadProgress });
  }

  /** The service counts each download. */
  async downloadNetwork(link: string, onProgress?: ProgressListener): Promise<unknown> {
    return this.get(link, 'setup-count', onProgress);
  }

  isProvisionUrl(text: string): boolean {
    return SETUP_LINK.test(text);
  }

  private async get(link: string, operation: string, onProgress?: ProgressListener): Promise<unknown> {
    const onDownloadProgress = following(onProgress);
    const { data } = await this.http.get<unknown>(this.patchUrl(link, operation), { onDownloadProgress });
    return data;
  }
}
