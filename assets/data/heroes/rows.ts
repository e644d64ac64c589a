/*
 * Turns hero descriptions into rows for the role, attribute, offset, atlas, item and artifact
 * tables. `ofHeroes` runs one builder over the whole `heroes` list and indexes the result by id. A
 * builder takes one hero and looks up the constants here by his quality, occupation, race or
 * symbol. Rows point at one another through ids computed from the hero's id, so the id functions
 * here and in `skills.ts` must be used on both sides of such a link.
 */
import type { AttritubeRow } from '#db/AttritubeDB.ts'
import type { AtlasRow } from '#db/atlasDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import type { RoleRow } from '#db/RoleDB.ts'
import type { RoleOffsetRow } from '#db/RoleOffsetDB.ts'
import type { WeaponRow } from '#db/WeaponDB.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Rows } from '#model/db.ts'
import { bodyOf } from '../body.ts'
import { byId } from '../byId.ts'
import { totemsOf } from '../heroTotems.ts'
import { ClearSymbol, fightsFromAfar, type Hero, numberOf, Occupation, Quality, Race } from './hero.ts'
import { heroes } from './index.ts'
import { attackId, cardIds, passiveIds, weaponSkillIds } from './skills.ts'

// The rows that every hero has in the tables.

/** The rows that all heroes have in one table, by their ids. */
export function ofHeroes<R extends { id: number }>(rowsOf: (hero: Hero) => R | R[]): Rows<R> {
  // `flatMap` lets a builder return one row or several; an empty array, as from `weaponRows` for a
  // hero without an artifact, adds nothing.
  return byId(heroes.flatMap(rowsOf))
}

/**
 * `strength` multiplies the base values of the build. `fragments` has to stay even, because
 * `roleRow` hands out half of it as `debrisReturnNum`: 10, 20 or 40. `lastStar` also sets the
 * number of atlas rows.
 */
const grades = {
  blue: { strength: 1, firstStar: 1, lastStar: 6, fragments: 20, atlas: 1 },
  purple: { strength: 1.12, firstStar: 2, lastStar: 9, fragments: 40, atlas: 2 },
  orange: { strength: 1.25, firstStar: 3, lastStar: 12, fragments: 80, atlas: 3 },
}

interface Build {
  /** Health, attack and the two defences of a blue hero, and how they compare with the average, in ten-thousandths. */
  readonly base: readonly number[]
  /**
   * Follows the order of `BASICS`, as `base` does, and is written to its table without the quality
   * factor.
   */
  readonly offsets: readonly number[]
  /** Of the first hero, and what each further one adds. */
  readonly range: readonly number[]
  /**
   * Spread into `bodyOf` after the hero's key, so width must come first.
   */
  readonly size: readonly [width: number, height: number]
}

/**
 * Healers step outwards from 430 while hunters and mages step inwards from 620 and 595. With a
 * step of 45 these three series never meet, since their remainders by 45 are 25, 35 and 10. Keep
 * that in mind when changing a start or a step.
 */
const builds: Readonly<Record<Hero['occupation'], Build>> = {
  warrior: { base: [1300, 130, 45, 35], offsets: [1500, 1000, 1000, -1000], range: [80, 20], size: [110, 176] },
  guard: { base: [1700, 95, 60, 55], offsets: [4000, -2500, 3500, 3000], range: [50, 3], size: [120, 176] },
  healer: { base: [1050, 110, 35, 40], offsets: [-500, -1000, 0, 1000], range: [430, 45], size: [90, 172] },
  hunter: { base: [950, 150, 30, 30], offsets: [-1500, 3000, -2000, -2000], range: [620, -45], size: [90, 172] },
  mage: { base: [980, 145, 28, 42], offsets: [-1200, 2600, -2600, 1500], range: [595, -45], size: [90, 172] },
}

/**
 * `roleRow` joins this text and the clear hint with `|`, so neither may contain that sign.
 */
const duties = {
  warrior: '近身作战，攻守兼备，适合紧随甲士冲杀。',
  guard: '生命与防御最高，站在最前面替队友承受伤害。',
  healer: '在后方治疗、增益队友，自身需要保护。',
  hunter: '从远处造成大量物理伤害，但经不起围攻。',
  mage: '以法术攻击或控制敌人，擅长对付成群的对手。',
}

const clearHints = {
  any: '任意：无论一次消除几张技能卡，都能触发被动技能。',
  triple: '三消：一次消除三张技能卡时，触发被动技能。',
  chase: '追击：紧接在队友的三消之后消除，触发被动技能。',
}

/**
 * The position of a key here picks its number in `base` and `offsets`; reordering one without the
 * others would swap the values silently.
 */
const BASICS = ['hp', 'atk', 'physicsDef', 'magicDef'] as const
const SPIRIT_FRUIT = 5001
/** Each level adds so many hundredths of the first value. */
const GROWTH = 9
const WEAPON_STARS = [0, 1, 2, 3, 4, 5, 6]

/**
 * The offsets keep the kinds of item apart in one table: hero 1020 has card 91020 and fragment
 * 31020.
 */
export const cardItem = ({ id }: Hero) => 90000 + id
export const fragmentItem = ({ id }: Hero) => 30000 + id
export const weaponItem = (hero: Hero) => 15000 + numberOf(hero)

/** Each hero of an occupation keeps a distance of his own, or two of them would stand in the same spot. */
function rangeOf(hero: Hero): number {
  const [first = 0, step = 0] = builds[hero.occupation].range
  // The place among heroes of the same occupation decides the distance: the third guard gets 50 +
  // 3 × 2 = 56. Inserting a hero earlier in `heroes` therefore shifts the later ones. `indexOf`
  // compares by identity, so a copy of a hero would count as -1.
  return first + step * heroes.filter(({ occupation }) => occupation === hero.occupation).indexOf(hero)
}

/** What his people give him to take home. */
const souvenirs = {
  god: ItemEnums.SHENQI_DEW,
  man: ItemEnums.DUANZAOBI,
  beast: SPIRIT_FRUIT,
  ghost: ItemEnums.JINGPO,
  demon: ItemEnums.DAOYUNJINGSHI,
} as const

export function roleRow(hero: Hero): RoleRow {
  const { id, key } = hero
  const { firstStar, lastStar, fragments } = grades[hero.quality]
  const range = rangeOf(hero)
  // A hero without an artifact gets an empty `weaponID` and 0 as `weaponStarItemsID`. Skill ids
  // come from the same functions that `skillsOf` uses, which keeps the role and its skills in
  // step.
  return {
    id,
    name: hero.title,
    alias: hero.name,
    objectType: CampEnums.PLAYER,
    quality: Quality[hero.quality],
    racialType: Race[hero.race],
    occupation: Occupation[hero.occupation],
    InitialStar: firstStar,
    maxStar: lastStar,
    battleSymbol: [ClearSymbol[hero.symbol]],
    heroSymbol: hero.tags,
    actorID: key,
    actorIDBig: key,
    icon: `Hero_${key}`,
    card: `HeroCard_${key}`,
    gacha: `HeroCard_${key}`,
    fragment: `Hero_${key}`,
    qavatar: `Hero_${key}`,
    drawing: key,
    voice: `${key}_show`,
    attritubeID: id,
    baseSkillLvGroupId: [attackId(hero)],
    activeSkillLvGroupId: cardIds(hero),
    passiveSkillLvGroupId: passiveIds(hero),
    professionbuff: [],
    spOccupation: [],
    weaponID: weaponRows(hero).map(row => row.id),
    weaponStarItemsID: hero.weapon ? weaponItem(hero) : 0,
    weaponLvUpID: 1000,
    weaponOrderUpID: 100,
    totemsId: totemsOf(hero),
    roleOrderUpID: 100 * Occupation[hero.occupation],
    debrisItemsID: fragmentItem(hero),
    adventureRewards: souvenirs[hero.race],
    debrisReturnNum: fragments / 2,
    synthesisNum: fragments,
    range,
    distance: range + 120,
    ...bodyOf(key, ...builds[hero.occupation].size),
    roleScale: [6000, 10000, 10000, 10000],
    AtkDormantDuration: fightsFromAfar(hero) ? 1200 : 900,
    AIWaiTime: [300, 900],
    knockbackRevise: hero.occupation === 'guard' ? 6000 : 10000,
    Electricshock: 10000,
    deviation: [0, -40],
    proportion: 10000,
    monsterCharacteristic: [duties[hero.occupation], clearHints[hero.symbol]].join('|'),
  }
}

/** Whom a race restrains, and how much more damage it deals to them, in ten-thousandths. Texts 1548 and 1549 tell it. */
const restraints = {
  man: [Race.beast, 1500],
  beast: [Race.ghost, 1500],
  ghost: [Race.man, 1500],
  god: [Race.demon, 1000],
  demon: [Race.god, 1000],
} as const

export function attributeRow({ id, quality, occupation, race }: Hero): AttritubeRow {
  const row: AttritubeRow = {
    id,
    damageReliefCoefficient: 400,
    damageReliefCoefficient_grow: 400 * GROWTH,
    atkSpeed: 10000,
    moveSpeed: 260,
    hit: 9500,
    dodge: 300,
    crit: 600,
    resCrit: 200,
    critValuePer: 5000,
    block: 300,
  }
  const [restrained, bonus] = restraints[race]
  // The numeric value of the restrained race completes the column name, so each hero fills one
  // such column: a god gets 1000, or 10%, against demons.
  row[`damagePer_Racial${restrained}`] = bonus
  for (const [index, key] of BASICS.entries()) {
    // An orange guard starts with 1700 × 1.25 = 2125 health and 95 × 1.25 = 118.75, rounded to
    // 119, attack. Growth is taken from the rounded value, which keeps it whole: 119 × 9 = 1071.
    const value = Math.round((builds[occupation].base[index] ?? 0) * grades[quality].strength)
    row[key] = value
    row[`${key}_grow`] = value * GROWTH
  }
  return row
}

export function offsetRow({ id, occupation }: Hero): RoleOffsetRow {
  return { id, ...Object.fromEntries(BASICS.map((key, index) => [key, builds[occupation].offsets[index]])) }
}

/** His page of the atlas has a level for each of his stars. */
export function atlasRows({ id, quality }: Hero): AtlasRow[] {
  const { lastStar, atlas } = grades[quality]
  return Array.from({ length: lastStar }, (_, below) => {
    const atlasLv = below + 1
    const atlasAddition: AtlasRow['atlasAddition'] = [
      ['atk', `${atlasLv * atlas}`],
      ['hp', `${10 * atlasLv * atlas}`],
    ]
    const picture = { proportion: 5800, direction: true, deviation: [0, 6] }
    // The star is appended as text: hero 1014 has 10141 for star 1 and 101412 for star 12. With
    // four-digit hero ids these cannot clash.
    return { id: Number(`${id}${atlasLv}`), heroId: id, atlasLv, atlasAddition, ...picture }
  })
}

/** His card, his fragment and his artifact. */
export function itemRows(hero: Hero): ItemsRow[] {
  const { id, key, name, title, weapon } = hero
  const quality = Quality[hero.quality]
  // Spread first into each item, so that later fields override it. The items of a hero share the
  // same `param` array.
  const common = { quality, bagType: 1, icon: `Hero_${key}`, param: [id], effectPlay: '', quickUse: 0, ItemGetWay: [] }
  const card = {
    ...common,
    id: cardItem(hero),
    name,
    type: 9,
    type2text: '英雄',
    desc: `${title}。获得后可编入队伍。`,
    effectPlay: hero.quality === 'orange' ? 'card' : '',
  }
  const fragment = {
    ...common,
    id: fragmentItem(hero),
    name: `${name}碎片`,
    type: 3,
    type2text: '英雄碎片',
    desc: `集齐${grades[hero.quality].fragments}片可召唤${name}，也用于升星。`,
    ItemGetWay: [24, 3, 27],
  }
  if (!weapon) return [card, fragment]
  const artifact = { id: weaponItem(hero), name: weapon.name, type: 14, type2text: '神兵', desc: weapon.story }
  return [card, fragment, { ...common, ...artifact, bagType: 8, ItemGetWay: [14, 28], icon: `weapon_${key}` }]
}

/**
 * Caps `refitAttributeRows`: stars 0 to 6 give 0, 0, 1, 1, 2, 2 and 2, where the last would
 * otherwise be 3.
 */
const RECAST_LINES = 2

/** The stars of his artifact. The first, third and fifth each add a skill. */
export function weaponRows(hero: Hero): WeaponRow[] {
  const { id, key, weapon } = hero
  if (!weapon) return []
  // Each row carries the price of the next star, so the last one asks for nothing. Going from 0 to
  // 6 costs 1 + 1 + 2 + 2 + 3 + 3 = 12 artifact items and 210,000 coins. Star 0 has the skill list
  // `[0]`. `limitRoleStar` climbs from 4 to 10, past the last star of blue and purple heroes.
  return WEAPON_STARS.map(star => ({
    id: id * 10 + star,
    name: weapon.name,
    icon: `weapon_${key}`,
    itemIconId: weaponItem(hero),
    star,
    Addition: 10000 + 1500 * star,
    SkillID: star ? weaponSkillIds(hero).slice(0, Math.ceil(star / 2)) : [0],
    refitAttributeRows: Math.min(Math.floor(star / 2), RECAST_LINES),
    limitRoleStar: 4 + star,
    limitLevel: 4 * star,
    requireStarItemsID:
      star === WEAPON_STARS.at(-1)
        ? []
        : [
            [weaponItem(hero), `${Math.ceil((star + 1) / 2)}`],
            [ItemEnums.COIN, `${10_000 * (star + 1)}`],
          ],
  }))
}
