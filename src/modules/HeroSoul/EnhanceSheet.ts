/*
 * Draws a soul's level, main value and sub attributes, and animates the outcome of an attempt to
 * enhance it. `showSoul` has to come before the first step, as it gives the counter its attribute
 * and remembers the sub attributes to compare with. A successful step is a chain of gleam,
 * counting value and changed rows, which ends by calling `played`; a failed one calls it at once.
 * Effects are tracked along the way, so that `showSoul` can break a step off and set everything to
 * its resting place.
 */
import { showCosts } from '#common/costs.ts'
import type { SktBase } from '#common/SktBase.ts'
import { Component, Label, RichText, stopTweens, tween } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { playEffect } from '#modules/hero/effects.ts'
import { EnhanceState } from './EnhanceRun.ts'
import { MAX_SUB_ATTRIBUTES } from './kinds.ts'
import { flash, levelText, mainValueText, writeColored } from './looks.ts'
import * as rules from './rules.ts'
import { showAttributes, showSubRows } from './SoulPage.ts'

const COLOR = { RAISED: '#629b19', PLAIN: '#464348', RISKY: '#c24f4f' }
const DIMMED = 177
/** Right ends of the main attribute's values: the present one, the next one, and where that fades. */
const VALUE_X = { PRESENT: 96, NEXT: 210, FADED: 159 }
const MAIN_GLEAM = { x: 16, y: 65 }
/** Seconds of a step's parts. */
const TIME = { LEVEL_FADE: 0.3, GLEAM_DELAY: 0.3, COUNT: 0.33, MOVE: 0.2, ROWS: 0.1 }

/** A number that can be tweened; its label shows the whole part as an attribute's value. */
class CountingValue {
  attribute = ''
  readonly #label: Label
  #value = 0

  constructor(label: Label) {
    this.#label = label
  }

  get value(): number {
    return this.#value
  }

  /**
   * Each tick of a tween passes through here, so the label follows by itself. The fraction stays
   * in the number and is cut only for the label: 104.7 is shown as 104.
   */
  set value(value: number) {
    this.#value = value
    this.#label.text = AttMgr.formatValue(this.attribute, Math.floor(value))
  }
}

/** Draws the sheet of the enhance page, and plays its steps. */
export class EnhanceSheet extends Component {
  private readonly level = this.need('level')
  private readonly present = this.need('main/value', Label)
  private readonly next = this.need('main/next', Label)
  readonly #counter = new CountingValue(this.present)
  /** The sub attributes that the soul had when the page opened, and their counts before the current step. */
  #known: readonly string[] | undefined
  #counts: SoulRecord['subAttrMap'] = {}
  #effects: SktBase[] = []
  #verdict: SktBase | undefined

  override onDestroy(): void {
    // The counter is a plain object and no node, so its tween is stopped by hand before the label
    // goes away.
    stopTweens(this.#counter)
  }

  /** Ends what is playing. */
  showSoul(soul: SoulRecord): void {
    const { present, next } = this
    // Drops a gleam or a `played` that is still waiting, or a step that was broken off would carry
    // on over the resting sheet.
    this.unschedule()
    // `splice(0)` empties the list while handing out its effects, so none is destroyed a second
    // time.
    for (const effect of this.#effects.splice(0)) effect.destroy()
    for (const target of [this.level, present.node, next.node, this.#counter]) stopTweens(target)
    // Only the first call fills these, so an attribute gained later keeps its mark as new while
    // the page is open. They are copies, because a soul that is changed in place would otherwise
    // match its own memory.
    if (!this.#known) [this.#known, this.#counts] = [[...soul.subAttrList], { ...soul.subAttrMap }]
    const isFull = rules.isSoulLvFull(soul)
    showAttributes(this.node, soul)
    // Goes before the value, whose setter formats the label by this attribute.
    this.#counter.attribute = soul.attr
    this.#counter.value = AttMgr.soulMainAttrValue(soul.itemId, soul.attr, soul.lv)
    present.node.x = isFull ? VALUE_X.NEXT : VALUE_X.PRESENT
    Object.assign(next.node, { x: VALUE_X.NEXT, opacity: 255 })
    this.level.opacity = 255
    this.#showNextValue(soul)
    this.#showLevel(soul)
    this.#showRows(soul)
  }

  #showLevel(soul: SoulRecord): void {
    this.level.need('lv', Label).text = levelText(soul)
    this.level.need('next', Label).text = `+${soul.lv + 1}`
    for (const name of ['arrow', 'next']) this.level.need(name).active = !rules.isSoulLvFull(soul)
  }

  #showNextValue(soul: SoulRecord): void {
    this.next.text = mainValueText(soul, soul.lv + 1)
    for (const name of ['main/arrow', 'main/next']) this.need(name).active = !rules.isSoulLvFull(soul)
  }

  /** Answers the faces of the rows that the last step has changed. */
  #showRows(soul: SoulRecord) {
    const changed = showSubRows(this.node, soul).filter(([face, key]) => {
      // A count that went from 1 to 2 differs, and so does a new attribute, which had no count at
      // all.
      const isChanged = soul.subAttrMap[key] !== this.#counts[key]
      face.need('value').color = isChanged ? COLOR.RAISED : COLOR.PLAIN
      face.need('xin').active = !this.#known?.includes(key)
      face.need('dian').active = !face.need('xin').active
      return isChanged
    })
    // Replaced only after the comparison, so that the next step is measured against this one.
    this.#counts = { ...soul.subAttrMap }
    return changed.map(([face]) => face)
  }

  showControls(soul: SoulRecord, state: EnhanceState): void {
    const step = rules.nextStep(soul)
    const costs = this.need('consume')
    this.need('full').active = !step
    this.need('chance').active = costs.active = step !== undefined
    // Asks about the level to come, as that is the one that touches the sub attributes.
    this.need('promise', Label).text = step && rules.isSubAttributeLevel(soul.lv + 1) ? promiseFor(soul) : ''
    if (!step) return
    const [chance, failures] = [rules.successChance(soul), rules.failuresUntilCertain(soul)]
    // Chances are in hundredths of a percent, so 7550 reads 75.5%.
    writeColored(this.need('chance/lb', Label), `${chance / 100}%`, chance < rules.CERTAIN ? COLOR.RISKY : COLOR.RAISED)
    this.need('chance/pity').active = failures > 0
    this.need('chance/pity', RichText).text = DBMgr.getLang(1994 /* 再失败…次后必定成功 */, failures)
    showCosts(costs.need('layoutNd'), step.consume)
    // Costs are dimmed while a single attempt is under way. A repeating run instead swaps the
    // first two buttons for the other two.
    costs.opacity = state === EnhanceState.ONE ? DIMMED : 255
    for (const name of ['btn1', 'btn2']) costs.need(name).active = state !== EnhanceState.REPEAT
    for (const name of ['btn3', 'btn4']) costs.need(name).active = state === EnhanceState.REPEAT
  }

  /** Keeps an effect of the current step, so that `showSoul` can end it. */
  track(effect: SktBase): SktBase {
    // Effects that have ended are dropped here, so the list doesn't grow through a long run.
    this.#effects = [...this.#effects.filter(({ valid }) => valid), effect]
    return effect
  }

  playStep(soul: SoulRecord, success: boolean, played: () => void): void {
    const { level } = this
    // in a run the next verdict may come before the last one has faded
    this.#verdict?.destroy()
    // A fade left over from the last step would bring the level back under the new verdict.
    stopTweens(level)
    level.opacity = 0
    const animation = success ? 'qianghua_chenggong' : 'qianghua_shibai'
    this.#verdict = this.track(playEffect('effect/qianghua_cgsb', this.need('statue_eff'), undefined, animation))
    this.#verdict.completedCallBack = () => {
      // The new level is written while its node is invisible, and fades in only after the verdict
      // has played.
      this.#showLevel(soul)
      tween(level).to(TIME.LEVEL_FADE, { opacity: 255 }).start()
    }
    const gleam = () => {
      this.track(flash(this.node, MAIN_GLEAM)).completedCallBack = () => this.#countUp(soul, played)
    }
    if (success) this.scheduleOnce(gleam, TIME.GLEAM_DELAY)
    else played()
  }

  #countUp(soul: SoulRecord, played: () => void): void {
    const { present, next } = this
    const value = AttMgr.soulMainAttrValue(soul.itemId, soul.attr, soul.lv)
    const showRows = () => this.#playRows(soul, played)
    const counted = () => {
      // By now the old next value has faded out, so its text changes unseen.
      this.#showNextValue(soul)
      // A full soul has no next value: the present one moves from 96 to the free place at 210, and
      // the rows wait for it. Otherwise the next value slides back in while the rows already play.
      if (rules.isSoulLvFull(soul)) tween(present.node).to(TIME.MOVE, { x: VALUE_X.NEXT }).call(showRows).start()
      else {
        tween(next.node).to(TIME.MOVE, { x: VALUE_X.NEXT, opacity: 255 }).start()
        showRows()
      }
    }
    // Counting and fading take the same time, so `counted` follows when the new value has been
    // reached.
    tween(this.#counter).to(TIME.COUNT, { value }).start()
    tween(next.node).to(TIME.COUNT, { x: VALUE_X.FADED, opacity: 0 }).call(counted).start()
  }

  #playRows(soul: SoulRecord, played: () => void): void {
    const changed = this.#showRows(soul)
    for (const face of changed) this.track(flash(face))
    // `played` has to be called with or without changed rows, as a run goes on only from there.
    if (changed.length) this.scheduleOnce(played, TIME.ROWS)
    else played()
  }
}

/** What the next level does to the sub attributes. */
const promiseFor = (soul: SoulRecord) =>
  soul.subAttrList.length >= MAX_SUB_ATTRIBUTES
    ? DBMgr.getLang(1967 /* 下一级将强化一条副属… */)
    : DBMgr.getLang(1966 /* 下一级将新增一条副属… */)
