import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'

/** The lots of the guild's auction and of the world's, as the server told them last. */
export class AuctionModel {
  static rspdData: { auctionGuildMap?: ById<object> | null; auctionWorldMap?: ById<object> | null } | undefined
}

onOtherPlayer(() => {
  AuctionModel.rspdData = undefined
})
