/** How the state of a set-up task reads in the log. */
export const autoBindingStateDebugDescription = ({
  type,
  reason,
}: {
  type: string;
  reason?: string;
}): string => (reason === undefined ? type : `${type}/${reason}`);
