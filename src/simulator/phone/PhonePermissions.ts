import type { AndroidPermission, PermissionAnswer, Permissions } from '@/platform/permissions';
import type { PhoneAppState } from './PhoneAppState';
import { Signal } from './Signal';

const STORAGE_KEY = 'simulated-phone.permissions';

/** The permissions that the phone's owner gave the app. They last until the scenario takes them back. */
export class PhonePermissions implements Permissions {
  /** What the owner answers from now on; "granted" unless set. */
  readonly answers: Partial<Record<AndroidPermission, PermissionAnswer>> = {};
  /** Every permission that the app asked for. */
  readonly asked: AndroidPermission[] = [];
  /** For permissions without such an answer. Pages with somebody before them may ask that person. */
  askOwner: (permissions: readonly AndroidPermission[]) => Promise<PermissionAnswer> = async () => 'granted';
  private readonly granted: Set<string>;
  private readonly changed = new Signal();

  constructor(private readonly appState: PhoneAppState) {
    this.granted = new Set(storedPermissions());
  }

  onChange = this.changed.add;

  isGranted = (permission: AndroidPermission): boolean => this.granted.has(permission);

  check = async (permission: AndroidPermission): Promise<boolean> => this.isGranted(permission);

  request = async (permission: AndroidPermission): Promise<PermissionAnswer> =>
    (await this.requestAll([permission]))[0]!;

  requestAll = async (permissions: readonly AndroidPermission[]): Promise<PermissionAnswer[]> => {
    this.asked.push(...permissions);
    const open = permissions.filter((permission) => !this.answers[permission]);
    const answer = open.length > 0 ? await this.askOwner(open) : 'granted';
    const answers = permissions.map((permission) => this.answers[permission] ?? answer);
    for (const [index, permission] of permissions.entries())
      this.set(permission, answers[index] === 'granted');
    // The dialog covered the app, which comes back to the front when it has gone.
    setTimeout(() => this.appState.set('active'));
    return answers;
  };

  /** The owner changes a permission in the system settings. */
  set(permission: AndroidPermission, isGranted: boolean): void {
    if (isGranted) this.granted.add(permission);
    else this.granted.delete(permission);
    globalThis.localStorage?.setItem(STORAGE_KEY, JSON.stringify([...this.granted]));
    this.changed.emit();
  }
}

/** The page must open whatever became of the record. */
function storedPermissions(): string[] {
  try {
    const stored: unknown = JSON.parse(globalThis.localStorage?.getItem(STORAGE_KEY) ?? '[]');
    return Array.isArray(stored) ? stored : [];
  } catch {
    return [];
  }
}
