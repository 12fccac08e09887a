import { flows } from '../../e2e/flows.mts';
import type { Clock } from './Clock.mts';
import { type Button, FrontPage } from './FrontPage.mts';
import type { NativeViews } from './NativeViews.mts';
import type { Effects, Platform } from './nativeModules.mts';

interface Walk {
  platform: Platform;
  views: NativeViews;
  clock: Clock;
  /** What pages can be about: ids of things in the home. */
  subject: object;
  /** The phone's own way back. */
  goBack(): void;
  /** Its owner puts it away, or looks at the app again. */
  show(isSeen: boolean): void;
  /**
   * The same with a link, after a change of the letters' size: Android makes the activity anew, and takes the former one's
   * views away only after it has begun to draw the new ones.
   */
  showAnew(link: string): void;
  effects: Readonly<Effects>;
  /** Told before each step. */
  says(step: string): void;
  fails(error: Error): void;
}

/** How many pages were seen, by pressing and when each was opened. */
export interface Way {
  pressed: number;
  opened: number;
}

const PRESSES = 600;
/** How often one button is pressed: what it leads to may depend on others. */
const TRIES = 3;
/** What follows on a page is mostly more of the same, as in a list of symbols. */
const MOST_IN_A_ROW = 12;

/** Would end the home that is walked through, lead to other tabs, or begin an update that nobody may leave. */
const SHUNNED = /delete|remove|leave|reset|forget|archive|^switch|control mode|^i'm here/i;
/** Pressed when nothing else is left on a page. */
const WAY_OUT = /^(back|done|cancel|close|ok)\b/i;

const LINK = 'https://cloud.linvo.example/auth-backend/self-service/verification?code=1&flow=2';

/** They show what a service has answered, and nothing leads to them before. */
const OF_A_SERVICE = new Set(['CloudOauthConsentScreen', 'CloudServiceScreen']);

/** Taps all tabs, goes from there by pressing, and opens every page at last, whether a button leads there or not. */
export async function walk({
  platform,
  views,
  clock,
  subject,
  goBack,
  show,
  showAnew,
  effects,
  says,
  fails,
}: Walk): Promise<Way> {
  const front = new FrontPage(views, clock);
  const seen = async (pages: Set<string>) => {
    await clock.pass(500);
    for (const text of front.looseTexts) fails(new Error(`"${text}" lies outside of a Text.`));
    for (const { name, props } of front.unheard(platform)) {
      const { role = '', testID = '' } = props;
      fails(new Error(`A screen reader can do nothing with ${name} ${role} ${testID}`));
    }
    for (const { name, props } of front.behindDialog(platform)) {
      fails(new Error(`A dialog doesn't keep screen readers from ${name} ${props.testID ?? ''}`));
    }
    if (front.name) pages.add(front.name);
    // The page for errors has one button, which begins anew.
    else for (const retry of front.buttons.slice(0, 1)) await front.press(retry);
  };

  const pressed = new Set<string>();
  const tries = new Map<string, number>();
  const keyOf = ({ name }: Button) => `${name} ${front.address}`;
  const triesOf = (button: Button) => tries.get(keyOf(button)) ?? 0;
  const press = async (button: Button) => {
    tries.set(keyOf(button), triesOf(button) + 1);
    says(`"${button.name}" on ${front.name}`);
    await front.press(button);
    await seen(pressed);
  };

  await clock.pass(10_000);
  says('putting the phone away');
  show(false);
  await clock.pass(70_000);
  if (platform === 'android') {
    says('changing the size of the letters');
    showAnew(LINK);
    const { searches } = effects;
    await clock.pass(70_000);
    if (front.name !== 'CloudVerificationScreen') fails(new Error('The link opens nothing.'));
    if (effects.searches < searches + 2) fails(new Error('The app no longer looks for the home.'));
    if (effects.buttons !== 'dark') fails(new Error("The phone's buttons can't be seen on a light page."));
    front.closeAllPages();
    await clock.pass(500);
  } else show(true);
  const tabs = front.tabs.map(({ testId }) => testId);
  const tap = async (tab: string | undefined) => {
    for (const button of front.tabs.filter(({ testId }) => testId === tab)) await press(button);
  };
  for (const tab of [...tabs, ...tabs]) await tap(tab);

  let page = front.name;
  let row = 0;
  for (let step = 0; step < PRESSES; step++) {
    row = front.name === page ? row + 1 : 0;
    page = front.name;
    const [next] = front.buttons
      .filter(({ name, testId }) => !tabs.includes(testId) && !SHUNNED.test(name))
      .filter((button) => triesOf(button) < TRIES)
      .sort((a, b) => Number(WAY_OUT.test(a.name)) - Number(WAY_OUT.test(b.name)) || triesOf(a) - triesOf(b));
    if (next && row < MOST_IN_A_ROW) await press(next);
    else if (front.isHome) await tap(tabs[step % tabs.length]);
    else {
      says(`going back from ${page}`);
      goBack();
      await clock.pass(500);
      // Some pages can't be left without an answer.
      if (front.name === page) front.closeAllPages();
      await clock.pass(500);
    }
  }

  const opened = new Set<string>();
  const open = async (name: string, params: object) => {
    front.closeAllPages();
    await clock.pass(100);
    says(`opening ${'screen' in params ? params.screen : name}`);
    front.open(name, params);
    await seen(opened);
  };
  for (const name of front.pageNames) {
    const flow = flows.find((known) => known.flow === name);
    await open(name, flow ? { screen: flow.name, params: subject } : subject);
    const others = flow ? front.innerPageNames.filter((inner) => !OF_A_SERVICE.has(inner)) : [];
    for (const screen of others) await open(name, { screen, params: subject });
  }
  // Their dialog is the one that iPhones leave to the app.
  await open('NetworkManagerScreen', subject);
  for (const network of front.buttons.filter(({ testId }) => testId.startsWith('network.network'))) {
    await press(network);
  }
  return { pressed: pressed.size, opened: opened.size };
}
