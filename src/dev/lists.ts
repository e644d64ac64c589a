/*
 * Feeds made-up names to whichever list components the sheet's nodes carry, and sets a wheel and a
 * star moving. `SheetCell` and `SheetMessage` show a name with its index counted from 1. The
 * ranking keeps its open rows in `openList`, which `toggle` changes before it has the positions
 * worked out again.
 */
import { Component, Label, marks, type Node, Sprite, tween } from '#engine'
import { CircularScrollView2 } from '#koru/ui/CircularScrollView2.ts'
import { rankUIScrollView } from '#koru/ui/rankUIScrollView.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { VirtualList } from '#koru/ui/VirtualList.ts'

/** A row or a slot that shows its number. */
export class SheetCell extends Component {
  private readonly title = this.find('lb', Label)
  private readonly icon = this.find('icon', Sprite)
  showItem(name: string, index: number): void {
    if (this.title) this.title.text = `${index + 1} ${name}`
    if (this.icon) this.icon.src = `icon/item_${name}${index}`
  }
}

/** A message that is as high as its text. */
export class SheetMessage extends Component {
  private readonly text = this.need('lb', Label)
  showItem(name: string, index: number): void {
    // The remainder varies the length: indexes 0, 1 and 2 get the sentence once, twice and three
    // times, and 3 starts over. The height is taken from the label only after this.
    this.text.text = `${index + 1} ${`恭喜玩家获得【${name}】。`.repeat((index % 3) + 1)}`
    this.node.height = this.text.node.height + 16
  }
}

/** Fills the lists of the sheet "prefab/dev/Lists" and turns what turns. */
export class ListSheet extends Component {
  override start(): void {
    const names = Array.from({ length: 100_000 }, (_, i) => ['青锋剑', '镇妖符', '悟道丹', '凤羽'][i % 4]!)
    for (const node of this.need('lists').children) {
      node.get(UIScrollView)?.setDataList(names)
      node.get(VirtualList)?.setDataList(names.slice(0, 200))
      const ranking = node.get(rankUIScrollView)
      if (ranking) this.#rank(ranking, names.slice(0, 100))
      const wheel = node.get(CircularScrollView2)
      if (wheel) turn(wheel, node.children)
    }
    const star = this.find('effects/star')
    if (!star) return
    tween(star)
      .repeat(again =>
        again
          .curve(0.8, { x: 100, y: 300 }, { x: 300, y: 300 }, { x: 400, y: 0 }, 'sineInOut', true)
          .by(0.8, { x: -400 }, 'sineInOut'),
      )
      .start()
  }

  #rank(ranking: rankUIScrollView, names: readonly string[]): void {
    ranking.updateRankListItem = (row, index) => {
      row.need('lb', Label).text = names[index] ? `${index + 1} ${names[index]}` : ''
      // A row may be updated more than once; without this, a second listener would toggle it twice
      // per tap and leave it as it was.
      row.off('touchend', undefined, this)
      row.on('touchend', () => toggle(ranking, row), this)
    }
    ranking.openList = { 1: true }
    ranking.listData = names
    ranking.initPosList(1, true)
  }
}

/**
 * A row without an entry in `openList` counts as closed, so its first tap opens it.
 */
function toggle(ranking: rankUIScrollView, row: Node): void {
  const opens = !ranking.openList[row.z]
  ranking.openList[row.z] = opens
  row.need('team').active = opens
  ranking.initPosList(row.z, opens)
  ranking.setItmePos()
}

function turn(wheel: CircularScrollView2, entries: readonly Node[]): void {
  wheel.target = entries
  wheel.dtArr = entries
  for (const [index, entry] of entries.entries()) {
    // Entries lie 30 degrees apart, so index 3 gets a right angle. The marks are set before the
    // wheel's update for that entry.
    Object.assign(marks(entry), { index, radian: (index * Math.PI) / 6 })
    wheel.updateCircleMotion(0, entry)
  }
  wheel.moveToIndex(3)
}
