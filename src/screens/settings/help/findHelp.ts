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

/** Other scripts say much with a single sign. */
const isShort = (word: string) => /^[a-z']{0,2}$/i.test(word);

const wordsOf = (text: string) => text.split(/[\s.,;:!?"()*]+/).filter(Boolean);

/** Short words such as "my" and "is" are everywhere, unless somebody asks for nothing else, or for a "TV". */
function tellingWords(question: string): string[] {
  const words = wordsOf(question);
  const isLoud = question === question.toUpperCase();
  const isTelling = (word: string) =>
    !isShort(word) || words.length === 1 || (/^[A-Z]{2}$/.test(word) && !isLoud);
  return words.filter(isTelling).map(plain);
}

/** A short word also stands in longer ones that have nothing to do with it. */
const has = (text: string, word: string) =>
  isShort(word) ? wordsOf(text).includes(word) : text.includes(word);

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
  const words = tellingWords(question);
  const pages = entries.map((help) => {
    const lines = [...linesOf(help)].map((line) => {
      const text = plain(line.text);
      return { ...line, words: words.filter((word) => has(text, word)) };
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
