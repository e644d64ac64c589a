import { type Art, each, knob, mark, painted, plate, tab, veil } from '#art/looks.ts'
import { cinnabar, gold, ink, jade, paper } from '#art/style.ts'

const FACES = Array.from({ length: 42 }, (_, i) => `${i + 1}`)

export default {
  'ui/chat': {
    dk_liaotian_di: veil({ color: ink.deep, opacity: 100 }),
    dk_liaotian_cebian: veil({ color: ink.black, opacity: 70 }),
    dk_liaotian_xitong: veil({ color: ink.black, opacity: 70, radius: 8 }),
    dk_liaotian_qipao1: veil({ color: paper.light, opacity: 100, radius: 8 }),
    dk_liaotian_qipao2: veil({ color: jade.pale, opacity: 100, radius: 8 }),
    btn_liaotian_pindao: tab('light', { w: 88, h: 60 }),
    img_liaotian_xuanzhong: mark('right', { w: 20, color: gold.light }),
    btn_liaotian_guanbi: knob('left', { w: 52 }),
    btn_liaotian_jieshu: knob('close', { w: 32, color: cinnabar.base }),
    dk_liaotian_shuliang: plate({ w: 40, h: 24, ends: 'round', color: cinnabar.base, opacity: 100 }),
    dk_liaotian_xinxiaoxi: plate({ w: 220, h: 38, ends: 'round', color: jade.base, opacity: 100 }),
  },
  'ui/faces': {
    ...each(FACES, text => [`icon_bq${text}`, painted('face', { text })]),
    btn_bq_shangye: knob('left'),
    btn_bq_xiaye: knob('right'),
  },
} satisfies Art
