import { Chance } from './Chance';
import type { Deed, Surroundings } from './Deed';
import { deedsOfOwner } from './deedsOfOwner';
import { CHANGES } from './partWays';
import { whenOffered } from './whenOffered';

/** What changes the lights alone. */
const LIGHTS = [
  'switchLamp',
  'dimLamp',
  'switchGroup',
  'dimGroup',
  'colorGroup',
  'recallScene',
  'tryPreset',
] as const satisfies (keyof typeof deedsOfOwner)[];

/** Between two things that somebody does. */
const PAUSE = 1000;

/**
 * Somebody else at home uses the app on a phone of their own at the same time, and changes the lights or plans
 * something while the owner changes anything. Both then look from the app to the room.
 */
export const actTogether: Deed = (place, chance, step) => {
  const seeds = [chance.below(2 ** 32), chance.below(2 ** 32)];
  const diary: string[] = [];
  const act = async () => {
    const { app } = place.owner;
    const guest = await place.invite();
    if (!place.owner.isOpen(app)) return 'the app has ended';
    const people: [string, Surroundings, readonly (keyof typeof deedsOfOwner)[]][] = [
      ['the owner', place, [...LIGHTS, ...CHANGES]],
      // Everything else around them is the same.
      ['the guest', Object.create(place, { owner: { value: guest } }), [...LIGHTS, 'planAhead']],
    ];
    const live = async ([name, surroundings, deeds]: (typeof people)[number], index: number) => {
      const own = new Chance(seeds[index]!);
      const { owner: person } = surroundings;
      const { app } = person;
      for (let left = 2 + own.below(4); left > 0; left -= 1) {
        await new Promise((resolve) => setTimeout(resolve, own.below(PAUSE)));
        // Whoever has to open it anew goes on with the rest of the evening.
        if (!person.isOpen(app)) return;
        const deed = own.anyOf(deeds);
        const idea = deedsOfOwner[deed](surroundings, own, step + left / 10);
        if (!idea) continue;
        const offered = whenOffered(deed, surroundings);
        if (offered) await offered;
        const [text, work] = idea;
        const end = await Promise.resolve(work()).catch((error) => `fails: ${error}`);
        diary.push(`${name} ${text}: ${end ?? 'done'}`);
      }
    };
    await Promise.all(people.map(live));
    return diary.join('; ');
  };
  return ['two people use the app at the same time', act];
};
