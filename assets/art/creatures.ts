/*
 * Paints what the windows for spirit animals show, and builds the hatching of an egg as a collage.
 * `egg` turns a number of cracks and a motion into one animation; `knocked` and `rocking` call it
 * with motions of their own, and the export lines up the results: the egg appears, then knocks
 * that add a crack alternate with rocking, until it bursts into light. All of these animations
 * work on one set of layers. The icons of passive skills come from the creature data and those of
 * talents from a table of signs, so a new creature gets its icon without a change here.
 */
import { collage, type Motion } from '#art/collage.ts'
import {
  type Art,
  badge,
  bar,
  byQuality,
  card,
  each,
  groove,
  house,
  item,
  knob,
  light,
  medallion,
  painting,
  row,
  rune,
  scene,
  stamp,
  tag,
} from '#art/looks.ts'
import { halo, rays } from '#art/paint/ornaments.ts'
import { cloudSeat, eggCrack, eggShell, garden, gardenGate, grove, meadow, nest, rope } from '#art/paint/pastures.ts'
import { altar } from '#art/paint/rooms.ts'
import { cinnabar, gold, grey, indigo, jade, paper, quality } from '#art/style.ts'
import { creatures } from '#assets/data/creatures.ts'

/**
 * A key goes into the names of icons and its sign into their pictures: `atk` leads to names such
 * as `talent_atk_2`. Renaming a key therefore renames a whole row of icons.
 */
const TALENT_SIGNS = { hp: '命', atk: '攻', physicsDef: '防', magicDef: '抗', physicsDefPen: '破', magicDefPen: '透' }
/**
 * Shell and cracks share this size, so the cracks lie on the shell without any offset. The still
 * picture of the egg halves both sides, to 100 by 125.
 */
const EGG = { w: 200, h: 250 }

/**
 * The names are what `egg` and its callers refer to: its list of parts, its `glow`, and the `rays`
 * and `flash` of the last animation must match them. The three lights are additive, so they
 * brighten what is beneath them instead of covering it.
 */
const eggLayers = {
  rays: { picture: painting(520, 520, rays(18)), additive: true, tinted: true },
  glow: { picture: painting(420, 420, halo), additive: true, tinted: true },
  shell: { picture: painting(EGG.w, EGG.h, eggShell) },
  crack1: { picture: painting(EGG.w, EGG.h, eggCrack(0)) },
  crack2: { picture: painting(EGG.w, EGG.h, eggCrack(1)) },
  crack3: { picture: painting(EGG.w, EGG.h, eggCrack(2)) },
  flash: { picture: painting(700, 700, halo), additive: true },
}

/** The egg with so many cracks, all of which move with the shell. */
function egg(cracks: number, seconds: number, motion: Motion, lights: Record<string, Motion> = {}) {
  // The shell comes first and the slice takes one more than the number of cracks, so 0 gives the
  // bare shell and 2 gives shell, crack1 and crack2. All parts get the same motion; with different
  // ones the cracks would slide across the shell.
  const parts = ['shell', 'crack1', 'crack2', 'crack3'].slice(0, cracks + 1).map(part => [part, motion])
  // The light grows with the cracks: it swells from 0.3 to 0.5 and back for a whole egg, and from
  // 0.75 to 0.95 with three cracks. A fourth step would exceed full opacity. It ends at the value
  // it began with, so repeating it shows no jump.
  const glow = { fade: `0:${0.3 + cracks * 0.15} .5:${0.5 + cracks * 0.15} 1:${0.3 + cracks * 0.15}` }
  // `lights` is spread last: it adds layers such as the rays, and would replace the motion of a
  // part or the glow if it used the same name.
  return { seconds, color: gold.light, moves: { glow, ...Object.fromEntries(parts), ...lights } }
}
/**
 * Ends upright and at normal size, which is where `rocking` begins, so one can follow the other
 * without a jerk.
 */
const knocked = (cracks: number) =>
  egg(cracks, 0.4, { turn: '0:0 .2:12 .45:-10 .7:6 1:0', stretch: '0:1.08,.92 .3:1,1' })
/**
 * The more cracks, the faster the egg rocks: 1.6 seconds for a whole one, then 1.3, 1 and 0.7 for
 * three cracks.
 */
const rocking = (cracks: number) => egg(cracks, 1.6 - cracks * 0.3, { turn: '0:0 .25:3 .75:-3 1:0' })

/**
 * The suffixes of the card names run 5, 4, 3, 2, 1, 7, so the place in the list, not the number,
 * decides which picture a name gets. A passive skill's icon shows the first character of its name,
 * or nothing if the name is empty. The talent icons are built one attribute at a time and merged;
 * the attribute in the name keeps them from overwriting one another. Two of the night scenes share
 * seed 4, so they show one landscape, with and without the altar.
 */
export default {
  'ui/public2': byQuality('dk_lingshou_kapai', [5, 4, 3, 2, 1, 7], grade => card(quality(grade).frame)),
  'ui/Creatur': {
    dk_lingshou_xiong: badge({ w: 28, sign: 'male', color: indigo.base }),
    icon_lingshou_ci: badge({ w: 28, sign: 'female', color: '#d0608a' }),
    ...byQuality('dk_lingshou_', ['putong', 'youliang', 'xiyou', 'shishi', 'chuanshuo', 'shenhua'], grade =>
      tag(quality(grade).frame, { w: 190, h: 44 }),
    ),
    btn_lingshou_tianjia: knob('plus', { w: 96, color: gold.base }),
    btn_lingshou_tianjiazh: knob('plus', { w: 96, color: grey }),
    btn_lingshou_tujian: medallion('book'),
    btn_lingshou_huoqu: medallion('egg'),
    btn_lingshou_shenqing: medallion('letter'),
    dk_lingshou_cao: groove(),
    dk_lingshou_tiao: bar(jade.light),
    dk_lingshou_tiaojin: bar(gold.base),
    img_lingshou_kong: item('paw', { w: 96, color: paper.shade }),
    img_lingshou_dan: painting(EGG.w / 2, EGG.h / 2, eggShell),
    img_lingshou_yun: painting(300, 90, cloudSeat),
    img_lingshou_chao: painting(280, 110, nest),
    img_lingshou_yushoulin: painting(300, 240, grove),
    img_lingshou_sishoutai: house('pavilion', { w: 240, h: 226 }),
    img_lingshou_xianpu: painting(280, 200, gardenGate),
    img_lingshou_manji: stamp('已满级', { w: 150, h: 90 }),
    img_lingshou_manxing: stamp('已满星', { w: 150, h: 90 }),
    img_lingshou_weiyongyou: stamp('未拥有', { w: 150, h: 90, color: grey }),
    img_lingshou_yixuanze: stamp('已选择', { color: jade.base }),
    img_lingshou_yishenqing: stamp('已申请', { color: indigo.base }),
    img_lingshou_bukexuan: stamp('使用中', { color: grey }),
    bq_lingshou_dacheng: tag(jade.base, { w: 84, h: 28 }),
    bq_xianpu_caiji: tag(gold.deep, { w: 84, h: 28 }),
    bq_xianpu_chuzhan: tag(cinnabar.base, { w: 84, h: 28 }),
    dk_xianpu_tiaomu: row({ color: jade.pale, accent: jade.light }),
    dk_xianpu_tiaomu2: row({ color: paper.aged, accent: paper.shade }),
    img_xianpu_sheng: painting(300, 8, rope),
    btn_xianpu_shouyuan: medallion('paw', { w: 92 }),
    btn_xianpu_tansuo: medallion('mountain', { w: 92 }),
    btn_xianpu_jilu: medallion('scroll'),
    btn_xianpu_shuaxin: medallion('herb'),
    btn_xianpu_huijia: medallion('pagoda', { w: 92 }),
    icon_yuanbao: item('jade', { w: 34, color: jade.base }),
  },
  icon: {
    Item_5001: item('fruit', { color: cinnabar.light }),
    Item_5003: item('drop', { color: '#6fc4e8' }),
    Item_5100: item('egg', { color: paper.light }),
    Item_7020: item('egg', { color: gold.light }),
    ...each(creatures, ({ figure, skills }) => [
      `spirit_${figure}_passive`,
      rune(skills.passive.name[0] ?? '', { color: jade.base }),
    ]),
    ...Object.assign(
      {},
      ...Object.entries(TALENT_SIGNS).map(([attribute, sign]) =>
        byQuality(`talent_${attribute}_`, ['', 2, 3, 4, 5], grade => rune(sign, { color: quality(grade).frame })),
      ),
    ),
  },
  imgs: {
    bg_lingshou_xianshan: scene('mountains', { seed: 7, over: meadow }),
    bg_lingshou_sishoutai: scene('night', { seed: 4, over: (ctx, w, h) => altar(ctx, w / 2 - 170, h * 0.76, 560) }),
    bg_lingshou_liebiao: scene('night', { seed: 4 }),
    bg_lingshou_yushoulin: scene('forest', { seed: 3 }),
    bg_lingshou_xianpu: scene('mountains', { seed: 11, over: garden }),
  },
  effect: {
    uiEft_lingshoushengji: light('pillar', { size: 2.4, lift: 190 }),
    uiEft_lingshoudan: collage('uiEft_lingshoudan', eggLayers, {
      kaidan1: egg(0, 0.5, { stretch: '0:.2,.2 .7:1.1,1.1 1:1,1' }),
      'kaidan1-2': rocking(0),
      kaidan2: knocked(1),
      'kaidan2-1': rocking(1),
      kaidan3: knocked(2),
      'kaidan3-2': rocking(2),
      kaidan4: knocked(3),
      'kaidan4-2': rocking(3),
      kaidan5: egg(
        3,
        0.9,
        { turn: '0:0 .1:10 .2:-10 .3:10 .4:-10 .5:0', stretch: '0:1,1 .5:1.1,1.1 1:1.3,1.3', fade: '0:1 .6:1 1:0' },
        { rays: { turn: '0:0 1:60', fade: '0:0 .5:1 1:1' }, flash: { fade: '0:0 .5:.2 1:1' } },
      ),
    }),
  },
} satisfies Art
