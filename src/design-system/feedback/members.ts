export interface Member {
  /** The person's account at the issue tracker. */
  id: string;
  name: string;
}

/**
 * Who may be named as requester of a story. The third and the fourth own every story. These are samples: a
 * team puts its own accounts into the settings of its tracker.
 */
export const MEMBERS: readonly Member[] = [
  { id: '', name: 'Other' },
  { id: '00000000-0000-4000-8000-000000000001', name: 'Support' },
  { id: '00000000-0000-4000-8000-000000000002', name: 'Development' },
  { id: '00000000-0000-4000-8000-000000000003', name: 'Design' },
];
