/*
 * Makes the small signs used in tips: runes for effects in battle, tags for kinds of skills, round
 * knobs, side tabs and three larger symbols. Nearly all are one call with a character and a
 * colour; only the battle effects come from a table.
 */
import { type Art, each, knob, light, rune, tab, tag } from '#art/looks.ts'
import { cinnabar, indigo, jade, quality } from '#art/style.ts'

/**
 * Name, character and grade. The grade serves only to pick a frame colour, so `stun` becomes
 * `buff_stun` in the colour of quality 5.
 */
const affixes = [
  ['stun', '晕', 5],
  ['silence', '默', 4],
  ['shield', '盾', 3],
  ['burn', '灼', 6],
  ['poison', '毒', 2],
  ['root', '定', 1],
  ['disarm', '械', 4],
  ['regen', '愈', 2],
  ['doom', '命', 4],
  ['clone', '影', 3],
] as const

export default {
  'ui/public': {
    ...each(affixes, ([name, text, grade]) => [
      `buff_${name}`,
      rune(text, { w: 56, square: true, color: quality(grade).frame }),
    ]),
    dk_dymj_ckxq: knob('eye'),
    dk_yxxq_jia: knob('plus', { w: 38, color: jade.base }),
  },
  'ui/Creatur': {
    img_jineng_zhudong: tag(indigo.base, { text: '主动' }),
    img_jineng_beidong: tag(indigo.base, { text: '被动' }),
    img_jineng_guanghuan: tag(indigo.base, { text: '光环' }),
  },
  'ui/HunDun': { bq_hdmk_jinri: tag(indigo.base, { w: 62, text: '今日' }) },
  'ui/embattle1': { dk_buzhen_cebian1: tab('light', { chosen: true }), dk_buzhen_cebian2: tab('dark') },
  others: {
    symbol_1: rune('任', { w: 84, color: jade.base }),
    symbol_2: rune('三', { w: 84, color: cinnabar.base }),
    symbol_3: rune('追', { w: 84, color: indigo.base }),
  },
  effect: { tujian_1: light('halo', { color: '#ffd98a', core: 'lotus' }) },
} satisfies Art
