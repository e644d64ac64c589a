/*
 * Holds the state of the formation editor: the teams being edited, the hero pool, the bans and the
 * team on screen. Assigning `data` starts an opening and derives the rest from the options. Rows,
 * pickers and teams reach the same object through `instance`, so they see each other's changes.
 * Rules about single heroes are taken over from `heroRules.ts`, while this class answers questions
 * across teams: who holds a hero or companion, what is still free, and which tabs need a badge.
 */
import { log } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { BossAdvice, EmbattleOptions } from './EmbattleOptions.ts'
import { EmbattleTeam } from './EmbattleTeam.ts'
import { bannedOccupations, bannedRaces, heroPool, type PoolHero } from './heroPool.ts'
import * as rules from './heroRules.ts'
import { listOrder, slotOrder } from './orders.ts'
import { isRaceTowerTeam, NO_TEAM_TYPE, takesCreature, teamName } from './teamTypes.ts'

export { EmbattleTeam } from './EmbattleTeam.ts'

/** What a team takes along beside its heroes. Each belongs to one team of an opening at most. */
export type Companion = 'gubaoId' | 'creaturId'

const NOWHERE = -1
/** `type` of a tower's floor that a made-up team holds. */
const ROBOT_FLOOR = 2

/** The teams of one opening of the formation editor. They stay readable after it has closed, until the next one. */
export class EmbattleModel {
  static #instance: EmbattleModel | undefined

  /**
   * Made on first use. `EmbattleTeam` reads this getter in its own constructor, so teams may be
   * built only after the model exists; building them in a field initializer here would recurse
   * without end.
   */
  static get instance(): EmbattleModel {
    this.#instance ??= new EmbattleModel()
    return this.#instance
  }

  /**
   * The next reader gets a model with no teams, on which `getCurEmbattleTeam` throws until `data`
   * is set.
   */
  static forget(): void {
    this.#instance = undefined
  }

  static convertToNumberArray = (ids: string) => rules.convertToNumberArray(ids)

  /** By type, in the order of the tabs. */
  readonly teamMap = new Map<number, EmbattleTeam>()
  /**
   * Keys of `teamMap`, taken once the teams are built; tab indexes count in this list.
   */
  teamIdList: readonly number[] = []
  /** Type of the team on screen. */
  curTeamId = NO_TEAM_TYPE
  heroMap: ById<PoolHero> = {}
  /** Occupations and races that may not fight. */
  disableJabList: readonly number[] = []
  disableRaceList: readonly number[] = []
  /** Creatures take no part in this opening's fights. */
  isTeamDiasbleCreatur = false
  /** The player is choosing a leader. */
  chooseLeaderState = false
  /** Above 0 the teams are on their way to the server, or into the fight, and can't be edited. */
  fightState = 0
  /** The editor's scene shows the team. */
  initRoleFinish = false
  #options: EmbattleOptions = {}

  get data(): EmbattleOptions {
    return this.#options
  }

  /** Builds everything anew. */
  set data(options: EmbattleOptions) {
    // Stored first, because the getters used below, such as `isGuixuRobot`, read the options from
    // here.
    this.#options = options
    this.fightState = 0
    this.curTeamId = options.type ?? NO_TEAM_TYPE
    // Pool and bans have to be ready before the teams, whose constructors call back into this
    // model to filter their stored heroes.
    this.heroMap = heroPool(options)
    this.disableJabList = bannedOccupations(options)
    this.disableRaceList = bannedRaces(options)
    this.teamMap.clear()
    // With several teams, `type` should be in `teamList`, or there is no current team. These start
    // empty if nothing is stored, while a single team with a type falls back to the main line's.
    if (options.isMulti) for (const type of options.teamList ?? []) this.createEmbattleTeam(type)
    else this.createEmbattleTeam(this.curTeamId, this.curTeamId !== NO_TEAM_TYPE)
    this.teamIdList = [...this.teamMap.keys()]
    // Creatures stay out if the team's type takes none, or if the tower floor is fought by a
    // made-up team.
    this.isTeamDiasbleCreatur = !takesCreature(this.curTeamId) || this.isGuixuRobot || this.isRaceTowerRobot
  }

  init(options: EmbattleOptions): void {
    this.data = options
  }

  /** The editor's controls refuse taps. */
  get isLocked(): boolean {
    return this.chooseLeaderState || this.fightState > 0
  }

  // What kind of opening it is

  get isMultiTeam(): boolean {
    return !!this.data.isMulti
  }
  get isSave(): boolean {
    return !!this.data.save
  }
  get preface(): EmbattleOptions['preface'] {
    return this.data.preface
  }
  get isPreface(): boolean {
    return !!this.preface
  }
  get guide(): EmbattleOptions['guide'] {
    return this.data.guide
  }
  get isGuide(): boolean {
    return !!this.guide
  }
  get sphero(): EmbattleOptions['sphero'] {
    return this.data.sphero
  }
  get isSphero(): boolean {
    return !!this.sphero
  }
  get isRactTowerType(): boolean {
    return isRaceTowerTeam(this.curTeamId)
  }
  get isGuixuRobot(): boolean {
    // Without a chapter the lookup uses 0; a missing row compares as undefined and gives false.
    return DBMgr.data.GuixuChapterDB[this.data.guixuChapter ?? 0]?.type === ROBOT_FLOOR
  }
  get isRaceTowerRobot(): boolean {
    return DBMgr.data.RaceChapterDB[this.data.raceTowerChapter ?? 0]?.type === ROBOT_FLOOR
  }
  get btnRecommendHeroDara(): BossAdvice | undefined {
    const { hundun, daoyun, trial } = this.data
    // The first mode present wins, in this order; undefined means that no boss advice is
    // available.
    return hundun?.chaosLabyrinthBossInfoTb ?? daoyun?.infoDB ?? trial?.infoDB
  }
  get isBtnRecommendHero(): boolean {
    return !!this.btnRecommendHeroDara
  }
  get isBtnReCommend(): boolean {
    return SceneModel.funOpen(Feature.RECOMMENDED_TEAMS) && !this.isPreface && !this.isBtnRecommendHero
  }

  // Who may fight, and who has to (heroRules.ts)

  readonly roleOf = rules.roleOf
  readonly isHeroEnable = rules.isHeroEnable
  readonly isLimitHeroAlive = rules.isLimitHeroAlive
  readonly getHeroCurHp = rules.getHeroCurHp
  readonly isHeorAlive = rules.isHeorAlive
  readonly isLimitChallengNum = rules.isLimitChallengNum
  readonly getHeroChallengeCount = rules.getHeroChallengeCount
  readonly getHeroCanChallengeNum = rules.getHeroCanChallengeNum
  readonly hasHeroChallenge = rules.hasHeroChallenge
  readonly canFight = rules.canFight
  readonly teamToNumberArray = rules.teamToNumberArray
  readonly isCanTeamHeroRemove = rules.isCanTeamHeroRemove
  readonly isLentHero = rules.isLentHero
  readonly refuseLentHero = rules.refuseLentHero
  readonly heroOccSkillRed = rules.heroOccSkillRed

  // Teams

  get teams(): EmbattleTeam[] {
    return [...this.teamMap.values()]
  }

  createEmbattleTeam(type: number, fallBackToMainLine = false): EmbattleTeam {
    const team = new EmbattleTeam(type, fallBackToMainLine)
    // A repeated type replaces the earlier team but keeps its place among the tabs.
    this.teamMap.set(type, team)
    return team
  }

  getEmbattleTeam(type: number): EmbattleTeam | undefined {
    return this.teamMap.get(type)
  }

  /**
   * For callers that can't go on without a team. Use `getEmbattleTeam` where the type may be
   * absent.
   */
  getCurEmbattleTeam(): EmbattleTeam {
    const team = this.teamMap.get(this.curTeamId)
    if (!team) throw new Error(`Team ${this.curTeamId} is not being edited`)
    return team
  }

  getCurEmbattleTeamHeroList(): readonly number[] {
    return this.getCurEmbattleTeam().teamHeroIdList
  }

  /** The rows of the heroes on screen, by slot. */
  get curRoles() {
    // A hero without a row is left out, so the result can be shorter than the hero list and its
    // indexes may shift.
    return this.getCurEmbattleTeamHeroList().flatMap(hero => this.roleOf(hero) ?? [])
  }

  get curTeamIdx(): number {
    return this.getTeamIndex(this.curTeamId)
  }

  getTeamIndex(type: number): number {
    return this.teamIdList.indexOf(type)
  }

  getTeamLength(): number {
    return this.teamIdList.length
  }

  get curTeamSortList(): number[] {
    const isCurrent = (type: number) => Number(type === this.curTeamId)
    // The current team goes last and the others by falling type: types 1, 2, 3 with 2 on screen
    // give 3, 1, 2. `toSorted` leaves the tab order untouched.
    return this.teamIdList.toSorted((one, other) => isCurrent(one) - isCurrent(other) || other - one)
  }

  readonly teamIndexToName = teamName

  // Heroes

  teamAddHero(type: number, hero: number): boolean {
    return this.#edited(type)?.addHero(hero) ?? false
  }

  teamRemoveHero(type: number, hero: number): boolean {
    return this.#edited(type)?.removeHero(hero) ?? false
  }

  /**
   * Warns about an unknown type and returns undefined, which the two callers turn into false, the
   * same answer as for a refused move.
   */
  #edited(type: number): EmbattleTeam | undefined {
    if (!this.teamMap.has(type)) log.warn('队伍不存在！！')
    return this.teamMap.get(type)
  }

  findTeamHeroNotFull(): EmbattleTeam | undefined {
    return this.teams.find(team => !team.isFull)
  }

  hasTeamHeroNotFull(): boolean {
    return !!this.findTeamHeroNotFull()
  }

  /**
   * An unknown type counts as not full.
   */
  isTeamHeroFull(type: number): boolean {
    return this.getEmbattleTeam(type)?.isFull ?? false
  }

  isCurTeamHeroFull(): boolean {
    return this.isTeamHeroFull(this.curTeamId)
  }

  /**
   * The first team in tab order that has him, or -1 if none does.
   */
  heroInTeamId(hero: number): number {
    return this.teams.find(team => team.has(hero))?.teamId ?? NOWHERE
  }

  heroInTeamIdListIndex(hero: number): number {
    return this.getTeamIndex(this.heroInTeamId(hero))
  }

  /**
   * Sorts the given array itself, so pass a copy if its order matters elsewhere; `EmbattleTeam`
   * does so.
   */
  teamHeroSort(heroes: number[]): number[] {
    return heroes.sort(slotOrder(this))
  }

  heroSort(heroes: number[]): number[] {
    return heroes.sort(listOrder(this))
  }

  // Treasures and creatures

  holderOf(companion: Companion, id: number): EmbattleTeam | undefined {
    // Ask with ids above 0: a team without a companion stores 0 and would match that.
    return this.teams.find(team => team[companion] === id)
  }

  #inUse(companion: Companion): number[] {
    return this.teams.map(team => team[companion]).filter(id => id > 0)
  }

  /**
   * These are arrow functions, so they keep their `this` when passed on as callbacks.
   */
  readonly getUseGubaoList = () => this.#inUse('gubaoId')
  readonly gubaoInEmbattleTeam = (id: number) => this.holderOf('gubaoId', id)
  readonly gubaoInTeamId = (id: number) => this.gubaoInEmbattleTeam(id)?.teamId ?? NOWHERE
  readonly gubaoInTeamIndex = (id: number) => this.getTeamIndex(this.gubaoInTeamId(id))

  readonly getUseCreaturList = () => this.#inUse('creaturId')
  readonly creaturInEmbattleTeam = (id: number) => this.holderOf('creaturId', id)
  readonly creaturInTeamId = (id: number) => this.creaturInEmbattleTeam(id)?.teamId ?? NOWHERE
  /**
   * The tab index of the holder, by which the creature picker orders its rows.
   */
  readonly creaturInTeamIndex = (id: number) => this.getTeamIndex(this.creaturInTeamId(id))

  // Badges

  getTeamActiveGubaoRed(type: number): boolean {
    return this.#couldTake('gubaoId', type, UserModel.instance.activeGubaoMap)
  }

  getTeamCreaturRed(type: number): boolean {
    const { isUnlockCreatur, creaturMap } = UserModel.instance
    return isUnlockCreatur && this.#couldTake('creaturId', type, creaturMap)
  }

  #couldTake(companion: Companion, type: number, owned: object): boolean {
    // A badge needs an empty place and something left to fill it. With three owned and two in use,
    // a team without one gets the badge; with two owned and both in use it does not.
    return !this.getEmbattleTeam(type)?.[companion] && Object.keys(owned).length > this.#inUse(companion).length
  }

  /**
   * One reason is enough: a free hero slot, a member whom `heroOccSkillRed` flags, or a creature
   * or treasure the team could still take.
   */
  getTeamRed(type: number): boolean {
    const heroes = this.getEmbattleTeam(type)?.teamHeroIdList ?? []
    const lacksHeroes = !this.isTeamHeroFull(type) || heroes.some(hero => this.heroOccSkillRed(hero))
    return lacksHeroes || this.getTeamCreaturRed(type) || this.getTeamActiveGubaoRed(type)
  }
}

// The teams and pool belong to one player, so they are dropped when another takes his place.
onOtherPlayer(() => EmbattleModel.forget())
