import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, EquipSlotRecord, OrnamentRecord } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'

// What the ornament panels and the server both know of ornaments.

export type OrnamentSkill = Row<'ornamentsSkillDB'>

declare module '#types' {
  interface Messages {
    /** Rolls new skills, which then wait beside the present ones. */
    11803: { ask: { id: number }; answer: { itemNumMap: ById<number>; ornaments: OrnamentRecord } }
    /** Takes all of them. */
    11804: { ask: { id: number }; answer: { ornaments: OrnamentRecord } }
    /** Takes the one at `location`, from 0 on. */
    11805: { ask: { id: number; location: number }; answer: { ornaments: OrnamentRecord } }
    /** Puts an ornament on, whoever wore it before. */
    11807: {
      ask: { heroId: number; type: number; id: number }
      answer: { ornamentsList: OrnamentRecord[]; heroEquipList: EquipSlotRecord[] }
    }
    /** Takes it off. */
    11808: {
      ask: { heroId: number; type: number }
      answer: { ornamentsList: OrnamentRecord[]; heroEquip: EquipSlotRecord }
    }
  }
}

/** Reads a record's list of skills. */
export function skillsOf(list: string | null | undefined): OrnamentSkill[] {
  return (list ?? '').split(',').flatMap(id => (id && DBMgr.data.ornamentsSkillDB[int(id)]) || [])
}

export const skillListOf = (skills: readonly OrnamentSkill[]): string => skills.map(({ id }) => id).join(',')

export const kindOf = ({ configId }: OrnamentRecord) => DBMgr.row('ornamentsDB', configId)

export function totalScore(ornament: OrnamentRecord): number {
  return skillsOf(ornament.skillList).reduce((sum, { skillScore }) => sum + skillScore, kindOf(ornament)?.score ?? 0)
}

/** After so many recasts the player may take a single skill of a result. */
export const recastsForChoice = (): number => int(DBMgr.setting('ORNAMENTS_RESET_REWARD_CONDITION'))
