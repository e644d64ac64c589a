import { Http } from '#koru/net/Http.ts'
import { onOtherPlayer } from '#model/featureState.ts'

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
}

const Phase = { FIGHTING: 4, AUCTIONS: 5 } as const
/** `gStatus` of guilds that have no opponent today. */
const LEFT_OUT = [1, 2]

/** The duels between guilds. */
export class GuildDuelModel {
  static activeInfo: DuelInfo | undefined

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
})
