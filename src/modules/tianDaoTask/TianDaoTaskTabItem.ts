/*
 * Draws one title on the wheel from the held title and the model's selection, so it must be
 * redrawn when either changes.
 */
import { showRank } from '#common/rankTitle.ts'
import { Component, Sprite } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import { TianDaoTaskModel, type Title } from './TianDaoTaskModel.ts'

/** A title on the wheel. */
export class TianDaoTaskTabItem extends Component {
  private title: Title | undefined
  private index = 0

  showItem(title: Title, index: number): void {
    this.title = title
    this.index = index
    this.updataView()
  }

  updataView(): void {
    if (!this.title) return
    const {
      id,
      icon: [far, near],
    } = this.title
    const held = UserModel.instance.maxTianDaoId
    showRank(this.need('tag'), this.need('tag/name'), id, false)
    // With title 2 held, titles 1 to 3 get the near picture and later ones the far one; only 1 and
    // 2 are ticked.
    this.need('icon', Sprite).src = `tiandao/${id <= held + 1 ? near : far}`
    this.need('gou').active = id <= held
    this.need('selected').active = this.index === TianDaoTaskModel.curSelecteIdx
  }
}
