/*
 * Defines six totems and turns them into table rows: totemRow makes the one row of a totem,
 * holeRows the eight rows of its holes. A hole's position in `stars` decides its id, its cost, its
 * effect and the holes that must come before it, so the order of the names carries meaning.
 * totemsOf picks three totems for a hero by his occupation.
 */
import type { TotemsRow } from '#db/TotemsDB.ts'
import type { TotemsUpRow } from '#db/TotemsUpDB.ts'
import type { Hero } from './heroes/hero.ts'

// The heroes' totems: constellations of eight holes. Three small ones lead to a big one, and so once more.

const [STARDUST, TOTEM_STONE] = [101, 7]
/**
 * The last place of a branch is its big hole, so indexes 3 and 7 are big. The conditions of a big
 * hole are written out as the three ids before it and don't follow this number.
 */
const HOLES_PER_BRANCH = 4

interface Totem {
  id: number
  key: string
  name: string
  /** `type2`; a totem without one belongs to an occupation. */
  kind?: number
  /** What each small hole gives: key, value, and its words. */
  small: [key: string, value: number, words: string]
  /** What the two big holes do. */
  big: [first: string, second: string]
  /** The names of the holes, and their places as "x,y". */
  stars: string
  places: string
}

export const totems: readonly Totem[] = [
  {
    id: 1,
    key: 'suanni',
    name: '狻猊',
    small: ['physicsDefPen', 12, '物防穿透'],
    big: ['普通攻击附带5%的溅射伤害', '普通攻击附带12%的溅射伤害'],
    stars: '爪 尾 脊 威 鬃 目 齿 吼',
    places: '-150,-90 -160,30 -80,110 -60,-10 10,-130 120,-120 160,-10 60,70',
  },
  {
    id: 2,
    key: 'qinglong',
    name: '青龙',
    kind: 2,
    small: ['atk', 20, '攻击'],
    big: ['三消技能的伤害提高4%', '三消技能的伤害提高10%'],
    stars: '箕 尾 房 心 氐 亢 角 龙珠',
    places: '-165,-30 -110,-130 0,-150 -50,-50 -60,120 50,160 160,10 70,50',
  },
  {
    id: 3,
    key: 'baihu',
    name: '白虎',
    kind: 4,
    small: ['physicsDefPen', 10, '物防穿透'],
    big: ['暴击伤害提高6%', '暴击伤害提高15%'],
    stars: '奎 娄 胃 昴 毕 觜 参 虎魄',
    places: '-160,60 -70,140 40,150 -40,50 -100,-110 20,-160 160,-20 50,-50',
  },
  {
    id: 4,
    key: 'zhuque',
    name: '朱雀',
    kind: 2,
    small: ['magicDefPen', 10, '法防穿透'],
    big: ['法术伤害提高3%', '法术伤害提高8%'],
    stars: '井 鬼 柳 星 张 翼 轸 凤羽',
    places: '-110,-120 0,-165 110,-120 0,-55 -155,60 155,60 0,165 0,60',
  },
  {
    id: 5,
    key: 'xuanwu',
    name: '玄武',
    kind: 1,
    small: ['hp', 200, '生命'],
    big: ['受到的治疗提高5%', '受到的治疗提高12%'],
    stars: '斗 牛 女 虚 危 室 壁 灵甲',
    places: '-100,120 -170,0 -100,-120 -60,0 100,120 170,0 100,-120 60,0',
  },
  {
    id: 6,
    key: 'qilin',
    name: '麒麟',
    kind: 3,
    small: ['physicsDef', 10, '物理防御'],
    big: ['受到的伤害降低2%', '受到的伤害降低5%'],
    stars: '蹄 尾 鳞 仁 须 目 角 祥瑞',
    places: '130,-100 20,-165 -90,-130 20,-50 -160,20 -90,140 70,140 -40,50',
  },
]

/**
 * The numbers are ids from `totems`, so renumbering a totem means changing them here too.
 */
const byOccupation = { warrior: [1, 3, 5], guard: [6, 5, 2], healer: [4, 5, 6], hunter: [3, 2, 5], mage: [4, 2, 5] }

/**
 * Hands out the shared list itself, not a copy: a caller that sorts or changes it does so for all
 * heroes of that occupation.
 */
export const totemsOf = ({ occupation }: Hero): number[] => byOccupation[occupation]

/**
 * Without a kind, type1 is 1 and type2 is 0. The text '-150,-90 -160,30' would become [[-150,
 * -90], [-160, 30]].
 */
export function totemRow({ id, key, name, kind, places }: Totem): TotemsRow {
  const totemsCoordinate = places.split(' ').map(place => place.split(',').map(Number))
  return { ID: id, name, img: `tuteng_${key}`, type1: kind ? 2 : 1, type2: kind ?? 0, totemsCoordinate }
}

export function holeRows({ id, small: [key, value, words], big, stars }: Totem): TotemsUpRow[] {
  return stars.split(' ').map((name, index) => {
    // Totem 2 has the holes 201 to 208. The ids must run on without gaps, since the conditions
    // below are found by subtraction.
    const ID = 100 * id + index + 1
    const branch = Math.floor(index / HOLES_PER_BRANCH)
    const [times, place] = [branch + 1, index % HOLES_PER_BRANCH]
    const hole = { ID, totemsID: id, name }
    // The sixth hole of totem 2 has index 5, so branch 1, place 1 and id 206. It needs 206 - 1 - 1
    // = 204, the first big hole, costs 20 stardust and gives 2 * 20 = 40 atk. In branch 0 the
    // condition is 0, which is no hole's id.
    if (place < HOLES_PER_BRANCH - 1) {
      return {
        ...hole,
        type: 0,
        conditionID: [branch ? ID - place - 1 : 0],
        materialScience: [[STARDUST, 10 * times]],
        upgradeEffect: [[key, value * times]],
        upgradeEffectDescribe: `${words}提高${value * times}`,
      }
    }
    // Hole 108 needs 105, 106 and 107, and costs 60 stardust and 10 stones. Its effect carries
    // only the step, 2; the words come from the second entry of `big`.
    return {
      ...hole,
      type: 1,
      conditionID: [ID - 3, ID - 2, ID - 1],
      materialScience: [
        [STARDUST, 30 * times],
        [TOTEM_STONE, 5 * times],
      ],
      upgradeEffect: [['totems', times]],
      upgradeEffectDescribe: big[branch] ?? '',
    }
  })
}
