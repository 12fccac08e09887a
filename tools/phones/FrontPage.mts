import type { Clock } from './Clock.mts';
import { allIn, type Fiber, type NativeViews, type View } from './NativeViews.mts';
import type { Platform } from './nativeModules.mts';

export interface Button {
  view: View;
  /** What people read on it or hear of it. */
  name: string;
  testId: string;
}

interface Navigation {
  getRootState(): { routes: { state?: { routeNames: string[] } }[]; routeNames: string[] } | undefined;
  navigate(name: string, params: object): void;
  getCurrentRoute(): { name: string; params?: object } | undefined;
  resetRoot(state: object): void;
}

const ICONS = /[\uE000-\uF8FF]/g;
const TEXT = /^RCT(Paragraph|Text|VirtualText|SelectableText)$/;
const FIELD = /TextInput/;

/** What somebody who holds the phone sees and can press. */
export class FrontPage {
  private readonly views: NativeViews;
  private readonly clock: Clock;

  constructor(views: NativeViews, clock: Clock) {
    this.views = views;
    this.clock = clock;
  }

  /** Undefined where a page has failed: the page for errors stands in place of all others. */
  get name(): string | undefined {
    return this.navigation?.getCurrentRoute()?.name;
  }

  /** Of a device, a group or a scene, each is a page of its own. */
  get address(): string {
    const { name, params } = this.navigation?.getCurrentRoute() ?? {};
    return JSON.stringify([name, params]);
  }

  get isHome(): boolean {
    return this.navigation?.getRootState()?.routes.length === 1;
  }

  get buttons(): Button[] {
    return this.shown.filter(isButton).map((view) => {
      const inside = allIn([view]);
      // Some buttons have it themselves, others lie around what has it.
      const testId = inside.map(testIdOf).find(Boolean) ?? '';
      const text = inside.map(({ props }) => props.text ?? '').join(' ');
      const read = text.replace(ICONS, '').replace(/\s+/g, ' ').trim();
      return { view, testId, name: String(view.props.accessibilityLabel || read || testId || view.name) };
    });
  }

  get tabs(): Button[] {
    return this.buttons.filter(({ testId }) => testId.startsWith('tabBar.'));
  }

  /** Phones end the app at a text that no `Text` holds. */
  get looseTexts(): unknown[] {
    const holders = allIn(this.views.roots).filter(({ name }) => !TEXT.test(name));
    const texts = holders.flatMap(({ children }) => children.filter(({ name }) => name === 'RCTRawText'));
    return texts.map(({ props }) => props.text);
  }

  /** Tells the app what a phone tells of a finger that touches a button and lets go. */
  async press({ view }: Button): Promise<void> {
    if (view.name === 'RNGestureHandlerButton') {
      const finger = { x: 5, y: 5, absoluteX: 10, absoluteY: 10, pointerInside: true, numberOfPointers: 1 };
      this.views.send(view, 'topButtonPressIn', finger);
      await this.clock.pass(20);
      for (const event of ['topButtonPressOut', 'topButtonPress', 'topButtonInteractionFinished'])
        this.views.send(view, event, finger);
    } else {
      const place = { pageX: 10, pageY: 10, locationX: 5, locationY: 5 };
      const finger = { ...place, identifier: 1, target: view.tag, timestamp: 0 };
      const touch = { ...finger, changedTouches: [finger] };
      this.views.send(view, 'topTouchStart', { ...touch, touches: [finger] });
      await this.clock.pass(30);
      this.views.send(view, 'topTouchEnd', { ...touch, touches: [] });
    }
  }

  get pageNames(): readonly string[] {
    return this.navigation?.getRootState()?.routeNames ?? [];
  }

  /** Of the flow in front. */
  get innerPageNames(): readonly string[] {
    return this.navigation?.getRootState()?.routes.at(-1)?.state?.routeNames ?? [];
  }

  open(name: string, params: object): void {
    this.navigation?.navigate(name, params);
  }

  /**
   * What the phone's screen reader stops at without a word, sliders that it can't move, names that it leaves out, and
   * dialogs that it can't leave.
   */
  unheard(platform: Platform): View[] {
    const isIOS = platform === 'ios';
    return this.reached(platform).filter((view) => {
      const { accessible, accessibilityActions, importantForAccessibility, role } = view.props;
      if (isIOS && (isPassedBy(view) || isTrap(view))) return true;
      const isStop = isIOS
        ? accessible
        : importantForAccessibility !== 'no' && (accessible || accessibilityActions || FIELD.test(view.name));
      // A text without words takes no room.
      return isStop && (role === 'slider' ? isIOS : !TEXT.test(view.name) && !wordsOf(view));
    });
  }

  /** Where the phone's screen reader still gets to on a page that a dialog covers. */
  behindDialog(platform: Platform): View[] {
    const reached = this.reached(platform);
    const dialog = reached.find(({ props }) => props.accessibilityViewIsModal);
    const open = new Set(dialog ? allIn([dialog]) : reached);
    return reached.filter((view) => view.props.accessible && !open.has(view));
  }

  /** For pages that can't be left without an answer. */
  closeAllPages(): void {
    const routes = this.navigation?.getRootState()?.routes.slice(0, 1);
    if (routes) this.navigation?.resetRoot({ index: 0, routes });
  }

  private get page(): View | undefined {
    return this.shown.filter((view) => testIdOf(view).startsWith('page.')).at(-1);
  }

  /** An iPhone takes what it stops at as one. Android also stops at what can be pressed or typed in there. */
  private reached(platform: Platform): View[] {
    return allIn(this.views.roots, (view) =>
      platform === 'ios' && view.props.accessible ? [] : shownIn(view).filter((inner) => !isHidden(inner)),
    );
  }

  /** Without covered pages and other tabs. */
  private get shown(): View[] {
    return allIn(this.views.roots, shownIn);
  }

  /** React's tree leads from a view to all that lies around it, so to where pages get their navigation from. */
  private get navigation(): Navigation | undefined {
    for (let fiber: Fiber | null = this.page?.fiber ?? null; fiber; fiber = fiber.return) {
      const value = fiber.memoizedProps?.value as Partial<Navigation> | undefined;
      if (typeof value?.getRootState === 'function') return value as Navigation;
    }
    return undefined;
  }
}

const isShown = ({ props }: View) => props.activityState !== 0 && props.display !== 'none';
const shownIn = ({ name, children }: View) =>
  name === 'RNSScreenStack' ? children.slice(-1) : children.filter(isShown);

const isHidden = ({ props }: View) =>
  props.importantForAccessibility === 'no-hide-descendants' || props.accessibilityElementsHidden === true;

/** What a screen reader says of a view. */
const wordsOf = (view: View): string => {
  const { accessibilityLabel, placeholder } = view.props;
  const text = view.name === 'RCTRawText' && view.props.text;
  const inside = view.children.filter((inner) => !isHidden(inner)).map(wordsOf);
  return String(accessibilityLabel || [placeholder || text || '', ...inside].join(' '))
    .replace(ICONS, '')
    .trim();
};

/** An iPhone stops only where it is told to. */
const isPassedBy = ({ props }: View) =>
  props.accessible === undefined &&
  Boolean(props.accessibilityLabel) &&
  /^(button|img)$/.test(`${props.role}`);

/** An iPhone has no back button. */
const isTrap = ({ props }: View) => Boolean(props.accessibilityViewIsModal) && !props.onAccessibilityEscape;

const testIdOf = ({ props, fiber }: View) => String(props.testID ?? fiber.memoizedProps?.testID ?? '');

function isButton({ name, props, fiber }: View): boolean {
  if (name === 'RNGestureHandlerButton') return props.enabled !== false;
  return Boolean(props.onStartShouldSetResponder && fiber.memoizedProps?.onClick);
}
