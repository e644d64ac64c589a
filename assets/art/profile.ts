import { type Art, knob } from '#art/looks.ts'
import { jade } from '#art/style.ts'

/** The player's profile and settings. */
export default {
  'ui/PlayerInfo1': {
    btn_qiming_suiji: knob('refresh', { w: 52, color: jade.base }),
  },
} satisfies Art
