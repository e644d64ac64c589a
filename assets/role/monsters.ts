import type { Role } from '#art/role.ts'
import { table } from '#assets/data/table.ts'

import { beast, bird, legless, person, ranged, snake } from './monsterKit.ts'

const ofFeatures = import.meta.glob<Record<string, Role>>('./features/*.ts', { eager: true, import: 'figures' })

const ofMainLine: Readonly<Record<string, Role>> = {
  // Under the ten suns
  xingxing: person(0.78, ['#8a6546', '#f0d48a', '#2b2521', '#e6bd94'], 'fur', 'nothing', { head: 'ape' }),
  mingshe: ranged(snake(0.72, ['#5f9a6a', '#e0b45a'], { wing: 'wing', farWing: 'farWing' })),
  gudiao: ranged(bird(0.74, ['#6f6a8a', '#c9a25a'], { head: 'skull+horn' })),
  lili: beast(0.66, ['#c98a78', '#8a5546'], { head: 'skull+droopingEars+snout', tail: 'curl' }),
  zhuyan: person(1.08, ['#d8d2c4', '#f0d48a', '#2b2521', '#c9583f'], 'fur', 'hammer', { head: 'ape' }),
  yayu: snake(1.5, ['#7d4a6a', '#d09a3c', '#231d1c', '#e3b593'], { head: 'face' }),
  zuochi: person(1.5, ['#a8443f', '#e0ad4e'], 'armor', 'spear', { head: 'demon+chisels' }),
  jinwu: ranged(bird(1.6, ['#3a2c30', '#f08a2c'], { aura: 'sun', head: 'skull+flame', leg: 'thirdLeg+leg' })),

  // In the woods of Qingqiu
  shansao: person(0.76, ['#6f8f4a', '#d8c07a', '#37506b'], 'fur', 'staff', { head: 'demon', leg: '' }),
  qinyuan: ranged(bird(0.62, ['#d9a33c', '#3b2f2a'], { trunk: 'trunk+bands', tail: 'tail+sting' })),
  linghu: ranged(beast(0.66, ['#5fb0b4', '#f3e9d2'], { head: 'skull+ears' })),
  fenggui: person(0.9, ['#7b5a3c', '#d0562f'], 'fur', 'nothing', { head: 'stone+foliage' }),
  aoyin: ranged(person(1.05, ['#8b6a4a', '#a8443f'], 'robe', 'orb', { head: 'demon+longTongue' })),
  zheng: beast(1, ['#c2482f', '#f2d38a'], {
    head: 'roundEars+skull+horn+fangs',
    trunk: 'trunk+spots',
    tail: 'fiveTails',
  }),
  dafeng: ranged(bird(1.5, ['#4d6f86', '#d9cfa8'])),
  fengxi: beast(1.5, ['#6b4c42', '#d9cfa8'], { head: 'skull+ears+snout', trunk: 'bristles+trunk', tail: 'curl' }),
  jiuwei: ranged(beast(1.45, ['#f4ece0', '#d9587a', '#d9587a'], { head: 'skull+ears+brow', tail: 'nineTails' })),

  // On the eastern sea
  yecha: person(0.85, ['#3f6d96', '#f0d48a', '#c2402f', '#6f9cc0'], 'fur', 'spear', {
    head: 'risenHair+demon',
    weapon: 'trident',
  }),
  xuangui: beast(0.74, ['#7fa27a', '#3f5f58'], { head: 'beak', trunk: 'trunk+shell', tail: 'whip' }),
  luoyu: ranged(
    bird(0.7, ['#4d9ec0', '#f0a05a'], { head: 'fishHead', trunk: 'trunk+scales', tail: 'fishTail', ...legless }),
  ),
  jiaoren: ranged(
    person(0.85, ['#e6dff0', '#3fa89a', '#2f6f8f', '#f3e4dc'], 'robe', 'orb', {
      head: 'skull+face+woman+locks+fins',
      mane: 'long',
      skirt: 'serpent',
      ...legless,
    }),
  ),
  hujiao: snake(1.1, ['#d9983c', '#2f4450'], { head: 'fins+skull+brow' }),
  wuzhiqi: person(1.12, ['#3f8a8f', '#f0d48a', '#2b2521', '#f4f0e6'], 'fur', 'spear', {
    head: 'whiteRuff+apeFace+goldenEyes',
    weapon: 'staff',
    cape: 'sash',
  }),
  xiushe: ranged(snake(1.6, ['#3d6b4c', '#b9422f'], { head: 'fins+skull+tongue' })),
  jiuying: ranged(snake(1.5, ['#3f7f8f', '#c2402f'], { crowd: 'crowd', farCrowd: 'farCrowd' })),
  kuiniu: beast(1.6, ['#4a6690', '#b9c8dc', '#e6ecf4'], {
    head: 'mane+skull+droopingEars+muzzle+bolt',
    tail: 'tuft',
    hind: '',
    farHind: 'soleLeg',
    fore: '',
    farFore: '',
  }),

  // In the snows of Kunlun
  tulou: beast(0.8, ['#b79a6c', '#f3e9d2', '#6f5a44'], { head: 'skull+horns+beard', tail: 'curl' }),
  mengji: beast(0.76, ['#e9edf0', '#f3e9d2', '#5a6878'], {
    head: 'roundEars+skull+brow+fangs',
    trunk: 'trunk+spots',
    tail: 'whip',
  }),
  songsi: ranged(bird(0.74, ['#a8703f', '#5fa0c8', '#3a2d29', '#f7dcc0'], { head: 'face' })),
  ershu: ranged(beast(0.6, ['#a89ab8', '#f3e9d2'], { head: 'longEars+skull' })),
  zhuhuai: beast(1.12, ['#54484a', '#c9a48f'], {
    head: 'skull+horns+droopingEars+muzzle',
    trunk: 'bristles+trunk',
    tail: 'tuft',
  }),
  yingzhao: ranged(
    beast(1.08, ['#d8b46a', '#5f9a8a', '#4a2d20', '#f3d2b1'], {
      head: 'face',
      trunk: 'trunk+bands',
      wing: 'wing',
      tail: 'tuft',
    }),
  ),
  luwu: beast(1.55, ['#e08f35', '#fbf5e6', '#2b2521', '#f3d2b1'], {
    head: 'face+crown',
    trunk: 'trunk+bands',
    tail: 'nineTails',
  }),
  zhulong: ranged(snake(1.75, ['#c23a2a', '#f2d38a', '#f4e0b0'], { head: 'mane+antlers+skull+whiskers' })),

  // In the underworld
  changgui: person(0.82, ['#b9c8c4', '#5a6878', '#1f2430', '#cfe0d8'], 'robe', 'nothing', {
    head: 'skull+face+man+locks+charm',
    mane: 'long',
    skirt: 'wisp',
    ...legless,
  }),
  guizu: person(0.88, ['#5a6a5f', '#c9a25a', '#2b2521', '#f3eee0'], 'armor', 'blade', {
    head: 'bones+style6',
    cape: '',
  }),
  xuanshe: ranged(snake(0.8, ['#565078', '#8fe0c0'], { head: 'skull+tongue+brow' })),
  guhuo: ranged(bird(0.8, ['#9a5a78', '#e9e0f0', '#e3ddd2', '#dfe6e4'], { head: 'face+crest' })),
  mamian: person(1.12, ['#5a4a8a', '#d9c8b4', '#e3ddd2', '#a8704a'], 'armor', 'spear', { head: 'horse' }),
  luocha: ranged(
    person(1.08, ['#4a4458', '#f0703c', '#e0482f', '#6f687c'], 'armor', 'orb', { head: 'risenHair+demon' }),
  ),
  guiche: ranged(bird(1.6, ['#8a3548', '#8fe0c0'], { head: 'flock+skull' })),
  tubo: person(1.65, ['#3d5a58', '#c9a25a', '#2b2521', '#d98f3c'], 'armor', 'blade', { head: 'warHorns+tiger' }),

  // In the falling heavens
  tiangou: beast(0.76, ['#4a4f68', '#f3e9d2'], { head: 'skull+blaze+ears+fangs' }),
  tianbing: person(0.92, ['#d3a03f', '#f3e9d2', '#2b2521', '#b9aed0'], 'armor', 'spear', {
    head: 'skull+face+man+fringe+style6',
  }),
  leishi: ranged(
    person(0.88, ['#6a58a8', '#f2d35a', '#c2402f', '#8fb4d8'], 'fur', 'hammer', {
      head: 'risenHair+skull+face+fringe+beak',
      cape: 'wings',
    }),
  ),
  tengshe: ranged(
    snake(0.82, ['#e6ecf0', '#7fb0d8', '#7fb0d8'], { head: 'mane+skull+whiskers', wing: 'wing', farWing: 'farWing' }),
  ),
  taowu: beast(1.15, ['#5f7350', '#f3e9d2', '#8a4a2a', '#d8a880'], {
    head: 'mane+face+tusks',
    trunk: 'bristles+trunk+stripes',
    tail: 'whip',
  }),
  hundun: ranged(beast(1.1, ['#e6b83f', '#d9482f'], { head: '', trunk: 'sack', wing: 'wing', tail: '' })),
  qiongqi: beast(1.55, ['#a8342c', '#3a2c40'], {
    head: 'roundEars+skull+brow+fangs',
    trunk: 'trunk+bands',
    wing: 'wing',
    tail: 'whip',
  }),
  taotie: beast(1.6, ['#4f8272', '#e0c878', '#24403a'], { head: 'horns+maw', trunk: 'bristles+trunk', tail: 'curl' }),
  gonggong: person(1.8, ['#24507c', '#3f9aa8', '#d0382a', '#d9a884'], 'armor', 'spear', {
    head: 'risenHair+skull+face+fringe+wrath',
    mane: 'long',
    skirt: 'serpent',
    weapon: 'trident',
    ...legless,
  }),
}

/** Monsters and bosses by the name of their skeleton. A name that occurs twice fails the check. */
export const monsters: Readonly<Record<string, Role>> = table('assets/role', ofMainLine, ...Object.values(ofFeatures))
