/*
 * Lists the mail icons as chests and letters, each closed and open and in two colours, along with
 * a faint veil as a ground.
 */
import { type Art, item, knob, veil } from '#art/looks.ts'
import { cinnabar, gold, jade } from '#art/style.ts'

/**
 * Spread into all eight icons before their colour, so a change here resizes them together; the
 * veil has its own measures.
 */
const ICON = { w: 58 }

/** Normal mails are jade and gold, important ones cinnabar. */
export default {
  'ui/mail': {
    icon_youjian_jl: item('chest', { ...ICON, color: gold.base }),
    icon_youjian_jlyl: item('chestopen', { ...ICON, color: gold.base }),
    icon_youjian_tb1: item('chest', { ...ICON, color: cinnabar.base }),
    icon_youjian_tb2: item('chestopen', { ...ICON, color: cinnabar.base }),
    icon_youjian_xinfen: knob('mail', { ...ICON, color: jade.base }),
    icon_youjian_xinfendakai: knob('mailopen', { ...ICON, color: jade.base }),
    icon_youjian_xinfen1: knob('mail', { ...ICON, color: cinnabar.base }),
    icon_youjian_xinfendakai2: knob('mailopen', { ...ICON, color: cinnabar.base }),
    dk_youjian_ydmh: veil({ opacity: 16, radius: 8 }),
  },
} satisfies Art
