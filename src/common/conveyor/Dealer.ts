import { DBMgr } from '#managers/DBMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { LessonCards } from '#managers/lesson/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { int, num, sameId } from '#utils/num.ts'
import { pickOne } from '#utils/pickOne.ts'
import { CardType, lentSkills } from './cards.ts'

export interface LineUp {
  readonly battleList: readonly string[]
  readonly captainid: Num
}

/** What a new card shows. */
export interface CardFace {
  skill: number
  type: number
  tempId?: Num
}

const TICKETS = { captain: 50, other: 25, beginnerCaptain: 200 }
const LESSON_TICKETS = { captain: 4, other: 2 }
/** In a duel: the hero's own skill, and each of the two borrowed ones. */
const SKILL_TICKETS = { own: 50, borrowed: 25 }
/** The first checkpoint deals its cards in a fixed order; the second deals mostly the captain's. */
const SCRIPTED_CHECKPOINT = 101
const CAPTAIN_CHECKPOINT = 102

const repeat = (value: number, times: number) => Array<number>(Math.max(0, Math.ceil(times))).fill(value)
const draw = (tickets: readonly number[]) => pickOne(tickets) ?? 0

/** Decides whose card comes next. */
export class Dealer {
  readonly #team: LineUp
  /** The captain's card comes at the latest with this draw. */
  private readonly _base = int(DBMgr.setting('COMBAT_CAPTAINBLOCK'))
  private readonly _spicons = DBMgr.setting('CYCLE_CHUNKING').split('|')
  /** Places in the team, each as often as its weight says. */
  private _pros: number[] = []
  private _skillIds: number[] = []
  private _basecount = 0
  private _count = 0
  private _iconindex = 0

  constructor(team: LineUp) {
    this.#team = team
  }

  resetCounts(): void {
    this._count = 0
    this._basecount = 0
  }

  rewindScript(): void {
    this._iconindex = 0
  }

  makeTickets(): void {
    const weighted = FightGuideMgr.dealsCards(LessonCards.WEIGHTED, LessonCards.WEIGHTED_AND_ORDERED)
    this._pros = this.#team.battleList.flatMap((hero, place) =>
      repeat(place, weighted ? this.#lessonWeight(hero) : this.#weight(hero)),
    )
    const borrowed = lentSkills().flatMap(({ byRun: [first = 0] }) => repeat(first, SKILL_TICKETS.borrowed))
    this._skillIds = [...repeat(0, SKILL_TICKETS.own), ...borrowed]
  }

  #weight(hero: string): number {
    const { checkpoint, sphero, upPros } = SceneModel
    const captain = sameId(hero, this.#team.captainid)
    if (captain && checkpoint === CAPTAIN_CHECKPOINT) return TICKETS.beginnerCaptain
    if (sameId(hero, sphero?.id)) return Math.floor(TICKETS.captain * (1 + num(DBMgr.setting('TRY_HERO_BOX')) / 10_000))
    if (sameId(checkpoint, upPros[0]) && sameId(hero, upPros[1])) return num(upPros[2]) / 100
    if (!captain) return TICKETS.other
    const [first = 0, last = 0, bonus = 0] = DBMgr.blockUp
    return TICKETS.captain + (checkpoint >= first && checkpoint <= last ? bonus / 100 : 0)
  }

  #lessonWeight(hero: string): number {
    const { battleList, captainid } = this.#team
    const [favourite, share] = FightGuideMgr.first?.iconparams[0] ?? []
    const extra = sameId(hero, favourite) ? Math.ceil(((2 * battleList.length + 1) * num(share)) / 10_000) : 0
    return extra + (sameId(hero, captainid) ? LESSON_TICKETS.captain : LESSON_TICKETS.other)
  }

  /** The hero of the next card. The captain's count follows the drawn ticket, also where another hero is `wanted`. */
  nextHero(wanted: Num): string {
    const { battleList, captainid } = this.#team
    this._count++
    let hero: Num = battleList[draw(this._pros)] ?? 0
    if (sameId(hero, captainid) || ++this._basecount >= this._base) {
      // a captain who is not in the line-up has no cards
      if (battleList.includes(String(captainid))) hero = captainid
      this._basecount = 0
    }
    if (FightGuideMgr.dealsCards(LessonCards.ORDERED, LessonCards.WEIGHTED_AND_ORDERED)) {
      hero = FightGuideMgr.guideIcons[this._count - 1] ?? hero
    }
    if (int(wanted)) return String(wanted)
    if (SceneModel.checkpoint !== SCRIPTED_CHECKPOINT) return String(hero)
    const scripted = this._spicons[this._iconindex++ % this._spicons.length] ?? ''
    // the script knows the first heroes only: one who stays at home would get a card that casts nothing
    return battleList.includes(scripted) ? scripted : String(hero)
  }

  /** In a duel half of the cards are skills of the two heroes who wait. */
  borrow(own: CardFace, hero: string): CardFace {
    const lent = lentSkills()
    if (lent.length === 0) return own
    const skill = draw(this._skillIds)
    const lender = lent.findIndex(({ byRun }) => byRun[0] === skill)
    if (!skill || lender < 0) return { ...own, tempId: hero }
    return { skill, type: CardType.FIRST_BORROWED + lender, tempId: lent[lender]?.hero }
  }
}
