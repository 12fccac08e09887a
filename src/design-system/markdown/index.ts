export { type MarkdownImageMap, MarkdownImageView, type MarkdownPictureProps } from './MarkdownImageView';
export {
  LineHeadingSubType,
  LineListSubType,
  LineTaskSubType,
  LineType,
  type MarkdownLine,
  stringifyLine,
} from './MarkdownLine';
export { type MarkdownStyles, MarkdownView } from './MarkdownView';
export { parseMarkdown } from './parseMarkdown';
export { emphasisTags, splitTextWithEmphasis } from './splitTextWithEmphasis';
