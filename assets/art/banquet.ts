/*
 * Paints a banquet: the hall, a table seen at a slant, a button for a free seat, and the tags and
 * dishes that go with them. Everything is layered from back to front, so the order of calls
 * decides what hides what. The props draw upwards from a foot at the origin, and the hall then
 * places them on its floor. The wall's height and the width of a bay tie together the hall's
 * screens, columns, drapes and lanterns.
 */
import { type Art, item, painting, tag } from '#art/looks.ts'
import {
  box,
  type Canvas,
  dice,
  disc,
  fill,
  glow,
  type Ink,
  letter,
  line,
  mix,
  oval,
  type Painter,
  ring,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { lantern } from '#art/paint/rooms.ts'
import { type Prop, place } from '#art/paint/wilds.ts'
import { cinnabar, fonts, gold, indigo, jade, paper } from '#art/style.ts'

/** Below the places of the host and the guests. */
const CUSHIONS = [
  [0, -66],
  [-134, 0],
  [134, 0],
  [0, 82],
] as const

/** A low round table that is laid for four, on a carpet with their cushions. */
const table: Painter = (ctx, w, h) => {
  const [x, y] = [w / 2, h / 2]
  // An ellipse in proportion to the carpet. A positive lift moves it up, so the shadow's lift of
  // -6 puts it 6 lower; the 16 taken off the half height leaves room for that. At 240 high the
  // shadow ends at 120 + 6 + 104 = 230.
  const round = (share: number, lift: number, ink: Ink) =>
    oval(ctx, x, y - lift, (w / 2 - 2) * share, (h / 2 - 16) * share, ink)
  round(1, -6, sheer('#1c0e08', 0.35))
  round(1, 0, gold.deep)
  round(0.98, 0, cinnabar.deep)
  round(0.93, 0, sheer(gold.light, 0.75))
  round(0.915, 0, glow(ctx, x, y, w / 2, ['#a8402e', '#8e3023', '#742318']))
  // A petal every 15 degrees. Their path keeps the same share of the carpet both ways: 0.405 of
  // 376 is 152, about 0.82 of the half width of 186.
  for (let petal = 0; petal < 24; petal++) {
    const angle = (petal / 24) * 2 * Math.PI
    oval(
      ctx,
      x + Math.cos(angle) * w * 0.405,
      y + Math.sin(angle) * (h / 2 - 16) * 0.82,
      7,
      3.4,
      sheer(gold.light, 0.4),
    )
  }
  // The same ellipse 5 lower in a dark colour gives each cushion its thickness.
  for (const [dx, dy] of CUSHIONS) {
    oval(ctx, x + dx, y + dy + 5, 36, 15, '#3c1712')
    oval(ctx, x + dx, y + dy, 36, 15, wash(ctx, ['#e2b35c', '#a9742c'], y + dy - 15, y + dy + 15))
    oval(ctx, x + dx, y + dy - 1, 27, 10, sheer('#fff0c4', 0.28))
  }
  // The table top floats 12 above the carpet's centre, and the dark ellipse 14 below it reads as
  // the table's side.
  const top = y - 12
  oval(ctx, x, y + 20, 104, 46, sheer('#1c0e08', 0.4))
  oval(ctx, x, top + 14, 100, 45, '#3a2016')
  oval(ctx, x, top, 100, 45, '#5b3420')
  oval(ctx, x, top - 1, 96, 42, glow(ctx, x - 20, top - 16, 120, ['#cf9a5e', '#a06a3a', '#7d4c29']))
  oval(ctx, x, top - 1, 50, 21, sheer('#5b3420', 0.4))
  for (const [dx, dy] of [
    [0, -31],
    [-74, -3],
    [74, -3],
    [0, 28],
  ] as const) {
    // Each place gets a shadow, a bowl with its filling, and a cup 21 to the right. The offsets
    // count from the table top, not from the carpet.
    oval(ctx, x + dx, top + dy + 2, 14, 6, sheer('#2a150c', 0.5))
    oval(ctx, x + dx, top + dy, 14, 6, '#f4efe0')
    oval(ctx, x + dx, top + dy, 10, 4, jade.light)
    oval(ctx, x + dx + 21, top + dy - 1, 4.5, 3, '#f4efe0')
    oval(ctx, x + dx + 21, top + dy - 1.5, 3, 1.7, cinnabar.base)
  }
}

/** Where the back wall ends: the carpets of the rear tables lie before it. */
const WALL = 158
/**
 * The distance between columns. Screens and lanterns take one bay each, and the bows of cloth half
 * a bay.
 */
const BAY = 240

/** A painted screen with mountains in mist. */
function paintedScreen(ctx: Canvas, x: number, y: number, w: number, h: number): void {
  box(ctx, x, y, w, h, 3, '#3a1c12')
  // Three leaves with gaps of 1 inside a frame of 4: a screen 172 wide gives leaves of 54, and 4 +
  // 3 * 54 + 2 + 4 makes 172 again.
  const leaf = (w - 10) / 3
  for (let i = 0; i < 3; i++) {
    const left = x + 4 + i * (leaf + 1)
    ctx.save()
    box(ctx, left, y + 4, leaf, h - 8, 1, wash(ctx, ['#f6dfa4', '#e7bf74'], y, y + h))
    // Clips to the leaf's outline, since the hills spill over its sides. Without the restore
    // below, the clips would intersect and the next leaves would stay blank.
    ctx.clip()
    for (const [dx, peak, ink] of [
      [0.2, 0.42, '#8fae9a'],
      [0.62, 0.58, '#5e8a7c'],
      [0.95, 0.34, '#7a9f8e'],
    ] as const) {
      const [at, top] = [left + leaf * dx, y + h - h * peak]
      fill(
        ctx,
        `M${at - 26} ${y + h}Q${at - 8} ${top + 10} ${at} ${top}Q${at + 10} ${top + 12} ${at + 28} ${y + h}Z`,
        ink,
      )
    }
    disc(ctx, left + leaf * 0.6, y + h * 0.26, 6, cinnabar.base)
    ctx.restore()
  }
}

/** Cloth that hangs in bows along the beam. */
function drapes(ctx: Canvas, w: number, y: number): void {
  // Starts four bays left of the middle, so that every other bow begins at a column. At a width of
  // 1680 that is x = -120, just outside the picture.
  for (let x = w / 2 - 4 * BAY; x < w; x += BAY / 2) {
    const end = x + BAY / 2
    // The curve sags to half the depth of its control point: 62 hangs down 31 and 56 hangs down
    // 28, which leaves a gold hem of 3 at the lowest point.
    const bow = (deep: number) => `M${x} ${y}H${end}Q${x + BAY / 4} ${y + deep} ${x} ${y}Z`
    fill(ctx, bow(62), gold.deep)
    fill(ctx, bow(56), wash(ctx, ['#7a1f18', '#c04a34'], y, y + 30))
    line(ctx, `M${x + 10} ${y}Q${x + 60} ${y + 26} ${end - 10} ${y}`, sheer('#4a100c', 0.5), 2)
    box(ctx, x - 3, y - 2, 6, 20, 2, gold.base)
    box(ctx, x - 4, y + 18, 8, 16, 2, cinnabar.base)
  }
}

/** A vase with a branch in blossom, on a stand. */
const vase: Prop = (ctx, roll) => {
  oval(ctx, 0, 2, 24, 6, sheer('#1c0e08', 0.4))
  // The stand rises to -14 and the vase ends at -13, so no gap shows between them.
  fill(ctx, 'M-16 0L-13 -14H13L16 0Z', '#4a2818')
  for (const [path, width] of [
    ['M0 -46Q-8 -72 -26 -92', 2.6],
    ['M-8 -70Q4 -84 2 -104', 1.8],
    ['M0 -46Q12 -66 28 -78', 2.2],
  ] as const)
    line(ctx, path, '#5a3a2a', width)
  for (let i = 0; i < 26; i++) {
    // One share slides a blossom along its branch, from near the neck at 0 to near the tip at 1.
    // The remainder of i picks the branch in turn.
    const share = roll()
    const [x, y] = [
      [-26 * share, -52 - 42 * share],
      [28 * share, -48 - 32 * share],
      [2 - 8 * share, -104 + 30 * share],
    ][i % 3]!
    disc(ctx, x! + roll() * 8 - 4, y! + roll() * 8 - 4, 3 + roll() * 1.6, i % 4 ? '#f7c3c4' : '#fff0ee')
  }
  // The body is painted after the branches and blossoms, so its neck covers where they start.
  fill(
    ctx,
    'M-5 -48H5V-42Q15 -36 14 -26Q12 -16 6 -13H-6Q-12 -16 -14 -26Q-15 -36 -5 -42Z',
    wash(ctx, ['#cfe6e4', '#4f8d96'], -48, -13),
  )
  line(ctx, 'M-13 -30Q0 -24 13 -30', '#2c5f74', 2)
}

/** A tall stand with a burning candle. */
const candle: Prop = ctx => {
  // The light goes first, behind the candle. Its centre at -98 is the middle of the flame, which
  // reaches from -106 to -90.
  disc(ctx, 0, -98, 46, glow(ctx, 0, -98, 46, [sheer('#ffd98a', 0.7), sheer('#ffb457', 0.2), sheer('#ffb457', 0)]))
  oval(ctx, 0, 0, 16, 5, '#3a2016')
  box(ctx, -2.5, -74, 5, 74, 2, wash(ctx, [gold.deep, gold.light, gold.deep], -3, 3, true))
  oval(ctx, 0, -74, 11, 3.5, gold.base)
  box(ctx, -4, -90, 8, 16, 1.5, wash(ctx, ['#e35b42', cinnabar.deep], -90, -74))
  fill(ctx, 'M0 -106Q6 -96 0 -90Q-6 -96 0 -106Z', '#fff2c0')
}

/** Jars of wine with red seals. */
const jars: Prop = ctx => {
  for (const [x, y, size] of [
    [-34, -8, 0.9],
    [30, -6, 1],
    [-2, 6, 1.12],
  ] as const) {
    // Turns an offset from the jar's foot into path coordinates at the jar's size, so one outline
    // serves all three. The largest jar comes last and stands in front.
    const at = (dx: number, dy: number) => `${x + dx * size} ${y + dy * size}`
    oval(ctx, x, y, 30 * size, 8 * size, sheer('#1c0e08', 0.45))
    fill(
      ctx,
      `M${at(-13, -58)}Q${at(-36, -46)} ${at(-30, -20)}Q${at(-26, 0)} ${at(-14, 2)}H${x + 14 * size}Q${at(26, 0)} ${at(30, -20)}Q${at(36, -46)} ${at(13, -58)}Z`,
      wash(ctx, ['#a86a3e', '#6a3b22'], y - 58 * size, y),
    )
    oval(ctx, x, y - 58 * size, 15 * size, 6 * size, cinnabar.base)
    fill(ctx, `M${at(-15, -58)}L${at(-18, -46)}H${x + 18 * size}L${at(15, -58)}Z`, cinnabar.deep)
    const mark = 11 * size
    // Only the label is turned; the restore brings the axes back, so that the sign on it stays
    // upright.
    ctx.save()
    ctx.translate(x, y - 27 * size)
    ctx.rotate(Math.PI / 4)
    box(ctx, -mark, -mark, mark * 2, mark * 2, 1, '#d9452f')
    ctx.restore()
    letter(ctx, '酒', x, y - 27 * size, { size: 17 * size, fill: gold.pale, font: fonts.brush })
  }
}

/** The back wall with its screens and columns, and boards that run towards the player. */
const hall: Painter = (ctx, w, h) => {
  const middle = w / 2
  box(ctx, 0, 0, w, WALL, 0, wash(ctx, ['#2c100c', '#5a2419', '#7a3524'], 0, WALL))
  // Each screen leaves 34 free on both sides of its bay, and the columns painted later cover 14 of
  // that.
  for (let bay = -4; bay < 4; bay++) paintedScreen(ctx, middle + bay * BAY + 34, 62, BAY - 68, WALL - 74)
  box(ctx, 0, WALL - 10, w, 10, 0, '#341610')
  box(ctx, 0, WALL, w, h - WALL, 0, wash(ctx, ['#6a3d26', '#996240', '#a56c47', '#6f4329'], WALL, h))
  // Boards are 66 apart at the wall and 150 apart at the lower edge, which makes the floor run
  // towards the viewer.
  for (let board = -14; board <= 14; board++) {
    line(ctx, `M${middle + board * 66} ${WALL}L${middle + board * 150} ${h}`, sheer('#2e1a10', 0.4), 2)
  }
  const roll = dice(11)
  for (let joint = 0; joint < 40; joint++) {
    const [board, near] = [Math.floor(roll() * 28) - 14, 0.05 + roll() * 0.9]
    // Follows the boards' perspective: 66 + 84 * near goes from 66 at the wall to 150 in front.
    // Halfway down, the boards are 108 wide and the joint lies at y = 158 + 281 = 439. Both
    // constants have to match the lines above.
    const at = (edge: number) => middle + (board + edge) * (66 + 84 * near)
    line(ctx, `M${at(0)} ${WALL + (h - WALL) * near}H${at(1)}`, sheer('#2e1a10', 0.35), 2)
  }
  // Columns follow the floor, or the boards would cut through their reflections and bases. Nine of
  // them cover five more than half the width on each side, so the outermost stand beyond the
  // picture.
  for (let bay = -4; bay <= 4; bay++) {
    const x = middle + bay * BAY
    // the polished floor gives the columns back
    box(ctx, x - 13, WALL, 26, 90, 0, wash(ctx, [sheer('#5a1a12', 0.5), sheer('#5a1a12', 0)], WALL, WALL + 90))
    box(ctx, x - 14, 0, 28, WALL + 4, 0, wash(ctx, ['#5c1a13', '#c4503a', '#7c2419', '#4a130e'], x - 14, x + 14, true))
    box(ctx, x - 19, WALL - 4, 38, 12, 4, wash(ctx, ['#d8c8a6', '#8a7a5c'], WALL - 4, WALL + 8))
  }
  box(ctx, 0, 0, w, 44, 0, wash(ctx, ['#1f4a40', '#2f6a5a', '#173b33'], 0, 44))
  for (const y of [4, 38]) box(ctx, 0, y, w, 3, 0, gold.base)
  drapes(ctx, w, 44)
  // Half a bay further on, each lantern hangs midway between two columns.
  for (let bay = -4; bay < 4; bay++) lantern(ctx, middle + (bay + 0.5) * BAY, 104, 20)
  // The position is a share of the width, so offsets from the middle are divided by it: -200 of
  // 1680 gives 0.381, which is x = 640.
  for (const x of [-200, 200]) place(candle, 0.5 + x / w, 196, 120)(ctx, w, h, { kind: '' })
  for (const x of [-640, 640]) place(vase, 0.5 + x / w, 212, 120, 5)(ctx, w, h, { kind: '' })
  place(jars, 0.5 - 500 / w, 590, 130)(ctx, w, h, { kind: '' })
  // Comes last because it tints all that is painted before it: warm in the middle, clear halfway
  // out and dark towards the corners.
  box(
    ctx,
    0,
    0,
    w,
    h,
    0,
    glow(ctx, middle, h * 0.5, w * 0.58, [sheer('#ffcf86', 0.16), sheer('#2a0f08', 0), sheer('#1c0a06', 0.62)]),
  )
}

const freeSeat: Painter = (ctx, w) => {
  disc(ctx, w / 2, w / 2, w / 2 - 2, sheer(jade.deep, 0.85))
  ring(ctx, w / 2, w / 2, w / 2 - 4, mix(jade.light, paper.light, 0.4), 2)
  ctx.fillStyle = paper.light
  // Two bars of 18 by 4 cross in the middle as a plus sign. Their size is fixed and does not grow
  // with the disc.
  ctx.fillRect(w / 2 - 9, w / 2 - 2, 18, 4)
  ctx.fillRect(w / 2 - 2, w / 2 - 9, 4, 18)
}

/** The guild's banquet: its hall, the tables and the dishes. */
export default {
  imgs: {
    banquet_hall: painting(1680, 720, hall),
  },
  'ui/GuildBanquet': {
    img_ghyh_zhuo: painting(376, 240, table),
    btn_ghyh_jia: painting(52, 52, freeSeat),
    bq_ghyh_zhu: tag(cinnabar.base, { w: 26, text: '主' }),
    bq_ghyh_bin: tag(indigo.base, { w: 26, text: '宾' }),
  },
  icon: {
    banquet_suyan: item('herb', { w: 120, color: jade.base }),
    banquet_xianyan: item('dish', { w: 120, color: indigo.base }),
    banquet_yaochi: item('fruit', { w: 120, color: gold.base }),
  },
} satisfies Art
