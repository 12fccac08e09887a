/**
 * Cuts text into normal, italic and bold runs, in their order and without the markers. Matches of
 * one pattern become the emphasised runs, and what lies between them is normal.
 */
export interface EmphasisSegment {
  text: string;
  emphasis: 'normal' | 'italic' | 'bold';
}

/** Around bold text and around italic text. */
export const emphasisTags = ['**', '_'];

/** Any marker closes what any other has opened. */
const EMPHASIS = /(\*\*|__|\*|_)(.*?)(?:\*\*|__|\*|_)/gs;

export function splitTextWithEmphasis(text: string): EmphasisSegment[] {
  const segments: EmphasisSegment[] = [];
  let end = 0;
  for (const match of text.matchAll(EMPHASIS)) {
    const [whole, marker, run = ''] = match;
    if (match.index > end) segments.push({ text: text.slice(end, match.index), emphasis: 'normal' });
    // `__` gives italic, as bold needs `**`. Nothing between two markers, as in `****`, still
    // gives a segment, with empty text.
    segments.push({ text: run, emphasis: marker === '**' ? 'bold' : 'italic' });
    end = match.index + whole.length;
  }
  if (end < text.length) segments.push({ text: text.slice(end), emphasis: 'normal' });
  return segments;
}
