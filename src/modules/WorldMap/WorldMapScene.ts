import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { offerForPatches, onReturnToLogin } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import { type HeroBonuses, heroBonus, heroBonuses } from './exploreRules.ts'
import { MapProgress } from './MapProgress.ts'
import type {
  ExploreTeamRecord,
  StrongholdFirstRecord,
  WorldEventRecord,
  WorldExploreData,
  WorldStrongholdData,
} from './messages.ts'

/** What the map screen draws anew. Some kinds come with an id. */
export const WorldMapRefreshEnum = {
  REFRESH_ALL: 0,
  REFRESH_TEAM: 1,
  REFRESH_ALL_EVENT: 2,
  /** The event is over. */
  EVENT_FINISH: 3,
  /** The map turns to the event. */
  REFRESH_EVENT_STATUS: 4,
  /** The clouds leave the strongholds that were unlocked. */
  UNLOCK_YUN_EFFECT: 5,
  /** The stronghold's badge. */
  REFRESH_STRONGHOLDR_RED: 6,
} as const

export type WorldMapRefresh = (typeof WorldMapRefreshEnum)[keyof typeof WorldMapRefreshEnum]

/**
 * An event as the windows hand it on: with how far its story was told, the finds of the link game, who is chosen for a
 * mission, and what that one brought.
 */
export type WorldEvent = WorldEventRecord & {
  stage?: number
  boxNum?: number
  chooseId?: number
  awardMap?: ById<number> | null
}

/** The one model of the world map. Every window may put a fresh reply in place of a kept one, so nobody keeps a part. */
export class WorldMapScene {
  private static current: WorldMapScene | undefined

  /** Made at its first use, and anew after `clearAll`. */
  static get instance(): WorldMapScene {
    this.current ??= new WorldMapScene()
    return this.current
  }

  static clearAll(): void {
    this.current = undefined
  }

  /** The replies to 13501 and 13511. Patches keep the first one current. */
  mapData: Partial<WorldStrongholdData> | undefined
  mapExploreData: Partial<WorldExploreData> | undefined

  /** The stronghold that was chosen on the map. */
  fightShid: number | undefined
  /** A copy of the event that was tapped on the map. */
  curEventdata: WorldEvent | undefined

  private attacks = 0
  private progress: MapProgress | undefined
  private bonuses: HeroBonuses | undefined
  private purchases: number | undefined

  /** Asks for strongholds and exploration. The callback is skipped when its target is gone by then. */
  requestWorldData<T extends { readonly valid: boolean }>(callback?: (this: T) => void, target?: T): void {
    Http.mergeSend([13501, 13511], [{}, {}], ({ 3501: strongholds, 3511: exploration }) => {
      this.mapData = strongholds
      SceneModel.zandorJoinNum = strongholds.holdtotalNum
      this.mapExploreData = exploration
      UserModel.instance.maxShId = strongholds.maxShId
      if (callback && target?.valid) callback.call(target)
    })
  }

  get idToHpMap(): ById<number> {
    return this.mapData?.idToHpMap ?? {}
  }
  get firstInfoMap(): ById<StrongholdFirstRecord> {
    return this.mapData?.firstInfoMap ?? {}
  }
  get heroChallengMap(): ById<number> {
    return this.mapData?.heroChallengeMap ?? {}
  }
  get rewardIdList(): readonly number[] {
    return this.mapData?.rewardIdList ?? []
  }
  /** Lists that windows add to. */
  get holdIdList(): number[] {
    return this.listOf('holdIdList')
  }
  get recordList(): number[] {
    return this.listOf('recordList')
  }

  private listOf(name: 'holdIdList' | 'recordList'): number[] {
    this.mapData ??= {}
    this.mapData[name] ??= []
    return this.mapData[name]
  }

  get residueNum(): number {
    return this.mapData?.residueNum ?? 0
  }
  set residueNum(left: number) {
    if (this.mapData) this.mapData.residueNum = left
  }
  get residueBuyNum(): number {
    return this.mapData?.residueBuyNum ?? 0
  }
  set residueBuyNum(left: number) {
    if (this.mapData) this.mapData.residueBuyNum = left
  }

  get buyLimitNum(): number {
    this.purchases ??= num(DBMgr.setting('STRONGHOLD_PAY_FERQUENCY'))
    return this.purchases
  }

  get exploreTeamMap(): ById<ExploreTeamRecord> {
    return this.mapExploreData?.exploreTeamMap ?? {}
  }
  get heroIdToIdMap(): ById<number> {
    return this.mapExploreData?.heroIdToIdMap ?? {}
  }
  get exploreEventMap(): ById<WorldEventRecord> {
    return this.mapExploreData?.exploreEventMap ?? {}
  }
  get dispatchTypeToValueMap(): ById<ById<number | boolean>> {
    return this.mapExploreData?.dispatchTypeToValueMap ?? {}
  }
  get earningeItemMap(): ById<number> {
    return this.mapExploreData?.earningeItemMap ?? {}
  }
  get onHookTime(): number {
    return this.mapExploreData?.onHookTime ?? 0
  }
  get lastCalculateTime(): number {
    return this.mapExploreData?.lastCalculateTime ?? 0
  }

  /** How often a hero has fought at strongholds. */
  heroChallengNum(hero: number): number {
    return this.heroChallengMap[hero] ?? 0
  }

  heroChallengRemaining(hero: number): number {
    return DBMgr.strongholdHeroFerquency - this.heroChallengNum(hero)
  }

  /** Percent by which one of the player's heroes raises the income of his team. */
  worldHeorIncome(heroId: number): number {
    const hero = UserModel.instance.heroMap[heroId]
    if (!hero) return 0
    this.bonuses ??= heroBonuses()
    return heroBonus(hero, this.bonuses)
  }

  /** The smallest bonus in a team; 0 as long as a place is free. */
  exploreTeamMinAdditionHero(teamId: number): number {
    const { heroId1 = 0, heroId2 = 0, heroId3 = 0 } = this.exploreTeamMap[teamId] ?? {}
    const heroes = [heroId1, heroId2, heroId3]
    return heroes.every(Boolean) ? Math.min(...heroes.map(hero => this.worldHeorIncome(hero))) : 0
  }

  /** Attacks on strongholds; a new number counts only while the free attack is on offer. */
  get strongholdAckNum(): number {
    return this.attacks
  }
  set strongholdAckNum(attacks: number) {
    if (!RedMgr.worldstrongholdBattleRed()) return
    this.attacks = attacks
    if (attacks > 0) RedMgr.updateRed(RedMgr.WORLDSTRONGHOLD_FREE_BATTLE)
  }

  /** How far the map has shown the player his strongholds. */
  getlocalStorage(): Pick<MapProgress, 'maxShId' | 'passMaxShId'> {
    this.progress ??= new MapProgress()
    return this.progress
  }

  saveLocalStorage(): void {
    this.progress ??= new MapProgress()
    this.progress.save()
  }

  /** The stronghold's clouds have gone: it can be tapped. */
  shIdEnable(shId: number): boolean {
    return this.getlocalStorage().maxShId >= shId
  }

  /** The player was told that the stronghold is taken. */
  shIdPass(shId: number): boolean {
    return this.getlocalStorage().passMaxShId >= shId
  }
}

offerForPatches(13501, () => WorldMapScene.instance.mapData)
onReturnToLogin(() => WorldMapScene.clearAll())
