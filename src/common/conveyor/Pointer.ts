import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { fightTimers, type TimerId } from '#koru/ticker/TimeMgr.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import type { SkillIcon } from '../SkillIcon.ts'
import { CardQuery } from './CardQuery.ts'
import { isTalentCard } from './cards.ts'
import type { Strip } from './Strip.ts'

const RETRY_MS = 100

interface Search {
  /** The slots of the answer, counted from the visited one, where the cards there fit. */
  match(strip: Strip, at: number): readonly number[] | false
  /** How many further cards can't be the answer after a miss. */
  skip(strip: Strip, at: number): number
}

const searches: Readonly<Record<number, Search>> = {
  [CardQuery.LONE]: {
    match: (strip, at) => !strip.isLinked(at + 1) && [0],
    skip: (strip, at) => (strip.isLinked(at + 3) ? 2 : 1),
  },
  [CardQuery.PAIR]: {
    match: (strip, at) => strip.isLinked(at + 1) && !strip.isLinked(at + 2) && [0, 1],
    skip: () => 1,
  },
  [CardQuery.TRIPLE]: {
    match: (strip, at) => strip.isLinked(at + 1) && strip.isLinked(at + 2) && [0, 1, 2],
    skip: () => 1,
  },
  [CardQuery.TALENT]: {
    match: ({ cards }, at) => isTalentCard(cards[at]?.type ?? 0) && [0],
    skip: () => 0,
  },
  // the card that keeps a pair from its third
  [CardQuery.SEPARATOR]: {
    match: (strip, at) =>
      strip.isLinked(at + 1) && !strip.isLinked(at + 2) && strip.cards[at + 3]?.type === strip.cards[at]?.type && [2],
    skip: () => 2,
  },
}

/** The first cards on the strip that a guide's query fits; those of one hero, where it names one. */
function findCards(strip: Strip, kind: number, hero?: Num): SkillIcon[] {
  const search = searches[kind]
  for (let at = 0; search && at < strip.cards.length; at++) {
    if (!strip.isSettled(at) || (int(hero) > 0 && !sameId(strip.cards[at]?.roleid, hero))) continue
    const slots = search.match(strip, at)
    if (slots) return slots.flatMap(slot => strip.cards[at + slot] ?? [])
    at += search.skip(strip, at)
  }
  return []
}

/** Finds the cards that a guide wants to point at, and looks again until they are there. */
export class Pointer {
  readonly #strip: Strip
  private _gettime: TimerId | undefined

  constructor(strip: Strip) {
    this.#strip = strip
  }

  cancel(): void {
    clearTimeout(this._gettime)
  }

  getSkillIcon(kind: number, hero?: Num, extra?: unknown): void {
    this.cancel()
    // A step would cover the pause window, and its end would let the fight run on behind that.
    const [first, second, third] = UIMgr.isShow(UIEnums.PAUSEVIEW) ? [] : findCards(this.#strip, kind, hero)
    if (!first) this._gettime = fightTimers.setTimeout(() => this.getSkillIcon(kind, hero), RETRY_MS)
    else if (kind === CardQuery.TALENT) MsgMgr.emit('SPSKILLLINK', first, extra)
    else MsgMgr.emit('SKILLLINKED', first, second, third, extra)
  }
}
