/*
 * Four battlegrounds are described here as sets of layers: a volcano, a plain of thunder, an old
 * wood and a frozen bay. Nearly everything comes from shared props and terrain; only the volcano
 * and the ancient tree are drawn here, both standing on y = 0 and about 100 high, so that place
 * can use them at very different sizes. Where things are placed in a row, their index varies size
 * and seed: the steles get 120, 191, 142, 213, 164 and 235, and the far trees alternate between
 * 400 and 330. Things in the middle layers are placed at or a few units below the height where the
 * floor starts, so no gap shows under them.
 */
import { disc, fill, glow, lighter, line, oval, sheer, wash } from '../../brush.ts'
import {
  aurora,
  bands,
  billow,
  crack,
  lightning,
  type Prop,
  place,
  raindrop,
  spark,
  stele,
  strew,
  together,
  tree,
  wreck,
} from '../../wilds.ts'
import { mushroom, weeds } from './props.ts'
import { backdrop, haze, lake, land, orb, peak, plates, rolling } from './terrain.ts'

// The lands of the secret realm's four beasts.

const volcano: Prop = ctx => {
  // The glow comes first so that the mountain covers its lower part and only the light above the
  // crater remains. Its outer colour has no opacity, which avoids a hard rim.
  disc(ctx, 0, -100, 46, glow(ctx, 0, -100, 46, [sheer('#ffc060', 0.8), sheer('#ff8a40', 0)]))
  fill(
    ctx,
    'M-170 0Q-70 -30 -26 -98L-8 -92L10 -99L28 -94Q70 -34 180 0Z',
    wash(ctx, ['#6a3428', '#4a2420', '#7a4030'], -100, 0),
  )
  // The T mirrors the last control point, so each stream bends the other way without a kink. In
  // the first, -22 -60 is mirrored at -8 -44 and becomes 6 -28.
  for (const path of ['M-10 -94Q-22 -60 -8 -44T-30 -4', 'M14 -96Q26 -70 22 -52T52 -10']) line(ctx, path, '#e8803c', 4)
}

/** The realm of the beasts: the mountain of fire. */
export const yishou1 = {
  sky: backdrop(['#3a1a1c', '#94402c', '#f0a45c'], 0, 480),
  far: together(place(volcano, 0.42, 500, 330), place(volcano, 0.94, 500, 170), haze('#d8784a', 490, 90, 0.7)),
  middle: together(strew(tree('#4a2420'), 6, bands.horizon, [120, 230]), haze('#b8603c', 514, 30, 0.5)),
  clouds: strew(spark('#ffb45c'), 44, bands.air, [2, 6]),
  floor: together(
    plates(502, { color: '#6a4038', joint: '#b05c38', count: 13, rough: 1 }),
    haze('#a85a3c', 502, 16, 0.6),
  ),
}

/** The plain of thunder, with a ring of standing stones. */
export const yishou2 = {
  sky: together(
    backdrop(['#141c34', '#3a4a74', '#8f9cb8'], 0, 480),
    strew(billow('#2c3858'), 8, [60, 120], [100, 150]),
  ),
  far: together(
    strew(lightning, 3, [420, 470], [300, 360]),
    land(rolling([1, 0.5], [3, 0.5]), 500, 60, ['#5c6c90', '#7484a4']),
  ),
  middle: together(
    ...[0.06, 0.2, 0.34, 0.5, 0.68, 0.84].map((at, i) =>
      place(stele('#66708c'), at, 514, 120 + ((i * 71) % 120), i + 1),
    ),
    haze('#7484a4', 510, 50, 0.5),
  ),
  clouds: strew(raindrop, 50, bands.air, [20, 36]),
  floor: together(
    land(rolling([2, 0.6], [7, 0.4]), 512, 12, ['#7684a0', '#535f7c', '#2c3650'], 700),
    strew(weeds('#5c6c8a'), 14, bands.verge, [16, 34]),
    strew(crack('#e0ecff'), 3, bands.floor, [40, 80]),
  ),
}

/** An old tree as wide as a house, with the whole of its crown: the camera of these fights draws back far. */
const ancientTree: Prop = (ctx, roll) => {
  // The shading runs across the trunk, from x = -14 to 14. Roots and limbs that reach farther keep
  // the colour of the nearer end.
  const bark = wash(ctx, ['#3c5038', '#55704a', '#344830'], -14, 14, true)
  fill(
    ctx,
    'M-40 0Q-15 -8 -13 -34L-26 -72H-16L-4 -54L4 -76H12L11 -52L26 -70H34L13 -32Q16 -8 42 0Q18 0 9 -7Q0 2 -11 -6Q-22 0 -40 0Z',
    bark,
  )
  // The grooves spread towards the roots: those that start at -7 and 7 end at -9.8 and 9.8.
  for (const x of [-7, 0, 7]) line(ctx, `M${x} -50Q${x + 3} -30 ${x * 1.4} -7`, sheer('#22301f', 0.3), 1.2)
  // Sixteen clumps make rows of six, six and four, beginning at y = -66, -77 and -88. They follow
  // the trunk so that the leaves hide the ends of its limbs.
  for (let i = 0; i < 16; i++) {
    const [x, y] = [-46 + (i % 6) * 18 + roll() * 8, -66 - Math.floor(i / 6) * 11 - roll() * 5]
    // The factor draws the crown in as it rises: about 0.87 at y = -66 but 0.76 at -88. A clump at
    // x = 44 in the lowest row thus lands near 38.
    oval(ctx, x * (1.2 + y / 200), y, 17, 9, '#436840')
    // The lighter oval is smaller and sits up and to the left, which leaves a dark edge below that
    // parts one clump from the next. It needs the same factor as the oval under it.
    oval(ctx, x * (1.2 + y / 200) - 1.5, y - 2.5, 13, 6, lighter('#5c8850', roll() * 0.16))
  }
}

/** The old wood. */
export const yishou3 = {
  sky: backdrop(['#1c3424', '#4f7a4c', '#b4cc80'], 0, 480),
  far: together(
    ...[0.06, 0.3, 0.56, 0.82].map((at, i) => place(ancientTree, at, 500, 400 - (i % 2) * 70, i + 2)),
    haze('#8fb46c', 470, 150, 0.75),
  ),
  middle: together(
    place(ancientTree, 0.18, 516, 450, 7),
    place(ancientTree, 0.7, 516, 410, 9),
    strew(mushroom('#c8d880'), 5, bands.horizon, [40, 90]),
    haze('#7fa660', 500, 60, 0.45),
  ),
  clouds: strew(spark('#e8ffa0'), 18, bands.air, [2, 6]),
  floor: together(
    land(rolling([3, 0.5], [8, 0.5]), 512, 14, ['#7a9a5c', '#557844', '#2f4a30'], 700),
    strew(weeds('#4f7440'), 18, bands.verge, [14, 30]),
  ),
}

/** The frozen bay: bergs of ice that the water has let go. */
export const yishou4 = {
  sky: together(
    backdrop(['#1c3054', '#5484a8', '#c4e0e8'], 0, 470),
    place(aurora('#7ff0c8'), 0.3, 190, 170),
    orb('#eef8ff', 0.78, 120, 30, 5),
  ),
  far: together(
    place(peak('#6f9cc0', '#e4f0f6'), 0.2, 470, 150, 2),
    place(peak('#7fa8c8', '#eaf4f8'), 0.62, 470, 210, 5),
    lake(462, ['#7fb0cc', '#5f94b8']),
    haze('#d4e8f0', 466, 40, 0.7),
  ),
  middle: together(
    place(peak('#8fb8d4', '#f4fafc'), 0.38, 504, 90, 7),
    place(peak('#8fb8d4', '#f4fafc'), 0.88, 508, 120, 3),
    place(wreck, 0.1, 510, 130),
  ),
  clouds: strew(spark('#ffffff'), 60, bands.air, [2, 6]),
  floor: together(
    plates(504, { color: '#c4d8e4', joint: '#8fb4cc', count: 6, rows: 6, rough: 1.2, gap: 4 }),
    haze('#e8f2f6', 504, 16, 0.7),
  ),
}
