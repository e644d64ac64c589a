import { Http } from '#koru/net/Http.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'

declare module '#types' {
  interface Messages {
    14710: { ask: object; answer: DuelInfo }
  }
}

interface DuelInfo {
  /** The phase of the day's duels; 0 while there are none. */
  status: number
  /** How the player's guild takes part. */
  gStatus: number
  battleTime: number
}

const Phase = { FIGHTING: 4, AUCTIONS: 5 } as const
/** `gStatus` of guilds that have no opponent today. */
const LEFT_OUT = [1, 2]

/** The duel between two guilds, as far as the line-ups depend on it. */
export class GuildDuelModel {
  /** The running duel; the fighting begins at `battleTime`, in milliseconds. */
  static activeInfo: DuelInfo | undefined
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

  /** Tells whether the player's guild is fighting, and after the fights that the auctions are on. */
  static refreshBubble(fighting: (isOn: boolean) => void, auction?: (isOn: boolean) => void): void {
    const tell = (info: DuelInfo) => {
      this.activeInfo = info
      fighting(info.status === Phase.FIGHTING && !LEFT_OUT.includes(info.gStatus))
      if (info.status === Phase.AUCTIONS) auction?.(true)
    }
    if (this.activeInfo) tell(this.activeInfo)
    else Http.send(14710, {}, tell)
  }
}

onOtherPlayer(() => {
  GuildDuelModel.activeInfo = undefined
  GuildDuelModel.mutualInfo = undefined
})
