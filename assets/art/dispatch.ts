/*
 * Supplies the pictures of the dispatch window, and two bars for the public set, by calling the
 * shared looks with a sign, a size and a colour.
 */
import { type Art, bar, choice, each, item, knob, mark, seal, veil } from '#art/looks.ts'
import { gold, ink, jade, paper, quality } from '#art/style.ts'

/**
 * The order matters: position plus one is both the number in the name and the grade that gives the
 * colour. 珍, at index 3, becomes `dk_paiqian_rwlx4` in the colour of grade 4.
 */
const grades = ['凡', '良', '优', '珍', '绝', '仙']

export default {
  'ui/public': { btn_common_jdtda2: bar(jade.base), btn_common_jdtda3: bar(gold.base) },
  'ui/Paiqian': {
    ...each(grades, (text, index) => [
      `dk_paiqian_rwlx${index + 1}`,
      seal(text, { w: 68, color: quality(index + 1).frame }),
    ]),
    icon_paiqian_shijian: item('hourglass', { w: 28 }),
    img_paiqian_kong: item('scroll', { w: 150 }),
    img_paiqian_jia: mark('plus', { w: 40, color: paper.rim }),
    btn_paiqian_quanbu: seal('全', { color: ink.soft }),
    btn_paiqian_zhankai: knob('up', { color: jade.base }),
    dk_paiqian_xuanzhong: choice({ w: 58, round: true, color: gold.light }),
    dk_paiqian_shaixuan: veil({ color: ink.deep, opacity: 90, radius: 14 }),
  },
} satisfies Art
