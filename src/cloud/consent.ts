import { Effect } from 'effect';
import { Logger } from '@/core/logger/Logger';
import type { linkingService } from '@/core/services/LinkingService';
import { answerAddress } from './answerAddress';
import { attempt } from './attempt';
import { hasSessionEnded } from './client/errors';
import type { LinvoMeshCloudAccountLinking } from './client/LinvoMeshCloudAccountLinking';
import type { ConsentData } from './client/records';

/** Another service asks for access to the account. */
export interface ConsentRequest {
  consentData: ConsentData;
  redirect_uri: string;
  /** The service knows its question by it. */
  state: string;
}

const logger = new Logger('store:cloud');

/** Answers the service once the cloud knows it. What the cloud doesn't grant is refused. */
export const answerConsent = (
  client: LinvoMeshCloudAccountLinking,
  links: Pick<typeof linkingService, 'openURL'>,
  isAllowed: boolean,
  { consentData, redirect_uri, state }: ConsentRequest,
) =>
  Effect.gen(function* () {
    const refusal: Record<string, string> = {
      error: 'access_denied',
      state,
      error_description: 'Failed to allow access',
    };
    const answer = isAllowed
      ? yield* client.allow(consentData).pipe(
          Effect.map((code) => ({ code, state, source: 'app' })),
          Effect.catchIf(
            (failure) => !hasSessionEnded(failure),
            () => Effect.succeed(refusal),
          ),
        )
      : yield* Effect.as(client.deny(consentData), refusal);
    yield* attempt(() => links.openURL(answerAddress(redirect_uri, answer))).pipe(
      // The error may quote the address, with the code in it.
      Effect.catch(() => Effect.sync(() => logger.error('could not hand the answer over'))),
    );
  });
