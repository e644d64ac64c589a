/*
 * Draws the frame around a portrait or the banner of a head title from one doll that holds the
 * shapes and moves of both. honourAt reads the folder from the path to choose between ring and
 * banner, lets the name or its seed choose the decoration, and dresses the doll in the two
 * together. One clip is prepared under the name "animation"; any other name that is asked for gets
 * the same move through missing.
 */
import type { SpineData } from '#engine'
import { type Doll, dress, oval, perform } from './doll.ts'
import { seedOf } from './dress.ts'

/** A ring between two radii around the middle. */
const ring = (outer: number, inner: number) =>
  `M${100 - outer} 100a${outer} ${outer} 0 1 0 ${2 * outer} 0a${outer} ${outer} 0 1 0 ${-2 * outer} 0Z` +
  `M${100 - inner} 100a${inner} ${inner} 0 1 1 ${2 * inner} 0a${inner} ${inner} 0 1 1 ${-2 * inner} 0Z`

/** A curl of cloud, and the same on the other side. */
const cloud = (x: number, y: number, size: number) =>
  [1, -1]
    .map(side => {
      // Offsets are scaled around the curl's middle, then mirrored at x = 100. For cloud(24, 128,
      // 0.8) the offset (0, -14) lands at 24 116.8 on one side and at 176 116.8 on the other.
      const at = (dx: number, dy: number) => `${100 + side * (x + dx * size - 100)} ${y + dy * size}`
      // Four curves run from the lower left over the top to the lower right; Z closes the flat
      // base.
      return `M${at(-22, 10)}Q${at(-34, 2)} ${at(-22, -6)}Q${at(-16, -20)} ${at(0, -14)}Q${at(16, -22)} ${at(20, -6)}Q${at(34, 0)} ${at(22, 10)}Z`
    })
    .join('')

/** What players wear around their portrait and under it. */
export const honour: Doll = {
  name: 'honour',
  origin: [100, 100],
  joints: { root: [100, 100, ''], light: [100, 100, 'root'] },
  limbs: {
    body: { joint: 'root', box: [0, 0, 200, 200] },
    glint: { joint: 'light', box: [80, 4, 40, 40], additive: true, hidden: true },
  },
  shapes: {
    ring: [
      ['gold', ring(83, 68)],
      ['robe', ring(79, 72)],
    ],
    studs: [['trim', [oval(100, 23, 7), oval(100, 177, 7), oval(23, 100, 7), oval(177, 100, 7)].join('')]],
    jewel: [
      ['gold', 'M100 4L118 22L100 40L82 22Z'],
      ['red', 'M100 12L110 22L100 32L90 22Z'],
    ],
    clouds: [
      ['white', cloud(24, 128, 0.8)],
      ['white', cloud(42, 154, 1)],
    ],
    flames: [
      [
        'red',
        'M40 48Q22 34 34 10Q42 26 54 26Q60 10 76 6Q72 22 78 30ZM160 48Q178 34 166 10Q158 26 146 26Q140 10 124 6Q128 22 122 30Z',
      ],
      ['gold', 'M46 42Q36 34 40 24Q46 32 56 34ZM154 42Q164 34 160 24Q154 32 144 34Z'],
    ],
    blossoms: [
      ['blush', oval(40, 158, 16) + oval(160, 158, 16)],
      [
        'white',
        [30, 170]
          .flatMap(x =>
            [0, 1, 2, 3, 4].map(k => oval(x + 11 * Math.sin(k * 1.257), 156 - 11 * Math.cos(k * 1.257), 7.5)),
          )
          .join(''),
      ],
      ['gold', oval(30, 156, 5) + oval(170, 156, 5)],
    ],
    banner: [
      ['robe', 'M10 84L44 78V122L10 116L22 100ZM190 84L156 78V122L190 116L178 100Z'],
      ['gold', 'M36 74H164V126H36Z'],
      ['robe', 'M42 80H158V120H42Z'],
    ],
    sun: [
      [
        'gold',
        'M100 58L108 76L124 64L124 84L144 82L130 98L148 108L128 112L134 130L114 122L108 142L98 124L84 138L82 118L62 122L74 104L54 96L74 90L64 74L84 78Z',
      ],
      ['red', oval(100, 100, 19)],
    ],
    moon: [
      ['white', oval(100, 100, 28)],
      ['robe', oval(111, 94, 21)],
    ],
    star: [['shine', 'M100 6L103 21L118 24L103 27L100 42L97 27L82 24L97 21Z']],
  },
  moves: {
    /** A glint runs around the ring. */
    ring: {
      seconds: 3.6,
      turn: { light: '0:0 .7:-360 1:-360' },
      fade: { glint: '0:0 .08:1 .6:1 .7:0 1:0' },
    },
    /** It runs along the banner. */
    banner: {
      seconds: 3.6,
      shift: { light: '0:-60,-52 .6:60,-52 1:60,-52' },
      fade: { glint: '0:0 .1:1 .5:1 .6:0 1:0' },
    },
  },
}

/** What tells one from the next, by words in the name; else the seed picks. */
const frames = [
  [/plain/, 'studs'],
  [/cloud|yun/, 'clouds+jewel'],
  [/fire|huo|yan/, 'flames+jewel'],
  [/flower|hua|tao/, 'blossoms'],
] as const
/**
 * Words are found anywhere in the name and tried in order, so a name with both sun and moon gets
 * the sun.
 */
const titles = [
  [/sun|ri/, 'sun'],
  [/moon|yue/, 'moon'],
] as const

/** The stand-in of a portrait's frame ("headFrames/") or of a head title ("headTitles/"). */
export function honourAt(path: string): SpineData {
  const [folder, name = ''] = path.split('/')
  const seed = seedOf(name)
  const kind = folder === 'headFrames' ? 'ring' : 'banner'
  const looks = kind === 'ring' ? frames : titles
  // Without a fitting word the remainder picks: seed 7 gives blossoms among four frames and the
  // moon among two titles. The lists must not be empty, or the index would find nothing.
  const look = looks.find(([word]) => word.test(name)) ?? looks[seed % looks.length]!
  // The name "cloud1" in headFrames becomes "ring+clouds+jewel". Each part has to be a key of the
  // doll's shapes.
  const body = kind === 'ring' ? `ring+${look[1]}` : `banner+${look[1]}`
  // The kind names a move as well as a shape, so rename it in both places.
  const play = (animation: string) => perform(honour, kind, animation)
  return {
    name: path,
    ...dress(honour, { seed, limbs: { body, glint: 'star' }, scale: kind === 'ring' ? 0.62 : 0.6 }, {}),
    animations: [play('animation')],
    missing: play,
  }
}
