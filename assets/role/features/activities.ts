import type { Role } from '#art/role.ts'
import { beast, bird, person, ranged, snake } from '../monsterKit.ts'

/** The keepers of the daily dungeons. */
export const figures: Readonly<Record<string, Role>> = {
  pixiu: beast(1.4, ['#d9a93c', '#b9422f', '#f2d38a']),
  danzhuo: ranged(bird(1.45, ['#c8402e', '#f2d38a'])),
  leizeshen: snake(1.5, ['#456f93', '#ffe42e', '#e8eef4', '#d8c2a4']),
  baigujing: ranged(person(1.35, ['#e6dff0', '#6d3f8f', '#231d1c', '#e8e4dc'], 'orb')),
  jianling: person(1.45, ['#5c6a78', '#ff9a3c', '#ff6a22', '#9aa6b0'], 'hammer'),
}
