import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'

/** The name of an activity or the like, which is a text or the id of a language text. */
export const nameText = (name: Num): Num => (typeof name === 'number' ? DBMgr.getLang(name) : name)
