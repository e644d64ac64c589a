/*
 * Draws what a fight shows on top of its scene and sorts it into numbers, bars, buttons and
 * grounds. Small factories turn a colour and a text or sign into a picture, and the four tables
 * then call them under the names the game asks for. The tables are merged into a single folder, so
 * a name may occur in only one of them; a later one would replace it. Consts here run from top to
 * bottom, and a table has to follow the factories it calls.
 */
import { collage } from '#art/collage.ts'
import { type Art, each, light, type Options, painting, seal, tag, word } from '#art/looks.ts'
import { box, darker, disc, letter, lighter, type Painter, rim, ring, shape, sheer, wash } from '#art/paint/brush.ts'
import { aura, gilt, glass, halo, medal, rays, scroll } from '#art/paint/ornaments.ts'
import { drawSign, type Sign } from '#art/paint/signs.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, plum } from '#art/style.ts'

/**
 * The keys become part of file names, so renaming one renames its pictures.
 */
const dyes = { hong: '#f0452f', lan: '#3fa2f5', huang: '#ffb31f', lv: '#4fd04a' }
/**
 * File ending on the left, drawn glyph on the right: the ending `dian` after `wz_zhandou_hong` is
 * the picture of a point.
 */
const GLYPHS = { '+': '+', dian: '.', wan: '万' }
const CREAM = '#fdf3dd'
const SLATE = '#2c3d3c'
/** A boss's layers, from the last one up. */
const LAYERS = ['#e0402e', '#f08a24', '#e8c430', '#a05ad8', '#3c94e6']

/** Heavy letters in a dark rim, which read on any ground. */
function figure(text: string, color: string, w: number, h: number) {
  return painting(w, h, ctx => {
    // Comparing with the start of the CJK blocks tells Chinese signs from digits. Signs fill their
    // square, so they are set smaller: at a height of 48 they get 31.7, and digits get 40.3.
    const size = h * (text > '\u2e80' ? 0.66 : 0.84)
    // The wash spans only the middle 60 percent of the height, where the letter is, so that its
    // whole range shows.
    const fill = wash(ctx, [lighter(color, 0.85), lighter(color, 0.3), color], h * 0.2, h * 0.8)
    letter(ctx, text, w / 2, h / 2, {
      size,
      fill,
      rim: darker(color, 0.82),
      rimWidth: h * 0.15,
      font: fonts.plain,
      within: w - h * 0.14,
    })
  })
}

/**
 * Makes one picture per glyph, named by prefix and ending. Without `more` it covers just the ten
 * digits.
 */
function sheet(prefix: string, color: string, [w, h]: readonly [number, number], more: Record<string, string> = {}) {
  // The extra glyphs are spread last, so one with a digit as its key would replace that digit.
  const glyphs = Object.entries({ ...Object.fromEntries([...'0123456789'].map(digit => [digit, digit])), ...more })
  return each(glyphs, ([ending, glyph]) => [`${prefix}${ending}`, figure(glyph, color, w, h)])
}

/** The small digits of the live statistics stand by their own widths. */
const small = (prefix: string, color: string) => ({
  ...each('0123456789', digit => [`${prefix}${digit}`, plain(digit, color, 11)]),
  [`${prefix}dian`]: plain('.', color, 5),
  [`${prefix}wan`]: plain('万', color, 17),
  [`${prefix}yi`]: plain('亿', color, 17),
})
/**
 * Signs, at 17 wide, take size 15; digits and the point take 17. `small` above mentions this const
 * before it exists, which works because it is first called in the table below.
 */
const plain = (text: string, fill: string, w: number) =>
  painting(w, 20, ctx => letter(ctx, text, w / 2, 10, { size: w > 11 ? 15 : 17, fill, font: fonts.plain }))

/** A word in the colour of each type of damage. */
const dyed = (name: string, text: string) =>
  each(['hong', 'lan', 'huang'] as const, dye => [`wz_zhandou_${name}${dye}`, word(text, { color: dyes[dye] })])

/**
 * Numbers in four dyes with their point, plus sign and unit, then the sheets for special hits,
 * countdowns and statistics. The inner assign merges one sheet per dye, 13 pictures each.
 */
const numbers = {
  ...Object.assign(
    {},
    ...Object.entries(dyes).map(([dye, color]) => sheet(`wz_zhandou_${dye}`, color, [36, 48], GLYPHS)),
  ),
  ...sheet('wlbj', dyes.hong, [36, 50], { ...GLYPHS, c: '暴' }),
  ...sheet('fsbj', dyes.lan, [36, 50], { ...GLYPHS, c: '暴' }),
  ...sheet('zsbj', dyes.huang, [36, 50], { ...GLYPHS, c: '暴' }),
  ...sheet('zlbj', dyes.lv, [36, 50], GLYPHS),
  ...sheet('icon_zhandou_bai', '#ffffff', [36, 50], { c: '暴' }),
  ...sheet('wz_zhandou_djshuang', gold.light, [28, 38]),
  ...sheet('wz_zhandou_djshong', dyes.hong, [28, 38]),
  ...sheet('dk_dymj_shsz_', dyes.huang, [26, 36]),
  dk_dymj_shsz_douhao: figure(',', dyes.huang, 16, 44),
  ...small('wz_zdsj_red', '#ff9a82'),
  ...small('wz_zdsj_yellow', '#ffd970'),
  ...small('wz_zdsj_green', '#93e882'),
  ...dyed('fantan', '反弹'),
  ...dyed('gedang', '格挡'),
  wz_zhandou_shanbi: word('闪避', { h: 44, color: '#9fe0f0' }),
  wz_zhandou_xixue: word('吸血', { color: dyes.lv }),
  wz_zhandou_mianyi: word('免疫', { h: 44 }),
  wz_zhandou_wulimianyi: word('物理免疫', { h: 44 }),
  wz_zhandou_fashumianyi: word('法术免疫', { h: 44 }),
}

/**
 * Keeps two opposite ends of a picture as they are while the part between them stretches.
 */
const sliced = (ends: number): Options => ({ borders: [ends, 0, ends, 0] })
/**
 * The borders of 16 have to stay wider than the radius, or the rounded corners would be stretched
 * along with the middle.
 */
const panel = (radius: number, opacity?: number) =>
  painting(60, 60, glass(radius, opacity), { borders: [16, 16, 16, 16] })

/** A bar's filling has no ends of its own: it is stretched and cut. */
const filling = (color: string) =>
  painting(32, 16, (ctx, w, h) => {
    // The colours change only from top to bottom, so stretching it sideways alters nothing.
    box(ctx, 0, 0, w, h, 0, wash(ctx, [lighter(color, 0.55), color, darker(color, 0.3)], 0, h))
    // A streak of light from 12 to 32 percent of the height.
    box(ctx, 0, h * 0.12, w, h * 0.2, 0, sheer('#ffffff', 0.3))
  })

const groove: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 4, sheer(ink.black, 0.88))
  rim(ctx, 0, 0, w, h, 4, sheer(gold.base, 0.85), 1.2)
}

/** A boss's bar with its energy under it, and a curl at its far end. */
const bossFrame = (w: number, top: number) =>
  painting(w + 60, 56, (ctx, width) => {
    // Here `width` is the whole picture, 60 more than `w`. The bar starts at 54, so 390 gives a
    // picture of 450 with a bar of 396, and the space on the left is for the curl.
    box(ctx, 54, top, width - 54, 44 - top, 6, ink.black)
    rim(ctx, 54, top, width - 54, 44 - top, 6, gilt(ctx, top, 44), 2.4)
    // the taller one is longer too, and would touch the countdown
    if (top === 0) return
    // The dark curl is slightly larger and 1 lower than the gold one, so it shows as a shadow
    // around it.
    scroll(ctx, 52, 28, 50, -1, ink.black)
    scroll(ctx, 52, 27, 48, -1, gold.light)
  })

/**
 * Both sets of boss layers come from one list and count from 1, so number 1 is the last layer to
 * be emptied.
 */
const bars = {
  dk_zhandou_xuecao: painting(32, 16, groove, { borders: [6, 6, 6, 6] }),
  dk_zhandou_xuetiaolv: filling('#4cc050'),
  dk_zhandou_xuetiaohong: filling('#e0402e'),
  dk_zhandou_nengliang: filling('#f2b632'),
  dk_zhandou_nuqi: filling('#f0702a'),
  dk_zhandou_canying: filling('#fff2d8'),
  ...each(LAYERS, (color, k) => [`dk_zhandou_bossxt${k + 1}`, filling(color)]),
  ...each(LAYERS, (color, k) => [`dk_kldx_bossxt${k + 1}`, filling(color)]),
  dk_zhandou_boss: bossFrame(390, 12),
  dk_dymj_bossxuetiao: bossFrame(451, 0),
}

const signed = (sign: Sign, color: string, w: number) =>
  painting(w, w, (ctx, ...box) => {
    // Here `box` is the rest of the painter's arguments, handed on to the medal unchanged, and
    // hides the imported function of that name.
    medal(color, w / 16)(ctx, ...box)
    drawSign(ctx, sign, w / 2, w / 2, w * 0.54, CREAM)
  })
const worded = (text: string, color: string, fill: string, size: number) =>
  painting(54, 54, (ctx, ...box) => {
    medal(color, 3.2)(ctx, ...box)
    // The text is centred at 27, half of the fixed size of 54, so a change of that size has to
    // reach this line too.
    letter(ctx, text, 27, 27, { size, fill, rim: darker(color, 0.7), rimWidth: 3, font: fonts.plain })
  })

/** The ring of a power's charge; `parts` shows how many casts it holds. */
const charge = (color: string, parts: number) =>
  painting(104, 104, ctx => {
    // A thin light line in the middle of the coloured ring makes it glow.
    ring(ctx, 52, 52, 45, color, 7)
    ring(ctx, 52, 52, 45, lighter(color, 0.7), 2.2)
    // One part needs no division, so the loop is skipped entirely.
    for (let k = 0; k < parts && parts > 1; k++) {
      // Taking off a quarter turn puts the first mark on top. With three parts the marks stand at
      // -90, 30 and 150 degrees, and their dark discs, 8.4 across, cut through the ring of 7.
      const turn = (k / parts - 0.25) * 2 * Math.PI
      disc(ctx, 52 + 45 * Math.cos(turn), 52 + 45 * Math.sin(turn), 4.2, ink.black)
    }
  })

/**
 * Buttons with two states come in pairs: amber for automatic play and the faster speed, slate for
 * manual play and normal speed.
 */
const buttons = {
  btn_zhandou_zanting: signed('pause', SLATE, 54),
  btn_zhandou_shezhi: signed('gear', SLATE, 36),
  btn_zhandou_auto: worded('自动', '#c98a26', '#fffbe8', 17),
  btn_zhandou_auto1: worded('手动', SLATE, CREAM, 17),
  btn_zhandou_shuangbei: worded('×1.5', '#c98a26', '#fffbe8', 17),
  btn_zhandou_cheng1: worded('×1', SLATE, CREAM, 20),
  dk_zhandou_ewjn: painting(104, 104, (ctx, ...box) => {
    medal(jade.deep, 2.5)(ctx, ...box)
    // A dark groove for the charge rings, which have the same size and radius. It is 9 wide and
    // they are 7, so 1 stays dark on either side.
    ring(ctx, 52, 52, 45, sheer(ink.black, 0.9), 9)
    ring(ctx, 52, 52, 40, gilt(ctx, 12, 92), 2)
  }),
  dk_zhandou_gubaojindu: charge('#ffb92e', 3),
  dk_zhandou_lingshoujindu: charge('#4fdcc0', 1),
  dk_zhandou_lengque: painting(80, 80, ctx => disc(ctx, 40, 40, 40, sheer(ink.black, 0.5))),
  bq_zhandou_zidong: tag(jade.base, { w: 50, h: 20, text: '自动' }),
  dk_zhandou_cishu: painting(28, 28, medal(cinnabar.deep, 2)),
  btn_hd_jiantou: painting(22, 22, ctx => drawSign(ctx, 'unfold', 11, 11, 20, gold.light)),
  btn_hd_jiantouheng: painting(22, 22, ctx => drawSign(ctx, 'left', 11, 11, 18, gold.light)),
}

/** A plaque that hangs from the screen's upper edge. */
const clock: Painter = (ctx, w, h) => {
  // Five corners: two above the upper edge, two at the lower sides and a point in the middle.
  // Starting at -4 puts the upper outline outside the picture, so the plaque seems to hang from
  // the edge.
  const plaque = (inset: number) =>
    shape(ctx, [
      [36 + inset, -4],
      [w - 36 - inset, -4],
      [w - 46 - inset, h - 16 - inset / 2],
      [w / 2, h - 2 - inset],
      [46 + inset, h - 16 - inset / 2],
    ])
  // Sets the path that both the fill and the stroke below use, so no other path may be drawn in
  // between.
  plaque(0)
  ctx.fillStyle = wash(ctx, [sheer('#131a1b', 0.92), sheer(SLATE, 0.92)], 0, h)
  ctx.fill()
  ctx.lineWidth = 2.2
  ctx.strokeStyle = gilt(ctx, 0, h)
  ctx.stroke()
  // The side mirrors both the position and the curl: at a width of 220 they sit at x = 38 and 182.
  for (const side of [-1, 1]) scroll(ctx, w / 2 + side * (w / 2 - 38), 20, 36, side, gold.light)
}

/**
 * The wash runs 0 to 64 either way, which fits because the picture is square. `across` turns it
 * from downwards to sideways.
 */
const faded = (colors: readonly string[], across: boolean) =>
  painting(64, 64, (ctx, w, h) => box(ctx, 0, 0, w, h, 0, wash(ctx, colors, 0, 64, across)))
const shade = (opacity: number) => sheer('#0f1416', opacity)

/** An arrow from the race that has the upper hand; two heads where neither has. */
const restraint = (color: string, both = false) =>
  painting(64, 30, ctx => {
    // The outline goes on from the right head's last corner. For two heads these points mirror it
    // about x = 32, so the tip at 62 becomes 2; otherwise they close a plain shaft at x = 4.
    const tail: [number, number][] = both
      ? [
          [18, 20],
          [18, 27],
          [2, 15],
          [18, 3],
          [18, 10],
        ]
      : [
          [4, 20],
          [4, 10],
        ]
    shape(ctx, [[46, 10], [46, 3], [62, 15], [46, 27], [46, 20], ...tail])
    ctx.lineWidth = 3
    ctx.strokeStyle = ink.black
    // Stroked before the fill, which then covers the inner half of the line. An outline of 1.5
    // remains, and the arrow keeps its full shape.
    ctx.stroke()
    ctx.fillStyle = wash(ctx, [lighter(color, 0.5), color], 3, 27)
    ctx.fill()
  })

/**
 * A sign given by its own path instead of a name; `signed` passes either kind on to `drawSign`.
 */
const SKULL: Sign = {
  fill: 'M4 11Q4 3 12 3Q20 3 20 11Q20 15 17 16V21H14.5V18.5H13.2V21H10.8V18.5H9.5V21H7V16Q4 15 4 11ZM6.8 11.5a2.2 2.4 0 1 0 4.4 0a2.2 2.4 0 1 0 -4.4 0ZM12.8 11.5a2.2 2.4 0 1 0 4.4 0a2.2 2.4 0 1 0 -4.4 0ZM5 6L2 0.5L8 3.5ZM19 6L22 0.5L16 3.5Z',
}

/**
 * Backgrounds, portrait frames, marks and arrows. The fades go from opaque to clear, so their
 * edges melt into the scene.
 */
const grounds = {
  dk_zhandou_time: painting(220, 62, clock),
  dk_zhandou_skilldbg: faded([shade(0), shade(0.12), shade(0.66), shade(0.8), shade(0.86)], false),
  dk_zhandou_tiaodi: faded([shade(0.7), shade(0.62), shade(0.45), shade(0)], true),
  dk_zhandou_biaotidi: faded([sheer(jade.base, 0), sheer(jade.base, 0.6), sheer(jade.base, 0)], true),
  dk_zhandou_kacao: painting(96, 96, (ctx, w, h) => {
    // An empty place for a card, kept faint so that the fight shows through it.
    box(ctx, 0, 0, w, h, 11, sheer('#000000', 0.22))
    rim(ctx, 0, 0, w, h, 11, sheer(gold.light, 0.2), 1.2)
  }),
  dk_zhandou_mianban: panel(10),
  dk_zhandou_hangdi: painting(40, 34, (ctx, w, h) => box(ctx, 0, 0, w, h, 6, sheer('#ffffff', 0.06)), sliced(8)),
  dk_zhandou_huan: painting(88, 88, ctx => ring(ctx, 44, 44, 41, gilt(ctx, 0, 88), 6)),
  dk_zhandou_touxiang: painting(60, 60, medal(indigo.base, 3)),
  dk_zhandou_ditouxiang: painting(60, 60, medal(cinnabar.deep, 3)),
  dk_zhandou_shouling: painting(84, 84, medal('#5a1f4a', 4.5)),
  zd_icon_duizhang: seal('队', { w: 24, color: cinnabar.base }),
  icon_zhandou_boss: signed(SKULL, cinnabar.base, 44),
  icon_zhandou_xiaoguai: signed('swords', plum.deep, 30),
  icon_zhandou_jiantou: painting(26, 26, ctx => drawSign(ctx, 'right', 13, 13, 24, gold.light, ink.black)),
  wz_zhandou_sheng: seal('胜', { w: 38, color: cinnabar.base }),
  wz_zhandou_fu: seal('负', { w: 38, color: ink.soft }),
  bq_zhandou_xinjilu: tag(cinnabar.base, { w: 76, h: 24, text: '新纪录' }),
  dk_kldx_huxiangkezhi: restraint('#b8b0a0', true),
  dk_kldx_qiangkezhi: restraint(dyes.hong),
  dk_kldx_luokezhi: restraint(dyes.huang),
}

/**
 * A square layer of light that takes its colour from the animation. Its moves end where they can
 * start again unseen: 18 rays stand 20 degrees apart, so a turn of -40 lands on the same picture,
 * and the spreading ring is clear at both ends.
 */
const lit = (w: number, painter: Painter) => ({ picture: painting(w, w, painter), additive: true, tinted: true })

/** What lies over a fight: numbers that fly up from fighters, bars, buttons and their grounds. */
export default {
  'ui/game': { ...numbers, ...bars, ...buttons, ...grounds },
  effect: {
    // behind a power that is fully charged, and around one that can be cast
    uiEft_jinengman: collage(
      'uiEft_jinengman',
      { light: lit(190, halo), rays: lit(190, rays(18)) },
      {
        animation: {
          seconds: 2,
          color: '#ffc44a',
          moves: { light: { fade: '0:.6 .5:1 1:.6' }, rays: { turn: '0:0 1:-40', steady: true } },
        },
      },
    ),
    uiEft_jinengtishi: collage(
      'uiEft_jinengtishi',
      { ring: lit(120, aura(52, 8)) },
      {
        animation: {
          seconds: 1.1,
          color: '#ffe08a',
          moves: { ring: { stretch: '0:.9,.9 1:1.35,1.35', fade: '0:0 .15:1 1:0', steady: true } },
        },
      },
    ),
    uiEft_shanghaitiao: light('burst', { size: 0.4 }),
    uiEft_nuqi: light('fire', { size: 0.3, named: { animation2: 'glow' } }),
  },
} satisfies Art
