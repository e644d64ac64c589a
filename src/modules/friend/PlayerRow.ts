import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label, type Node } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import type { PlayerBaseInfo } from './messages.ts'

/** Draws what every row of the friends' window shows: avatar, name tag and combat power. */
export function showPlayer(row: Node, player: PlayerBaseInfo): void {
  const { uId, userPic, userLv, userHeadsFrame, userHeadsFrameExt } = player
  row.need('PlayerAvatar', PlayerAvatar).updateView(uId, userPic, userLv, userHeadsFrame, null, true, userHeadsFrameExt)
  row.need('TouXian', TouXian).updateView(player.tianDaoId, player.name)
  row.need('fightLbl', Label).text = player.fightValue
}

/** Base of the rows in the lists of the friends' window. */
export class PlayerRow<T extends PlayerBaseInfo = PlayerBaseInfo> extends Component implements ListCell<T> {
  private player: T | undefined

  showItem(player: T): void {
    this.player = player
    showPlayer(this.node, player)
  }

  /** Binds a button to the player whom the row shows at the time of the tap. It is locked while the page asks the server. */
  protected tap(button: string, act: (player: T) => void): void {
    onRequestTap(this.need(button), () => {
      if (this.player && this.enabled) act(this.player)
    })
  }
}
