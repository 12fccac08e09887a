import { installSecureRandom } from '@/platform/secureRandom';

/** Libraries look for a random source while they load, so this is the first module of every entry. */
installSecureRandom();
