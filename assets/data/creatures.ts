import type { PointAttribute } from '#managers/att/weights.ts'
import { baize, bifang, type CreatureSkills, chenghuang, dangkang, qiulong, zouwu } from './skills/creatures.ts'

/** A kind of creature, from which the rows of all creature tables are made. */
export interface Creature {
  group: number
  name: string
  /** Its figure in assets/role. */
  figure: string
  skills: CreatureSkills
  /** The attributes in which it is better than the others. */
  strengths: PointAttribute[]
  /** The name of the item that stands in for it at a star-up. */
  core: string
  /** The two items besides its core that it draws to its home's ore points. */
  ores: [number, number]
}

export const FOOD = 5001
export const SPRING_WATER = 5003
export const EGG = 5100
const [COIN, GOLD, PILLS] = [3, 4, 40001]

export const creatures: readonly Creature[] = [
  {
    group: 1,
    name: '白泽',
    figure: 'baize',
    skills: baize,
    strengths: ['magicDef'],
    core: '白泽之角',
    ores: [FOOD, COIN],
  },
  {
    group: 2,
    name: '毕方',
    figure: 'bifang',
    skills: bifang,
    strengths: ['atk', 'magicDefPen'],
    core: '毕方之羽',
    ores: [SPRING_WATER, PILLS],
  },
  {
    group: 3,
    name: '乘黄',
    figure: 'chenghuang',
    skills: chenghuang,
    strengths: ['atk'],
    core: '乘黄金铃',
    ores: [FOOD, GOLD],
  },
  {
    group: 4,
    name: '当康',
    figure: 'dangkang',
    skills: dangkang,
    strengths: ['hp', 'physicsDef'],
    core: '当康瑞草',
    ores: [FOOD, SPRING_WATER],
  },
  {
    group: 5,
    name: '虬龙',
    figure: 'qiulong',
    skills: qiulong,
    strengths: ['physicsDefPen', 'magicDefPen'],
    core: '虬龙之珠',
    ores: [SPRING_WATER, COIN],
  },
  {
    group: 6,
    name: '驺吾',
    figure: 'zouwu',
    skills: zouwu,
    strengths: ['hp', 'physicsDefPen'],
    core: '驺吾彩晶',
    ores: [FOOD, EGG],
  },
]

/** What an ore of level 1 yields, where that is more than one. */
export const ORE_YIELDS: Readonly<Record<number, number>> = {
  [FOOD]: 20,
  [SPRING_WATER]: 2,
  [COIN]: 2000,
  [GOLD]: 10,
  [PILLS]: 1500,
}

export const QUALITIES = [1, 2, 3, 4, 5, 6]

export const coreItem = ({ group }: Creature): number => 5000 + 10 * group
export const releaseDrop = ({ group }: Creature, quality: number): number => 8000 + 10 * group + quality

/** The six attributes in the proportions in which creatures have them. */
export const ATTRIBUTE_UNITS: Readonly<Record<PointAttribute, number>> = {
  hp: 60,
  atk: 6,
  physicsDef: 2,
  magicDef: 2,
  physicsDefPen: 1,
  magicDefPen: 1,
}

/** So many units of each attribute, as the tables list them. */
export const attributeBonus = (units: number) =>
  Object.entries(ATTRIBUTE_UNITS).map(([key, value]): [string, string] => [key, `${value * units}`])

/** Food, spring water and cores for a released creature, by its quality. */
const RELEASE_GAINS = [
  [10, 0, 0],
  [20, 1, 0],
  [30, 2, 2],
  [50, 3, 5],
  [80, 5, 15],
  [150, 10, 30],
]

export const releaseDrops = creatures.flatMap(creature =>
  RELEASE_GAINS.map((counts, index) => ({
    id: releaseDrop(creature, index + 1),
    droptype: 5,
    itemid: [FOOD, SPRING_WATER, coreItem(creature)].flatMap((item, k) => (counts[k] ? [[item, counts[k]]] : [])),
  })),
)

export const coreItems = creatures.map(creature => ({
  id: coreItem(creature),
  name: creature.core,
  type: 2,
  quality: 4,
  bagType: 9,
  icon: `Item_${coreItem(creature)}`,
  type2text: '材料',
  desc: `${creature.name}升星时，可代替作为材料的灵兽。`,
  param: [],
  effectPlay: '',
  quickUse: 0,
  ItemGetWay: [70, 71],
}))
