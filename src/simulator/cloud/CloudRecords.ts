import type { KeyValueStore } from '@/platform/keyValueStore';

export interface Mail {
  to: string;
  kind: 'verification' | 'recovery';
  code: string;
  /** The form in which the code counts. */
  flow: string;
  /** A code works once. */
  isUsed: boolean;
  /** Opens the app when it is followed on the phone. */
  link: string;
}

export interface StoredNetwork {
  id: string;
  name: string;
  networkKey: string;
  creationDate: string;
  updateDate: string;
  /** The network's document, as JSON text. */
  network: string;
  gateway?: { id: string; token: string };
}

export interface Account {
  email: string;
  password: { salt: string; hash: string };
  isVerified: boolean;
  networks: StoredNetwork[];
  /** When each linked service was linked, by its id. */
  links: Record<string, string>;
}

interface Records {
  accounts: Account[];
  /** Whose each session token is. */
  sessions: Record<string, string>;
  mails: Mail[];
  /** The kinds of the forms that are open, by their ids. */
  flows: Record<string, string>;
}

const KEY = 'records';

/** What the cloud keeps, apart from the phone's own storage. */
export class CloudRecords implements Records {
  accounts: Account[] = [];
  sessions: Record<string, string> = {};
  mails: Mail[] = [];
  flows: Record<string, string> = {};

  constructor(private readonly store?: KeyValueStore) {
    const text = store?.getString(KEY);
    if (text) Object.assign(this, JSON.parse(text));
  }

  save(): void {
    const { accounts, sessions, mails, flows } = this;
    this.store?.set(KEY, JSON.stringify({ accounts, sessions, mails, flows } satisfies Records));
  }

  accountOf(email: string): Account | undefined {
    const address = email.trim().toLowerCase();
    return this.accounts.find((account) => account.email.toLowerCase() === address);
  }

  accountOfSession(token: string): Account | undefined {
    return Object.hasOwn(this.sessions, token) ? this.accountOf(this.sessions[token] ?? '') : undefined;
  }

  remove(account: Account): void {
    this.accounts = this.accounts.filter((other) => other !== account);
    this.sessions = Object.fromEntries(
      Object.entries(this.sessions).filter(([, email]) => email !== account.email),
    );
  }
}
