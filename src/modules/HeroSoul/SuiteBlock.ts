/*
 * Shows a hero's active suites, one row for each suite type, or falls back to recommended ones
 * when none is active. Both ways fill their badges through `#showSuite`, which also notes what
 * each badge stands for, so that the owner of the block can turn a tapped badge into a suite. The
 * glow effects are switched apart from the rows and react to changes alone.
 */
import { Component, Label, type Node, RichText, Skeleton } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { playOnce } from '#utils/playOnce.ts'
import { SuiteType } from './kinds.ts'
import { roundFrame, showSuiteBadge, suiteEffectText, writeColored } from './looks.ts'

const ROW_DISTANCE = 34

/** The sheet's block with a hero's active suites or, without any, those that are recommended for him. */
export class SuiteBlock extends Component {
  /** What each badge stands for now. */
  readonly #shown = new Map<Node, { id: number; quality: number }>()

  /**
   * Includes badges of hidden rows and cells, so listeners can be attached once, before anything
   * is shown.
   */
  get badges(): Node[] {
    return [...this.need('active/rows').children, ...this.need('advice/cells').children].map(one => one.need('badge'))
  }

  /**
   * Undefined for a badge that has not been filled yet.
   */
  suiteAt(badge: Node): { id: number; quality: number } | undefined {
    return this.#shown.get(badge)
  }

  /** With `animate`, a suite that has just become active lights up. */
  showSuites(hero: number, animate: boolean): void {
    let shown = 0
    for (const type of Object.values(SuiteType)) {
      const { suiteId, quality } = SceneModel.mySoulSuiteInfo(hero, type)
      const row = this.need(`active/rows/suite${type}`)
      row.active = suiteId > 0
      // Comes before the `continue`, so that a suite that was lost also puts its effect out.
      this.#showEffect(type, row.active, animate)
      if (!row.active) continue
      // Closes the gap of a missing row: with both active they sit at 0 and -34, with just the
      // second it moves up to 0.
      row.y = -ROW_DISTANCE * shown++
      this.#showSuite(row, suiteId, quality)
      row.need('effect', RichText).text = suiteEffectText(suiteId, quality)
    }
    this.need('active').active = shown > 0
    this.need('advice').active = !shown
    if (!shown) this.#showAdvice(hero)
  }

  #showSuite(holder: Node, id: number, quality: number): void {
    const badge = holder.need('badge')
    this.#shown.set(badge, { id, quality })
    showSuiteBadge(badge, id, roundFrame(quality))
    const name = DBMgr.row('SoulSuiteDB', id)?.suitename ?? ''
    writeColored(holder.need('name', Label), name, SceneModel.qualityColorBaidi[quality])
  }

  #showAdvice(hero: number): void {
    const { SoulType4 = [], SoulType2 = [] } = DBMgr.data.SoulSuggestDB[hero] ?? {}
    // Four-soul suites come first and so take the first cells. Cells beyond the advice look up 0
    // and are hidden if that finds no suite.
    const advised = [...SoulType4, ...SoulType2]
    for (const [k, cell] of this.need('advice/cells').children.entries()) {
      const suite = DBMgr.data.SoulSuiteDB[advised[k] ?? 0]
      cell.active = suite !== undefined
      if (!suite) continue
      const byQuality = suite.type === SuiteType.ATTRIBUTE ? suite.suiteAttribute : suite.suiteSkill
      // The table has one entry per quality, so the length serves as the highest quality: six
      // entries show the suite at quality 6.
      this.#showSuite(cell, suite.id, byQuality.length)
    }
  }

  #showEffect(type: SuiteType, isActive: boolean, animate: boolean): void {
    const effect = this.need(`uiEft_shenhun${type}`, Skeleton)
    // A redraw without a change ends here, which keeps a running animation from starting over.
    if (effect.node.active === isActive) return
    effect.node.active = isActive
    if (!isActive) return
    // The lasting loop. It drops the complete listener first, so that the end of a round does not
    // call back again.
    const glow = () => {
      effect.setCompleteListener()
      effect.setAnimation(0, `yijihuo${type}`, true)
    }
    // the suite may be broken again by the next frame
    this.scheduleOnce(() => effect.node.active && (animate ? playOnce(effect, `jihuo${type}`, glow) : glow()))
  }
}
