/*
 * Describes the figures met in the abyss, in the towers of the races and on the ascent of Kunlun,
 * made with the same builders as the other monsters.
 */
import type { Role } from '#art/role.ts'
import { beast, bird, person, ranged, snake } from '../monsterKit.ts'

/**
 * Range is stated for each figure and does not follow from its build or weapon: wenyao is a ranged
 * bird while qingniao is not, and longbo carries a staff without being ranged.
 */
export const figures: Record<string, Role> = {
  // In the abyss
  xiejiang: person(0.88, ['#3f6a70', '#9fd6c0', '#2b2521', '#d5e4dc'], 'spear'),
  wenyao: ranged(bird(0.7, ['#e4ecf0', '#d9482f'])),
  ranyi: ranged(snake(1.1, ['#3a5a8f', '#8fe0c0'])),
  juao: beast(1.6, ['#5f8f8a', '#27485a']),
  longbo: person(1.75, ['#8a6a48', '#d9c8a0', '#3a2d29', '#d9a884'], 'staff'),
  shenlou: ranged(snake(1.6, ['#b88ac8', '#f6e0f0', '#f6e0f0'])),
  beimingkun: ranged(bird(1.7, ['#2f5078', '#9dd8e8'])),
  yuqiang: ranged(bird(1.6, ['#28486a', '#6fd0b0', '#1f2430', '#cfe0e8'])),

  // In the towers of the races
  juling: person(1.6, ['#d8ae4c', '#fbf5e6', '#2b2521', '#e9bf98'], 'hammer'),
  limu: person(1.5, ['#3f6f96', '#e0c878'], 'spear'),
  shanjun: beast(1.55, ['#e8e4d8', '#3f6a4c']),
  shentu: person(1.55, ['#544a80', '#f0a4c0', '#3a2a3c', '#8fa8a0'], 'blade'),
  tongtou: person(1.6, ['#8a3428', '#d09a3c', '#2b2521', '#b87333'], 'hammer'),

  // On the ascent of Kunlun
  kaimingshou: beast(1.4, ['#e8c060', '#fbf5e6', '#8a4a2a', '#f3d2b1']),
  tuoshanlu: beast(1.35, ['#f4f0e6', '#8fc4b0', '#c9a25a']),
  qingniao: bird(1.4, ['#3f9aa8', '#f2d38a']),
  lizhu: bird(1.4, ['#c2482f', '#f2d38a']),
  jinmushi: person(1.45, ['#f0e0b0', '#c2402f', '#2b2521', '#f7dcc0'], 'staff'),
}
