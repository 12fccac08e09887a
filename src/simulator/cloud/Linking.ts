/*
 * Keeps track of which services an account is linked to. Linking a service takes two calls: the
 * first checks the request and stores a question under a new challenge, the second agrees or
 * denies and takes the question away. The voice assistant can also be linked the other way round,
 * with a code issued here beforehand. Links are stored in the account, while open questions and
 * unused codes live in this object alone and are gone with it.
 */
import { newId } from '@/simulator/newId';
import type { Account } from './CloudRecords';
import type { CloudResponse } from './CloudRequest';
import type { AccountRoutes } from './routes';
import { ASSISTANT_URL, type LinkableService, services, voiceAssistant } from './services';

const DONE: CloudResponse = { status: 204 };
const FORBIDDEN: CloudResponse = { status: 403 };

/** What a service asks of the owner of an account. */
interface Question {
  account: Account;
  service: LinkableService;
  cookie: string;
}

/** Which services may use an account. */
export class Linking {
  /** Those that nobody has answered, by their challenges. */
  private readonly questions = new Map<string, Question>();
  /** Codes of the voice assistant that nobody has used. */
  private readonly assistantCodes = new Set<string>();

  /** For an owner who has agreed in the voice assistant's own app. */
  issueAssistantCode(): string {
    const code = newId();
    this.assistantCodes.add(code);
    return code;
  }

  readonly routes: AccountRoutes = {
    'GET /clients/linked': ({ account }) => ({
      status: 200,
      body: services
        .filter(({ id }) => Object.hasOwn(account.links, id))
        .map((service) => ({ ...service, linkTime: account.links[service.id] })),
    }),
    'DELETE /clients/linked/:id': ({ account, params: { id = '' } }) => {
      if (!Object.hasOwn(account.links, id)) return { status: 404 };
      delete account.links[id];
      return DONE;
    },
    'GET /mobile/accountLinkingInfo': ({ account, query }) => {
      const service = services.find(({ id }) => id === query.get('client_id'));
      const scope = query.get('scope')?.split(' ') ?? [];
      // The redirect address must be listed for the service, and each requested permission must be
      // one that the service has. A request without a scope asks for none and passes that last
      // test.
      const isAllowed =
        query.get('response_type') === 'code' &&
        service?.redirectUris.includes(query.get('redirect_uri') ?? '') &&
        scope.every((name) => service.permissions.some((permission) => permission === name));
      if (!service || !isAllowed) return FORBIDDEN;
      const challenge = newId();
      const cookie = newId();
      this.questions.set(challenge, { account, service, cookie });
      const consentData = { challenge, requested_scope: scope, requested_token_audience: [], cookie };
      return { status: 200, body: { client: { name: service.name }, consentData } };
    },
    'POST /mobile/allowAccountLinking': ({ account, body }) => {
      const question = this.take(account, body);
      if (!question) return FORBIDDEN;
      account.links[question.service.id] = new Date().toISOString();
      return { status: 200, body: { code: newId() } };
    },
    'POST /mobile/denyAccountLinking': ({ account, body }) => (this.take(account, body) ? DONE : FORBIDDEN),
    'GET /mobile/amazonAppToAppLinkingUrls': () => ({
      status: 200,
      body: {
        universalLink: `${ASSISTANT_URL}/app?client_id=linvo`,
        fallbackLink: `${ASSISTANT_URL}/web?client_id=linvo`,
      },
    }),
    'POST /mobile/linkAmazonAccount': ({ account, body }) => {
      const { code = '' } = (body ?? {}) as { code?: string };
      // Deleting tells whether the code was there, so checking it and using it up are one step,
      // and a second try gets 403.
      if (!this.assistantCodes.delete(code)) return FORBIDDEN;
      account.links[voiceAssistant.id] = new Date().toISOString();
      return DONE;
    },
  };

  /** A question is answered once, by the app that it was shown to. */
  private take(account: Account, body: unknown): Question | undefined {
    const { challenge = '', cookie } = (body ?? {}) as { challenge?: string; cookie?: string };
    const question = this.questions.get(challenge);
    // For an unknown challenge and a body without a cookie, both cookies are undefined and count
    // as equal; it is the comparison of accounts that refuses then. A mismatch leaves the question
    // open for the right app.
    if (question?.cookie !== cookie || question?.account !== account) return undefined;
    this.questions.delete(challenge);
    return question;
  }
}
