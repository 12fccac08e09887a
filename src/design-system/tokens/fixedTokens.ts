/** The tokens that have the same value in every look. Corner lists run clockwise from the top left. */
export const fixedTokens: {
  /**
   * The tokens that are plain numbers. The opacities are fractions of 1 and serve directly as
   * mixing weights or alpha values: 0.05 for the first surface elevation means 5 percent tint.
   * Spelling out the keys makes the compiler refuse a table that lacks one of them, and lets
   * template keys such as the one built from an elevation level be checked.
   */
  readonly [key in
    | `md.sys.state.${'hover' | 'focus' | 'pressed' | 'dragged'}.state-layer-opacity`
    | `md.sys.elevation.level${0 | 1 | 2 | 3 | 4 | 5}`
    | `md.sys.surface.elevation${1 | 2 | 3 | 4 | 5}.opacity`
    | `md.sys.shape.corner.${'none' | 'extra-small' | 'small' | 'medium' | 'large' | 'extra-large' | 'full'}`
    | `md.custom.${'ripple' | 'scrim' | 'disabled.content' | 'disabled.container'}.opacity`]: number;
} & {
  /**
   * Shapes whose corners differ are strings of four radii and can't be used as one number, hence a
   * type of their own. In '0,16,16,0' the top left is 0, the top right and bottom right are 16 and
   * the bottom left is 0, so only the right side is round.
   */
  readonly [key in `md.sys.shape.corner.${'extra-small.top' | 'large.end' | 'large.top' | 'extra-large.top'}`]: string;
} = {
  'md.sys.state.hover.state-layer-opacity': 0.08,
  'md.sys.state.focus.state-layer-opacity': 0.12,
  'md.sys.state.pressed.state-layer-opacity': 0.12,
  'md.sys.state.dragged.state-layer-opacity': 0.16,
  'md.sys.elevation.level0': 0,
  'md.sys.elevation.level1': 1,
  'md.sys.elevation.level2': 3,
  'md.sys.elevation.level3': 6,
  'md.sys.elevation.level4': 8,
  'md.sys.elevation.level5': 12,
  'md.sys.surface.elevation1.opacity': 0.05,
  'md.sys.surface.elevation2.opacity': 0.08,
  'md.sys.surface.elevation3.opacity': 0.11,
  'md.sys.surface.elevation4.opacity': 0.12,
  'md.sys.surface.elevation5.opacity': 0.14,
  'md.sys.shape.corner.none': 0,
  'md.sys.shape.corner.extra-small': 4,
  'md.sys.shape.corner.extra-small.top': '4,4,0,0',
  'md.sys.shape.corner.small': 8,
  'md.sys.shape.corner.medium': 12,
  'md.sys.shape.corner.large': 16,
  'md.sys.shape.corner.large.end': '0,16,16,0',
  'md.sys.shape.corner.large.top': '16,16,0,0',
  'md.sys.shape.corner.extra-large': 28,
  'md.sys.shape.corner.extra-large.top': '28,28,0,0',
  'md.sys.shape.corner.full': Number.MAX_SAFE_INTEGER,
  'md.custom.ripple.opacity': 0.12,
  'md.custom.scrim.opacity': 0.32,
  'md.custom.disabled.content.opacity': 0.38,
  'md.custom.disabled.container.opacity': 0.12,
};
