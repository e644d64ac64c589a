import type { Role } from '#art/role.ts'

/** Heroes by the name of their skeleton. */
export const heroes: Readonly<Record<string, Role>> = {
  houyi: {
    holds: 'bow',
    ranged: true,
    dress: { woman: false, style: 4, robe: '#b9422f', trim: '#f0d48a', hair: '#231d1c' },
  },
  xingtian: {
    holds: 'axe',
    wears: 'armor',
    dress: { woman: false, robe: '#7a4a34', trim: '#d09a3c', skin: '#d9956b' },
    limbs: { head: 'stump', torso: 'chest', mane: '' },
  },
  jingwei: {
    holds: 'fan',
    ranged: true,
    dress: { woman: true, style: 3, robe: '#3f87a6', trim: '#f6dccf', hair: '#231d1c' },
  },
  kuafu: {
    holds: 'hammer',
    wears: 'fur',
    dress: { woman: false, style: 4, robe: '#a8703c', trim: '#5b3a22', skin: '#dba274', hair: '#4a2d20' },
  },
  change: {
    holds: 'orb',
    ranged: true,
    dress: { woman: true, style: 1, robe: '#e8e4f0', trim: '#8fa9d0', hair: '#2e2a38' },
  },
  zhongkui: {
    holds: 'sword',
    dress: { woman: false, style: 5, robe: '#9c2f28', trim: '#2b2521', hair: '#231d1c', skin: '#d9a27c' },
  },
  nvjiao: {
    holds: 'fan',
    ranged: true,
    dress: { woman: true, style: 1, robe: '#c46a7c', trim: '#f7e6cf', hair: '#e9d9c4' },
    limbs: { head: 'skull+foxEars+face+woman+locks', cape: 'foxTail', mane: '' },
  },
  mengpo: {
    holds: 'staff',
    ranged: true,
    dress: { woman: true, style: 0, robe: '#5b6b74', trim: '#b9c6cd', hair: '#d8d2c6' },
  },
  shigandang: {
    holds: 'hammer',
    wears: 'armor',
    dress: { woman: false, style: 6, robe: '#7d8580', trim: '#b9422f', skin: '#a9aea6' },
    limbs: { head: 'stone', cape: '' },
  },
  wangliang: {
    holds: 'bow',
    ranged: true,
    dress: { woman: false, style: 7, robe: '#4a4660', trim: '#7fae7a', hair: '#231d1c', skin: '#cfd4c2' },
  },
  fengbo: {
    holds: 'fan',
    ranged: true,
    dress: { woman: false, style: 5, robe: '#4d8ea0', trim: '#fbf1da', hair: '#ece7dd' },
  },
  baiyuan: {
    holds: 'sword',
    wears: 'fur',
    dress: { woman: false, style: 0, robe: '#ece5d6', trim: '#3d8572', skin: '#e2a98a' },
    limbs: { head: 'ape' },
  },
}
