import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { offerForPatches, onReturnToLogin } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'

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

  /** The map's state as the server told it; patches keep it current. */
  mapData: { heroChallengeMap?: ById<number> | null } | undefined

  /** How often a hero has fought at strongholds. */
  heroChallengNum(hero: number): number {
    return this.mapData?.heroChallengeMap?.[hero] ?? 0
  }

  heroChallengRemaining(hero: number): number {
    return DBMgr.strongholdHeroFerquency - this.heroChallengNum(hero)
  }

  private attacks = 0

  /** Attacks on strongholds; a new number counts only while the free attack is on offer. */
  get strongholdAckNum(): number {
    return this.attacks
  }
  set strongholdAckNum(attacks: number) {
    if (!RedMgr.worldstrongholdBattleRed()) return
    this.attacks = attacks
    if (attacks > 0) RedMgr.updateRed(RedMgr.WORLDSTRONGHOLD_FREE_BATTLE)
  }
}

offerForPatches(13501, () => WorldMapScene.instance.mapData)
onReturnToLogin(() => WorldMapScene.clearAll())
