import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'

/** The duel between two guilds, as far as the line-ups depend on it. */
export class GuildDuelModel {
  /** The running duel; the fighting begins at `battleTime`, in milliseconds. */
  static activeInfo: { battleTime: number } | undefined
  /** How often each hero has attacked in it. */
  static mutualInfo: { heroChallengeMap?: ById<number> | null } | undefined

  static heroChallengNum(hero: number): number {
    return this.mutualInfo?.heroChallengeMap?.[hero] ?? 0
  }

  static heroChallengRemaining(hero: number): number {
    return DBMgr.guildBattleUseHeroTime - this.heroChallengNum(hero)
  }

  /** Defences are locked shortly before the fighting begins. */
  static isChangeTeam(): boolean {
    if (!this.activeInfo) return true
    const ahead = int(DBMgr.setting('GUILDBATTLECHALLENLOCKINGTIME')) * SECOND_MS
    return UserModel.instance.servertime < this.activeInfo.battleTime - ahead
  }
}

onOtherPlayer(() => {
  GuildDuelModel.activeInfo = undefined
  GuildDuelModel.mutualInfo = undefined
})
