import { ItemEnums } from '#enums/ItemEnums.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Spent } from './events.ts'
import { checkSoulRefine, ownedSoul } from './owned.ts'
import { reportSoulChange, sendGuarded } from './requests.ts'
import { nextStep } from './rules.ts'

export const EnhanceState = {
  NONE: 0,
  /** A single attempt is in flight, or its effects play. */
  ONE: 1,
  REPEAT: 2,
  /** Once the current attempt has played out, the run is finished by one request, or ends. */
  FAST: 4,
  STOP: 5,
} as const
export type EnhanceState = (typeof EnhanceState)[keyof typeof EnhanceState]

/** What a run asks of its window. */
export interface EnhanceView {
  /** Shows how an attempt went, and calls back when the next thing may happen. */
  playStep(success: boolean, played: () => void): void
  /** Shows chance, cost and the buttons of a state. */
  showControls(state: EnhanceState): void
  /** Ends all effects, and shows the soul as it is. */
  showSoul(): void
  showResults(before: SoulRecord, spent: Spent): void
}

const MATERIALS = [ItemEnums.COIN, ItemEnums.SOULSPAR]
const countOf = (item: number) => UserModel.instance.getItemNum(item)

/** The course of enhancing one soul: single attempts, and runs of them towards a level. It draws nothing. */
export class EnhanceRun {
  readonly #id: number
  /** Absent once the window has closed: replies still count, but nothing follows them. */
  #view: EnhanceView | undefined
  #state: EnhanceState = EnhanceState.NONE
  /** Without a target, a run goes on until the soul is full or the materials are short. */
  #target: number | undefined
  #before: SoulRecord
  #countsBefore: number[] = []

  constructor(id: number, view: EnhanceView) {
    this.#id = id
    this.#view = view
    this.#before = structuredClone(this.#soul)
  }

  get state(): EnhanceState {
    return this.#state
  }

  get #soul(): SoulRecord {
    return ownedSoul(this.#id)
  }

  enhanceOnce(): void {
    if (!this.#mayBegin()) return
    this.#enter(EnhanceState.ONE)
    this.#attempt()
  }

  /** Answers whether a run can begin. What it spends is counted from here. */
  prepareRun(): boolean {
    if (!this.#mayBegin()) return false
    this.#countsBefore = MATERIALS.map(countOf)
    return true
  }

  startRun(target?: number): void {
    if (this.#state !== EnhanceState.NONE || !this.#view) return
    this.#target = target
    if (this.#isAtTarget()) return
    this.#before = structuredClone(this.#soul)
    this.#state = EnhanceState.REPEAT
    this.#goOn()
  }

  /** Takes effect when the current attempt has played out. */
  interrupt(wish: typeof EnhanceState.STOP | typeof EnhanceState.FAST): void {
    if (this.#state !== EnhanceState.NONE && this.#state !== EnhanceState.ONE) this.#state = wish
  }

  close(): void {
    this.#view = undefined
  }

  #enter(state: EnhanceState): void {
    this.#state = state
    this.#view?.showControls(state)
  }

  #mayBegin(): boolean {
    return !checkSoulRefine(this.#id) && this.#state === EnhanceState.NONE && this.#canEnhance(true)
  }

  #canEnhance(showSources: boolean): boolean {
    const step = nextStep(this.#soul)
    return step !== undefined && TipMgr.checkItems(step.consume, showSources)
  }

  #isAtTarget(): boolean {
    return this.#target !== undefined && this.#soul.lv >= this.#target
  }

  #attempt(): void {
    const answered = ({ success }: { success: boolean }) => {
      reportSoulChange(this.#id)
      // a request that was given up may be answered after all, when the player reconnects
      if (this.#state === EnhanceState.NONE) this.#view?.showSoul()
      else this.#view?.playStep(success, () => this.#goOn())
    }
    sendGuarded(10516, { id: this.#id }, answered, () => this.#enter(EnhanceState.NONE))
  }

  /** What follows a step. */
  #goOn(): void {
    const state = this.#state
    if (state === EnhanceState.ONE || state === EnhanceState.NONE) this.#enter(EnhanceState.NONE)
    else if (state === EnhanceState.STOP || this.#isAtTarget() || !this.#canEnhance(false)) this.#endRun()
    else if (state === EnhanceState.FAST) this.#finishAtOnce()
    else {
      this.#enter(state)
      this.#attempt()
    }
  }

  #finishAtOnce(): void {
    const finished = () => {
      this.#view?.showSoul()
      this.#endRun()
      reportSoulChange(this.#id)
    }
    sendGuarded(10517, { idList: [this.#id], lv: this.#target }, finished, () => this.#endRun())
  }

  #endRun(): void {
    const spent = MATERIALS.map((item, k) => [item, Math.max(0, (this.#countsBefore[k] ?? 0) - countOf(item))])
    this.#enter(EnhanceState.NONE)
    this.#view?.showResults(this.#before, Object.fromEntries(spent))
  }
}
