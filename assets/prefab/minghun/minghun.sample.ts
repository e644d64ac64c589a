/*
 * Samples of the vessel screen, for a new player and a grown one. Pages are reached by tapping the
 * buttons in anniu, the way a player would.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }
/**
 * Goes to the third page and taps its empty slot, which opens the picker; the last sample then
 * taps a row's button there.
 */
const openPicker = ['anniu/btn3', 'hunyan/empty/btn_mh_ronghe']

/**
 * Costs follow the vessel's level: a new player needs 5 and 2000, while the grown player's third
 * vessel needs 25 and 10000. The highest sample taps no vessel, and its first material should read
 * empty.
 */
export default [
  {
    name: 'new',
    reads: {
      'xianqing/jx1/lb_txt5': '【等级1】攻击+30、生命+300',
      'xianqing/jx1/lb_txt4': '四魂均达到3级后觉醒',
      'xianqing/jx3/lb_txt4': '四魂均达到10级后觉醒',
    },
  },
  {
    name: 'new, nurture',
    after: tapping('anniu/btn2'),
    reads: { 'yanglian/lv': '等级0/10', 'yanglian/cailiao1/need': '/5', 'yanglian/cailiao2/need': '/2000' },
  },
  {
    name: 'details',
    player,
    reads: { 'xianqing/lb_txt2': '120', 'xianqing/lb_txt4': '480', 'xianqing/lb_txt6': '20' },
  },
  {
    name: 'nurture',
    player,
    after: tapping('anniu/btn2', 'beijing/mg3/bg'),
    reads: {
      'yanglian/shuxinglan/lb_txt15': '480',
      'yanglian/shuxinglan/lb_txt16': '600',
      'yanglian/cailiao1/need': '/25',
      'yanglian/cailiao2/need': '/10000',
    },
  },
  { name: 'highest', player, after: tapping('anniu/btn2'), reads: { 'yanglian/cailiao1': '' } },
  { name: 'empty vessel', player, after: tapping('anniu/btn3') },
  { name: 'embedded', player, after: tapping(...openPicker, 'hunyan/left/scrollView/view/content/MinghunItem/btn') },
] satisfies Sample[]
