/*
 * Draws one place of the tower ranking and opens the player's tip when the head is tapped. The row
 * keeps only the `uId` of the last record shown, which is what the tap uses.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

export interface TowerRank {
  rank: number
  uId: number
  userLv: number
  userName: string
  userPic: number
  maxStorey: number
}

const PLAIN_FRAME = 'dk_pata_wdpmxiao'

/** A place in the tower's ranking. */
export class GuixuRankItem extends Component implements ListCell<TowerRank> {
  private uId = 0

  override onLoad(): void {
    this.need('head').on('touchend', this.headHandler, this)
  }

  showItem({ rank, uId, userLv, userName, userPic, maxStorey }: TowerRank, index: number): void {
    // Ranks with an icon of their own show it without a number; the others get the plain frame
    // with the rank written on it.
    const medal = SceneModel.rankIcon[rank]
    this.uId = uId
    // `index` counts from 0, so the second, fourth and sixth rows are striped.
    this.need('stripe').active = index % 2 === 1
    this.need('rank', Sprite).src = `ui/public#${medal ?? PLAIN_FRAME}`
    this.need('rank/lb', Label).text = medal ? '' : rank
    this.need('lv', Label).text = userLv
    this.need('name', Label).text = userName
    this.need('storey', Label).text = SceneModel.guixuName(maxStorey)
    this.need('head/icon', Sprite).src = `icon/${UserModel.instance.userHead(userPic)}`
  }

  private headHandler(): void {
    TipMgr.friendTip(this.uId)
  }
}
