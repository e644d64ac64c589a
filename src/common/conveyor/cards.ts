import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import type { SkillIcon } from '../SkillIcon.ts'

declare module '#types' {
  interface Events {
    /** A run of cards has left the strip, and its hero casts. */
    SKILLCLEAR: [clear: SkillClearInfo]
    /** A guide looks for cards to point at: a `CardQuery`, of one hero or of any. */
    GETSKILLICON: [kind: number, hero?: Num, extra?: unknown]
    /** The cards that it looked for, and the talent card. */
    SKILLLINKED: [card: SkillIcon, second?: SkillIcon, third?: SkillIcon, extra?: unknown]
    SPSKILLLINK: [card: SkillIcon, extra?: unknown]
    /** The prologue's cards have come to rest. */
    PREFACESKILLICON: []
  }
}

/** What a card needs to know of its hero's record. */
export interface CardHero {
  starLv: number
}

/** A run of one to three cards that was cleared. */
export interface SkillClearInfo {
  /** Absent on talent cards. */
  herodata?: CardHero
  type: number
  skillid: number
  /** How many cards. */
  num: number
  roleid: number
  /** Length and hero of the clear before; 0 for the first one. */
  pnum: number
  pid: number
  camp: number
  /** In a duel, the hero in whose name the skill is cast. */
  tempId?: Num
}

/** Distance of two slots. */
export const CARD_PITCH = 122
export const MAX_RUN = 3

/** Types 1 to 3 are the cards of the heroes by their place in the team. */
export const CardType = {
  LAST_HERO: 3,
  /** The two skills that a hero borrows in a duel. */
  FIRST_BORROWED: 8,
  LAST_BORROWED: 9,
  /** Each talent card has a type of its own from here on, so that it never joins a run. */
  TALENT: 99,
} as const

/** Which runs a hero likes. */
export const ClearType = { ANY: 1, TRIPLE: 2, CHASE: 3 } as const

export const isHeroCard = (type: number): boolean => type <= CardType.LAST_HERO
export const isTalentCard = (type: number): boolean => type > CardType.LAST_BORROWED
export const isBorrowedCard = (type: number): boolean => !isHeroCard(type) && !isTalentCard(type)

/** 1 green, 2 blue, 3 yellow. A talent card has the colour of its hero. */
export const colorOfCard = (type: number): number => (isHeroCard(type) ? type : (type % 3) + 1)

/** Whether the card's skill is cast in the name of another hero. */
export const isBorrowed = ({ tempId, roleid }: SkillIcon): boolean => tempId !== undefined && !sameId(tempId, roleid)

export const lentSkills = () => SceneModel.mode.duel?.lentSkills() ?? []

/** The skill that a run of so many cards casts. */
export function skillOfRun(card: SkillIcon, length: number): number {
  const { skillid, type, roleid, herodata } = card
  if (isBorrowed(card)) {
    return lentSkills().find(({ byRun: [first] }) => first === skillid)?.byRun[length - 1] ?? skillid
  }
  const hero = DBMgr.data.RoleDB[roleid]
  return hero ? SceneModel.realskillid(type, skillid, length, herodata, hero) : skillid
}
