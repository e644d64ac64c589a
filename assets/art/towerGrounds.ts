import { type Art, battleground } from '#art/looks.ts'
import { hall, tower } from '#art/paint/halls.ts'
import type { Mood } from '#art/paint/moods.ts'
import {
  billow,
  boulder,
  breaker,
  column,
  crystals,
  floatingRock,
  flowers,
  type Prop,
  paving,
  place,
  pool,
  spark,
  stele,
  strew,
  together,
  tree,
  wreck,
} from '#art/paint/wilds.ts'

// Heights in a layer's picture, from its upper edge.
const AIR = [60, 520] as const
const HORIZON = [508, 520] as const
const VERGE = [512, 534] as const
const FLOOR = [525, 700] as const

export const towerMoods = {
  abyss: {
    sky: ['#0f2038', '#1f4a68', '#4f9aa4'],
    far: '#2f6480',
    near: '#173648',
    ground: '#3c6870',
    light: '#bff4ec',
    steep: 0.9,
    has: ['stars', 'glow'],
  },
  whirlpool: {
    sky: ['#160f30', '#35306a', '#6a78b0'],
    far: '#454a88',
    near: '#201c44',
    ground: '#474878',
    light: '#d8c8ff',
    steep: 1,
    has: ['moon', 'stars'],
  },
  towers: {
    sky: ['#4a4a7c', '#c08a88', '#f8dcb0'],
    far: '#a88a9c',
    near: '#5a4a68',
    ground: '#a89880',
    light: '#fff0c8',
    steep: 0.6,
    has: ['sun', 'clouds', 'birds'],
  },
  ascent: {
    sky: ['#5f8fc4', '#b4d4ec', '#fdf3dc'],
    far: '#c4d8ec',
    near: '#7f9fc0',
    ground: '#dfe4e4',
    light: '#fff6d8',
    steep: 1,
    has: ['sun', 'clouds', 'birds'],
  },
  isles: {
    sky: ['#78bcc4', '#cce8dc', '#fcf0d4'],
    far: '#a0ccc4',
    near: '#4f9484',
    ground: '#8fb488',
    light: '#fff6d8',
    steep: 0.85,
    has: ['sun', 'clouds', 'birds'],
  },
} as const satisfies Record<string, Mood>

const sunkenHall: Prop = ctx => hall(ctx, 0, 0, 170, 2, '#2f6f78')
const pagoda: Prop = ctx => tower(ctx, 0, 0, 60, 5, '#b9a080', '#6a4a68')
const jadeHall: Prop = ctx => hall(ctx, 0, 0, 150, 3, '#4f9aa8')

/** The grounds of the towers' fights. */
export default {
  'bgs/guixu': battleground(towerMoods.abyss, {
    seed: 11,
    middle: together(
      place(sunkenHall, 0.3, 514, 170),
      place(wreck, 0.49, 512, 120),
      place(wreck, 0.78, 518, 160),
      strew(breaker('#4f9ab4'), 4, HORIZON, [50, 90]),
    ),
    clouds: strew(spark('#a8f0ff'), 30, AIR, [2, 7]),
    floor: together(strew(pool('#6fc0cc'), 7, FLOOR, [50, 120]), strew(crystals('#e88a8a'), 6, VERGE, [22, 48])),
  }),
  'bgs/haiyan': battleground(towerMoods.whirlpool, {
    seed: 12,
    far: strew(floatingRock('#3a3868'), 5, [200, 380], [50, 110]),
    middle: strew(crystals('#8f88e8'), 7, HORIZON, [60, 170]),
    clouds: strew(spark('#d8c8ff'), 26, AIR, [2, 7]),
    floor: together(strew(pool('#7f88d8'), 6, FLOOR, [50, 120]), strew(boulder('#34345c'), 6, VERGE, [16, 40])),
  }),
  'bgs/zhongzuta': battleground(towerMoods.towers, {
    seed: 13,
    far: strew(pagoda, 3, HORIZON, [130, 190]),
    middle: together(strew(column('#a8443f'), 5, HORIZON, [280, 300]), strew(stele('#8a8078'), 3, HORIZON, [70, 110])),
    floor: paving('#857660', 520),
  }),
  'bgs/dengxian': battleground(towerMoods.ascent, {
    seed: 14,
    far: strew(floatingRock('#94acc8'), 4, [200, 360], [50, 100]),
    middle: together(place(jadeHall, 0.55, 512, 190), strew(billow('#ffffff'), 8, HORIZON, [50, 100])),
    floor: paving('#aebcc8', 520),
  }),
  'bgs/penglai': battleground(towerMoods.isles, {
    seed: 15,
    far: strew(floatingRock('#7fb0a4'), 4, [220, 380], [50, 100]),
    middle: strew(tree('#5a4030', '#f6b4c0'), 5, HORIZON, [170, 260]),
    floor: together(strew(flowers('#fbe4ec'), 16, FLOOR, [14, 28]), strew(pool('#a8dcdc'), 3, FLOOR, [60, 110])),
  }),
} satisfies Art
