/*
 * Builds the scenery of two places, jiaotu and tanggu, as objects with one entry for each layer,
 * from the sky to the floor and the wayside. Painters such as tenSuns and fusang work in the
 * coordinates of the whole layer and take their positions from its width. Props such as ruin, well
 * and terrace draw around a foot at height 0, with negative numbers going up, and leave position
 * and size to place, strew or wayside. In each list the land comes before what stands on it, and a
 * haze comes after the shapes it should soften.
 */
import { box, darker, disc, fill, glow, lighter, line, oval, type Painter, sheer, wash } from '../../brush.ts'
import { bands, boulder, type Prop, place, spark, strew, together, tree, wayside } from '../../wilds.ts'
import { backdrop, haze, land, mesa, orb, plates, rolling } from './terrain.ts'

/** Ten suns in a bow, joined by a ring of light. */
const tenSuns: Painter = (ctx, w, h, look) => {
  const [x, y, rx, ry] = [w * 0.5, 330, w * 0.4, 240]
  // The same arc is stroked twice, broad and then narrow. Where both lie on each other, two coats
  // of 0.22 add up to about 0.39, which gives the ring a bright core with softer edges.
  for (const width of [26, 9]) {
    ctx.beginPath()
    // Going from PI to 0 clockwise leads over the top, because canvas heights grow downwards, so
    // just the upper half of the ellipse is drawn.
    ctx.ellipse(x, y, rx, ry, 0, Math.PI, 0)
    ctx.strokeStyle = sheer('#fff6d2', 0.22)
    ctx.lineWidth = width
    ctx.stroke()
  }
  for (let i = 0; i < 10; i++) {
    // The angles run from 1.06 to 1.942 times PI, where the sine is negative. So the suns all stay
    // above the ends of the bow: the first one sits at about 330 - 45 = 285.
    const angle = Math.PI * (1.06 + i * 0.098)
    // An orb wants its place as a share of the width, so 0.5 and 0.4 repeat the centre and radius
    // of the ring above; change them together. Suns 1, 4 and 7 get the larger radius.
    orb('#fff0b4', 0.5 + 0.4 * Math.cos(angle), y + ry * Math.sin(angle), i % 3 === 1 ? 26 : 19, 5)(ctx, w, h, look)
  }
}

/** A mud house whose thatch has fallen in. */
const ruin: Prop = (ctx, roll) => {
  const wall = '#c39a66'
  // Slides the notch in the top of the wall. The next corner stands at 30, so a larger gap would
  // fold the outline back over itself.
  const gap = roll() * 30
  fill(
    ctx,
    `M-70 0V-52L-52 -58L-40 -46L${gap - 24} -50L${gap} -34L30 -40L44 -60L70 -56V0Z`,
    wash(ctx, [lighter(wall, 0.12), wall], -60, 0),
  )
  for (const y of [-12, -24, -36]) line(ctx, `M-70 ${y}H70`, sheer(darker(wall, 0.4), 0.24), 1.2)
  box(ctx, 20, -30, 16, 30, 2, darker(wall, 0.45))
  box(ctx, -50, -34, 13, 12, 2, darker(wall, 0.45))
  line(ctx, 'M-62 -54L-18 -92L38 -78M-18 -92L-30 -48M10 -85L18 -42M-80 -48L-18 -92', '#8d6a45', 4)
  // The thatch that is left covers the left slope alone. It is drawn after the rafters, so those
  // on the right stay bare.
  fill(
    ctx,
    'M-86 -44L-22 -96L-8 -92L-30 -66L-38 -70L-52 -46L-62 -50L-74 -36Z',
    wash(ctx, ['#d9b071', '#b28750'], -96, -40),
  )
}

/** A well without water, under its bar. */
const well: Prop = ctx => {
  line(ctx, 'M-34 0V-84M34 0V-84M-44 -80H44M0 -80V-44', '#8d6a45', 5)
  // Drawn after the posts, so the stone hides their lower 34 units. The rope ends at -44, ten
  // units above the rim.
  box(ctx, -40, -34, 80, 34, 4, wash(ctx, ['#cfae7c', '#a98456'], -34, 0))
  line(ctx, 'M-40 -18H40M-14 -34v16M16 -34v16M0 -18v18M-28 -18v18M28 -18v18', sheer('#6d5030', 0.4), 1.5)
}

/** The village under ten suns: table mountains, walls of mud, and earth that has dried to plates. */
export const jiaotu = {
  sky: together(backdrop(['#e09a58', '#f2c47f', '#fbe6ba'], 0, 520), tenSuns),
  far: together(
    place(mesa('#dba46a'), 0.14, 480, 250, 3),
    place(mesa('#d89d62'), 0.5, 480, 150, 5),
    place(mesa('#dba46a'), 0.8, 480, 205, 8),
    haze('#fbe3b2', 470, 110, 0.9),
  ),
  middle: together(
    land(rolling([2, 0.6], [5, 0.4, 0.2]), 512, 34, ['#e2b67c', '#d2a066']),
    place(ruin, 0.13, 506, 118, 2),
    place(well, 0.3, 508, 76),
    place(tree('#8a6240'), 0.42, 510, 190, 4),
    place(ruin, 0.62, 504, 96, 9),
    place(tree('#8a6240'), 0.88, 510, 150, 6),
  ),
  clouds: together(haze('#fff0cc', 470, 60, 0.35), strew(spark('#fff0c4'), 12, bands.air, [2, 5])),
  floor: together(
    plates(500, { color: '#cf9f66', joint: '#a87845', count: 13, rough: 0.7, gap: 3 }),
    haze('#e8c084', 500, 26, 0.8),
    strew(boulder('#b98b58'), 4, bands.verge, [12, 26]),
  ),
  wayside: wayside(
    [ruin, 352, 318, 62],
    [ruin, 486, 262, 40],
    [tree('#8a6240'), 676, 268, 64],
    [well, 566, 374, 44],
    [tree('#8a6240'), 832, 350, 66],
    [tree('#8a6240'), 776, 384, 92],
  ),
}

/** The tree in which the suns sleep, on the left half of its panel. */
const fusang: Painter = (ctx, w) => {
  const x = w * 0.56
  const bark = '#6d2c20'
  ctx.lineCap = 'round'
  const branches = [
    ['M-20 150C-40 60 -150 40 -320 66M-150 50C-210 10 -270 0 -330 10', 34],
    ['M20 130C60 30 190 30 330 80M170 44C230 8 300 0 380 8', 30],
    ['M0 140C-10 60 30 20 20 -40M-20 120C-60 30 -90 0 -120 -40', 40],
  ] as const
  // From here x counts from the middle of the trunk. The shift has to be undone at the end, or
  // whatever is drawn next on this context would move with it.
  ctx.save()
  ctx.translate(x, 0)
  fill(
    ctx,
    'M-150 520C-70 480 -66 380 -58 280C-54 200 -60 140 -44 80H52C50 150 62 210 60 290C62 390 84 480 170 520Z',
    wash(ctx, ['#8c3a26', bark, '#a8502f'], -150, 170, true),
  )
  for (const [path, width] of branches) line(ctx, path, bark, width)
  // Furrows in the bark fan out like the trunk: the one that starts at -34 ends at -34 * 2.4,
  // about -82, well inside the foot.
  for (const shift of [-34, -10, 16, 38])
    line(ctx, `M${shift} 110C${shift + 8} 240 ${shift - 10} 340 ${shift * 2.4} 505`, sheer('#3d1512', 0.3), 4)
  const crown = [-330, -262, -190, -110, -20, 60, 140, 214, 292, 368]
  for (const [i, dx] of crown.entries()) {
    const y = 30 + (i % 3) * 22
    oval(ctx, dx, y, 82, 34, darker('#d9682c', 0.16))
    oval(ctx, dx - 4, y - 9, 66, 22, lighter('#e88a3a', (i % 2) * 0.12))
  }
  for (const [dx, y] of [
    [-250, 112],
    [-104, 128],
    [120, 122],
    [262, 126],
  ] as const) {
    disc(ctx, dx, y, 88, glow(ctx, dx, y, 88, [sheer('#ffe08a', 0.8), sheer('#ffc060', 0.2), sheer('#ffc060', 0)]))
    disc(ctx, dx, y, 19, '#fff0b4')
    // A curve sinks half as deep as its control point, so the cradle's lowest point is y + 10 + 11
    // = y + 21, just under the sun's edge at y + 19. Two twigs tie it to the leaves above.
    line(
      ctx,
      `M${dx - 24} ${y + 10}q24 22 48 0M${dx - 24} ${y + 10}Q${dx - 34} ${y - 30} ${dx - 16} ${y - 70}M${dx + 24} ${y + 10}Q${dx + 36} ${y - 30} ${dx + 14} ${y - 70}`,
      bark,
      5,
    )
  }
  ctx.restore()
}

/** Basins of sinter, one over the other, each with hot water that drips from its rim. */
const terrace: Prop = (ctx, roll) => {
  // Sorted from the highest basin to the lowest. Each body reaches down to the ground, so a basin
  // listed later covers the walls of those behind it; a new one must keep this order.
  for (const [x, y, wide] of [
    [8, -96, 44],
    [-52, -78, 52],
    [52, -70, 60],
    [-16, -52, 66],
    [-104, -40, 58],
    [98, -36, 62],
    [30, -22, 84],
    [-70, -16, 76],
  ] as const) {
    // Six hanging scallops, each 0.28 of the half width long. They start at 0.86 and so end at
    // 0.86 - 1.68 = -0.82, just before the left corner.
    const drips = Array.from(
      { length: 6 },
      () => `q${-wide * 0.13} ${12 + roll() * 14} ${-wide * 0.28} ${-2 + roll() * 4}`,
    ).join('')
    fill(
      ctx,
      `M${x - wide} ${y}V${y + 10}Q${x - wide * 0.9} ${-y * 0.2} ${x - wide * 0.8} 4H${x + wide * 0.8}Q${x + wide * 0.9} ${-y * 0.2} ${x + wide} ${y + 10}V${y}Z`,
      wash(ctx, ['#b8653f', '#8f4732'], y, 0),
    )
    fill(ctx, `M${x + wide * 0.86} ${y + 4}${drips}L${x - wide} ${y}H${x + wide}Z`, '#cf8256')
    oval(ctx, x, y, wide, wide * 0.12, '#e6a273')
    // The water is smaller than the rim, so a ring of stone stays visible. Its height, wide * 0.12
    // - 2, is positive only while wide is above 17.
    oval(ctx, x, y + 0.5, wide - 5, wide * 0.12 - 2, wash(ctx, ['#eda552', '#ffd68a'], y - 6, y + 6))
  }
}

/** Steam that rises and spreads. */
const steam: Prop = (ctx, roll) => {
  for (let i = 0; i < 7; i++) {
    // Puffs climb 15 units at a time while they grow from 12 to 36 and fade from 0.26 to 0.08. A
    // tenth puff would bring the opacity below zero.
    const [x, y, r] = [Math.sin(i * 1.1 + roll()) * 10, -i * 15, 12 + i * 4]
    disc(ctx, x, y, r, glow(ctx, x, y, r, [sheer('#ffe6c4', 0.26 - i * 0.03), sheer('#ffe6c4', 0)]))
  }
}

/** The suns' bath: their tree, basins of boiling water, and lava that has set. */
export const tanggu = {
  sky: together(backdrop(['#4a1a1c', '#a8402a', '#f0a052', '#f8c878'], 0, 500), orb('#ffdc8c', 0.2, 330, 60, 6)),
  far: together(
    land(rolling([1, 0.5, 0.3], [3, 0.3], [7, 0.2]), 500, 150, ['#a8482e', '#d9844a']),
    fusang,
    haze('#f0a45c', 480, 90, 0.75),
  ),
  middle: together(
    land(rolling([2, 0.5, 0.4], [6, 0.5]), 512, 30, ['#9a4a30', '#7a3828']),
    place(terrace, 0.14, 508, 150, 2),
    place(terrace, 0.43, 512, 84, 5),
    place(terrace, 0.8, 508, 120, 8),
  ),
  clouds: together(strew(steam, 6, [420, 470], [190, 300]), strew(spark('#ffb45c'), 26, bands.air, [2, 5])),
  floor: together(
    plates(502, { color: '#7a4434', joint: '#a85a34', count: 9, rough: 0.8, gap: 3 }),
    haze('#a85c3a', 502, 24, 0.7),
  ),
  wayside: wayside([terrace, 1060, 262, 40], [terrace, 1166, 386, 62]),
}
