/*
 * Maps picture names to paintings for the hero windows: backgrounds under imgs, frames, labels and
 * buttons under the ui groups, lights under effect. The entries come from the builders in
 * looks.ts, a few of them fed with painters composed here, such as a spotlight laid over a tinted
 * sky. The rarity table is shared: each() turns its rows into names and pictures for the summoning
 * backgrounds, badges, strips and tags, so that one row keeps them in step. Colours that follow a
 * rarity are looked up through quality(grade).
 */
import {
  type Art,
  button,
  choice,
  corner,
  each,
  hoop,
  item,
  knob,
  light,
  medallion,
  painting,
  plate,
  room,
  row,
  scene,
  stamp,
  tab,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, darker, disc, glow, type Painter, sheer, wash } from '#art/paint/brush.ts'
import { invitingRim } from '#art/paint/ornaments.ts'
import { altar } from '#art/paint/rooms.ts'
import { cinnabar, gold, grey, indigo, ink, jade, paper, plum, quality } from '#art/style.ts'

/** The peaks among which heroes train, at daybreak. */
const trainingGround = scene(
  {
    sky: ['#35566b', '#8fb0b0', '#f3dfb4'],
    far: '#8fa9ab',
    near: '#3f6662',
    ground: '#55695c',
    light: '#fff0c4',
    steep: 0.95,
    has: ['clouds', 'birds', 'pines'],
  },
  { seed: 7 },
)

/** Darkens a landscape towards its edges, around a light in which a hero stands. */
const spotlight =
  (color: string, offset: number): Painter =>
  (ctx, w, h) => {
    // Listed from the middle outwards: half-transparent colour first, then black at 0.35 and at
    // 0.7. The landscape below shows through all three.
    const shades = [sheer(color, 0.5), sheer(ink.black, 0.35), sheer(ink.black, 0.7)]
    // The box covers the whole picture, so the edges are darkened too. The offset is added to the
    // middle: -245 puts the light left of it, 55 a little to the right.
    box(ctx, 0, 0, w, h, 0, glow(ctx, w / 2 + offset, h / 2, w * 0.5, shades))
  }

/** Peaks under a sky in the colours of a quality. */
function skyOf(grade: number, offset: number) {
  // Within this function light is a colour of the quality and hides the imported light(), which
  // builds effects.
  const { deep, frame, light } = quality(grade)
  const sky = [darker(deep, 0.5), deep, frame] as const
  const has = ['stars', 'clouds'] as const
  const mood = { sky, far: deep, near: darker(deep, 0.55), ground: darker(deep, 0.4), light, steep: 1, has }
  // The grade is also the seed. skyOf(3, -245) and skyOf(3, 55) therefore share mood and seed, and
  // differ only in where the spotlight stands.
  return scene(mood, { seed: grade, over: spotlight(light, offset) })
}

/** The wooden rod at each end of a hanging scroll. */
const roller: Painter = (ctx, w, h) => {
  // The rod stops half a height short of both ends to leave room for the knobs. At 210 by 18 it
  // runs from x 9 to 201 and is 14 thick.
  box(ctx, h / 2, 2, w - h, h - 4, 3, wash(ctx, ['#b9814a', '#4a2c1a'], 0, h))
  // Painted after the rod, so the knobs cover its ends. With radius h / 2 they touch the edges
  // exactly: at 210 by 18, centres at 9 and 201 with radius 9.
  for (const x of [h / 2, w - h / 2]) disc(ctx, x, h / 2, h / 2, wash(ctx, [gold.light, gold.deep], 0, h))
}

/**
 * The order counts: where a name carries a number, it is the row's index plus one, so grade 3
 * gives dk_soushen_butiao1 and grade 5 gives dk_soushen_butiao3. Inserting a row in front
 * renumbers those behind it. The scene and badge fields are endings of picture names, and text is
 * what gets painted.
 */
const RARITIES = [
  { grade: 3, scene: 'lanka', badge: 'xiyouda', text: '稀有' },
  { grade: 4, scene: 'zhika', badge: 'shishida', text: '史诗' },
  { grade: 5, scene: 'chengka', badge: 'chuanshuoda', text: '传说' },
] as const

const banner = (text: string) => word(text, { h: 76 })
/**
 * One tag frame per rarity, with n as the last part of the name: tagFrames(2) begins with
 * dk_soushen_dingwei1_2. The number changes nothing but the name, so both calls below yield the
 * same looks.
 */
const tagFrames = (n: number) =>
  each(RARITIES, ({ grade }, k) => [
    `dk_soushen_dingwei${k + 1}_${n}`,
    row({ w: 116, h: 36, color: quality(grade).deep, accent: gold.base }),
  ])

/**
 * The spread entries land in the same object as the written ones, so a generated name that equals
 * an earlier key replaces it silently. In the callback for bg_soushen_ the field scene hides the
 * imported scene(); skyOf still reaches the import.
 */
export default {
  imgs: {
    bg_yxxq: trainingGround,
    bg_yxsx: scene('night', { seed: 3 }),
    bg_yxsx_xingkong: skyOf(3, -245),
    bg_yxlb: room(),
    bg_yxmj: room({ color: indigo.deep, accent: jade.light }),
    ...each(RARITIES, ({ grade, scene }) => [`bg_soushen_${scene}`, skyOf(grade, 55)]),
  },
  'ui/hero': {
    img_yxxq_taizi: painting(420, 320, (ctx, w) => altar(ctx, w / 2, 225, 400)),
    dk_yxxq_xuanzhong: choice({ w: 98, round: true }),
    dk_yxxq_gouxuan: choice({ color: cinnabar.base }),
    dk_yxxq_yeqian1: tab('light', { w: 88, h: 76 }),
    dk_yxxq_yeqian2: tab('dark', { chosen: true, w: 88, h: 76 }),
    dk_yxxq_biaoqian: tag(jade.deep, { w: 116, h: 32 }),
    dk_yxxq_jineng: hoop(gold.base),
    dk_yxxq_shenbinghui: hoop(grey),
    dk_yxxq_shenbingzi: hoop(quality(4).frame),
    dk_yxxq_shenbingcheng: hoop(quality(5).frame),
    bq_yxxq_zhuli: corner(cinnabar.base, { text: '主力' }),
    bq_yxxq_manxing: stamp('已满星', { w: 150, h: 96 }),
    btn_yxxq_zhuanji: medallion('book', { color: indigo.base }),
    btn_yxxq_genghuan: medallion('people', { color: jade.base }),
    culture_btn_qiehuan: knob('refresh', { w: 30, color: jade.base }),
    wz_yxxq_sjcg: banner('升阶成功'),
    wz_yxsx_sxcg: banner('升星成功'),
    // what a level opens: a place for equipment, a skill, a secret skill
    unlock_1: item('armor', { color: indigo.base }),
    unlock_2: item('taiji'),
    unlock_3: item('scroll', { color: plum.base }),
  },
  'ui/HeroList': {
    img_yxlb_taizi: painting(180, 150, (ctx, w) => altar(ctx, w / 2, 92, 176)),
    dk_yxlb_liebiao: veil({ opacity: 50, radius: 10 }),
    dk_yxlb_mingzi: veil({ opacity: 72, radius: 6 }),
    wz_yxlb_kehecheng: button('#e8a92e', { w: 132, h: 38, text: '可合成' }),
    card_inviting: painting(166, 216, invitingRim),
    btn_yxlb_tuijian: medallion('banner', { color: jade.base }),
    dk_yxmj_juanzhou: painting(210, 18, roller),
    dk_yxmj_zhiyexianding: row({ w: 170, h: 36, color: paper.shade }),
    dk_yxmj_zhiyexianding2: row({ w: 170, h: 36, chosen: true }),
    dk_yxmj_name2: tag(gold.deep, { w: 130, h: 32 }),
    bq_yxmj_manji: stamp('已满级', { w: 150, h: 96 }),
    wz_yxmj_kjh: tag(cinnabar.base, { w: 88, h: 30, text: '可激活' }),
    wz_yxmj_ksj: tag(jade.base, { w: 88, h: 30, text: '可升级' }),
    wz_yxmj_hdmj: banner('习得秘技'),
    wz_yxmj_mjsj: banner('秘技升级'),
  },
  'ui/summon': {
    ...each(RARITIES, ({ grade, badge, text }) => [
      `icon_soushen_${badge}`,
      word(text, { h: 84, color: quality(grade).onInk }),
    ]),
    ...each(RARITIES, ({ grade }, k) => [
      `dk_soushen_butiao${k + 1}`,
      plate({ color: darker(quality(grade).deep, 0.6) }),
    ]),
    ...tagFrames(1),
    ...tagFrames(2),
    icon_soushen_xinyingxiong: tag(cinnabar.base, { w: 150, h: 50, text: '新英雄' }),
  },
  effect: {
    'shengjitexiao-anniu': light('burst'),
    'shengjitexiao-juese': light('pillar', { size: 2.4 }),
    shuaxinshuzhi: light('burst', { color: '#c8ffb0', size: 0.5 }),
    uiEft_shengjiecg: light('halo', { color: '#8a744a', size: 1.6 }),
    JSSX_ChengGongZi: light('halo', { color: '#8a744a', size: 1.3 }),
    JSSX_XingXing: light('burst', { size: 0.7 }),
    uiEft_gongmingyingxiong: light('pillar'),
    uiEft_gongmingka: light('glow'),
    uiEft_hdmj: light('glow', { size: 1.6 }),
    uiEft_fangsheguang: light('halo', { color: '#8a744a' }),
    uiEft_jiesuanty: light('halo', { color: '#6a5a3c', size: 1.4 }),
    ChouKa_light: light('halo', { color: '#a08850', size: 4 }),
    uiEft_hdmkrk_up: light('orbit', { size: 3 }),
  },
} satisfies Art
