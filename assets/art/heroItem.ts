/*
 * Maps names to the card frames, skill hoops, place flags and tags of ui/public, generating the
 * numbered names from short lists.
 */
import { type Art, card, each, flag, hoop, tag } from '#art/looks.ts'
import { cinnabar, gold, grey, indigo, jade } from '#art/style.ts'

/**
 * Shared by the closed and the open cards, so that both keep one size.
 */
const CARD = { w: 200, h: 360 }
/**
 * Keys are name stems: 01 and 02 are appended below, so bz_img_cheng yields two names with the
 * same gold hoop.
 */
const skillFrames = { bz_img_cheng: gold.base, bz_img_lv: jade.base, bz_img_lan: indigo.base, list_img_skill: grey }

export default {
  'ui/public': {
    bz_img_kuangdi01: card(indigo.base, CARD),
    bz_img_kuangdi02: card(indigo.base, { ...CARD, open: true }),
    bz_img_kuangdi03: card(gold.base, CARD),
    bz_img_kuangdi04: card(gold.base, { ...CARD, open: true }),
    ...each(Object.entries(skillFrames), ([name, color]) => [`${name}01`, hoop(color, { w: 64, open: true })]),
    ...each(Object.entries(skillFrames), ([name, color]) => [`${name}02`, hoop(color, { w: 64, open: true })]),
    ...each([...'一二三'], (place, index) => [
      `list_tip_chuzhan0${index + 1}`,
      flag(cinnabar.base, { text: `${place}号位` }),
    ]),
    tip_danxiao: tag(indigo.base, { text: '任意' }),
    tip_sanxiao: tag(indigo.base, { text: '三消' }),
    tip_zuiji: tag(indigo.base, { text: '追击' }),
  },
} satisfies Art
