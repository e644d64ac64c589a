/*
 * Lists the active treasures and turns each entry into rows: the treasure, its two items and its
 * skill. The converters take ids from the same small functions, so the rows point at each other
 * without an id being written twice. An entry's quality sets its fragments and its power, while
 * its `does` states the effects and how they grow with the stars.
 */
import type { ActiveGubaoRow } from '#db/ActiveGubaoDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import { SkillType } from '#scene/kinds.ts'
import { Do, Look, on, To } from './skills/kit.ts'
import type { Line, Skill, Visual } from './skills/skill.ts'

// The treasures that a team fires as its ultimate, with their rows, their items and their skills.

export const ACTIVE_STARS = Array.from({ length: 12 }, (_, n) => n + 1)

/** Kind of the tag, which gives its colour, and its text. */
const tags = {
  damage: [2, 3851],
  healing: [1, 3852],
  support: [1, 3853],
  control: [3, 3854],
  weakening: [3, 3855],
} as const

/** By quality: the fragments that wake one, and the power of its skill at the first star. */
const grades = { 4: { fragments: 40, power: 150 }, 5: { fragments: 50, power: 200 }, 6: { fragments: 80, power: 260 } }

interface ActiveTreasure {
  /**
   * Must be unique: the ids of the card, the fragment and the skill are all worked out from it, so
   * changing it moves them too.
   */
  id: number
  key: string
  name: string
  /**
   * A new quality needs its fragments and its power in `grades` before an entry can use it.
   */
  quality: keyof typeof grades
  story: string
  tags: (keyof typeof tags)[]
  skill: string
  look: Visual
  /** `rising` gives a value that begins at `first` and grows by `step` with every star. */
  does(rising: (first: number, step: number) => number): Line[]
}

export const activeTreasures: readonly ActiveTreasure[] = [
  {
    id: 1,
    key: 'fantianyin',
    name: '番天印',
    quality: 4,
    story: '半截不周山炼成的大印，落下时地动山摇。',
    tags: ['damage', 'control'],
    skill: '翻天覆地',
    look: Look.seal('earth'),
    // What stands outside `rising`, like the 1.5 of this stun, is the same at every star.
    does: rising => [on(To.enemies, Do.smite(rising(80, 12)), Do.stun(1.5))],
  },
  {
    id: 2,
    key: 'dinghaizhu',
    name: '定海珠',
    quality: 4,
    story: '二十四颗宝珠，能镇四海风浪。',
    tags: ['healing'],
    skill: '海晏河清',
    look: Look.seal('water'),
    does: rising => [on(To.allies, Do.teamHeal(rising(70, 10)), Do.cleanse(2))],
  },
  {
    id: 3,
    key: 'kunlunjing',
    name: '昆仑镜',
    quality: 5,
    story: '西王母的宝镜，照得见过去未来。',
    tags: ['damage', 'weakening'],
    skill: '镜照万古',
    look: Look.seal('ice'),
    does: rising => [on(To.enemies, Do.smite(rising(105, 15)), Do.slow(30, 5))],
  },
  {
    id: 4,
    key: 'feilianshan',
    name: '飞廉扇',
    quality: 4,
    story: '风伯的羽扇，一挥之下飞沙走石。',
    tags: ['damage', 'control'],
    skill: '大风起兮',
    look: Look.seal('wind'),
    does: rising => [on(To.enemies, Do.smite(rising(90, 12)), Do.blowAway)],
  },
  {
    id: 5,
    key: 'zaohuading',
    name: '造化鼎',
    quality: 5,
    story: '炼过百草的古鼎，至今仍有药香。',
    tags: ['healing', 'support'],
    skill: '生生不息',
    look: Look.seal('wood'),
    does: rising => [on(To.allies, Do.teamHeal(rising(60, 8)), Do.raise('atk', rising(15, 2), 8))],
  },
  {
    id: 6,
    key: 'zhaoyaofan',
    name: '招妖幡',
    quality: 5,
    story: '幡影一动，天下群妖俯首听命。',
    tags: ['weakening', 'control'],
    skill: '万妖俯首',
    look: Look.seal('shadow'),
    does: rising => [on(To.enemies, Do.smite(rising(60, 8)), Do.lower('atk', rising(15, 2), 8), Do.silence(3))],
  },
  {
    id: 7,
    key: 'donghuangzhong',
    name: '东皇钟',
    quality: 6,
    story: '钟声一响，天地为之一静。',
    tags: ['support', 'control'],
    skill: '钟镇鸿蒙',
    look: Look.seal('light'),
    // Two lines, since the stun goes to the enemies and the raise to the allies, and each `on` has
    // one target.
    does: rising => [on(To.enemies, Do.stun(2.5)), on(To.allies, Do.raise('redPer', rising(20, 2), 8))],
  },
  {
    id: 8,
    key: 'xuanyuanjian',
    name: '轩辕剑',
    quality: 6,
    story: '众神采首山之铜所铸，一面刻日月，一面刻山川。',
    tags: ['damage'],
    skill: '一剑定乾坤',
    look: Look.seal('thunder'),
    does: rising => [on(To.enemies, Do.smite(rising(160, 22)), Do.dispel(2))],
  },
]

const cardOf = ({ id }: ActiveTreasure) => 23000 + id
export const fragmentOf = ({ id }: ActiveTreasure) => 33000 + id
/**
 * Leaves a hundred ids to each treasure: 1 gives 61101, 2 gives 61201.
 */
const skillOf = ({ id }: ActiveTreasure) => 61001 + 100 * id

/** The best ones come first. */
export function activeTreasureRow(treasure: ActiveTreasure): ActiveGubaoRow {
  const { id, key, name, quality } = treasure
  const { fragments } = grades[quality]
  // `sort` puts quality 6 at 7 and 8, quality 5 from 13 on and quality 4 from 21 on. The groups
  // stay apart only while ids go no higher than 10. Each tag is copied into a new array, because
  // `as const` makes the originals readonly.
  return {
    id,
    name,
    quality,
    icon: `Gubao_${key}`,
    img: key,
    skill: skillOf(treasure),
    sort: 10 * (6 - quality) + id,
    debrisId: fragmentOf(treasure),
    debrisReturnNum: fragments / 2,
    synthesisNum: fragments,
    typeIcon: treasure.tags.map(tag => [...tags[tag]]),
  }
}

/** Its card and its fragment. */
export function activeTreasureItems(treasure: ActiveTreasure): ItemsRow[] {
  const { id, key, name, quality, story } = treasure
  const common = {
    quality,
    bagType: 1,
    icon: `Gubao_${key}`,
    param: [id],
    effectPlay: '',
    quickUse: 0,
    ItemGetWay: [21, 12],
  }
  // Only the fragment says this; the card tells the story. The number comes from `grades`, as
  // `synthesisNum` does, so text and cost agree.
  const desc = `集齐${grades[quality].fragments}片可唤醒${name}，也用于炼化升星。`
  return [
    { ...common, id: cardOf(treasure), name, type: 31, type2text: '神器', desc: story },
    { ...common, id: fragmentOf(treasure), name: `${name}碎片`, type: 30, type2text: '神器碎片', desc, jump: 50 },
  ]
}

/** It has one level for each star. */
export function activeTreasureSkill(treasure: ActiveTreasure): Skill {
  const { key, quality, skill, look, does } = treasure
  // The factor (star + 1) / 2 is 1 at the first star and 6.5 at the twelfth, so quality 4 goes
  // from 150 to 975.
  return {
    id: skillOf(treasure),
    type: SkillType.Treasure,
    name: skill,
    icon: `gubao_${key}`,
    cooldown: 5,
    look,
    power: ACTIVE_STARS.map(star => (grades[quality].power * (star + 1)) / 2),
    // Here `rising` gets its meaning: it works out one value for each star and hands them to `lv`
    // as separate arguments. `rising(80, 12)` becomes 80, 92 and so on up to 212. Both this and
    // `power` run over `ACTIVE_STARS`, so they have equally many levels.
    does: lv => does((first, step) => lv(...ACTIVE_STARS.map(star => first + step * (star - 1)))),
  }
}
