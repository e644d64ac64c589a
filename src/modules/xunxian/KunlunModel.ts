import type { Node, Skeleton } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer, onReturnToLogin } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { RivalTeamData, RobotHeroData } from '#model/scene/RivalTeam.ts'
import { robotExtraAtts, robotHeroData, robotWeaponData, towerTeam } from '#model/scene/rivals.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import type { KunlunHero, KunlunPass, KunlunProgress } from './messages.ts'
import * as path from './pathEffects.ts'
import * as requests from './requests.ts'
import {
  FOOT,
  firstRewardGates,
  hasItems,
  isBossGate,
  outmatches,
  placeOf,
  type Tollgate,
  tollgateOf,
  tollgates,
} from './rules.ts'

const ROBOTS = 'KunlunRobotHeroDB'
const FIRST_REWARDS = 1

const skillsOf = (setting: string) => setting.split('|', 3).map(id => int(id))

/** The ascent of Kunlun, tollgate by tollgate. A run lasts until its three heroes have fallen, or until a reset. */
export class KunlunModel {
  /** How far the player has come; absent until the server told it. */
  static kunlunInfo: KunlunProgress | undefined
  /** Where a strong hero has got to without a fight, while the screen still walks there. */
  static newKunlunInfo: KunlunProgress | undefined
  static kunLunHeroMap: ById<KunlunHero> | undefined
  /** Not 0 while a run is under way: its heroes can't be exchanged. */
  static fightState: number | undefined
  /** Resets left. */
  static refreshNum: number | undefined
  /** The highest tollgate ever passed, and the highest by the last game day. */
  static maxPoint: number | undefined
  static yesterdayMaxPoint: number | undefined
  /** Another player, who stands further up the path, and his hero. */
  static userName: string | undefined
  static userModel: number | undefined
  static passInfo: KunlunPass | undefined

  /** The ascent goes on by itself, and with both flags even while the player does something else. */
  static isAuto = false
  static istrusteeship = false
  /** False once the window of the reset was open in this login. */
  static isFirstClick = true
  /** What the ascent by itself has brought so far, and how many tollgates it has passed. */
  static tempReward: ById<number> | undefined
  static autoSuccessCount = 0
  static isSprint = false
  /** It ended because all three heroes have fallen, and the player has yet to be told. */
  static isAllDie = false
  /** The layer with the button that sends the ascent to the background, and what that button does. */
  static touchNode: Node | undefined
  static trusteeshipHandler: ((tap?: unknown) => void) | undefined

  static firstReward: Tollgate[] = []
  static normalReward: Tollgate[] = []
  static normalRewardLength = 0
  static dbs: Row<'SkillDB'>[] | undefined

  // --- the path

  static get nextId(): number | undefined {
    return this.kunlunInfo && tollgateOf(this.kunlunInfo.tollgateId)?.postpositionId
  }

  static get isMax(): boolean {
    return this.kunlunInfo !== undefined && !this.nextId
  }

  /** The row of the next tollgate, whose guard waits on the path. */
  static getRobotActorId(): Tollgate | undefined {
    return tollgateOf(this.nextId ?? 0)
  }

  /** A tollgate's place on the path, from 1 on; without an id that of the last one passed. */
  static getCurIndex(tollgate?: number): number {
    return placeOf(tollgate || (this.kunlunInfo?.tollgateId ?? FOOT))
  }

  static getisBoss(tollgate: number | undefined): boolean {
    const gate = tollgateOf(tollgate ?? 0)
    return gate !== undefined && isBossGate(gate)
  }

  /** Whether this hero passes the next tollgate without a fight. */
  static isSeckill(hero: Num): boolean {
    const next = this.getRobotActorId()
    return next !== undefined && outmatches(this.kunLunHeroMap?.[hero]?.fightValue ?? 0, next)
  }

  /** Who guards a tollgate. Where several waves may come, chance decides each time. */
  static getHeroId(gate: Pick<Tollgate, 'monsterWaveID' | 'RobotID'>): number {
    if (!gate.monsterWaveID.length) return this.formatRobotData(gate.RobotID).heroids?.[0] ?? 0
    const waves = gate.monsterWaveID.flatMap(id => DBMgr.row('MonsterWaveDB', id) ?? [])
    const wave = waves.find(({ appearChance }) => Math.random() * WHOLE < appearChance) ?? waves[0]
    return wave?.monsterID[0] ?? 0
  }

  // --- the guards' team

  static formatRobotData(robots: readonly Num[]): RivalTeamData {
    return towerTeam(ROBOTS, robots)
  }
  static robotHeroData = (robot: Num): RobotHeroData | undefined => robotHeroData(robot, ROBOTS)
  static robotWeaponData = (robot: Num) => robotWeaponData(robot, ROBOTS)
  static robotExtraAtts = (robot: Num): ById<Num> => robotExtraAtts(robot, ROBOTS)

  // --- rewards

  /** The tollgates of a stage that pay. The flags leave those with a first reward, and look one stage further. */
  static getFirstReward(stage: number, onlyFirst = false, next = false): Tollgate[] {
    const shown = (next && !this.isMaxCopy(stage) ? stage + 1 : stage) || 1
    const list = tollgates().filter(({ copy, normalReward }) => copy === shown && hasItems(normalReward))
    return onlyFirst ? list.filter(({ firstReward }) => hasItems(firstReward)) : list
  }

  static isMaxCopy(stage: number): boolean {
    return tollgates().every(({ copy }) => copy <= stage)
  }

  /** The index of the last of these tollgates that is passed; -1 for none. */
  static getProgress(tollgate: number, gates: readonly Tollgate[]): number {
    return gates.filter(({ id }) => id <= tollgate).length - 1
  }

  /** All tollgates with a first reward (1), or with a reward for passing. */
  static getCurConfig(kind: number): Tollgate[] {
    if (kind === FIRST_REWARDS) {
      if (!this.firstReward.length) this.firstReward = firstRewardGates()
      return this.firstReward
    }
    if (!this.normalReward.length) {
      this.normalReward = tollgates().filter(({ normalReward }) => hasItems(normalReward))
      this.normalRewardLength = this.normalReward.length
    }
    return this.normalReward
  }

  /** The next great first reward: not reached yet, or not claimed. */
  static getLastReward(): Tollgate | undefined {
    const passed = this.getCurIndex()
    const claimed = placeOf(this.kunlunInfo?.receivedReward ?? FOOT)
    return tollgates().find(({ id, bigReward }) => bigReward && (placeOf(id) > passed || placeOf(id) > claimed))
  }

  /** The side windows count the tollgate just passed in. */
  static raiseMaxPoint(): number {
    this.maxPoint = Math.max(this.maxPoint ?? FOOT, this.kunlunInfo?.tollgateId ?? FOOT)
    return this.maxPoint
  }

  static set TempReward(rewards: ById<Num>) {
    const total = { ...this.tempReward }
    for (const [item, count] of Object.entries(rewards)) total[item] = (total[item] ?? 0) + int(count)
    this.tempReward = total
  }

  // --- the two skills that the fighting hero borrows, each for one, two and three cards

  static get skill1(): number[] {
    return skillsOf(DBMgr.setting('KUNLUNDENGXIAN_SKILL1'))
  }
  static get skill2(): number[] {
    return skillsOf(DBMgr.setting('KUNLUNDENGXIAN_SKILL2'))
  }
  static getKezhiIcon(): Row<'SkillDB'>[] {
    this.dbs ??= [this.skill1, this.skill2].flatMap(([first = 0]) => DBMgr.row('SkillDB', first) ?? [])
    return this.dbs
  }

  // --- what happens on the path

  static atkAnimName = path.atkAnimName
  static createAtk = path.createAtk
  static createHitEffect = path.createHitEffect
  static flyAction = path.flyAction
  static initRoleAni(role: Num, figure: Skeleton): void {
    path.dressFigure(role, figure)
  }

  // --- requests

  static sendsaveTeam = requests.sendsaveTeam
  static sendKunlunInfo = requests.sendKunlunInfo
  static sendKunlunChongzhi = requests.sendKunlunChongzhi
  static sendKunlunNext = requests.sendKunlunNext
  static sendKunlunFirstReward = requests.sendKunlunFirstReward
  static sendKunlunRank = requests.sendKunlunRank
  static sendKunlunSeckill = requests.sendKunlunSeckill
  static sendKunlunPass = requests.sendKunlunPass
  static sendKunlunPassReward = requests.sendKunlunPassReward

  static clearData(): void {
    this.touchNode?.destroy()
    this.touchNode = this.trusteeshipHandler = undefined
    this.kunlunInfo = this.newKunlunInfo = this.kunLunHeroMap = this.tempReward = undefined
    this.fightState = this.refreshNum = this.maxPoint = this.yesterdayMaxPoint = undefined
    this.userName = this.userModel = undefined
    this.isAuto = this.istrusteeship = this.isSprint = this.isAllDie = false
    this.isFirstClick = true
    this.autoSuccessCount = 0
  }
}

onReturnToLogin(() => KunlunModel.clearData())
onOtherPlayer(() => {
  KunlunModel.passInfo = undefined
})
