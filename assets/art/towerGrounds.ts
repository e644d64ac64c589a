import { type Art, battleground } from '#art/looks.ts'
import type { Mood } from '#art/paint/moods.ts'

/** Landscapes of the towers' windows. */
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

/** The grounds of the towers' fights. */
export default {
  'bgs/guixu': battleground('guixu'),
  'bgs/haiyan': battleground('haiyan'),
  'bgs/zhongzuta': battleground('zhongzuta'),
  'bgs/dengxian': battleground('dengxian'),
  'bgs/penglai': battleground('penglai'),
} satisfies Art
