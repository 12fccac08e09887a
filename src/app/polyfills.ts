// Expo's runtime loads the modules that are imported late.
import 'expo';
import { installSecureRandom } from '@/platform/secureRandom';

/** Libraries look for a random source while they load, so this is the first module of every entry. */
installSecureRandom();
