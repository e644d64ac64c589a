/*
 * Paints a named hero's weapon over a soft glow, scaled and turned about the picture's centre. The
 * drawing itself comes from drawnLimb; without an artifact entry or a weapon box nothing is
 * painted.
 */
import { cast } from '../cast.ts'
import { person } from '../person.ts'
import { disc, glow, type Painter } from './brush.ts'
import { drawnLimb } from './figureDrawings.ts'

/** Things that reach further lie across their picture. */
const ROUND_REACH = 40

/** What the hero that `text` names holds, as in his hand. */
export const artifact: Painter = (ctx, width, height, { text = '' }) => {
  const role = cast[text] ?? {}
  const box = person.limbs.weapon?.box
  if (!role.artifact || !box) return
  const [x, y, reach] = role.artifact
  const size = Math.min(width, height)
  const isRound = reach < ROUND_REACH
  const scale = size / reach / (isRound ? 2.5 : 1.6)
  disc(ctx, width / 2, height / 2, size / 2, glow(ctx, width / 2, height / 2, size / 2, ['#fff6de80', '#fff6de00']))
  ctx.save()
  ctx.translate(width / 2, height / 2)
  const turn = isRound ? 0 : 45
  ctx.rotate((-turn * Math.PI) / 180)
  ctx.scale(scale, scale)
  // Brings the point x, y of the doll's drawing to the picture's centre, as drawnLimb paints the
  // box from its own corner.
  ctx.translate(box[0] - x, box[1] - y)
  drawnLimb(ctx, box[2], box[3], { kind: 'drawnLimb', text: `person weapon own ${text} ${turn}` })
  ctx.restore()
}
