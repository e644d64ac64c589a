/*
 * Describes the figures of the labyrinth, the secret realm, the world boss and the secret area by
 * name. The kit's builders make a role from a number, a colour list and, for persons, a weapon;
 * ranged wraps the result for those who fight from afar. Where a figure needs more, the built role
 * is spread and a field added.
 */
import type { Role } from '#art/role.ts'
import { beast, bird, CRANE_FACE, person, ranged, snake } from '../monsterKit.ts'

/** The fight draws a world boss's marks and numbers this far ahead of the place where he stands. */
const WORLD_BOSS_AHEAD = 350

/**
 * The field ahead comes after the spread, so it holds whatever the builder returns. Both world
 * bosses are built here and differ in colours alone.
 */
const hydra = (colors: readonly [string, string]): Role => ({
  ...ranged(snake(2.9, colors)),
  ahead: WORLD_BOSS_AHEAD,
})

/**
 * Keys are plain strings, so a misspelt name still compiles. Colour lists hold two to four
 * entries.
 */
export const figures: Record<string, Role> = {
  // The labyrinth
  hundunhun: ranged(beast(1.7, ['#8a62b8', '#f2c85a'])),
  taowuhun: beast(1.7, ['#7a6a58', '#ffb45a', '#3f3430', '#c8b8a0']),
  taotiehun: beast(1.7, ['#34506a', '#7fe0c8', '#1c2c3c']),
  qiongqihun: beast(1.7, ['#d8d4e4', '#b8342c']),
  migongwei: person(1.05, ['#6a6478', '#b89ae0'], 'hammer'),

  // The secret realm
  bifangniao: {
    ...ranged(bird(2, ['#3f8a9a', '#e8552f'])),
    face: CRANE_FACE,
  },
  leikui: beast(2, ['#4a6a9c', '#f2e06a']),
  bashe: ranged(snake(2.1, ['#3a4a3c', '#a8d85a'])),
  zhujian: beast(2, ['#dce8f0', '#4f86b0', '#6f9cc0', '#f3e4dc']),

  // The world boss
  xiangliu: hydra(['#3f7a68', '#d8c85a']),
  xiangliuzhen: hydra(['#54346e', '#f0604a']),

  // The secret area
  mijingshanjun: beast(1.55, ['#f0ece0', '#3a3a44']),
  qingluan: ranged(bird(1.55, ['#3fa08a', '#f2d38a'])),
  guzhanjiang: person(1.55, ['#7a4a34', '#c9a25a', '#8a8478', '#c8b49a'], 'blade'),
  dawu: ranged(person(1.5, ['#a8402f', '#f2d38a', '#e3ddd2'], 'staff')),
  guiwang: person(1.6, ['#34384f', '#8fe0c0', '#2b2521', '#f3eee0'], 'axe'),
  mingfeng: ranged(bird(1.55, ['#4a4a8a', '#9fe0f0'])),
  yanmo: person(1.6, ['#5a2a24', '#ff9a3c', '#ff6a2c', '#b8442f'], 'hammer'),
  mojiao: ranged(snake(1.6, ['#2f3f66', '#d0483a', '#d0483a'])),
  mijingjuling: person(1.7, ['#d3a03f', '#4f8272'], 'axe'),
  yinglong: ranged(snake(1.6, ['#e6c04f', '#f8f0d8', '#f8f0d8'])),
  mijingpixiu: beast(1.3, ['#e8b83c', '#c2402f', '#c2402f']),
}
