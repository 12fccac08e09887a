/** Takes back the page's own margin, for what reaches from edge to edge. */
export const fullWidth = { marginHorizontal: -16 };
