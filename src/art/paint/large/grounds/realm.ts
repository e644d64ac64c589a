import { box, disc, fill, glow, line, sheer, wash } from '../../brush.ts'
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
import { hanging, mushroom, weeds } from './props.ts'
import { backdrop, haze, land, orb, peak, plates, rolling } from './terrain.ts'

// The lands of the secret realm's four beasts.

const volcano: Prop = ctx => {
  disc(ctx, 0, -100, 60, glow(ctx, 0, -100, 60, [sheer('#ffc060', 0.8), sheer('#ff8a40', 0)]))
  fill(
    ctx,
    'M-170 0Q-70 -30 -26 -98L-8 -92L10 -99L28 -94Q70 -34 180 0Z',
    wash(ctx, ['#6a3428', '#4a2420', '#7a4030'], -100, 0),
  )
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

/** A trunk too wide to see around, on its roots. */
const hugeTrunk: Prop = ctx => {
  const bark = wash(ctx, ['#3c5038', '#55704a', '#344830'], -22, 22, true)
  fill(ctx, 'M-44 0Q-18 -8 -17 -40V-100H17V-40Q18 -8 46 0Q20 0 10 -8Q0 2 -12 -7Q-24 0 -44 0Z', bark)
  for (const x of [-9, 0, 8]) line(ctx, `M${x} -100Q${x + 3} -60 ${x * 1.4} -8`, sheer('#22301f', 0.3), 1.2)
}

/** The old wood: trunks like towers, and vines. */
export const yishou3 = {
  sky: backdrop(['#1c3424', '#4f7a4c', '#b4cc80'], 0, 480),
  far: together(...[0.1, 0.34, 0.62, 0.86].map(at => place(hugeTrunk, at, 500, 520)), haze('#8fb46c', 470, 150, 0.75)),
  middle: together(
    place(hugeTrunk, 0.22, 516, 540),
    place(hugeTrunk, 0.76, 516, 540),
    strew(mushroom('#c8d880'), 5, bands.horizon, [40, 90]),
    haze('#7fa660', 500, 60, 0.45),
  ),
  clouds: together(
    strew(hanging(weeds('#2f5434')), 13, [0, 12], [70, 170]),
    strew(spark('#e8ffa0'), 18, bands.air, [2, 6]),
  ),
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
    (ctx, w) => box(ctx, 0, 462, w, 60, 0, wash(ctx, ['#7fb0cc', '#5f94b8'], 462, 520)),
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
