/*
 * Drives the part buttons and the wheel of difficulties, and reports taps through the callbacks it
 * was given without changing the selection itself. The caller answers by calling showCopies,
 * showStages and select. showStages has to come before select and showProgress, as both work on
 * the items and stages that the wheel was last given.
 */
import { clone, Label, type Node, Sprite } from '#engine'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ChaosLabyrinthItemView } from './ChaosLabyrinthItemView.ts'
import { ChaosLabyrinthModel as Model } from './ChaosLabyrinthModel.ts'
import type { LabyrinthStage } from './rules.ts'

const TAP_SLACK_PIXELS = 5
const DEGREES_PER_COPY = -45

interface Choices {
  copy(copyId: number): void
  difficulty(index: number): void
}

/** The left side of the stage screen: the buttons of the four parts, inside the wheel of difficulties. */
export class Turntable {
  private readonly node: Node
  private readonly wheel: ChaosLabyrinthItemView
  private readonly choose: Choices

  constructor(node: Node, choose: Choices) {
    this.node = node
    this.wheel = node.need('touchLayer', ChaosLabyrinthItemView)
    this.choose = choose
    for (const { copyId } of DBMgr.chaosLabyrubthCopyArr)
      node.need(`btns/btn${copyId}`).on('touchend', () => choose.copy(copyId))
  }

  showCopies(current: number): void {
    // Part 1 leaves the arrow at 0 degrees, part 3 turns it to -90.
    this.node.need('arrowImg').angle = DEGREES_PER_COPY * (current - 1)
    for (const { copyId, copyNameWheel } of DBMgr.chaosLabyrubthCopyArr) {
      const button = this.node.need(`btns/btn${copyId}`)
      button.need('selected').active = copyId === current
      // The chosen part uses the plain image name, the others the one ending in 2.
      button.need('nameImg', Sprite).src = `ui/ChaosLabyrinth#${copyNameWheel}${copyId === current ? '' : 2}`
      button.need('lock').active = !Model.isCopyUnLock(copyId)
    }
  }

  showStages(stages: readonly LabyrinthStage[]): void {
    // Nodes already in the wheel are used again by index, and new ones are added only where they
    // run out: 8 nodes and 10 stages make two more.
    const items = stages.map((_, index) => this.wheel.node.children[index] ?? this.addItem(index))
    // Surplus nodes are hidden, not removed, so the child at each index stays in place for a
    // longer part.
    for (const spare of this.wheel.node.children.slice(stages.length)) spare.active = false
    // Must precede showProgress, which reads items and stages back from the wheel.
    this.wheel.setItems(items, stages)
    this.showProgress()
  }

  /** The stars and the lock of each difficulty. */
  showProgress(): void {
    for (const [index, { id, copy, harder }] of this.wheel.dtArr.entries()) {
      const item = this.wheel.target[index]!
      const stars = Model.getStarCount(id)
      // With 2 stars, places 0 and 1 light up and place 2 stays dark.
      for (const [place, star] of item.need('stars').children.entries()) star.active = place < stars
      item.need('starsBg').active = stars > 0
      item.need('lock').active = !Model.isUnlockCheckpoint(copy, id)
      for (const look of ['state1', 'state2'])
        item.need(`${look}/lb`, Label).text = Tool.numberToChinese(harder) + DBMgr.getLang(1249 /* 层 */)
    }
  }

  select(selected: number): void {
    for (const [index, item] of this.wheel.target.entries()) item.need('state2').active = index === selected
    this.wheel.moveToIndex(selected)
  }

  private addItem(index: number): Node {
    const item = this.wheel.node.add(clone(this.node.need('scrollView/view/content/item')))
    let pressedY = 0
    item.on('touchstart', ({ y }) => {
      pressedY = y
    })
    item.on('touchend', ({ y }) => {
      // Turning the wheel also ends in a touchend. Only a touch that moved 5 pixels or less up or
      // down, on a wheel that is not in motion, picks a difficulty.
      if (Math.abs(y - pressedY) <= TAP_SLACK_PIXELS && !this.wheel.isAction) this.choose.difficulty(index)
    })
    return item
  }
}
