import { Label, type Node, Sprite, stage } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'

/** Values of `effectType0`, and the section that lists them. */
const SECTIONS = [
  [2, 'harms'],
  [1, 'boons'],
] as const
/** From so many entries on a section scrolls. */
const ROWS_IN_VIEW = 3
export const ROW_HEIGHT = 72
/** From the end of a section to what follows; from a heading to its notice, and to its list's first row. */
const GAP = { section: 26, notice: 30, list: 80 }
/** From the card's upper edge to the middle of its title. */
const TITLE_DEPTH = 38

/** The effects that a fighter carries, beside his health bar. */
export class Buffinfos extends UIBase {
  protected override layer = Layer.TOP
  private readonly card = this.need('card')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('BUFFINFOS', this.showEffects)
    this.hear('CLOSEBUFFSHOW', this.hide)
    this.tap('bg', this.hide)
  }

  private showEffects({ buffs, name, x, y }: Events['BUFFINFOS'][0]): void {
    const { card } = this
    card.need('title', Label).text = name
    for (const [kind, section] of SECTIONS) {
      const effects = Object.values(buffs).filter(effect => effect.base.effectType0 === kind)
      const entries = effects.flatMap(effect => {
        const { Name = [], desc, vfxBuffIcon } = effect.base
        return Name.map((title, part) => ({
          title,
          stacks: effect.superpositionNum,
          desc: desc?.[part],
          icon: vfxBuffIcon?.[part],
        }))
      })
      const list = card.need(section)
      card.need(`${section}None`).active = entries.length === 0
      list.active = entries.length > 0
      fitList(list, Math.min(entries.length, ROWS_IN_VIEW) * ROW_HEIGHT)
      fillRows(list.need('view/content'), entries, (row, { title, stacks, desc = '', icon }) => {
        row.need('name', Label).text = stacks > 1 ? `${title}(${stacks}${DBMgr.getLang(1249 /* 层 */)})` : title
        row.need('desc', Label).text = desc
        row.need('icon', Sprite).src = icon ? `icon/${icon}` : ''
      })
    }
    layoutCard(card)
    // the card's middle is at the point, as far as the screen allows
    const clamp = (at: number, screen: number, size: number) =>
      Math.max(size / 2, Math.min(screen - size / 2, at)) - screen / 2
    card.place(clamp(x, stage.width, card.width), clamp(y, stage.height, card.height))
  }
}

/** Stacks title and sections from the top down, and fits the card around them. */
function layoutCard(card: Node): void {
  const title = card.need('title')
  const depths = new Map([[title, TITLE_DEPTH]])
  let end = TITLE_DEPTH + title.height / 2
  for (const [, section] of SECTIONS) {
    const heading = end + GAP.section
    const list = card.need(section)
    const body = list.active ? list : card.need(`${section}None`)
    const middle = heading + (list.active ? GAP.list + (list.height - ROW_HEIGHT) / 2 : GAP.notice)
    depths.set(card.need(`${section}Heading`), heading).set(body, middle)
    end = middle + body.height / 2
  }
  card.height = end + GAP.section
  for (const [node, depth] of depths) node.y = card.height / 2 - depth
}

function fitList(list: Node, height: number): void {
  list.height = list.need('view').height = height
  list.need('view/content').y = height / 2
}
