import { CloudNetworkError } from '@/cloud/client/errors';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { failureText } from '../cloud/cloudFailure';

/** Whether it was the cloud or the gateway that didn't do its part. */
export const linkingFailureText = (failure: unknown): TextKey =>
  failure instanceof CloudNetworkError ? failureText(failure) : tk.device.remote.error_description;
