import { text } from '#art/style.ts'
import { Component, Label, log, marks, type Node, RichText, Sprite, type TouchInfo, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** The term that an `AffixCard` explains: all texts of a window share their card. */
    affix?: string
  }
}

/** On a text about skills: terms that stand in braces become links, and a tapped one is explained on a card. */
export class SkillBuffTip extends Component {
  readonly #text = this.need('', RichText)
  #card: Node | undefined

  /** Writes the text. The card is an `AffixCard` of the kit that stands beside the window's "info". */
  init(content: string, card: Node): void {
    this.#card = card
    this.#text.handlers = { affix: (touch, key) => this.handler(touch, key) }
    this.#text.text = this.getChangeContent(content)
  }

  getChangeContent(content: string): string {
    return content.replace(/\{([^}]*)\}/g, (written, key: string) => {
      const affix = DBMgr.data.SkillGeneralAffixDB[key]
      if (affix) return ` <link=affix:${key}><color=${text.linkOnInk}>[${affix.name}]</color></link> `
      log.warn('没有对应的buff描述', key)
      return written
    })
  }

  handler(_touch: TouchInfo, key: string): void {
    const card = this.#card
    const affix = DBMgr.data.SkillGeneralAffixDB[key]
    if (!card?.valid || !affix) return
    const { active } = card
    card.active = !active || marks(card).affix !== key
    if (!card.active) return
    marks(card).affix = key
    card.need('bg/head/icon', Sprite).src = `ui/public#${affix.icon}`
    card.need('bg/head/name', Label).text = affix.name
    card.need('bg/des', RichText).text = affix.description
    card.y = card.parent?.need('info').y ?? 0
    if (!active) tween(card).to(0.05, { scale: 1.2 }).to(0.02, { scale: 1 }).start()
  }
}
