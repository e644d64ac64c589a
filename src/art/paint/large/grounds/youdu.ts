/*
 * Paints two places of the dead: huangquan, with its bridge, river and banners, and youdu, a
 * walled city in a cave. Bridge, river, ruts and cityWall are painters that span the layer and use
 * its real heights, while the gates, ferry, tower, chain and brazier are props drawn around their
 * own origin and sized by place, strew or wayside. Paired shapes are drawn once for the right side
 * and mirrored with a scale of -1. Many shapes hide the raw ends of earlier ones, so the order of
 * the calls matters.
 */
import { box, darker, dice, disc, fill, glow, lighter, line, oval, type Painter, sheer, wash } from '../../brush.ts'
import { roof } from '../../halls.ts'
import { lantern } from '../../rooms.ts'
import {
  bands,
  boulder,
  crack,
  flowers,
  type Prop,
  place,
  spark,
  stele,
  strew,
  together,
  tree,
  wayside,
} from '../../wilds.ts'
import { stalactites } from './props.ts'
import { backdrop, haze, land, plates, rolling } from './terrain.ts'

/** The bridge over the river of forgetting, in five bows, with a row of lights on it. */
const bridge: Painter = (ctx, w) => {
  const [left, right, foot, rise] = [w * 0.1, w * 0.78, 476, 96]
  const stone = '#62583c'
  // Height of the roadway at x: 450 at both ends and 354 in the middle. Bows, rail, posts and
  // lanterns all ask this function, so they follow a change of the curve.
  const deck = (x: number) => foot - 26 - rise * Math.sin((Math.PI * (x - left)) / (right - left))
  const outline = (lift: number) =>
    Array.from({ length: 41 }, (_, i) => left + ((right - left) * i) / 40)
      .map(x => `L${x} ${deck(x) - lift}`)
      .join('')
  ctx.beginPath()
  const body = new Path2D(`M${left} ${foot}${outline(0)}L${right} ${foot}Z`)
  for (let i = 0; i < 5; i++) {
    const [x, rx] = [left + ((right - left) * (i + 0.5)) / 5, 92 - Math.abs(i - 2) * 10]
    // The bows leave 26 units of stone under the deck at their centres, so their heights are about
    // 30, 78, 96, 78 and 30; the minimum of 14 guards a flatter bridge. Their centres lie on the
    // foot line, so the lines that join one ellipse to the next enclose no area.
    body.ellipse(x, foot, rx, Math.max(14, foot - deck(x) - 26), 0, 0, Math.PI * 2)
  }
  ctx.fillStyle = wash(ctx, [lighter(stone, 0.14), stone, darker(stone, 0.1)], foot - 120, foot)
  // With evenodd the bows become holes in the body; the default rule would fill them, as all
  // outlines turn the same way. Bows that overlap would be filled again there, so the panel must
  // be wide enough: 0.136 of its width has to exceed 92 + 82 = 174.
  ctx.fill(body, 'evenodd')
  // the river covers the lower half of the bows
  box(ctx, left - 20, foot, right - left + 40, 80, 0, '#5a5238')
  line(ctx, `M${left} ${deck(left) - 14}${outline(14)}`, darker(stone, 0.2), 4)
  for (let i = 0; i <= 24; i++) {
    const x = left + ((right - left) * i) / 24
    line(ctx, `M${x} ${deck(x)}v-18`, darker(stone, 0.2), 4)
    // Picks posts 2, 6, 10, 14, 18 and 22, which lie evenly on both sides of the middle post, 12.
    if (i % 4 === 2) lantern(ctx, x, deck(x) - 30, 6, '#d98a4a')
  }
}

/** The peach tree whose branches are the ghosts' gate: light falls through it. */
const ghostGate: Prop = (ctx, roll) => {
  const bark = '#52462c'
  disc(ctx, 0, -34, 40, glow(ctx, 0, -34, 40, [sheer('#ffe9a8', 0.8), sheer('#ffe9a8', 0)]))
  // Each half is drawn as the right one and flipped for the left. Save and restore sit inside the
  // loop, or the second half would inherit the first one's moves.
  for (const side of [-1, 1]) {
    ctx.save()
    ctx.scale(side, 1)
    fill(ctx, 'M34 0Q22 -8 20 -30Q18 -52 0 -62L0 -70Q26 -60 28 -34Q30 -10 44 0Z', bark)
    // Moves to the top of the trunk, then leans the crown outwards by about 23 degrees and shrinks
    // it. Both halves draw from the same roll in turn.
    ctx.translate(10, -60)
    ctx.rotate(0.4)
    ctx.scale(0.75, 0.75)
    tree(bark)(ctx, roll)
    ctx.restore()
  }
}

/** A banner that calls the dead home. */
const soulBanner: Prop = (ctx, roll) => {
  // Pushes the middle of the cloth out by 12 to 24 units, while its upper end stays at the pole.
  const blow = 12 + roll() * 12
  line(ctx, 'M0 0Q-3 -60 2 -100Q6 -104 18 -98', '#4a4030', 3)
  fill(
    ctx,
    `M14 -98Q${14 + blow} -70 12 -48Q${4 + blow} -28 22 -8L14 -14L8 -6Q${blow - 6} -30 4 -50Q${blow} -72 6 -97Z`,
    wash(ctx, ['#e0d6b4', '#b8aa82'], -98, -8),
  )
  line(ctx, 'M10 -84v34', sheer('#8a3a2c', 0.6), 2.5)
}

/** The ferry that nobody takes back. */
const ferry: Prop = ctx => {
  fill(ctx, 'M-100 -34Q-50 -14 20 -14L100 -40Q80 4 40 6H-50Q-84 4 -100 -34Z', '#4a402e')
  fill(ctx, 'M-34 -16V-50Q0 -76 34 -50V-16Z', wash(ctx, ['#8a7a50', '#5f5438'], -70, -16))
  line(ctx, 'M82 -34V-84', '#4a402e', 3)
  lantern(ctx, 82, -76, 10, '#d98a4a')
}

const river: Painter = (ctx, w) => {
  const roll = dice(31)
  box(ctx, 0, 482, w, 50, 0, wash(ctx, [sheer('#8f8150', 0), '#6b6040', '#4f4730'], 482, 520))
  // A glint is at most 56 to either side and its centre keeps 60 from the edges, so none is cut
  // off where the panel joins itself.
  for (let i = 0; i < 40; i++)
    oval(ctx, 60 + roll() * (w - 120), 492 + roll() * 24, 20 + roll() * 36, 1.2, sheer('#d8c688', 0.35))
}

/** Left by the many who went one way. */
const ruts: Painter = (ctx, w) => {
  for (let i = 0; i < 5; i++) {
    const y = 536 + i * 13
    // A rut begins and ends at the same height, so it meets itself at the sides. Nearer ruts are
    // flatter and wider.
    const path = `M0 ${y}C${w * 0.3} ${y - 8 + i * 2} ${w * 0.6} ${y + 12 - i * 2} ${w} ${y}`
    line(ctx, path, sheer('#332c20', 0.28), 4 + i)
  }
}

/** The yellow springs: a bridge in the fog over a river without a far bank, banners, and the red flowers. */
export const huangquan = {
  sky: together(
    backdrop(['#1f1a16', '#4f4028', '#a08746', '#e0c67c'], 0, 450),
    ...[70, 150, 236].map((y, i) => haze('#c8ac64', y, 20 + i * 6, 0.14 + i * 0.05)),
  ),
  far: together(
    backdrop(['#8a7c4c', '#5a5034'], 470, 530),
    place(ghostGate, 0.76, 478, 430, 3),
    bridge,
    haze('#c4ae70', 474, 70, 0.7),
  ),
  middle: together(
    river,
    place(ferry, 0.66, 506, 74),
    strew(soulBanner, 6, [508, 514], [90, 150]),
    place(stele('#857a5c'), 0.33, 514, 66, 2),
    place(stele('#857a5c'), 0.37, 516, 50, 5),
    place(stele('#857a5c'), 0.94, 514, 60, 3),
  ),
  clouds: together(haze('#c8b474', 440, 46, 0.25), strew(spark('#9fe0b4'), 9, bands.air, [4, 9])),
  floor: together(
    land(rolling([2, 0.5], [7, 0.5]), 512, 12, ['#6f6346', '#564c38', '#322c24'], 700),
    ruts,
    strew(flowers('#c23a2c'), 42, bands.verge, [22, 38]),
  ),
  front: strew(flowers('#b9281f'), 18, bands.edge, [50, 90]),
  wayside: wayside(
    [soulBanner, 486, 268, 60],
    [stele('#857a5c'), 700, 232, 40],
    [soulBanner, 360, 318, 76],
    [soulBanner, 560, 388, 84],
    ...[590, 690, 780, 860, 930].map((x, i) => [flowers('#c23a2c'), x, 386 + (i % 2) * 10, 34] as const),
  ),
}

const STONE = '#3c4c4e'

const WALL_TOP = 300

const cityWall: Painter = (ctx, w) => {
  box(ctx, 0, WALL_TOP, w, 230, 0, wash(ctx, [lighter(STONE, 0.06), STONE, darker(STONE, 0.2)], WALL_TOP, 520))
  // Courses of stone, 24 high. An upright joint climbs 24 from its own line to the one above; the
  // first set ends exactly at the top of the wall. Odd rows move by 32, half a block, so the
  // joints do not line up.
  for (let [y, row] = [WALL_TOP + 24, 0]; y < 510; y += 24, row++) {
    line(ctx, `M0 ${y}H${w}`, sheer('#1c2628', 0.3), 1.6)
    for (let x = (row % 2) * 32; x < w; x += 64) line(ctx, `M${x} ${y}v-24`, sheer('#1c2628', 0.22), 1.6)
  }
  // Battlements 32 wide with gaps of 18. They reach four units into the wall, which leaves no
  // seam.
  for (let x = 8; x < w; x += 50) box(ctx, x, WALL_TOP - 20, 32, 24, 1, lighter(STONE, 0.05))
}

const wallTower: Prop = ctx => {
  fill(ctx, 'M-25 0L-21 -84H21L25 0Z', wash(ctx, [lighter(STONE, 0.16), darker(STONE, 0.08)], -84, -8))
  roof(ctx, 0, -84, 57, 12, '#2f3f4a')
  box(ctx, -15, -97, 30, 6, 0, '#4fae8c')
  for (let x = -15; x < 15; x += 5) box(ctx, x, -97, 2, 6, 0, '#26343a')
  // The upper roof comes last and is set at -96, so it closes the top of the lit storey, which
  // begins at -97.
  roof(ctx, 0, -96, 43, 11, '#2f3f4a')
}

/** The mouth of a beast is the city's gate. */
const beastGate: Prop = ctx => {
  const groove = '#2a3638'
  // The face is drawn four times too large, so its 400 units become 100. Line widths shrink as
  // well: 9 turns into 2.25.
  ctx.scale(0.25, 0.25)
  fill(
    ctx,
    'M-170 0V-270Q-150 -330 -96 -344L-112 -400L-54 -356H54L112 -400L96 -344Q150 -330 170 -270V0Z',
    wash(ctx, ['#566a68', STONE, darker(STONE, 0.15)], -390, 0),
  )
  for (const side of [-1, 1]) {
    ctx.save()
    ctx.scale(side, 1)
    disc(ctx, 74, -284, 54, glow(ctx, 74, -284, 54, [sheer('#7ff0c0', 0.6), sheer('#7ff0c0', 0)]))
    fill(ctx, 'M44 -274Q74 -306 104 -298Q88 -268 44 -274Z', '#a8f0d0')
    line(ctx, 'M34 -294Q74 -332 118 -316', groove, 9)
    line(ctx, 'M10 -314V-284M0 -274Q6 -274 16 -284Q34 -276 26 -258', groove, 6)
    line(ctx, 'M128 -230Q150 -180 132 -120M150 -250Q166 -220 156 -180', sheer(groove, 0.6), 6)
    for (let y = -100; y < -10; y += 26) disc(ctx, 140, y, 6, '#6d8280')
    ctx.restore()
  }
  fill(ctx, 'M-110 0V-148Q-100 -220 0 -228Q100 -220 110 -148V0Z', wash(ctx, ['#101a1c', '#1f4a42', '#3f8a70'], -220, 0))
  // Seven teeth follow the arch of the mouth, five units lower for each step from the middle. For
  // odd i the remainder is 1 or -1, both of which count as true, so short and long teeth alternate
  // on both sides.
  for (let i = -3; i <= 3; i++)
    fill(ctx, `M${i * 28 - 11} ${Math.abs(i) * 5 - 220}h22l-11 ${i % 2 ? 26 : 44}Z`, '#a3b4a8')
}

/** A chain from the roof, broken off: whom it held is gone. */
const hangingChain: Prop = ctx => {
  for (let i = 0; i < 12; i++) {
    // A new path for each link; otherwise the earlier rings would be stroked again and joined by
    // lines.
    ctx.beginPath()
    // Links alternate between broad and nearly edge-on. They are 8 apart but 10.8 high, so
    // neighbours interlock. The end angle 7 is more than a full turn, which closes the ring.
    ctx.ellipse(Math.sin(i / 3) * 1.5, -100 + i * 8, i % 2 ? 1.2 : 3.2, 5.4, 0, 0, 7)
    ctx.strokeStyle = '#5c6c6a'
    ctx.lineWidth = 1.7
    ctx.stroke()
  }
}

/** A bowl of green fire on a foot of bronze. */
const brazier: Prop = ctx => {
  disc(ctx, 0, -78, 60, glow(ctx, 0, -78, 60, [sheer('#6fe8b4', 0.36), sheer('#6fe8b4', 0)]))
  fill(
    ctx,
    'M-13 -66Q-18 -84 -5 -92Q-5 -84 0 -80Q4 -94 2 -104Q18 -92 14 -66Z',
    wash(ctx, ['#9fdcc0', '#4fa884'], -104, -66),
  )
  // The bowl follows the flame and starts two units above its foot, so the fire seems to rise from
  // inside.
  fill(
    ctx,
    'M-26 -68H26Q22 -46 6 -44L10 -8L20 0H-20L-10 -8L-6 -44Q-22 -46 -26 -68Z',
    wash(ctx, ['#7a8472', '#434e48'], -68, 0),
  )
}

/** The city under the earth: its wall and the beast's gate, green fire, and chains from the roof of the cave. */
export const youdu = {
  sky: backdrop(['#0c1416', '#17302f', '#2f6658'], 0, 420),
  far: together(
    stalactites('#1d2c2e', 17, 150),
    cityWall,
    place(wallTower, 0.14, 520, 300),
    place(wallTower, 0.86, 520, 300),
    place(beastGate, 0.5, 520, 400),
    haze('#3f7a68', 500, 110, 0.75),
  ),
  middle: together(strew(brazier, 4, [508, 514], [100, 130]), haze('#4f8a76', 512, 30, 0.35)),
  clouds: together(
    stalactites('#111a1c', 11, 90),
    strew(hangingChain, 5, [170, 250], [180, 260]),
    strew(spark('#8ff0c4'), 10, [200, 500], [3, 6]),
  ),
  floor: together(
    plates(504, { color: '#4c5c5c', joint: '#2b3a3a', count: 8, rows: 8, rough: 0.3, isHexagonal: false, gap: 3 }),
    haze('#5c8478', 504, 16, 0.6),
    strew(crack('#4fb890'), 3, bands.floor, [40, 80]),
    strew(boulder('#465452'), 3, bands.verge, [14, 28]),
  ),
  wayside: wayside(
    [brazier, 1010, 256, 60],
    [brazier, 1104, 394, 62],
    [brazier, 1216, 262, 60],
    [brazier, 1220, 394, 76],
  ),
}
