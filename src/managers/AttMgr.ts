import { CreaturBaseAptitude, creaturFight, GetCreaturAttByStarLv, totalAptitude } from './att/creatures.ts'
import { equipSuit, equipSuitSort } from './att/equips.ts'
import { heroBaseAtt, myHerePanelAtt, panelAtt, weaponAtt } from './att/panel.ts'
import { getHeroPillAtt, heroPillToAtt } from './att/pills.ts'
import { heroFight, myHeroFight, showSubFight, totalFight, updateFight } from './att/power.ts'
import { formatAtt, formatValue } from './att/texts.ts'

declare module '#types' {
  interface Events {
    /** The combat power of all heroes may be another one now. */
    UPDATETOTALFIGHT: []
  }
}

/** Attribute sums of the player's heroes. */
export class AttMgr {
  /** The combat powers that the heroes keep are out of date. */
  static dirty = false

  /** Combat power of the player. */
  static get totalFight(): number {
    return totalFight()
  }

  static heroFight = heroFight
  static myHeroFight = myHeroFight
  static updateFight = updateFight
  static showSubFight = showSubFight
  static formatAtt = formatAtt
  static formatValue = formatValue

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
