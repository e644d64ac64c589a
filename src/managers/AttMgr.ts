import { MsgMgr } from '../koru/manager/MsgMgr.ts'
import { CreaturBaseAptitude, creaturFight, GetCreaturAttByStarLv, totalAptitude } from './att/creatures.ts'
import { getHeroPillAtt, heroPillToAtt } from './att/pills.ts'

declare module '#types' {
  interface Events {
    /** The combat power of all heroes may be another one now. */
    UPDATETOTALFIGHT: []
  }
}

/** Attribute sums of the player's heroes. */
export class AttMgr {
  /** The treasures changed: their attributes have to be summed up anew. */
  static gubaoAttrDirty = false
  /** Attributes of the treasure skills, absent until they are summed up. */
  static gubaoSkillAttrMap: Record<string, number> | undefined

  /** The player's heroes, gear or bonuses changed. */
  static updateFight(_showRise = true): void {
    MsgMgr.emit('UPDATETOTALFIGHT')
  }

  static CreaturBaseAptitude = CreaturBaseAptitude
  static totalAptitude = totalAptitude
  static GetCreaturAttByStarLv = GetCreaturAttByStarLv
  static creaturFight = creaturFight

  static heroPillToAtt = heroPillToAtt
  static getHeroPillAtt = getHeroPillAtt
}
