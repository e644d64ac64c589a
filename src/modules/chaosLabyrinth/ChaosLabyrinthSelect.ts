/*
 * Draws the entrance with one item for each row of the copy table, and opens a part's difficulties
 * on a tap. The items are drawn at once from the record that Model already holds, then again when
 * the answer to the start request replaces it. Two events redraw them as well. If Model holds a
 * return state, that answer also opens the part the player was in.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ChaosLabyrinthModel as Model } from './ChaosLabyrinthModel.ts'
import { float } from './float.ts'

const FLOAT_PIXELS = 10

type Copy = Row<'ChaosLabyrinthCopyDB'>

const openCopy = (copyId: number) =>
  UIMgr.dispatch(UIEnums.CHAOSLABYRINTHDIFFICULTY, 'CHAOSLABYRINTHDIFFICULTY', copyId)

/** The entrance of the labyrinth: its four parts, and the souls that fall in each. */
export class ChaosLabyrinthSelect extends UIBase {
  /**
   * Each table row is paired with its node once, by copy id, and every redraw goes through these
   * pairs.
   */
  private readonly entries = DBMgr.chaosLabyrubthCopyArr.map(copy => ({
    copy,
    node: this.need(`content/item${copy.copyId}`),
  }))

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.leave)
    this.tap('btnRule', () => TipMgr.commonRuleTip(DBMgr.getLang(1973 /* 1.迷宫分为四窟，各… */), this.need('btnRule')))
    this.hear('CHAOSLABYRINTHREDREFRESH', this.showEntries)
    this.hear('CHAOSLABYRINTHDUALNUMCHANGE', this.showEntries)
    for (const [index, { copy, node }] of this.entries.entries()) {
      const area = node.need('normal/suiteArea')
      // A tap does nothing until the record is there and the part is unlocked.
      this.tap(node, () => Model.rspdData && Model.isCopyUnLock(copy.copyId) && openCopy(copy.copyId))
      this.tap(area, touch => {
        // The area lies inside the item, so without this the same touch could also open the part.
        touch.stop()
        // Both offsets are added because the area's x is relative to the item: an item at -200
        // with an area at 30 gives -170.
        const targetPosX = node.x + area.x
        UIMgr.dispatch(UIEnums.CHAOSLABYRINTHSUITETIP, 'CHAOSLABYRINTHSUITETIP', {
          targetPosX,
          ids: copy.rewardPreview,
        })
      })
      node.need('normal/boss', Skeleton).src = `role/${copy.actorBoss}`
      // Neighbours move against each other: the first item starts by 10, the second by -10.
      float(node, index % 2 ? -FLOAT_PIXELS : FLOAT_PIXELS)
    }
  }

  override start(): void {
    this.showEntries()
    this.request(12307, {}, reply => {
      // Stored before the redraw, since the items read the record from Model.
      Model.rspdData = reply
      this.showEntries()
      if (Model.backState && Model.curCopyId) openCopy(Model.curCopyId)
      // Cleared after use, so the part is reopened once for each return and not on every later
      // start.
      Model.backState = null
      if (Model.isEntered) return
      Model.isEntered = true
      RedMgr.updateRed(RedMgr.HUNDUN)
    })
  }

  private leave(): void {
    // Dropped on leaving, so that an answer still under way does not open a part after the window
    // is gone.
    Model.backState = null
    SceneModel.showJumpPreUI(UIEnums.CHAOSLABYRINTHSELECT)
    this.hide()
  }

  private showEntries(): void {
    for (const { node, copy } of this.entries) this.updateItemView(node, copy)
    this.updateRed()
  }

  updateItemView(entry: Node, { copyId, copyName, unlock, rewardPreview }: Copy): void {
    const isOpen = Model.isCopyUnLock(copyId)
    const normal = entry.need('normal')
    // The difficulty to be tackled next, held at the last one: with 12 of 40 passed it is 13, with
    // 40 passed it stays 40.
    const next = Math.min(Model.getPassMaxHandle(copyId) + 1, Model.configMaxHarder(copyId))
    entry.need('locked').active = !isOpen
    entry.need('locked/lockLbl', Label).text = DBMgr.row('FunctionUnlockDB', unlock)?.clew ?? ''
    normal.need('rukou', Sprite).grey = !isOpen
    normal.need('boss').active = isOpen
    normal.need('nameLbl', Label).text = copyName
    normal.need('difficultyLbl', Label).text = `${next}${DBMgr.getLang(1249 /* 层 */)}`
    // Without a record the number would say nothing about the player, so it stays hidden.
    for (const name of ['label', 'difficultyLbl']) normal.need(name).active = isOpen && Model.rspdData !== undefined
    // The arrow needs a double-drop run left and a next difficulty above 1.
    normal.need('arrowImg').active = (Model.rspdData?.dualNum ?? 0) > 0 && next > 1
    for (const [index, id] of rewardPreview.entries()) {
      const suite = DBMgr.row('SoulSuiteDB', id)
      normal.need(`suite/icon${index}`, Sprite).src = `icon/${suite?.icon}`
      normal.need(`suite/name${index}`, Label).text = suite?.suitename ?? ''
    }
  }

  updateRed(): void {
    // This mark is not tied to a part: when it is set, every item shows its red dot.
    const hasPassReward = RedMgr.isRed(RedMgr.MINDWARORDERRED)
    for (const { node, copy } of this.entries)
      node.need('normal/red').active = Model.isCopyStarReward(copy.copyId) || hasPassReward
  }
}
