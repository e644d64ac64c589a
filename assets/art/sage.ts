/*
 * Builds the art of the sages' seats: the background with its lotuses, a moving title for each
 * seat, the empty place and a few smaller pictures. Two outside tables drive it: SAGE_PLACES says
 * where the lotuses stand, and seats yields one title per row. The painters lay one shape over
 * another, so the order of calls decides what stays visible.
 */
import { collage } from '#art/collage.ts'
import { type Art, battleground, digits, medallion, painting, scene } from '#art/looks.ts'
import {
  box,
  type Canvas,
  darker,
  disc,
  fill,
  glow,
  letter,
  lighter,
  line,
  oval,
  rim,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { hall, stairs } from '#art/paint/halls.ts'
import { moods } from '#art/paint/moods.ts'
import { halo } from '#art/paint/ornaments.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, plum } from '#art/style.ts'
import { seats } from '#assets/data/features/pvp/seats.ts'
import { SAGE_PLACES } from '#src/prefab/contests/sagePlaces.ts'

const PETAL = '#f3c6d2'
const SKY = { ...moods.heaven, has: ['sun', 'clouds'] } as const

/** A lotus on which a seat stands, its middle at x and y. */
function lotus(ctx: Canvas, x: number, y: number, w: number): void {
  // The shadow comes first, so that the petals cover its upper part.
  oval(ctx, x, y + w * 0.1, w * 0.56, w * 0.13, sheer('#31505c', 0.28))
  // Row 0 has nine petals; row 1 has seven, set closer together and 0.04 of the width lower, and
  // is painted over row 0.
  for (const row of [0, 1]) {
    const count = 9 - row * 2
    for (let index = 0; index < count; index++) {
      // Runs from -1 at the left petal to 1 at the right: of nine petals, index 0 gives -1, index
      // 4 gives 0 and index 8 gives 1. The count must stay above 1, or this divides by zero.
      const at = (index / (count - 1)) * 2 - 1
      // Outer petals are shorter. With w = 100 in row 0, the leftmost stands at x - 50 and is 15
      // high, while the middle one is 20 high.
      const [px, high] = [x + at * w * (0.5 - row * 0.08), w * (0.2 - Math.abs(at) * 0.05)]
      const foot = y + w * (0.06 - Math.abs(at) * 0.07) + row * w * 0.04
      const lean = at * w * 0.08
      fill(
        ctx,
        `M${px - w * 0.075} ${foot}Q${px - w * 0.09 + lean} ${foot - high * 0.6} ${px + lean} ${foot - high}Q${px + w * 0.09 + lean} ${foot - high * 0.6} ${px + w * 0.075} ${foot}Z`,
        wash(ctx, [lighter(PETAL, 0.7), PETAL, darker(PETAL, 0.18)], foot - high, foot),
      )
    }
  }
  // Painted last, so the seat's surface hides the petals behind it.
  oval(ctx, x, y - w * 0.03, w * 0.4, w * 0.09, wash(ctx, ['#fff3d2', '#e6c98d'], y - w * 0.1, y + w * 0.06))
}

/** A white hall over still water, with a lotus for each seat. */
const lotusHall = scene(SKY, {
  seed: 33,
  over(ctx, w, h) {
    box(ctx, 0, h * 0.4, w, h * 0.6, 0, wash(ctx, ['#bcd8dc', '#8fb9c2', '#5f8f9d'], h * 0.4, h))
    // The remainders scatter the ripples without chance, so each painting gives the same water.
    // Ripple 3 is 90 + 159 % 120 = 129 long.
    for (let ripple = 0; ripple < 26; ripple++) {
      const y = h * 0.43 + ripple * 16
      const x = (ripple * 397) % w
      line(ctx, `M${x} ${y}h${90 + ((ripple * 53) % 120)}`, sheer('#ffffff', 0.3), 2)
    }
    hall(ctx, w / 2, h * 0.42, 560, 2, '#6f8fb4')
    stairs(ctx, w / 2, h * 0.42, h * 0.47, 200, 300)
    // The places count y upwards from the middle of the scene, while the canvas counts downwards,
    // hence the minus. Where two lotuses overlap, the later row lies in front.
    for (const [x, y, size] of SAGE_PLACES) lotus(ctx, w / 2 + x, h / 2 - y, size)
  },
})

const COLORS = [gold.deep, jade.deep, cinnabar.deep, '#7a5a34', indigo.deep, '#2f5f78'] as const

/** The plaque of a seat: its name between two clouds, on its element's colour. */
const plaque = (name: string, color: string, isShared: boolean) =>
  painting(160, 70, (ctx, w, h) => {
    // A shared seat ignores the colour passed in.
    const accent = isShared ? plum.base : color
    for (const side of [-1, 1]) {
      const x = w / 2 + side * 55
      // Multiplying by side mirrors the cloud: the disc at 13 always points outwards and the one
      // at 10 inwards.
      for (const [dx, dy, r] of [
        [0, 4, 17],
        [side * 13, 9, 11],
        [-side * 10, 10, 12],
      ] as const) {
        disc(ctx, x + dx, h / 2 + dy, r, wash(ctx, [gold.light, gold.deep], h / 2 - 20, h / 2 + 24))
        // Three pixels smaller than the gold disc below it, which leaves a gold edge.
        disc(ctx, x + dx, h / 2 + dy, r - 3, wash(ctx, [lighter(accent, 0.3), accent], h / 2 - 16, h / 2 + 20))
      }
    }
    // Spans x from 28 to 132 and so covers the inner halves of the clouds, which are centred at 25
    // and 135. It has to follow them.
    box(ctx, 28, 12, w - 56, h - 22, 10, wash(ctx, [lighter(accent, 0.2), accent, darker(accent, 0.5)], 12, h - 10))
    rim(ctx, 28, 12, w - 56, h - 22, 10, gold.light, 3)
    letter(ctx, name, w / 2, h / 2 + 1, { size: 34, fill: '#fff1c4', rim: ink.deep, font: fonts.brush })
  })

/**
 * Colours repeat after the sixth seat, and ids above 10 count as shared. Both movements end on the
 * values they start with, so a repeat shows no jump.
 */
const titleOf = ({ id, name }: (typeof seats)[number], index: number) =>
  collage(
    `sage${id}`,
    {
      shine: { picture: painting(180, 110, halo), additive: true },
      plaque: { picture: plaque(name, COLORS[index % COLORS.length]!, id > 10) },
    },
    {
      animation: {
        seconds: 2.4,
        moves: { shine: { fade: '0:.3 .5:.8 1:.3' }, plaque: { shift: '0:0,0 .5:0,3 1:0,0' } },
      },
    },
  )

/** An empty cushion, and a lamp that waits beside it. */
const vacant = painting(110, 90, (ctx, w) => {
  disc(ctx, w / 2, 52, 44, glow(ctx, w / 2, 52, 44, [sheer('#fff2c0', 0.7), sheer('#fff2c0', 0)]))
  oval(ctx, w / 2, 66, 38, 14, wash(ctx, [cinnabar.light, cinnabar.deep], 52, 80))
  // Smaller and five pixels higher than the oval before, so the darker one shows below as the
  // cushion's side.
  oval(ctx, w / 2, 61, 34, 10, wash(ctx, ['#f2a58a', cinnabar.base], 50, 72))
  line(ctx, `M${w / 2 - 26} 62Q${w / 2} 72 ${w / 2 + 26} 62`, gold.base, 2.5)
})

/** The sages' seats. */
export default {
  'ui/sage': { dk_swzz_kong: vacant, ...digits('wz_swzz_0', { h: 36, w: 26, color: gold.base }) },
  imgs: { bg_sage: lotusHall },
  icon: { gongneng_shengren: medallion('taiji', { w: 140, color: indigo.deep, accent: gold.base }) },
  'bgs/shengwei': battleground('shengwei'),
  headTitles: Object.fromEntries(seats.map((seat, index) => [`sage${seat.id}`, titleOf(seat, index)])),
} satisfies Art
