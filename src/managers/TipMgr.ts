/*
 * Gathers the functions of the eight tip modules as static fields of one class, so that callers
 * need a single import. The class adds no logic: a call through it runs the module's function with
 * the same arguments and result. The fields are filled once, while the class is being evaluated,
 * so the tip modules have to be evaluated before it; in an import cycle, reading a `const` export
 * that is not yet initialised would throw here.
 */
import * as dialogs from './tip/dialogs.ts'
import * as heroes from './tip/heroes.ts'
import * as items from './tip/items.ts'
import * as notices from './tip/notices.ts'
import * as others from './tip/others.ts'
import * as pay from './tip/pay.ts'
import * as rewards from './tip/rewards.ts'
import * as treasures from './tip/treasures.ts'

/**
 * Whatever the client tells or asks the player goes through here. What the windows are sent stands in tip/events.ts.
 */
export class TipMgr {
  /**
   * Each field holds the function itself, not a wrapper. Assigning another function to a field
   * changes what callers of this class get, while code that imports the tip module directly keeps
   * the old one.
   */
  static showTip = notices.showTip
  static langTip = notices.langTip
  static paoma = notices.paoma
  static rewardFloatingText = notices.rewardFloatingText
  static fightUp = notices.fightUp

  static alert = dialogs.alert
  static goldNotEnough = dialogs.goldNotEnough
  static confirmTip = dialogs.confirmTip
  static comConfirmTip = dialogs.comConfirmTip
  static commonDetermineTip = dialogs.commonDetermineTip
  static commonTxtDetermineTip = dialogs.commonTxtDetermineTip
  static itemLimitTip = dialogs.itemLimitTip
  static rankLockTip = dialogs.rankLockTip

  static checkItem = items.checkItem
  static checkGold = items.checkGold
  static checkItems = items.checkItems
  static getItem = items.getItem
  static itemWay = items.itemWay
  static itemTip = items.itemTip
  static BoxRewardTip = items.BoxRewardTip
  static rewardPreview = items.rewardPreview
  static batchSelectTip = items.batchSelectTip
  static buyItem = items.buyItem
  static activityShopBuyTip = items.activityShopBuyTip
  static openSelectBox = items.openSelectBox

  static showItems = rewards.showItems
  static modifyRewardDataTip = rewards.modifyRewardDataTip

  static heroInfoTip = heroes.heroInfoTip
  static listedHeroInfoTip = heroes.listedHeroInfoTip
  static MonsterInfoTip = heroes.MonsterInfoTip
  static heroTip = heroes.heroTip
  static newheroTip = heroes.newheroTip
  static heroPillAttTip = heroes.heroPillAttTip
  static heroBiography = heroes.heroBiography
  static showSkillTip = heroes.showSkillTip
  static occupationTip = heroes.occupationTip
  static occupationFitoutTip = heroes.occupationFitoutTip
  static equipTip = heroes.equipTip
  static ornamentPreviewTip = heroes.ornamentPreviewTip
  /**
   * Field names repeat the export names letter for letter, odd capitals included. Callers use them
   * in this form, so a rename has to reach the module, this field and the callers together.
   */
  static soulTIp = heroes.soulTIp
  static newWeaponTip = heroes.newWeaponTip
  static embattleReplaceTip = heroes.embattleReplaceTip
  static showHeroCultivate = heroes.showHeroCultivate
  static showHeroCultivateToToRole = heroes.showHeroCultivateToToRole

  static gubaoTip = treasures.gubaoTip
  static gubaoDebrisTip = treasures.gubaoDebrisTip
  static getGubaoTip = treasures.getGubaoTip
  static getActiveGubaoTip = treasures.getActiveGubaoTip
  static showCreaturSkillTip = treasures.showCreaturSkillTip
  static showCreaturTalentTip = treasures.showCreaturTalentTip
  static medicinalMaterialTip = treasures.medicinalMaterialTip

  static playerInfo = others.playerInfo
  static friendTip = others.friendTip
  static multiInfo = others.multiInfo
  static showGuildMember = others.showGuildMember
  static guildDetails = others.guildDetails
  static comRankReward = others.comRankReward
  static commonRuleTip = others.commonRuleTip
  static describeTip = others.describeTip
  static playVideo = others.playVideo

  static rechargeCheckTip = pay.rechargeCheckTip
  static showPayUI = pay.showPayUI
  static jumpCanPayPage = pay.jumpCanPayPage
}
