/*
 * Makes a square rune for each buff, grouped by colour, and merges the groups under one `icon`
 * key. A name must stay unique across groups, since a later spread would replace an earlier one.
 */
import { type Art, each, rune } from '#art/looks.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

/**
 * The pair `atk: '攻'` becomes the entry `buff_atk`.
 */
const icons = (color: string, texts: Readonly<Record<string, string>>) =>
  each(Object.entries(texts), ([name, text]) => [`buff_${name}`, rune(text, { color, square: true })])

/** Over the health bars of fighters: warm and green for what helps, dark for what harms. */
export default {
  icon: {
    ...icons(gold.base, { atk: '攻', crit: '暴', haste: '疾' }),
    ...icons(indigo.base, { def: '防', dodge: '闪', guard: '护', shield: '盾' }),
    ...icons(jade.base, { regen: '愈' }),
    ...icons(cinnabar.base, { burn: '灼', def_down: '破', guard_down: '伤', regen_down: '枯' }),
    ...icons(plum.base, { atk_down: '弱', crit_down: '钝', dodge_down: '盲', poison: '毒', slow: '缓', doom: '命' }),
    ...icons(plum.base, { disarm: '械', root: '定', silence: '默', stun: '晕' }),
  },
} satisfies Art
