/*
 * Lists the buttons and the status plate for friends and the player card, made wholly from shared
 * looks with a colour, a sign and a size.
 */
import { type Art, button, knob, plate } from '#art/looks.ts'
import { cinnabar, gold, grey, indigo, jade } from '#art/style.ts'

/**
 * The three row buttons share this size, so `an_friend_zhensong2` can take the place of
 * `an_friend_zhensong` without moving the row.
 */
const ROW_BUTTON = { w: 116, h: 50 }

/** The friends' window and the player card. */
export default {
  'ui/friend': {
    an_friend_linqu: button(gold.base, { ...ROW_BUTTON, text: '收取' }),
    an_friend_zhensong: button(jade.base, { ...ROW_BUTTON, text: '赠送' }),
    an_friend_zhensong2: button(grey, { ...ROW_BUTTON, text: '已赠送', disabled: true }),
    an_friend_tianjia: knob('plus', { w: 52, color: jade.base }),
    an_friend_shanchu: knob('trash', { w: 52, color: cinnabar.base }),
    an_friend_lahei: knob('eyeshut', { w: 52, color: indigo.deep }),
    an_friend_jubao: knob('flag', { w: 52, color: gold.base }),
    an_friend_fuzhi: knob('copy', { w: 36 }),
    btn_gonghui_shousuo: knob('search'),
    btn_gonghui_shanchu: knob('close', { w: 32, color: grey }),
    dk_friend_zhuangtai: plate({ w: 116, h: 34, ends: 'round', color: jade.base, opacity: 90 }),
  },
} satisfies Art
