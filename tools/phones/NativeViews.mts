/** What React keeps of a component, as far as it is looked at here. */
export interface Fiber {
  memoizedProps: Record<string, unknown> | null;
  return: Fiber | null;
}

/** A view that the app has asked the phone for. Animations copy plain objects whole, but not those of a class. */
export class View {
  declare readonly tag: number;
  declare readonly name: string;
  declare readonly props: Record<string, unknown>;
  declare readonly fiber: Fiber;
  declare children: readonly View[];

  constructor(...parts: readonly Partial<View>[]) {
    Object.assign(this, ...parts);
  }
}

/** The views with all that they hold, as far as `holds` lets one look into them. */
export function allIn(
  views: readonly View[],
  holds: (view: View) => readonly View[] = ({ children }) => children,
  all: View[] = [],
): View[] {
  for (const view of views) {
    all.push(view);
    allIn(holds(view), holds, all);
  }
  return all;
}

type Tell = (fiber: Fiber, event: string, details: object) => void;

const SCREEN = { x: 0, y: 0, width: 390, height: 844 };
const EDGES = { top: 47, right: 0, bottom: 34, left: 0 };

/** As long as a page takes to slide in. */
const TRANSITION = 350;

/**
 * Keeps the tree of native views and tells the app what a phone tells by itself: where a view lies, and which page of
 * a stack comes or goes. Nothing is drawn or laid out, so that every view is as large as the screen.
 */
export class NativeViews {
  /** What the app has drawn last in each activity, by the tag of its root. */
  private readonly drawn = new Map<number, readonly View[]>();
  private tell: Tell = () => {};
  private readonly placed = new Set<number>();
  private readonly pagesInFront = new Map<number, View>();

  get roots(): readonly View[] {
    return [...this.drawn.values()].flat();
  }

  send(view: View, event: string, details: object = {}): void {
    this.tell(view.fiber, event, { target: view.tag, ...details });
  }

  /** What React Native's renderer calls. Each change makes a new view, as on phones. */
  readonly manager = {
    createNode: (tag: number, name: string, _root: number, props: View['props'] | null, fiber: Fiber) =>
      new View({ tag, name, props: props ?? {}, fiber, children: [] }),
    cloneNode: (view: View) => new View(view),
    cloneNodeWithNewChildren: (view: View, children: readonly View[] = []) => new View(view, { children }),
    cloneNodeWithNewProps: (view: View, props: object) =>
      new View(view, { props: { ...view.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (view: View, children: readonly View[] | object, props?: object) =>
      props
        ? new View(view, { children: children as readonly View[], props: { ...view.props, ...props } })
        : new View(view, { children: [], props: { ...view.props, ...children } }),
    appendChild: (parent: View, child: View) =>
      Object.assign(parent, { children: [...parent.children, child] }),
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (root: number, set: readonly View[]) => {
      this.drawn.set(root, set);
      setTimeout(() => {
        for (const view of allIn(set)) this.settle(view);
      });
    },
    registerEventHandler: (tell: Tell) => {
      this.tell = tell;
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
    measure: (_view: View, done: (...place: number[]) => void) =>
      done(0, 0, SCREEN.width, SCREEN.height, 0, 0),
    measureInWindow: (_view: View, done: (...place: number[]) => void) =>
      done(0, 0, SCREEN.width, SCREEN.height),
    measureLayout: (_view: View, _of: View, _failed: unknown, done: (...place: number[]) => void) =>
      done(0, 0, SCREEN.width, SCREEN.height),
    getBoundingClientRect: () => [0, 0, SCREEN.width, SCREEN.height],
    setNativeProps: () => {},
    dispatchCommand: () => {},
    sendAccessibilityEvent: () => {},
    findNodeAtPoint: () => null,
    compareDocumentPosition: () => 0,
    setIsJSResponder: () => {},
  };

  private settle(view: View): void {
    if (view.name === 'RNSScreenStack') this.showPages(view);
    if (this.placed.has(view.tag)) return;
    this.placed.add(view.tag);
    if (view.name === 'RNCSafeAreaProvider')
      this.send(view, 'topInsetsChange', { insets: EDGES, frame: SCREEN });
    if (view.props.onLayout) this.send(view, 'topLayout', { layout: SCREEN });
  }

  /** The topmost page of a stack appears, and what it covers disappears. Pages rest, load and save then. */
  private showPages(stack: View): void {
    const pages = stack.children.filter(({ name }) => /^RNS(Modal)?Screen$/.test(name));
    const page = pages.at(-1);
    const before = this.pagesInFront.get(stack.tag);
    if (!page || page.tag === before?.tag) return;
    this.pagesInFront.set(stack.tag, page);
    const covered = pages.find(({ tag }) => tag === before?.tag);
    if (covered) this.send(covered, 'topWillDisappear');
    this.send(page, 'topWillAppear');
    setTimeout(() => {
      if (this.pagesInFront.get(stack.tag) !== page) return;
      if (covered) this.send(covered, 'topDisappear');
      this.send(page, 'topAppear');
    }, TRANSITION);
  }
}
