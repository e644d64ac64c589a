/*
 * Lists the pictures, effects and particles of the main screen, most of them built from shared
 * looks with a few options. The painters at the top add what those looks lack: gold lines, name
 * boards, captions and a darkening strip. One table of entrances is turned into two sets of
 * medallions, small ones for the screen and large ones for the icon group, so both sets keep the
 * same motifs and colours.
 */
import { cityFigures } from '#art/city/figures.ts'
import {
  type Art,
  bubble,
  digits,
  each,
  hoop,
  item,
  knob,
  light,
  mark,
  medallion,
  painted,
  painting,
  plate,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, darker, disc, letter, lighter, type Painter, rim, sheer, wash } from '#art/paint/brush.ts'
import type { Motif } from '#art/paint/emblems.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, leaf, plum } from '#art/style.ts'
import { zhucheng } from '#art/zhucheng.ts'

/** A gold line along the upper and the lower edge of a band whose ends fade. */
const goldLines: Painter = (ctx, w, h) => {
  // Opacities from the left end to the right one. The zeros at the ends make the lines run out
  // softly, as the band itself does.
  const shades = [0, 0.9, 0.9, 0.9, 0].map(share => sheer(gold.base, share))
  // Each line is 2 thick and keeps 5 pixels from its edge: with a height of 100 they cover 5 to 7
  // and 93 to 95. That is inside the 14 pixel borders of the plate that uses them.
  for (const y of [5, h - 7]) box(ctx, 0, y, w, 2, 0, wash(ctx, shades, 0, w, true))
}

/** The lacquered board that bears a building's name. */
const board = (color: string, trim: string = gold.light) =>
  painting(136, 36, (ctx, w, h) => {
    // The dark back is a little larger than the face painted over it, so it shows as an outline of
    // 1 pixel at the top and sides and 2 at the bottom.
    box(ctx, 4, 0, w - 8, h, 10, darker(color, 0.5))
    box(ctx, 5, 1, w - 10, h - 3, 9, wash(ctx, [lighter(color, 0.18), color, darker(color, 0.25)], 0, h))
    rim(ctx, 7, 3, w - 14, h - 7, 7, trim, 1.2)
    // The studs reach from 0.5 to 9.5 pixels from each side. This is why the board itself starts
    // at 4: the studs stick out beyond it without being cut off by the picture's edge.
    for (const x of [5, w - 5]) disc(ctx, x, h / 2, 4.5, trim)
  })

/**
 * Returns a painter to lay over a medallion. Size and distance from the lower edge are fixed
 * pixels that don't grow with the picture, so they suit the width of 104 that both captioned
 * medallions have; check them when that width changes.
 */
const caption =
  (words: string): Painter =>
  (ctx, w, h) =>
    letter(ctx, words, w / 2, h - 16, { size: 25, fill: gold.pale, rim: ink.deep, rimWidth: 6, font: fonts.brush })

/**
 * The colour changes from top to bottom only, from clear to 0.82 opaque. All columns are alike, so
 * a picture 16 pixels wide is enough for a strip of any length.
 */
const dusk: Painter = (ctx, w, h) =>
  box(ctx, 0, 0, w, h, 0, wash(ctx, [sheer(jade.deep, 0), sheer('#143a35', 0.5), sheer('#102a28', 0.82)], 0, h))

/** The pictures of the entrances: what they show, on which ground and in which colour. */
const entrances = {
  yingxiong: ['people', cinnabar.deep, gold.base],
  beibao: ['bag', jade.deep, gold.base],
  richang: ['book', indigo.deep, cinnabar.base],
  bianqiang: ['flame', jade.deep, cinnabar.base],
  lingbao: ['gourd', plum.deep, gold.base],
  gubao: ['cauldron', indigo.deep, jade.light],
  lingshou: ['paw', jade.deep, gold.light],
  youxiang: ['letter', jade.deep, gold.base],
  haoyou: ['people', jade.deep, jade.light],
  qiandao: ['charm', jade.deep, gold.base],
  tap: ['lamp', jade.deep, cinnabar.base],
  gonghui: ['banner', indigo.deep, cinnabar.base],
  shanhai: ['mountain', indigo.deep, jade.light],
  zhuxian: ['scroll', cinnabar.deep, gold.base],
  paiqian: ['boat', indigo.deep, cinnabar.base],
  kuaisu: ['hourglass', plum.deep, gold.base],
  tuoguan: ['taiji', plum.deep, indigo.base],
  tiandao: ['crown', plum.deep, gold.base],
  shouling: ['blade', cinnabar.deep, gold.base],
  xinyingxiong: ['fan', plum.deep, gold.base],
  hsbz: ['bone', indigo.deep, gold.base],
  xianshi: ['chest', cinnabar.deep, gold.base],
  fuli: ['fruit', cinnabar.deep, cinnabar.light],
  shouchong: ['chestopen', cinnabar.deep, gold.base],
  qiri: ['flower', cinnabar.deep, gold.base],
  shangpu: ['dish', cinnabar.deep, gold.base],
  lilian: ['cauldron', jade.deep, gold.base],
  huodong: ['drum', gold.deep, cinnabar.base],
  chongzhi: ['ingot', cinnabar.deep, gold.base],
  libao: ['silk', cinnabar.deep, jade.base],
  bari: ['bell', cinnabar.deep, gold.base],
  // only announcements and recommendations show these
  soushen: ['pagoda', cinnabar.deep, gold.base],
  jishi: ['coins', jade.deep, gold.base],
  shop: ['boat', jade.deep, cinnabar.base],
  guaji: ['chestopen', jade.deep, gold.base],
  guixu: ['pagoda', indigo.deep, indigo.light],
  xunxian: ['mountain', jade.deep, jade.pale],
  paihang: ['crown', indigo.deep, gold.base],
} as const satisfies Record<string, readonly [Motif, ground: string, color: string]>

/**
 * Makes one medallion for each row of the table and names it by prefix and key: with the prefix
 * 'gongneng_', the row beibao becomes gongneng_beibao, a bag on deep jade with a gold accent. The
 * table's ground is passed as the medallion's colour, and the table's colour as its accent. A new
 * row therefore adds a picture to both sets.
 */
const entranceLooks = (prefix: string, w: number) =>
  each(Object.entries(entrances), ([name, [motif, color, accent]]) => [
    `${prefix}${name}`,
    medallion(motif, { w, color, accent }),
  ])

/**
 * Where sets are spread into a group, a later key replaces an equal earlier one, so an entrance
 * called guihua or rushi would lose its small medallion to the large one written below. Among the
 * particles, the pairs for life, speed, direction and size run from low to high: 80 to 100 is a
 * narrow fan, 0 to 360 the full circle.
 */
export default {
  'ui/main': {
    // the combat power, and what it has risen by
    dk_zhanli_zhanli: plate({ w: 480, h: 76, opacity: 80 }),
    ...digits('wz_zhanli_', { w: 26, h: 36 }),
    ...digits('wz_zhanli_zengjia', { w: 20, h: 28, color: '#5fae48' }, { 10: '+' }),
    ...entranceLooks('an_zhucheng_', 72),
    an_zhucheng_guihua: medallion('pagoda', { w: 104, color: jade.base, accent: cinnabar.base, over: caption('主城') }),
    an_zhucheng_rushi: medallion('sword', {
      w: 104,
      color: cinnabar.base,
      accent: indigo.light,
      over: caption('出征'),
    }),
    an_zhucheng_shensuo: knob('right', { w: 36 }),
    an_zhucheng_biaoqing: painted('face', { text: '1', w: 40 }),
    wz_zhucheng_zhanli: word('战力', { h: 22 }),
    dk_zhucheng_jzbqteshu: board(cinnabar.base),
    dk_zhucheng_jzbq: board(jade.deep),
    dk_zhucheng_jzbq2: board(indigo.deep),
    dk_zhucheng_jzbqhui: board('#66706e', '#c3c8c0'),
    dk_zhucheng_dibu: painting(16, 120, dusk),
    dk_zhucheng_di: veil({ color: ink.black, opacity: 62, radius: 12 }),
    dk_zhucheng_qipao: bubble({ w: 80, h: 40 }),
    dk_zhucheng_paopao: hoop(indigo.light, { w: 76 }),
    icon_zhucheng_mingshi: item('crystal', { w: 50, color: plum.base }),
    icon_zhucheng_paiming: item('crown', { w: 28 }),
    bq_zhucheng_xitong: tag(cinnabar.base, { w: 48, text: '系统' }),
    bq_zhucheng_shijie: tag(jade.base, { w: 48, text: '世界' }),
    wz_gongneng_kaiqi: word('新功能开启', { h: 60 }),
    wz_dengji_tisheng: word('等级提升', { h: 76 }),
    icon_dengji_jiantou: mark('right', { w: 48, color: leaf }),
    dk_zhucheng_hengfu: plate({ w: 400, h: 100, opacity: 90, borders: [100, 14, 100, 14], over: goldLines }),
    // the curtain before a fight, and the cover that its scenes tint
    black: veil({ color: '#000000', opacity: 100, radius: 0 }),
    white: veil({ color: '#ffffff', opacity: 100, radius: 0 }),
  },
  'ui/game': { dk_zhandou_zhandoukaishi: plate({ w: 320, h: 80, color: '#5a1f18' }) },
  'ui/funPreview': { icon_zhucheng_gongnenyugao: medallion('mirror', { color: indigo.deep, accent: indigo.light }) },
  icon: entranceLooks('gongneng_', 140),
  others: { zhucheng_gong: painted('city', { w: 1800, h: 772 }) },
  effect: {
    ZhuCheng: zhucheng,
    ...cityFigures,
    zhanli: light('burst', { core: '', size: 0.9 }),
    XGNKQ_GuangQiu: light('orb', { color: gold.light, once: 'fly', loop: 'fly' }),
    XGNKQ_Shang: light('burst', { color: gold.light, size: 1.6 }),
    XGNKQ_Xia: light('halo', { size: 2.4 }),
    uiEft_dengjitisheng: light('halo', { size: 2.2 }),
    uiEft_bossrukou1: light('orbit', { color: cinnabar.light, size: 0.6 }),
    uiEft_bossrukou2: light('orbit', { color: plum.light, size: 0.6 }),
    uiEft_shouchong: light('orbit', { size: 0.6 }),
    uiEft_bizuo: light('orbit', { size: 0.6, named: { uiEft_bizuo2: 'beckon' } }),
  },
  particles: {
    XGNKQ_lizi: {
      color: gold.light,
      rate: 30,
      life: [1, 2],
      speed: [60, 150],
      direction: [80, 100],
      size: [10, 24],
      area: [860, 30],
    },
    shubiao: {
      color: gold.light,
      rate: 90,
      life: [0.3, 0.6],
      speed: [10, 60],
      direction: [0, 360],
      size: [14, 30],
      gravity: 90,
    },
  },
} satisfies Art
