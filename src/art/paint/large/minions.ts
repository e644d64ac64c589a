/*
 * Holds the looks of the lesser monsters: each entry names a few dyes and, limb by limb, the
 * layers to draw. An entry spreads a shared set of limbs first and then gives its own; a later key
 * replaces the whole limb, so nothing of the earlier list remains. Within one limb, later layers
 * are painted over earlier ones. Helpers such as leaning, furred and helmeted run once, when the
 * module loads, while the layers themselves are called on drawing. monsters.ts spreads the demons
 * after this table, so a key found in both goes to the demon.
 */
import { backs } from './backs.ts'
import { beastHeads as b } from './beastHeads.ts'
import { beings } from './beings.ts'
import { demonArms, leaning } from './demonArms.ts'
import { risingHair } from './demonFaces.ts'
import { demonHeads as d } from './demonHeads.ts'
import { barearmed, barefoot, barnacles, mistySkirt } from './demonWear.ts'
import { eyes, features as f } from './faces.ts'
import { hairstyles as h } from './hair.ts'
import { headgear as g } from './headgear.ts'
import { barked, furred, stony } from './hides.ts'
import { armoured, type Figure, light, robed, serpentine, silken } from './outfits.ts'
import { bead, form, type Layer, shine, stroke } from './pen.ts'
import { skirts } from './skirts.ts'
import { earFin, spiritHeads as s, spellPaper } from './spiritHeads.ts'
import { staffs } from './staffs.ts'
import { tools } from './tools.ts'
import { weapons } from './weapons.ts'

// Those of less size, as the picture scrolls show them.

const warrior = [...h.skull, ...f.warrior]
/** A helmet over a head that is wider than a man's. */
const helmeted = (head: readonly Layer[]): readonly Layer[] => [...head, ...g.helmet]

/**
 * Comes after the demon's head in aoyin, so it is painted over whatever the head has there. The
 * two colours joined by > make form wash from the first at the top, about 104, to the second at
 * the bottom, about 147; rim and shade come from the second. The crease is passed as a layer on
 * the form and is therefore clipped to the tongue. Neither colour is a name among aoyin's dyes, so
 * both are used as they stand.
 */
const longTongue: readonly Layer[] = [
  form(
    '#d8404a>#a8243a',
    'M108 104Q114 106 121 103.6C124 116 131 128 126 142C122 150 113 147 114 139C116 128 109 118 108 104Z',
    [stroke('#6a1424', 'M115 106Q118 124 121 140', 1.3)],
  ),
]

/**
 * An empty list takes a limb away: changgui has no legs under its skirt, and xiejiang drops the
 * cape that armoured brings. The order of spreads matters: in jiaoren, serpentine must follow
 * silken, or the legs and the gown's skirt would come back in place of the serpent's body. To add
 * to a limb instead of replacing it, spread the old list first, as xiejiang does to lay barnacles
 * over its torso and arm; the empty fallback is there because Limbs does not promise that a given
 * limb exists.
 */
export const minions: Readonly<Record<string, Figure>> = {
  lishi: {
    limbs: {
      ...light,
      weapon: leaning(demonArms.ironHammer),
      head: [
        ...h.skull,
        ...f.man,
        ...eyes('hero', '#5a4030'),
        ...f.swordBrows,
        ...f.nose,
        ...f.calm,
        ...h.swept,
        ...g.headband,
      ],
    },
  },
  xingxing: { limbs: { ...furred(), head: s.whiteEaredApe } },
  zhuyan: {
    dyes: { skin: '#cf6148' },
    limbs: { ...furred('#c8402c'), weapon: leaning(demonArms.boulderClub), head: beings.ape },
  },
  shansao: {
    dyes: { skin: '#7fa05a', hair: '#3a5a7a', sash: '#7a5a2c' },
    limbs: { ...light, ...barefoot, leg: [], skirt: skirts.leaves, weapon: staffs.gnarledStaff, head: d.demon },
  },
  fenggui: { dyes: { skin: '#8a6444' }, limbs: { ...barked, head: s.maple } },
  aoyin: {
    dyes: { skin: '#a8805a', sash: '#5a3a2a', under: '#d8c8a8' },
    limbs: { ...robed, cape: backs.tornCape, weapon: staffs.skullLamp, head: [...d.demon, ...longTongue] },
  },
  yecha: {
    dyes: { sash: '#c2402f', trousers: '#24405a' },
    limbs: { ...light, ...barefoot, weapon: weapons.trident, head: [...risingHair, ...d.demon] },
  },
  jiaoren: {
    dyes: { under: '#ffffff', sash: '#3fa89a', scarf: '#d8f0f0' },
    limbs: {
      ...silken,
      ...serpentine,
      cape: backs.scarf,
      mane: h.long,
      weapon: tools.moon,
      head: [
        ...h.skull,
        ...f.woman,
        ...eyes('maid', '#2f9a94'),
        ...f.softBrows,
        ...f.nose,
        ...f.lips,
        ...h.parted,
        ...earFin,
        // tears that turn into pearls
        ...[
          [98, 96],
          [96.4, 102],
          [113.6, 57],
        ].map(([x = 0, y = 0]) => bead('#f4f8ff', x, y, 2)),
      ],
    },
  },
  changgui: {
    dyes: { sash: '#5a6878', lips: '#5a6a7a' },
    limbs: {
      ...robed,
      leg: [],
      farLeg: [],
      skirt: mistySkirt,
      mane: h.long,
      weapon: [],
      head: [
        ...h.skull,
        ...f.man,
        ...eyes('phoenix', '#4ad0b0'),
        ...f.willowBrows,
        ...f.nose,
        ...f.stern,
        ...h.parted,
        ...spellPaper,
      ],
    },
  },
  wuzhiqi: {
    limbs: { ...furred(), cape: backs.chain, weapon: staffs.goldRod, head: s.waterApe },
  },
  guizu: {
    dyes: { steel: '#8a8a7c', cape: '#4a3a34', sash: '#5a3a2a' },
    limbs: { ...armoured, cape: backs.tornCape, weapon: leaning(demonArms.sabre), head: helmeted(d.bones) },
  },
  xiejiang: {
    dyes: { steel: '#6a9a94', sash: '#27485a' },
    limbs: {
      ...armoured,
      torso: [...(armoured.torso ?? []), ...barnacles([84, 138, 1.1], [92, 142, 0.8], [118, 140, 1])],
      arm: [...(armoured.arm ?? []), ...barnacles([79, 128, 1], [90, 130, 0.8])],
      cape: [],
      weapon: weapons.trident,
      head: helmeted([...d.bones, ...barnacles([96, 52, 1.3], [88, 62, 1])]),
    },
  },
  mamian: {
    headScale: 0.84,
    dyes: { steel: '#6a6480', cape: '#3a2f5a', sash: '#8a2a3a', hair: '#e3ddd2' },
    limbs: { ...armoured, ...barearmed, cape: backs.chain, weapon: demonArms.lance, head: b.horse },
  },
  luocha: {
    dyes: { steel: '#5a5468', cape: '#8a2a22', sash: '#c8502c' },
    limbs: {
      ...armoured,
      ...barearmed,
      cape: backs.tornCape,
      weapon: tools.fireOrb,
      head: [...risingHair, ...d.greenEyed],
    },
  },
  tianbing: {
    dyes: { steel: '#e0b850', cape: '#6a4a8a', sash: '#8a5ab0' },
    limbs: {
      ...armoured,
      weapon: demonArms.lance,
      head: [
        ...warrior,
        ...eyes('hero', '#b04ae0'),
        ...f.swordBrows,
        ...f.nose,
        ...f.stern,
        ...g.helmet,
        // what has clouded his mind
        shine('#a04ae0', 103, 84, 12, 0.45),
        shine('#a04ae0', 125, 84, 10, 0.45),
      ],
    },
  },
  leishi: {
    dyes: { sash: '#e8b84a', skin: '#8fb4d8' },
    limbs: {
      ...light,
      ...barefoot,
      cape: backs.blueWings,
      weapon: leaning(demonArms.ironHammer),
      head: [...risingHair, ...warrior, ...eyes('fierce', '#f0c02a'), ...f.sternBrows, ...g.beak, ...h.wild],
    },
  },
  migongwei: {
    dyes: { skin: '#8a9490' },
    limbs: { ...stony, weapon: leaning(demonArms.boulderClub), head: s.golem },
  },
}
