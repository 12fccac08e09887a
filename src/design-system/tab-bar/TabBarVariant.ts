/** "primary" has the icon above the label, "secondary" beside it. */
export type TabBarVariant = 'primary' | 'secondary';

/** The width of a tab in a bar that scrolls. */
export const SCROLLABLE_TAB_WIDTH = 88;
