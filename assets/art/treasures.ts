/*
 * Turns a table of motifs and colours into the treasures' icons, and adds the pictures and effects
 * of their windows. Each treasure yields two icons, one of the default size with a prefix to its
 * key and a larger one under the bare key. The list of grades drives both collages and the shard
 * icons, so a new grade there adds animations and an icon at once. Two painters of this file do
 * the special work: one makes the beams of the draw's effect, the other the scene behind it.
 */
import { collage } from '#art/collage.ts'
import {
  type Art,
  badge,
  button,
  corner,
  each,
  item,
  mark,
  medallion,
  painting,
  panel,
  plate,
  room,
  row,
  scene,
  seal,
  stamp,
  tab,
  tag,
  veil,
} from '#art/looks.ts'
import { box, disc, glow, type Painter, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { halo, inviting, rays } from '#art/paint/ornaments.ts'
import { altar } from '#art/paint/rooms.ts'
import { cinnabar, gold, indigo, ink, jade, leaf, paper, plum, quality } from '#art/style.ts'

/** The thing that each treasure is, and its colour. */
const treasures = Object.entries<readonly [Motif, string]>({
  shennongding: ['cauldron', '#5f9478'],
  fuxiqin: ['zither', '#9a5f3a'],
  huayingjian: ['sword', '#e6b13f'],
  kongtongyin: ['token', '#6aa58c'],
  hetu: ['scroll', '#3f86b5'],
  luoshu: ['book', '#2f7a68'],
  lianyaohu: ['bottle', '#8a4fb0'],
  kuiniugu: ['drum', '#b9422f'],
  baoliandeng: ['lamp', '#e58aa6'],
  chiyouqi: ['banner', '#8f2c2c'],
  suihouzhu: ['orb', '#9fd8e6'],
  heshibi: ['jade', '#cfe3c8'],
  bajiaoshan: ['fan', '#5f9a45'],
  zijinling: ['bell', '#a777c9'],
  zhaodanjing: ['mirror', '#c79a48'],
  yeguangbei: ['cup', '#7fcfae'],
  denglinzhang: ['staff', '#ee9a9a'],
  xuanhu: ['gourd', '#d9923c'],
  qingluanyu: ['feather', '#3fa3b5'],
  guanyuecha: ['boat', '#b58a55'],
  bagualu: ['cauldron', '#c2622f'],
  hunyuantaiji: ['taiji', '#39465e'],
  xirang: ['mountain', '#b08a4f'],
  xunbaoyao: ['key', '#d8b04a'],
  zhaoxianfan: ['banner', '#8f6bd0'],
  shanhetu: ['scroll', '#5f9a6b'],
  yaochipantao: ['fruit', '#f29a8e'],
  fusangzhi: ['herb', '#e0873a'],
  langhuance: ['book', '#8fc4b0'],
  yuegui: ['flower', '#f2d38a'],
  zhulongdeng: ['lamp', '#d8503c'],
  wuseshi: ['orb', '#d98a5f'],
  yinhunchan: ['jade', '#7fa9c9'],
  jingweiyu: ['feather', '#c9586a'],
  dukanghu: ['gourd', '#a86f3d'],
  jubaopen: ['dish', '#d8b04a'],
  xunlongpan: ['taiji', '#b58a55'],
  yujingping: ['bottle', '#cfe3f0'],
  qingniaoxin: ['letter', '#5fa9b5'],
  qiuxianling: ['ticket', '#b980d8'],
})

/**
 * The name becomes part of the animations' names, and the number picks the colours and ends the
 * shard icons' names, from Item_32902 to Item_32906. The flame icons don't follow this list: they
 * have their own grades 2 to 5, which become Item_16 to Item_19.
 */
const GRADES = Object.entries({ lv: 2, lan: 3, zi: 4, cheng: 5, hong: 6 })
const LAMPLIGHT = '#ffd98a'

/** A slowly turning light in the colour of each quality. */
const qualityGlow = collage(
  'uiEft_gubao_pinzhi',
  {
    halo: { picture: painting(190, 190, halo), tinted: true },
    rays: { picture: painting(180, 180, rays(12)), tinted: true, additive: true },
  },
  Object.fromEntries(
    GRADES.map(([name, grade]) => [
      name,
      {
        seconds: 6,
        color: quality(grade).onInk,
        moves: { halo: { fade: '0:0.5 0.5:0.75 1:0.5' }, rays: { turn: '0:0 1:60', fade: '0:0.4', steady: true } },
      },
    ]),
  ),
)

/** White light that stands on the lower edge of its box and fades upwards and to the sides. */
const beam: Painter = (ctx, w, h) => {
  // Sideways the white goes from clear to full and back to clear. It stays white because the
  // layers that use it are either tinted with an animation's colour or meant to shine white.
  box(ctx, 0, 0, w, h, 0, wash(ctx, [sheer('#ffffff', 0), '#ffffff', sheer('#ffffff', 0)], 0, w, true))
  // In this mode a new shape paints nothing itself: it keeps what is there in proportion to its
  // own opacity. The upright wash below so multiplies with the sideways one, and in the middle
  // column full white becomes 0.8 halfway up and nothing at the top.
  ctx.globalCompositeOperation = 'destination-in'
  box(ctx, 0, 0, w, h, 0, wash(ctx, [sheer('#ffffff', 0), sheer('#ffffff', 0.8), '#ffffff'], 0, h))
  // The mode belongs to the canvas and outlives this painter. Left as it was, whatever is painted
  // next on the same canvas would cut the beam instead of covering it.
  ctx.globalCompositeOperation = 'source-over'
}

/**
 * Times are shares of the animation, and a stretch is width, then height. In 0.9 seconds the light
 * is full after 0.135, begins to fade at 0.585 and is gone at the end, while the width opens from
 * a tenth and closes to a half. The height stays at 1, so the beams don't leave the ground.
 */
const FLARE = { fade: '0:0 0.15:1 0.65:1 1:0', stretch: '0:0.1,1 0.2:1,1 1:0.5,1' }

/** Breaks out of the ground where a draw has found something: a great one for a treasure, a small one for the rest. */
const pillars = collage(
  'uiEft_xunbao_guangzhu',
  {
    floor: { picture: painting(150, 44, halo), tinted: true },
    small: { picture: painting(44, 220, beam), y: 110, tinted: true },
    great: { picture: painting(110, 520, beam), y: 260, tinted: true },
    core: { picture: painting(30, 460, beam), y: 230, additive: true },
  },
  Object.fromEntries(
    GRADES.flatMap(([name, grade]) => {
      // The colour reaches only the tinted layers, so the core stays white inside a great pillar.
      // Each beam's y is half its height, such as 110 of 220, which puts its foot on the middle of
      // the floor's light; change both together.
      const play = { seconds: 0.9, color: quality(grade).onInk }
      // Two entries for each grade, which flatMap puts into one flat list. A plain map would nest
      // them, and Object.fromEntries could not read them as name and animation.
      return [
        [`uiEft_xiaogz_${name}`, { ...play, moves: { floor: FLARE, small: FLARE } }],
        [`uiEft_dagz_${name}`, { ...play, moves: { floor: FLARE, great: FLARE, core: FLARE } }],
      ]
    }),
  ),
)

/** An open chest on an altar, shining over the wilds. */
const hoard: Painter = (ctx, w, h) => {
  // Everything below is placed from this point, to the right of the middle, so the whole group
  // moves with it.
  const [x, y] = [w / 2 + 60, h * 0.6]
  // The light comes first, because the altar and the chest have to cover it.
  disc(
    ctx,
    x,
    y - 70,
    300,
    glow(ctx, x, y - 70, 300, [sheer(LAMPLIGHT, 0.6), sheer(LAMPLIGHT, 0.15), sheer(LAMPLIGHT, 0)]),
  )
  altar(ctx, x, y, 440, LAMPLIGHT)
  drawMotif(ctx, 'chestopen', x, y - 82, 220, cinnabar.base)
  // Offsets from the altar's point, mirrored left and right to form an arch over the chest. The
  // colours repeat those of the table of treasures by hand, so a change there has to be made here
  // too.
  const finds = [
    ['mirror', -250, -150, '#c79a48'],
    ['cauldron', -135, -245, '#5f9478'],
    ['sword', 135, -245, '#e6b13f'],
    ['lamp', 250, -150, '#e58aa6'],
  ] as const
  for (const [motif, dx, dy, color] of finds) {
    // The glow reaches zero at 66, the disc's own radius, so no edge shows. It has to be painted
    // before its motif.
    disc(ctx, x + dx, y + dy, 66, glow(ctx, x + dx, y + dy, 66, [sheer(LAMPLIGHT, 0.7), sheer(LAMPLIGHT, 0)]))
    drawMotif(ctx, motif, x + dx, y + dy, 84, color)
  }
}

/**
 * The order counts: a colour's place plus one ends the tag's name, so jade is bq_gubao_shuxin1 and
 * indigo bq_gubao_shuxin4.
 */
const TAG_COLORS = [jade.deep, cinnabar.deep, plum.deep, indigo.deep]

/** The treasures and their windows. */
export default {
  icon: {
    ...each(treasures, ([key, [motif, color]]) => [`Gubao_${key}`, item(motif, { color })]),
    ...each(treasures, ([key, [motif, color]]) => [key, item(motif, { color, w: 240 })]),
    ...each(GRADES, ([, grade]) => [`Item_3290${grade}`, item('shard', { color: quality(grade).frame, text: '万' })]),
    ...each([2, 3, 4, 5], grade => [`Item_${14 + grade}`, item('flame', { color: quality(grade).frame, text: '天' })]),
  },
  imgs: {
    bg_gubao: room({ color: jade.deep, accent: LAMPLIGHT }),
    bg_gubao_taozhuang: room({ color: plum.deep, accent: LAMPLIGHT }),
    bg_gubao_xunbao: scene('night', { seed: 11, over: hoard }),
  },
  'ui/GuBao': {
    dk_gubao_taizi: painting(170, 120, (ctx, w) => altar(ctx, w / 2, 60, 160)),
    dk_gubao_gui: veil({ color: ink.black, opacity: 66, radius: 14 }),
    dk_gubao_ge: panel({ w: 120, plain: true, color: '#33302e', accent: gold.deep }),
    dk_gubao_xiaoxuanzhong: tab('light', { chosen: true }),
    dk_gubao_xiaoweixuanzhong: tab('light'),
    dk_gubao_tishi: plate({ opacity: 80 }),
    dk_gubao_shuxing: row({ color: paper.aged, accent: paper.shade }),
    dk_gubao_jia: mark('plus', { w: 44, color: paper.light }),
    dk_gubao_yiguoqi: stamp('已过期', { color: '#ff6a55' }),
    bq_gubao_zhu: seal('至', { w: 30, color: cinnabar.base }),
    bq_gubao_bei: seal('宝', { w: 30, color: jade.base }),
    bq_gubao_te: seal('特', { w: 30, color: plum.base }),
    bq_gubao_teshu: corner(plum.base, { text: '特殊' }),
    bq_gubao_xin: tag(cinnabar.base, { w: 36, text: '新' }),
    btn_gubao_hechen: button('#e8a92e', { w: 132, h: 38, text: '可激活' }),
    activation_light: painting(160, 232, inviting(['#6b4a1c', '#8f6526', '#4d3415'])),
    btn_gubao_jlyl: medallion('scroll', { color: indigo.deep }),
    ...each(TAG_COLORS, (color, index) => [`bq_gubao_shuxin${index + 1}`, tag(color)]),
  },
  'ui/hero': {
    dk_yxxq_cebian: tab('light', { w: 96, h: 70 }),
    dk_yxxq_cebian1: tab('dark', { chosen: true, w: 96, h: 70 }),
  },
  'ui/public': { img_gubao_taozhuangdian: badge({ w: 20, color: leaf }) },
  effect: {
    uiEft_gubao_pinzhi: qualityGlow,
    uiEft_xunbao_guangzhu: pillars,
  },
} satisfies Art
