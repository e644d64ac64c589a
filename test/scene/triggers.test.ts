/*
 * Checks for each passive kind how often its line fires. A row of the tables names a kind, its
 * parameters and a series of events with the firings expected from each; the loop near the end
 * installs the passive on `me`, plays the events in order and compares the increments. The events
 * of a row share one fight, so counters, effects and health left by one event are the start of the
 * next. The helpers return functions instead of acting at once, because the tables are built while
 * the module loads, before a fighter exists.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { CampEnums } from '#enums/CampEnums.ts'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { EffectType, SkillType, TargetGroup } from '#scene/kinds.ts'
import { CritSource, Direction, PassiveKind as K, Recipient, Selector, Who } from '#scene/passives/kinds.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { chance, damage, end, hero, hit, hold, holds, monster, passive, steps } from './arena.ts'
import { effect, lasting, skill } from './rows.ts'

// What each trigger kind answers. A case lists events, each with how often it fires the line of `me`.

type Event = () => unknown
/**
 * The number is what this event alone adds, not a running total. The meaning of `par` depends on
 * the kind.
 */
type Case = [kind: keyof typeof K, par: number[], ...events: [Event, number][]]

const { PHYSICS, MAGIC } = DamageEnums
const { Card, Instant, Normal, Treasure } = SkillType
/** Two effects of one category, a cleanse of that category, and two skills. */
const [MARK, OTHER_MARK, CATEGORY, CLEANSE, SKILL, OTHER_SKILL] = [7001, 7002, 7, 7003, 7101, 7102]

let me: RoleBase
let mate: RoleBase
let foe: RoleBase
/**
 * Cards and hero of the latest `clear`, which the next one reports as its predecessor. Reset for
 * each test, or a triple from one case would count as the predecessor in another.
 */
let previous = { cards: 0, hero: 0 }

// The rows matter to the last table: `me` and `mate` share a race but differ in occupation and
// symbol, so the kinds about the team's make-up hold until a third hero spoils them.
beforeEach(() => {
  me = hero({}, { row: { racialType: 1, occupation: 1, battleSymbol: [1] } })
  mate = hero({}, { row: { racialType: 1, occupation: 2, battleSymbol: [2] } })
  foe = monster({}, { row: { racialType: 4 } })
  previous = { cards: 0, hero: 0 }
})

/**
 * Joins events into one, so that their firings are counted together. Needed wherever the expected
 * number belongs to a sequence and not to its last step.
 */
const all =
  (...events: Event[]) =>
  () => {
    for (const event of events) event()
  }
const times = (count: number, event: Event) => all(...Array<Event>(count).fill(event))

/** Getters, because the fighters are new for each test. */
type Whose = () => RoleBase
const [Me, Mate, Foe]: [Whose, Whose, Whose] = [() => me, () => mate, () => foe]

/**
 * Writes the row of the effect first, since `addBuff` is given just its id. The source defaults to
 * the bearer: `mark(Foe)` is the foe's own mark, while `mark(Foe, MARK, Me)` is one that `me` put
 * on him, and kinds such as OwnEffectEnded tell the two apart.
 */
const mark =
  (bearer: Whose, id = MARK, source = bearer) =>
  () => {
    effect(EffectType.Marker, [], { ...lasting(), id, effectType1: CATEGORY, StackingLayers: 5 })
    bearer().addBuff(id, source())
  }
/**
 * Does nothing where the mark is not held, so a case may call it without knowing the state.
 */
const unmark = (bearer: Whose) => () => holds(bearer(), MARK) && end(bearer(), MARK)

/** The hero's card skill strikes, as his attack state reports it. */
const clear = (who: Whose, cards: number) => () => {
  const caster = who()
  // Taken before `previous` is overwritten, so both calls below see this clear together with the
  // one before it. After `clear(Mate, 3)`, a `clear(Me, 1)` reports 1, my id, 3, mate's id.
  const record = [cards, caster.vo.roleId, previous.cards, previous.hero] as const
  // Raised before the two reports, so that they already find this triple counted.
  if (cards === 3) caster.vo.teamClear19num3++
  caster.vo.exeSkillRound(...record)
  SkillModel.teamClear(caster, ...record)
  previous = { cards, hero: caster.vo.roleId }
}

/**
 * Goes straight to the skill model and leaves `previous` alone, so a cast between two clears does
 * not change what the second reports. `clearnum` is the number of cards behind the cast.
 */
const cast =
  (who: Whose, skillID = SKILL, skillType: number = Card, amount = 1, clearnum = 1) =>
  () =>
    SkillModel.exeSkill(skill([{ effects: [damage(amount)] }], { skillID, skillType, clearnum }), who())
/**
 * The effect stays on `me` after the event. That is why the CritLanded rows can follow a critical
 * cast with a plain `cast(Me)` and still expect a crit.
 */
const critical = (event: Event) => all(() => hold(me, EffectType.CritWhenStronger), event)

/**
 * Assigning `curHp` is enough to make the health kinds answer; no hit is involved.
 */
const health = (who: Whose, value: number) => () => {
  who().vo.curHp = value
}
const hurt =
  (amount = 1) =>
  () =>
    hit(foe, me, amount)
/**
 * Counts steps of the fight, not milliseconds: a Period of 3000 stays silent for 32 steps and
 * fires at the 33rd.
 */
const wait = (count: number) => () => steps(me, count)
const moveFoe = (x: number) => () => {
  foe.x = x
}
const lead = (who: Whose) => () => {
  who().captain = true
}

/**
 * Surplus cards carry over: OwnCards with 4 gets 3 and stays silent, gets 3 more and fires with 2
 * left, and 2 more complete the next 4. In TriplesOnMarkedEnemy the stretch without the mark
 * breaks the count, so the third triple is number one again and the fourth fires.
 * ClearWithGatheredCards fires at the clear after the 3 cards are gathered, not at the one that
 * gathers them. TeammateClearDuringCast needs a teammate's clear while the attack runs; once
 * `atkState` has advanced by 0.5, the same clear is too late.
 */
const clears: Case[] = [
  ['TeamSingles', [2], [clear(Me, 1), 0], [clear(Mate, 2), 0], [clear(Mate, 1), 1]],
  ['TeamClears', [2], [clear(Mate, 3), 0], [clear(Me, 2), 1]],
  ['OwnDoubles', [1], [clear(Mate, 2), 0], [clear(Me, 3), 0], [clear(Me, 2), 1]],
  ['TeamTriples', [1], [clear(Me, 3), 1], [clear(Mate, 3), 1], [clear(Mate, 2), 0]],
  ['OwnTriples', [1], [clear(Mate, 3), 0], [clear(Me, 3), 1]],
  ['OwnClears', [2], [clear(Me, 1), 0], [clear(Mate, 1), 0], [clear(Me, 3), 1]],
  ['ClearsAfterTriple', [1], [times(2, clear(Me, 3)), 0], [all(clear(Mate, 3), clear(Me, 1)), 1]],
  ['DoublesAfterTriple', [1], [all(clear(Mate, 3), clear(Me, 1)), 0], [all(clear(Mate, 3), clear(Me, 2)), 1]],
  ['FollowersOfOwnTriple', [1], [all(clear(Me, 3), clear(Mate, 1)), 1], [all(clear(Me, 1), clear(Mate, 1)), 0]],
  ['TeammateTriples', [1], [clear(Me, 3), 0], [clear(Mate, 3), 1]],
  ['OwnCards', [4], [clear(Me, 3), 0], [clear(Me, 3), 1], [clear(Me, 2), 1]],
  ['TripleWithEffect', [1, MARK], [clear(Me, 3), 0], [all(mark(Me), clear(Me, 3)), 1]],
  ['ClearSinceTeammateTriple', [], [all(clear(Mate, 3), clear(Mate, 1), clear(Me, 1)), 1], [clear(Me, 1), 0]],
  ['ClearWhileCaptainHolds', [CATEGORY], [all(mark(Mate), clear(Me, 1)), 0], [all(lead(Mate), clear(Me, 1)), 1]],
  ['ClearsWithEffect', [MARK, 2], [all(clear(Me, 1), mark(Me), clear(Me, 1)), 0], [clear(Me, 1), 1]],
  [
    'TriplesOnMarkedEnemy',
    [MARK, 2],
    [all(mark(Foe), clear(Mate, 3), unmark(Foe), clear(Mate, 3), mark(Foe), clear(Mate, 3)), 0],
    [clear(Mate, 3), 1],
  ],
  ['SideCards', [Who.Other, 4], [clear(Me, 3), 0], [clear(Mate, 3), 0], [clear(Mate, 1), 1]],
  ['ClearFollowed', [2, 0], [all(clear(Me, 1), clear(Mate, 1)), 0], [all(clear(Me, 2), clear(Mate, 3)), 1]],
  ['SideClears', [Who.Anyone, 2, 2], [all(clear(Mate, 2), clear(Mate, 3)), 0], [clear(Me, 2), 1]],
  ['ClearsWhileTeammateHolds', [CATEGORY, 1], [all(mark(Me), clear(Me, 1)), 0], [all(mark(Mate), clear(Me, 1)), 1]],
  ['ClearWithGatheredCards', [Who.Anyone, 3], [clear(Me, 3), 0], [clear(Me, 1), 1], [clear(Me, 1), 0]],
  [
    'EnemyClear',
    [9, MARK, 2],
    [() => SkillModel.enemyClear(foe, 2), 0],
    [all(mark(Me), () => SkillModel.enemyClear(foe, 3)), 0],
    [() => SkillModel.enemyClear(foe, 2), 1],
  ],
  [
    'TeammateClearDuringCast',
    [1001011, 500],
    [clear(Mate, 1), 0],
    [all(() => me.atk(1001011), clear(Mate, 1)), 1],
    [all(() => me.atkState.update(0.5), clear(Mate, 1)), 0],
  ],
]

/**
 * Events that call a `checkPassive` method directly test the answer of that check, not the way the
 * fight gets to it. CastSequence takes its steps in groups of four parameters: a one-card cast,
 * then a three-card cast. The two-card cast between them does not break the sequence, and after
 * firing it starts from the beginning, so a lone three-card cast gives 0. AfterSkill with 500 is
 * silent after a tick of 0.4 and fires with 0.1 more. CardHitPerEffect fires twice because the foe
 * holds two different effects of the category.
 */
const casts: Case[] = [
  [
    'PlainAttack',
    [5000],
    [cast(Me, SKILL, Normal), 0],
    [all(() => chance(0.49), cast(Me), cast(Me, SKILL, Normal)), 1],
  ],
  ['HitMarked', [MARK], [cast(Me), 0], [all(mark(Foe), cast(Me)), 1]],
  ['SkillHit', [SKILL], [cast(Me, OTHER_SKILL), 0], [cast(Me), 1]],
  ['SideSkillHit', [Who.Other, Card, SKILL], [cast(Me), 0], [cast(Mate, OTHER_SKILL), 0], [cast(Mate), 1]],
  ['TeammateHitsMarked', [MARK, 2], [all(mark(Foe), cast(Me), cast(Mate)), 0], [cast(Mate), 1]],
  ['HostileEffects', [3, 1], [cast(Foe), 0], [cast(Foe), 1]],
  ['SkillKill', [SKILL], [cast(Me), 0], [cast(Me, SKILL, Card, 99_999), 1]],
  ['SkillCasts', [SKILL, 2], [all(cast(Me), cast(Me, OTHER_SKILL)), 0], [cast(Me), 1]],
  ['TeammateHitsCategory', [CATEGORY], [all(mark(Foe), cast(Mate, SKILL, Normal)), 0], [cast(Mate), 1]],
  [
    'AfterSkill',
    [SKILL, 500],
    [
      all(
        () => me.vo.checkPassive42(SKILL),
        () => TickerMgr.instance.doTick(0.4),
      ),
      0,
    ],
    [() => TickerMgr.instance.doTick(0.1), 1],
  ],
  ['AttackWithEffect', [MARK], [clear(Me, 1), 0], [all(mark(Me), clear(Me, 1)), 1]],
  ['CardHitWithEffect', [MARK, SKILL], [all(mark(Me), cast(Me)), 0], [cast(Me, OTHER_SKILL), 1]],
  ['CardHitPerEffect', [CATEGORY], [all(mark(Foe), mark(Foe, OTHER_MARK), cast(Me)), 2]],
  ['TypeCasts', [Normal, 2], [all(cast(Me, SKILL, Normal), cast(Me)), 0], [cast(Me, SKILL, Normal), 1]],
  ['TypeCasts', [Instant, 1], [cast(Me, SKILL, Instant), 0]],
  [
    'CastSequence',
    [Who.Anyone, Card, 1, 1, Who.Anyone, Card, 3, 1],
    [cast(Mate, SKILL, Card, 1, 3), 0],
    [all(cast(Mate), cast(Me, SKILL, Card, 1, 2), cast(Me, SKILL, Card, 1, 3)), 1],
    [cast(Mate, SKILL, Card, 1, 3), 0],
  ],
  [
    'CaptainCast',
    [Who.Other, Selector.Type, EffectType.Marker, Card, SKILL],
    [() => me.vo.checkPassive64(Who.Other, SKILL), 0],
    [
      all(
        mark(Me),
        () => me.vo.checkPassive64(Who.Other, OTHER_SKILL),
        () => me.vo.checkPassive64(Who.Self, SKILL),
      ),
      0,
    ],
    [() => me.vo.checkPassive64(Who.Other, SKILL), 1],
  ],
  [
    'SkillHitsMarked',
    [Card, 2, Selector.Category, CATEGORY],
    [all(mark(Foe), cast(Me)), 0],
    [cast(Me, SKILL, Card, 1, 2), 1],
  ],
  ['CastWithFewEffects', [SKILL, 1, CATEGORY], [cast(Me, OTHER_SKILL), 0], [cast(Me), 1], [all(mark(Me), cast(Me)), 0]],
  ['SkillEndWithEffect', [MARK, SKILL], [cast(Me), 0], [all(mark(Me), cast(Me)), 1]],
  [
    'EnergySkillPerEffect',
    [Selector.Category, CATEGORY],
    [all(mark(Me), mark(Me, OTHER_MARK), () => me.vo.checkPassive96()), 2],
  ],
  [
    'EnemyTreasure',
    [MARK, Treasure],
    [() => SkillModel.enemyPassive98(foe, Treasure), 0],
    [all(mark(Me), () => SkillModel.enemyPassive98(foe, Treasure)), 1],
  ],
]

/**
 * Health kinds fire on crossing the threshold: with Below 3000, exactly 3000 is silent, 2999
 * fires, 100 does not fire again, and a return to 3000 arms the line anew. DamageSum drops its
 * surplus, unlike OwnCards: 499 and 1200 make 1699 and fire once, and the next 499 is short of 500
 * again. HitsOnOneVictim counts each victim separately, so the hit on a second monster does not
 * complete the pair.
 */
const hits: Case[] = [
  [
    'OwnHealth',
    [Direction.Below, 3000],
    [health(Me, 3000), 0],
    [all(health(Me, 2999), health(Me, 100)), 1],
    [all(health(Me, 3000), health(Me, 100)), 1],
  ],
  ['OwnHealth', [Direction.AtLeast, 8000], [times(2, hurt()), 1], [all(health(Me, 10), health(Me, 8000)), 1]],
  [
    'EnemyHealth',
    [CampEnums.MONSTER, Direction.Below, 5000],
    [() => hit(mate, foe, 5000), 0],
    [times(2, cast(Mate)), 1],
  ],
  ['SkillCrit', [SKILL], [cast(Me), 0], [critical(cast(Me)), 1]],
  ['HurtWithEffect', [MARK, OTHER_MARK], [cast(Foe), 0], [all(mark(Me), mark(Me, OTHER_MARK), cast(Foe)), 2]],
  ['Dodges', [2], [() => me.vo.checkPassive46(), 0], [() => me.vo.checkPassive46(), 1]],
  ['HitAsCaptain', [SKILL], [cast(Me), 0], [all(lead(Me), cast(Me)), 1]],
  [
    'DamageSum',
    [PHYSICS, 0, 500],
    [all(hurt(499), () => me.vo.checkPassive69(-9, MAGIC)), 0],
    [hurt(1200), 1],
    [hurt(499), 0],
  ],
  ['CritLanded', [CritSource.Card], [critical(cast(Me, SKILL, Normal)), 0], [cast(Me), 1]],
  ['CritLanded', [CritSource.Listed, SKILL], [critical(cast(Me, OTHER_SKILL)), 0], [cast(Me), 1]],
  ['CritOnVictim', [CritSource.PlainAttack], [critical(cast(Me)), 0], [cast(Me, SKILL, Normal), 1]],
  ['HeavyHitTaken', [4, 1, 2000], [cast(Foe, SKILL, Card, 1999), 0], [cast(Foe, SKILL, Card, 2000), 1]],
  ['HitsOnOneVictim', [2], [all(cast(Me), () => hit(me, monster(), 1)), 0], [() => hit(me, foe, 1), 1]],
  ['HurtWhileHolding', [PHYSICS, Selector.Category, 8, CATEGORY], [hurt(), 0], [all(mark(Me), hurt()), 1]],
  [
    'HitBurdened',
    [CATEGORY, 2, SKILL],
    [all(mark(Foe), cast(Me)), 0],
    [all(mark(Foe, OTHER_MARK), cast(Me), cast(Me, OTHER_SKILL)), 1],
  ],
  ['HitByRace', [3, 4], [cast(Foe), 1], [() => me.vo.checkPassive97(mate), 0]],
]

/**
 * Comes from `mate` and removes one effect of the category. The Cleansed row plays it first with
 * nothing to remove and expects 0: receiving the cleanse is not enough.
 */
const cleanse = () => me.addBuff(effect(EffectType.RandomCleanse, [CATEGORY, 1], { id: CLEANSE }), mate)

/**
 * Stacks with 3 fires for each mark that finds or makes at least 3 layers: two marks are silent,
 * then four more bring 3, 4, 5 and 5 again, as the row allows 5 layers, and all four count.
 * EffectApplied differs: a second mark on a foe who already holds it does not fire, whereas
 * CategoryReceived counts both.
 */
const effects: Case[] = [
  ['Stacks', [MARK, 3], [times(2, mark(Me)), 0], [times(4, mark(Me)), 4]],
  ['EffectApplied', [MARK], [mark(Me, MARK, Foe), 0], [times(2, mark(Foe, MARK, Me)), 1]],
  ['CategoryReceived', [CATEGORY], [times(2, mark(Me, MARK, Foe)), 2]],
  ['OwnEffectEnded', [MARK], [all(mark(Foe), unmark(Foe)), 0], [all(mark(Foe, MARK, Me), unmark(Foe)), 1]],
  ['CategoryApplied', [Recipient.EnemyFromOthers, CATEGORY], [mark(Mate, MARK, Me), 0], [mark(Foe, MARK, Me), 1]],
  ['CategoryApplied', [Recipient.Ally, CATEGORY], [mark(Mate, MARK, Me), 1], [mark(Foe, MARK, Me), 0]],
  ['EffectReceived', [Selector.Id, MARK, 5000], [mark(Me), 1], [all(() => chance(0.51), mark(Me)), 0]],
  ['StacksReceived', [Selector.Category, CATEGORY, 2], [mark(Me), 0], [mark(Me), 1]],
  ['SideAfflicts', [CATEGORY], [mark(Me, MARK, Mate), 0], [all(mark(Foe, MARK, Mate), mark(Foe, MARK, Me)), 2]],
  ['Cleansed', [CLEANSE], [cleanse, 0], [all(mark(Me), cleanse), 1]],
]

const FIELD = 1
/**
 * The field lies where `me` stands. It gets a copy of the rectangle, so the two do not share an
 * object.
 */
const enterField = () => SkillModel.addField(FIELD, { ...me.hitrect }, foe)
/**
 * Moves the faked clock without running a step of the fight. Rows whose kind is looked at during
 * steps therefore pair it with `wait`.
 */
const later = (ms: number) => () => vi.advanceTimersByTime(ms)
const placed = (check: 'checkPassive92' | 'checkPassive93' | 'checkPassive94') => () => me.vo[check]()
/**
 * Adds a third hero who repeats one trait of `mate`, or brings a foreign race. With symbol 2, for
 * instance, he matches `mate`, and SymbolsDiffer stops firing.
 */
const join = (racialType: number, occupation: number, symbol: number) => () =>
  hero({}, { row: { racialType, occupation, battleSymbol: [symbol] } })

/**
 * Unhurt with 2000 starts over at a hit: the 15 steps before it are lost, 18 after it are too few,
 * and 22 more make 40, enough for two firings. Company needs `startfight`, then 300 milliseconds:
 * 299 are silent and 1 more fires. DeathsNear takes the distance without its sign, so -100 lies
 * within 100 and 101 does not, and a death in the own camp does not count.
 */
const surroundings: Case[] = [
  ['Period', [3000], [wait(32), 0], [wait(1), 1], [wait(33), 1]],
  ['Period', [999], [wait(33), 0]],
  ['Unhurt', [2000], [all(wait(15), hurt(), wait(18)), 0], [wait(22), 2]],
  [
    'PeriodWithFewEffects',
    [2000, 1, CATEGORY],
    [all(mark(Me), wait(33)), 0],
    [all(unmark(Me), wait(11)), 1],
    [wait(11), 0],
  ],
  ['PeriodWithEffect', [0, Selector.Id, MARK, 1000], [all(mark(Me), wait(22), mark(Foe), wait(21)), 0], [wait(1), 1]],
  ['Field', [FIELD, 0, 2000], [wait(2), 0], [all(enterField, wait(6)), 1], [all(later(2000), wait(6)), 1]],
  ['Field', [FIELD, 1], [all(enterField, wait(2)), 0], [all(() => SkillModel.clearField(), wait(6)), 1]],
  [
    'Company',
    [200, 1, 2, 300],
    [all(wait(2), later(300)), 0],
    [all(() => Object.assign(me.vo, { startfight: true }), wait(2), later(299)), 0],
    [later(1), 1],
    [all(moveFoe(200), wait(2), later(300)), 0],
  ],
  ['EnemyNear', [0, 100], [() => me.vo.checkPassive61(), 0], [all(moveFoe(100), () => me.vo.checkPassive61()), 1]],
  ['EnemyNear', [1, 999], [() => me.vo.checkPassive61(), 0]],
  [
    'DeathsNear',
    [100, 2, 1],
    [
      all(
        () => me.vo.checkPassive70(CampEnums.SELFCAMP, 0),
        () => me.vo.checkPassive70(CampEnums.ENEMYCAMP, 101),
      ),
      0,
    ],
    [() => me.vo.checkPassive70(CampEnums.ENEMYCAMP, -100), 1],
  ],
  ['CaptainRace', [3, 1], [() => me.vo.checkPassive82(1), 0], [() => me.vo.checkPassive82(3), 1]],
  ['SymbolsDiffer', [], [placed('checkPassive92'), 1], [all(join(1, 3, 2), placed('checkPassive92')), 0]],
  ['OccupationsDiffer', [], [placed('checkPassive93'), 1], [all(join(1, 2, 3), placed('checkPassive93')), 0]],
  ['SameRace', [], [placed('checkPassive94'), 1], [all(join(4, 3, 3), placed('checkPassive94')), 0]],
]

describe.each(Object.entries({ clears, casts, hits, effects, surroundings }))('%s', (_, cases) => {
  test.each(cases)('%s %j', (kind, par, ...events) => {
    // Installed after `beforeEach` has made the fighters and before the first event, so that
    // nothing of the case escapes the counter.
    const fired = passive(me, K[kind], par)
    const firings = events.map(([event]) => {
      // The counter is never reset, so each event is measured by its difference.
      const before = fired()
      event()
      return fired() - before
    })
    // Compares the whole series at once, so a failure shows which event was off.
    expect(firings).toEqual(events.map(([, count]) => count))
  })
})

// The last column is how often the line reached the foe himself. The two category kinds expect 0:
// they do not pass him on.
test.each<[keyof typeof K, number[], Event, number]>([
  ['HitsTaken', [1], hurt(), 1],
  ['HitMarked', [MARK], cast(Me), 1],
  ['SkillHit', [SKILL], cast(Me), 1],
  ['TeammateHitsMarked', [MARK, 1], cast(Mate), 1],
  ['TeammateHitsCategory', [CATEGORY], cast(Mate), 0],
  ['CardHitPerEffect', [CATEGORY], cast(Me), 0],
])('whether %s hands the enemy on to its line', (kind, par, event, reached) => {
  const fired = passive(me, K[kind], par, TargetGroup.AllGiven)
  // The foe is marked in each row, because most of these kinds need a marked enemy to fire; the
  // others are not disturbed by it.
  all(mark(Foe), event)()
  expect(fired(foe)).toBe(reached)
})
