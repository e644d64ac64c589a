import { type Art, bubble, choice, light, portrait } from '#art/looks.ts'
import { cinnabar } from '#art/style.ts'

export default {
  'ui/guide': {
    dk_xsyd_dhk1: portrait(77, { w: 104 }),
    dk_xsyd_dhk2: bubble(),
    dk_xsyd_tishi: choice(),
    dk_xsyd_yujing: choice({ w: 120, round: true, color: cinnabar.base }),
  },
  effect: {
    // near the lower edge of the screen the finger comes from above
    XinShouYinDao: light('finger', { named: { animation3: 'reach' } }),
    XinShouYinDao1: light('ripple', { core: 'hand', named: { animation3: 'reach' } }),
  },
} satisfies Art
