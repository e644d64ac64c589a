/*
 * Lists what a hero has at each star and what the next star costs. There are three ladders, one
 * for each number of stars a hero can begin with here: 1 to 6, 2 to 9 and 3 to 12. Progress is
 * measured by the steps climbed since the first star rather than by the star itself, so two heroes
 * with equal stars but different beginnings differ in strength. As in `RoleOrderUpDB`, the cost in
 * a row is for leaving it.
 */
import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A star of a hero, for heroes that begin with `InitialStar` stars. */
export interface RoleStarUpRow {
  /**
   * 100 × `InitialStar` + `currentStar`: a hero who began with 2 stars and now has 5 is at row
   * 205. There is no row below the first star, such as 201.
   */
  id: number
  /**
   * Chooses the ladder and stays the same through all its rows; it corresponds to the field of the
   * same name in `RoleDB`.
   */
  InitialStar: number
  /**
   * Means little without `InitialStar`: at 5 stars the factor is 13200 for a hero who began with
   * 1, 12400 for one who began with 2 and 11600 for one who began with 3.
   */
  currentStar: number
  /** Highest hero level at this star. */
  AdvanceLevel: number
  /** Fragments of the hero for the next star. */
  requirDebris: number
  /**
   * Paid on top of the fragments. It begins with the step from star 6 and is 10 × (star − 5) of
   * item 78, so 30 at star 8. The list is empty below star 6 and on the last row of a ladder,
   * hence the ladder that ends at star 6 never asks for it.
   */
  materialConsumption: Pair[]
  /** Levels of the card skill and of each passive skill. */
  skillLv: string[]
  /** Factor on a base value, in ten-thousandths: `hpPer` 10800 is 1.08 times the hit points. */
  attributeAddition: Attr[]
}

/**
 * Covers the extra items only. `requirDebris` is a bare number, since the fragment differs by hero
 * and is named by `debrisItemsID` in `RoleDB`.
 */
export const links: Links<RoleStarUpRow> = { materialConsumption: 'pairs' }

/**
 * With s steps climbed since the first star, the level limit is 30 + 10s, but at most 60; the
 * fragments are 10 × `InitialStar` × (s + 1); and all four factors are 10000 + 800s. Row 305 has s
 * = 2, which gives level 50, 90 fragments and 11600. The last row of each ladder, 106, 209 and
 * 312, breaks the fragment rule: its 0 means that no further star follows, not that the next one
 * is free. In `skillLv` the third skill reaches level 2 later than the other two, while all three
 * reach level 3 at the same star.
 */
export const rows: Rows<RoleStarUpRow> = {
  101: {
    id: 101, InitialStar: 1, currentStar: 1, AdvanceLevel: 30, requirDebris: 10, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '10000'], ['atkPer', '10000'], ['physicsDefPer', '10000'], ['magicDefPer', '10000']],
  },
  102: {
    id: 102, InitialStar: 1, currentStar: 2, AdvanceLevel: 40, requirDebris: 20, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '10800'], ['atkPer', '10800'], ['physicsDefPer', '10800'], ['magicDefPer', '10800']],
  },
  103: {
    id: 103, InitialStar: 1, currentStar: 3, AdvanceLevel: 50, requirDebris: 30, materialConsumption: [], skillLv: ['2', '2', '1'],
    attributeAddition: [['hpPer', '11600'], ['atkPer', '11600'], ['physicsDefPer', '11600'], ['magicDefPer', '11600']],
  },
  104: {
    id: 104, InitialStar: 1, currentStar: 4, AdvanceLevel: 60, requirDebris: 40, materialConsumption: [], skillLv: ['2', '2', '2'],
    attributeAddition: [['hpPer', '12400'], ['atkPer', '12400'], ['physicsDefPer', '12400'], ['magicDefPer', '12400']],
  },
  105: {
    id: 105, InitialStar: 1, currentStar: 5, AdvanceLevel: 60, requirDebris: 50, materialConsumption: [], skillLv: ['3', '3', '3'],
    attributeAddition: [['hpPer', '13200'], ['atkPer', '13200'], ['physicsDefPer', '13200'], ['magicDefPer', '13200']],
  },
  106: {
    id: 106, InitialStar: 1, currentStar: 6, AdvanceLevel: 60, requirDebris: 0, materialConsumption: [], skillLv: ['3', '3', '3'],
    attributeAddition: [['hpPer', '14000'], ['atkPer', '14000'], ['physicsDefPer', '14000'], ['magicDefPer', '14000']],
  },
  202: {
    id: 202, InitialStar: 2, currentStar: 2, AdvanceLevel: 30, requirDebris: 20, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '10000'], ['atkPer', '10000'], ['physicsDefPer', '10000'], ['magicDefPer', '10000']],
  },
  203: {
    id: 203, InitialStar: 2, currentStar: 3, AdvanceLevel: 40, requirDebris: 40, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '10800'], ['atkPer', '10800'], ['physicsDefPer', '10800'], ['magicDefPer', '10800']],
  },
  204: {
    id: 204, InitialStar: 2, currentStar: 4, AdvanceLevel: 50, requirDebris: 60, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '11600'], ['atkPer', '11600'], ['physicsDefPer', '11600'], ['magicDefPer', '11600']],
  },
  205: {
    id: 205, InitialStar: 2, currentStar: 5, AdvanceLevel: 60, requirDebris: 80, materialConsumption: [], skillLv: ['2', '2', '1'],
    attributeAddition: [['hpPer', '12400'], ['atkPer', '12400'], ['physicsDefPer', '12400'], ['magicDefPer', '12400']],
  },
  206: {
    id: 206, InitialStar: 2, currentStar: 6, AdvanceLevel: 60, requirDebris: 100, materialConsumption: [[78, '10']], skillLv: ['2', '2', '1'],
    attributeAddition: [['hpPer', '13200'], ['atkPer', '13200'], ['physicsDefPer', '13200'], ['magicDefPer', '13200']],
  },
  207: {
    id: 207, InitialStar: 2, currentStar: 7, AdvanceLevel: 60, requirDebris: 120, materialConsumption: [[78, '20']], skillLv: ['2', '2', '2'],
    attributeAddition: [['hpPer', '14000'], ['atkPer', '14000'], ['physicsDefPer', '14000'], ['magicDefPer', '14000']],
  },
  208: {
    id: 208, InitialStar: 2, currentStar: 8, AdvanceLevel: 60, requirDebris: 140, materialConsumption: [[78, '30']], skillLv: ['3', '3', '3'],
    attributeAddition: [['hpPer', '14800'], ['atkPer', '14800'], ['physicsDefPer', '14800'], ['magicDefPer', '14800']],
  },
  209: {
    id: 209, InitialStar: 2, currentStar: 9, AdvanceLevel: 60, requirDebris: 0, materialConsumption: [], skillLv: ['3', '3', '3'],
    attributeAddition: [['hpPer', '15600'], ['atkPer', '15600'], ['physicsDefPer', '15600'], ['magicDefPer', '15600']],
  },
  303: {
    id: 303, InitialStar: 3, currentStar: 3, AdvanceLevel: 30, requirDebris: 30, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '10000'], ['atkPer', '10000'], ['physicsDefPer', '10000'], ['magicDefPer', '10000']],
  },
  304: {
    id: 304, InitialStar: 3, currentStar: 4, AdvanceLevel: 40, requirDebris: 60, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '10800'], ['atkPer', '10800'], ['physicsDefPer', '10800'], ['magicDefPer', '10800']],
  },
  305: {
    id: 305, InitialStar: 3, currentStar: 5, AdvanceLevel: 50, requirDebris: 90, materialConsumption: [], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '11600'], ['atkPer', '11600'], ['physicsDefPer', '11600'], ['magicDefPer', '11600']],
  },
  306: {
    id: 306, InitialStar: 3, currentStar: 6, AdvanceLevel: 60, requirDebris: 120, materialConsumption: [[78, '10']], skillLv: ['1', '1', '1'],
    attributeAddition: [['hpPer', '12400'], ['atkPer', '12400'], ['physicsDefPer', '12400'], ['magicDefPer', '12400']],
  },
  307: {
    id: 307, InitialStar: 3, currentStar: 7, AdvanceLevel: 60, requirDebris: 150, materialConsumption: [[78, '20']], skillLv: ['2', '2', '1'],
    attributeAddition: [['hpPer', '13200'], ['atkPer', '13200'], ['physicsDefPer', '13200'], ['magicDefPer', '13200']],
  },
  308: {
    id: 308, InitialStar: 3, currentStar: 8, AdvanceLevel: 60, requirDebris: 180, materialConsumption: [[78, '30']], skillLv: ['2', '2', '1'],
    attributeAddition: [['hpPer', '14000'], ['atkPer', '14000'], ['physicsDefPer', '14000'], ['magicDefPer', '14000']],
  },
  309: {
    id: 309, InitialStar: 3, currentStar: 9, AdvanceLevel: 60, requirDebris: 210, materialConsumption: [[78, '40']], skillLv: ['2', '2', '2'],
    attributeAddition: [['hpPer', '14800'], ['atkPer', '14800'], ['physicsDefPer', '14800'], ['magicDefPer', '14800']],
  },
  310: {
    id: 310, InitialStar: 3, currentStar: 10, AdvanceLevel: 60, requirDebris: 240, materialConsumption: [[78, '50']], skillLv: ['3', '3', '3'],
    attributeAddition: [['hpPer', '15600'], ['atkPer', '15600'], ['physicsDefPer', '15600'], ['magicDefPer', '15600']],
  },
  311: {
    id: 311, InitialStar: 3, currentStar: 11, AdvanceLevel: 60, requirDebris: 270, materialConsumption: [[78, '60']], skillLv: ['3', '3', '3'],
    attributeAddition: [['hpPer', '16400'], ['atkPer', '16400'], ['physicsDefPer', '16400'], ['magicDefPer', '16400']],
  },
  312: {
    id: 312, InitialStar: 3, currentStar: 12, AdvanceLevel: 60, requirDebris: 0, materialConsumption: [], skillLv: ['3', '3', '3'],
    attributeAddition: [['hpPer', '17200'], ['atkPer', '17200'], ['physicsDefPer', '17200'], ['magicDefPer', '17200']],
  },
}
