/*
 * Keeps the signs as path data and paints them alone, on badges and on knobs. The painters take a
 * look, paint their ground first, and hand the sign to one shared drawing function, which scales
 * the path to the wanted size and puts the canvas state back afterwards. The star is the
 * exception: it computes its own outline and uses no sign.
 */
import { gold, ink, jade } from '../style.ts'
import { type Canvas, darker, disc, lighter, type Painter, ring, sheer, wash } from './brush.ts'

/** SVG paths in a box of 24 x 24: `fill` is filled, `line` is drawn. */
interface Strokes {
  readonly fill?: string
  readonly line?: string
}

/** One of the shared signs, or a feature's own. */
export type Sign = keyof typeof signs | Strokes

/**
 * The names stay literal types, so a sign's name is checked where it is used, while each entry is
 * still checked as strokes. Circles end a hundredth beside their start, as in "12 3.5 ... 12.01
 * 3.5", because an SVG arc whose two ends are the same draws nothing.
 */
export const signs = {
  close: { line: 'M6 6L18 18M18 6L6 18' },
  back: { line: 'M19 12H6M11 6.5L5.5 12L11 17.5' },
  plus: { line: 'M12 5V19M5 12H19' },
  minus: { line: 'M5 12H19' },
  tick: { line: 'M4.5 12.5L10 18L19.5 6.5' },
  right: { fill: 'M8 4L18 12L8 20Z' },
  left: { fill: 'M16 4L6 12L16 20Z' },
  up: { fill: 'M12 4L20 14H15V20H9V14H4Z' },
  down: { fill: 'M12 20L20 10H15V4H9V10H4Z' },
  unfold: { line: 'M5 9L12 16L19 9' },
  pause: { fill: 'M7 5H10.5V19H7ZM13.5 5H17V19H13.5Z' },
  play: { fill: 'M7 4.5L19 12L7 19.5Z' },
  fast: { fill: 'M4 5L12 12L4 19ZM12 5L20 12L12 19Z' },
  info: { fill: 'M10.5 10H13.5V19H10.5Z M12 5A1.8 1.8 0 1 0 12.01 5Z' },
  question: { line: 'M8 9C8 4.5 16 4.5 16 9C16 12 12 11.8 12 15M12 18.6V19' },
  lock: { fill: 'M5 11H19V21H5Z', line: 'M8 11V8C8 2.7 16 2.7 16 8V11' },
  unlock: { fill: 'M5 11H19V21H5Z', line: 'M8 11V8C8 2.7 15.5 2.4 16 6.5' },
  search: { line: 'M10.5 4A6.5 6.5 0 1 0 10.51 4ZM15.5 15.5L20.5 20.5' },
  mail: { line: 'M4 6H20V18H4ZM4 6.5L12 13L20 6.5' },
  mailopen: { line: 'M4 10L12 4L20 10V20H4ZM4 10.5L12 16L20 10.5' },
  sound: {
    fill: 'M4 9H8L13 4.5V19.5L8 15H4Z',
    line: 'M16 9C17.5 10.8 17.5 13.2 16 15M18.5 6.5C21.5 9.5 21.5 14.5 18.5 17.5',
  },
  mute: { fill: 'M4 9H8L13 4.5V19.5L8 15H4Z', line: 'M16 9.5L21 14.5M21 9.5L16 14.5' },
  refresh: { line: 'M19 8.5A8 8 0 1 0 20 13M19.5 4V9H14.5' },
  gear: {
    line: 'M12 8.5A3.5 3.5 0 1 0 12.01 8.5ZM12 3V6M12 18V21M3 12H6M18 12H21M5.6 5.6L7.8 7.8M16.2 16.2L18.4 18.4M18.4 5.6L16.2 7.8M7.8 16.2L5.6 18.4',
  },
  trash: { line: 'M4 7H20M9 7V4.5H15V7M6.5 7L7.5 20H16.5L17.5 7M10 11V16.5M14 11V16.5' },
  eye: { line: 'M2.5 12C7 4.5 17 4.5 21.5 12C17 19.5 7 19.5 2.5 12Z', fill: 'M12 9A3 3 0 1 0 12.01 9Z' },
  eyeshut: { line: 'M2.5 10C7 16.5 17 16.5 21.5 10M5 13.5L3.5 16M12 15V18.5M19 13.5L20.5 16' },
  heart: { fill: 'M12 20.5C-1 12 5 2.5 12 7.5C19 2.5 25 12 12 20.5Z' },
  clock: { line: 'M12 3.5A8.5 8.5 0 1 0 12.01 3.5ZM12 7V12.5L15.5 14.5' },
  list: { line: 'M9 6H20M9 12H20M9 18H20M4 6H4.5M4 12H4.5M4 18H4.5' },
  person: { fill: 'M12 3.5A4.2 4.2 0 1 0 12.01 3.5ZM4 20.5C4 11.5 20 11.5 20 20.5Z' },
  talk: { fill: 'M4 4.5H20V16H12L7 20.5V16H4Z' },
  flag: { fill: 'M7 4H19L15.5 8.5L19 13H7Z', line: 'M6.5 3V21' },
  cup: {
    fill: 'M7 4H17V9C17 16 7 16 7 9ZM11 14H13V18H16V20H8V18H11Z',
    line: 'M7 6H4C4 10 6 10.5 7.5 11M17 6H20C20 10 18 10.5 16.5 11',
  },
  swords: { line: 'M4.5 4.5L16 16M14 18.5L18.5 14M17 17L20 20M19.5 4.5L8 16M10 18.5L5.5 14M7 17L4 20' },
  male: { line: 'M10 9A5 5 0 1 0 10.01 9ZM13.8 10.2L19.5 4.5M14.5 4.5H19.5V9.5' },
  female: { line: 'M12 3.5A5 5 0 1 0 12.01 3.5ZM12 13.5V21M8.5 17.5H15.5' },
  shrink: { line: 'M14 5L7 12L14 19M20 5L13 12L20 19' },
  pen: { line: 'M4.5 19.5L6 14.5L16.5 4L20 7.5L9.5 18ZM14 6.5L17.5 10' },
  copy: { line: 'M8 8H20V20H8ZM5 16H4V4H16V5' },
  exit: { line: 'M13 4H5V20H13M10 12H20M16 7.5L20.5 12L16 16.5' },
  shield: { fill: 'M12 3L20 6V12C20 17 16.5 20 12 21.5C7.5 20 4 17 4 12V6Z' },
} as const satisfies Record<string, Strokes>

/** Draws a sign in a square around a point. */
export function drawSign(ctx: Canvas, sign: Sign, x: number, y: number, size: number, color: string, edge = ''): void {
  // The annotation is needed: the table's entries have only the keys they were written with, and
  // most lack one of the two.
  const { fill, line }: Strokes = typeof sign === 'string' ? signs[sign] : sign
  ctx.save()
  // Moves the origin to the square's upper left corner, then makes one unit 1/24 of the size. With
  // size 48 around x = 100 the origin is at 76 and a unit is 2 wide, so the path's 12 lands on
  // 100. Line widths below are in these units too.
  ctx.translate(x - size / 2, y - size / 2)
  ctx.scale(size / 24, size / 24)
  ctx.lineCap = 'round'
  ctx.lineJoin = 'round'
  // `width` is for open lines, `solid` for the outline around a filled shape, which rounds its
  // corners. The line goes first, so a lock's body covers the ends of its shackle.
  const draw = (ink: string, width: number, solid: number) => {
    ctx.strokeStyle = ink
    ctx.fillStyle = ink
    if (line) {
      ctx.lineWidth = width
      ctx.stroke(new Path2D(line))
    }
    if (!fill) return
    const path = new Path2D(fill)
    ctx.fill(path)
    ctx.lineWidth = solid
    ctx.stroke(path)
  }
  // The edge is the same sign drawn wider underneath. The second pass leaves (6.5 - 3) / 2 = 1.75
  // units of it on each side of a line, and 1.85 around a filled shape.
  if (edge) draw(edge, 6.5, 4.5)
  draw(color, 3, 0.8)
  ctx.restore()
}

/** A sign alone, with an edge that sets it off from any ground. */
export const mark: Painter = (ctx, w, h, { sign = 'question', color = gold.light, accent = ink.deep }) =>
  drawSign(ctx, sign, w / 2, h / 2, Math.min(w, h) * 0.92, color, accent)

/** A round badge: a lit drop of colour with a sign in it, or none. */
export const badge: Painter = (ctx, w, h, { color = '#d8402c', sign }) => {
  const r = Math.min(w, h) / 2
  disc(ctx, w / 2, h / 2, r, '#fff3df')
  disc(ctx, w / 2, h / 2, r * 0.86, wash(ctx, [lighter(color, 0.3), color, darker(color, 0.18)], 0, h))
  if (sign) drawSign(ctx, sign, w / 2, h / 2, r * 1.25, '#fffaf0')
  else disc(ctx, w * 0.4, h * 0.36, r * 0.2, sheer('#ffffff', 0.7))
}

/** A star of five points; `variant` 1 is one still to be earned, 2 one of the second tier. */
export const star: Painter = (ctx, w, h, { variant = 0 }) => {
  // The outline reaches 0.9 r plus half of its 0.3 r width, which is 1.05 r. In a box of 42 that
  // is r = 20 and a reach of 21, just half the box.
  const r = Math.min(w, h) / 2 - 1
  const points = (radius: number) => {
    ctx.beginPath()
    for (let i = 0; i < 10; i++) {
      // Ten corners, 36 degrees apart, from straight up: even ones are the tips, odd ones the
      // notches at 0.48 of the radius.
      const [turn, reach] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? radius * 0.48 : radius]
      // Moved down by 0.06 r, since the upper tip reaches further from the middle than the two
      // lower ones do. The first lineTo of an empty path only sets its start.
      ctx.lineTo(w / 2 + Math.cos(turn) * reach, h / 2 + r * 0.06 + Math.sin(turn) * reach)
    }
    ctx.closePath()
  }
  ctx.lineJoin = 'round'
  const looks = [
    ['#7a4a12', '#ffe9a6', '#eda62f'],
    ['#2b2521', '#7d7468', '#585048'],
    ['#6c1d1f', '#ffc3a8', '#e2503c'],
  ] as const
  const [edge, light, base] = looks[variant] ?? looks[0]
  points(r * 0.9)
  ctx.lineWidth = r * 0.3
  ctx.strokeStyle = edge
  // Stroked before the fill, which covers the inner half, so 0.15 r of edge stays visible.
  ctx.stroke()
  ctx.fillStyle = wash(ctx, [light, base], h * 0.1, h * 0.85)
  ctx.fill()
}

/** A round button with a sign. */
export const knob: Painter = (ctx, w, h, { color = jade.deep, accent = gold.light, sign }) => {
  const r = Math.min(w, h) / 2
  const [x, y] = [w / 2, h / 2]
  disc(ctx, x, y, r, darker(color, 0.55))
  disc(ctx, x, y, r - 1.5, wash(ctx, [lighter(color, 0.28), color, darker(color, 0.22)], 0, h))
  // The insets are in fixed units, so r must be more than 3.5 for this ring to have a radius.
  ring(ctx, x, y, r - 3.5, sheer(accent, 0.75), 1.2)
  if (sign) drawSign(ctx, sign, x, y, r * 1.12, '#fdf3dd')
}
