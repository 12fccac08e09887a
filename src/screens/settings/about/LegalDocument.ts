export interface LegalDocument {
  /** A line break in it begins a second line. */
  title: string;
  /** Dates the document. */
  updated: string;
  info: string;
  markdown: string;
}
