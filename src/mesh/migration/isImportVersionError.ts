/** Whether an import ended because the file is of a newer format than this app reads. */
export const isImportVersionError = <Status extends { type: string }>(
  status: Status,
): status is Extract<Status, { reason: 'version' }> =>
  status.type === 'error' && 'reason' in status && status.reason === 'version';
