import { Chance } from './Chance';
import type { Deed } from './Deed';
import { deedsOfOwner } from './deedsOfOwner';
import { whenOffered } from './whenOffered';

/** In which the page of the last one goes. */
const BETWEEN_DEEDS = 1000;

/** What leaves something on the devices that another phone knows otherwise. */
export const CHANGES = [
  'makeGroup',
  'changeGroup',
  'deleteGroup',
  'moveDevice',
  'makeScene',
  'changeScene',
  'deleteScene',
  'changePreset',
  'makeSchedule',
  'planAhead',
  'toggleSchedule',
  'deleteSchedule',
  'setButton',
  'setSceneButton',
  'makeRoom',
  'deleteRoom',
  'changePorts',
  'deleteDevice',
  'resetByHand',
] as const satisfies (keyof typeof deedsOfOwner)[];

/** Two people at home go on with a phone each, and one of them takes over the network of the other. */
export const partWays: Deed = (place, chance, step) => {
  const keepsRest = chance.happens(0.5);
  const seeds = [chance.below(2 ** 32), chance.below(2 ** 32)];
  const diary: string[] = [];
  const [here, there] = seeds.map((seed, index) => async () => {
    const own = new Chance(seed);
    // The app says that such a device is lost with the network that is replaced, whatever this phone did with it.
    const changes = index === 0 || keepsRest ? CHANGES : CHANGES.filter((name) => name !== 'deleteDevice');
    for (let deeds = 1 + own.below(3); deeds > 0; deeds -= 1) {
      await new Promise((resolve) => setTimeout(resolve, BETWEEN_DEEDS));
      // Nothing that both make has the same name.
      const deed = own.anyOf(changes);
      const idea = deedsOfOwner[deed](place, own, step + (deeds + 3 * index) / 10);
      if (!idea) continue;
      const offered = whenOffered(deed, place);
      if (offered) await offered;
      const [text, act] = idea;
      // Whatever comes of it, the phones meet again.
      const end = await Promise.resolve<unknown>(act()).catch((error) => `fails: ${error}`);
      diary.push(`${index === 0 ? 'this' : 'the other'} phone ${text}: ${end ?? 'done'}`);
    }
  });
  const act = async () => {
    await place.onBothPhones(here!, there!, keepsRest);
    await place.owner.forgetAbsent(place.home);
    return diary.join('; ');
  };
  return [`uses two phones, and then ${keepsRest ? 'combines' : 'replaces'} the network`, act];
};
