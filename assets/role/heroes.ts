import type { Role } from '#art/role.ts'

/** Heroes by the name of their skeleton. Their drawings are put together in src/art/paint/large/heroes.ts. */
export const heroes: Readonly<Record<string, Role>> = {
  houyi: {
    emblem: ['#d8502c', 'bow'],
    holds: 'bow',
    artifact: [88, 172, 88],
    ranged: true,
    dress: { robe: '#b9422f', trim: '#f0d48a', hair: '#231d1c', skin: '#eec39a' },
  },
  xingtian: {
    emblem: ['#8a5a30', 'shield'],
    holds: 'axe',
    artifact: [112, 172, 106],
    dress: { robe: '#7a4a34', trim: '#d09a3c', skin: '#d9956b' },
  },
  jingwei: {
    emblem: ['#2f93b8', 'feather'],
    holds: 'fan',
    ranged: true,
    dress: { robe: '#3f87a6', trim: '#f6dccf', hair: '#231d1c' },
  },
  kuafu: {
    emblem: ['#c8862c', 'fruit'],
    holds: 'hammer',
    face: [48, 34, 110, 110],
    dress: { robe: '#c08440', trim: '#5b3a22', skin: '#d99c6c', hair: '#a04a1c' },
  },
  change: {
    emblem: ['#7f8fd0', 'mirror'],
    holds: 'orb',
    ranged: true,
    dress: { robe: '#e8e4f0', trim: '#8fa9d0', hair: '#2e2a38' },
  },
  zhongkui: {
    emblem: ['#9c2430', 'sword'],
    holds: 'sword',
    artifact: [116, 178, 82],
    dress: { robe: '#9c2f28', trim: '#2b2521', hair: '#231d1c', skin: '#d9a27c' },
  },
  nvjiao: {
    emblem: ['#d0609a', 'flame'],
    holds: 'fan',
    ranged: true,
    dress: { robe: '#c46a7c', trim: '#f7e6cf', hair: '#e9d9c4' },
  },
  mengpo: {
    emblem: ['#4f7f80', 'dish'],
    holds: 'staff',
    ranged: true,
    dress: { robe: '#5b6b74', trim: '#b9c6cd', hair: '#d8d2c6' },
  },
  shigandang: {
    emblem: ['#747c78', 'mountain'],
    holds: 'hammer',
    face: [50, 30, 110, 110],
    dress: { robe: '#a3ada8', trim: '#b9422f', skin: '#a9aea6', steel: '#98a39e' },
  },
  wangliang: {
    emblem: ['#4c7a3c', 'bottle'],
    holds: 'bow',
    ranged: true,
    dress: { robe: '#4a4660', trim: '#7fae7a', hair: '#231d1c', skin: '#cfd4c2' },
  },
  fengbo: {
    emblem: ['#3aa898', 'fan'],
    holds: 'fan',
    ranged: true,
    dress: { robe: '#4d8ea0', trim: '#fbf1da', hair: '#ece7dd' },
  },
  baiyuan: {
    emblem: ['#8aa040', 'paw'],
    holds: 'sword',
    face: [50, 28, 112, 112],
    dress: { robe: '#ece5d6', trim: '#3d8572', skin: '#e2a98a' },
  },
  nezha: {
    emblem: ['#e0405a', 'spear'],
    size: 0.92,
    holds: 'spear',
    dress: { robe: '#e8788a', trim: '#5fae7a', hair: '#231d1c', skin: '#f9e0c8' },
  },
  nvwa: {
    emblem: ['#d8a828', 'gem'],
    holds: 'orb',
    artifact: [121, 171, 31],
    ranged: true,
    dress: { robe: '#e0a838', trim: '#4fae8a', hair: '#2e2a38', skin: '#f9e4cd' },
  },
  ziya: {
    emblem: ['#b89a48', 'scroll'],
    holds: 'brush',
    artifact: [114, 176, 102],
    ranged: true,
    dress: { robe: '#e6c860', trim: '#3b3f55', hair: '#ece7dd', skin: '#f3d2b1' },
  },
  shennong: {
    emblem: ['#4fa048', 'herb'],
    holds: 'staff',
    ranged: true,
    dress: { robe: '#5f9a48', trim: '#c9e070', hair: '#4a2d20', skin: '#dba274' },
  },
  dayu: {
    emblem: ['#3868b0', 'cauldron'],
    holds: 'spear',
    dress: { robe: '#3f5d8f', trim: '#d8c9a6', hair: '#231d1c', skin: '#dba274' },
  },
  xuanwu: {
    emblem: ['#24506a', 'taiji'],
    holds: 'blade',
    dress: {
      robe: '#2c5a60',
      trim: '#6fc0a8',
      hair: '#1d2b30',
      skin: '#a8c8b8',
      steel: '#6f9a98',
    },
  },
  yumin: {
    emblem: ['#6ab0e0', 'cloud'],
    holds: 'bow',
    ranged: true,
    dress: { robe: '#7fb8d8', trim: '#e8863c', hair: '#f0ece2', skin: '#f7dcc0' },
    face: [42, 0, 130, 130],
  },
  niutou: {
    emblem: ['#5a4478', 'key'],
    size: 1.06,
    holds: 'spear',
    dress: { robe: '#54406a', trim: '#c89a84', hair: '#231d1c', skin: '#7a5238' },
  },
  wuchang: {
    emblem: ['#4a4a58', 'charm'],
    holds: 'staff',
    artifact: [118, 182, 82],
    face: [46, -6, 128, 128],
    ranged: true,
    dress: { robe: '#eceae4', trim: '#2b2521', hair: '#231d1c', skin: '#e8ecec' },
  },
  huapi: {
    emblem: ['#9a48b8', 'staff'],
    holds: 'brush',
    ranged: true,
    dress: { robe: '#6a3480', trim: '#e8788a', hair: '#231d1c', skin: '#f9e4cd' },
  },
  chiyou: {
    emblem: ['#6a2a24', 'blade'],
    size: 1.08,
    holds: 'blade',
    artifact: [142, 166, 97],
    dress: {
      robe: '#3a2a2c',
      trim: '#c8402c',
      hair: '#6b2c22',
      skin: '#c9785a',
      steel: '#5a5560',
    },
  },
  hanba: {
    emblem: ['#f07818', 'lamp'],
    holds: 'orb',
    ranged: true,
    dress: { robe: '#2f6a5c', trim: '#ff9a3c', hair: '#e8582c', skin: '#f3d2b1' },
  },
  yushi: {
    emblem: ['#4880d8', 'drop'],
    holds: 'staff',
    ranged: true,
    dress: { robe: '#4f86d0', trim: '#e8f0f8', hair: '#37506b', skin: '#dfe6ee' },
  },

  /** Whom Jiang Ziya summons. */
  lishi: {
    size: 0.85,
    holds: 'hammer',
    dress: { robe: '#e8c030', trim: '#b9422f', hair: '#231d1c', skin: '#d9956b' },
  },
}
