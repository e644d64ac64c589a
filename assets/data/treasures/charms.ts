/*
 * Makes the skill columns of treasures, with values and texts from the same arguments so that they
 * cannot drift apart. `always` and `each` return a `Charm`, a function that works out the columns
 * for a given star through `raise`. `extraDraws`, `dailyGift` and `moreReward` return finished
 * columns through `perk`, since a perk has no stars.
 */
import type { GubaoSkillRow } from '#db/GubaoSkillDB.ts'
import { rows as texts } from '#db/langDB.ts'
import { Goal } from '#enums/Goal.ts'
import { TreasureSkillType } from '#enums/TreasureKind.ts'

import { Occupation, Race } from '../heroes/hero.ts'

// What the skills of ancient and special treasures are written in. Their texts are put together from their values.

type Columns = Omit<GubaoSkillRow, 'id'>

/** The skill of an ancient treasure at each star. */
export type Charm = (star: number) => Columns
/** What a special treasure does. */
export type Perk = Columns

interface Whom {
  words: string
  skillParameter: number[]
}

const everybody: Whom = { words: '全体英雄', skillParameter: [] }
/**
 * The first number tells what the id after it belongs to: 1 for an occupation, 2 for a race.
 */
const occupation = (id: number, name: string): Whom => ({ words: `${name}英雄`, skillParameter: [1, id] })
const race = (id: number, name: string): Whom => ({ words: `${name}英雄`, skillParameter: [2, id] })

export const For = {
  warriors: occupation(Occupation.warrior, '力士'),
  guards: occupation(Occupation.guard, '甲士'),
  healers: occupation(Occupation.healer, '药师'),
  hunters: occupation(Occupation.hunter, '猎手'),
  mages: occupation(Occupation.mage, '术士'),
  gods: race(Race.god, '神族'),
  men: race(Race.man, '人族'),
  beasts: race(Race.beast, '妖族'),
  demons: race(Race.demon, '魔族'),
}

/**
 * `each` puts its count in place of the "#", which must occur just once, as only the first is
 * replaced.
 */
const deeds = {
  treasures: [Goal.TREASURES, '每拥有#件古宝'],
  heroes: [Goal.HEROES, '每拥有#名英雄'],
  levels: [Goal.LEVEL, '玩家等级每达到#级'],
  fights: [Goal.MAIN_LINE_FIGHT, '每挑战主线关卡#次'],
  draws: [Goal.TREASURE_DRAW, '每寻宝#次'],
  summons: [Goal.SUMMON, '每求仙#次'],
  dispatches: [Goal.DISPATCH, '每派遣#次'],
  purchases: [Goal.SHOP_PURCHASE, '每在坊市购买#次'],
} as const

/** All other attributes are shares, in hundredths of a percent. */
const PLAIN = ['hp', 'atk', 'physicsDef', 'magicDef']
/** Each star adds this share of the first value. */
const STAR_GROWTH = 0.5
const NO_CONDITION = { conditionType: 0, conditionParameter: [], effectFrequency: 1 }

/**
 * Both texts share their beginning; `describe2` adds a green "{0}", which is left here for a value
 * to be filled in. `key` needs a row in `langDB`, or the text would read "undefined".
 */
function raise(name: string, key: string, first: number, star: number, whom: Whom, before = '', after = '') {
  // Rounding up lets even a first value of 1 grow: 1, 2, 3. A first value of 25 gains 13 with each
  // star: 25, 38, 51.
  const value = first + (star - 1) * Math.ceil(first * STAR_GROWTH)
  // For a share, 150 is shown as 1.5%, and 225 at the second star as 2.25%.
  const amount = PLAIN.includes(key) ? value : `${value / 100}%`
  const opening = `【${name}】${before}${whom.words}的${texts[key]?.content}提高${amount}`
  return {
    name,
    describe: `${opening}${after}。`,
    describe2: `${opening}<color=#159300>（+{0}）</color>${after}。`,
    attributeParameter: [[key, `${value}`]],
    skillType: whom === everybody ? TreasureSkillType.FOR_ALL : TreasureSkillType.LIMITED,
    skillParameter: whom.skillParameter,
  } satisfies Partial<Columns>
}

export function always(name: string, key: string, value: number, whom = everybody): Charm {
  return star => ({ ...NO_CONDITION, ...raise(name, key, value, star, whom) })
}

/** Counts once for each `count` of a deed, `limit` times at most. */
export function each(
  name: string,
  count: number,
  deed: keyof typeof deeds,
  limit: number,
  key: string,
  value: number,
): Charm {
  // For 2 treasures, a limit of 10 and `hpPer` 20, the first star gives 0.2% for every 2 owned and
  // stops at 2% with 20.
  const [conditionType, words] = deeds[deed]
  const condition = { conditionType, conditionParameter: [count], effectFrequency: limit }
  const [before, after] = [`${words.replace('#', `${count}`)}，`, `，最多生效${limit}次`]
  return star => ({ ...condition, ...raise(name, key, value, star, everybody, before, after) })
}

/**
 * Adds the full stop itself, so `words` come without one. What `skillParameter` holds depends on
 * `skillType`; the three functions below each fill it in their own order.
 */
function perk(name: string, words: string, skillType: number, skillParameter: number[]): Perk {
  const describe = `【${name}】${words}。`
  return { ...NO_CONDITION, name, describe, describe2: '', attributeParameter: [], skillType, skillParameter }
}

export const extraDraws = (name: string, count: number) =>
  perk(name, `每日免费寻宝次数增加${count}次`, TreasureSkillType.EXTRA_DRAWS, [count])

export const dailyGift = (name: string, item: number, count: number, itemName: string) =>
  perk(name, `每日通过邮件送来${itemName}×${count}`, TreasureSkillType.DAILY_GIFT, [item, count])

/**
 * The text shows `percent` as it is, while the row holds hundredths of a percent: 10 becomes 1000.
 */
export const moreReward = (name: string, from: string, play: number, item: number, itemName: string, percent: number) =>
  perk(name, `${from}获得的${itemName}增加${percent}%`, TreasureSkillType.REWARD_BONUS, [play, item, 100 * percent])
