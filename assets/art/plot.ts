/*
 * Draws what the story scenes need and the diagrams that explain features. A diagram is a
 * landscape of 800 by 360, dimmed first and then handed to a callback, which composes it from
 * cards, captions, arrows and rings at fixed coordinates. Those coordinates depend on the card
 * size, so captions and rings line up only as long as CARD and the gap stay as they are. The
 * effect section opens two black eyelids with the shifts that blink writes.
 */
import { collage } from '#art/collage.ts'
import { type Art, button, light, mark, painting, panel, scene } from '#art/looks.ts'
import { box, disc, letter, ring, shape } from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { altar } from '#art/paint/rooms.ts'
import { standing } from '#art/paint/tableau.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, paper } from '#art/style.ts'

/**
 * Taken from the first parameter of box, so it follows whatever canvas type the brush works with.
 */
type Canvas = Parameters<typeof box>[0]
type Card = readonly [motif: Motif, color: string]

/**
 * The const assertion keeps this a tuple of three, so the names below can't be undefined, while
 * satisfies still checks the motifs against Card.
 */
const [BOW, AXE, HERB] = [
  ['bow', gold.base],
  ['blade', cinnabar.base],
  ['herb', jade.base],
] as const satisfies Card[]
/**
 * With the gap of 6, cards follow each other every 90. The centre of card n, from 0, is therefore
 * x + 90 * n + 42, and a row of three is 264 wide.
 */
const CARD = 84
/**
 * Listed from left to right; help_occupations takes the places from the order.
 */
const LINE_UP = [
  ['jingwei', '治疗'],
  ['houyi', '输出'],
  ['xingtian', '前排'],
] as const
/**
 * A plain black area, so a small painting is enough for a size of 2000 by 500. At y 250 and -250,
 * half its height, the two lids meet in the middle.
 */
const eyelid = painting(200, 100, (ctx, w, h) => box(ctx, 0, 0, w, h, 0, '#000000'), { w: 2000, h: 500 })

/**
 * x and y are the top left corner of the row, unlike in caption and arrow. The gold square under
 * the coloured one leaves a border of 4.
 */
function cards(ctx: Canvas, x: number, y: number, row: readonly Card[]): void {
  for (const [index, [motif, color]] of row.entries()) {
    const left = x + index * (CARD + 6)
    box(ctx, left, y, CARD, CARD, 12, gold.light)
    box(ctx, left + 4, y + 4, CARD - 8, CARD - 8, 9, color)
    drawMotif(ctx, motif, left + CARD / 2, y + CARD / 2, 58, paper.light)
  }
}

/**
 * x is the middle of the words. Under three cards that start at 70, it is 70 + 132 = 202.
 */
function caption(ctx: Canvas, words: string, x: number, y: number): void {
  letter(ctx, words, x, y, { size: 28, fill: paper.light, font: fonts.plain, bold: true })
}

/**
 * The point x, y is where shaft and head join, on the arrow's axis; it reaches 30 to the left and
 * 32 to the right.
 */
function arrow(ctx: Canvas, x: number, y: number): void {
  shape(ctx, [
    [x - 30, y - 9],
    [x, y - 9],
    [x, y - 24],
    [x + 32, y],
    [x, y + 24],
    [x, y + 9],
    [x - 30, y + 9],
  ])
  // shape only lays the path, so colour and fill have to follow it.
  ctx.fillStyle = gold.light
  ctx.fill()
}

/** A diagram on a dimmed landscape. */
const diagram = (draw: (ctx: Canvas) => void) =>
  scene('mountains', {
    w: 800,
    h: 360,
    over(ctx, w, h) {
      // Appends two hex digits of opacity, a8 or about 0.66, which works only while ink.black is
      // written with six hex digits. It comes before draw, or it would dim the diagram too.
      box(ctx, 0, 0, w, h, 0, `${ink.black}a8`)
      draw(ctx)
    },
  })

/** Story scenes, and the pages that explain features. */
export default {
  'ui/plot': {
    white: painting(8, 8, (ctx, w, h) => box(ctx, -1, -1, w + 2, h + 2, 0, '#ffffff')),
    dk_juqing_duihua: panel(),
    dk_juqing_mingzi: button(jade.deep),
    img_juqing_jiantou: mark('down', { color: cinnabar.base }),
  },
  imgs: { plot_altar: scene('night', { over: (ctx, w, h) => altar(ctx, w / 2, h * 0.76, 520) }) },
  others: {
    help_main_heroes: diagram(ctx => {
      cards(ctx, 70, 120, [BOW, AXE, HERB])
      caption(ctx, '三位主力', 202, 250)
      arrow(ctx, 400, 162)
      // Two rows with 12 between them, their common middle at 160, about level with the arrow.
      for (const y of [70, 166])
        cards(ctx, 468, y, [
          ['fan', indigo.base],
          ['spear', indigo.base],
          ['staff', indigo.base],
        ])
      caption(ctx, '其余英雄共享等级', 600, 294)
    }),
    help_replace_hero: diagram(ctx => {
      cards(ctx, 130, 120, [['spear', indigo.base]])
      caption(ctx, '按住拖动', 172, 250)
      arrow(ctx, 310, 162)
      cards(ctx, 410, 120, [BOW, AXE, HERB])
      // Centred on the first card: 410 + 42 = 452. A radius of 68 clears the card's corners, which
      // are about 59 from its centre.
      ring(ctx, 452, 162, 68, gold.light, 4)
      caption(ctx, '放到主力位', 542, 270)
    }),
    help_cards: diagram(ctx => {
      cards(ctx, 88, 110, [BOW, AXE, AXE, HERB, BOW, BOW, BOW])
      // Rings the second card: 88 + 90 + 42 = 220, and 110 + 42 = 152 for the height.
      ring(ctx, 220, 152, 62, gold.light, 5)
      caption(ctx, '点一下，英雄便施放技能', 400, 280)
    }),
    help_runs: diagram(ctx => {
      for (const [index, words] of ['一消', '二消', '三消 · 最强'].entries()) {
        // The slice gives one, two and three cards in turn. Rows are 106 apart, and the 72 below
        // is 30 + 42, the middle of the first row.
        cards(ctx, 170, 30 + 106 * index, [BOW, BOW, BOW].slice(0, index + 1))
        arrow(ctx, 490, 72 + 106 * index)
        caption(ctx, words, 630, 72 + 106 * index)
      }
    }),
    help_separator: diagram(ctx => {
      cards(ctx, 40, 120, [BOW, AXE, BOW, BOW])
      // Marks the second card, the odd one out: 40 + 90 + 42 = 172. Without it the other three are
      // equal neighbours, which is the row shown after the arrow.
      ring(ctx, 172, 162, 62, gold.light, 5)
      caption(ctx, '先消中间这一张', 217, 270)
      arrow(ctx, 444, 162)
      cards(ctx, 496, 120, [BOW, BOW, BOW])
      caption(ctx, '连成三消', 628, 270)
    }),
    help_captain: diagram(ctx => {
      cards(ctx, 88, 110, [AXE, AXE, BOW, AXE, AXE, AXE, HERB])
      caption(ctx, '队长的卡，来得最勤', 400, 280)
    }),
    help_occupations: diagram(ctx => {
      for (const [index, [hero, words]] of LINE_UP.entries()) {
        // The painter is called by hand, as draw gets only the canvas, so the diagram's size of
        // 800 by 360 is repeated here. Quarters of 800 give 200, 400 and 600, the same places as
        // the captions; a fourth hero would need another divisor.
        standing(hero, (index + 1) / 4, 270, 220)(ctx, 800, 360, { kind: 'scene' })
        caption(ctx, words, 200 * (index + 1), 312)
      }
    }),
    help_ultimate: diagram(ctx => {
      cards(ctx, 100, 120, [AXE, AXE, AXE])
      arrow(ctx, 440, 162)
      disc(ctx, 600, 162, 74, indigo.deep)
      ring(ctx, 600, 162, 80, gold.light, 10)
      drawMotif(ctx, 'bell', 600, 162, 100, gold.base)
      caption(ctx, '消除积攒灵力', 232, 260)
      caption(ctx, '满后祭出神器', 600, 290)
    }),
  },
  effect: {
    plot_halo: light('halo'),
    JuQingZhengYan: collage(
      'JuQingZhengYan',
      { upper: { picture: eyelid, y: 250 }, lower: { picture: eyelid, y: -250 } },
      { animation: { seconds: 2, moves: { upper: { shift: blink(1) }, lower: { shift: blink(-1) } } } },
    ),
  },
} satisfies Art

/** Half open, closed again, then wide open. */
function blink(direction: number): string {
  // With 1 the lid moves up, with -1 down, so the two open in opposite directions. They are 110
  // from their start at 0.3 of the time, shut again at 0.5 and 420 away at the end. As a function
  // declaration it is hoisted, which lets the export above call it.
  return `0:0,0 .3:0,${110 * direction} .5:0,0 1:0,${420 * direction}`
}
