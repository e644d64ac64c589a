/*
 * Paints the ships of the escort, the canyon they cross and the slips they lie on, and gathers
 * them in one table with buttons and effects. The rows of `rigs` drive most of it: `vessel` turns
 * a row into a painter, `ships` keeps the results in the same order, and the still pictures and
 * the animations both pick from there by position. `sailing` joins a ship with the shared smoke:
 * its first movement tilts the ship by 4 to 7, its second rocks it between -1.5 and 1.5 and leaves
 * the smoke unnamed.
 */
import { collage } from '#art/collage.ts'
import {
  type Art,
  battleground,
  choice,
  each,
  knob,
  light,
  medallion,
  painting,
  plate,
  scene,
  veil,
} from '#art/looks.ts'
import {
  box,
  type Canvas,
  darker,
  dice,
  disc,
  fill,
  glow,
  lighter,
  line,
  type Painter,
  rim,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { moods } from '#art/paint/moods.ts'
import { crag, mist } from '#art/paint/rocks.ts'
import { cinnabar, gold, indigo, ink, jade, plum, quality } from '#art/style.ts'

/**
 * The hull has one outline for all ships, so they differ only by these values.
 */
interface Rig {
  /** Colours of the hull, the sails and the trim. */
  wood: string
  sail: string
  trim: string
  /** Sails and cabins grow with the ship. */
  sails: number
  /**
   * Colour of the cabin's roof. Without it no cabin is drawn, and the masts stand 8 further left.
   */
  roof?: string
  /** A beast's head at the bow. */
  head?: string
}

/**
 * The order counts: index 0 becomes `img_ysxg_chuan1`, `dk_ysxg_chuan1` and `uiEft_ysxg_chuan1`,
 * so a row put in between renames those after it. The slips ask for `quality(index + 2)`, which is
 * 2 for the first ship and 6 for the last.
 */
const rigs: readonly Rig[] = [
  { wood: '#7c9a56', sail: '#e8e0c4', trim: '#4f6b38', sails: 1 },
  { wood: '#b08a5c', sail: '#f6f2e6', trim: '#6d88a0', sails: 1, roof: '#6d88a0' },
  { wood: '#4d5a52', sail: '#b9cfae', trim: jade.deep, sails: 2, roof: jade.deep },
  { wood: '#7a4a78', sail: '#dfd0f0', trim: plum.deep, sails: 2, roof: indigo.deep, head: '#5fb0b8' },
  { wood: '#8e2f22', sail: '#f5d27a', trim: gold.base, sails: 3, roof: gold.deep, head: gold.base },
]

/** Soft heaps of cloud, on which the ships ride. */
function wake(ctx: Canvas, x: number, y: number, w: number, seed: number): void {
  const roll = dice(seed)
  for (let puff = 0; puff < 14; puff++) {
    // With rolls from 0 to 1, a `w` of 98 around 74 puts the puffs between 25 and 123, with radii
    // from 9 to 19. An extra roll in this loop would change the puffs that follow.
    const [px, r] = [x + (roll() - 0.5) * w, 9 + roll() * 10]
    const py = y + (roll() - 0.4) * 10
    disc(ctx, px, py, r, glow(ctx, px, py, r, [sheer('#ffffff', 0.95), sheer('#eaf3f6', 0.6), sheer('#eaf3f6', 0)]))
  }
}

/**
 * Heights are taken upwards from `foot`, so the mast ends 8 above the sail. The right edge bulges
 * to `x + 26` while the left one curves inwards: the wind fills the sail in the direction of
 * travel.
 */
function sailAt(ctx: Canvas, x: number, foot: number, h: number, color: string): void {
  line(ctx, `M${x} ${foot}V${foot - h - 8}`, '#5b4632', 3)
  fill(
    ctx,
    `M${x - 16} ${foot - 6}Q${x - 10} ${foot - h / 2} ${x - 14} ${foot - h}H${x + 14}Q${x + 26} ${foot - h / 2} ${x + 18} ${foot - 6}Z`,
    wash(ctx, [lighter(color, 0.4), color, darker(color, 0.2)], foot - h, foot),
  )
  for (const share of [0.25, 0.5, 0.75]) {
    line(ctx, `M${x - 14} ${foot - h * share}H${x + 20}`, sheer('#5b4632', 0.5), 1.5)
  }
}

/** A ship that sails to the right, 150 by 120. */
const vessel =
  ({ wood, sail, trim, sails, roof, head }: Rig): Painter =>
  ctx => {
    // Hull, cabin, sails, head and clouds take their heights from this line, so they move
    // together.
    const deck = 82
    for (let index = 0; index < sails; index++) {
      // Masts stand 34 apart around 74. Three sails with a roof land at 48, 82 and 116; the 8 to
      // the right gives the cabin, from 22 to 52, more room.
      const x = 74 + (index - (sails - 1) / 2) * 34 + (roof ? 8 : 0)
      // The middle mast is 14 taller; of two it is the right one. Its 58, with 8 of bare mast,
      // ends 16 below the picture's top.
      sailAt(ctx, x, deck, 44 + (index === Math.floor(sails / 2) ? 14 : 0), sail)
    }
    // The cabin reaches 2 below the deck line, and the hull, painted next, covers its foot.
    if (roof) {
      box(ctx, 22, deck - 20, 30, 22, 2, wash(ctx, ['#efe2c0', '#b99a6a'], deck - 20, deck))
      fill(ctx, `M14 ${deck - 18}Q26 ${deck - 24} 37 ${deck - 38}Q48 ${deck - 24} 60 ${deck - 18}Z`, roof)
    }
    fill(
      ctx,
      `M10 ${deck - 4}Q70 ${deck + 6} 138 ${deck - 12}Q128 ${deck + 22} 104 ${deck + 24}H40Q18 ${deck + 20} 10 ${deck - 4}Z`,
      wash(ctx, [lighter(wood, 0.25), wood, darker(wood, 0.45)], deck - 8, deck + 26),
    )
    // Follows the same curve as the hull's upper edge; change the two together.
    line(ctx, `M10 ${deck - 4}Q70 ${deck + 6} 138 ${deck - 12}`, trim, 4)
    line(ctx, `M22 ${deck + 9}Q70 ${deck + 16} 126 ${deck + 4}`, sheer(darker(wood, 0.6), 0.6), 2)
    if (head) {
      fill(
        ctx,
        `M134 ${deck - 10}Q130 ${deck - 30} 142 ${deck - 34}L149 ${deck - 28}L142 ${deck - 22}Q144 ${deck - 14} 138 ${deck - 8}Z`,
        head,
      )
      disc(ctx, 141, deck - 29, 1.6, ink.black)
    }
    // Comes last, so that the keel sinks into the clouds. The seeds are 10, 17 and 24 for one, two
    // and three sails, so ships with as many sails ride on the same puffs.
    wake(ctx, 74, deck + 20, 98, sails * 7 + 3)
  }

const ships = rigs.map(rig => painting(150, 120, vessel(rig)))

/**
 * The puffs climb from 76 to 20 and swell from 9 to about 20 on the way.
 */
const smoke = painting(90, 90, (ctx, w) => {
  const roll = dice(5)
  for (let puff = 0; puff < 8; puff++) {
    const [x, y, r] = [w / 2 + (roll() - 0.5) * 30, 76 - puff * 8, 9 + puff * 1.6]
    disc(ctx, x, y, r, glow(ctx, x, y, r, [sheer(ink.deep, 0.55), sheer(ink.deep, 0)]))
  }
})

/** A robbed ship lists and smokes. */
const sailing = (name: string, index: number) =>
  collage(
    name,
    { ship: { picture: ships[index]! }, smoke: { picture: smoke, x: -18, y: 34 } },
    {
      animation: {
        seconds: 3,
        moves: {
          ship: { shift: '0:0,0 .5:0,3 1:0,0', turn: '0:4 .5:7 1:4', steady: false },
          smoke: { fade: '0:.5 .5:.9 1:.5', stretch: '0:.9,.9 .5:1.1,1.15 1:.9,.9' },
        },
      },
      animation2: { seconds: 3, moves: { ship: { shift: '0:0,0 .5:0,6 1:0,0', turn: '0:-1.5 .5:1.5 1:-1.5' } } },
    },
  )

/** A canyon of clouds: four bands of mist between two walls of rock. */
const canyon = scene(
  { ...moods.heaven, has: ['sun', 'clouds', 'birds'] },
  {
    seed: 21,
    // Goes from back to front: far crags, haze, lanes of mist, near rocks. The haze has to follow
    // the crags, whose feet at 250 it dims.
    over(ctx, w, h) {
      for (const [x, width, high, seed] of [
        [120, 320, 330, 4],
        [430, 240, 220, 8],
        [w - 140, 340, 350, 6],
        [w - 470, 250, 240, 2],
        [w / 2, 220, 170, 9],
      ] as const) {
        crag(ctx, x, 250, width, high * 0.7, '#7f9aa4', seed)
      }
      box(
        ctx,
        0,
        130,
        w,
        h - 130,
        0,
        wash(ctx, [sheer('#dceaf0', 0), sheer('#dceaf0', 0.92), '#c3d8e2'], 130, h * 0.55),
      )
      for (let lane = 0; lane < 5; lane++) {
        const y = 190 + lane * 108
        // Banks stand at quarters of the width, both edges included, so that the mist has no gap
        // at the sides. Odd ones hang 14 lower to break the line.
        for (let bank = 0; bank < 5; bank++) mist(ctx, bank * (w / 4), y + (bank % 2) * 14, 620, 46, 0.75)
        line(ctx, `M0 ${y + 40}Q${w / 4} ${y + 28} ${w / 2} ${y + 40}T${w} ${y + 40}`, sheer('#8fb0c0', 0.35), 2)
      }
      // The near rocks stand 20 below the lower edge, which hides their feet.
      crag(ctx, 40, h + 20, 380, 190, '#56707a', 3)
      crag(ctx, w - 30, h + 20, 400, 200, '#56707a', 5)
    },
  },
)

/** Lifts the chosen ship out of the shade that lies over all of them. */
const lamp = painting(192, 210, (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 12, glow(ctx, w / 2, h * 0.46, 130, [sheer('#ffe9b0', 0.2), sheer('#ffd98a', 0.1)]))
})

/**
 * Has the same 192 by 210 as `lamp` and the veil `dk_ysxg_hui`, so that these fit over it. The
 * frame for the chosen ship is 208 by 226, 8 more on each side.
 */
const slip = (color: string) =>
  painting(192, 210, (ctx, w, h) => {
    box(ctx, 0, 0, w, h, 12, wash(ctx, [lighter(color, 0.35), color, darker(color, 0.4)], 0, h))
    rim(ctx, 5, 5, w - 10, h - 10, 9, sheer(gold.light, 0.8), 2)
    disc(ctx, w / 2, h * 0.46, 86, glow(ctx, w / 2, h * 0.46, 86, [sheer('#ffffff', 0.6), sheer('#ffffff', 0)]))
    box(ctx, 5, h - 42, w - 10, 36, 6, sheer(ink.black, 0.45))
  })

/** The escort of ships through the canyon. */
export default {
  'ui/escort': {
    ...each(ships, (ship, index) => [`img_ysxg_chuan${index + 1}`, ship]),
    ...each(ships, (_, index) => [`dk_ysxg_chuan${index + 1}`, slip(quality(index + 2).light)]),
    dk_ysxg_xuanzhong: choice({ w: 208, h: 226 }),
    dk_ysxg_hui: veil({ w: 192, h: 210, opacity: 40, radius: 12 }),
    dk_ysxg_guang: lamp,
    dk_ysxg_ziji: plate({ w: 130, h: 24, ends: 'round', color: jade.deep, opacity: 85 }),
    dk_ysxg_qitaren: plate({ w: 130, h: 24, ends: 'round', color: ink.deep, opacity: 70 }),
    btn_ysxg_xianshi: knob(undefined, { color: ink.soft }),
    btn_ysxg_yincang: knob('tick', { color: jade.deep }),
    btn_ysxg_paihang: medallion('crown', { color: indigo.deep, accent: gold.base }),
    btn_ysxg_fanbei: medallion('bag', { color: cinnabar.deep, accent: gold.base }),
  },
  imgs: { bg_escort: canyon },
  'bgs/yunxia': battleground('yunxia'),
  effect: {
    ...Object.fromEntries(
      rigs.map((_, index) => [`uiEft_ysxg_chuan${index + 1}`, sailing(`uiEft_ysxg_chuan${index + 1}`, index)]),
    ),
    uiEft_ysxg_gj: light('burst', { color: gold.light, size: 2 }),
  },
} satisfies Art
