import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { trialDays } from '../features/events/trial.ts'

/** A day of the new-hero trial. Its id begins with that of the activity. */
export interface NewHeroActivityTrialRow extends StageRow {
  /** The boss under "role/", and his title in the atlas "ui/newHeroActyTrial". */
  mons: string
  name: string
  bossTages: string[]
  /** Line-ups that suit him, and their names. */
  heroId: number[][]
  heroTages: string[]
  /** Rising damages; reaching one brings the reward at the same place. */
  target: number[]
  reward: Pair[]
  /** Role and level; the boss comes first. */
  MonsterinFormation: [role: number, level: number][]
  BattlePower: number
  sceneSoundID: number
}

export const links: Links<NewHeroActivityTrialRow> = { monsterWaveID: 'MonsterWaveDB', reward: 'pairs' }

export const rows = byId(trialDays)
