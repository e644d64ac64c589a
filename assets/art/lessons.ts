/*
 * Paints the hall of teaching fights from one list of courses. Each row supplies a key for the
 * names, a title, a colour and a tableau with the teacher; the same tableau is painted on a book
 * cover and on a tall banner, and the title's first character becomes a seal.
 */
import { type Art, disc, each, painting, room, seal, stamp } from '#art/looks.ts'
import { box, letter, type Painter, rim, sheer } from '#art/paint/brush.ts'
import { moods } from '#art/paint/moods.ts'
import { standing, tableau } from '#art/paint/tableau.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, paper } from '#art/style.ts'

/**
 * The dark veil of dk_yanshige_suo uses this size too, so it covers a book exactly.
 */
const BOOK = [280, 400] as const

/** Each course has its teacher. */
const courses = [
  ['chuji', '初级演武', jade.deep, tableau(moods.forest, 3, standing('kuafu', 0.5, 560, 380))],
  ['zhongji', '中级演武', indigo.deep, tableau(moods.mountains, 6, standing('houyi', 0.5, 560, 380))],
  ['gaoji', '高级演武', cinnabar.deep, tableau(moods.dusk, 9, standing('ziya', 0.5, 560, 380))],
] as const

/** A stitched book with a picture on its cover. */
const book = (title: string, color: string, picture: Painter) =>
  painting(...BOOK, (ctx, w, h, look) => {
    // The pages lie 8 to the right and 6 down, so a strip of paper shows beyond the cover, which
    // ends at 272 by 392.
    box(ctx, 8, 6, w - 8, h - 6, 10, paper.aged)
    box(ctx, 0, 0, w - 8, h - 8, 10, color)
    box(ctx, 22, 0, 2, h - 8, 0, gold.light)
    for (const y of [50, 147, 244, 341]) box(ctx, 0, y, 24, 2, 0, gold.light)
    // The shift of 8 puts the title at x 148, halfway between the seam at 24 and the cover's edge
    // at 272.
    letter(ctx, title, w / 2 + 8, h - 52, { size: 42, fill: gold.light, font: fonts.brush })
    rim(ctx, 36, 18, w - 60, 286, 0, gold.base, 3)
    // The picture comes last because the shift is not undone. It sits 3 inside the rim: 39 by 21
    // against 36 by 18, and 214 by 280 against 220 by 286.
    ctx.translate(39, 21)
    picture(ctx, w - 66, 280, look)
  })

/** The side of the panel of lessons, dark at its foot for the course's name. */
const banner = (color: string, picture: Painter) =>
  painting(228, 520, (ctx, w, h, look) => {
    box(ctx, 0, 0, w, h, 8, color)
    ctx.translate(8, 8)
    picture(ctx, w - 16, 366, look)
  })

/** The hall of teaching fights. */
export default {
  imgs: { bg_yanshige: room({ color: '#3a4438' }) },
  'ui/FightGuide1': {
    ...each(courses, ([key, title, color, picture]) => [`btn_yanshige_${key}`, book(title, color, picture)]),
    ...each(courses, ([key, , color, picture]) => [`dk_yanshige_${key}1`, banner(color, picture)]),
    ...each(courses, ([key, title]) => [`dk_yanshige_${key}2`, seal(title.slice(0, 1), { w: 84, color: gold.deep })]),
    dk_yanshige_suo: painting(...BOOK, (ctx, w, h) => box(ctx, 0, 0, w, h, 10, sheer(ink.black, 0.74))),
    dk_yanshige_xuhao: disc(jade.deep, { w: 112 }),
    bq_yanshige_jieye: stamp('已结业', { w: 132 }),
  },
} satisfies Art
