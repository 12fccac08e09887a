/*
 * Checks which addresses may load in the video player and which are passed on to be opened
 * outside.
 */
import { expect, test } from 'vitest';
import { videoLinks } from './videoLinks';

const player = 'https://videos.example/embed/abc';

test.each([
  ['the player', `${player}?rel=0`, true, []],
  ['an empty page', 'about:blank', true, []],
  ['another page', 'https://shop.example/', false, ['https://shop.example/']],
  ['a link that starts another app', 'intent://pay#Intent;end', false, []],
])('%s', (_, url, stays, outside) => {
  // Collects the links passed on: the intent link must be refused and still leave this empty.
  const opened: string[] = [];
  expect(videoLinks(player, (link) => opened.push(link))(url)).toBe(stays);
  expect(opened).toEqual(outside);
});
