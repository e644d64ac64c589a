/*
 * Draws one creature row: the player's copy gives number and quality, and the table row of that
 * number gives picture and name.
 */
import { Label, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { type MissionCandidate, MissionRow } from './MissionRow.ts'

export class WorldDispatchCreaturItem extends MissionRow {
  protected drawCandidate({ id }: MissionCandidate): void {
    // An id missing from creaturMap counts as number 0 with quality 0.
    const { creaturNo = 0, quality = 0 } = UserModel.instance.creaturMap[id] ?? {}
    const kind = DBMgr.data.CreaturroleDB[creaturNo]
    this.need('frame', Sprite).src = `ui/public#${SceneModel.itemIconQuality[quality]}`
    this.need('icon', Sprite).src = `icon/${kind?.head}`
    this.need('lb_name', Label).text = kind?.name ?? ''
  }
}
