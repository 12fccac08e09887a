import type { DrawingName, DrawingSource } from './DrawingSource';

const drawn = (drawing: DrawingName): DrawingSource => ({ drawing });

/** Width by height of each. What counts stands in the middle, since phones are narrower. */
export const ONBOARDING_PICTURE_RATIO = 900 / 1200;

/** For the dark theme. Those of the last page are one room in four moods. */
export const onboardingPictures = {
  welcome: drawn('onboarding/welcome'),
  control: drawn('onboarding/control'),
  moods: [
    drawn('onboarding/evening'),
    drawn('onboarding/guests'),
    drawn('onboarding/film'),
    drawn('onboarding/morning'),
  ],
} as const;
