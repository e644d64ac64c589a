import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { ById, WeaponRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RivalTeamData, RobotHeroData } from '#model/scene/RivalTeam.ts'
import { robotExtraAtts, robotHeroData, robotWeaponData, towerTeam } from '#model/scene/rivals.ts'
import type { Num } from '#types'
import type { TowerRecord } from './messages.ts'
import { storeyAfter, storeyOf } from './rules.ts'

const ROBOTS = 'GuixuRobotHeroDB'

/** The Guixu tower. */
export class GuixuModel {
  static #instance: GuixuModel | undefined

  /** What the server told when the tower's screen opened. */
  data: TowerRecord | undefined
  #localMaxStorey = 0
  #isFighting = false

  static get instance(): GuixuModel {
    GuixuModel.#instance ??= new GuixuModel()
    return GuixuModel.#instance
  }

  static destroy(): void {
    GuixuModel.#instance = undefined
  }

  isRefresh(): boolean {
    return !this.data
  }

  /** The highest storey that the player has cleared. */
  get maxStorey(): number {
    return this.data?.maxStorey ?? 0
  }

  set maxStorey(id: number) {
    this.localMaxStorey = this.maxStorey
    if (this.data) this.data.maxStorey = id
  }

  /** The highest one that the screen has shown as cleared: it lags behind until the screen has played the step. */
  get localMaxStorey(): number {
    this.#localMaxStorey ||= this.maxStorey
    return this.#localMaxStorey
  }

  set localMaxStorey(id: number) {
    this.#localMaxStorey = id
  }

  /** The storey to play next; 0 once the tower is cleared. */
  get curStorey(): number {
    return storeyAfter(this.maxStorey)
  }

  /** The one that the screen presents as the next. */
  get localCurStorey(): number {
    return storeyAfter(this.localMaxStorey)
  }

  get awardIdList(): number[] {
    return this.data?.awardIdList ?? []
  }

  set awardIdList(ids: number[]) {
    if (this.data) this.data.awardIdList = ids
  }

  get awardTowerIdList(): number[] {
    return this.data?.awardTowerIdList ?? []
  }

  set awardTowerIdList(ids: number[]) {
    if (this.data) this.data.awardTowerIdList = ids
  }

  get yesterdayMaxStorey(): number {
    return this.data?.yesterdayMaxStorey ?? 0
  }

  get myRank(): number {
    return this.data?.userRank ?? 0
  }

  /** Answers true once after a won fight. */
  isPassStorey(): boolean {
    const hasWon = this.#isFighting && this.maxStorey > this.localMaxStorey
    this.#isFighting = false
    return hasWon
  }

  /** Whether the screen still shows a pagoda that is cleared. */
  isGoNextShan(): boolean {
    const next = storeyOf(this.curStorey)
    return !next || next.pagodaId > (storeyOf(this.localCurStorey)?.pagodaId ?? next.pagodaId)
  }

  /** The screen presents what comes next; once a pagoda is cleared, it first leads the player on to the next one. */
  goOn(): void {
    if (!this.isGoNextShan() || !this.curStorey) this.localMaxStorey = this.maxStorey
  }

  /** A fight's step is yet to be played. What was cleared otherwise, by a skip that was answered late, is not. */
  catchUp(): void {
    if (!this.#isFighting) this.goOn()
  }

  fight(): void {
    const storey = storeyOf(this.curStorey)
    if (!storey) return
    // the fight writes into what it is handed
    SceneModel.guixu = { ...storey }
    SceneModel.checkpoint = 0
    this.#isFighting = true
    MsgMgr.emit('STARTGAME')
  }

  /** The made-up team of a storey of this tower, or of a race tower. */
  static formatRobotData(id: Num): RivalTeamData | undefined {
    const row = DBMgr.row('GuixuRobotDB', id)
    return row && towerTeam(ROBOTS, row.ranks, row.epicExploitId)
  }

  static robotHeroData(id: Num): RobotHeroData | undefined {
    return robotHeroData(id, ROBOTS)
  }

  static robotWeaponData(id: Num): WeaponRecord | undefined {
    return robotWeaponData(id, ROBOTS)
  }

  static robotExtraAtts(id: Num): ById<Num> {
    return robotExtraAtts(id, ROBOTS)
  }

  static storeyNameFromat(id: number): string {
    return storeyOf(id) ? SceneModel.guixuName(id) : `0${DBMgr.getLang(1249 /* 层 */)}`
  }
}

onReturnToLogin(() => GuixuModel.destroy())
