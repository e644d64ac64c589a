/*
 * Supplies what a fight shows around its fighters: bars, kill counts, a warning on the ground and
 * lights. Two tables are spread into many names. `STREAKS` gives each colour a stroke, a word and
 * a set of digits, while `QUALITY_WORDS` names the specks, which appear under two prefixes in two
 * groups.
 */
import { type Art, bar, digits, each, groove, light, painting, plate, veil, word } from '#art/looks.ts'
import { box, disc, glow, lighter, rim, sheer, wash } from '#art/paint/brush.ts'
import { cinnabar, gold, ink, quality } from '#art/style.ts'

/**
 * The keys become part of the picture names. Of each quality, `deep` colours the stroke and
 * `onInk` the word and digits over it.
 */
const STREAKS = { zi: quality(4), cheng: quality(5), hong: quality(6) }
/**
 * The position gives the grade: `Bai` is 1 and `Cheng` is 5, so a word put in between would
 * recolour those after it.
 */
const QUALITY_WORDS = ['Bai', 'Lv', 'Lan', 'Zi', 'Cheng']

/** A stroke of the brush behind the count of kills. */
const streak = (color: string) =>
  painting(170, 64, (ctx, w, h) => {
    // Two curves join the left end, at 46 of 64, to the upper right corner, so the stroke is
    // pointed at both ends and thickest between them.
    ctx.beginPath()
    ctx.moveTo(0, h * 0.72)
    ctx.quadraticCurveTo(w * 0.2, h * 0.04, w, 0)
    ctx.quadraticCurveTo(w * 0.8, h * 0.56, 0, h * 0.72)
    ctx.fillStyle = wash(ctx, [sheer(color, 0), sheer(color, 0.9), sheer(color, 0.85), sheer(color, 0)], 0, w, true)
    ctx.fill()
  })

const speck = (grade: number) =>
  painting(44, 44, (ctx, w) => {
    const color = quality(grade).onInk
    disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, ['#ffffff', sheer(color, 0.8), sheer(color, 0)]))
  })

/** A ring on the ground where something is about to come down. */
const warning = painting(170, 46, (ctx, w, h) => {
  // The smaller ring lies on the larger, so two fills of 0.3 add up to 0.51 in the middle.
  for (const share of [0.96, 0.6]) {
    ctx.beginPath()
    // An end angle of 7 is more than a full turn of about 6.28, which closes the ellipse.
    ctx.ellipse(w / 2, h / 2, (w / 2) * share, (h / 2) * share, 0, 0, 7)
    ctx.fillStyle = sheer(cinnabar.base, 0.3)
    ctx.strokeStyle = lighter(cinnabar.base, 0.3)
    ctx.lineWidth = 2
    ctx.fill()
    ctx.stroke()
  }
})

const skillFrame = painting(33, 33, (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 6, ink.deep)
  rim(ctx, 0, 0, w, h, 6, gold.light)
})

/** What hangs over fighters and falls out of them. */
export default {
  'ui/game': {
    dk_zhandou_jsxt: groove({ h: 10 }),
    dk_zhandou_jsxtlv: bar('#63c94f', { h: 8 }),
    dk_zhandou_hujiatiao: veil({ w: 90, h: 4, opacity: 70 }),
    dk_zhandou_hujiatiao2: veil({ w: 88, h: 2, color: '#bfe9ff', opacity: 100, borders: [0, 0, 0, 0] }),
    dk_zhandou_spjn: plate({ w: 140, h: 39, opacity: 72, ends: 'round' }),
    dk_zhandou_xiaojineng: skillFrame,
    dk_lilian_yujing: warning,
    ...Object.assign(
      {},
      ...Object.entries(STREAKS).map(([name, { deep, onInk }]) => ({
        [`dk_liansha_${name}`]: streak(deep),
        [`wz_liansha_${name}sha`]: word('杀', { h: 40, color: onInk }),
        ...digits(`wz_liansha_${name}`, { w: 34, h: 50, color: onInk }),
      })),
    ),
    ...each(QUALITY_WORDS, (name, i) => [`feixing-${name}`, speck(i + 1)]),
  },
  others: each(QUALITY_WORDS, (name, i) => [`TuoWei_${name}`, speck(i + 1)]),
  effect: {
    BaiXian: light('glow', { color: '#ffffff', core: 'flash', size: 3, lift: 110 }),
    jinguang: light('glow', { color: gold.light, core: 'sun', size: 3, lift: 110 }),
    XingGuang: light('glow', { size: 0.9 }),
    GuangZhu: light('pillar', { lift: 60 }),
    jueseqiu: light('orb'),
    Mons_xl1_ruchang: light('halo', { color: '#ff8a6a', spark: 'dot', size: 4, lift: 320 }),
    Mons_xl1_erduanruchang_2: light('halo', { color: '#c49bff', spark: 'dot', size: 4, lift: 500 }),
  },
} satisfies Art
