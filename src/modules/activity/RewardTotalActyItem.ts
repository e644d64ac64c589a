/*
 * Draws one source of summon tickets and jade with the player's progress towards its goals. The
 * amounts come from the row itself, where the page has merged the server's counts, and count as 0
 * if absent. The layout depends on the number of goals, and the result of each goal decides the
 * completed and ended marks.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component, Label, type Node, ProgressBar } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { num, sameId } from '#utils/num.ts'
import type { RewardTotal } from './RewardTotalActy.ts'

/** One source, with up to two items that it gives. */
export class RewardTotalActyItem extends Component implements ListCell<RewardTotal> {
  private row: RewardTotal | undefined

  override onLoad(): void {
    this.need('btnGo').on('touchend', () => this.row && UserModel.instance.itemWay(this.row.jump))
  }

  showItem(row: RewardTotal): void {
    this.row = row
    this.updataView(row)
  }

  private updataView({ name, explain, goal, act_ID, couponNum = 0, goldNum = 0 }: RewardTotal): void {
    const [single, pair] = [this.need('state1'), this.need('state2')]
    this.need('nameLbl', Label).text = name
    this.need('descLbl', Label).text = explain
    single.active = goal.length === 1
    pair.active = goal.length > 1
    // A single goal is drawn in state1 itself, two in the children of state2. Without goals both
    // stay hidden.
    const blocks = single.active ? [single] : pair.children
    // Goals beyond the number of blocks are cut off, which keeps blocks[index] defined.
    const reached = goal.slice(0, blocks.length).map(([item, target], index) => {
      const gathered = sameId(item, ItemEnums.CHOUKA) ? couponNum : goldNum
      showGoal(blocks[index]!, num(item), gathered, num(target))
      return gathered >= num(target)
    })
    // One reached goal is enough: 20 of 20 beside 5 of 10 counts as completed.
    const isCompleted = reached.includes(true)
    this.need('completed').active = isCompleted
    this.need('ended').active = !isCompleted && num(act_ID) > 0 && ActivityModel.isEndAct(act_ID)
  }
}

function showGoal(block: Node, item: number, gathered: number, target: number): void {
  // Capped at the target: 30 gathered of 20 reads 20/20. A target of 0 leaves the bar empty
  // instead of dividing by zero.
  const shown = Math.min(gathered, target)
  ItemView.in(block.need('item')).id = item
  block.need('progressBar', ProgressBar).progress = target ? shown / target : 0
  block.need('progressLbl', Label).text = `${shown}/${target}`
}
