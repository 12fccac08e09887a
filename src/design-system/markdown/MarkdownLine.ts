/**
 * Describes lines of markdown as a union told apart by `type`, on which `subtype` and `content`
 * depend; `stringifyLine` gives back a line's `text`. The enums are numeric and start at 0, so
 * `LineType.text` and the first member of each subtype are falsy: compare with the member, not by
 * truthiness.
 */
export enum LineType {
  text,
  divider,
  task,
  list,
  heading,
  empty,
  image,
}

export enum LineListSubType {
  unordered,
  ordered,
  styled,
}

export enum LineTaskSubType {
  done,
  todo,
}

export enum LineHeadingSubType {
  h1,
  h2,
  h3,
  h4,
  h5,
  h6,
}

/** One line of a markdown text. `text` is the whole line without its indentation. */
export type MarkdownLine = { text: string } & (
  | { type: LineType.empty | LineType.divider }
  | { type: LineType.text; content: string }
  | { type: LineType.heading; subtype: LineHeadingSubType; content: string }
  | { type: LineType.task; subtype: LineTaskSubType }
  | { type: LineType.list; subtype: LineListSubType.unordered; content: string }
  | { type: LineType.list; subtype: LineListSubType.styled; content: { marker: string; itemText: string } }
  | { type: LineType.image; content: { url: string } }
);

export const stringifyLine = ({ text }: MarkdownLine): string => text;
