/*
 * Shows a soul's present sub attributes beside the refined ones and sends which set the player
 * wants. Opening it fills both panels, reveals the refined rows in turn and binds the confirm
 * button to that soul and its callback. A tap on a panel only marks it; confirming sends the pick,
 * and the reply runs the callback before the window closes.
 */
import { type Node, tween } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import type { Events } from '#types'
import { flash, showSubAttributes } from './looks.ts'
import { ownedSoul } from './owned.ts'
import { sendGuarded } from './requests.ts'
import { hasPendingRefine } from './rules.ts'

/** The new rows come one after the other, each from the left behind its gleam. */
const REVEAL = { interval: 0.25, fromX: -30, wait: 0.1, seconds: 0.05, gleam: { scaleX: 0.96, scaleY: 0.7 } }
const BOB = { near: 225, far: 240, seconds: 0.35 }

/** Lets the player keep a soul's sub attributes or take the refined ones. There is no other way out. */
export class SoulRefineTip extends UIBase {
  private readonly current = this.need('info1')
  private readonly refined = this.need('info2')
  private readonly frame = this.need('dk_shenhun_xilianxuanze')
  #id = 0
  /**
   * Confirming does nothing until a panel has been tapped.
   */
  #chosen: Node | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SOULREFINETIP', this.showChoice)
    for (const panel of [this.current, this.refined]) this.tap(panel, () => this.#choose(panel))
    this.#bob('jian1', -1)
    this.#bob('jian2', 1)
  }

  private showChoice({ id, cb }: Events['SOULREFINETIP'][0]): void {
    const soul = ownedSoul(id)
    this.#id = id
    const rows = this.refined.need('subs')
    showSubAttributes(this.current.need('subs'), soul)
    showSubAttributes(rows, soul, soul.resetSubAttrList ?? [], soul.resetSubAttrMap)
    // The first row starts after 0.25 seconds, the third after 0.75.
    for (const [k, row] of rows.children.entries()) this.#reveal(row, (k + 1) * REVEAL.interval)
    // Bound at each opening, because the id and the callback come with the event.
    this.tapRequest('btn1', () => this.#confirmChoice(id, cb))
  }

  /** Nothing is left to choose if the choice of the last opening got through. */
  override flushData(): void {
    if (!hasPendingRefine(ownedSoul(this.#id))) this.hide()
  }

  #reveal(row: Node, delay: number): void {
    // Hides the row at once, so that it isn't seen before its turn.
    Object.assign(row, { opacity: 0, x: REVEAL.fromX })
    // The gleam is placed in the panel, not in the row, so the row's height is converted to the
    // panel's coordinates first.
    const gleam = () =>
      Object.assign(flash(this.refined, { x: 0, y: this.refined.toLocal(row.toWorld()).y }), REVEAL.gleam)
    tween(row).delay(delay).call(gleam).delay(REVEAL.wait).to(REVEAL.seconds, { x: 0, opacity: 255 }).start()
  }

  #bob(arrow: string, side: number): void {
    // The side sets the sign: jian1 swings between -240 and -225, jian2 between 240 and 225.
    const { near, far, seconds } = BOB
    tween(this.frame.need(arrow))
      .repeat(bob => bob.to(seconds, { x: side * far }).to(seconds, { x: side * near }))
      .start()
  }

  #choose(panel: Node): void {
    this.#chosen = panel
    this.frame.active = true
    this.frame.place(panel.x, panel.y)
  }

  #confirmChoice(id: number, cb?: (replace: boolean) => void): void {
    if (!this.#chosen) return
    // True takes the refined set, false keeps the present one.
    const replace = this.#chosen === this.refined
    const close = this.whileOpen(this.hide)
    // The callback runs even if the window has closed meanwhile, as only the closing is tied to it
    // being open.
    const settled = () => {
      cb?.(replace)
      close()
    }
    // If the request fails, the window closes without running the callback.
    sendGuarded(10511, { id, replace }, settled, close)
  }
}
