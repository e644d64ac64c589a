/*
 * Gathers the pictures of the soul vessels' window in one table, nearly all of them standard
 * pieces with a colour and a size. The list of vessels gives each one a written title, named by
 * its key, and a medallion, named by its place in the list. Only the circle behind them is painted
 * here.
 */
import {
  type Art,
  byQuality,
  cell,
  choice,
  each,
  item,
  medallion,
  painting,
  row,
  scene,
  seal,
  tab,
  veil,
  word,
} from '#art/looks.ts'
import { disc, glow, type Painter, ring, sheer } from '#art/paint/brush.ts'
import { cinnabar, gold, indigo, ink, jade, paper, plum, quality } from '#art/style.ts'

/**
 * Key, title, motif and colour. Reordering the rows changes which medallion is img_mh_hun1 to
 * img_mh_hun4, while the titles keep their names. Without "as const" the motifs would widen to
 * plain strings.
 */
const VESSELS = [
  ['tianhun', '天魂', 'cloud', indigo.base],
  ['dihun', '地魂', 'mountain', gold.deep],
  ['shenghun', '生魂', 'herb', jade.base],
  ['yuanhun', '元魂', 'flame', plum.base],
] as const

/** The circle on which the four vessels lie around their hero. */
const circle: Painter = (ctx, w) => {
  // The width serves for both directions, so the picture has to be square: at 520 the middle is
  // 260.
  const middle = w / 2
  disc(
    ctx,
    middle,
    middle,
    middle,
    glow(ctx, middle, middle, middle, [sheer(indigo.light, 0.5), sheer(indigo.deep, 0)]),
  )
  // Radius and line width. The largest ring, 210, stays well inside the glow, which fades to
  // nothing at 260.
  for (const [radius, width] of [
    [90, 2],
    [198, 3],
    [210, 1],
  ] as const) {
    ring(ctx, middle, middle, radius, sheer(gold.light, 0.7), width)
  }
}

/**
 * A small round of one character; the same character and colour may stand under several names.
 */
const small = (text: string, color: string) => seal(text, { w: 30, color })

/** The window of the soul vessels. */
export default {
  imgs: { img_mh_beijing: scene('underworld', { seed: 9 }) },
  icon: { Item_hunyu: item('gem', { color: jade.light }) },
  'ui/public': byQuality('ybpinzhi', [1, 2, 3, 4], grade => cell(quality(grade).frame)),
  'ui/minghun1': {
    img_mh_fazhen: painting(520, 520, circle),
    img_mh_xuanzhong: choice({ w: 124, round: true }),
    btn_mh_shenbing: medallion('sword', { color: indigo.base }),
    img_mh_juexing: medallion('taiji', { color: cinnabar.deep }),
    dk_mh_shuliang: veil({ color: ink.black, opacity: 92, radius: 10 }),
    culture_img_beijing02: veil({ color: ink.black, opacity: 35 }),
    ...each(VESSELS, ([name, title]) => [`txt_mh_${name}`, word(title, { h: 56 })]),
    ...each(VESSELS, ([, , motif, color], index) => [`img_mh_hun${index + 1}`, medallion(motif, { w: 108, color })]),
    btn_mh_up: tab('light', { w: 88, h: 76 }),
    btn_mh_down: tab('light', { chosen: true, w: 88, h: 76 }),
    btn_mh_up_shuaixuan: tab('dark'),
    btn_mh_down_shuaixuan: tab('dark', { chosen: true }),
    img_mh_jiachengkuang1: row({ color: jade.pale, accent: jade.base }),
    img_mh_jiachengkuang2: row({ color: paper.light }),
    yb_img_gongji: small('攻', cinnabar.base),
    yb_img_shengming: small('命', jade.base),
    yb_img_wufang: small('物', gold.deep),
    yb_img_mofang: small('法', plum.base),
    citiao1: small('攻', cinnabar.base),
    citiao2: small('守', indigo.base),
    citiao3: small('生', jade.base),
  },
} satisfies Art
