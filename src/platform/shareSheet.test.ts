import { shareAsync } from 'expo-sharing';
import { expect, test, vi } from 'vitest';
// The browser's form would be taken without the ending.
import { shareSheet } from './shareSheet.ts';

vi.mock('./files', () => vi.importActual('./files.ts'));
vi.mock('expo-sharing', () => ({ shareAsync: vi.fn() }));
vi.mock('expo-file-system', () => ({
  Paths: { cache: { uri: '' }, document: { uri: '' }, bundle: { uri: '' } },
}));

test.each(['', 'file://'])('a file is shared under its own name, whatever that holds', async (scheme) => {
  const path = '/data/100 % ä/home #2? 50%25.linvo';
  await shareSheet.open({ title: 'Share', url: `${scheme}${path}`, type: 'text/plain' });
  // Left unencoded, the # would end the pathname there, and the rest of the name would land in the
  // hash.
  const { pathname, hash, search } = new URL(vi.mocked(shareAsync).mock.lastCall![0]);
  expect([decodeURIComponent(pathname), hash, search]).toEqual([path, '', '']);
});
