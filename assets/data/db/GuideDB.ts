import type { GuideAction, GuideTrigger } from '#managers/guide/kinds.ts'
import type { Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guideRows } from '../guides/index.ts'

/** A step of the tutorial. */
export interface GuideRow {
  id: number
  name: string
  /** Steps of the forced chain that are saved together. */
  group: number
  /** 1: the forced chain; any other number: a side guide of its own. */
  type: number
  /** Kind of trigger that the step waits for, and what has to come with it. */
  time: GuideTrigger
  params: string[]
  /** What happens, and with what: mostly the path of the node to point at. */
  fun: GuideAction
  funparams: string[]
  /** What is said to the player, marked up; empty for nothing. */
  lb: string
  sound: string
  /** 1: progress is saved when the step has passed; 2: when it begins. */
  end: number
  /** x and y of the words, if they do not stand beside the target. */
  coordinates?: number[]
}

export const rows: Rows<GuideRow> = byId(guideRows)
