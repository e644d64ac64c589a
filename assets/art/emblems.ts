/*
 * Makes the seals, tags, hoops, cards and cells that mark race, occupation, element, attribute and
 * rank. Small tables hold a name, a character and either a colour or the number that leads to one,
 * and the export turns each row into one or two pictures. Colours of races and occupations are
 * looked up by id and those of ranks by grade, so they follow the shared style, while elements
 * carry their own where the style has none for them.
 */
import { type Art, byQuality, card, cell, each, hoop, medal, plate, row, seal, tag } from '#art/looks.ts'
import { cinnabar, gold, indigo, ink, occupations, plum, quality, races } from '#art/style.ts'

/**
 * The ids skip 2, so they are written out instead of being counted. A row serves twice: the one
 * with 4 yields `dk_common_zhongzu4` and the smaller `wz_common_yao`, with the same character and
 * colour.
 */
const raceSeals = [
  [1, 'shen', '神'],
  [3, 'ren', '人'],
  [4, 'yao', '妖'],
  [5, 'gui', '鬼'],
  [6, 'mo', '魔'],
] as const

/** The plates of healers and hunters are numbered the other way round. */
const occupationSeals = [
  { id: 1, plate: 1, name: 'lishi', text: '力' },
  { id: 2, plate: 2, name: 'jiashi', text: '甲' },
  { id: 3, plate: 4, name: 'yaoshi', text: '药' },
  { id: 4, plate: 3, name: 'lieshou', text: '猎' },
  { id: 5, plate: 5, name: 'shushi', text: '术' },
] as const

/**
 * A name is completed by the prefix, so the first row becomes `icon_common_jin`.
 */
const elements = [
  ['jin', '金', gold.base],
  ['mu', '木', '#5f9a55'],
  ['sui', '水', indigo.base],
  ['huo', '火', cinnabar.base],
  ['tu', '土', '#8a6a45'],
] as const

/**
 * Signs may repeat, as several attributes share one, but names may not. They get the prefix
 * `icon_common_` like those of occupations and elements, and since all are spread into one object,
 * a name used twice would silently replace the earlier picture.
 */
const attributes = {
  gongji: '攻',
  shengming: '命',
  fy: '防',
  wlfy: '防',
  fsfy: '抗',
  gjjc: '攻',
  smjc: '命',
  fyjc: '防',
  baoji: '暴',
  bjdk: '韧',
  bsjc: '烈',
  bsjm: '免',
  mingzhong: '中',
  shanbi: '闪',
  gedang: '挡',
  poshi: '破',
  wfct: '穿',
  ffct: '透',
  fyct: '穿',
  hsfy: '忽',
  wszq: '物',
  fszq: '法',
  zlzq: '治',
  shouliao: '疗',
  shjc: '增',
  shjm: '减',
  shft: '反',
  xixue: '吸',
}

/** How a hero's attribute compares with the average. */
const ratings = [
  ['pinji01', '丁', 2],
  ['pinji02', '丙', 3],
  ['pinji03', '乙', 4],
  ['pinji04', '甲', 5],
] as const

/**
 * The shortcut from a grade to its colour, used for hoops and cards, for the ratings with 2 to 5,
 * and for the cells of monsters with 1, 5 and 6.
 */
const frame = (grade: number) => quality(grade).frame
/**
 * Kept apart because it is used twice: as it is, at 56 by 22, and as a copy that declares 64 by
 * 26. The spread changes the size on the copy and leaves this one alone; the same holds for
 * `chief`.
 */
const elite = tag(plum.base, { w: 56, h: 22, text: '精英' })
const chief = tag(plum.base, { w: 56, h: 22, text: '首领' })

/** What tells heroes, monsters and ranks apart, in whichever window. */
export default {
  'ui/public': {
    ...each(raceSeals, ([id, , text]) => [`dk_common_zhongzu${id}`, seal(text, { color: races[id] })]),
    ...each(raceSeals, ([id, name, text]) => [`wz_common_${name}`, seal(text, { w: 24, color: races[id] })]),
    // race and occupation of a hero, one over the other
    dk_common_zhongzu: row({ w: 28, h: 54, color: ink.deep, accent: gold.deep }),
    ...each(occupationSeals, ({ id, name, text }) => [
      `icon_common_${name}`,
      seal(text, { w: 30, square: true, color: occupations[id] }),
    ]),
    ...each(occupationSeals, ({ id, plate, text }) => [
      `dk_common_zhiye${plate}`,
      seal(text, { w: 34, square: true, color: occupations[id] }),
    ]),
    ...each(elements, ([name, text, color]) => [`icon_common_${name}`, seal(text, { w: 34, color })]),
    ...each(Object.entries(attributes), ([name, text]) => [
      `icon_common_${name}`,
      seal(text, { w: 28, color: ink.soft }),
    ]),

    ...byQuality('dk_common_jstx', ['', '', 'lan', 'zhi', 'cheng'], grade => hoop(frame(grade))),
    ...byQuality('dk_yxlb_yxkp', ['', '', 'fan', 'xian', 'shen'], grade => card(frame(grade))),
    ...byQuality('dk_yxlb_yxkp', ['', '', 'fan2', 'xian2', 'shen2'], grade => card(frame(grade), { open: true })),
    dk_common_touxiangxinxin: plate({ w: 80, h: 15, ends: 'round' }),

    // how a hero's cards are cleared
    dk_common_renyi: tag(indigo.base, { text: '任意' }),
    dk_common_sanxiao: tag(indigo.base, { text: '三消' }),
    dk_common_zhuiji: tag(indigo.base, { text: '追击' }),
    dk_common_sanxiaodi: row({ w: 20, h: 73, color: cinnabar.deep, accent: gold.base }),

    dk_common_xiaoguai: cell(frame(1)),
    dk_common_jingyingguai: cell(frame(5)),
    dk_common_jingyingguai2: elite,
    dk_common_soulinguai: cell(frame(6)),
    dk_common_soulinguai2: chief,
    icon_common_guaiwujingying: { ...elite, width: 64, height: 26 },
    icon_common_guaiwushouling: { ...chief, width: 64, height: 26 },

    ...each(ratings, ([name, text, grade]) => [name, seal(text, { w: 28, color: frame(grade) })]),
    icon_common_diyi: medal('一', { color: '#e6b13f' }),
    icon_common_dier: medal('二', { color: '#b8c0c6' }),
    icon_common_disan: medal('三', { color: '#c08456' }),
  },
} satisfies Art
