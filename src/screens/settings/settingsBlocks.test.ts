import { expect, test } from 'vitest';
import { settingsBlocks } from './settingsBlocks';

const home = {
  hasNetwork: true,
  hasGateway: false,
  isLocked: false,
  isDebugMode: false,
  isDemoModusAvailable: false,
  appMode: 'user',
} as const;

test.each([
  [{ hasNetwork: false }, 'appearance | help about'],
  [{ hasNetwork: false, isLocked: true }, 'help about'],
  [{ isLocked: true, hasGateway: true, isDebugMode: true }, 'help about'],
  [{}, 'network | appearance | help about'],
  [{ appMode: 'project', hasGateway: true }, 'gateway network expert | appearance | help about'],
  [{ isDebugMode: true }, 'network | test log | appearance | help about'],
  [{ isDebugMode: true, isDemoModusAvailable: true }, 'network | test demo log | appearance | help about'],
] as const)('with %j the settings offer "%s"', (changes, entries) => {
  const blocks = settingsBlocks({ ...home, ...changes });
  expect(blocks.map((block) => block.map(({ action }) => action).join(' ')).join(' | ')).toBe(entries);
});
