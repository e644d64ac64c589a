/**
 * Describes landscapes as data alone: colours, the steepness of the mountains and a list of things
 * to be seen, with no drawing code. A feature has to be named in this union before a mood may list
 * it, so a misspelt one fails to compile. The table at the end holds the ready-made moods, each
 * checked against the same interface.
 */
type Feature =
  | 'sun'
  | 'moon'
  | 'stars'
  | 'glow'
  | 'clouds'
  | 'birds'
  | 'snow'
  | 'embers'
  | 'pines'
  | 'bamboo'
  | 'house'
  | 'palace'
  | 'sea'
  | 'water'
  | 'cave'

/** The colours of a landscape, and what stands in it. */
export interface Mood {
  /** From the zenith to the horizon. */
  readonly sky: readonly [string, string, string]
  /**
   * In each mood of the table this is paler than `near`, as haze pales distant hills; keep that
   * difference, or the two ranges lose their depth.
   */
  readonly far: string
  readonly near: string
  readonly ground: string
  readonly light: string
  /** How steep the mountains are, 0 for dunes to 1 for needles. */
  readonly steep: number
  /** Where the ground begins, as a share of the height: higher up where many stand on it. 0.68 without it. */
  readonly horizon?: number
  /**
   * May be empty, which leaves a landscape of bare hills.
   */
  readonly has: readonly Feature[]
}

/**
 * `as const satisfies` checks every entry as a `Mood` but keeps the exact keys, so that code can
 * name a mood and have the name checked. None of these sets `horizon`, so the share of 0.68 holds
 * for them: at a height of 500 the ground begins at 340. Each sky grows lighter towards its third
 * colour, the horizon.
 */
export const moods = {
  mountains: {
    sky: ['#b9d2cf', '#e3e6d2', '#f6ecd4'],
    far: '#a9c3bd',
    near: '#4d7a6d',
    ground: '#6f8f68',
    light: '#fff3cf',
    steep: 0.75,
    has: ['sun', 'pines', 'house', 'birds'],
  },
  heaven: {
    sky: ['#7fa6c4', '#c9dbe0', '#f8e7c6'],
    far: '#b8c8d2',
    near: '#6a86a0',
    ground: '#c9bb98',
    light: '#fff0bd',
    steep: 0.4,
    has: ['sun', 'palace', 'clouds', 'birds'],
  },
  cave: {
    sky: ['#1c2430', '#2c3a44', '#4b5a56'],
    far: '#3b4c50',
    near: '#1f2b2e',
    ground: '#3e4a47',
    light: '#9fd6c0',
    steep: 1,
    has: ['cave', 'glow'],
  },
  sea: {
    sky: ['#9cc6d2', '#d8e8e0', '#f9edd2'],
    far: '#a5c4c8',
    near: '#5a8d94',
    ground: '#d6c596',
    light: '#fff5d6',
    steep: 0.6,
    has: ['sun', 'sea', 'birds'],
  },
  fire: {
    sky: ['#3a1c1d', '#8a3626', '#e58a4a'],
    far: '#7a3b2e',
    near: '#3d1d1c',
    ground: '#54302a',
    light: '#ffc56b',
    steep: 0.95,
    has: ['sun', 'embers'],
  },
  snow: {
    sky: ['#a8bfd2', '#dce6ec', '#f4f2ec'],
    far: '#c4d2dd',
    near: '#8ba3b5',
    ground: '#e6ecef',
    light: '#ffffff',
    steep: 0.85,
    has: ['snow', 'pines'],
  },
  night: {
    sky: ['#151d36', '#2d3d63', '#6d7fa0'],
    far: '#3f5176',
    near: '#1d2843',
    ground: '#2f3d55',
    light: '#fdf3d0',
    steep: 0.65,
    has: ['moon', 'stars', 'house', 'pines'],
  },
  forest: {
    sky: ['#a6c79e', '#dbe6bd', '#f7f0cf'],
    far: '#a7c49a',
    near: '#4b7a4a',
    ground: '#7d9a56',
    light: '#fff6c8',
    steep: 0.25,
    has: ['sun', 'bamboo'],
  },
  dusk: {
    sky: ['#584a78', '#a985a6', '#f0c5a4'],
    far: '#9a83a8',
    near: '#54436f',
    ground: '#7a6480',
    light: '#ffe3b0',
    steep: 0.7,
    has: ['moon', 'house', 'clouds'],
  },
  desert: {
    sky: ['#c9a27a', '#ecd3a4', '#fbefd0'],
    far: '#dcbb8a',
    near: '#a9743f',
    ground: '#d2a866',
    light: '#fff4cf',
    steep: 0.05,
    has: ['sun'],
  },
  underworld: {
    sky: ['#141220', '#2b2440', '#4f5a66'],
    far: '#3a3752',
    near: '#1c1a2b',
    ground: '#2c2c3c',
    light: '#9fe6cf',
    steep: 0.9,
    has: ['moon', 'glow', 'clouds'],
  },
} as const satisfies Record<string, Mood>
