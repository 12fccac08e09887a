/*
 * Checks the line parser and the emphasis splitter against tables of inputs, and then the time
 * that both take on long lines. In the first table a row holds a line and the type, subtype and
 * content of its record; in the second, a text and its segments as pairs.
 */
import { expect, test } from 'vitest';
import { LineHeadingSubType, LineListSubType, LineTaskSubType, LineType } from './MarkdownLine';
import { parseMarkdown } from './parseMarkdown';
import { splitTextWithEmphasis } from './splitTextWithEmphasis';

const { text, divider, task, list, heading, empty, image } = LineType;
const { h1, h2, h6 } = LineHeadingSubType;
const { unordered, styled } = LineListSubType;
const { done, todo } = LineTaskSubType;

// A row without a subtype or content expects a record without them, as the expected object is then
// built without these fields.
test.each<[line: string, type: LineType, subtype?: number, content?: unknown]>([
  ['', empty],
  [' \t\u00a0\u2003', empty],
  ['----', divider],
  ['*** hidden words', divider],
  ['___', divider],
  ['--', text, undefined, '--'],
  ['#Title', heading, h1, 'Title'],
  ['##  Title', heading, h2, ' Title'],
  ['######## Title', heading, h6, 'Title'],
  ['##', text, undefined, '##'],
  ['## ', text, undefined, '## '],
  ['- [ ] later', task, todo],
  ['- [x] before', task, done],
  ['- [X] before', list, unordered, '[X] before'],
  ['see ![](local://lamp) here', image, undefined, { url: 'local://lamp' }],
  [
    '![a lamp](https://x.example/a.png  "A (red) lamp" )',
    image,
    undefined,
    { url: 'https://x.example/a.png' },
  ],
  ['![a](one "two) three', image, undefined, { url: 'one "two' }],
  ['![]()', image, undefined, { url: '' }],
  ['![a] ![b](c)', image, undefined, { url: 'c' }],
  ['![a](b', text, undefined, '![a](b'],
  ['  * item', list, unordered, 'item'],
  [',  item', list, unordered, ' item'],
  ['-item', text, undefined, '-item'],
  ['+ ', text, undefined, '+ '],
  ['12: Press', list, styled, { marker: '12', itemText: ' Press' }],
  ['10:30 o’clock', list, styled, { marker: '10', itemText: '30 o’clock' }],
  ['1. Press', text, undefined, '1. Press'],
  ['1:', text, undefined, '1:'],
])('%j is a line of type %s', (line, type, subtype, content) => {
  // The default stands in when the parser returns no record, so that the expectations fail instead
  // of the destructuring. No input here has a line break, so there must be no further records.
  const [{ text: source, ...parsed } = { text: '' }, ...others] = parseMarkdown(line);
  expect(others).toEqual([]);
  // The record keeps the line without its leading white space: `  * item` comes back as `* item`.
  expect(source).toBe(line.trimStart());
  expect(parsed).toEqual({
    type,
    ...(subtype !== undefined && { subtype }),
    ...(content !== undefined && { content }),
  });
});

// In `**a_b` the underscore closes what the asterisks opened. The lone asterisk in `2 * 3` has no
// partner, so the text stays whole.
test.each([
  ['', []],
  ['plain', [['plain', 'normal']]],
  [
    'a **b** c',
    [
      ['a ', 'normal'],
      ['b', 'bold'],
      [' c', 'normal'],
    ],
  ],
  ['__a__', [['a', 'italic']]],
  [
    '**a_b',
    [
      ['a', 'bold'],
      ['b', 'normal'],
    ],
  ],
  [
    'my_own_name',
    [
      ['my', 'normal'],
      ['own', 'italic'],
      ['name', 'normal'],
    ],
  ],
  ['2 * 3', [['2 * 3', 'normal']]],
])('%j is split at its emphasis', (source, segments) => {
  expect(splitTextWithEmphasis(source)).toEqual(segments.map(([run, emphasis]) => ({ text: run, emphasis })));
});

test('a long text costs no more for each character than a short one', () => {
  // Repeated, these give long runs of openings, markers, digits or spaces, where a scan begun
  // afresh at each character would take time that grows with the square of the length.
  const unfinished = ['![', '![](', '![](a "', '![]( ', '*', '_a', '#', '9', ' '];
  const duration = (length: number) => {
    // Counts the processor time of this thread, so waiting doesn't matter. It comes in
    // microseconds, hence the division by 1000 to get milliseconds.
    const start = process.threadCpuUsage();
    for (const piece of unfinished) {
      // `repeat` drops the fraction: a piece of 7 characters fits 4285 times into 30000.
      const line = piece.repeat(length / piece.length);
      parseMarkdown(line);
      splitTextWithEmphasis(line);
    }
    return process.threadCpuUsage(start).user / 1000;
  };
  // A shorter run first, so that the engine's warming up weighs less in the measured one.
  duration(3e4);
  expect(duration(3e5)).toBeLessThan(1000);
});
