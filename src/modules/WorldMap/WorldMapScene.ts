import { RedMgr } from '#managers/RedMgr.ts'
import { offerForPatches, onReturnToLogin } from '#model/featureState.ts'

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
  mapData: object | undefined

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
