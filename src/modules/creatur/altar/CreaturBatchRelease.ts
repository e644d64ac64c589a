/*
 * Keeps a choice of creatures to release and shows what they would yield. The choice lives in
 * `CreaturModel.creaturReleaseListIds`, which the cells change on a tap and `choose` replaces when
 * a quality is picked. Either way `showChoice` redraws the cells and adds up the gains. The
 * release itself goes out as an event after `checkRelease`, and closing the window empties the
 * choice.
 */
import { Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import { int } from '#utils/num.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { releaseDropOf } from '../rules.ts'
import { checkRelease } from './release.ts'

const CHOSEN_OPTION = { color: '#dcf1ff', outline: '#8a4f1c' }
const OTHER_OPTION = { color: '#71684e', outline: '' }

/** Chooses many creatures for release, by hand or by quality. The creature list beneath it sends the request. */
export class CreaturBatchRelease extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView)
  private readonly filter = this.need('filterGroup')
  private readonly options = this.need('filterGroup/content').children
  private creatures: CreaturRecord[] = []
  /** 0 for none. */
  private quality = 0

  override init(): void {
    this.hear('CREATURRELEASEITEMHANDLE', this.showChoice)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnOpen', () => this.showFilter(true))
    this.tap('filterGroup/dk_common_menhei80', () => this.showFilter(false))
    for (const option of this.options) this.tap(option, () => this.chooseByQuality(option))
    this.tap('btnReset', () => {
      TipMgr.langTip(2357 /* 已重置选择 */)
      this.reset()
    })
    this.tap('btnRelease', () => checkRelease(() => this.release()))
  }

  override start(): void {
    this.creatures = SceneModel.haveScreaturList()
    // Clears the old choice before the cells are drawn from the new list, so that no mask is left
    // from it.
    this.reset()
    this.list.setDataList(this.creatures)
    this.list.moveTo(0)
  }

  private showFilter(isShown: boolean): void {
    this.filter.active = isShown
  }

  private chooseByQuality(option: Node): void {
    // The quality is the last character of the option's node name: a name ending in 4 gives 4. It
    // therefore has to be a single digit, and renaming the nodes breaks the filter.
    const quality = int(option.name.slice(-1))
    // A second tap on the current quality changes nothing and leaves the filter open.
    if (quality === this.quality) return
    this.showFilter(false)
    this.choose(quality, option)
  }

  private reset(): void {
    this.choose(0)
  }

  private choose(quality: number, option?: Node): void {
    this.quality = quality
    this.need('btnOpen/conditionLbl', Label).text = option?.need('lb', Label).text ?? DBMgr.getLang(1057 /* 无 */)
    for (const each of this.options) {
      const { color, outline } = each === option ? CHOSEN_OPTION : OTHER_OPTION
      each.need('selected').active = each === option
      each.need('lb').color = color
      each.need('lb', Label).outline = outline
    }
    // A fresh array takes the place of the old one, so creatures picked by hand are dropped from
    // the choice.
    CreaturModel.creaturReleaseListIds = this.creatures.filter(one => one.quality === quality).map(({ id }) => id)
    this.showChoice()
  }

  private showChoice(): void {
    this.list.flush()
    const gains: ById<number> = {}
    // An id that is no longer in `creaturMap` adds nothing.
    for (const creature of CreaturModel.creaturReleaseListIds.flatMap(id => UserModel.instance.creaturMap[id] ?? [])) {
      for (const [item = 0, count = 0] of DBMgr.row('dropDB', releaseDropOf(creature))?.itemid ?? []) {
        // The same item from several creatures is summed: two that yield 3 each show 6.
        gains[item] = (gains[item] ?? 0) + int(count)
      }
    }
    updateItems(this.need('wupin'), gains)
  }

  private release(): void {
    // `start` goes along as the follow-up, to read the creatures again and begin with an empty
    // choice.
    this.lockDuring('btnRelease', () => MsgMgr.emit('CREATURRELEASERQST', this.whileOpen(this.start)))
  }

  override hide(): void {
    // The single release in `CreaturList` uses this same array, so the choice must not outlive the
    // window.
    CreaturModel.creaturReleaseListIds = []
    super.hide()
  }
}
