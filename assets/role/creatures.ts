import type { Role } from '#art/role.ts'
import { CRANE_FACE } from './monsterKit.ts'

/** The player's creatures by the name of their skeleton. */
export const creatures: Readonly<Record<string, Role>> = {
  baize: {
    doll: 'beast',
    size: 0.68,
    ranged: true,
    dress: { robe: '#f1ece0', hair: '#8fb7c9' },
    emblem: ['#456f93', 'scroll'],
  },
  bifang: {
    doll: 'bird',
    size: 0.66,
    ranged: true,
    dress: { robe: '#3f87a6', trim: '#c8402c' },
    face: CRANE_FACE,
    emblem: ['#b9422f', 'flame'],
  },
  chenghuang: {
    doll: 'beast',
    size: 0.64,
    ranged: true,
    dress: { robe: '#e8ad45', hair: '#b9552f' },
    emblem: ['#d09a3c', 'cloud'],
  },
  dangkang: {
    doll: 'beast',
    size: 0.66,
    ranged: true,
    dress: { robe: '#7fb58f', hair: '#2f6b55' },
    emblem: ['#3d8572', 'shield'],
  },
  qiulong: {
    doll: 'snake',
    size: 0.64,
    ranged: true,
    dress: { robe: '#8f6cc0', trim: '#f2d38a' },
    emblem: ['#80589f', 'drop'],
  },
  zouwu: {
    doll: 'beast',
    size: 0.7,
    ranged: true,
    dress: { robe: '#d4604a', hair: '#f2d38a' },
    emblem: ['#4d8ea0', 'drum'],
  },
}
