import type { Role } from '#art/role.ts'

const ape = { wears: 'fur', holds: 'nothing', limbs: { head: 'ape' } } as const

/** Monsters, bosses and creatures by the name of their skeleton. */
export const monsters: Readonly<Record<string, Role>> = {
  xingxing: { ...ape, size: 0.78, dress: { robe: '#8a6546', skin: '#e6bd94' } },
  zhuyan: { ...ape, size: 0.9, holds: 'hammer', dress: { robe: '#d8d2c4', skin: '#c9583f' } },
  shansao: {
    size: 0.76,
    holds: 'staff',
    dress: { robe: '#6f8f4a', trim: '#d8c07a', hair: '#37506b' },
    limbs: { head: 'demon', leg: '' },
  },
  aoyin: {
    size: 0.86,
    holds: 'orb',
    ranged: true,
    dress: { robe: '#8b6a4a', trim: '#a8443f', hair: '#2b2521' },
    limbs: { head: 'demon' },
  },
  tulou: {
    doll: 'beast',
    size: 0.8,
    dress: { robe: '#b79a6c', hair: '#6f5a44' },
    limbs: { head: 'skull+horns+beard', tail: 'curl' },
  },
  mingshe: {
    doll: 'snake',
    size: 0.72,
    ranged: true,
    dress: { robe: '#5f9a6a', trim: '#e0b45a' },
    limbs: { wing: 'wing', farWing: 'farWing' },
  },
  gudiao: {
    doll: 'bird',
    size: 0.74,
    ranged: true,
    dress: { robe: '#6f6a8a', trim: '#c9a25a' },
    limbs: { head: 'skull+horn' },
  },
  qinyuan: {
    doll: 'bird',
    size: 0.62,
    ranged: true,
    dress: { robe: '#d9a33c', trim: '#3b2f2a' },
    limbs: { tail: 'tail+sting' },
  },

  yayu: {
    doll: 'snake',
    size: 1.5,
    dress: { robe: '#7d4a6a', trim: '#d09a3c', hair: '#231d1c', skin: '#e3b593' },
    limbs: { head: 'face' },
  },
  zuochi: {
    size: 1.5,
    holds: 'spear',
    wears: 'armor',
    dress: { robe: '#a8443f', trim: '#e0ad4e', hair: '#231d1c' },
    limbs: { head: 'demon' },
  },
  jiuying: {
    doll: 'snake',
    size: 1.4,
    ranged: true,
    dress: { robe: '#3f7f8f', trim: '#c2402f' },
    limbs: { crowd: 'crowd', farCrowd: 'farCrowd' },
  },
  dafeng: {
    doll: 'bird',
    size: 1.5,
    ranged: true,
    dress: { robe: '#4d6f86', trim: '#d9cfa8' },
    limbs: { head: 'skull+crest' },
  },
  fengxi: {
    doll: 'beast',
    size: 1.5,
    dress: { robe: '#6b4c42', hair: '#2b2521' },
    limbs: { head: 'skull+ears+snout', trunk: 'bristles+trunk', tail: 'curl' },
  },
  xiushe: {
    doll: 'snake',
    size: 1.5,
    ranged: true,
    dress: { robe: '#3d6b4c', trim: '#b9422f' },
    limbs: { head: 'fins+skull+tongue' },
  },

  baize: {
    doll: 'beast',
    size: 0.68,
    ranged: true,
    dress: { robe: '#f1ece0', hair: '#8fb7c9' },
    limbs: { head: 'mane+skull+horn+beard', tail: 'tuft' },
  },
  bifang: {
    doll: 'bird',
    size: 0.66,
    ranged: true,
    dress: { robe: '#3f87a6', trim: '#c8402c' },
    limbs: { head: 'skull+flame', farLeg: '' },
  },
}
