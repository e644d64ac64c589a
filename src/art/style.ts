/** The look of the game in one place: ink and paper, jade and cinnabar. Kit, painters and windows take it from here. */

export const paper = {
  light: '#fbf5e6',
  base: '#f3e9d2',
  aged: '#e6d6b5',
  shade: '#cdb78c',
  rim: '#a58a5a',
} as const

export const ink = {
  black: '#1b1714',
  deep: '#2b2521',
  base: '#453c35',
  soft: '#6f6355',
  faint: '#9c8e7a',
} as const

export const jade = { deep: '#1f5548', base: '#3d8572', light: '#8fc4b0', pale: '#d5eadf' } as const
export const cinnabar = { deep: '#842a1e', base: '#b9422f', light: '#e38a70', pale: '#f6dccf' } as const
export const gold = { deep: '#8a5f1d', base: '#d09a3c', light: '#f2d38a', pale: '#fcf0cf' } as const
export const indigo = { deep: '#24405c', base: '#456f93', light: '#9dc0d8', pale: '#dbe8f0' } as const
export const plum = { deep: '#4a2c63', base: '#80589f', light: '#c4a4dc', pale: '#ebdff3' } as const
/** What is switched off, and ticks and arrows that say yes. */
export const grey = '#928a7e'
export const leaf = '#7cc35a'

/** One colour for light and dark grounds, and for frames. */
export interface Shades {
  /** Rims and fills of frames. */
  readonly frame: string
  readonly deep: string
  readonly light: string
  readonly onPaper: string
  readonly onInk: string
}

const shades = (frame: string, deep: string, light: string, onPaper: string, onInk: string): Shades => ({
  frame,
  deep,
  light,
  onPaper,
  onInk,
})

/** By quality: 1 white, 2 green, 3 blue, 4 purple, 5 orange, 6 red. */
const qualities = [
  shades('#a89c88', '#62594b', '#e4dccb', '#685e4d', '#d5d5d5'),
  shades('#63a25a', '#2f5d35', '#c9e2b4', '#409a43', '#63dc4f'),
  shades('#4f8dbd', '#264f75', '#bcdcef', '#4d7ba3', '#60c3fb'),
  shades('#9468b8', '#4d2f6b', '#dcc5ee', '#926bb9', '#c49bff'),
  shades('#db8f35', '#874914', '#fadfa6', '#b87333', '#ffd161'),
  shades('#cb4636', '#7c1f18', '#f8c1ae', '#c9484a', '#ff7a6e'),
] as const

export const quality = (grade: number): Shades => qualities[Math.round(grade) - 1] ?? qualities[0]

/** By race: 1 gods, 3 humans, 4 yao, 5 ghosts, 6 demons. */
export const races = {
  1: '#d3a03f',
  3: '#4a86a8',
  4: '#5f9a55',
  5: '#6d6a92',
  6: '#a8443f',
} as const

/** By occupation: 1 strong men, 2 warriors in armour, 3 healers, 4 hunters, 5 mages. */
export const occupations = {
  1: '#b9552f',
  2: '#55728c',
  3: '#4f9470',
  4: '#a07a2c',
  5: '#7d5aa3',
} as const

/** Texts. "On ink" is any dark ground: the dimmed game, dark plates, coloured buttons. */
export const text = {
  onPaper: ink.base,
  softOnPaper: ink.soft,
  titleOnPaper: '#6b3a26',
  onInk: '#f7eedb',
  softOnInk: '#c9bda6',
  titleOnInk: gold.light,
  good: '#4d8a2c',
  goodOnInk: '#8fe07a',
  warning: '#c03a2b',
  link: '#2f6f93',
  linkOnInk: '#8fd0f0',
} as const

/** Prices on buttons: white letters in a dark rim, red ones of what is too dear in a pale one. */
export const priceRims = { enough: '#4a2c12', short: '#fff3df' } as const

/** The smallest size at which a text can be read on the screen. */
export const MIN_TEXT_SIZE = 12

/** By how much a text has to grow where it is drawn at a share of its size. */
export const readableScale = (size: number, share: number): number => Math.max(1, MIN_TEXT_SIZE / (size * share))

/** Font sizes in design units. */
export const sizes = { tiny: 14, small: 17, body: 20, large: 24, title: 28, banner: 40 } as const

/** Fonts by their paths, for `font` of a text. */
export const fontFiles = { serif: 'ttf/FZSSKSJT', brush: 'ttf/CTKaiTiSJ', heavy: 'ttf/YankaiEG-Heavy-GB' } as const

/** Families in the order in which a machine may have them: a brush hand for titles and pictures, a plain one for reading. */
export const fonts = {
  plain: '"PingFang SC", "Noto Sans SC", "Noto Sans CJK SC", "Microsoft YaHei", "WenQuanYi Micro Hei", sans-serif',
  serif: '"Songti SC", "Noto Serif SC", "Noto Serif CJK SC", SimSun, "WenQuanYi Micro Hei", serif',
  brush: '"Kaiti SC", STKaiti, KaiTi, "AR PL UKai CN", "LXGW WenKai", "Noto Serif SC", "WenQuanYi Micro Hei", serif',
} as const
