import { SktBase } from '#common/SktBase.ts'
import { Component, clone, type Node, type Point, Skeleton, Sprite, tween } from '#engine'
import { playOnce } from '#utils/playOnce.ts'

export const MAX_FINDS = 5

/** From the middle of a tile to where a find appears. */
const OFFSET = { x: 36, y: -36 }
const FLIGHT = { seconds: 0.3, height: 100 }
const FILL_SECONDS = 0.5

/** The bar with the five grades. It covers the whole window, through which the finds fly to it. */
export class FindMarks extends Component {
  private readonly bar = this.need('jindu/mask/bar')

  /** Lets the find with this number appear at a place of the window and fly to its mark; `lit` hears the end. */
  showFind(count: number, { x, y }: Point, lit: () => void): void {
    const start = { x: x + OFFSET.x, y: y + OFFSET.y }
    const boom = this.copyOf('effectBoom', start)
    playOnce(boom.need('', Skeleton), 'animation', () => {
      boom.destroy()
      this.flyToMark(count, { x, y }, start, lit)
    })
  }

  /** Several finds may be on their way at once. */
  private copyOf(name: string, at: Point): Node {
    const copy = this.node.add(clone(this.need(name)))
    copy.place(at.x, at.y)
    copy.active = true
    return copy
  }

  private flyToMark(count: number, from: Point, start: Point, lit: () => void): void {
    const mark = this.need(`jindu/icon${count}`)
    const end = this.node.toLocal(mark.toWorld())
    const above = ({ x, y }: Point) => ({ x, y: y + FLIGHT.height })
    tween(this.copyOf('effectTuo', start))
      .curve(FLIGHT.seconds, above(from), above(end), end)
      .call(light => {
        light.destroy()
        this.lightMark(count, mark, lit)
      })
      .start()
  }

  private lightMark(count: number, mark: Node, lit: () => void): void {
    const { bar } = this
    tween(bar)
      .to(FILL_SECONDS, { x: bar.width * (count / MAX_FINDS - 1) })
      .start()
    const effect = SktBase.create('effect/uiEft_teshutb', false, 'animation')
    mark.add(effect)
    effect.completedCallBack = () => {
      mark.need('', Sprite).src = 'ui/WorldExplore#icon_xiaoyouxi_tdysxiao'
      lit()
    }
  }
}
