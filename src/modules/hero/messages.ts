import type { ById, HeroRecord, HeroResult } from '#model/LoginSnapshot.ts'

/** `updateHeroList` has the hero who grew, after those who share his level. */
export interface GrowthReply {
  itemNumMap: ById<number>
  updateHeroList: HeroRecord[]
}

declare module '#types' {
  interface Messages {
    /** One more star. */
    10202: { ask: { heroId: number }; answer: { itemNumMap: ById<number>; hero: HeroRecord } }
    /** One more level. */
    10210: { ask: { heroId: number }; answer: GrowthReply }
    /** The breakthrough into the next order. */
    10211: { ask: { heroId: number }; answer: GrowthReply }
    /** Fragments become their hero. */
    10214: { ask: { heroId: number }; answer: { itemNumMap: ById<number>; addHeroResult: HeroResult } }
    /** The hero takes a free place among the main heroes. */
    10216: { ask: { heroId: number }; answer: { mainHeroList: number[] } }
    /** The hero takes the place of a main hero. */
    10217: { ask: { heroId: number; oldHeroId: number }; answer: object }
    /** All levels and breakthroughs up to a level. */
    10220: { ask: { heroId: number; targetLv: number }; answer: GrowthReply }
    /** Learns a secret skill, or raises it by a level. */
    11201: { ask: { id: number }; answer: { occupationSkills: { id: number; lv: number } } }
    /** Brings the achievements up to date. */
    11901: { ask: object; answer: object }
  }
}
