import type { Node, SpineData } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { EmbattleOptions } from '#modules/embattle/EmbattleOptions.ts'
import type { GameScene } from '#scene/GameScene.ts'
import type { ModeTraits } from '#scene/modes/BattleMode.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import type { Row } from './db.ts'
import type { AtlasRecord, ById, CreaturRecord } from './LoginSnapshot.ts'
import * as account from './scene/account.ts'
import * as activities from './scene/activities.ts'
import * as days from './scene/days.ts'
import * as expedition from './scene/expedition.ts'
import * as fights from './scene/fights.ts'
import * as items from './scene/items.ts'
import * as lineup from './scene/lineup.ts'
import type * as modes from './scene/modes.ts'
import * as names from './scene/names.ts'
import * as nodes from './scene/nodes.ts'
import * as occupation from './scene/occupation.ts'
import { watchModeFields } from './scene/orderedMode.ts'
import type * as records from './scene/records.ts'
import * as reports from './scene/reports.ts'
import { modifyRewardData } from './scene/rewards.ts'
import * as rivals from './scene/rivals.ts'
import { _payUIMap, activityUIMap } from './scene/routes.ts'
import { SceneLooks } from './scene/SceneLooks.ts'
import * as skills from './scene/skills.ts'
import * as sorts from './scene/sorts.ts'
import * as souls from './scene/souls.ts'
import * as totems from './scene/totems.ts'
import * as unlock from './scene/unlock.ts'

declare module '#types' {
  interface Events {
    /** The player's place in the world boss's ranks changed. */
    MAIN_RERRESH_ACTIVITYBOSSRANK: []
  }
}

/**
 * What the fight and the windows share: plain fields that features read and write, and the rules that several of them
 * go by. A feature that starts a fight fills one of the mode fields, sets `checkpoint` and emits "STARTGAME". None of
 * this is saved.
 */
export class SceneModel extends SceneLooks {
  // The mode of the fight. Most of these are cleared when it ends, those of longer plays by their own windows.

  /** Checkpoint of the main line; 0 for other fights. */
  static checkpoint = 1
  static pvp: modes.ArenaFight | undefined
  static multipvp: modes.CompetitionFight | undefined
  static sage: modes.SageFight | undefined
  static escort: modes.EscortFight | undefined
  static guixu: modes.TowerFight | undefined
  static raceTower: modes.RaceTowerFight | undefined
  static kunlun: modes.KunlunFight | undefined
  static penglaixianjing: modes.ExpeditionFight | undefined
  static daoyun: modes.RealmBossFight | undefined
  static ActivityWorldBoss: modes.WorldBossFight | undefined
  static chaosLabyrinth: modes.LabyrinthFight | undefined
  static hundun: modes.SecretAreaFight | undefined
  static copy: modes.DailyFight | undefined
  static guildBoss: modes.GuildBossFight | undefined
  static guildDuel: modes.GuildDuelFight | undefined
  static worldSrongHold: modes.StrongholdFight | undefined
  static WorldUnlockFunc: modes.WorldFeatureFight | undefined
  static trial: modes.HeroTrialFight | undefined
  static guide: modes.LessonFight | undefined
  static preface: modes.PrefaceFight | undefined
  static sphero: modes.LentHero | undefined

  /** A test fight, with this treasure, creature and back. */
  static testModel = false
  static testgubao: Num = 0
  static testCreatur: Num = 0
  static testModelBg = ''

  /** The team that fights or is put together, from 1 on, where a player leads several. */
  static multiindex = 0
  static multiresult: modes.MatchResult[] = []
  /** The competition's fight, for the report that follows it. */
  static multidatacopy: modes.CompetitionFight | undefined
  static multirspd: modes.SeriesResult | undefined
  /** The week's row of `ArenaMultiBuffDB`. */
  static multibuff = 0
  /** Heroes of the expedition, own and hired ones, by id; those of the fight by hero. */
  static penglaiHerolist: ById<modes.ExpeditionHero> = {}
  static penglaiBattleTeamData: ById<modes.ExpeditionHero> = {}
  static penglaiStrengthenIdList: Num[] = []
  /** The fight with two teams has buttons of its own. */
  static isNewOperation = false
  static hundunTempData: records.LabyrinthRows | undefined
  /** Checkpoint that is staged like the world boss. */
  static PERFORMANCE = 0

  // The fight while it runs

  static scene: GameScene | undefined
  /** What its mode says of the fight under way. Fixed at its set-up: the mode's field may be cleared or filled anew. */
  static mode: ModeTraits = {}
  /** It is against a line-up of heroes. */
  static isPvp = false
  static running = false
  /** The teams walk in; the fight is decided; its end is shown; its assets are in use. */
  static starting = false
  static readyResult = false
  static ending = false
  static inGame = false
  /** The wave, from 1 on. */
  static round = 0
  /** Seconds until the next wave. */
  static timeModel = 0
  /** Kills that win the fight, 0 for none, and those so far. */
  static killModel = 0
  static killnum = 0
  static bossWave = false
  /** Cards can be cleared. */
  static canclear = false
  /** Where the lines stand: the enemies', the player's, and his second team's. */
  static front1 = 99_999
  static front2 = 0
  static front3 = 0
  /** Width and height of the foremost enemy. */
  static fornt1High: readonly number[] | undefined
  /** How far the camera goes; both 0 for as far as it likes. */
  static left = 0
  static right = 0
  static faceToBoss = false
  /** The lines have met. */
  static faceToface = false
  static enemycome = false
  /** The field moves on to the next wave, which comes in. */
  static tranform = false
  static tranforming = false
  /** Leaders of the player's teams and of the enemies. */
  static captainid: Num = 0
  static captainid2: Num = 0
  static ecaptainid: Num = 0
  /** Which of several fights the counts belong to. */
  static gameindex = 0
  /** Damage dealt and taken, and healing, by the fighter's name. */
  static hurtlist: ById<number> = {}
  static injuredlist: ById<number> = {}
  static treatmentlist: ById<number> = {}
  /** Fighters of the result: the player's, and the enemies. */
  static plist: records.FighterInfo[] = []
  static p1list: records.FighterInfo[] = []
  /** Treasures of the player, the enemy and the player's second team by fight; their damage and healing by treasure. */
  static gubao1: ById<Num> = {}
  static gubao2: ById<Num> = {}
  static gubao3: ById<Num> = {}
  static gubao1hurts: ById<number> = {}
  static gubao2hurts: ById<number> = {}
  static gubao3hurts: ById<number> = {}
  static gubao1treatment: ById<number> = {}
  static gubao2treatment: ById<number> = {}
  static gubao3treatment: ById<number> = {}
  /** Clones, and names of skills that are on show, by the fighter's name. */
  static fenShenData: ById<Node[]> = {}
  static skillnames: ById<Node[]> = {}
  /** Row of `SoundDB`. */
  static bgm: Num = 0
  /** Damage of the first of two fights against the world boss. */
  static worldbossharm = 0
  static guixunwin = false
  static pvpResult: modes.ArenaResult | undefined
  /** What the server said as the fight began. */
  static enterdata: records.EnterData | undefined
  /** Combat power: the player's team, the enemies, and the team as the line-up window left it. */
  static curFight = 0
  static enemyFight = 0
  static teamFight = 0
  /** The player's level and experience before the fight. */
  static plv = 0
  static pexp = 0
  static newChapter = false
  static winCheckpoint = false
  static backHangUp = false
  /** Checkpoints in which a boss is introduced. */
  static bossShow1 = 101
  static bossShow2 = 105
  /** Which way the bubbles of fighters look. */
  static scenedir = 1
  static auto = false
  /** The treasure and the creature act by themselves. */
  static auto1 = false
  static auto2 = false

  // What windows share

  /** Last touch, in milliseconds. */
  static lastClickTime = 0
  /** Hero whom the growth windows show. */
  static panelheroid = 0
  /** Seconds after which a touch drags a hero. */
  static downtime = 0.2
  static herolist: Row<'RoleDB'>[] = []
  /** The player's heroes as the growth windows list them: always this one list. */
  static readonly haveHeroList: Row<'RoleDB'>[] = []
  static atlas: ById<AtlasRecord> | undefined
  static hangupdata: records.HangUpData | undefined
  static guixuOnhookReward: { startTime: number; lastCalculateTime: number; earningeItemMap: ById<number> } | undefined
  static guildInfo: records.GuildInfoRecord | undefined
  static phonebind: records.PhoneBinding | undefined
  /** The questionnaire was opened: ask for the activities again. */
  static isQuestionAct = false
  /** The title's window may still come up in this login. */
  static isTianDaoCurLogin = true
  /** The server asks for a review in the store. */
  static isShowGoodCommentTip = false
  /** Where a window leads back to when it closes. */
  static jumpData: records.JumpData | undefined
  static jumpPreUISave: WindowId | undefined
  /** What the line-up window was last opened with. */
  static prevdata: EmbattleOptions | undefined
  /** The last offer to top up; empty once its window was closed. */
  static qiangtan_id: Num | undefined
  /** When the creatures' rest began, in milliseconds. */
  static creaturTime = 0
  /** Seconds until the next fight of the main line. */
  static fightcd = 0
  /** A feature is being announced; a gift is on offer: the checkpoint's window waits. */
  static funopenshow = false
  static fcNotChapter = false
  static backGuixu = false
  static heroOccbtnOnRedForceHide = false
  static buffTip: Node | undefined
  /** Looks of fighters that are hit, and of what glows. */
  static flash: object | undefined
  static glow: object | undefined
  static loopRollNotice: Node | undefined
  /** Effects of the skill buttons. */
  static JiNengAnNiuFang: SpineData | undefined
  static JiNengAnNiuYuan: SpineData | undefined
  static JiNengAnNiuLianJie: SpineData | undefined
  static JiNengAnNiuShanDianShang: SpineData | undefined
  static JiNengAnNiuShanDianXia: SpineData | undefined
  /** Entries into the competition, and holdings on the world map; known once their windows were open. */
  static qunxianJoinNum: number | undefined
  static zandorJoinNum: number | undefined

  // Dialogs that ask until the player ticks "don't ask again"
  static soulRoulRefineConfirmTip = true
  static soulRoulReBacktraceConfirmTip = true
  static heroSoulOneFirmUpTip = true
  static heroSoulOneDisboardTip = true
  static summonWishCallConfirmTip = true
  static isShowTipWish = true
  static shopBuytip = true
  // These ask until they are true
  static chaosRank = false
  static chaosLabyrinthTip = false
  static tradertip = false

  /** Test fights: fighters stand still, effects are drawn, and so is what a hit reaches. */
  static testStand = true
  static testEffect = true
  static atkRect = false

  private static bossRanks: records.BossRanks = { sortNum: 0, groupSortNum: 0 }

  static get activityBossRankMap(): records.BossRanks {
    return this.bossRanks
  }
  static set activityBossRankMap(ranks: records.BossRanks) {
    const { sortNum, groupSortNum } = this.bossRanks
    if (ranks.sortNum === sortNum && ranks.groupSortNum === groupSortNum) return
    this.bossRanks = ranks
    MsgMgr.emit('MAIN_RERRESH_ACTIVITYBOSSRANK')
  }
  static activityBossRankMapReset(): void {
    this.bossRanks = { sortNum: 0, groupSortNum: 0 }
  }

  /** What the fight is called. */
  static get enterName(): string {
    return fights.enterName()
  }
  static get checkpointdata(): Row<'ThreadCheckpointsDB'> | undefined {
    return DBMgr.data.ThreadCheckpointsDB[this.checkpoint]
  }
  static get worldbossMap(): boolean {
    return this.ActivityWorldBoss !== undefined || (this.checkpoint > 0 && this.checkpoint === this.PERFORMANCE)
  }
  /** Quick fights a day, free and paid. */
  static get fastPanelfreeTotalNum(): number {
    return num(DBMgr.setting('FAST_BATTLE_FREE_FREQUENCY')) + (this.hangupdata?.extSweepFreeNum ?? 0)
  }
  static get fastPanelUseTotalNum(): number {
    return num(DBMgr.setting('FAST_BATTLE_USE_FREQUENCY')) + (this.hangupdata?.extSweepUseNum ?? 0)
  }

  private static lifting: string[] | undefined

  /** Checkpoint, hero and weight of the cards that help beginners. */
  static get upPros(): string[] {
    this.lifting ??= DBMgr.setting('BLOCK_LIFTING').split('|')
    return this.lifting
  }

  /** The main screen starts. */
  static init(): void {
    if (Global.isLocal) Object.assign(globalThis, { scene: this })
  }

  // Which features are open (scene/unlock.ts)
  static funOpen = unlock.funOpen
  static checkFunction = unlock.checkFunction
  static hasHeroWithXStarByQuality = unlock.hasHeroWithXStarByQuality
  static hasHeroWithXStar = unlock.hasHeroWithXStar
  static checkEightSigin = unlock.checkEightSigin

  // Days and hours (scene/days.ts)
  static diffDay = days.diffDay
  static getOpenSeverDay = days.getOpenSeverDay
  static getOpenDayInWeekDay = days.getOpenDayInWeekDay
  static getNextRefreshTime = days.getNextRefreshTime
  static getEveryDayRefreshTime = days.getEveryDayRefreshTime
  static getEveryWeekRefreshTime = days.getEveryWeekRefreshTime
  static formatDate = days.formatDate
  static daysUntilDate = days.daysUntilDate
  static isRankLocked = days.isRankLocked
  static getFucEveryDayEnable = days.getFucEveryDayEnable
  static setFucEveryDayEnable = days.setFucEveryDayEnable

  // Rewards, reports and the way into a fight (scene/rewards.ts, reports.ts, fights.ts)
  static modifyRewardData = modifyRewardData
  static postEnter = reports.postEnter
  static postFight = reports.postFight
  static postMopUp = reports.postMopUp
  static chargeEvt = reports.chargeEvt
  static chargeCmpEvt = reports.chargeCmpEvt
  static openCheckPointinfo = fights.openCheckPointinfo
  static startFight = fights.startFight
  static mainFight = fights.mainFight
  static showJumpPreUI = fights.showJumpPreUI

  // Orders, line-ups and opponents (scene/sorts.ts, lineup.ts, rivals.ts)
  static updateHaveHeroList = sorts.updateHaveHeroList
  static heroSort = sorts.heroSort
  static heroToWeaponSort = sorts.heroToWeaponSort
  static heroToPillSort = sorts.heroToPillSort
  static teamSortOn = sorts.teamSortOn
  static haveScreaturList = sorts.haveScreaturList
  static get maxCreatur(): CreaturRecord | undefined {
    return sorts.maxCreatur()
  }
  static get showActiveGuBao(): { id: number; star: number } | undefined {
    return sorts.showActiveGuBao()
  }
  static getAureole = lineup.getAureole
  static powerSuppress = lineup.powerSuppress
  static robotHeroData = rivals.robotHeroData
  static robotWeaponData = rivals.robotWeaponData
  static formatRobotData = rivals.formatRobotData
  static formatmultiRobotData = rivals.formatmultiRobotData

  // The activity hall and the top-up window (scene/activities.ts, routes.ts)
  static readonly activityUIMap = activityUIMap
  static readonly _payUIMap = _payUIMap
  static activityOPenList = activities.activityOPenList
  static get activityList() {
    return activities.activityList()
  }
  static getWarOrderConfig = activities.getWarOrderConfig
  static openPayUIList = activities.openPayUIList
  static isBuyAllNewBag = activities.isBuyAllNewBag

  // Names (scene/names.ts) and nodes (scene/nodes.ts); frames and colours stand in scene/SceneLooks.ts
  static gubaoType = names.gubaoType
  static gubaoSkillType = names.gubaoSkillType
  static battleSymbol = names.battleSymbol
  static racialTypeName = names.racialTypeName
  static get occupationName(): Record<Num, string> {
    return names.occupationNames()
  }
  static get qualityName(): Record<Num, string> {
    return names.qualityNames()
  }
  static packBuyLimitLang = names.packBuyLimitLang
  static guixuName = names.guixuName
  static citiaoNameColor = nodes.citiaoNameColor
  static loadHeadTitle = nodes.loadHeadTitle
  static delayShow = nodes.delayShow

  // Items, talents, souls and totems (scene/items.ts, occupation.ts, souls.ts, totems.ts)
  static itemCheckIsCanUse = items.itemCheckIsCanUse
  static checkItemUseCondition = items.checkItemUseCondition
  static equipCanCompose = items.equipCanCompose
  static checkSoulNumMax = items.checkSoulNumMax
  static minghunlv = souls.minghunlv
  static useOccupationSkill = occupation.useOccupationSkill
  static occupationSkill = occupation.occupationSkill
  static realOccupationSkillid = occupation.realOccupationSkillid
  static getSkillData = occupation.getSkillData
  static isOccupationSkillLock = occupation.isOccupationSkillLock
  static isOccupationSkillCanUnlock = occupation.isOccupationSkillCanUnlock
  static isOccupationSkillLvFull = occupation.isOccupationSkillLvFull
  static isOccupationSkillCanUp = occupation.isOccupationSkillCanUp
  static suiteSuiteInfo = souls.suiteSuiteInfo
  static mySoulSuiteInfo = souls.mySoulSuiteInfo
  static mySoulSuite2 = souls.mySoulSuite2
  static soulSuite2SkillId = souls.soulSuite2SkillId
  static heroSoulSuite2Skill = souls.heroSoulSuite2Skill
  static mySoulSuite2Skill = souls.mySoulSuite2Skill
  static isRaceTotemMaxLv = totems.isRaceTotemMaxLv
  static checkUpRaceTotemCondition = totems.checkUpRaceTotemCondition

  // The rest (scene/expedition.ts, skills.ts, account.ts)
  static penglaiNpcAtt = expedition.penglaiNpcAtt
  static changePenglaiIds = expedition.changePenglaiIds
  static istrusteeship = account.istrusteeship
  static isWatchingFight = account.isWatchingFight
  static isInFight = account.isInFight
  static isRoleMaxStarLv = skills.isRoleMaxStarLv
  static getCreaturMainSkillId = skills.getCreaturMainSkillId
  static realskillid = skills.realskillid
  static isShowHeighValueBtn = account.isShowHeighValueBtn
  static synchronizationGuildMember = account.synchronizationGuildMember
}

watchModeFields(SceneModel)
