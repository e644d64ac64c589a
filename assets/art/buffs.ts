import { type Art, each, rune } from '#art/looks.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

const icons = (color: string, texts: Readonly<Record<string, string>>) =>
  each(Object.entries(texts), ([name, text]) => [`buff_${name}`, rune(text, { color, square: true })])

/** Over the health bars of fighters: warm and green for what helps, dark for what harms. */
export default {
  icon: {
    ...icons(gold.base, { atk: '攻', crit: '暴', haste: '疾', magic: '法' }),
    ...icons(indigo.base, { block: '挡', dodge: '闪', guard: '防', magicdef: '抗', red: '减', shield: '盾' }),
    ...icons(jade.base, { heal: '愈', hp: '命', ghost: '魂' }),
    ...icons(cinnabar.base, { burn: '灼', broken: '破' }),
    ...icons(plum.base, { poison: '毒', root: '定', silence: '默', slow: '缓', stun: '晕', weak: '弱' }),
  },
} satisfies Art
