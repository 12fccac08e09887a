/** The tones that mean danger: every source colour gives the same. */
export const errorPalette = {
  'md.ref.palette.error100': '#ffffff',
  'md.ref.palette.error99': '#fffbff',
  'md.ref.palette.error95': '#ffedea',
  'md.ref.palette.error90': '#ffdad6',
  'md.ref.palette.error80': '#ffb4ab',
  'md.ref.palette.error70': '#ff897d',
  'md.ref.palette.error60': '#ff5449',
  'md.ref.palette.error50': '#de3730',
  'md.ref.palette.error40': '#ba1a1a',
  'md.ref.palette.error30': '#93000a',
  'md.ref.palette.error20': '#690005',
  'md.ref.palette.error10': '#410002',
  'md.ref.palette.error0': '#000000',
} as const;
