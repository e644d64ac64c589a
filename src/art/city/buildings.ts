// The buildings of the city, each painted around the middle of the meadow that it stands on.
import {
  box,
  type Canvas,
  darker,
  disc,
  fill,
  glow,
  letter,
  lighter,
  oval,
  rim,
  ring,
  sheer,
  wash,
} from '../paint/brush.ts'
import { grove, isle, waterfall } from '../paint/city.ts'
import { hall, roof } from '../paint/halls.ts'
import { leaningPine } from '../paint/rocks.ts'
import { altar, lantern, stall } from '../paint/rooms.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, paper, plum } from '../style.ts'
import { archway, column, pavilion, peak, pennant, puff, STONE, stroke, sword, turned, WOOD } from './parts.ts'

const GREEN_TILES = '#2c7263'
const GOLDEN_TILES = '#d29a38'

/** Where heroes are summoned. */
export function palace(ctx: Canvas): void {
  isle(ctx, 0, 0, 400, 140, 4)
  for (const side of [-1, 1]) waterfall(ctx, side * 128, 16, 20, 120)
  grove(ctx, 0, -10, 370, 30, 6)
  // The side halls come before the terrace and the main hall, which therefore stand in front
  // wherever they overlap.
  for (const side of [-1, 1]) hall(ctx, side * 128, -4, 104, 2, GREEN_TILES)
  box(ctx, -118, -14, 236, 20, 3, wash(ctx, STONE, -14, 6))
  hall(ctx, 0, -14, 256, 3, GOLDEN_TILES)
  fill(ctx, 'M-22 -24H22L34 20H-34Z', wash(ctx, STONE, -24, 24))
  fill(ctx, 'M-9 -24H9L14 20H-14Z', cinnabar.base)
  // The edges of the steps follow the sides of the stair, which widens by 12 on each side over a
  // height of 44, about 0.27 for each unit of y. At y = -16 the line is 47.36 wide, at y = 15 it
  // is 64.1. A stair of another slope needs another factor.
  for (const y of [-16, -8, 0, 8, 15]) box(ctx, -28 - y * 0.27, y, 56 + y * 0.54, 1, 0, sheer(ink.soft, 0.45))
  for (const side of [-1, 1]) lantern(ctx, side * 112, -62, 8)
}

export function market(ctx: Canvas): void {
  isle(ctx, 0, 0, 240, 70, 9)
  grove(ctx, 0, -6, 210, 30, 12)
  archway(ctx, 0, -2, 156, cinnabar.base, '市')
  stall(ctx, -76, 6, 78, indigo.base)
  stall(ctx, 76, 6, 78, GREEN_TILES)
  // At 15 to either side the lanterns hang within the middle bay, whose columns stand at 0.19 of
  // the gate's width of 156, about 29.6 from the centre.
  for (const side of [-1, 1]) lantern(ctx, side * 15, -52, 6)
}

/** The travelling trader's junk, which sails on a cloud. */
export function junk(ctx: Canvas): void {
  for (const [x, high, wide] of [
    [-44, 96, 50],
    [16, 132, 70],
  ] as const) {
    box(ctx, x - 2, -high - 12, 4, high, 1, darker(WOOD, 0.3))
    // The mast stands at three tenths of the sail's width. The small sail thus runs from -59 to
    // -9, the large one from -5 to 65.
    const [left, right, top] = [x - wide * 0.3, x + wide * 0.7, -high]
    const sail = `M${left} ${top + 10}L${right - 14} ${top - 4}Q${right + 12} ${top / 2} ${right} -38H${left - 4}Q${left + 6} ${top / 2} ${left} ${top + 10}Z`
    fill(ctx, sail, wash(ctx, ['#f0a070', cinnabar.base], top, -38))
    ctx.save()
    ctx.clip(new Path2D(sail))
    // The battens are drawn too long on purpose and the clip trims them to the curved edges. They
    // lie 15 apart, which gives three on the small sail and five on the large one. A clip can only
    // be taken back by restoring the saved state; otherwise the rest of the ship would be cut to
    // the sail.
    for (let y = top + 20; y < -38; y += 15) stroke(ctx, `M${left - 6} ${y}L${right + 8} ${y - 8}`, cinnabar.deep, 1.6)
    ctx.restore()
  }
  disc(ctx, 32, -84, 15, paper.light)
  letter(ctx, '商', 32, -84, { size: 21, fill: cinnabar.deep, font: fonts.brush })
  hall(ctx, 62, -22, 58, 1, GREEN_TILES)
  for (const x of [-62, -44, -26]) disc(ctx, x, -24, 9, x === -44 ? jade.light : gold.base)
  const hull = 'M-104 -40Q-84 -20 -50 -20H50Q84 -22 100 -42Q96 14 56 18H-52Q-90 10 -104 -40Z'
  // The hull follows the masts, the cabin and the cargo, because it hides their feet: the masts
  // reach down to y = -12, below the rim at -20.
  fill(ctx, hull, wash(ctx, [lighter(WOOD, 0.25), darker(WOOD, 0.3)], -30, 18))
  stroke(ctx, 'M-104 -40Q-84 -20 -50 -20H50Q84 -22 100 -42', gold.light, 3)
  stroke(ctx, 'M-88 -10Q-60 -4 -40 -5H56Q80 -6 91 -12', sheer(ink.black, 0.3), 1.5)
  lantern(ctx, -100, -22, 7)
  puff(ctx, 0, 24, 220)
}

/** A picture scroll as high as a house, and the brush that painted it. */
export function scroll(ctx: Canvas): void {
  isle(ctx, 0, 0, 220, 68, 15)
  grove(ctx, 0, -4, 200, 26, 31)
  const sheet = 'M-70 -104Q0 -92 70 -104V-18Q0 -6 -70 -18Z'
  fill(ctx, sheet, wash(ctx, [paper.light, paper.aged], -104, -10))
  ctx.save()
  // The clip is needed because the painted mountains are larger than the sheet: the left one
  // starts at x = -76, beyond the edge at -70, and their feet lie below the curved lower edge.
  ctx.clip(new Path2D(sheet))
  disc(ctx, 38, -76, 9, cinnabar.base)
  peak(ctx, 24, -10, 84, 52, jade.light, jade.base)
  peak(ctx, -28, -8, 96, 76, jade.base, indigo.base)
  ctx.restore()
  stroke(ctx, 'M-70 -103Q0 -91 70 -103M-70 -19Q0 -7 70 -19', indigo.deep, 6)
  for (const x of [-72, 72]) {
    box(ctx, x - 4, -122, 8, 124, 3, darker(WOOD, 0.2))
    box(ctx, x - 9, -110, 18, 100, 4, wash(ctx, [indigo.base, indigo.light, indigo.deep], x - 9, x + 9, true))
    disc(ctx, x, -123, 7, gold.light)
  }
  turned(ctx, 34, -38, 32, () => {
    box(ctx, -3.5, -112, 7, 92, 3, cinnabar.base)
    fill(ctx, 'M0 4Q10 -14 4 -24H-4Q-10 -14 0 4Z', wash(ctx, [paper.light, ink.black], -24, -4))
  })
}

/** A cave of trials, under a sword that a giant left in the rock. */
export function trialCave(ctx: Canvas): void {
  isle(ctx, 0, 0, 214, 66, 21)
  // The sword is painted before the rock, which then covers its tip at 34, -16, so that it seems
  // to be stuck in it.
  turned(ctx, 34, -16, 16, () => sword(ctx, 122))
  peak(ctx, 52, 0, 96, 66, '#8f8468', '#b9ac88')
  peak(ctx, -22, 2, 156, 112, '#9a8a68', '#7fa56a')
  leaningPine(ctx, -48, -52, 46, -1)
  fill(ctx, 'M-44 4V-26Q-18 -58 8 -26V4Z', glow(ctx, -18, 0, 46, ['#fff0b8', '#e88a3c', '#4a2418']))
  for (const x of [-46, 10]) column(ctx, x, 5, 6, 48)
  roof(ctx, -18, -42, 88, 15, cinnabar.deep)
  pennant(ctx, 78, 4, 56, gold.base)
}

/** Where the sages sit: a white hall in a lotus flower. */
export function lotusHall(ctx: Canvas): void {
  isle(ctx, 0, 0, 220, 66, 27)
  oval(ctx, 0, 0, 92, 8, '#9fd6dc')
  // A petal leans by its angle and its foot moves outwards with it, by 34.1 for 62 degrees. Its
  // curves make it half as wide as it is long.
  const petal = (degrees: number, long: number) =>
    turned(ctx, degrees * 0.55, 2, degrees, () => {
      const outline = `M0 0Q${long * 0.5} ${-long * 0.5} 0 ${-long}Q${-long * 0.5} ${-long * 0.5} 0 0Z`
      fill(ctx, outline, wash(ctx, ['#ee8fa4', '#fbd9dc', '#fff6ec'], -long, 0))
      stroke(ctx, outline, sheer('#c9607c', 0.6), 1)
    })
  for (const degrees of [-62, 62, -40, 40]) petal(degrees, 76)
  hall(ctx, 0, -22, 140, 3, '#dfe6ea')
  // These petals come after the hall and close in front of it, whereas the four long ones lie
  // behind. They go from the outside to the middle, so the shortest, 30 long, ends on top; those
  // at 76 degrees measure 52.8.
  for (const degrees of [-76, 76, -52, 52, -26, 26, 0]) petal(degrees, 30 + Math.abs(degrees) * 0.3)
}

/** The mountains of the immortals under a rainbow. */
export function snowPeaks(ctx: Canvas): void {
  for (const [i, color] of ['#f09a8a', '#f6dc8a', '#9ad8a8', '#9ab8ec'].entries()) {
    // The radii are 100, 94, 88 and 82. The step equals the width of the stroke, so the bands
    // touch without a gap.
    const r = 100 - i * 6
    stroke(ctx, `M${-r} -30A${r} ${r} 0 0 1 ${r} -30`, wash(ctx, [sheer(color, 0.85), sheer(color, 0)], -130, -26), 6)
  }
  isle(ctx, 0, 0, 210, 62, 33)
  peak(ctx, -54, 0, 88, 86, '#5b93a0', '#ffffff')
  peak(ctx, 2, 2, 130, 146, '#4d8798', '#ffffff')
  peak(ctx, 58, 3, 82, 52, '#4f8f78', '#8fbf86')
  pavilion(ctx, 58, -38, 56, cinnabar.base)
  stroke(ctx, 'M-8 2Q26 -14 0 -30T8 -62', paper.base, 3.5)
  puff(ctx, -52, -38, 76)
}

/** The tower over the whirlpool into which all waters fall. */
export function abyssTower(ctx: Canvas): void {
  isle(ctx, 0, 0, 190, 62, 39)
  oval(ctx, 0, 0, 84, 8, wash(ctx, ['#7fd0e0', indigo.deep, '#7fd0e0'], -84, 84, true))
  for (const x of [-62, 60]) waterfall(ctx, x, 4, 18, 60)
  // Both values are carried from storey to storey: the floor rises by 0.31 of the present width,
  // then the width shrinks to 0.87. The first storey takes the floor from 0 to -34.72 and the
  // width from 112 to 97.44. After six the floor is near -151, where the golden pole starts.
  let [foot, wide] = [0, 112]
  for (let storey = 0; storey < 6; storey++) {
    const high = wide * 0.2
    box(ctx, -wide * 0.3, foot - high, wide * 0.6, high, 0, wash(ctx, [ink.deep, '#55607c'], foot - high, foot))
    for (const at of [-0.2, -0.04, 0.12]) box(ctx, wide * at, foot - high * 0.72, wide * 0.08, high * 0.6, 2, '#a6f0f4')
    roof(ctx, 0, foot - high, wide, wide * 0.13, indigo.base)
    foot -= high + wide * 0.11
    wide *= 0.87
  }
  box(ctx, -1.5, foot - 18, 3, 18, 1, gold.base)
  disc(ctx, 0, foot - 18, 5, '#c8fbff')
}

/** The golden list of the greatest. */
export function honourRoll(ctx: Canvas): void {
  isle(ctx, 0, 0, 190, 60, 45)
  grove(ctx, 0, -2, 176, 22, 7)
  box(ctx, -60, -8, 120, 12, 3, wash(ctx, STONE, -8, 4))
  for (const x of [-44, 44]) column(ctx, x, -6, 9, 108)
  box(ctx, -36, -108, 72, 92, 2, wash(ctx, [gold.pale, gold.light, gold.base], -108, -16))
  rim(ctx, -33, -104, 66, 85, 2, cinnabar.base, 1.5)
  letter(ctx, '榜', 0, -78, { size: 38, fill: cinnabar.deep, font: fonts.brush })
  // The columns of writing are 4 wide, so x + 2 is their middle. The inner two become 23.6 long
  // and the outer two 18.8, the same on both sides.
  for (const x of [-20, -8, 4, 16]) box(ctx, x, -52, 4, 26 - Math.abs(x + 2) * 0.4, 2, sheer(ink.base, 0.65))
  roof(ctx, 0, -108, 136, 24, GOLDEN_TILES)
  for (const side of [-1, 1]) lantern(ctx, side * 60, -94, 6)
}

/** A ring of old stones around the way into chaos. */
export function chaosGate(ctx: Canvas): void {
  isle(ctx, 0, 0, 196, 62, 51)
  peak(ctx, -66, 2, 46, 70, plum.base, plum.pale)
  peak(ctx, 68, 2, 42, 54, plum.base, plum.pale)
  disc(ctx, 0, -66, 52, glow(ctx, 0, -66, 52, [ink.black, plum.deep, plum.base]))
  ring(ctx, 0, -66, 57, wash(ctx, ['#8b84a0', '#4a4560'], -126, 0), 16)
  for (let degrees = 0; degrees < 360; degrees += 45) {
    turned(ctx, 0, -66, degrees, () => {
      // Turned in eight steps around the middle of the gate, these lines lie 52 to 62 away from
      // it, centred on the ring's radius of 57.
      for (const y of [-62, -58, -54]) box(ctx, -7, y, 14, 2, 1, gold.light)
    })
  }
  for (const [half, y] of [
    [34, -12],
    [44, -4],
  ] as const) {
    box(ctx, -half, y, half * 2, 9, 2, wash(ctx, ['#aaa3bb', '#5d5772'], y, y + 9))
  }
}

/** The platform of duels. */
export function arena(ctx: Canvas): void {
  isle(ctx, 0, 0, 220, 66, 57)
  pennant(ctx, -70, -8, 92, cinnabar.base, -1)
  pennant(ctx, 70, -8, 92, indigo.base)
  altar(ctx, 0, -26, 176)
  // The sword on the left leans to the right and the other way round, so they cross at x = 0,
  // about 38.5 above their tips.
  for (const side of [-1, 1]) turned(ctx, side * -26, -34, side * 34, () => sword(ctx, 108))
  for (const x of [-88, 88]) {
    box(ctx, x - 12, -20, 24, 24, 8, wash(ctx, [cinnabar.deep, cinnabar.light, cinnabar.deep], x - 12, x + 12, true))
    oval(ctx, x, -19, 11, 4, paper.light)
  }
}

/** A scholar's hut, which is only to be looked at. */
export function study(ctx: Canvas): void {
  isle(ctx, 0, 0, 120, 44, 63)
  grove(ctx, 0, -2, 104, 20, 3)
  // The ball on the roof reaches 56.6 above the meadow, within the 64 that figures.ts reserves; a
  // larger pavilion needs more room there.
  pavilion(ctx, 0, 0, 64, GREEN_TILES)
}
