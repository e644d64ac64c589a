import type { Attr, Links, Pair, Rows } from '#model/db.ts'
import { titles } from '../titles.ts'

/** A rank title. The ids run from 1 on without gaps. */
export interface TiandaoTaskRow {
  id: number
  titleName: string
  /** 1 to 6, as everywhere. */
  titleQuality: number
  /** Rows of `TaskDB` that lead to it. */
  task: number[]
  reward: Pair[]
  rewardTag: string[]
  /** What it adds to every hero while it is held. */
  titleMarkup: Attr[]
  text: string
  /** Under "tiandao/": while it is far off, and from when it is the next one. */
  icon: [far: string, near: string]
  /** The main screen's tip of this title: 1 always shows, 2 only until the window is opened without a rise. */
  tipType?: number
  /** Its language text, into which the name of the first reward goes. */
  enterTipsId?: number
}

export const links: Links<TiandaoTaskRow> = { reward: 'pairs', task: 'TaskDB' }

export const rows: Rows<TiandaoTaskRow> = Object.fromEntries(titles.map(title => [title.id, title]))
