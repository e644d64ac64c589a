/*
 * Lists the treasures in three groups that differ in what they do: ancients have a charm that
 * grows with their stars, supremes a skill from `SkillDB`, specials a fixed perk. The functions of
 * charms.ts turn the arguments written here into skill columns while this module loads. The
 * treasures of the paid cards are defined apart and join `specials` at its end, and `allTreasures`
 * puts the three groups together.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { RewardBonus } from '#enums/RewardBonus.ts'
import { DAY } from '#koru/utils/time.ts'
import type { Pair } from '#model/db.ts'
import { lifetimeTreasures, privilegeTreasures } from './cardTreasures.ts'
import { always, type Charm, dailyGift, each, extraDraws, For, moreReward, type Perk } from './charms.ts'

// All treasures. Their rows in the tables and their items follow from these entries (rows.ts).

export type Basic = 'hp' | 'atk' | 'physicsDef' | 'magicDef'
/**
 * The numbers start at 2 and rise with the grade. Entries name the colour, and `keyof typeof
 * Grade` lets the type check refuse any other.
 */
export const Grade = { green: 2, blue: 3, purple: 4, orange: 5, red: 6 } as const

/**
 * What the three groups share. `allTreasures` shows its entries as this type, so code that needs a
 * charm, skill or perk has to go to the list of the group.
 */
export interface Treasure {
  id: number
  /** Names its pictures in assets/art/treasures.ts. */
  key: string
  name: string
  grade: keyof typeof Grade
  /**
   * Two different attributes in each entry here. Their order differs between treasures, so do not
   * sort them.
   */
  gives: readonly [Basic, Basic]
  lore: string
}

export interface Ancient extends Treasure {
  /**
   * A function and not a row: it has to be called once for each star, counting from 1, where the
   * first value holds unchanged.
   */
  charm: Charm
}

/**
 * Its effect is not described here; `skill` only points to it, so the two have to be kept in step
 * by hand.
 */
export interface Supreme extends Treasure {
  /** Its first level in `SkillDB`. */
  skill: number
  /** Kinds with their language ids. */
  tags: Pair[]
}

/**
 * The two optional fields are independent. 瑶池蟠桃 has a `time` but no `ways`, the treasures of the
 * lifetime card have `ways` but no `time`, and those of the privilege card have both.
 */
export interface Special extends Treasure {
  perk: Perk
  /** Seconds that it is held for; without them for ever. */
  time?: number
  /** Rows of `ItemsGetWayDB`; without them the shop sells it. */
  ways?: number[]
}

/**
 * Constants in place of strings, so that a misspelt attribute fails the type check. This matters
 * most in charms, whose `key` is a plain string: names such as 'hpPer' or 'crit' are not checked
 * there.
 */
const [hp, atk, physicsDef, magicDef] = ['hp', 'atk', 'physicsDef', 'magicDef'] as const

/**
 * Each of the nine groups in `For` has one charm, each of the eight deeds has one, and the
 * remaining three charms hold for all heroes at all times. Values for the four basic attributes
 * are points, all others hundredths of a percent: `atk` 25 is 25 points, 'crit' 150 is 1.5%. In
 * `each` the count times the limit tells when a charm is full: 炼妖壶 counts every 5 fights up to 12
 * times, so it is full after 60, with 3% at the first star.
 */
export const ancients: readonly Ancient[] = [
  {
    id: 101,
    key: 'shennongding',
    name: '神农鼎',
    grade: 'purple',
    gives: [hp, magicDef],
    charm: always('药香', hp, 80),
    lore: '神农尝百草时随身的药鼎，至今留有药香。',
  },
  {
    id: 102,
    key: 'fuxiqin',
    name: '伏羲琴',
    grade: 'blue',
    gives: [magicDef, hp],
    charm: always('太古遗音', 'salvageEffect', 150, For.healers),
    lore: '伏羲斫桐木所制，一曲可定人心。',
  },
  {
    id: 103,
    key: 'huayingjian',
    name: '画影剑',
    grade: 'orange',
    gives: [atk, physicsDef],
    charm: always('腾空', atk, 25),
    lore: '颛顼的佩剑。四方有兵，它便自行飞起，指向那里。',
  },
  {
    id: 104,
    key: 'kongtongyin',
    name: '崆峒印',
    grade: 'green',
    gives: [physicsDef, hp],
    charm: always('不老泉', physicsDef, 6, For.guards),
    lore: '崆峒山上的古印，传说持印者不老。',
  },
  {
    id: 105,
    key: 'hetu',
    name: '河图',
    grade: 'orange',
    gives: [hp, magicDef],
    charm: each('龙马负图', 2, 'treasures', 10, 'hpPer', 20),
    lore: '龙马从黄河里驮出的图，伏羲据此画下八卦。',
  },
  {
    id: 106,
    key: 'luoshu',
    name: '洛书',
    grade: 'orange',
    gives: [atk, magicDef],
    charm: each('九宫之数', 2, 'heroes', 10, 'atkPer', 20),
    lore: '神龟背上的文字，大禹依它划定九州。',
  },
  {
    id: 107,
    key: 'lianyaohu',
    name: '炼妖壶',
    grade: 'orange',
    gives: [atk, hp],
    charm: each('壶中天地', 5, 'fights', 12, 'damagePer_Racial4', 25),
    lore: '女娲留下的古壶，壶中自有一方天地，专收作乱的大妖。',
  },
  {
    id: 108,
    key: 'kuiniugu',
    name: '夔牛鼓',
    grade: 'purple',
    gives: [atk, hp],
    charm: always('声闻五百里', 'crit', 150, For.warriors),
    lore: '以夔牛之皮蒙成，一击声闻五百里。',
  },
  {
    id: 109,
    key: 'baoliandeng',
    name: '宝莲灯',
    grade: 'purple',
    gives: [hp, physicsDef],
    charm: each('长明', 5, 'levels', 10, hp, 15),
    lore: '华山圣母的莲灯，灯火所照，百邪退避。',
  },
  {
    id: 110,
    key: 'chiyouqi',
    name: '蚩尤旗',
    grade: 'purple',
    gives: [atk, physicsDef],
    charm: always('兵主之威', 'atkPer', 150, For.demons),
    lore: '涿鹿战场上不肯倒下的大旗，化作了天边的赤气。',
  },
  {
    id: 111,
    key: 'suihouzhu',
    name: '随侯珠',
    grade: 'purple',
    gives: [atk, magicDef],
    charm: each('灵蛇衔珠', 10, 'draws', 10, atk, 2),
    lore: '大蛇为报救命之恩衔来的明珠，夜里能照亮一室。',
  },
  {
    id: 112,
    key: 'heshibi',
    name: '和氏璧',
    grade: 'blue',
    gives: [hp, physicsDef],
    charm: always('完璧', 'hpPer', 120, For.men),
    lore: '卞和三献才得见天日的宝玉。',
  },
  {
    id: 113,
    key: 'bajiaoshan',
    name: '芭蕉扇',
    grade: 'blue',
    gives: [atk, magicDef],
    charm: always('太阴之风', atk, 12, For.mages),
    lore: '昆仑山后的一片灵叶，一扇熄火，二扇生风，三扇落雨。',
  },
  {
    id: 114,
    key: 'zijinling',
    name: '紫金铃',
    grade: 'blue',
    gives: [atk, hp],
    charm: each('铃音引仙', 10, 'summons', 10, magicDef, 1),
    lore: '摇一摇出火，再摇生烟，三摇飞沙走石。',
  },
  {
    id: 115,
    key: 'zhaodanjing',
    name: '照胆镜',
    grade: 'blue',
    gives: [physicsDef, magicDef],
    charm: always('照见肝胆', 'damagePer_Racial4', 150),
    lore: '能照见五脏的方镜，心怀鬼胎者不敢近前。',
  },
  {
    id: 116,
    key: 'yeguangbei',
    name: '夜光杯',
    grade: 'green',
    gives: [hp, magicDef],
    charm: each('把酒送行', 3, 'dispatches', 10, hp, 8),
    lore: '西域献给周穆王的玉杯，夜置庭中，天明便盛满甘露。',
  },
  {
    id: 117,
    key: 'denglinzhang',
    name: '邓林杖',
    grade: 'green',
    gives: [atk, physicsDef],
    charm: always('逐日', atk, 8, For.hunters),
    lore: '夸父倒下时抛出的手杖，落地化作一片桃林。',
  },
  {
    id: 118,
    key: 'xuanhu',
    name: '悬壶',
    grade: 'green',
    gives: [hp, physicsDef],
    charm: each('济世', 5, 'purchases', 10, physicsDef, 1),
    lore: '卖药老翁挂在檐下的葫芦，散市后他便跳进去歇息。',
  },
  {
    id: 119,
    key: 'qingluanyu',
    name: '青鸾羽',
    grade: 'green',
    gives: [atk, magicDef],
    charm: always('殷勤探看', 'dodge', 80, For.gods),
    lore: '为西王母传信的青鸟落下的一根尾羽。',
  },
  {
    id: 120,
    key: 'guanyuecha',
    name: '贯月槎',
    grade: 'green',
    gives: [hp, atk],
    charm: always('周游四海', hp, 70, For.beasts),
    lore: '浮在西海上的仙筏，十二年绕天一周。',
  },
]

/**
 * The `Record` type demands all four kinds, and entries refer to them by name, so a kind and its
 * language id cannot be paired wrongly in a single treasure.
 */
const Tag: Record<'boon' | 'harm' | 'control' | 'guard', Pair> = {
  boon: [1, 3801],
  harm: [2, 3802],
  control: [3, 3803],
  guard: [4, 3804],
}

/**
 * Both have two tags. Their ids start at 201, apart from the ancients' from 101 and the specials'
 * from 301.
 */
export const supremes: readonly Supreme[] = [
  {
    id: 201,
    key: 'bagualu',
    name: '八卦炉',
    grade: 'orange',
    gives: [atk, hp],
    skill: 62011,
    tags: [Tag.boon, Tag.guard],
    lore: '炼丹炼器的神炉，炉火千年未熄。',
  },
  {
    id: 202,
    key: 'hunyuantaiji',
    name: '两仪盘',
    grade: 'red',
    gives: [atk, magicDef],
    skill: 62021,
    tags: [Tag.harm, Tag.control],
    lore: '天地初分时留下的一副盘，转动之间，阴阳易位。',
  },
]

/**
 * The entries written out here have no `ways`, which makes them goods of the shop. 瑶池蟠桃 is the
 * only one of them that runs out, after three days. In `moreReward` the play, the item and their
 * names are separate arguments, so a change of one has to be made in the text too. With the cards'
 * treasures at the end the ids do not rise throughout: 324 is followed by 305.
 */
export const specials: readonly Special[] = [
  {
    id: 301,
    key: 'xirang',
    name: '息壤',
    grade: 'blue',
    gives: [hp, physicsDef],
    perk: dailyGift('生生不息', ItemEnums.YUJING, 60, '玉精'),
    lore: '自己会生长的神土，鲧曾借它治水。',
  },
  {
    id: 302,
    key: 'xunbaoyao',
    name: '琅嬛钥',
    grade: 'purple',
    gives: [atk, hp],
    perk: extraDraws('福地洞开', 2),
    lore: '天帝藏宝之地的钥匙，总朝着有宝物的方向发亮。',
  },
  {
    id: 303,
    key: 'yaochipantao',
    name: '瑶池蟠桃',
    grade: 'orange',
    gives: [hp, atk],
    time: 3 * DAY,
    perk: dailyGift('三千年一熟', ItemEnums.EXPDAN, 8000, '经验丹'),
    lore: '离了枝头的蟠桃，仙气只留得住三天。',
  },
  {
    id: 304,
    key: 'zhaoxianfan',
    name: '招仙幡',
    grade: 'purple',
    gives: [hp, magicDef],
    perk: dailyGift('群仙来朝', ItemEnums.CHOUKA, 1, '求仙令'),
    lore: '幡角无风自动时，便有仙人正从云外赶来。',
  },
  {
    id: 309,
    key: 'shanhetu',
    name: '山河社稷图',
    grade: 'orange',
    gives: [atk, hp],
    perk: dailyGift('自成天地', ItemEnums.GOLD, 60, '仙玉'),
    lore: '女娲留下的一卷画，展开便是山河，山中自生美玉。',
  },
  {
    id: 321,
    key: 'wuseshi',
    name: '五色石',
    grade: 'purple',
    gives: [physicsDef, hp],
    perk: moreReward('点石成金', '主线挂机', RewardBonus.MAIN_ON_HOOK, ItemEnums.COIN, '铜钱', 10),
    lore: '女娲补天余下的一块，落在钱袋里，铜钱便一日多过一日。',
  },
  {
    id: 322,
    key: 'yinhunchan',
    name: '引魂蝉',
    grade: 'blue',
    gives: [magicDef, hp],
    perk: moreReward('冥路有声', '归墟挂机', RewardBonus.GUIXU_ON_HOOK, ItemEnums.GUIXUBI, '冥石', 15),
    lore: '玉琢的蝉，在归墟的黑暗里鸣叫，冥石循声而来。',
  },
  {
    id: 323,
    key: 'jingweiyu',
    name: '精卫羽',
    grade: 'purple',
    gives: [atk, magicDef],
    perk: moreReward('衔石不倦', '斗法台', RewardBonus.ARENA, ItemEnums.ARENAMONEY, '斗法币', 20),
    lore: '精卫填海时落下的羽毛，持羽登台的人不知疲倦。',
  },
  {
    id: 324,
    key: 'dukanghu',
    name: '杜康壶',
    grade: 'blue',
    gives: [hp, atk],
    perk: moreReward('宾主尽欢', '仙盟宴席', RewardBonus.GUILDBANQUEST, ItemEnums.GONGHUIBI, '仙盟币', 25),
    lore: '杜康酿出第一坛酒时所用的壶，有它在席上，无人空手而归。',
  },
  ...lifetimeTreasures,
  ...privilegeTreasures,
]

/**
 * Look treasures up by `id`, not by position: the ids have gaps and are not in order. They must be
 * unique across all three groups, the card treasures included, because this list mixes them.
 */
export const allTreasures: readonly Treasure[] = [...ancients, ...supremes, ...specials]
