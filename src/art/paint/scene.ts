/*
 * Composes landscapes from a mood, and paints the single buildings of a town on their plots. A
 * mood holds the colours, the steepness and a list of what is to be seen, which the layers ask
 * before they paint. One roll function, started from the seed, runs through sky, middle, ground,
 * birds and weather, so a layer that uses more rolls changes what follows; ridges and clouds start
 * dice of their own. The layers go from the sky forwards, and the ground is laid over what stands
 * behind it.
 */
import { ink } from '../style.ts'
import { box, type Canvas, darker, dice, disc, glow, lighter, mix, type Painter, sheer, wash } from './brush.ts'
import { hall, tower } from './halls.ts'
import { type Mood, moods } from './moods.ts'

/** Where the ground begins in a mood that doesn't say, as a share of the height. */
const HORIZON = 0.68
const MOUNTAINS: Mood = moods.mountains

/** Height of a ridge at a share of the way, 0 to 1; it ends as it begins, so that panels join. */
function ridge(seed: number, steep: number, busy: number): (at: number) => number {
  const roll = dice(seed)
  // Whole turns, at least one, make a wave end where it began. The sharp curve has half a sine to
  // a turn, and its absolute value repeats after that half, so it closes as well.
  const waves = Array.from({ length: 6 }, (_, i) => ({
    turns: Math.max(1, Math.round(busy * (i + 1) * (0.7 + roll() * 0.6))),
    from: roll() * 7,
    high: 1 / (i + 1.3),
  }))
  const sum = waves.reduce((all, wave) => all + wave.high, 0)
  return at => {
    let height = 0
    for (const { turns, from, high } of waves) {
      const round = 0.5 + 0.5 * Math.sin(at * Math.PI * 2 * turns + from)
      // At steep 1 the exponent is 3.5, so a sine of 0.5 shrinks to 0.09: narrow peaks over wide
      // valleys.
      const sharp = Math.abs(Math.sin(at * Math.PI * turns + from)) ** (1 + steep * 2.5)
      height += high * (round * (1 - steep) + sharp * steep)
    }
    // Divided by the sum of the wave heights, the answer stays between 0 and 1 as long as steep
    // does.
    return height / sum
  }
}

function range(
  ctx: Canvas,
  w: number,
  foot: number,
  high: number,
  top: (at: number) => number,
  colors: readonly string[],
  bottom = foot + 2,
): void {
  const step = Math.max(3, w / 220)
  let peak = foot
  ctx.beginPath()
  ctx.moveTo(0, bottom)
  for (let x = 0; x <= w + step; x += step) {
    const y = foot - high * top(Math.min(1, x / w))
    peak = Math.min(peak, y)
    ctx.lineTo(x, y)
  }
  ctx.lineTo(w, bottom)
  ctx.closePath()
  // The wash starts at the highest point found, not at foot - high, so the first colour shows on
  // the real peak. Below the foot its last colour runs on, which mountains use to fill the
  // valleys.
  ctx.fillStyle = wash(ctx, colors, peak, foot)
  ctx.fill()
}

/** Mist in flat banks. */
export function cloud(ctx: Canvas, x: number, y: number, w: number, color: string): void {
  // The ovals reach from 0.72 w left of x to 0.62 w right of it, so the bank is wider than w.
  for (const [dx, dy, reach] of [
    [0, 0, 0.62],
    [0.2, -0.055, 0.4],
    [-0.26, 0.045, 0.46],
  ] as const) {
    ctx.save()
    ctx.translate(x + dx * w, y + dy * w)
    ctx.scale(1, 0.13)
    disc(ctx, 0, 0, reach * w, glow(ctx, 0, 0, reach * w, [sheer(color, 0.75), sheer(color, 0.5), sheer(color, 0)]))
    ctx.restore()
  }
}

export function pine(ctx: Canvas, x: number, y: number, high: number, color: string): void {
  ctx.fillStyle = darker(color, 0.35)
  ctx.beginPath()
  ctx.moveTo(x - high * 0.035, y)
  ctx.quadraticCurveTo(x + high * 0.05, y - high * 0.5, x - high * 0.02, y - high * 0.95)
  ctx.quadraticCurveTo(x + high * 0.1, y - high * 0.5, x + high * 0.045, y)
  ctx.fill()
  for (const [dx, dy, w] of [
    [-0.18, 0.42, 0.42],
    [0.2, 0.56, 0.4],
    [-0.14, 0.72, 0.38],
    [0.05, 0.92, 0.42],
  ] as const) {
    ctx.beginPath()
    ctx.ellipse(x + dx * high, y - dy * high, w * high * 0.5, high * 0.065, 0, 0, 7)
    ctx.fillStyle = color
    ctx.fill()
    ctx.beginPath()
    ctx.ellipse(x + dx * high - high * 0.03, y - dy * high - high * 0.02, w * high * 0.36, high * 0.035, 0, 0, 7)
    ctx.fillStyle = lighter(color, 0.18)
    ctx.fill()
  }
}

function heaven(ctx: Canvas, w: number, h: number, mood: Mood, roll: () => number): void {
  box(ctx, 0, 0, w, h, 0, wash(ctx, mood.sky, 0, h * 0.72))
  // The place is rolled even if there is neither sun nor moon, so leaving them out doesn't shift
  // the rolls that follow.
  const [x, y, r] = [w * (0.62 + roll() * 0.2), h * (0.16 + roll() * 0.1), h * 0.055]
  if (mood.has.includes('stars')) {
    for (let i = 0; i < 60; i++)
      disc(ctx, roll() * w, roll() * h * 0.5, 0.6 + roll() * 1.1, sheer('#ffffff', 0.3 + roll() * 0.6))
  }
  if (mood.has.includes('sun') || mood.has.includes('moon')) {
    const reach = r * 5
    ctx.fillStyle = glow(ctx, x, y, reach, [sheer(mood.light, 0.75), sheer(mood.light, 0.18), sheer(mood.light, 0)])
    ctx.fillRect(x - reach, y - reach, reach * 2, reach * 2)
    disc(ctx, x, y, r, mood.light)
  }
  if (mood.has.includes('glow')) {
    ctx.fillStyle = glow(ctx, w / 2, h * 0.42, h * 0.6, [
      sheer(mood.light, 0.65),
      sheer(mood.light, 0.12),
      sheer(mood.light, 0),
    ])
    ctx.fillRect(0, 0, w, h)
  }
}

function birds(ctx: Canvas, w: number, h: number, roll: () => number): void {
  ctx.strokeStyle = sheer(ink.deep, 0.55)
  ctx.lineWidth = 1.6
  const [x, y] = [w * (0.25 + roll() * 0.2), h * 0.2]
  for (let i = 0; i < 5; i++) {
    const [bx, by] = [x + i * 26 - (i % 2) * 9, y + (i % 3) * 11]
    ctx.beginPath()
    ctx.moveTo(bx - 8, by - 3)
    ctx.quadraticCurveTo(bx - 3, by - 5, bx, by)
    ctx.quadraticCurveTo(bx + 3, by - 5, bx + 8, by - 3)
    ctx.stroke()
  }
}

function mountains(ctx: Canvas, w: number, h: number, mood: Mood, seed: number): void {
  for (let i = 0; i < 4; i++) {
    // The squares of the shares are 0.02, 0.16, 0.42 and 0.81, which keeps the distant ranges
    // close to the far colour and darkens or tints the near ones late.
    const share = (i + 0.6) / 4
    const color = mix(mood.far, mood.near, share * share)
    const [foot, high] = [h * (0.56 + i * 0.075), h * (0.36 - i * 0.045)]
    const colors = [color, mix(color, mood.sky[2], 0.35), mood.sky[2]]
    // mist fills the valleys down to the ground, whatever stands behind them
    range(ctx, w, foot, high, ridge(seed + i * 31, mood.steep, 1 + i * 0.5), colors, h * 0.79)
  }
}

function floor(ctx: Canvas, w: number, h: number, mood: Mood, roll: () => number): void {
  const top = h * (mood.horizon ?? HORIZON)
  if (mood.has.includes('water')) {
    water(ctx, w, h, top - h * 0.06, mood, roll)
    return
  }
  if (mood.has.includes('sea')) {
    const sea = top - h * 0.08
    // The strip reaches 0.06 h below the top of the ground, which is painted over it next. At the
    // default horizon the ground dips 0.035 h at most, so sea shows in the dips.
    box(ctx, 0, sea, w, h * 0.14, 0, wash(ctx, [lighter(mood.near, 0.4), mood.near], sea, sea + h * 0.14))
    for (let i = 0; i < 26; i++)
      box(ctx, roll() * w, sea + h * (0.01 + roll() * 0.08), 20 + roll() * 70, 1.4, 1, sheer('#ffffff', 0.45))
  }
  // The edge lies between 0.89 and 0.99 of the ground's height. At 1000 pixels and the default
  // horizon that is from 683 down to 715, just above the 720 where middle sets the feet of its
  // towers.
  range(ctx, w, h, h - top, at => 0.94 + 0.03 * Math.sin(at * Math.PI * 4) + 0.02 * Math.sin(at * Math.PI * 14), [
    lighter(mood.ground, 0.28),
    mood.ground,
    darker(mood.ground, 0.4),
  ])
  // nearer things are larger
  for (let i = 0; i < 12; i++) {
    const near = 0.1 + roll() * 0.85
    const wide = w * (0.05 + near * 0.09)
    ctx.beginPath()
    ctx.ellipse(wide + roll() * (w - 2 * wide), top + (h - top) * near, wide, wide * 0.06, 0, 0, 7)
    ctx.fillStyle = sheer(roll() > 0.4 ? darker(mood.ground, 0.4) : lighter(mood.ground, 0.5), 0.16)
    ctx.fill()
  }
  for (let i = 0; i < 26; i++) {
    const near = 0.08 + roll() * 0.9
    grass(
      ctx,
      20 + roll() * (w - 40),
      top + (h - top) * near,
      ((5 + near * 11) * h) / 720,
      sheer(darker(mood.ground, 0.38), 0.6),
    )
  }
}

/** The open sea: waves that grow towards the player, and light on them. */
function water(ctx: Canvas, w: number, h: number, top: number, { ground, light }: Mood, roll: () => number): void {
  box(ctx, 0, top, w, h - top, 0, wash(ctx, [lighter(ground, 0.5), ground, darker(ground, 0.35)], top, h))
  for (let i = 0; i < 110; i++) {
    // The power pulls the waves towards the horizon, where they are small: a roll of 0.5 gives
    // 0.41.
    const near = roll() ** 1.3
    const [x, y] = [roll() * w, top + 3 + (h - top) * near]
    const [wide, high] = [w * (0.008 + near * 0.04) * (0.5 + roll()), 1 + near * 5]
    ctx.beginPath()
    ctx.moveTo(x - wide, y)
    ctx.quadraticCurveTo(x, y - high * 1.6, x + wide, y)
    ctx.quadraticCurveTo(x, y - high * 0.4, x - wide, y)
    ctx.fillStyle = roll() > 0.45 ? sheer(lighter(light, 0.4), 0.5 - near * 0.2) : sheer(darker(ground, 0.5), 0.2)
    ctx.fill()
  }
}

/** Three blades. */
function grass(ctx: Canvas, x: number, y: number, high: number, color: string): void {
  ctx.beginPath()
  for (const lean of [-0.7, 0, 0.7]) {
    ctx.moveTo(x + lean * 2, y)
    ctx.quadraticCurveTo(x + lean * 2, y - high * 0.6, x + lean * high, y - high * (lean ? 0.8 : 1))
  }
  ctx.strokeStyle = color
  ctx.lineWidth = Math.max(1, high * 0.12)
  ctx.stroke()
}

function middle(ctx: Canvas, w: number, h: number, mood: Mood, roll: () => number): void {
  const { has } = mood
  const tiles = mix('#3d6a66', mood.near, 0.35)
  const wall = mix('#e8d8b4', mood.sky[2], 0.3)
  // below the lowest dip of the ground, which is painted over it
  const foot = h * 0.72
  if (has.includes('palace')) {
    for (const [at, size, storeys] of [
      [0.2, 0.2, 2],
      [0.8, 0.2, 2],
      [0.5, 0.38, 3],
    ] as const) {
      tower(ctx, w * at, foot, h * size, storeys, wall, mix('#a8763a', mood.near, 0.2))
    }
  }
  if (has.includes('house')) tower(ctx, w * (0.2 + roll() * 0.12), foot, h * 0.22, 3, wall, tiles)
  if (has.includes('pines')) {
    // A pine keeps to its own sixth of the width, between 0.2 and 0.8 of it, so the six are spread
    // out however the rolls fall.
    for (let i = 0; i < 6; i++)
      pine(
        ctx,
        w * ((i + 0.2 + roll() * 0.6) / 6),
        foot + h * roll() * 0.02,
        h * (0.14 + roll() * 0.13),
        mix('#2f5a48', mood.near, 0.5),
      )
  }
  if (has.includes('bamboo')) {
    for (let i = 0; i < 26; i++) {
      const x = w * ((i + roll()) / 26)
      const color = mix('#5d8f4e', mood.far, roll() * 0.6)
      box(ctx, x, 0, 5 + roll() * 5, foot, 2, wash(ctx, [lighter(color, 0.2), color, darker(color, 0.3)], 0, h * 0.7))
      // The factor stays below 7, so the joints end above 0.7 h and stay on the stem, which ends
      // at 0.72.
      for (let j = 0; j < 7; j++) box(ctx, x - 1, h * 0.1 * (j + roll()), 12, 2, 1, darker(color, 0.35))
    }
  }
}

/** Rock that hangs from above. */
function ceiling(ctx: Canvas, w: number, h: number, mood: Mood, seed: number): void {
  ctx.save()
  ctx.translate(0, h * 0.4)
  ctx.scale(1, -1)
  // The range is turned upside down around a line near the top. At 1000 pixels its foot at 401
  // lands on -1, just out of sight, and a full peak at 41 lands on 359, so the rock hangs down by
  // 0.36 of the height at most.
  range(ctx, w, h * 0.4 + 1, h * 0.36, ridge(seed + 5, 1, 3), [darker(mood.near, 0.1), darker(mood.near, 0.6)])
  ctx.restore()
}

/** Darkness towards both sides. */
function walls(ctx: Canvas, w: number, h: number, { near }: Mood): void {
  const [clear, dark] = [sheer(near, 0), darker(near, 0.55)]
  box(ctx, 0, 0, w * 0.22, h, 0, wash(ctx, [dark, clear], 0, w * 0.22, true))
  box(ctx, w * 0.78, 0, w * 0.22, h, 0, wash(ctx, [clear, dark], w * 0.78, w, true))
}

function weather(ctx: Canvas, w: number, h: number, mood: Mood, roll: () => number): void {
  // If a mood lists both, snow wins over embers.
  const snow = mood.has.includes('snow')
  if (!snow && !mood.has.includes('embers')) return
  for (let i = 0; i < 90; i++)
    disc(ctx, roll() * w, roll() * h, 0.8 + roll() * 2.2, sheer(snow ? '#ffffff' : '#ffb45c', 0.25 + roll() * 0.6))
}

function clouds(ctx: Canvas, w: number, h: number, mood: Mood, seed: number): void {
  // Dice of its own leave the shared rolls alone, so clouds in a mood don't move the things
  // painted after them.
  const roll = dice(seed + 3)
  for (let i = 0; i < 3; i++)
    cloud(ctx, w * ((i + 0.5) / 3), h * (0.5 + roll() * 0.12), w * 0.17, lighter(mood.sky[2], 0.5))
}

/** A landscape in washes: `size` is the seed. */
export const scene: Painter = (ctx, w, h, { mood = MOUNTAINS, size = 1 }) => {
  const roll = dice(size)
  // what stands behind the ground is as high as the sky leaves room for
  const distance = (h * (mood.horizon ?? HORIZON)) / HORIZON
  // Ranges run up to a step past the right edge and flakes may straddle the sides, so the clip
  // holds the picture to its own box.
  ctx.beginPath()
  ctx.rect(0, 0, w, h)
  ctx.clip()
  // With a horizon of 0.51 the distance is 0.75 h, and the foot of the nearest range moves from
  // 0.785 h up to 0.59 h along with the ground.
  heaven(ctx, w, distance, mood, roll)
  mountains(ctx, w, distance, mood, size)
  if (mood.has.includes('clouds')) clouds(ctx, w, distance, mood, size)
  middle(ctx, w, distance, mood, roll)
  if (mood.has.includes('cave')) {
    ceiling(ctx, w, h, mood, size)
    walls(ctx, w, h, mood)
  }
  floor(ctx, w, h, mood, roll)
  if (mood.has.includes('birds')) birds(ctx, w, h, roll)
  weather(ctx, w, h, mood, roll)
}

const yards: Readonly<Record<string, readonly [storeys: number, wide: number, tiles: string]>> = {
  hall: [1, 1, '#3d6a66'],
  palace: [3, 0.98, '#b8863a'],
  pavilion: [2, 0.8, '#9a4632'],
  pagoda: [4, 0.74, '#41608a'],
  shop: [2, 0.9, '#8f4a30'],
  dark: [3, 0.8, '#463a5c'],
}

/** A building of the town on its rock. */
export const house: Painter = (ctx, w, h, { text = 'hall' }) => {
  // An unknown name is built as a hall.
  const [storeys, wide, tiles] = yards[text] ?? yards.hall!
  ctx.beginPath()
  ctx.ellipse(w / 2, h * 0.88, w * 0.5, h * 0.11, 0, 0, 7)
  ctx.fillStyle = wash(ctx, ['#a8b48c', '#5f7358', '#3c4a40'], h * 0.77, h)
  ctx.fill()
  // The foot at 0.9 h lies inside the oval of ground, which reaches from 0.77 to 0.99 h, so there
  // is ground before and behind the building.
  hall(ctx, w / 2, h * 0.9, w * wide * 0.94, storeys, tiles)
}
