import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { DrawingSource } from '@/ui/pictures/DrawingSource';
import { onboardingPictures } from '@/ui/pictures/onboardingPictures';
import { testIds } from '@/ui/testIds';

interface OnboardingPage {
  title: TextKey;
  /** Several of them take turns. */
  images: readonly DrawingSource[];
  testID: string;
}

export const onboardingPages: readonly OnboardingPage[] = [
  {
    title: tk.intro.title.screen0,
    images: [onboardingPictures.welcome],
    testID: testIds.onboarding.welcome,
  },
  {
    title: tk.intro.title.screen1,
    images: [onboardingPictures.control],
    testID: testIds.onboarding.screen1,
  },
  {
    title: tk.intro.title.screen2,
    images: onboardingPictures.moods,
    testID: testIds.onboarding.finish,
  },
];
