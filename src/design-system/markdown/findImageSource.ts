/**
 * The source of the first picture reference in a line, as in `![alternative text](source "title")`. Looks at
 * each character a fixed number of times, however many references begin and don't end.
 */
export function findImageSource(line: string): string | undefined {
  for (let start = line.indexOf('!['); start >= 0; ) {
    const altEnd = line.indexOf(']', start + 2);
    if (altEnd < 0) return undefined;
    if (line[altEnd + 1] === '(') return readSource(line, altEnd + 2);
    start = line.indexOf('![', altEnd + 1);
  }
  return undefined;
}

/** The shortest text that only white space and a title part from a closing parenthesis. */
function readSource(line: string, start: number): string | undefined {
  let sourceEnd = start;
  for (let position = start; position < line.length; position++) {
    const character = line[position]!;
    if (isSpace(character)) continue;
    if (character === ')') return line.slice(start, sourceEnd);
    if (character === '"') {
      const titleEnd = line.indexOf('"', position + 1);
      if (titleEnd >= 0 && line[skipSpaces(line, titleEnd + 1)] === ')') return line.slice(start, sourceEnd);
    }
    sourceEnd = position + 1;
  }
  return undefined;
}

const isSpace = (character: string): boolean => character.trim() === '';

function skipSpaces(line: string, start: number): number {
  let position = start;
  while (position < line.length && isSpace(line[position]!)) position++;
  return position;
}
