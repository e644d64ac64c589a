import { MsgMgr } from '../koru/manager/MsgMgr.ts'
import { UserModel } from '../model/UserModel.ts'
import { CreaturBaseAptitude, creaturFight, GetCreaturAttByStarLv, totalAptitude } from './att/creatures.ts'
import { equipSuit, equipSuitSort } from './att/equips.ts'
import { heroBaseAtt, myHerePanelAtt, panelAtt, weaponAtt } from './att/panel.ts'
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

  /** Combat power of the player's three strongest heroes, as far as it was worked out. */
  static get totalFight(): number {
    const powers = Object.values(UserModel.instance.info.heroMap).map(({ clientfight = 0 }) => clientfight)
    return powers
      .sort((one, other) => other - one)
      .slice(0, 3)
      .reduce((sum, power) => sum + power, 0)
  }

  /** The player's heroes, gear or bonuses changed. */
  static updateFight(_showRise = true): void {
    MsgMgr.emit('UPDATETOTALFIGHT')
  }

  static panelAtt = panelAtt
  static myHerePanelAtt = myHerePanelAtt
  static heroBaseAtt = heroBaseAtt
  static weaponAtt = weaponAtt
  static equipSuit = equipSuit
  static equipSuitSort = equipSuitSort

  static CreaturBaseAptitude = CreaturBaseAptitude
  static totalAptitude = totalAptitude
  static GetCreaturAttByStarLv = GetCreaturAttByStarLv
  static creaturFight = creaturFight

  static heroPillToAtt = heroPillToAtt
  static getHeroPillAtt = getHeroPillAtt
}
