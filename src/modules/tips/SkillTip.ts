import { sizes } from '#art/style.ts'
import { Label, type Node, RichText, Sprite, stage } from '#engine'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { Events, Num } from '#types'
import { num } from '#utils/num.ts'
import { rowsOf } from './cards.ts'
import { Dialog } from './Dialog.ts'
import { SkillBuffTip } from './SkillBuffTip.ts'

/** Skills that are played from cards grow by the first of a hero's skill levels, all others by the second. */
const CARD = 2
/** Distance between the parts, room at the foot, and the height of the smallest panel. */
const GAP = 6
const FOOT = 40
const MIN_HEIGHT = 260
/** Width of the panel, and of what is beside its texts. */
export const WIDTH = 480
export const MARGIN = 28
/** Higher panels get wider, as far as terms can still be explained beside them. */
const MAX_HEIGHT = 440
const WIDEST = 900
const BESIDE = 310
/** In a panel that is higher than this even so, letters shrink, down to the smallest. */
const USABLE_SCREEN_HEIGHT = 690
const MIN_FONT_SIZE = 10

/** Tells what a skill does and what its levels add. */
export class SkillTip extends Dialog {
  protected override layer = Layer.MAIN
  private readonly info = this.need('info')
  private readonly levels = this.need('info/rts')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('SKILLTIP', this.showSkill, true)
    this.tap('blackBg', this.hide)
  }

  private showSkill({ skillid, lv, hero }: Events['SKILLTIP'][0]): void {
    const skill = DBMgr.row('SkillDB', skillid)
    if (!skill) return
    this.need('info/name', Label).text = skill.skillName
    this.need('info/lv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}：${lv}`
    this.need('info/img', Sprite).src = `icon/${skill.skillIcon}`
    this.link(this.need('info/richtext1'), skill.skillDes)
    const steps = levelLines(skill, num(lv), hero)
    this.levels.active = steps.length > 0
    for (const [n, row] of rowsOf(this.levels, steps.length).entries()) this.link(row, steps[n]!)
    this.arrange()
    this.show()
  }

  private link(node: Node, text: string): void {
    node.need('', SkillBuffTip).init(text, this.need('buffTip'))
  }

  /** The panel has room for what it holds and stands in the middle of the screen. */
  private arrange(): void {
    let height = this.stack()
    if (height > MAX_HEIGHT) {
      const wider = Math.min(WIDEST, stage.width - 2 * BESIDE) - WIDTH
      const lines = ['tag', 'line2', 'bg'].map(name => this.need(`info/${name}`))
      for (const node of [...lines, ...this.texts.map(text => text.node)]) node.width += wider
      height = this.stack()
    }
    for (let size = sizes.body - 1; height > USABLE_SCREEN_HEIGHT && size >= MIN_FONT_SIZE; size--) {
      for (const text of this.texts) {
        text.size = size
        text.lineHeight = 1.5 * size
      }
      height = this.stack()
    }
    const panel = this.need('info/bg')
    panel.height = height
    this.info.place(-panel.width / 2, height / 2)
    this.need('buffTip').x = (panel.width + BESIDE) / 2
  }

  private get texts(): RichText[] {
    return [this.need('info/richtext1'), ...this.levels.children].map(node => node.need('', RichText))
  }

  /** Puts one part below the other and answers the height that they need. */
  private stack(): number {
    const text = this.need('info/richtext1')
    const line = this.need('info/line2')
    let y = text.y - text.height - GAP
    line.active = this.levels.active
    line.y = y
    y -= GAP
    this.levels.y = y
    if (this.levels.active) y -= this.levels.height + 2 * GAP
    return Math.max(MIN_HEIGHT, FOOT - y)
  }
}

/** What each level from the second on adds. Those to come are grey and tell the stars that they take. */
function levelLines({ skillDes2, skillType }: Row<'SkillDB'>, lv: number, hero?: Num): string[] {
  const isCard = skillType === CARD
  const usualStars = isCard ? DBMgr.roleStarSkill1Up : DBMgr.roleStarSkill2Up
  return skillDes2.map((entry, n) => {
    const text = entry.replace('\n', '')
    if (n < lv - 1) return `<color=#e2e0d6>${text}</color>`
    const star = hero ? DBMgr.heroSkillStar(hero, isCard ? 0 : 1, n + 2) : usualStars[n + 2]?.currentStar
    const note = star ? `<color=#FF0E0E>(${DBMgr.getLang(1262 /* …星 */, star)})</color>` : ''
    return `<color=#6c6c6c>${RichText.escape(RichText.plain(text))}</color>${note}`
  })
}
