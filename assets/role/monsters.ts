/*
 * Builds one table of figures, keyed by name, out of two sources: the roles written out here, and
 * the records that the modules in the features folder export. The roles here come from helpers
 * that settle the doll or the held thing and turn a short list of colours into a dress. All of it
 * is evaluated once, when the module loads, and the records are then handed to one call that makes
 * the exported table.
 */
import type { Role } from '#art/role.ts'
import { table } from '#assets/data/table.ts'

import { beast, bird, person, ranged, snake } from './monsterKit.ts'

/**
 * Vite resolves this pattern when it transforms the module, so pattern and options have to stay
 * literals. A new file in the folder joins without a change here, provided that it exports its
 * record as figures. The keys of the outer record are file paths; the names of the monsters are
 * one level deeper.
 */
const ofFeatures = import.meta.glob<Record<string, Role>>('./features/*.ts', { eager: true, import: 'figures' })

/**
 * Colours go by position: robe, trim, hair, skin. Those left out at the end fall back to the kit's
 * defaults, so a role that needs its own skin must also state its hair: zhuyan repeats the default
 * #2b2521 just to reach the fourth place. The wrappers copy: jinwu starts as a bird of size 1.6,
 * gets ranged: true in a copy, and shines: true in another.
 */
const ofMainLine: Readonly<Record<string, Role>> = {
  // Under the ten suns
  xingxing: person(0.78, ['#8a6546', '#f0d48a', '#2b2521', '#e6bd94'], 'nothing'),
  mingshe: ranged(snake(0.72, ['#5f9a6a', '#e0b45a'])),
  gudiao: ranged(bird(0.74, ['#6f6a8a', '#c9a25a'])),
  lili: beast(0.66, ['#c98a78', '#8a5546']),
  zhuyan: person(1.08, ['#d8d2c4', '#f0d48a', '#2b2521', '#c9583f'], 'hammer'),
  yayu: snake(1.5, ['#7d4a6a', '#d09a3c', '#231d1c', '#e3b593']),
  zuochi: person(1.5, ['#a8443f', '#e0ad4e'], 'spear'),
  jinwu: { ...ranged(bird(1.6, ['#3a2c30', '#f08a2c'])), shines: true },

  // In the woods of Qingqiu
  shansao: person(0.76, ['#6f8f4a', '#d8c07a', '#37506b'], 'staff'),
  qinyuan: ranged(bird(0.62, ['#d9a33c', '#3b2f2a'])),
  linghu: ranged(beast(0.66, ['#5fb0b4', '#f3e9d2'])),
  fenggui: person(0.9, ['#7b5a3c', '#d0562f'], 'nothing'),
  aoyin: ranged(person(1.05, ['#8b6a4a', '#a8443f'], 'orb')),
  zheng: beast(1, ['#c2482f', '#f2d38a']),
  dafeng: ranged(bird(1.5, ['#4d6f86', '#d9cfa8'])),
  fengxi: beast(1.5, ['#6b4c42', '#d9cfa8']),
  jiuwei: ranged(beast(1.45, ['#f4ece0', '#d9587a', '#d9587a'])),

  // On the eastern sea
  yecha: person(0.85, ['#3f6d96', '#f0d48a', '#c2402f', '#6f9cc0'], 'spear'),
  xuangui: beast(0.74, ['#7fa27a', '#3f5f58']),
  luoyu: ranged(bird(0.7, ['#4d9ec0', '#f0a05a'])),
  jiaoren: ranged(person(0.85, ['#e6dff0', '#3fa89a', '#2f6f8f', '#f3e4dc'], 'orb')),
  hujiao: snake(1.1, ['#d9983c', '#2f4450']),
  wuzhiqi: person(1.12, ['#3f8a8f', '#f0d48a', '#2b2521', '#f4f0e6'], 'spear'),
  xiushe: ranged(snake(1.6, ['#3d6b4c', '#b9422f'])),
  jiuying: ranged(snake(1.5, ['#3f7f8f', '#c2402f'])),
  kuiniu: beast(1.6, ['#4a6690', '#b9c8dc', '#e6ecf4']),

  // In the snows of Kunlun
  tulou: beast(0.8, ['#b79a6c', '#f3e9d2', '#6f5a44']),
  mengji: beast(0.76, ['#e9edf0', '#f3e9d2', '#5a6878']),
  songsi: ranged(bird(0.74, ['#a8703f', '#5fa0c8', '#3a2d29', '#f7dcc0'])),
  ershu: ranged(beast(0.6, ['#a89ab8', '#f3e9d2'])),
  zhuhuai: beast(1.12, ['#54484a', '#c9a48f']),
  yingzhao: ranged(beast(1.08, ['#d8b46a', '#5f9a8a', '#4a2d20', '#f3d2b1'])),
  luwu: beast(1.55, ['#e08f35', '#fbf5e6', '#2b2521', '#f3d2b1']),
  zhulong: ranged(snake(1.75, ['#c23a2a', '#f2d38a', '#f4e0b0'])),

  // In the underworld
  changgui: person(0.82, ['#b9c8c4', '#5a6878', '#1f2430', '#cfe0d8'], 'nothing'),
  guizu: person(0.88, ['#5a6a5f', '#c9a25a', '#2b2521', '#f3eee0'], 'blade'),
  xuanshe: ranged(snake(0.8, ['#565078', '#8fe0c0'])),
  guhuo: ranged(bird(0.8, ['#9a5a78', '#e9e0f0', '#e3ddd2', '#dfe6e4'])),
  mamian: person(1.12, ['#5a4a8a', '#d9c8b4', '#e3ddd2', '#a8704a'], 'spear'),
  luocha: ranged(person(1.08, ['#4a4458', '#f0703c', '#e0482f', '#6f687c'], 'orb')),
  guiche: ranged(bird(1.6, ['#8a3548', '#8fe0c0'])),
  tubo: person(1.65, ['#3d5a58', '#c9a25a', '#2b2521', '#d98f3c'], 'blade'),

  // In the falling heavens
  tiangou: beast(0.76, ['#4a4f68', '#f3e9d2']),
  tianbing: person(0.92, ['#d3a03f', '#f3e9d2', '#2b2521', '#b9aed0'], 'spear'),
  leishi: ranged(person(0.88, ['#6a58a8', '#f2d35a', '#c2402f', '#8fb4d8'], 'hammer')),
  tengshe: ranged(snake(0.82, ['#e6ecf0', '#7fb0d8', '#7fb0d8'])),
  taowu: beast(1.15, ['#5f7350', '#f3e9d2', '#8a4a2a', '#d8a880']),
  hundun: ranged(beast(1.1, ['#e6b83f', '#d9482f'])),
  qiongqi: beast(1.55, ['#a8342c', '#3a2c40']),
  taotie: beast(1.6, ['#4f8272', '#e0c878', '#24403a']),
  gonggong: person(1.8, ['#24507c', '#3f9aa8', '#d0382a', '#d9a884'], 'spear'),
}

/** Monsters and bosses by the name of their skeleton. A name that occurs twice fails the check. */
export const monsters: Readonly<Record<string, Role>> = table('assets/role', ofMainLine, ...Object.values(ofFeatures))
