import type { Attribute } from '#db/AttritubeDB.ts'
import { onOtherPlayer, onReturnToLogin } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import * as creatures from './att/creatures.ts'
import * as damage from './att/damage.ts'
import * as equips from './att/equips.ts'
import * as gains from './att/gains.ts'
import * as panel from './att/panel.ts'
import * as pills from './att/pills.ts'
import * as power from './att/power.ts'
import * as souls from './att/souls.ts'
import * as sums from './att/sums.ts'
import * as texts from './att/texts.ts'
import * as totals from './att/totals.ts'
import * as treasures from './att/treasures.ts'

declare module '#types' {
  interface Events {
    /** The combat power of all heroes may be another one now. */
    UPDATETOTALFIGHT: []
  }
}

/** Attributes and combat power of heroes and creatures, and the formulas of a fight. */
export class AttMgr {
  // A hero's attributes, and their sources

  static panelAtt = panel.panelAtt
  static myHerePanelAtt = panel.myHerePanelAtt
  static heroBaseAtt = panel.heroBaseAtt
  static weaponAtt = panel.weaponAtt
  static soulePanelAtt = panel.soulePanelAtt
  static countAtts = sums.countAtts
  static equipSuit = equips.equipSuit
  static equipSuitSort = equips.equipSuitSort
  static atlasAtts = gains.atlasAtts
  static formationAtt = gains.formationAtt
  static raceAttrs = gains.raceAttrs
  static heroPillToAtt = pills.heroPillToAtt
  static getHeroPillAtt = pills.getHeroPillAtt

  static heroSoulMapAttr = souls.heroSoulMapAttr
  static myHeroSoulMapAttr = souls.myHeroSoulMapAttr
  static soulAttr = souls.soulAttr
  static soulMainAttrValue = souls.soulMainAttrValue
  static souSubAttrValue = souls.souSubAttrValue
  static heroSoulSuite1Attr = souls.heroSoulSuite1Attr
  static heroSoulSuite1QualityAttr = souls.heroSoulSuite1QualityAttr

  /** What the player's treasures give to every hero, until `gubaoAttrDirty` says that they changed. */
  static gubaoBaseAttMap: sums.AttrMap | undefined
  static gubaoAttrDirty = false
  /** What treasure skills last gave, by hero. */
  static gubaoSkillAttrMap: ById<sums.AttrMap> | undefined
  static gubaoBaseAtts = treasures.gubaoBaseAtts
  static gubaoSkillAtts = treasures.gubaoSkillAtts
  static getActiveGuBaoStarAttr = treasures.getActiveGuBaoStarAttr
  static getActiveGuBaoAttr = treasures.getActiveGuBaoAttr
  static getGuBaoSuiteAttr = treasures.getGuBaoSuiteAttr

  static CreaturBaseAptitude = creatures.CreaturBaseAptitude
  static totalAptitude = creatures.totalAptitude
  static GetCreaturAttByStarLv = creatures.GetCreaturAttByStarLv
  static getCreaturTalentAttr = creatures.getCreaturTalentAttr

  // How attributes are shown

  static get percent(): ReadonlySet<string> {
    return texts.percent
  }
  static get attName(): Readonly<ById<string>> {
    return texts.attName()
  }
  static get attIcon(): Readonly<ById<string>> {
    return texts.attIcon
  }
  static get roleShowAttrList(): readonly Attribute[] {
    return texts.roleShowAttrList
  }
  static formatAtt = texts.formatAtt
  static formatValue = texts.formatValue
  static setAttIcon = texts.setAttIcon
  static setAttQuality = texts.setAttQuality

  // Combat power

  /** The powers that the heroes keep, and their total, are out of date. */
  static dirty = false
  static _totalFight = 0
  static _maxTeam: number[] = []

  /** The power of the player: that of his three strongest heroes. */
  static get totalFight(): number {
    return totals.totalFight()
  }
  /** These three, the strongest first. */
  static get maxTeam(): number[] {
    totals.totalFight()
    return AttMgr._maxTeam
  }
  static get occupationSkillFight(): number {
    return power.occupationSkillFight()
  }
  static heroFight = power.heroFight
  static myHeroFight = power.myHeroFight
  static soulFight = power.soulFight
  static creaturFight = creatures.creaturFight
  static teamFight = totals.teamFight
  static updateFight = totals.updateFight
  static updateSubFight = totals.updateSubFight
  static showSubFight = totals.showSubFight

  // Damage and healing

  static damageFormula = damage.damageFormula
  static baseDamage = damage.baseDamage
  static hitOn = damage.hitOn
  static critOn = damage.critOn
  static parry = damage.parry
  static critDamage = damage.critDamage
  static blockDamage = damage.blockDamage
  static addDamage = damage.addDamage
  static redDamage = damage.redDamage
  static cureFormula = damage.cureFormula
  static suckBlood = damage.suckBlood
  static rebound = damage.rebound
  static param = damage.param
}

onReturnToLogin(() => {
  AttMgr.gubaoAttrDirty = true
  AttMgr.gubaoSkillAttrMap = undefined
})

// The login reports the player's power to the channel before anything has marked it as out of date.
onOtherPlayer(() => {
  AttMgr._totalFight = 0
})
