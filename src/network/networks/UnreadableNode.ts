/** A node that the network lists, but whose record is damaged. */
export interface UnreadableNode {
  id: string;
  /** What its first device was called, if the record still tells. */
  name: string | undefined;
  /** Nothing at all is stored of it otherwise. */
  isStored: boolean;
}
