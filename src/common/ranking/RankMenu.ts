import { clone, Label, type Node } from '#engine'

const SELECTED = { color: '#583c29', outline: '#fff5e6' }
const PLAIN = { color: '#d0cddc', outline: undefined }

/** Runs the kit's `RankGroups`: a tap on a header folds its group, one on another ranking than the selected chooses it. */
export class RankMenu {
  private readonly content: Node
  private readonly choose: (group: number, sub: number) => void
  private selected: Node | undefined

  constructor(menu: Node, choose: (group: number, sub: number) => void) {
    this.content = menu.need('scrollView/view/content')
    this.choose = choose
    for (const [index, tab] of this.content.children.entries()) this.bindTab(tab, index)
  }

  /** Gives the groups other captions; it makes the missing ones and hides those without a caption. */
  setGroups(captions: readonly string[]): void {
    const { content } = this
    for (let index = content.children.length; index < captions.length; index++) {
      this.bindTab(content.add(clone(content.need('tab0'))), index)
    }
    for (const [index, tab] of content.children.entries()) {
      tab.active = captions[index] !== undefined
      tab.need('group1/nameLbl', Label).text = captions[index] ?? ''
    }
  }

  /** Highlights one ranking, without choosing it. */
  select(group: number, sub: number): void {
    this.selected = this.content.children[group]?.find(`group2/sub${sub}`)
    for (const button of this.content.children.flatMap(tab => tab.need('group2').children)) {
      const { color, outline } = button === this.selected ? SELECTED : PLAIN
      const label = button.need('nameLbl', Label)
      button.need('imgSelect').active = button === this.selected
      label.node.color = color
      label.outline = outline
    }
  }

  private bindTab(tab: Node, group: number): void {
    const subs = tab.need('group2')
    tab.name = `tab${group}`
    tab.need('group1').on('touchend', () => {
      subs.active = !subs.active
      tab.need('group1/btnExpand').scaleY *= -1
    })
    for (const [sub, button] of subs.children.entries()) {
      button.on('touchend', () => {
        if (button === this.selected) return
        this.select(group, sub)
        this.choose(group, sub)
      })
    }
  }
}
