/*
 * Paints the backdrops, cards, menu entries, tabs and marks of the summon windows. Painters draw
 * straight onto a canvas, so later calls cover earlier ones, and `painting` or `scene` gives them
 * a size or a setting. Small tables of grades, occupations, tabs and races go through `each`,
 * which builds one picture per row under a name pieced together from the row's fields. The default
 * export sorts the results by folder with those names as keys, so changing a suffix in a table
 * renames pictures.
 */
import {
  type Art,
  badge,
  choice,
  each,
  item,
  mark,
  medallion,
  painting,
  row,
  scene,
  seal,
  stamp,
  tab,
  tag,
  veil,
} from '#art/looks.ts'
import {
  box,
  darker,
  dice,
  disc,
  glow,
  letter,
  lighter,
  type Painter,
  rim,
  ring,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { tower } from '#art/paint/halls.ts'
import { cardGround, cardRim, gilt, glass, scroll } from '#art/paint/ornaments.ts'
import { crag } from '#art/paint/rocks.ts'
import { altar, lantern } from '#art/paint/rooms.ts'
import { cloud } from '#art/paint/scene.ts'
import { cinnabar, fonts, gold, grey, indigo, ink, jade, occupations, paper, plum, quality, races } from '#art/style.ts'

// The hero summon's scenes and cards, and what all summons share. Its effects are in summonEffects.ts.

const NIGHT = {
  sky: ['#0f1233', '#33306b', '#8d5f8f'],
  far: '#4b4585',
  near: '#1d1c44',
  ground: '#27254a',
  light: '#ffe9b8',
  steep: 1,
  has: ['stars', 'clouds'],
} as const

/** An altar under a great moon, between two peaks, one with a pagoda; lanterns rise all around. */
const terrace: Painter = (ctx, w, h) => {
  // The moon's centre, 70 left of the middle. The peaks, pagoda, clouds and altar are placed from
  // `x` too, so they move along with it, and so does the gap left among the lanterns.
  const [x, y, radius] = [w / 2 - 70, 290, 205]
  const roll = dice(11)
  // The halo goes first, reaching 2.4 * 205 = 492 from the centre and fading to nothing there; the
  // moon's own disc then covers its middle.
  disc(
    ctx,
    x,
    y,
    radius * 2.4,
    glow(ctx, x, y, radius * 2.4, [sheer('#ffe2a8', 0.8), sheer('#c79bd0', 0.25), sheer('#c79bd0', 0)]),
  )
  // The gradient starts 50 left of and 60 above the centre, which puts the brightest spot at the
  // upper left. The moon's far edge is about 205 + 78 = 283 from that spot, still inside the
  // gradient's 307.5.
  disc(ctx, x, y, radius, glow(ctx, x - 50, y - 60, radius * 1.5, ['#fff8e0', '#fbe3ac', '#e9b878']))
  crag(ctx, x + 560, 560, 480, 250, '#262456', 9)
  cloud(ctx, x + 560, 350, 260, '#9c86bd')
  crag(ctx, x - 332, 560, 480, 250, '#262456', 4)
  // The pagoda shares its `x` with the peak drawn just before and the cloud drawn just after, so
  // it stands in front of the rock while the cloud passes over both.
  tower(ctx, x - 332, 335, 88, 3, '#e9c583', '#2f3a6b')
  cloud(ctx, x - 332, 350, 260, '#9c86bd')
  cloud(ctx, x - 190, 420, 330, '#d9bcd6')
  cloud(ctx, x + 220, 390, 300, '#d9bcd6')
  for (let i = 0; i < 16; i++) {
    // One lantern per sixteenth of the width, shifted within it by the roll, which keeps them
    // irregular without bunching up.
    const at = (w * (i + roll())) / 16
    // Lanterns closer than 205 + 90 = 295 to the moon's middle are left out. A skipped one uses up
    // a single roll instead of three, so a change to this distance also moves the lanterns that
    // come after it.
    if (Math.abs(at - x) > radius + 90) lantern(ctx, at, 70 + roll() * 170, 5 + roll() * 7, '#e8743c')
  }
  altar(ctx, x, 510, 720)
  // Last of all, the bottom 130 darken towards the lower edge, over the altar and peaks as well.
  box(ctx, 0, h - 130, w, 130, 0, wash(ctx, [sheer(ink.black, 0), sheer(ink.black, 0.7)], h - 130, h))
}

/** Dark at the edges, so that cards and lights stand out. */
const dimmed: Painter = (ctx, w, h) =>
  box(ctx, 0, 0, w, h, 0, glow(ctx, w / 2, h / 2, w / 2, [sheer('#14123a', 0.45), sheer('#07061a', 0.85)]))

/** An entry of the summons' menu. */
const entry = (text: string, motif: Motif, color: string) =>
  painting(148, 76, (ctx, w, h) => {
    // The colour runs across the entry and is darker at both ends.
    box(ctx, 0, 0, w, h, 10, wash(ctx, [darker(color, 0.55), color, darker(color, 0.3)], 0, w, true))
    scroll(ctx, w - 44, 17, 34, 1, sheer('#ffffff', 0.25))
    // `grey` is compared by value: an entry in exactly this colour loses its gold emblem here and
    // its gilt rim below, while its text stays pale gold. Another shade of grey would be treated
    // as a normal colour.
    drawMotif(ctx, motif, 34, h / 2, 48, color === grey ? grey : gold.base)
    // The emblem covers 34 ± 24, thus 10 to 58, and the text 101 ± 39, thus 62 to 140 of the 148.
    // The `within` limit keeps longer names off the emblem.
    letter(ctx, text, 101, h / 2 - 2, {
      size: 21,
      fill: gold.pale,
      rim: darker(color, 0.7),
      font: fonts.brush,
      within: 78,
    })
    rim(ctx, 0, 0, w, h, 10, color === grey ? ink.soft : gilt(ctx, 0, h), 2)
  })

const wishPanel: Painter = (ctx, w, h, look) => {
  glass(14, 0.8)(ctx, w, h, look)
  // `side` both places and mirrors the scroll: on a panel 380 wide they sit at 80 and 300, facing
  // opposite ways.
  for (const side of [-1, 1]) scroll(ctx, w / 2 + side * 110, 34, 56, side, sheer(gold.base, 0.6))
}

/** A card that waits for its hero. */
const emptyCard: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 12, wash(ctx, ['#3a3766', '#201e40'], 0, h))
  ring(ctx, w / 2, h / 2, w * 0.3, sheer(gold.light, 0.35), 2)
  rim(ctx, 0, 0, w, h, 12, gilt(ctx, 0, h), 3)
}

/**
 * Uses the width for both directions, so it needs a square picture.
 */
const wheel: Painter = (ctx, w) => {
  disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, [indigo.base, indigo.deep, darker(indigo.deep, 0.5)]))
  // At a width of 470 the rings have radii 231, 221 and 108. The two outer ones follow the size;
  // the inner one is fixed.
  for (const radius of [w / 2 - 4, w / 2 - 14, 108]) ring(ctx, w / 2, w / 2, radius, gold.base, 4)
}

/**
 * `ending` goes into the names of result cards, `label` into those of the conversion tags and
 * `tier` into those of the name tags. The first label is empty, so grade 3 has no number after its
 * name. Grade 6 has an ending alone and therefore gets cards but neither kind of tag.
 */
const GRADES = [
  { grade: 3, ending: 'lan', label: '', tier: 'xiyou', name: '稀有' },
  { grade: 4, ending: 'zhi', label: '2', tier: 'shishi', name: '史诗' },
  { grade: 5, ending: 'cheng', label: '3', tier: 'chuanshuo', name: '传说' },
  { grade: 6, ending: 'red' },
] as const

/** By occupation, from 1 on. */
const JOBS = [
  ['jiashi', '力', occupations[1]],
  ['lishi', '甲', occupations[2]],
  ['yaoshi', '药', occupations[3]],
  ['lieshou', '猎', occupations[4]],
  ['shushi', '术', occupations[5]],
] as const

/**
 * Gives one grade its card ground, its rim and a seal for each occupation. For grade 4 the names
 * are `dk_soushen_kmzhi1`, `dk_soushen_kmzhi2` and `icon_soushen_jiashizhi` and so on. The endings
 * must differ, as the export merges the results of all grades into one object, where equal names
 * would replace each other.
 */
function resultCard({ grade, ending }: (typeof GRADES)[number]) {
  const { frame } = quality(grade)
  return {
    [`dk_soushen_km${ending}1`]: painting(168, 228, cardGround(frame)),
    [`dk_soushen_km${ending}2`]: painting(168, 228, cardRim(frame)),
    ...each(JOBS, ([job, text, color]) => [`icon_soushen_${job}${ending}`, seal(text, { w: 32, color, square: true })]),
  }
}

/**
 * Testing for `name` also tells the type checker that `label` and `tier` are there, which the last
 * grade lacks.
 */
const NAMED_GRADES = GRADES.filter(one => 'name' in one)
/**
 * The same text on the deep colour of each named grade; kind `sp` yields `wz_soushen_yzhsp`,
 * `wz_soushen_yzhsp2` and `wz_soushen_yzhsp3`.
 */
const conversions = (kind: string, text: string) =>
  each(NAMED_GRADES, ({ grade, label }) => [
    `wz_soushen_yzh${kind}${label}`,
    tag(quality(grade).deep, { w: 150, h: 28, text }),
  ])

const TAB = { w: 148, h: 60 }
/**
 * Each key ends up in two names, `btn_up_chouka_` and `btn_down_chouka_`, whose pictures differ
 * only in `chosen`.
 */
const CLASSIC_TABS = { richang: '常驻求仙', xianshi: '限时求仙', xianzhi: '种族求仙' }
const RACE_MARKS = [
  ['shen', '神', races[1]],
  ['xian', '仙', jade.base],
  ['ren', '人', races[3]],
  ['yao', '妖', races[4]],
  ['gui', '鬼', races[5]],
  ['mo', '魔', races[6]],
] as const

export default {
  imgs: {
    bg_soushen: scene(NIGHT, { seed: 5, over: terrace }),
    bg_soushen_jieguo: scene(NIGHT, { seed: 8, over: dimmed }),
  },
  'ui/public2': {
    ...each(NAMED_GRADES, ({ grade, tier, name }) => [
      `icon_soushen_${tier}da`,
      tag(quality(grade).frame, { w: 84, h: 32, text: name }),
    ]),
    btn_soushen_tequan: medallion('crown', { color: cinnabar.base }),
    btn_soushen_tequan2: medallion('crown', { color: grey, accent: grey }),
  },
  'ui/summon': {
    ...Object.assign({}, ...GRADES.map(resultCard)),
    ...conversions('sp', '已转化为碎片'),
    ...conversions('jp', '已转化为精魄'),
    wz_soushen_xin: seal('新', { w: 52, color: cinnabar.base }),
  },
  'ui/summonPublic': {
    dk_shoushentai_xyxrk: entry('新仙降世', 'flower', cinnabar.base),
    dk_shoushentai_ssrk: entry('求仙阁', 'pagoda', plum.base),
    dk_shoushentai_tmqyrk: entry('天门祈愿', 'charm', indigo.base),
    dk_shoushentai_tmqyrkhui: entry('天门祈愿', 'charm', grey),
    dk_shoushentai_lydbrk: entry('神锻炉', 'cauldron', '#a8502a'),
    dk_shoushentai_lydbrkhui: entry('神锻炉', 'cauldron', grey),
    dk_shoushentai_xuanzhong: choice({ color: gold.light }),
    btn_yulan: medallion('scroll', { w: 68, color: indigo.base }),
    btn_shezhi: medallion('taiji', { w: 68, color: jade.base }),
    btn_tuijian: medallion('banner', { w: 68, color: jade.base }),
    btn_shangdian: medallion('ingot', { w: 68, color: jade.base }),
    btn_fenjie: medallion('flame', { w: 68, color: cinnabar.deep }),
    btn_libao: medallion('chest', { w: 76, color: cinnabar.base }),
    btn_quanbu: seal('全', { color: ink.soft }),
    icon_baoxiang: item('chest', { w: 56 }),
    dk_kachi_biaoti: row({ color: paper.aged }),
    dk_zhongzu_xuanzhong: choice({ w: 62, round: true, color: cinnabar.base }),
    dk_xinyuan_mianban: painting(380, 190, wishPanel),
    dk_xinyuan_kong: painting(150, 190, emptyCard),
    dk_xinyuan_zhezhao: veil({ opacity: 58, radius: 10 }),
    dk_xinyuan_xuanzhong: choice({ color: jade.base }),
    icon_xinyuan_gou: badge({ w: 32, color: jade.base, sign: 'tick' }),
    icon_xinyuan_jia: mark('plus', { w: 46 }),
    icon_xinyuan_suo: mark('lock', { w: 46, color: lighter(grey, 0.4) }),
    bq_xinyuan_zhu: tag(cinnabar.base, { w: 84, h: 26, text: '主心愿' }),
    bq_xinyuan_fu: tag(indigo.base, { w: 84, h: 26, text: '副心愿' }),
    bq_xinyuan_dacheng: stamp('已达成', { w: 130, h: 80 }),
    bq_weiyongyou: tag(ink.soft, { w: 76, h: 22, text: '未拥有' }),
  },
  'ui/chouka1': {
    ...each(Object.entries(CLASSIC_TABS), ([name, text]) => [`btn_up_chouka_${name}`, tab('light', { ...TAB, text })]),
    ...each(Object.entries(CLASSIC_TABS), ([name, text]) => [
      `btn_down_chouka_${name}`,
      tab('light', { ...TAB, text, chosen: true }),
    ]),
    ...each(RACE_MARKS, ([name, text, color]) => [`mark_${name}`, seal(text, { w: 84, color })]),
    dk_zhuanpan: painting(470, 470, wheel),
    bq_yiyongyou: tag(ink.soft, { w: 76, text: '已拥有' }),
  },
} satisfies Art
