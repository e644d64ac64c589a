/*
 * Lists all titles with their bonuses in a popup, above which stands the badge of the title the
 * player holds, or a substitute if he holds none. The window only sorts the titles; each row then
 * compares its own id with the held one to choose background, ribbon, marks and text colour. Both
 * read the held id afresh whenever they draw, so nothing here has to be kept in step.
 */
import { TouXian } from '#common/TouXian.ts'
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import type { Title } from './TianDaoTaskModel.ts'

const BONUS_COLORS = { passed: '#777578', held: '#629b19', ahead: '#464348' }

const heldId = () => UserModel.instance.maxTianDaoId

/** All titles with their bonuses: the one that is held, those ahead, those passed. */
export class TianDaoTaskDetails extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    // Gives 1 for a passed title and 0 for others, so that subtraction can sort by it. The sort is
    // stable: with title 3 held, ids 1 to 6 come out as 3, 4, 5, 6, 1, 2.
    const isPassed = ({ id }: Title) => Number(id < heldId())
    this.need('none').active = !heldId()
    this.need('TouXian').active = heldId() > 0
    this.need('TouXian', TouXian).updateView(heldId())
    this.need('scrollView', UIScrollView).setDataList(
      DBMgr.tiandaoTaskArr.toSorted((a, b) => isPassed(a) - isPassed(b)),
    )
  }
}

export class TianDaoTaskDetailsItem extends Component implements ListCell<Title> {
  private title: Title | undefined

  showItem(title: Title, _index?: number): void {
    this.title = title
    this.updataView()
  }

  updataView(): void {
    // A redraw before the row has been given a title does nothing.
    if (!this.title) return
    const { id, titleQuality, titleMarkup } = this.title
    const [isPassed, isHeld] = [id < heldId(), id === heldId()]
    const badge = this.need('TouXian', TouXian)
    this.need('bg', Sprite).src = isPassed ? 'ui/public2#dk_common_tiaomuhui' : 'ui/public#dk_common_tiaomu'
    // Passed titles share one grey ribbon; for the others the quality is part of the picture's
    // name, so each quality in use needs its own picture.
    this.need('ribbon', Sprite).src = `ui/tianDaoTask#dk_tdzl_tiaomu${isPassed ? 'hui' : titleQuality}`
    badge.updateView(id, null, isPassed)
    badge.tagScale = 1
    for (const name of ['gou', 'light']) this.need(name).active = isHeld
    fillRows(this.need('attrs'), titleMarkup, (line, [attribute, bonus]) => {
      line.need('name', Label).text = `${DBMgr.getLang(attribute)}:`
      line.need('value', Label).text = `+${bonus}`
      for (const label of line.children) label.color = BONUS_COLORS[isPassed ? 'passed' : isHeld ? 'held' : 'ahead']
    })
  }
}
