/*
 * Paints the equipment ring and the atlas pages itself and takes the other pictures from the
 * shared looks. Where a picture comes in several qualities, `byQuality` gets a prefix, a list of
 * endings and a function that makes the picture for a grade; that function looks up its colours
 * with `quality`. The equipment slots are numbered by their own table instead.
 */
import {
  type Art,
  byQuality,
  choice,
  corner,
  each,
  item,
  mark,
  medallion,
  painting,
  plate,
  room,
  row,
  scene,
  stamp,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, disc, glow, lighter, type Painter, ring, sheer, wash } from '#art/paint/brush.ts'
import { crag, mist } from '#art/paint/rocks.ts'
import { cinnabar, gold, grey, indigo, ink, jade, paper, plum, quality } from '#art/style.ts'

/**
 * The slot's number is written out because 5 and 6 don't occur: the charm is
 * `img_zhuangbei_buwei7`, though it is fifth in the list.
 */
const SLOT_MOTIFS = [
  [1, 'sword'],
  [2, 'crown'],
  [3, 'armor'],
  [4, 'boots'],
  [7, 'charm'],
  [8, 'jade'],
] as const

/** The ring on which a hero's equipment lies. */
const equipmentRing: Painter = (ctx, w) => {
  const middle = w / 2
  disc(ctx, middle, middle, 86, glow(ctx, middle, middle, 86, [gold.pale, sheer(gold.light, 0.55)]))
  ring(ctx, middle, middle, 86, paper.rim, 2)
  ring(ctx, middle, middle, 79, sheer(paper.rim, 0.5), 1)
  ring(ctx, middle, middle, 176, sheer(paper.shade, 0.35), 10)
}

/** Peaks in the mist behind a hero of the atlas, in the colours of his quality. */
const atlasPage =
  (grade: number): Painter =>
  (ctx, w, h) => {
    const { frame, light } = quality(grade)
    box(ctx, 0, 0, w, h, 0, wash(ctx, [frame, light, paper.base], 0, h))
    disc(ctx, w * 0.72, h * 0.12, 26, sheer(paper.light, 0.7))
    // Both peaks stand at 350 on a page 500 high and are given heights of 300 and 225. The grade
    // also serves as seed, with 3 added for the second peak, so the two differ on a page and from
    // grade to grade.
    crag(ctx, w * 0.15, h * 0.7, w * 0.7, h * 0.6, frame, grade)
    crag(ctx, w * 0.9, h * 0.7, w * 0.7, h * 0.45, frame, grade + 3)
    // Follows the peaks to veil their lower parts, and is wider than the page so that it doesn't
    // thin out at the sides.
    mist(ctx, w / 2, h * 0.62, w * 1.6, h * 0.2, 0.8)
  }

/**
 * Pages and name strips share this list, which keeps their endings alike. It has `zhi` where the
 * equipment's list has `zi`, so one can't replace the other.
 */
const ATLAS_COLORS = ['', '', 'lan', 'zhi', 'cheng']

/** Equipment, ornaments, pills, the atlas and the recommended line-ups. */
export default {
  imgs: {
    bg_yxzb: scene('dusk', { seed: 5 }),
    bg_yxld: scene('forest', { seed: 4 }),
    bg_yxtj: room({ color: jade.deep }),
  },
  'ui/hero': {
    img_zhuangbei_huan: painting(380, 380, equipmentRing),
    ...each(SLOT_MOTIFS, ([slot, motif]) => [`img_zhuangbei_buwei${slot}`, item(motif, { w: 62, color: grey })]),
    btn_zhuangbei_hecheng: medallion('flame', { color: cinnabar.deep }),
    btn_zhuangbei_peishi: medallion('ring', { color: plum.base }),
    dk_zhuangbei_yzb: tag(jade.base, { w: 76, text: '已佩戴' }),
    bq_zhuangbei_dangqian: corner(cinnabar.base, { text: '当前' }),
    img_zhuangbei_wenhao: mark('question', { w: 44 }),
    ...byQuality('dk_zhuangbei_jnpz_', ['', '', 'lan', 'zi', 'cheng'], grade =>
      plate({ color: quality(grade).deep, opacity: 100, ends: 'fadingRight' }),
    ),
    ...byQuality('dk_lingdan_tiaomu_', ['', 'lv', 'lan', 'zi', 'cheng', 'hong'], grade =>
      row({ color: lighter(quality(grade).light, 0.55), accent: quality(grade).frame }),
    ),
    dk_lingdan_biaoti: row({ color: jade.deep, accent: gold.deep }),
    btn_lingdan_jiantou: mark('down', { w: 26 }),
    btn_lingdan_chongzhi: medallion('cauldron', { color: cinnabar.deep }),
    bq_lingdan_shangxian: stamp('已服满'),
  },
  'ui/HeroAtlas': {
    ...byQuality('dk_tujian_di_', ATLAS_COLORS, grade => painting(192, 500, atlasPage(grade))),
    ...byQuality('dk_tujian_name_', ATLAS_COLORS, grade => row({ color: quality(grade).deep, accent: gold.base })),
    dk_tujian_jiao: row({ color: ink.deep, accent: gold.deep }),
    dk_tujian_huxi: choice({ color: gold.light }),
    dk_tujian_zuocemh: veil({ color: ink.black, opacity: 45 }),
    wz_tujian_shengji: word('图鉴升级', { h: 76 }),
  },
  'ui/recommendTeam': {
    dk_tjzr_jindu1: row({ color: indigo.deep, accent: gold.base }),
    dk_tjzr_jindu2: row({ color: plum.deep, accent: gold.base }),
    bq_tjzr_duizhang: tag(cinnabar.base, { text: '队长' }),
  },
} satisfies Art
