/*
 * Turns text into records, one for each line. A line passes through a fixed order of tests, and
 * the first that fits decides its type; what fits none is plain text.
 */
import { findImageSource } from './findImageSource';
import {
  LineHeadingSubType,
  LineListSubType,
  LineTaskSubType,
  LineType,
  type MarkdownLine,
} from './MarkdownLine';

/**
 * Just the start counts, so `***a***` is a divider too.
 */
const DIVIDER = /^(?:---|\*\*\*|___)/;
const HEADING = /^#+/;
const TASK = /^- \[([ x])\]/;
const BULLET = /^[+,*-] (?=.)/s;
const NUMBERED = /^([0-9]+):(?=.)/s;

/** Each line of the text becomes one record; there are no blocks. */
export const parseMarkdown = (markdown: string): MarkdownLine[] =>
  markdown.split('\n').map((line) => parseLine(line.trimStart()));

function parseLine(text: string): MarkdownLine {
  if (text === '') return { type: LineType.empty, text };
  if (DIVIDER.test(text)) return { type: LineType.divider, text };

  const level = HEADING.exec(text)?.[0].length ?? 0;
  // `##  Title` has level 2 and loses one space, which leaves ` Title`. Nothing is left of `##`,
  // and the empty string sends the line on to the later tests.
  const heading = level > 0 && text.slice(text[level] === ' ' ? level + 1 : level);
  if (heading) {
    // Eight signs give 7, which is cut down to h6.
    const subtype: LineHeadingSubType = Math.min(level - 1, LineHeadingSubType.h6);
    return { type: LineType.heading, subtype, text, content: heading };
  }

  // Must come before the bullets, because `- [ ] later` fits BULLET as well.
  const box = TASK.exec(text)?.[1];
  if (box) return { type: LineType.task, subtype: LineTaskSubType[box === 'x' ? 'done' : 'todo'], text };

  // Compared with undefined because `![]()` has an empty source and is still an image.
  const url = findImageSource(text);
  if (url !== undefined) return { type: LineType.image, text, content: { url } };

  if (BULLET.test(text)) {
    return { type: LineType.list, subtype: LineListSubType.unordered, text, content: text.slice(2) };
  }
  const marker = NUMBERED.exec(text)?.[1];
  if (marker) {
    const content = { marker, itemText: text.slice(marker.length + 1) };
    return { type: LineType.list, subtype: LineListSubType.styled, text, content };
  }
  return { type: LineType.text, text, content: text };
}
