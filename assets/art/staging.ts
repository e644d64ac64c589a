/*
 * Draws the banners that announce a fight, the scroll that opens and later rolls up around a name,
 * and a cave. The announcements differ only in words and colour and share one timing. The two
 * scroll effects use the same roller picture and the same distance of 460 to each side, and their
 * numbered plays are laid out so that one ends where the next begins.
 */
import { collage } from '#art/collage.ts'
import { type Art, painting, plate, scene, word } from '#art/looks.ts'
import { box, type Painter, shape, sheer, wash } from '#art/paint/brush.ts'
import { crag, mist } from '#art/paint/rocks.ts'
import { cinnabar, gold, ink, paper } from '#art/style.ts'

/** A band across the screen, onto which its words are stamped. */
function announcement(name: string, words: string, color: string) {
  const band = plate({ w: 1100, h: 130, color, opacity: 88 })
  const caption = word(words, { w: 460, h: 104, color: gold.light })
  // In 1.8 seconds the band unfolds by .11, while the caption shows from .06 on and lands at .19.
  // The caption has faded by .94, before the band has folded flat at 1, so no words hang without a
  // ground.
  return collage(
    name,
    { band: { picture: band, y: 130 }, caption: { picture: caption, y: 130 } },
    {
      animation: {
        seconds: 1.8,
        moves: {
          band: { stretch: '0:1,0 .11:1,1 .83:1,1 1:1.2,0' },
          caption: { stretch: '.06:2.4,2.4 .19:1,1 .83:1.06,1.06', fade: '0:0 .06:0 .17:1 .8:1 .94:0' },
        },
      },
    },
  )
}

const roller: Painter = (ctx, w, h) => {
  box(ctx, w * 0.34, 0, w * 0.32, h, 8, wash(ctx, [gold.deep, gold.light, gold.deep], w * 0.34, w * 0.66, true))
  // The paper covers the rod except for its two ends, so the rod must be drawn first. The lower
  // red strip, from 0.87 to 0.93, ends flush with the paper.
  box(ctx, 0, h * 0.07, w, h * 0.86, 10, wash(ctx, [paper.aged, paper.light, paper.aged], 0, w, true))
  for (const share of [0.07, 0.87]) box(ctx, 0, h * share, w, h * 0.06, 4, cinnabar.deep)
}

/** It falls beside the guide's ring, and opens in the middle of the screen. Its node stands at the lower edge. */
function scroll() {
  const rolled = { picture: painting(56, 460, roller) }
  const landscape = { picture: scene('dusk', { w: 900, h: 390 }), y: 360 }
  // Both rollers start where plays 1 and 2 leave the right one: at 243,245, turned by -50 and at
  // size .4. They part from .23 to .69, just while the landscape widens. Half the landscape is
  // 450, so at 460 the rollers cover its edges.
  const opening = (to: number) => ({
    shift: `0:243,245 .23:0,360 .69:${to},360`,
    turn: '0:-50 .23:0',
    stretch: '0:.4,.4 .23:1,1',
  })
  const small = { stretch: '0:.4,.4' }
  return collage(
    'xinshouyindao_juanzhuo',
    { landscape, left: rolled, right: rolled },
    {
      1: { seconds: 1, moves: { right: { ...small, shift: '0:243,820 .8:243,230 1:243,245', turn: '0:310 1:-50' } } },
      2: { seconds: 1.6, moves: { right: { ...small, shift: '0:243,245 .5:243,259 1:243,245', turn: '0:-50' } } },
      3: {
        seconds: 2.6,
        moves: { landscape: { stretch: '0:0,1 .23:0,1 .69:1,1' }, left: opening(-460), right: opening(460) },
      },
    },
  )
}

/** The same scroll behind the first naming: it lies open, and rolls up once the name is on it. */
function namingScroll() {
  const rolled = { picture: painting(56, 460, roller) }
  const landscape = { picture: scene('dusk', { w: 900, h: 390 }) }
  // Reaches the middle at .7, the moment the landscape has no width left, and only then fades. It
  // starts from the places that play 4 holds.
  const closing = (from: number) => ({ shift: `0:${from},0 .7:0,0`, fade: '0:1 .7:1 1:0' })
  return collage(
    'xinshouyindao_qiming',
    { landscape, left: rolled, right: rolled },
    {
      4: { seconds: 1, moves: { landscape: {}, left: { shift: '0:-460,0' }, right: { shift: '0:460,0' } } },
      5: { seconds: 1.4, moves: { landscape: { stretch: '0:1,1 .7:0,1' }, left: closing(-460), right: closing(460) } },
    },
  )
}

/** A cave in a crag. */
const lair: Painter = (ctx, w, h) => {
  crag(ctx, w / 2, h, w, h, '#7a4f34', 4)
  const [x, foot] = [w * 0.48, h * 0.94]
  const mouth = [
    [-84, 0],
    [-74, -86],
    [-44, -142],
    [4, -164],
    [50, -134],
    [78, -74],
    [88, 0],
  ] as const
  // Offsets count in pixels from the middle of the cave's foot, so the mouth keeps its size if the
  // picture grows.
  shape(
    ctx,
    mouth.map(([dx, dy]) => [x + dx, foot + dy] as const),
  )
  // The black runs out to nothing at the foot, and 164 is the height of the mouth. The mist then
  // hides the line where it meets the ground.
  ctx.fillStyle = wash(ctx, [ink.black, ink.black, sheer(ink.black, 0)], foot - 164, foot)
  ctx.fill()
  mist(ctx, w / 2, foot, w * 0.5, 36, 0.6)
}

/** What announces and frames the scenes of a fight. */
export default {
  others: { yayu_lair: painting(640, 420, lair) },
  effect: {
    QiangDiLaiXi: announcement('QiangDiLaiXi', '强敌来袭', cinnabar.deep),
    uiEft_ycgq: announcement('uiEft_ycgq', '隐藏关卡', '#43306b'),
    xinshouyindao_juanzhuo: scroll(),
    xinshouyindao_qiming: namingScroll(),
  },
} satisfies Art
