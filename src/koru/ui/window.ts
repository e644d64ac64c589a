import type { Component } from '#engine'
import type { UIBase } from './UIBase.ts'

/** A window's id is the path of its prefab. */
export type WindowId = `prefab/${string}`

/** A window hears the messages that are named by its id and one of these. */
export const Suffix = {
  SHOW: 'SHOW',
  HIDE: 'HIDE',
  SWAP: 'SWAP',
  JUMP: 'JUMP',
  FLUSH_DATA: 'FLUSH_DATA',
} as const

/** Where windows open, from the back to the front. */
export const Layer = {
  /** Most windows. */
  POP: 'Canvas/MainUI/pop',
  /** Questions and alerts, over those. */
  TOP: 'Canvas/MainUI/top',
  /** Over everything that the main screen holds, a fight included. */
  MAIN: 'Canvas/MainUI',
  /** Also there before the login. */
  CANVAS: 'Canvas',
} as const

/** The order of all that takes over the whole screen, from the back to the front. */
export const ZOrder = {
  // Inside the main screen, over its layers of windows
  GUIDE: 9999,
  STORY: 99_999,
  // On the canvas, over the main screen; the start scene's questions about the connection lie at 80 to 91
  ASCENT: 50,
  NAMING: 60,
  POWER_BANNER: 65,
  CURTAIN: 70,
  TOUCH_BLOCKER: 75,
  ALERT: 1000,
  TOAST: 99_999,
} as const

/** How a window comes in. */
export const Entrance = { NONE: 0, POP: 1, ZOOM: 2 } as const
export type Entrance = (typeof Entrance)[keyof typeof Entrance]

/** The window manager knows windows by this mark and does not have to import their class. */
export function isUIBase(component: Component): component is UIBase {
  return 'uiname' in component
}
