/*
 * Wraps the password field for choosing a new password and takes the verdict on its length from
 * the cloud store.
 */
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { usePasswordOfPage } from './usePasswordOfPage';

/** Says at once when a password is too short for the cloud. */
export const NewPasswordInput = observerFC<ComponentProps<typeof PasswordInput>>(
  'NewPasswordInput',
  (inputProps) => {
    const { t } = useTranslation();
    const { showInvalidPasswordError: isTooShort } = useCloudStore();
    // The order of the spreads matters: the caller's props come last and win over those of the
    // page and over the defaults here, including `error`.
    return (
      <PasswordInput
        autoComplete="new-password"
        error={isTooShort}
        supportingText={isTooShort ? t(tk.cloud.registration.form_error.password.too_short) : ''}
        {...usePasswordOfPage()}
        {...inputProps}
      />
    );
  },
);
