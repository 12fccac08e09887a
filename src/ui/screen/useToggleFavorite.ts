import { useSave } from './useSave';

export interface Favorable {
  readonly isFavorite: boolean;
  setFavorite(isFavorite: boolean): Promise<void>;
}

/** Puts a thing on the dashboard, or takes it off. */
export function useToggleFavorite(item: Favorable): () => void {
  const { save } = useSave();
  return () => void save(() => item.setFavorite(!item.isFavorite));
}
