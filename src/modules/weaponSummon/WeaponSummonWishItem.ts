/*
 * Draws one artifact of the wish list and reports a pick as a message instead of calling the
 * window. Whether it is selected comes from the window's static copy, so the window must flush the
 * list after each change for the marks to follow.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { heroOfItem } from '#modules/summon/rules.ts'
import { onHeroTouch, showMarks } from '#modules/summon/wish/controls.ts'
import { showArtifact } from './looks.ts'
import { WeaponSummonModel } from './WeaponSummonModel.ts'
import { WeaponSummonWish } from './WeaponSummonWish.ts'

/** An artifact that can be wished for. */
export class WeaponSummonWishItem extends Component implements ListCell<number> {
  showItem(artifact: number): void {
    showArtifact(this.need('icon/view'), artifact)
    this.need('name', Label).text = DBMgr.data.itemsDB[artifact]?.name ?? ''
    // Without forge data the artifact counts as not owned, since the negated undefined is true.
    showMarks(this.need('icon'), {
      noHave: !WeaponSummonModel.rspdData?.itemIdList?.includes(artifact),
      selected: Object.values(WeaponSummonWish.curSelectedWishMap).some(({ wishItem }) => wishItem === artifact),
    })
    onHeroTouch(this.node, heroOfItem(artifact)?.id ?? 0, () => MsgMgr.emit('WEAPONWISHITEMHANDLE', artifact, this))
  }
}
