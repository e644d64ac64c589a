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

/** The window manager knows windows by this mark and does not have to import their class. */
export function isUIBase(component: Component): component is UIBase {
  return 'uiname' in component
}
