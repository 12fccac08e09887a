import {
  CloudImportError,
  CloudNetworkError,
  type CloudRegistrationError,
  CloudRegistrationFormErrorReason,
} from '@/cloud/client/errors';
import type { Translate } from '@/core/translation';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';

const { offline, other } = tk.cloud.failure;

/** What there is to say about a failure that a page expects no more than others. */
export function failureText(failure: unknown): TextKey {
  if (failure instanceof CloudNetworkError && failure.status === undefined) return offline;
  if (!(failure instanceof CloudImportError)) return other;
  return {
    stranger: tk.network_import.error.stranger.title,
    version: tk.network_import.incompatible_alert.description,
    unknown: other,
  }[failure.reason];
}

const { form_error } = tk.cloud.registration;
const refusals: Record<CloudRegistrationFormErrorReason, TextKey> = {
  [CloudRegistrationFormErrorReason.ALREADY_REGISTERED]: form_error.already_registered,
  [CloudRegistrationFormErrorReason.TOO_SIMILAR]: form_error.password.too_similar,
  [CloudRegistrationFormErrorReason.NOT_A_VALID_EMAIL]: form_error.not_a_valid_email,
  [CloudRegistrationFormErrorReason.PASSWORD_TOO_SHORT]: form_error.password.too_short,
  [CloudRegistrationFormErrorReason.PASSWORD_FOUND_IN_DATABASE]: form_error.password.found_in_breach,
};

/** Why the cloud refuses an address or a password, a line for each reason. */
export const refusalText = ({ reasons }: CloudRegistrationError, t: Translate): string =>
  reasons.map((reason) => t(refusals[reason])).join('\n');
