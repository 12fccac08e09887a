import { LineType, parseMarkdown, splitTextWithEmphasis } from '@/design-system';
import type { HelpEntry } from './HelpEntry';

export interface FoundHelp {
  help: HelpEntry;
  /** What the page says about it. Nothing if its title does. */
  line?: string;
}

const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** Short words such as "my" and "is" are everywhere. Other scripts say much with a single sign. */
const isTelling = (word: string) => !/^[a-z']{0,2}$/.test(word);

function* linesOf({ title, subtitle, helpText }: HelpEntry) {
  yield { text: title, weight: 3, isTitle: true };
  if (subtitle !== title) yield { text: subtitle, weight: 3 };
  for (const line of parseMarkdown(helpText)) {
    if (line.type === LineType.heading) yield { text: line.content, weight: 2 };
    if (line.type === LineType.text) yield { text: line.content, weight: 1 };
    if (line.type === LineType.list) {
      const { content } = line;
      yield { text: typeof content === 'string' ? content : content.itemText, weight: 1 };
    }
  }
}

const withoutMarks = (text: string) =>
  splitTextWithEmphasis(text.trim())
    .map((segment) => segment.text)
    .join('');

/** The pages with most words of a question, best first. */
export function findHelp(entries: readonly HelpEntry[], question: string): FoundHelp[] {
  const words = plain(question)
    .split(/[\s.,;:!?"()]+/)
    .filter(isTelling);
  const pages = entries.map((help) => {
    const lines = [...linesOf(help)].map((line) => {
      const text = plain(line.text);
      return { ...line, words: words.filter((word) => text.includes(word)) };
    });
    const best = lines.reduce((one, other) =>
      other.words.length * 4 + other.weight > one.words.length * 4 + one.weight ? other : one,
    );
    return {
      help,
      line: best.isTitle ? undefined : withoutMarks(best.text),
      wordCount: new Set(lines.flatMap((line) => line.words)).size,
      score: best.words.length * 4 + best.weight,
    };
  });
  const most = Math.max(...pages.map(({ wordCount }) => wordCount));
  return pages
    .filter(({ wordCount }) => wordCount > 0 && wordCount === most)
    .sort((one, other) => other.score - one.score)
    .map(({ help, line }) => ({ help, line }));
}
