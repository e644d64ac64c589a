/*
 * Paints the three daises of the ranking, their arrow and a night scene behind them. The daises
 * share one drawing and differ in numeral and colour alone.
 */
import { type Art, knob, painting, scene } from '#art/looks.ts'
import { box, darker, glow, letter, lighter, oval, sheer, wash } from '#art/paint/brush.ts'
import { moods } from '#art/paint/moods.ts'
import { fonts, gold, indigo } from '#art/style.ts'

/** A round dais under a beam of light; its numeral is on the front. */
const dais = (numeral: string, color: string) =>
  painting(220, 190, (ctx, w) => {
    oval(ctx, w / 2, 110, 104, 80, glow(ctx, w / 2, 110, 80, [sheer(lighter(color, 0.5), 0.55), sheer(color, 0)]))
    oval(ctx, w / 2, 174, 98, 15, darker(color, 0.5))
    // Together with the ovals above and below it, this forms a drum: all are 196 wide, from 12 to
    // 208, around the middle of the 220 canvas. The shading runs sideways, dark at both ends, to
    // make the front look round. The top ovals must follow, as they cover its straight upper edge.
    box(ctx, 12, 148, 196, 26, 0, wash(ctx, [darker(color, 0.5), color, darker(color, 0.5)], 12, 208, true))
    oval(ctx, w / 2, 148, 98, 15, lighter(color, 0.55))
    oval(ctx, w / 2, 148, 84, 11, lighter(color, 0.25))
    letter(ctx, numeral, w / 2, 175, { size: 20, fill: gold.pale, font: fonts.brush, rim: darker(color, 0.6) })
  })

export default {
  'ui/ranking': {
    dais0: dais('魁首', '#d9a233'),
    dais1: dais('榜眼', '#8797a8'),
    dais2: dais('探花', '#b06f43'),
    arrow: knob('down', { w: 34, h: 34, color: indigo.base }),
  },
  imgs: { bg_ranking: scene({ ...moods.night, has: ['stars', 'clouds'] }, { seed: 7 }) },
} satisfies Art
