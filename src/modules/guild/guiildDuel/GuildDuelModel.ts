import { TaskKind } from '#enums/TaskKind.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById, TaskRecord, WeaponRecord } from '#model/LoginSnapshot.ts'
import type { RivalTeamData, RobotHeroData } from '#model/scene/RivalTeam.ts'
import { robotExtraAtts, robotHeroData, robotWeaponData, towerTeam } from '#model/scene/rivals.ts'
import { UserModel } from '#model/UserModel.ts'
import { AuctionModel } from '#modules/auction/AuctionModel.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import type { Answer, Ask, MessageId, Num } from '#types'
import { isRecent } from '#utils/isRecent.ts'
import { int, sameId } from '#utils/num.ts'
import type { DuelInfo, DuelOpponent, DuelRecords, DuelSides } from './messages.ts'
import { matchTime, nextMatchTime, Part, Phase, ratesAt, teamLockTime } from './rules.ts'

const ROBOTS = 'GuildBattleRobotHeroDB'
const [GUILD_AUCTION, WORLD_AUCTION] = [101, 201]
/** A countdown that has run out: the phase is over, or there is nothing left to wait for. */
const PHASE_OVER = 0
export const DUEL_OVER = -1

/** After a refusal or a loss, or where the server's phase lasts a moment longer. */
const PHASE_RETRY_MS = 5 * SECOND_MS
/** A duel that is later than this doesn't take place. The next one is then asked for at this interval. */
const NO_DUEL_RETRY_MS = MINUTE_MS

const PHASE_TEXTS: ById<string> = {
  0: '匹配中...',
  1: '匹配中...',
  2: '匹配中...',
  3: '备战中...',
  4: '激战中...',
  5: '结算中...',
}

const pairsOf = (name: Parameters<typeof DBMgr.setting>[0]): Pair[] =>
  Tool.splitArrs(DBMgr.setting(name)).map(([item, count]) => [int(item ?? 0), int(count ?? 0)])

/** How long an auction lasts, with the time in which its lots are only shown. */
function auctionLength(id: number): number {
  const row = DBMgr.row('AuctionDB', id)
  return row ? SECOND_MS * (int(row.timeShow) + int(row.timeAuction)) : 0
}

/** Keeps an answer, then hands it on. A refusal is told to the player, and never answered. */
function ask<K extends MessageId>(id: K, params: Ask<K>, keep?: (reply: Answer<K>) => void): Promise<Answer<K>> {
  return new Promise(resolve =>
    Http.send(id, params, reply => {
      keep?.(reply)
      resolve(reply)
    }),
  )
}

/** The daily duel between two guilds: its state as the server told it last, and what follows from that. */
export class GuildDuelModel {
  static activeInfo: DuelInfo | undefined
  static mutualInfo: DuelSides | undefined
  /** The attacks that were asked for last. */
  static recordList: DuelRecords | undefined
  static taskGuildBattleMap: ById<TaskRecord> = {}

  /** Another player, or another guild, has other duels. */
  static forget(): void {
    this.activeInfo = undefined
    this.mutualInfo = undefined
    this.recordList = undefined
    this.taskGuildBattleMap = {}
  }

  static #phaseAskedAt = 0
  static #addRate: ById<ById<number>> = {}
  static #reward: Pair[][] | undefined
  static #taskList: ById<Row<'TaskDB'>[]> = {}

  // Requests

  static sendActiveInfo(): Promise<DuelInfo> {
    return ask(14710, {}, info => {
      const before = this.activeInfo
      this.activeInfo = info
      if (!before) return
      // who has slept may have missed any number of phases
      const isOtherDuel = nextMatchTime(before.endTime) !== nextMatchTime(info.endTime)
      if (isOtherDuel) MsgMgr.emit('GUILDDUELGONE')
      if (isOtherDuel || before.status !== info.status) MsgMgr.emit('GUILDDUELPHASE', info.status)
    })
  }

  /** The main screen calls it every second. Nobody else asks for the next phase, and everybody hears of it. */
  static followPhase(): void {
    const { activeInfo } = this
    if (!activeInfo || !UserModel.instance.inGang) return
    const overtime = UserModel.instance.servertime - this.#phaseEnd(activeInfo)
    const hasNoDuel = activeInfo.status === Phase.NONE && overtime > NO_DUEL_RETRY_MS
    if (overtime < 0 || isRecent(this.#phaseAskedAt, hasNoDuel ? NO_DUEL_RETRY_MS : PHASE_RETRY_MS)) return
    this.#phaseAskedAt = Date.now()
    lockDuringRequest(this, () => askFor(Reason.REFRESH, () => this.sendActiveInfo()))
  }

  static sendMutualInfo(): Promise<DuelSides> {
    return ask(14701, {}, sides => {
      this.mutualInfo = sides
    })
  }

  static sendOpponentInfo(rivalId: number, isRival = false): Promise<DuelOpponent> {
    return ask(14702, { rivalId, isRival })
  }

  static sendChallengeRecord(shId: number): Promise<DuelRecords> {
    return ask(14705, { shId }, this.#keepRecords)
  }

  static sendSelfChallengeRecord(): Promise<DuelRecords> {
    return ask(14706, {}, this.#keepRecords)
  }

  static sendGuildChallengeRecord(): Promise<DuelRecords> {
    return ask(14707, {}, this.#keepRecords)
  }

  static readonly #keepRecords = (records: DuelRecords): void => {
    GuildDuelModel.recordList = records
  }

  static sendGuildDuelTaskInfo(): Promise<Answer<14711>> {
    return ask(14711, {}, ({ taskGuildBattleMap }) => {
      this.taskGuildBattleMap = taskGuildBattleMap ?? {}
    })
  }

  static sendGuildDuelTaskReward(id: number): Promise<Answer<14712>> {
    return ask(14712, { id }, ({ itemNumMap }) => {
      if (itemNumMap) TipMgr.modifyRewardDataTip(itemNumMap)
    })
  }

  static sendGuildDuelReward(): Promise<Answer<14713>> {
    return ask(14713, {})
  }

  // Phases

  static getState(): string | undefined {
    return PHASE_TEXTS[this.activeInfo?.status ?? -1]
  }

  /** The countdown of the phase, `PHASE_OVER`, or `DUEL_OVER` when there is nothing more to wait for. */
  static getTime(): string | number {
    const { activeInfo } = this
    if (!activeInfo) return PHASE_OVER
    const { gStatus, endTime } = activeInfo
    const hasRival = gStatus !== Part.ABSENT && gStatus !== Part.BYE
    const end = hasRival ? this.#phaseEnd(activeInfo) : this.getNextDay5AM(endTime)
    const remaining = end - UserModel.instance.servertime
    if (remaining > 0) return Tool.formatDate(remaining)
    return activeInfo.status === Phase.SETTLING ? DUEL_OVER : PHASE_OVER
  }

  static #phaseEnd({ status, showTime, battleTime, endTime }: DuelInfo): number {
    if (status === Phase.NONE) return this.getNextDay5AM(endTime)
    if (status < Phase.PREPARING) return showTime
    if (status === Phase.PREPARING) return battleTime
    return status === Phase.FIGHTING ? endTime : this.getNextDay5AM(endTime)
  }

  /** When the next guilds are paired after a time. */
  static getNextDay5AM(time = UserModel.instance.servertime): number {
    return nextMatchTime(time)
  }

  static getMatchTime(): number[] {
    return matchTime()
  }

  /** Seconds that a fight may last. */
  static getGameTime(): number {
    return int(DBMgr.setting('GUILDBATTLETIME'))
  }

  /** Defences are locked shortly before the fighting begins. */
  static isChangeTeam(): boolean {
    return !this.activeInfo || UserModel.instance.servertime < teamLockTime(this.activeInfo.battleTime)
  }

  // Attacks

  /** How often a hero has attacked in this duel. */
  static heroChallengNum(heroId: Num): number {
    return this.mutualInfo?.heroChallengeMap?.[heroId] ?? 0
  }

  static heroChallengRemaining(heroId: Num): number {
    return DBMgr.guildBattleUseHeroTime - this.heroChallengNum(heroId)
  }

  /** Attribute -> ten-thousandths that the player's heroes gain or lose where so many stars are fought for. */
  static getAddRate(star: Num): ById<number> {
    this.#addRate[star] ??= ratesAt(star)
    return this.#addRate[star]
  }

  // Rewards and tasks

  /** What an attack, a victory and a defeat bring. */
  static getReward(): Pair[][] {
    this.#reward ??= [
      DBMgr.row('GuildBattleRewardDB', 1)?.threeStarReward ?? [],
      pairsOf('GUILDBATTLECHALLENGEWINREWARD'),
      pairsOf('GUILDBATTLECHALLENGELOSEREWARD'),
    ]
    return this.#reward
  }

  /** The tasks of a group. It is the same list each time: the window keeps it sorted. */
  static getGuildTaskList(group: Num): Row<'TaskDB'>[] {
    this.#taskList[group] ??= tasksOfKind(TaskKind.GUILD_DUEL).filter(task => sameId(task.largeGroup, group))
    return this.#taskList[group]
  }

  // Bubbles

  /** Says whether the duel's auctions are on. Where they are over it stays silent. */
  static isShowAuction(callback?: (isOn: boolean) => void): void {
    const { status, endTime = 0 } = this.activeInfo ?? {}
    if (status !== Phase.SETTLING) {
      callback?.(false)
      return
    }
    const now = UserModel.instance.servertime
    const guildEnd = endTime + auctionLength(GUILD_AUCTION)
    if (now < guildEnd) callback?.(true)
    else if (now < guildEnd + auctionLength(WORLD_AUCTION)) this.#checkWorldAuction(() => callback?.(true))
  }

  /** Only the world's lots are asked for: the guild's are kept as they are. */
  static #checkWorldAuction(found: () => void): void {
    const hasLots = () => Object.keys(AuctionModel.rspdData?.auctionWorldMap ?? {}).length > 0
    if (hasLots()) {
      found()
      return
    }
    Http.send(14611, {}, ({ auctionWorldMap }) => {
      AuctionModel.rspdData = { ...AuctionModel.rspdData, auctionWorldMap }
      if (hasLots()) found()
    })
  }

  /** Says whether the player's guild is fighting, and after the fights whether the auctions are on. */
  static refreshBubble(fighting: (isOn: boolean) => void, auction?: (isOn: boolean) => void): void {
    if (!this.activeInfo) {
      this.sendActiveInfo().then(() => this.refreshBubble(fighting, auction))
      return
    }
    const { status, gStatus } = this.activeInfo
    fighting(status === Phase.FIGHTING && gStatus !== Part.ABSENT && gStatus !== Part.BYE)
    if (status === Phase.SETTLING) this.isShowAuction(auction)
  }

  // Made-up holders

  static formatRobotData(id: Num): RivalTeamData | undefined {
    const row = DBMgr.row('GuildBattleRobotDB', id)
    if (!row) return undefined
    const made = towerTeam(ROBOTS, row.ranks, row.epicExploitId)
    const teamHeroIdList = (made.heroids ?? []).join(',')
    return { ...made, name: row.name, fightValue: row.twoStarsPower, team: { ...made.team, teamHeroIdList } }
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
}

onOtherPlayer(() => GuildDuelModel.forget())
