import type { MainAttribute } from '#modules/HeroSoul/kinds.ts'
import { SLOT_NAMES, SOUL_QUALITIES, SUITE_SLOTS, SuiteType } from '#modules/HeroSoul/kinds.ts'
import type { ItemsRow } from './db/itemsDB.ts'

/** A suite; its rows, items and pictures follow from this. Odd ids raise an attribute, even ones give a skill. */
export interface Suite {
  id: number
  /** Names its picture. */
  key: string
  name: string
  story: string
  /** The attribute, its name, and what each quality adds to it. */
  bonus?: [key: MainAttribute | 'crit' | 'critValuePer' | 'salvageEffect', name: string, step: number]
}

export const suites = [
  { id: 1, key: 'houtu', name: '厚土', story: '大地之魂，沉稳厚重。', bonus: ['hpPer', '生命', 200] },
  { id: 2, key: 'fentian', name: '焚天', story: '燃尽一切的魂火。' },
  { id: 3, key: 'pojun', name: '破军', story: '北斗第七星的杀伐之气。', bonus: ['atkPer', '攻击', 200] },
  { id: 4, key: 'xuanjia', name: '玄甲', story: '灵龟负图而出，甲上自有天地。' },
  { id: 5, key: 'buzhou', name: '不周', story: '撑天之柱虽折，余石犹坚。', bonus: ['defPer', '防御', 400] },
  { id: 6, key: 'ganlin', name: '甘霖', story: '久旱之后的第一场雨。' },
  { id: 7, key: 'changsheng', name: '长生', story: '不死树上的一片新叶。', bonus: ['salvageEffect', '治疗效果', 300] },
  { id: 8, key: 'jinglei', name: '惊雷', story: '夔皮为鼓，声闻五百里。' },
  { id: 9, key: 'guanri', name: '贯日', story: '离弦之箭，直指金乌。', bonus: ['crit', '暴击率', 200] },
  { id: 10, key: 'fuyao', name: '扶摇', story: '大鹏乘之而上的长风。' },
  { id: 11, key: 'tanlang', name: '贪狼', story: '伺机而动，一击见血。', bonus: ['critValuePer', '暴击伤害', 500] },
  { id: 12, key: 'taotie', name: '饕餮', story: '吞食万物，永不餍足。' },
  { id: 13, key: 'zhenhai', name: '镇海', story: '风浪再高，到此为止。', bonus: ['redPer', '伤害减免', 150] },
  { id: 14, key: 'niepan', name: '涅槃', story: '灰烬里藏着下一次振翅。' },
  { id: 15, key: 'kaitian', name: '开天', story: '混沌初分时的那一斧。', bonus: ['damagePer', '造成的伤害', 150] },
  { id: 16, key: 'zhanhun', name: '战魂', story: '干戚在手，至死方休。' },
] as const satisfies readonly Suite[]

export const suiteType = ({ id }: Suite): SuiteType => (id % 2 ? SuiteType.ATTRIBUTE : SuiteType.SKILL)
export const suiteIcon = ({ key }: Suite) => `soul_${key}`
/** The skill of a skill suite at a quality. */
export const suiteSkillId = (suite: number, quality: number) => 76_000 + 10 * suite + quality
export const soulItemId = (suite: number, quality: number, slot: number) => 260_000 + 100 * suite + 10 * quality + slot

/** How strong the attributes of each quality are. */
export const QUALITY_FACTORS = [1, 1.4, 1.9, 2.5, 3.2, 4] as const

/** Each attribute so many times. Shares, which begin at 30, are rounded to tenths of a percent. */
export function scaled<Key extends string>(bases: Record<Key, number>, factor: number): Record<Key, number> {
  const values = { ...bases }
  for (const key in bases) {
    const step = bases[key] < 30 ? 1 : 10
    values[key] = Math.round((bases[key] * factor) / step) * step
  }
  return values
}

const SOURCES = { LABYRINTH: 20027, CASTING: 61, TRADER: 12 }
const SOUL_WINDOW = 60

export const soulItems: ItemsRow[] = suites.flatMap(suite =>
  SOUL_QUALITIES.flatMap(quality =>
    SUITE_SLOTS[suiteType(suite)].map(slot => ({
      id: soulItemId(suite.id, quality, slot),
      name: `${suite.name}·${SLOT_NAMES[slot - 1]}`,
      desc: suite.story,
      icon: suiteIcon(suite),
      type: 26,
      type2text: '神魂',
      quality,
      bagType: 11,
      param: [slot, suite.id],
      effectPlay: '',
      quickUse: 0,
      ItemGetWay: Object.values(SOURCES),
      jump: SOUL_WINDOW,
    })),
  ),
)

/** For `dropDB`: every soul of these qualities, by the weight of its quality. */
export function anySoul(weights: Readonly<Record<number, number>>): number[][] {
  return soulItems.flatMap(({ id, quality }) => (weights[quality] ? [[id, 1, weights[quality]]] : []))
}
