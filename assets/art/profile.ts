/*
 * Lists the pictures of the profile and settings pages and two medallions for the popups. The
 * account buttons are not written out: the rows of ACCOUNT_SIGNS are spread in first, with the
 * ending joined to a common prefix and the sign put on a knob of one size and colour. A further
 * button of that kind needs just another row, while buttons with a size or colour of their own are
 * entered singly.
 */
import { type Art, button, each, knob, medallion, plate, scene, stamp, tag } from '#art/looks.ts'
import { cinnabar, gold, grey, indigo, ink, jade } from '#art/style.ts'

/** The signs of the account's buttons, by the endings of their names. */
const ACCOUNT_SIGNS = [
  ['gonggao', 'flag'],
  ['yhzx', 'person'],
  ['qhfwq', 'exit'],
  ['libaoma', 'heart'],
  ['lianxiwomen', 'talk'],
  ['shezhi', 'gear'],
  ['anquanyanzheng', 'shield'],
  ['xinxigongxiang', 'list'],
  ['yinsizhengce', 'lock'],
] as const

/**
 * Gives both states of the switch the same size and rounded ends, so that only the colour differs
 * when one replaces the other.
 */
const track = (color: string) => plate({ w: 92, h: 38, ends: 'round', color, opacity: 100 })

/** The player's profile and settings, and the publisher's popups. */
export default {
  'ui/PlayerInfo1': {
    ...each(ACCOUNT_SIGNS, ([name, sign]) => [`btn_wanjiaxinxi_${name}`, knob(sign, { w: 64, color: jade.base })]),
    img_wanjiaxinxi_mingpian: scene('sea', { w: 1040, h: 180, seed: 4 }),
    btn_wanjiaxinxi_txsz: knob('refresh', { w: 42, color: gold.base }),
    btn_wanjiaxinxi_gaiming: knob('pen', { w: 42, color: gold.base }),
    btn_wanjiaxinxi_fuzhi: knob('copy', { w: 38, color: indigo.base }),
    btn_wanjiaxinxi_yanzhenma: button(jade.base, { w: 164, h: 54 }),
    btn_wanjiaxinxi_yanzhenma2: button(grey, { w: 164, h: 54, disabled: true }),
    img_wanjiaxinxi_yiyanzheng: tag(cinnabar.base, { w: 150, h: 38 }),
    bq_wanjiaxinxi_shiyong: tag(jade.base, { text: '使用中' }),
    img_wanjiaxinxi_shiyongzhong: stamp('使用中'),
    btn_qiming_suiji: knob('refresh', { w: 52, color: jade.base }),
    dk_shezhi_kai: track(jade.base),
    dk_shezhi_guan: track(ink.faint),
  },
  'ui/publishActy': {
    img_kefu: medallion('letter', { w: 150, color: jade.deep }),
    img_zaoshen: medallion('flame', { w: 130, color: cinnabar.deep }),
  },
} satisfies Art
