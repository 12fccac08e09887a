/** What a phone may tell of its camera. */
export interface CameraOptics {
  /** Of the format that it takes photos in. */
  photo?: { width: number; height: number; fieldOfViewInDegrees: number };
  /** How near a thing may be to the lens. */
  minFocusDistance?: number;
  neutralZoom?: number;
  minZoom?: number;
  maxZoom?: number;
}

/** How wide a code is held to be, in the unit of the focus distance. */
const CODE_WIDTH = 20;

/** Lets a small code fill the picture from so far away that the camera can still focus on it. */
export function recommendedZoom({
  photo,
  minFocusDistance,
  neutralZoom = 1,
  minZoom = 1,
  maxZoom = Number.POSITIVE_INFINITY,
}: CameraOptics): number {
  if (!photo || !minFocusDistance) return 1;
  const fieldOfView = (photo.fieldOfViewInDegrees * Math.PI) / 180;
  const distance = CODE_WIDTH / (photo.height / photo.width) / Math.tan(fieldOfView);
  // From 90 degrees on the distance is no distance any more.
  if (distance <= 0) return maxZoom === Number.POSITIVE_INFINITY ? neutralZoom : maxZoom;
  const zoom = distance < minFocusDistance ? minFocusDistance / distance : neutralZoom;
  return Math.min(Math.max(zoom, minZoom), maxZoom);
}

/** From 0, the whole picture, to 1, the closest: how cameras are told their zoom. */
export function zoomShare(optics: CameraOptics): number {
  const { minZoom = 1, maxZoom = Number.POSITIVE_INFINITY } = optics;
  return (recommendedZoom(optics) - minZoom) / (maxZoom - minZoom);
}
