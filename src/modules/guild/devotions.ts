import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { showPlace } from '#common/ranking/places.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Devotion } from './messages.ts'

const NAME_SIZE = 22

/** A member and what he has done for the guild, as both lists of contributions show him. */
export abstract class DevotionRow extends Component implements ListCell<Devotion> {
  /** Where the name begins. */
  protected abstract readonly nameX: number

  showItem(
    { userId, id, userName, userPic, userLv, userHeadsFrame, tianDaoId, devotePoints }: Devotion,
    index: number,
  ): void {
    showPlace(this.need('rankImg'), this.need('lab_rank'), index + 1)
    this.need('PlayerAvatar', PlayerAvatar).updateView(userId ?? id, userPic, userLv, userHeadsFrame)
    const tag = this.need('TouXian', TouXian)
    tag.updateView(tianDaoId, userName)
    tag.userNameFontSize = NAME_SIZE
    tag.anchorX = 0
    tag.node.x = this.nameX
    this.need('num', Label).text = devotePoints
  }
}
