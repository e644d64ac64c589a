import { collage } from './collage.ts'
import { painting } from './looks.ts'
import { dice, disc, glow, sheer } from './paint/brush.ts'
import { indigo, paper } from './style.ts'

/** A bank of clouds that covers half of the widest screen. */
const bank = (seed: number) =>
  painting(1300, 760, (ctx, w, h) => {
    const roll = dice(seed)
    ctx.fillStyle = paper.base
    ctx.fillRect(210, 0, w - 420, h)
    for (let puff = 0; puff < 70; puff++) {
      const [x, y, radius] = [210 + (puff % 7) * ((w - 420) / 6), roll() * h, 120 + 80 * roll()]
      const tone = puff % 3 ? paper.base : indigo.pale
      disc(ctx, x, y, radius, glow(ctx, x, y, radius, [tone, tone, sheer(tone, 0)]))
    }
  })

const clouds = { left: { picture: bank(3), x: -430 }, right: { picture: bank(8), x: 430 } }
const closing = { seconds: 0.7, moves: { left: { shift: '0:-1100,0 1:0,0' }, right: { shift: '0:1100,0 1:0,0' } } }
const parting = { seconds: 0.7, moves: { left: { shift: '0:0,0 1:-1100,0' }, right: { shift: '0:0,0 1:1100,0' } } }

/** Clouds part before a window that opens. */
export const partingClouds = (name: string) => collage(name, clouds, { animation: parting })

/** Clouds draw together over the screen, hang there, and part. */
export const cloudCurtain = (name: string) =>
  collage(name, clouds, {
    dazhuanchang1: closing,
    dazhuanchang2: { seconds: 0.4, moves: { left: {}, right: {} } },
    dazhuanchang3: parting,
  })
