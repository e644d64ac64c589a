/*
 * Fills two pages with a cell for each emote and announces the picked number as an event. The
 * constructor builds both pages and turns to the first, but leaves the visibility of the whole
 * panel as it finds it; its owner changes that through show(), hide() and swap(). A pick closes
 * the panel.
 */
import { clone, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { FACES } from '#managers/chat/format.ts'

declare module '#types' {
  interface Events {
    /** The player has picked the emote of this number. */
    SELECTEDFACE: [emote: number]
  }
}

const FIRST_OF_PAGE_TWO = 13

/** The emotes to pick from, on two pages. See `FacePanel` in the kit. */
export class faces {
  private readonly node: Node

  constructor(node: Node) {
    this.node = node
    this.fillPage('face1', 1, FIRST_OF_PAGE_TWO - 1)
    this.fillPage('face2', FIRST_OF_PAGE_TWO, FACES)
    node.need('face1/btn2').on('touchend', () => this.showPage('face2'))
    node.need('face2/btn1').on('touchend', () => this.showPage('face1'))
    this.showPage('face1')
  }

  show(): void {
    this.node.active = true
  }

  hide(): void {
    this.node.active = false
  }

  swap(): void {
    this.node.active = !this.node.active
  }

  private showPage(shown: string): void {
    for (const page of ['face1', 'face2']) this.node.need(page).active = page === shown
  }

  private fillPage(page: string, first: number, last: number): void {
    const content = this.node.need(`${page}/scrollview/view/content`)
    const [template] = content.children
    for (let emote = first; template && emote <= last; emote++) {
      // Children already in the page are used first, and past them the template is cloned to the
      // next index. On page two emote 13 takes child 0 and emote 14 child 1.
      const cell = content.children[emote - first] ?? content.add(clone(template))
      cell.name = `icon_bq${emote}`
      cell.need('icon', Sprite).src = `ui/faces#${cell.name}`
      cell.on('touchend', () => {
        MsgMgr.emit('SELECTEDFACE', emote)
        this.hide()
      })
    }
  }
}
