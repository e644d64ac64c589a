import { box, darker, dice, disc, fill, glow, lighter, line, oval, type Painter, sheer, wash } from '../../brush.ts'
import { crag } from '../../rocks.ts'
import { type Prop, wrapped } from '../../wilds.ts'

// Things and floors that several battlegrounds share.

/** Pillars of rock in ink wash, lost in mist at the foot. */
export const rockPillars =
  (color: string, wide: number, seed: number): Prop =>
  ctx =>
    void crag(ctx, 0, 0, wide, 100, color, seed)

/** Rock that hangs from the roof of a cave. */
export const stalactites =
  (color: string, count: number, longest: number): Painter =>
  (ctx, w) => {
    const roll = dice(count)
    fill(ctx, `M0 0H${w}V34H0Z`, color)
    for (let i = 0; i < count; i++) {
      const [x, wide, long] = [(w * i) / count, w / count, longest * (0.3 + roll() * 0.7)]
      fill(
        ctx,
        `M${x - 4} 30Q${x + wide * 0.4} 40 ${x + wide * 0.5} ${34 + long}Q${x + wide * 0.6} 40 ${x + wide + 4} 30Z`,
        wash(ctx, [color, lighter(color, 0.1)], 30, 34 + long),
      )
    }
  }

/** Boards from side to side, with the nails that hold them. */
export const planks =
  (color: string, top: number): Painter =>
  (ctx, w, h) => {
    const roll = dice(12)
    box(ctx, 0, top, w, h - top, 0, wash(ctx, [lighter(color, 0.16), color, darker(color, 0.3)], top, h))
    for (let [y, row] = [top, 0]; y < h; row++) {
      const deep = 13 + row * 6
      box(ctx, 0, y, w, 2, 0, sheer(darker(color, 0.5), 0.55))
      for (let i = 0; i < 5; i++) {
        const x = (w * (i + 0.2 + roll() * 0.6)) / 5
        box(ctx, x, y, 2, deep, 0, sheer(darker(color, 0.5), 0.5))
        for (const side of [-9, 10]) disc(ctx, x + side, y + deep / 2, 1.6, sheer(darker(color, 0.6), 0.6))
      }
      y += deep
    }
  }

/** Ribs of something that died here, as high as houses. */
export const ribs =
  (color: string): Prop =>
  ctx => {
    for (let i = 0; i < 6; i++) {
      const [x, high] = [-90 + i * 36, 100 - Math.abs(i - 2.4) * 12]
      const rib = `M${x} 4Q${x - 34} ${-high * 0.7} ${x + 18} ${-high}Q${x - 16} ${-high * 0.66} ${x + 10} 4Z`
      fill(ctx, rib, wash(ctx, [lighter(color, 0.3), color, darker(color, 0.2)], -100, 0))
    }
    line(ctx, 'M-84 -74Q0 -112 104 -72', color, 7)
  }

/** A flag on a tall pole, with a border of its own. */
export const banner =
  (color: string, trim: string): Prop =>
  (ctx, roll) => {
    const blow = roll() * 5
    line(ctx, 'M0 0V-100M-2 -96H30', darker(color, 0.5), 2.4)
    fill(
      ctx,
      `M3 -95H28Q${31 + blow} -70 27 -50Q${25 - blow} -36 29 -24L16 -32L3 -22Z`,
      wash(ctx, [color, darker(color, 0.2)], -95, -22),
    )
    line(ctx, `M6 -91H25Q${28 + blow} -70 24 -50`, trim, 1.2)
    disc(ctx, 15, -66, 6, sheer(trim, 0.8))
  }

/** A sword as high as a tower, that stuck when it fell. */
export const greatSword =
  (steel: string): Prop =>
  (ctx, roll) => {
    ctx.rotate((roll() - 0.5) * 0.5)
    fill(ctx, 'M-7 6V-66H7V6Z', wash(ctx, [lighter(steel, 0.35), steel, darker(steel, 0.25)], -7, 7, true))
    line(ctx, 'M0 6V-64', sheer(darker(steel, 0.5), 0.5), 1.4)
    fill(ctx, 'M-20 -70Q0 -62 20 -70L17 -64Q0 -58 -17 -64Z', '#a8793a')
    box(ctx, -2.6, -94, 5.2, 27, 1, '#5c3a2a')
    disc(ctx, 0, -97, 4.4, '#c2944a')
  }

/** A waterfall from a height of 100 that is lost in its own mist. */
export const fall =
  (color: string, half: number): Prop =>
  (ctx, roll) => {
    const shades = [0.95, 0.8, 0.6, 0].map(share => sheer(color, share))
    fill(ctx, `M${-half} -97Q0 -103 ${half} -97L${half * 1.5} 0H${-half * 1.5}Z`, wash(ctx, shades, -100, 0))
    for (let i = 0; i < 4; i++) {
      const x = (roll() - 0.5) * half * 1.6
      line(ctx, `M${x} -98L${x * 1.3} ${-30 - roll() * 30}`, sheer(darker(color, 0.3), 0.28), half * 0.14)
    }
    disc(ctx, 0, -4, half * 2.6, glow(ctx, 0, -4, half * 2.6, [sheer(color, 0.55), sheer(color, 0)]))
  }

/** The same between the rocks over which it breaks; their feet are lost in mist. */
export const cascade =
  (color: string, rock: string, half: number): Prop =>
  (ctx, roll) => {
    fall(color, half)(ctx, roll)
    for (const side of [-1, 1]) {
      const top = -106 - roll() * 16
      const x = (away: number) => side * (half - 2 + away)
      const shades = [lighter(rock, 0.14), rock, sheer(rock, 0.9), sheer(rock, 0)]
      fill(
        ctx,
        `M${x(5)} 0L${x(3)} -44L${x(0)} -60L${x(2)} -97L${x(8)} ${top}L${x(20)} ${top + 3}L${x(29)} -86L${x(31)} -62L${x(42)} -48L${x(46)} -22L${x(60)} 0Z`,
        wash(ctx, shades, top, 0),
      )
      fill(
        ctx,
        `M${x(0)} -60L${x(2)} -97L${x(8)} ${top}L${x(9)} -74L${x(14)} -46L${x(3)} -44Z`,
        sheer(darker(rock, 0.5), 0.2),
      )
      line(ctx, `M${x(20)} ${top + 5}L${x(18)} -70M${x(31)} -60L${x(27)} -38`, sheer(lighter(rock, 0.5), 0.3), 1.4)
    }
  }

/** Weed or grass that sways, in a tuft. */
export const weeds =
  (color: string): Prop =>
  (ctx, roll) => {
    for (let i = -3; i <= 3; i++) {
      const [high, lean] = [60 + roll() * 40, roll() * 24 - 12]
      line(ctx, `M${i * 5} 2Q${i * 8 + lean} ${-high * 0.5} ${i * 9 - lean} ${-high}`, darker(color, roll() * 0.2), 4.4)
    }
  }

/** A mushroom that shines by itself. */
export const mushroom =
  (color: string): Prop =>
  (ctx, roll) => {
    const lean = roll() * 16 - 8
    disc(ctx, lean, -78, 60, glow(ctx, lean, -78, 60, [sheer(color, 0.45), sheer(color, 0)]))
    line(ctx, `M0 4Q${-lean} -40 ${lean} -74`, lighter(color, 0.4), 7)
    fill(
      ctx,
      `M${lean - 36} -70Q${lean - 26} -102 ${lean} -102Q${lean + 26} -102 ${lean + 36} -70Q${lean} -60 ${lean - 36} -70Z`,
      wash(ctx, [lighter(color, 0.25), darker(color, 0.15)], -102, -64),
    )
    for (const [x, y] of [
      [-14, -82],
      [6, -90],
      [18, -77],
    ] as const)
      oval(ctx, lean + x, y, 5, 3, sheer('#ffffff', 0.5))
  }

/** A heap of coins with a few larger pieces in it. */
export const hoard =
  (color: string): Prop =>
  (ctx, roll) => {
    fill(
      ctx,
      'M-150 4Q-90 -30 -50 -70Q0 -130 52 -66Q90 -28 150 4Z',
      wash(ctx, [lighter(color, 0.25), color, darker(color, 0.25)], -100, 0),
    )
    for (let i = 0; i < 60; i++) {
      const high = roll()
      const x = (roll() - 0.5) * 230 * (1 - high * 0.9)
      oval(ctx, x, -high * 84, 7, 3, i % 3 ? lighter(color, 0.35 * roll()) : darker(color, 0.2))
    }
  }

/** Hills of sand with a sharp crest: their right side lies in the shade. */
export const dune =
  (color: string): Prop =>
  ctx => {
    fill(ctx, 'M-260 2Q-120 -20 -20 -100Q60 -30 260 2Z', wash(ctx, [lighter(color, 0.22), color], -100, 0))
    fill(ctx, 'M-20 -100Q60 -30 260 2H-10Q40 -40 -20 -100Z', sheer(darker(color, 0.4), 0.28))
    for (const y of [-66, -44, -22])
      line(ctx, `M${-26 + y * 1.4} ${y + 14}q30 -8 52 ${y * 0.12}`, sheer(darker(color, 0.4), 0.2), 2)
  }

/** Rings of water or cloud around a point that everything turns about. */
export const vortex = (color: string, x: number, y: number, reach: number): Painter =>
  wrapped((ctx, w) => {
    ctx.translate(w * x, y)
    ctx.scale(1, 0.42)
    ctx.lineCap = 'round'
    const roll = dice(reach)
    for (let ring = 1; ring < 16; ring++) {
      const radius = (reach * ring) / 15
      for (let i = 0; i < 3; i++) {
        const from = roll() * 7
        ctx.beginPath()
        ctx.arc(0, 0, radius, from, from + 1 + roll() * 1.6)
        ctx.strokeStyle = sheer(lighter(color, 0.3 + roll() * 0.4), 0.3)
        ctx.lineWidth = 3 + ring * 1.3
        ctx.stroke()
      }
    }
  })

/** The same thing upside down, from the roof of a cave. */
export const hanging =
  (prop: Prop): Prop =>
  (ctx, roll) => {
    ctx.scale(1, -1)
    prop(ctx, roll)
  }
