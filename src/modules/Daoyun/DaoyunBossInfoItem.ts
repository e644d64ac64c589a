/*
 * Shows one beast of the term list: its head, picture, name and opening hours, with a button that
 * opens its details. The list hands showItem a copy id; the boss found for it is kept for the
 * button, and the id for the timer that rewrites the hours.
 */
import { Component, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { sameId } from '#utils/num.ts'
import { RoleHeadView } from '../HeroView/RoleHeadView.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import { bossRecordOf } from './fights.ts'
import type { RealmBoss } from './rules.ts'

const FIRST_DIFFICULTY = 1

export class DaoyunBossInfoItem extends Component implements ListCell<string> {
  private readonly head = this.need('head').add(RoleHeadView.create())
  private copyId = ''
  private boss: RealmBoss | undefined

  override onLoad(): void {
    this.need('btnInfo').on('touchend', () => {
      if (this.boss)
        UIMgr.dispatch(UIEnums.CHAOSLABYRINTHBOSSINFOTIP, 'CHAOSLABYRINTHBOSSINFOTIP', bossRecordOf(this.boss))
    })
    // The hours can change while the list stands open, so a timer redraws them for the copy id
    // kept last.
    this.schedule(this.showTime, 1)
  }

  showItem(copyId: string): void {
    const { info } = DaoyunModel
    // The player's own difficulty counts for the open copy only; the others are shown at
    // difficulty 1.
    const hard = sameId(copyId, info?.currCopyId) ? info?.hard : FIRST_DIFFICULTY
    this.copyId = copyId
    this.boss = DaoyunModel.getBossInfo(DaoyunModel.getConfigId(copyId, hard))
    const [beast = 0, level = 1] = this.boss?.heroMap[0] ?? []
    // Without a boss `beast` is 0, and the head is left as it was.
    if (beast) this.head.show(beast, level)
    this.need('', Sprite).src = `ui/Daoyun#dk_dymj_tiaomu${copyId}`
    this.need('nameLbl', Label).text = DaoyunModel.getBossName(copyId)
    this.showTime()
  }

  private readonly showTime = (): void => {
    const { str, color, color2 } = DaoyunModel.getOpenHours(this.copyId)
    const label = this.need('timeLbl', Label)
    label.text = str
    label.node.color = color
    label.outline = color2
  }
}
