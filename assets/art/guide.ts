/*
 * Collects what points things out to a new player: a portrait with its speech bubble, frames
 * around a target, and two lights with a hand, both of which tie `animation3` to the movement
 * `reach`.
 */
import { type Art, bubble, choice, light, portrait } from '#art/looks.ts'
import { rim } from '#art/paint/brush.ts'
import { cinnabar, gold } from '#art/style.ts'

export default {
  'ui/guide': {
    dk_xsyd_dhk1: portrait(77, { w: 104 }),
    dk_xsyd_dhk2: bubble({ color: gold.pale, accent: gold.deep }),
    dk_xsyd_tishi: choice({ over: (ctx, w, h) => rim(ctx, 1, 1, w - 2, h - 2, 10, cinnabar.base, 4) }),
    dk_xsyd_yujing: choice({ w: 120, round: true, color: cinnabar.base }),
  },
  effect: {
    // near the lower edge of the screen the finger comes from above
    XinShouYinDao: light('finger', { named: { animation3: 'reach' } }),
    XinShouYinDao1: light('ripple', { core: 'hand', named: { animation3: 'reach' } }),
  },
} satisfies Art
