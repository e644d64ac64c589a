import { type Art, badge, byQuality, cell, corner, item, light, painting, plate } from '#art/looks.ts'
import { ribbon } from '#art/paint/frames.ts'
import { cinnabar, gold, indigo, jade, quality } from '#art/style.ts'

/** As large as a cell, with a small band across its upper left corner. */
const labelled = (text: string) =>
  painting(86, 86, ctx => ribbon(ctx, 48, 48, { kind: 'ribbon', variant: 1, color: indigo.base, text }))

/** An item's cell, and the icons of items whose names speak of no thing. */
export default {
  'ui/public': {
    ...byQuality('dk_soushen_suipian', ['', '', 'lan', 'zhi', 'cheng', 'red'], grade =>
      cell(quality(grade).frame, { w: 86 }),
    ),
    // over the whole cell of a figure or a portrait that the player can wear
    icon_common_xingxiang: labelled('形象'),
    icon_common_touxiang: labelled('头像'),
    icon_yxlb_yxsp: item('shard', { w: 30 }),
    img_hdmk_shoutong: corner(gold.base, { text: '首通' }),
    dk_common_shenhunchushidian: badge({ w: 16, color: indigo.base }),
  },
  'ui/HeroSoul': { dk_shenhun_chushitiao2: plate({ w: 80, h: 15, ends: 'round' }) },
  icon: {
    yuanbao_xiao: item('jade', { w: 34, color: jade.base }),
    Item_2: item('taiji', { color: jade.deep }),
    Item_10: item('letter', { color: indigo.base, text: '线' }),
    Item_27: item('crown', { color: gold.base, text: '功' }),
    Item_29: item('flame', { color: cinnabar.base }),
    Item_79: item('drop', { color: gold.base, text: '髓' }),
    Item_121: item('bag', { color: cinnabar.base, text: '福' }),
  },
  effect: {
    // around an item that gleams, and one that waits to be claimed
    uiEft_pinzhikuang: light('rim'),
    uiEft_jianglitubiao: light('rim'),
    uiEft_kelingqu: light('rim', { color: '#fff0a0', size: 0.58 }),
    // a card that breaks into fragments
    uiEft_suipian: light('burst', { spark: 'shard', size: 0.6, cue: 'chufa1' }),
  },
} satisfies Art
