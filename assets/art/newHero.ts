/*
 * Draws what belongs to a new hero's event: panels, tabs and buttons in dark reds and gold, his
 * own figure, and three backgrounds. Banners, spears and boulders are props drawn around their
 * foot and scattered over the backgrounds, while the altar is painted at a fixed place. The two
 * moods share most of their settings, and the finished pictures are grouped by where they are
 * used.
 */
import { type Art, bar, item, medallion, painting, panel, plate, scene, tab, tag, word } from '#art/looks.ts'
import { type Canvas, darker, dice, disc, fill, glow, line, type Painter, ring, sheer, wash } from '#art/paint/brush.ts'
import { drawFigure } from '#art/paint/figureDrawings.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { boulder, crack, type Prop, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, plum } from '#art/style.ts'

// The war camp of the new hero: a red evening, with his banners and weapons planted in the ground.

const evening: Mood = {
  ...moods.fire,
  sky: ['#1d0d12', '#5e1f1c', '#d9743a'],
  far: '#6b2c28',
  near: '#34161a',
  ground: '#4a2620',
  light: '#ffbe70',
  steep: 0.85,
  has: ['sun', 'clouds', 'embers'],
}
/**
 * Takes over the steepness of the evening and replaces its colours. The list in has is replaced as
 * a whole, not merged, so sun and clouds are gone.
 */
const night: Mood = {
  ...evening,
  sky: ['#120a10', '#381419', '#7c3226'],
  far: '#3f1b20',
  near: '#210f14',
  ground: '#2f191a',
  light: '#e88a4a',
  has: ['moon', 'embers'],
}

/**
 * The pole's foot is the origin and the cloth hangs at negative y, so a banner stands on the spot
 * where it is placed. The first roll sets the wave, from 4 to 10, and the second picks the red
 * cloth in about six of ten cases.
 */
const banner: Prop = (ctx, roll) => {
  const [wave, cloth] = [4 + roll() * 6, roll() > 0.4 ? cinnabar.deep : '#241a1e']
  line(ctx, 'M0 0V-100', '#1a0f0e', 2.4)
  // The wave lifts the upper edge and lowers the lower one: with 6, their control points lie at
  // -103 and -38.
  fill(ctx, `M1 -97Q16 ${-97 - wave} 34 -94L30 -78L36 -62L28 -46Q14 ${-44 + wave} 1 -50Z`, cloth)
  // Repeats the upper curve of the cloth with the same wave, so the gold trim follows the edge
  // however far it bends.
  fill(ctx, `M1 -97Q16 ${-97 - wave} 34 -94L33 -90Q16 ${-93 - wave} 1 -92Z`, gold.deep)
  disc(ctx, 15, -71, 7, sheer(gold.base, 0.75))
  fill(ctx, 'M0 -112L4 -100L0 -96L-4 -100Z', '#c8b08a')
}

const spear: Prop = (ctx, roll) => {
  // Leans by up to 15 to either side.
  const lean = (roll() - 0.5) * 30
  line(ctx, `M0 0L${lean} -82`, '#22130f', 2.2)
  // The factor 1.2 carries the tip on in the direction of the shaft: with a lean of 10 the shaft
  // ends at 10, -82 and the tip at 12, -100.
  fill(ctx, `M${lean - 4} -80L${lean * 1.2} -100L${lean + 4} -80Z`, '#9c8f84')
  line(ctx, `M${lean - 4} -78Q${lean} -70 ${lean + 5} -77`, cinnabar.base, 2.4)
}

/**
 * The stretch of ground where spears stand, used by two backgrounds. It is a constant pair because
 * a plain array would lose its fixed length of two.
 */
const ground = [560, 660] as const
/**
 * Listed from the back to the front: the ranges move down the picture from banners to boulders to
 * spears.
 */
const camp = together(
  strew(banner, 7, [480, 530], [130, 210]),
  strew(boulder('#2c171a'), 6, [520, 560], [30, 70]),
  strew(spear, 15, ground, [90, 170]),
)

/** Rings of bronze that glow from below: the ground on which heroes are called. */
function drawRings(ctx: Canvas, x: number, y: number, radius: number): void {
  ctx.save()
  ctx.translate(x, y)
  // Flattens all that follows, so circles can be drawn as if seen from above and appear as
  // ellipses. A radius of 330 becomes 330 across by 99 down.
  ctx.scale(1, 0.3)
  disc(ctx, 0, 0, radius * 1.3, glow(ctx, 0, 0, radius * 1.3, [sheer('#ff9a4a', 0.75), sheer('#ff7a3a', 0)]))
  disc(ctx, 0, 0, radius, '#3a1c18')
  // The two outer rings, above a share of 0.9, get the thicker line.
  for (const share of [1, 0.93, 0.66, 0.6, 0.3]) ring(ctx, 0, 0, radius * share, gold.deep, share > 0.9 ? 7 : 4)
  for (let beam = 0; beam < 16; beam++) {
    // The turns add up, and sixteen of them make a full circle. Each beam fills the gap between
    // the rings at 0.66 and 0.93.
    ctx.rotate(Math.PI / 8)
    fill(ctx, `M${radius * 0.68} -7L${radius * 0.9} 0L${radius * 0.68} 7Z`, gold.base)
  }
  ctx.restore()
}

const altar: Painter = (ctx, w) => drawRings(ctx, w / 2 - 110, 556, 330)

/** A cloth that hangs from a rod, its lower end cut to points. */
const pennant =
  (color: string): Painter =>
  (ctx, w, h) => {
    // Seeded by the width, so the two large pennants, both 240 wide, have their threads in the
    // same places and differ in colour alone.
    const roll = dice(w)
    fill(ctx, `M6 10H${w - 6}V${h - 26}L${w * 0.75} ${h - 4}L${w / 2} ${h - 24}L${w / 4} ${h - 4}L6 ${h - 26}Z`, color)
    // The path closes straight from the middle notch to the upper left corner, which leaves the
    // shade to the right of a slanting fold.
    fill(ctx, `M6 10H${w - 6}V${h - 26}L${w * 0.75} ${h - 4}L${w / 2} ${h - 24}Z`, sheer(darker(color, 0.6), 0.25))
    for (let thread = 0; thread < 9; thread++) {
      const x = 12 + roll() * (w - 24)
      // Ends at h - 34, above the highest cut of the lower edge at h - 26, so that no thread hangs
      // out of the cloth.
      line(ctx, `M${x} 16V${h - 34}`, sheer('#ffffff', 0.05), 1.5)
    }
    // Painted last, as the rod at 4 to 14 has to hide the upper edge of the cloth, which begins at
    // 10.
    fill(ctx, `M0 4H${w}V14H0Z`, wash(ctx, [gold.light, gold.deep], 4, 14))
  }

/** The hero from head to foot, or what a picture of this height shows of him. */
const hero =
  (height: number, feet: number): Painter =>
  (ctx, w) => {
    // The feet may lie below the picture. In the one 460 high they are at 575, so his legs are cut
    // off; in the one 680 high they are at 670 and he is seen whole.
    ctx.save()
    // his blade reaches far ahead
    ctx.translate(w / 2 - height / 13, feet)
    drawFigure(ctx, 'chiyou', height)
    ctx.restore()
  }

/**
 * Plain and highlighted versions, such as the two large pennants or the two connecting bars, have
 * equal sizes, so one can take the other's place without moving anything. Keep them equal when
 * changing either.
 */
export default {
  'ui/newHeroActy': {
    dk_cebian: plate({ color: '#1a0c0e', opacity: 72 }),
    dk_yeqian: tab('light'),
    dk_yeqian_xuanzhong: tab('light', { chosen: true }),
    dk_tiaomu: panel({ plain: true, color: '#f4e3c6', accent: '#a4532f' }),
    dk_tiaomu_liang: panel({ plain: true, color: '#fff0c0', accent: gold.base }),
    dk_qizhi: painting(150, 210, pennant(cinnabar.deep)),
    dk_qizhi_da: painting(240, 560, pennant('#5a1f1c')),
    dk_qizhi_liang: painting(240, 560, pennant('#b5672c')),
    // the days of sign-in and week card, dark, and bright where something waits
    dk_tian: panel({ plain: true, color: '#3a1b1a', accent: '#8a5a3a' }),
    dk_tian_liang: panel({ plain: true, color: '#8f3f24', accent: gold.light }),
    dk_lianxian: bar('#4a3430', { w: 12, h: 40 }),
    dk_lianxian_liang: bar(gold.base, { w: 12, h: 40 }),
    bq_chaozhi: tag(cinnabar.base, { text: '必买', w: 72, h: 28 }),
    bq_fanli: tag(gold.deep, { w: 72, h: 28 }),
    wz_qiandao: word('日日来会', { w: 64, upright: true, color: gold.light }),
    img_zhouka: item('banner', { w: 150, color: gold.base }),
    btn_baoxiang: item('chest', { w: 110, color: cinnabar.base }),
    wz_bingzhu: word('九黎兵主', { w: 84, upright: true, color: gold.light }),
    dk_duihuan: panel({ plain: true, color: '#2c1415', accent: gold.deep }),
    bq_keduihuan: tag(cinnabar.base, { text: '可兑换', w: 110, h: 34 }),
    btn_qiandao: medallion('scroll', { w: 92, color: cinnabar.deep, accent: gold.light }),
    btn_libao: medallion('chest', { w: 92, color: cinnabar.deep, accent: gold.light }),
    btn_haoli: medallion('crown', { w: 92, color: cinnabar.deep, accent: gold.light }),
    btn_soushen: medallion('flame', { w: 92, color: gold.deep, accent: gold.pale }),
    btn_shilian: medallion('blade', { w: 92, color: gold.deep, accent: gold.pale }),
    btn_baoku: medallion('banner', { w: 92, color: cinnabar.deep, accent: gold.light }),
    dk_dengjijijing_dengji1: tag(gold.deep, { w: 104, h: 40 }),
    dk_dengjijijing_dengji2: tag('#6c6c6c', { w: 104, h: 40 }),
  },
  icon: {
    gongneng_xinxian: medallion('banner', { w: 140, color: cinnabar.deep, accent: gold.light }),
    Item_56001: item('banner', { color: plum.base }),
    img_chouka_chiyoushenbing: item('blade', { w: 150, color: gold.base }),
  },
  roleBig: {
    // his horns don't fit into the usual cut
    chiyou: painting(520, 460, hero(480, 575)),
    chiyou_chuzheng: painting(760, 680, hero(540, 670)),
  },
  imgs: {
    newhero_hub: scene(evening, { seed: 11, over: camp }),
    newhero_pages: scene(night, {
      seed: 4,
      over: together(strew(banner, 5, [470, 520], [110, 170]), strew(spear, 9, ground, [80, 130])),
    }),
    newhero_altar: scene(night, {
      seed: 8,
      over: together(
        strew(crack('#ff8a4a'), 9, [560, 690], [60, 130]),
        strew(banner, 8, [470, 500], [150, 230]),
        altar,
      ),
    }),
  },
} satisfies Art
