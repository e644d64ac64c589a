/*
 * Runs the recast of one artifact line in two steps. A recast asks for a second version of the
 * line, which the choice panel shows; a decision then keeps one of the two and opens the success
 * panel. An undecided result is found through newRefitId, so opening the window again leads back
 * to the choice. After a decision the hero's power is worked out anew and compared with the one
 * stored before.
 */
import { showCosts } from '#common/costs.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { isLocked } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Role } from '#modules/hero/heroLooks.ts'
import { showRecastLine } from './affixes.ts'
import { LINES, lineOf, showArtifact, weaponOf } from './artifact.ts'
import { AffixList } from './recast/AffixList.ts'
import { Choice, ChoicePanel } from './recast/ChoicePanel.ts'
import { SuccessPanel } from './recast/SuccessPanel.ts'
import { requestDecision, requestRecast } from './requests.ts'
import { recastCost } from './rules.ts'

declare module '#types' {
  interface Events {
    YIBAOCHONGZHU: [hero: Role]
  }
}

const COST_COLORS = {
  main: { enough: '#464348', short: '#c24f4f' },
  choice: { enough: '#EDEDED', short: '#ff0000' },
}
const PICTURES = ['main/img', 'choice/card1/img', 'choice/card2/img', 'success/card/img']

/**
 * Rolls one of an artifact's lines anew. The server keeps the result beside the line until the player has chosen between
 * the two, so the window can be left at any time.
 */
export class YibaoChongzhu extends UIBase {
  private readonly main = this.need('main')
  private readonly choice = this.need('choice', ChoicePanel)
  private readonly cost = recastCost()
  #hero = 0
  /**
   * Survives a change of hero, unless the new hero has a line that waits for a decision.
   */
  #selected = 1
  #power = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('YIBAOCHONGZHU', this.showHandler)
    for (const path of ['blackBg', 'choice/close']) this.tap(path, this.hide)
    for (const line of LINES) this.tap(`main/citiao${line}`, () => this.select(line))
    this.tapInTurn('main/btn_gaizao_yb', () => this.recast(this.openChoice))
    this.tapInTurn('choice/btn_zaicigaizao_yb', () => this.recast(this.showNewResult))
    this.tapInTurn('choice/btn_zhuling_yb', this.decide)
    this.tap('choice/btn_common_xq', () => this.need('list', AffixList).open())
    // the player may have got materials in a window above this one
    this.hear('HIDE', () => this.isShow && this.showCosts())
  }

  /** All requests share one lock: a decision during a recast would be about a result that the player hasn't seen. */
  private tapInTurn(button: string, send: (this: this) => void): void {
    // The choice panel's buttons lock main too, not their own panel, which is what makes the lock
    // a shared one.
    this.tap(button, () => this.lockDuring(this.main, () => send.call(this)))
  }

  private showHandler({ id }: Role): void {
    this.#hero = id
    this.#power = this.storePower()
    // Takes the picture of one star below the artifact's own: star 3 gives picture 2, while 1 and
    // 0 both give 0.
    for (const path of PICTURES) showArtifact(this.need(path), id, Math.max(0, weaponOf(id).starLv - 1))
    this.flushData()
  }

  /** A result that waits for its decision comes first. */
  override flushData(): void {
    // The first line with a newRefitId wins; without one the selection stays and the choice panel
    // is closed below.
    const pending = LINES.find(line => lineOf(this.#hero, line)?.newRefitId)
    this.#selected = pending ?? this.#selected
    this.showLines()
    this.showCosts()
    if (pending && this.line) this.choice.openFor(this.line)
    else this.choice.node.active = false
  }

  private showLines(): void {
    for (const number of LINES) {
      const line = lineOf(this.#hero, number)
      const card = this.main.need(`citiao${number}`)
      card.active = line !== undefined
      this.main.need(`lock${number}`).active = !line
      if (line) showRecastLine(card, line)
      if (number === this.#selected) this.main.need('choosed').y = card.y
    }
  }

  private showCosts(): void {
    showCosts(this.main.need('cost'), this.cost, COST_COLORS.main)
    showCosts(this.choice.need('cost'), this.cost, COST_COLORS.choice)
    this.need('huobi', HuoBi).updateView(this.cost)
  }

  private select(line: number): void {
    // A reply is drawn for the line selected by then, so moving the selection during a request
    // would show the wrong one.
    if (isLocked(this.main)) return
    this.#selected = line
    this.showLines()
  }

  private get line() {
    return lineOf(this.#hero, this.#selected)
  }

  private recast(showResult: (this: this) => void): void {
    if (!TipMgr.checkItems(this.cost)) return
    const draw = () => {
      showResult.call(this)
      this.showCosts()
    }
    requestRecast(this.#hero, this.#selected, this.whileOpen(draw))
  }

  private openChoice(): void {
    if (this.line) this.choice.open(this.line)
  }

  private showNewResult(): void {
    if (this.line) this.choice.renew(this.line)
  }

  private decide(): void {
    const { chosen } = this.choice
    if (chosen === Choice.NONE) {
      TipMgr.langTip(1591 /* 请先选择要保留的属性 */)
      return
    }
    // Only the drawing is wrapped in whileOpen; the event and the new power below follow with
    // every reply.
    const showSuccess = this.whileOpen(this.showSuccess)
    requestDecision(this.#hero, this.#selected, chosen === Choice.NEW, () => {
      showSuccess()
      MsgMgr.emit('YIBAOUPDATE')
      const before = this.#power
      this.#power = this.storePower()
      // An unchanged power shows nothing; a step from 12000 to 12500 passes both numbers on.
      if (this.#power !== before) AttMgr.showSubFight(before, this.#power)
    })
  }

  private showSuccess(): void {
    if (this.line) this.need('success', SuccessPanel).open(this.line)
    // The main list is redrawn under the success panel, so the line that was kept is there once it
    // closes.
    this.showLines()
    this.choice.node.active = false
  }

  /**
   * Writes the computed power into the player's hero as well, if heroMap has one, so that
   * clientfight and #power agree.
   */
  private storePower(): number {
    const power = AttMgr.myHeroFight(this.#hero)
    const hero = UserModel.instance.heroMap[this.#hero]
    if (hero) hero.clientfight = power
    return power
  }
}
