import { type Art, battleground, cell, digits, each, tag, word } from '#art/looks.ts'
import { indigo, quality } from '#art/style.ts'
import { effects } from '#assets/effect/effects.ts'

const dyes = { hong: quality(6).frame, lan: quality(3).frame, huang: quality(5).frame, lv: quality(2).frame }
const GLYPHS = { '+': '+', dian: '.', wan: '万' }

const hits = (dye: keyof typeof dyes) => digits(`wz_zhandou_${dye}`, { w: 30, h: 42, color: dyes[dye] }, GLYPHS)
const crits = (prefix: string, color: string) => digits(prefix, { w: 34, h: 48, color }, { ...GLYPHS, c: '暴' })
/** A word in the colour of each type of damage. */
const dyed = (name: string, text: string) =>
  each(['hong', 'lan', 'huang'] as const, dye => [`wz_zhandou_${name}${dye}`, word(text, { color: dyes[dye] })])
const clearing = (text: string) => tag(indigo.base, { w: 64, h: 22, text })

/** Numbers and words that fly up from fighters, skill cards, grounds and the effects of skills. */
export default {
  'ui/game': {
    ...hits('hong'),
    ...hits('lan'),
    ...hits('huang'),
    ...hits('lv'),
    ...crits('wlbj', dyes.hong),
    ...crits('fsbj', dyes.lan),
    ...crits('zsbj', dyes.huang),
    ...crits('zlbj', dyes.lv),
    ...dyed('fantan', '反弹'),
    ...dyed('gedang', '格挡'),
    wz_zhandou_shanbi: word('闪避'),
    wz_zhandou_xixue: word('吸血'),
    wz_zhandou_mianyi: word('免疫'),
    wz_zhandou_wulimianyi: word('物理免疫'),
    wz_zhandou_fashumianyi: word('法术免疫'),

    color1: cell(dyes.huang, { w: 100 }),
    color2: cell(dyes.lv, { w: 100 }),
    color3: cell(dyes.lan, { w: 100 }),
    wz_zhandou_renyixiao: clearing('任意消'),
    wz_zhandou_sanxiao: clearing('三消'),
    wz_zhandou_zhuiji: clearing('追击'),
  },
  'bgs/shan': battleground('mountains'),
  'bgs/leitai': battleground('heaven', { seed: 2 }),
  'bgs/nanshan': battleground('forest', { seed: 3 }),
  'bgs/xishan': battleground('mountains', { seed: 5 }),
  effect: effects,
} satisfies Art
