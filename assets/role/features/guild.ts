/*
 * Describes four guild figures, three beasts and one armed person, of whom that person alone is
 * ranged.
 */
import type { Role } from '#art/role.ts'
import { beast, person, ranged } from '../monsterKit.ts'

export const figures: Record<string, Role> = {
  huodou: beast(1.9, ['#2e2628', '#ff7a2c', '#ff5a1c']),
  feishou: beast(2, ['#5c6a4a', '#c8e07a', '#f2eee0', '#e8e4d4']),
  qiangliang: ranged(person(1.8, ['#34508a', '#f2e06a', '#d88a3a', '#e0a04a'], 'staff')),
  houwang: beast(2, ['#4a3a6a', '#7fe0f0', '#c9a25a']),
}
