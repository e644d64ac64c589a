/*
 * Builds backgrounds from painters, one object per place with an entry for each layer. `ground` in
 * index.ts finds a place by the name of its export, so renaming an export here changes the key
 * that callers must ask for. Inside a layer, `together` lists its painters from back to front, and
 * that order decides what covers what. A Painter works in the coordinates of the whole layer, with
 * x from 0 to w, while a Prop is drawn about its own origin, with negative y upwards, and `place`
 * or `strew` puts it on the ground.
 */
import { box, darker, disc, fill, lighter, line, mix, oval, type Painter, sheer, wash } from '../../brush.ts'
import { hall } from '../../halls.ts'
import { leaningPine } from '../../rocks.ts'
import { lantern } from '../../rooms.ts'
import {
  bands,
  billow,
  boulder,
  flowers,
  type Prop,
  place,
  spark,
  strew,
  together,
  tree,
  wrapped,
} from '../../wilds.ts'
import { banner, cascade, dune, planks, ribs, rockPillars } from './props.ts'
import { backdrop, haze, lake, land, orb, plates, ripples, rolling, woods } from './terrain.ts'

// Grounds of the arena, of duels and lessons, and of ways between the worlds.

const oldPine =
  (way: 1 | -1): Prop =>
  ctx =>
    leaningPine(ctx, 0, -12, 100, way)

/** Pillars of rock in the morning mist, as ink painters like them. */
export const shan = {
  sky: together(backdrop(['#a8c8c4', '#dfe6d2', '#f6ecd4'], 0, 480), orb('#e8a08a', 0.7, 150, 46, 3)),
  far: together(
    ...[0.05, 0.2, 0.38, 0.6, 0.76, 0.9].map((at, i) =>
      place(rockPillars('#8fb0a8', 74, i * 7 + 3), at, 500, 250 + ((i * 67) % 150)),
    ),
    haze('#f2ecd6', 470, 110, 0.85),
  ),
  middle: together(
    place(rockPillars('#567c72', 90, 9), 0.12, 540, 250),
    place(oldPine(1), 0.36, 512, 190),
    place(rockPillars('#567c72', 110, 17), 0.7, 546, 180),
    haze('#e8e6cc', 512, 40, 0.6),
  ),
  clouds: together(haze('#fbf5e2', 330, 24, 0.3), haze('#fbf5e2', 410, 30, 0.3)),
  floor: together(
    land(rolling([2, 0.5], [5, 0.5]), 512, 14, ['#b9c79a', '#8fa87c', '#5a7a60'], 700),
    strew(boulder('#9aa898'), 6, bands.verge, [12, 32]),
    strew(flowers('#f2ead0'), 10, bands.floor, [12, 22]),
  ),
}

/** Three rows of people who watch, behind a rail. */
const crowd = wrapped((ctx, w) => {
  // Rows go from far to near, so the heads of one row overlap the robes of the row behind. The
  // benches start at 400, 428 and 458 and are 30 high, which leaves no gap between them.
  for (const [row, y] of [388, 416, 446].entries()) {
    // The bench comes before its people: robes reach down to y + 20 and would lose their lowest 8
    // units behind it.
    box(ctx, 0, y + 12, w, 30, 0, mix('#8a6a50', '#c9a47c', row / 3))
    // A multiple of 4, so that the cycle of four robe colours also closes where the strip's end
    // meets its start.
    const count = 56
    for (let i = 0; i < count; i++) {
      // Row 1 is moved by half a seat so that its heads fall between those of its neighbours. With
      // w = 1120 a seat is 20 wide and row 1 starts at 10. In rows 0 and 2 the first figure stands
      // on x 0, half of it outside the strip.
      const x = (w * (i + (row % 2) * 0.5)) / count
      // The index runs 0, 3, 2, 1 along row 0 and starts at 3 in row 1. It stays within 0 to 3, so
      // the fallback only satisfies the type.
      const robe = mix(['#7f9a94', '#a87a6c', '#b49a6a', '#7c86a0'][(i * 7 + row * 3) % 4] ?? '', '#c9a47c', 0.42)
      fill(ctx, `M${x - 11} ${y + 20}Q${x - 9} ${y + 2} ${x} ${y + 1}Q${x + 9} ${y + 2} ${x + 11} ${y + 20}Z`, robe)
      // The head reaches 2.4 below y and overlaps the collar at y + 1, so it has to follow the
      // robe.
      disc(ctx, x, y - 4, 6.4, mix('#e8c4a0', '#c9a47c', 0.3))
      // The lower edge of the hair bows up to y - 6 in the middle, which leaves the face free.
      fill(
        ctx,
        `M${x - 7} ${y - 4}Q${x - 6} ${y - 13} ${x} ${y - 13}Q${x + 6} ${y - 13} ${x + 7} ${y - 4}Q${x} ${y - 8} ${x - 7} ${y - 4}Z`,
        '#6b5546',
      )
    }
  }
  // Painted after the rows, the rail hides the front bench from 474 down.
  box(ctx, 0, 474, w, 40, 0, wash(ctx, ['#a8604a', '#7f4438'], 474, 514))
  // Each post sits in the middle of a slot of 40: 17 + 6 + 17. The step is fixed, so the spacing
  // carries on evenly over the seam only when w is a multiple of 40.
  for (let x = 0; x < w; x += 40) box(ctx, x + 17, 478, 6, 34, 0, sheer('#5c3028', 0.4))
})

/** The drum that opens a fight, in its frame. */
const drum: Prop = ctx => {
  // The frame goes first because the drum, from -84 to -16, must cover its legs. The beam at -92
  // stays clear above it.
  line(ctx, 'M-44 0L-36 -96M44 0L36 -96M-46 -92H46', '#7a3a30', 6)
  disc(ctx, 0, -50, 34, '#a8443a')
  // A radius of 28 inside 34 leaves a rim of 6. The gradient ends at -50 ± 28, the top and bottom
  // of the skin.
  disc(ctx, 0, -50, 28, wash(ctx, ['#f4e6c8', '#dcc49a'], -78, -22))
  disc(ctx, 0, -50, 9, sheer('#a8443a', 0.6))
}

/** The arena: a stage of wood under flags, and everybody has come. */
export const leitai = {
  sky: together(backdrop(['#86b4cc', '#cfe0dc', '#f8ead0'], 0, 440), orb('#fff2cc', 0.86, 110, 40)),
  far: together(
    land(rolling([1, 0.6], [4, 0.4]), 400, 90, ['#b4ccc8', '#d3dccc']),
    ...[0.1, 0.5, 0.9].map(at => place(ctx => hall(ctx, 0, 0, 190, 2, '#5f8a86'), at, 400, 90)),
  ),
  middle: together(
    crowd,
    haze('#e4cca4', 430, 90, 0.55),
    place(drum, 0.25, 512, 130),
    place(drum, 0.75, 512, 130),
    ...[0.02, 0.5].map((at, i) => place(banner(i ? '#5f8a86' : '#b4604e', '#f2dca8'), at, 512, 300, i + 2)),
  ),
  floor: together(planks('#c49c6c', 504), (ctx, w) => box(ctx, 0, 504, w, 5, 0, '#a8503f')),
}

/**
 * Shared by the land and the woods of `nanshan`, which also pass the same 420 and 130, so that the
 * trees follow the ridge. Change these for both together.
 */
const southernRidge = rolling([1, 0.5, 0.55], [3, 0.3], [7, 0.2])

/** The southern mountain: a wall of green with waterfalls, and a lake before it. */
export const nanshan = {
  sky: backdrop(['#8cc4cc', '#d3ead8', '#f6f2d6'], 0, 360),
  far: together(
    land(rolling([0, 1.3], [1, 0.2, 0.2], [3, 0.16], [8, 0.08]), 480, 330, ['#a8d0b4', '#8fc0a8', '#b4d8c0']),
    haze('#e0f0dc', 350, 60, 0.5),
    land(southernRidge, 420, 130, ['#7fb08a', '#6ba084', '#a0ccb0'], 500),
    woods(southernRidge, 420, 130, '#7aae86'),
    ...[0.14, 0.36, 0.64, 0.86].map((at, i) =>
      place(cascade('#f0faf4', '#6f9c8a', 8), at, 490, 170 + ((i * 53) % 70), i + 1),
    ),
    haze('#e0f0dc', 490, 80, 0.8),
  ),
  middle: together(
    lake(470, ['#a8d4cc', '#7fb8b4']),
    place(tree('#6a5038', '#5f9a5a'), 0.08, 512, 260, 3),
    place(tree('#6a5038', '#7fae5c'), 0.46, 510, 170, 5),
    place(tree('#6a5038', '#5f9a5a'), 0.76, 512, 220, 9),
  ),
  clouds: strew(spark('#fbffe0'), 12, bands.air, [2, 5]),
  floor: together(
    land(rolling([2, 0.6], [6, 0.4]), 512, 14, ['#a4c484', '#7aa665', '#4a7850'], 700),
    strew(flowers('#f4b8a0'), 14, bands.floor, [12, 24]),
    strew(boulder('#93a890'), 5, bands.verge, [14, 34]),
  ),
}

/** The river of sand in the west, at sunset. */
export const xishan = {
  sky: together(backdrop(['#7a6a98', '#e0987c', '#f8d49c'], 0, 460), orb('#fbd08a', 0.34, 300, 84, 3)),
  far: together(
    place(dune('#c9886a'), 0.2, 500, 150),
    place(dune('#d0906c'), 0.72, 500, 210),
    haze('#f4c090', 490, 70, 0.7),
  ),
  middle: together(
    place(dune('#c08a60'), 0.46, 518, 100),
    place(ribs('#d8b48c'), 0.82, 512, 120),
    place(dune('#b87e58'), 0.02, 520, 80),
  ),
  clouds: haze('#fbdcae', 470, 40, 0.3),
  floor: together(
    backdrop(['#dcae7c', '#c08e60', '#84583f'], 506, 700),
    ripples(508, sheer('#f8d8a4', 0.4), sheer('#84583f', 0.24), 90),
  ),
}

/** The deck of the cloud ship. */
const shipRail: Painter = (ctx, w) => {
  const count = 32
  box(ctx, 0, 440, w, 9, 3, wash(ctx, ['#d0a070', '#9a6a48'], 440, 449))
  // Posts stand in the middle of their slots, so half a gap lies at either side and the spacing
  // holds across the seam. They end at 501, below the upper edge of the board that is painted
  // next.
  for (let i = 0; i < count; i++) box(ctx, (w * (i + 0.5)) / count - 4, 449, 8, 52, 2, '#b08058')
  box(ctx, 0, 492, w, 24, 0, wash(ctx, ['#a87850', '#7f5438'], 492, 516))
}

const mast: Prop = ctx => {
  // The last argument turns the gradient sideways, so -2 and 2 are the x of the mast's edges, and
  // the light middle makes it look round.
  box(ctx, -2, -100, 4, 100, 0, wash(ctx, ['#7f5a40', '#b48a64', '#7f5a40'], -2, 2, true))
  // The sail follows the mast and hides it between the upper and lower edges.
  fill(
    ctx,
    'M-44 -92Q0 -86 44 -92Q50 -56 40 -30Q0 -24 -40 -30Q-50 -56 -44 -92Z',
    wash(ctx, ['#f6e8cc', '#dcc49c'], -92, -28),
  )
  // A quadratic curve reaches half the offset of its control point, so each batten sags by 3, not
  // 6.
  for (const y of [-76, -60, -44]) line(ctx, `M-47 ${y}Q0 ${y + 6} 47 ${y}`, sheer('#a8845c', 0.5), 1)
}

/** On board, above the clouds. */
export const yunxia = {
  sky: together(backdrop(['#6a9cc8', '#c4d8e0', '#fbe4c4'], 0, 440), orb('#fff0c8', 0.24, 150, 44, 5)),
  far: together(
    ...[0.12, 0.44, 0.82].map((at, i) => place(rockPillars('#a0b4c4', 60, i * 5 + 2), at, 450, 170 + i * 40)),
    strew(billow('#f8ecdc'), 8, [430, 470], [70, 120]),
  ),
  middle: together(strew(billow('#fdf6ea'), 6, [450, 480], [50, 90]), place(mast, 0.72, 504, 470), shipRail),
  clouds: strew(spark('#fff2d0'), 10, bands.air, [2, 4]),
  floor: planks('#b88a60', 506),
}

const lotus: Prop = (ctx, roll) => {
  oval(ctx, 0, 0, 90, 14, '#7fae98')
  // Rolled once per flower, so that its petals share one tint while flowers differ.
  const color = mix('#f2c4cc', '#fbeee6', roll())
  // Outer pairs come first and the upright petal last, in front. `x` bends the sides and `lean`
  // moves the tip, by 13, 5 or 0. The outer petals are lightened by 26/80, about 0.33, and the
  // middle one not at all.
  for (const [x, lean] of [
    [-30, -26],
    [30, 26],
    [-14, -10],
    [14, 10],
    [0, 0],
  ] as const)
    fill(ctx, `M0 -4Q${x - 22} -40 ${x + lean * 0.5} -84Q${x + 22} -40 0 -4Z`, lighter(color, Math.abs(lean) / 80))
  line(ctx, 'M0 -4V-56', sheer(darker(color, 0.3), 0.4), 2)
}

/** The seats of the sages: still water under a sky of gold, with lotus and lamps. */
export const shengwei = {
  sky: together(backdrop(['#c49c5c', '#ecd092', '#fbf0cc'], 0, 440), orb('#fff8dc', 0.5, 250, 130, 3)),
  far: together(
    ...[0.14, 0.32, 0.68, 0.86].map((at, i) =>
      place(ctx => hall(ctx, 0, 0, 130, 3, '#b88a4a'), at, 440, 100 + (i % 2) * 34),
    ),
    strew(billow('#fbf0d4'), 8, [430, 452], [44, 80]),
    haze('#fbf0d0', 440, 70, 0.7),
  ),
  middle: together(lake(444, ['#f4e2b4', '#b4c4a4', '#8fb0a0']), strew(lotus, 9, [470, 506], [34, 66])),
  clouds: together(
    strew(ctx => lantern(ctx, 0, -50, 40, '#e0a050'), 5, [150, 260], [30, 46]),
    strew(spark('#fff6d0'), 12, bands.air, [2, 5]),
  ),
  floor: together(
    plates(504, { color: '#ddceaa', joint: '#b49c6c', count: 10, rows: 8, rough: 0.5, gap: 3 }),
    haze('#f8eccc', 504, 14, 0.7),
  ),
}
