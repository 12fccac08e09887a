/** A file that came with the app. */
export async function readAsset(path: string): Promise<Uint8Array> {
  const answer = await fetch(new URL(path, document.baseURI));
  if (!answer.ok) throw new Error(`${path} is not there`);
  return new Uint8Array(await answer.arrayBuffer());
}
