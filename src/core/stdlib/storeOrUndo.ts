/** For what a person decides. If it can't be stored, all is as it was, and this rejects. */
export async function storeOrUndo(store: () => Promise<void>, undo: () => void): Promise<void> {
  try {
    await store();
  } catch (error) {
    undo();
    throw error;
  }
}
