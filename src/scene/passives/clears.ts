/*
 * Decides which passive lines a fighter runs when cards are cleared on either side. `onTeamClear`
 * sorts a clear of the own side by its size and by whose it was, then hands it to the fighter's
 * check methods. The other functions test or count the entries of a trigger kind and fire those
 * that qualify. Counts are kept per kind in `_passiveTimes`, by entry except for gathered cards.
 * `teammate383` remembers a teammate's triple until `clearSinceTeammateTriple` spends it.
 */
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import { allies, enemies, livingAllies } from './company.ts'
import {
  concerns,
  countAndRestart,
  countEntry,
  countersOf,
  countStreak,
  countUntilFired,
  eachEntry,
  fire,
  fireAll,
  fireWhere,
  hasKind,
  raise,
  secondParam,
} from './entries.ts'
import { countOfCategories, holdsAnyEffect, holdsEffect, holdsMatchOrId } from './holding.ts'
import { PassiveKind } from './kinds.ts'

// Triggers that answer cards being cleared.

const SINGLE = 1
const TRIPLE = 3

/** A count of 0 in a trigger stands for any number of cards. */
const accepts = (wanted: number, cards: number) => wanted === 0 || wanted === cards

/** A clear was made on this fighter's side: so many cards of that hero, after the previous clear. */
export function onTeamClear(this: RoleVo, cards: number, hero: Num, _previousCards: number, previousHero: Num): void {
  const own = sameId(hero, this.roleId)
  if (cards === SINGLE) this.checkClearPassive(PassiveKind.TeamSingles)
  if (cards === TRIPLE) {
    this.checkClearPassive(PassiveKind.TeamTriples)
    if (own) this.checkClearPassive(PassiveKind.OwnTriples)
    if (hasKind(this, PassiveKind.TriplesOnMarkedEnemy)) for (const enemy of enemies(this)) this.checkPassive59(enemy)
  }
  this.checkClearPassive(PassiveKind.TeamClears)
  // From here on the clear is another hero's, so an own triple never sets `teammate383`.
  if (own) return
  this.checkPassive27()
  if (cards === TRIPLE) {
    this.teammate383 = true
    this.checkClearPassive(PassiveKind.TeammateTriples)
  }
  if (sameId(previousHero, this.roleId) && this.teamClear19num3 > 0) {
    this.checkClearPassive(PassiveKind.FollowersOfOwnTriple)
  }
}

/** Counts one clear for a kind that only counts them. */
export function countClear(this: RoleVo, kind: number): void {
  // Each entry that fires lowers `teamClear19num3` by one, and `onTeamClear` checks followers only
  // while it is above 0.
  eachEntry(this, kind, ([clears = 0], entry) => {
    if (countEntry(this, kind, entry, 1, clears) && kind === PassiveKind.FollowersOfOwnTriple) this.teamClear19num3--
  })
}

/**
 * Subtracts the goal instead of clearing the counter: with a goal of 5, two clears of 3 cards make
 * 6, fire once and leave 1. If the line refuses, the whole sum stays for the next clear.
 */
export function ownCards(this: RoleVo, cards: number): void {
  const kind = PassiveKind.OwnCards
  eachEntry(this, kind, ([goal = 0], entry) => {
    const counters = countersOf(this, kind)
    if (raise(counters, entry, cards) >= goal && fire(this, kind, entry)) raise(counters, entry, -goal)
  })
}

/**
 * `passtime` is scaled by 1000 to compare with milliseconds: for a time of 500, 0.4 gives 400 and
 * fires, while 0.5 does not.
 */
export function teammateClearDuringCast(this: RoleVo): void {
  const { view } = this
  fireWhere(
    this,
    PassiveKind.TeammateClearDuringCast,
    ([skill, time = 0]) => view.isAtk && view.atkState.skill?.skillID === skill && view.atkState.passtime * 1000 < time,
  )
}

export function tripleWithEffect(this: RoleVo): void {
  fireWhere(this, PassiveKind.TripleWithEffect, effects => holdsAnyEffect(this, effects))
}

export function clearSinceTeammateTriple(this: RoleVo): void {
  if (!this.teammate383 || !hasKind(this, PassiveKind.ClearSinceTeammateTriple)) return
  // Spent before firing, so a line that is cooling down loses this chance. A fighter without the
  // kind returns earlier and keeps the flag.
  this.teammate383 = false
  fireAll(this, PassiveKind.ClearSinceTeammateTriple)
}

export function clearWhileCaptainHolds(this: RoleVo): void {
  fireWhere(this, PassiveKind.ClearWhileCaptainHolds, categories => {
    const captain = allies(this).find(ally => ally.isPlayer && ally.captain)
    return captain !== undefined && countOfCategories(captain.vo, categories) > 0
  })
}

/**
 * A clear without the effect is skipped but does not reset the count.
 */
export function clearsWithEffect(this: RoleVo): void {
  countAndRestart(this, PassiveKind.ClearsWithEffect, secondParam, ([effect = 0]) => holdsEffect(this, effect))
}

export function triplesOnMarkedEnemy(this: RoleVo, enemy: RoleBase): void {
  countStreak(this, PassiveKind.TriplesOnMarkedEnemy, enemy)
}

/** Once any entry names the who-code, all entries count. */
export function sideCards(this: RoleVo, who: number, cards: number): void {
  // The cards are the step, and firing sets the counter to 0, so a surplus is lost here, unlike in
  // `ownCards`: 8 plus 5 against a goal of 10 leaves nothing.
  if (concerns(this, PassiveKind.SideCards, who)) countUntilFired(this, PassiveKind.SideCards, secondParam, cards)
}

export function clearFollowed(this: RoleVo, ownCount: number, theirCount: number): void {
  fireWhere(
    this,
    PassiveKind.ClearFollowed,
    ([own = 0, their = 0]) => accepts(own, ownCount) && accepts(their, theirCount),
  )
}

/** Once any entry names the who-code and any the number of cards, all entries count. */
export function sideClears(this: RoleVo, who: number, cards: number): void {
  if (!this._clearTypes[cards] || !concerns(this, PassiveKind.SideClears, who)) return
  // Adds one per clear, whatever its size; the goal is the third parameter.
  countUntilFired(this, PassiveKind.SideClears, ([, , clears = 0]) => clears)
}

export function clearsWhileTeammateHolds(this: RoleVo): void {
  countAndRestart(this, PassiveKind.ClearsWhileTeammateHolds, secondParam, ([category = 0]) =>
    livingAllies(this).some(ally => ally !== this.view && countOfCategories(ally.vo, [category]) > 0),
  )
}

export function enemyClear(this: RoleVo, cards: number): void {
  fireWhere(
    this,
    PassiveKind.EnemyClear,
    ([selector = 0, value = 0, wanted = 0]) => accepts(wanted, cards) && holdsMatchOrId(this, selector, value),
  )
}

/** Cards are gathered by who-code, not by entry. */
export function gatherCards(this: RoleVo, who: number, cards: number): void {
  const kind = PassiveKind.ClearWithGatheredCards
  if (concerns(this, kind, who)) raise(countersOf(this, kind), who, cards)
}

export function clearWithGatheredCards(this: RoleVo): void {
  const kind = PassiveKind.ClearWithGatheredCards
  const gathered = this._passiveTimes[kind]
  if (!gathered) return
  // Entries with the same who-code share one count. With 9 cards gathered, [3, 5] fires and zeroes
  // it, so a following [3, 8] finds 0. A refused line leaves the count for the entries after it.
  eachEntry(this, kind, ([who = 0, goal = 0], entry) => {
    if ((gathered[who] ?? 0) >= goal && fire(this, kind, entry)) gathered[who] = 0
  })
}
