/*
 * Paints one small piece, chosen by the look's text, into a box of any size. Each entry gives the
 * space its coordinates are written in and a function that draws there; the painter at the end
 * scales that space to the box. Within a piece, what is drawn later covers what came before.
 */
import { box, type Canvas, disc, fill, glow, line, type Painter, sheer, wash } from './brush.ts'

/** What moves before the landscapes of the login and the main screen, each drawn in its own small space. */
const pieces: Readonly<Record<string, readonly [width: number, height: number, draw: (ctx: Canvas) => void]>> = {
  mist: [
    700,
    90,
    ctx => {
      // Squeezes a space of 700 x 700 into the height of 90, so round glows become flat banks. The
      // first, with its middle and radius at 350, ends up 45 above and below a middle at 45.
      ctx.scale(1, 90 / 700)
      for (const [x, y, r, opacity] of [
        [350, 350, 350, 0.6],
        [240, 420, 230, 0.5],
        [480, 270, 210, 0.5],
      ] as const) {
        const color = '#fbf3de'
        disc(ctx, x, y, r, glow(ctx, x, y, r, [sheer(color, opacity), sheer(color, opacity * 0.5), sheer(color, 0)]))
      }
    },
  ],
  /** A crane that flies to the right, without its wings. */
  crane: [
    160,
    50,
    ctx => {
      ctx.lineCap = 'round'
      // These lines begin inside the dark shape that is filled next, which hides their ends.
      line(ctx, 'M52 31L6 37M50 33L10 42', '#3b3a3a', 2)
      fill(ctx, 'M58 24Q40 24 30 32Q44 38 62 32Z', '#2b2b2e')
      fill(
        ctx,
        'M52 28Q66 14 92 18L124 14Q130 13 132 16Q118 22 100 27Q74 40 52 28Z',
        wash(ctx, ['#ffffff', '#d9dfe0'], 14, 36),
      )
      line(ctx, 'M104 21L130 14', '#2b2b2e', 3.4)
      disc(ctx, 133, 13.5, 4.4, '#ffffff')
      disc(ctx, 134, 11, 2.8, '#c93a2a')
      fill(ctx, 'M136 12L156 16L136 16Z', '#6b5a3a')
    },
  ],
  /** Its wing, raised; the lower edge is the shoulder. */
  wing: [
    74,
    86,
    ctx => {
      // The dark shape is the larger one and goes first; the white one over it leaves only its
      // tips and margin dark.
      fill(ctx, 'M30 78Q4 52 0 8Q10 20 18 24Q14 12 16 2Q26 18 32 24Q32 14 36 8L52 60Z', '#2b2b2e')
      fill(
        ctx,
        'M26 84Q10 56 14 22Q24 34 32 36Q32 24 38 12Q62 40 60 82Q44 88 26 84Z',
        wash(ctx, ['#ffffff', '#dfe5e6'], 10, 86),
      )
      line(ctx, 'M30 76Q22 56 22 40M42 78Q36 56 36 36M52 78Q50 54 44 30', sheer('#8fa3a8', 0.6), 1.2)
    },
  ],
  lantern: [
    40,
    52,
    ctx => {
      const light = [sheer('#ffd98a', 0.9), sheer('#ffb45c', 0.35), sheer('#ffb45c', 0)]
      // The light fades to nothing at the disc's own radius, so no edge shows around the lantern.
      disc(ctx, 20, 26, 20, glow(ctx, 20, 26, 20, light))
      fill(ctx, 'M11 14Q20 8 29 14Q33 28 27 41H13Q7 28 11 14Z', wash(ctx, ['#f6a651', '#fff0b8', '#f08a3e'], 10, 42))
      line(ctx, 'M16 12Q13 26 16 41M24 12Q27 26 24 41', sheer('#b9502f', 0.7), 1)
      box(ctx, 13, 40, 14, 2.6, 1, '#8f3a2a')
    },
  ],
  petal: [24, 18, ctx => fill(ctx, 'M2 10Q6 1 15 3Q23 6 22 12Q12 18 2 10Z', wash(ctx, ['#fbe0dc', '#e9a49f'], 2, 16))],
  boat: [
    150,
    90,
    ctx => {
      ctx.lineCap = 'round'
      disc(
        ctx,
        120,
        44,
        20,
        glow(ctx, 120, 44, 20, [sheer('#ffd98a', 0.95), sheer('#ffb45c', 0.4), sheer('#ffb45c', 0)]),
      )
      line(ctx, 'M112 66Q114 40 120 38', '#2b2521', 1.6)
      box(ctx, 116.5, 39, 7, 9, 2.5, '#e0603c')
      // an oarsman under his straw hat, and the hut
      line(ctx, 'M28 30L14 80', '#2b2521', 1.8)
      fill(ctx, 'M32 64Q30 44 37 40Q46 44 46 66Z', '#24343a')
      fill(ctx, 'M26 40Q38 24 50 40Q38 43 26 40Z', '#b08a4c')
      fill(ctx, 'M58 66V54Q76 34 98 54V66Z', wash(ctx, ['#7d6238', '#4d3a22'], 40, 66))
      line(ctx, 'M60 54Q77 37 96 54M60 59Q77 43 96 59', sheer('#c9a868', 0.7), 1.2)
      // The hull comes after the oarsman, the oar and the hut, so that it covers their lower ends;
      // the oar's tip, at y = 80, still shows beneath it.
      fill(
        ctx,
        'M4 58Q18 66 40 66H112Q132 64 146 54Q138 76 118 78H34Q14 76 4 58Z',
        wash(ctx, ['#4a3424', '#241a14'], 62, 78),
      )
      for (const [x, y, w] of [
        [74, 83, 110],
        [60, 87, 60],
      ] as const) {
        ctx.beginPath()
        ctx.ellipse(x, y, w / 2, 1.8, 0, 0, 7)
        ctx.fillStyle = sheer('#fff3d8', 0.5)
        ctx.fill()
      }
    },
  ],
}

export const voyage: Painter = (ctx, w, h, { text = '' }) => {
  // The text must be one of the keys above. Any other value gives undefined, which can't be taken
  // apart, so the call throws before it touches the canvas.
  const [width, height, draw] = pieces[text]!
  ctx.save()
  // Width and height are scaled separately: the crane's 160 x 50 fills a box of 320 x 100 at
  // double size, but a box of other proportions stretches it. The restore also undoes what a piece
  // sets itself, such as the mist's own scale.
  ctx.scale(w / width, h / height)
  draw(ctx)
  ctx.restore()
}
