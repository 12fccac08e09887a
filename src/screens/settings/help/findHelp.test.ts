import { expect, test, vi } from 'vitest';
import translations from '@/core/translation/translations';
import { findHelp } from './findHelp';
import { firstHelp, help } from './help';

vi.mock('./helpPictures', () => ({ boxPictures: {}, remotePictures: {}, remoteEcoPictures: {} }));

const t = await translations;
const pages = [firstHelp(t), ...help(t).flatMap(({ data }) => data)];

test.each([
  ['My lamp is dark!', "Something doesn't work?"],
  ['switch does nothing', "Something doesn't work?"],
  ['RESET', 'Reset Device'],
  ['power came back', 'Behavior after power outage'],
  ['alexa', 'Gateway & Amazon Alexa'],
  ['pin', 'Lock App'],
  ['several phones', 'Share Network'],
  ['QR', 'Create/Import Mesh Network'],
  ['Where is the QR code?', 'Create/Import Mesh Network'],
])('whoever asks "%s" finds the page "%s" first', (question, title) => {
  expect(findHelp(pages, question)[0]?.help.title).toBe(title);
});

test('what no page knows is not found', () => {
  expect(findHelp(pages, 'submarine')).toEqual([]);
  expect(findHelp(pages, ' ?! ')).toEqual([]);
});

test('every page that a text names can be opened from it', () => {
  const titles = new Set(pages.map(({ title }) => `${title}`));
  const named = pages.flatMap(({ helpText }) => [...helpText.matchAll(/pages? \*\*(.+?)\*\*/g)]);
  expect(named.length).toBeGreaterThan(5);
  expect(named.map(([, title]) => title!).filter((title) => !titles.has(title))).toEqual([]);
});
