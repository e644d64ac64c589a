/*
 * Describes each boss as plain data: an optional scale for the head, dyes chosen by name, and the
 * limbs to draw. Limbs start from an outfit such as `armoured` or `gowned`; later spreads and keys
 * replace whole slots, so their order decides what remains. A head is a list from back to front:
 * plumes, loops or horns that lie behind it, then skull and face, then eyes, brows, nose and
 * beard, and at last the hair and headgear in front. Weapons are used as they are or passed
 * through `leaning` first. All of it is built once, when the module loads.
 */
import { farForearms, forearms } from './arms.ts'
import { backs } from './backs.ts'
import { beastHeads as b } from './beastHeads.ts'
import { demonArms, leaning } from './demonArms.ts'
import { helmetWings, risingHair, snakeInMouth, tigerTeeth } from './demonFaces.ts'
import { demonHeads as d } from './demonHeads.ts'
import {
  barearmed,
  barefoot,
  caughtTortoise,
  furCape,
  leopardTail,
  molten,
  peachBranch,
  reedRope,
  thunderDrums,
  tuskShield,
} from './demonWear.ts'
import { eyes, features as f } from './faces.ts'
import { hairstyles as h } from './hair.ts'
import { headgear as g } from './headgear.ts'
import { armoured, type Figure, gowned, light, robed, serpentine, silken } from './outfits.ts'
import { stitched } from './patterns.ts'
import { type Layer, placed, shine } from './pen.ts'
import { gauze, skirts } from './skirts.ts'
import { staffs } from './staffs.ts'
import { torsos } from './torsos.ts'
import { weapons } from './weapons.ts'

// Bosses in the shape of people, as their myths tell of them.

/** Where the head is bare, the horns' roots lie behind it. */
const lowHorns = [placed(0, 8, 1, 0, ...g.warHorns)]
/**
 * The start of the human male heads here, with the skull first so that the face lies over it. It
 * needs company on both sides: whatever should show behind the head, such as `risingHair` or
 * plumes, is spread before it, and an `eyes` call follows directly after it, then brows, nose,
 * beard and headgear. Helmets and hats come at the end so that they cover the hair. Spreading
 * copies the list but not the layers in it, so the figures share the same layer objects, and a
 * change here shows on all of them.
 */
const warrior = [...h.skull, ...f.warrior]
/**
 * The same start for the two women, `baigujing` and `jinmushi`. Both spread `h.loops` before it,
 * so the loops of hair stand behind the skull, and `h.parted` after the features, so the front
 * hair falls over the finished face; the long hair at the back is a slot of its own, `mane`. The
 * pins come last, or the hair would cover them. In `jinmushi` the fangs of `tigerTeeth` must
 * follow `f.lips`, since they lie on the mouth. The colour of the lips is a dye, which `baigujing`
 * chooses and `jinmushi` leaves at its default.
 */
const woman = [...h.skull, ...f.woman]

/** The god who split a mountain with his bare hand stands guard in two places. */
const mountainSplitter = (cloth: string, weapon: readonly Layer[]): Figure => ({
  headScale: 0.84,
  dyes: { steel: '#e6bc58', cape: cloth, sash: cloth, hair: '#2a1d18', skin: '#e6b184' },
  limbs: {
    ...armoured,
    cape: [...backs.redSash, ...backs.cape],
    weapon: leaning(weapon),
    head: [
      ...warrior,
      ...eyes('fierce', '#e0a02a'),
      ...f.bushyBrows,
      ...f.broadNose,
      ...h.fullBeard,
      ...g.bareHelmet,
      ...helmetWings,
      shine('#ffe9a0', 113, 46, 14, 0.6),
    ],
  },
})

/**
 * A slot set after a spread replaces the earlier list, so whoever wants to keep it has to repeat
 * it: `shentu` spreads the armoured far forearm again before adding the rope, with an empty list
 * as fallback because the slot is optional and spreading undefined into an array throws. In
 * `yanmo`, `molten` has to follow `light` for its cracked torso and arms to win. Horns on heads
 * without a helmet are moved down, by 8 units in `lowHorns`, so that their roots vanish behind the
 * head. The keys are plain strings to the type, so the compiler doesn't notice a lookup by a
 * misspelt name.
 */
export const demons: Readonly<Record<string, Figure>> = {
  zuochi: {
    dyes: { steel: '#b08a5a', cape: '#5a2a24', sash: '#3a2a2c', skin: '#b8584a', hair: '#2a1a1a' },
    limbs: {
      ...armoured,
      ...barearmed,
      farElbow: [...farForearms.bound, ...tuskShield],
      cape: furCape,
      weapon: demonArms.lance,
      head: d.chisels,
    },
  },
  tubo: {
    dyes: { steel: '#4f6a68', cape: '#2a3a3c', sash: '#8a2a22' },
    limbs: {
      ...armoured,
      ...barefoot,
      skirt: skirts.pelt,
      cape: furCape,
      weapon: leaning(demonArms.sabre),
      head: [...g.warHorns, ...b.threeEyedTiger],
    },
  },
  gonggong: {
    headScale: 0.84,
    dyes: { steel: '#4f86a8', trim: '#3f9aa8', sash: '#c8402c', hair: '#c8341f', skin: '#e0ae8a' },
    limbs: {
      ...armoured,
      ...serpentine,
      mane: h.long,
      cape: backs.cape,
      weapon: weapons.trident,
      head: [
        ...risingHair,
        ...warrior,
        ...eyes('fierce', '#2fa8d8'),
        ...f.sternBrows,
        ...f.broadNose,
        ...f.stern,
        ...h.fullBeard,
        ...h.wild,
      ],
    },
  },
  baigujing: {
    dyes: { under: '#f6f0ff', sash: '#6d3f8f', scarf: '#c8b8e8', lips: '#8a2a5a' },
    limbs: {
      ...silken,
      skirt: [
        ...skirts.gown,
        ...gauze('#d8c8f0'),
        ...stitched('bat', '#6d3f8f', [70, 198, 0.8, 12], [130, 198, 0.8, -12]),
      ],
      cape: backs.scarf,
      mane: h.long,
      weapon: staffs.skullLamp,
      head: [
        ...h.loops,
        ...woman,
        ...eyes('phoenix', '#8a3ab8'),
        ...f.willowBrows,
        ...f.nose,
        ...f.lips,
        ...h.parted,
        ...g.bonePin,
      ],
    },
  },
  jianling: {
    dyes: { steel: '#6a6064', cape: '#8a2a1c', sash: '#c8602a', skin: '#7a6a68' },
    limbs: {
      ...armoured,
      cape: backs.tornCape,
      weapon: leaning(demonArms.forgeHammer),
      head: [...g.flames, ...b.furnace],
    },
  },
  guzhanjiang: {
    dyes: { steel: '#8a8474', cape: '#5a2f28', sash: '#6a2a22' },
    limbs: {
      ...armoured,
      cape: backs.tornCape,
      weapon: leaning(demonArms.sabre),
      head: [
        ...warrior,
        ...eyes('old', '#5a8ab0'),
        ...f.bushyBrows,
        ...f.broadNose,
        ...f.wrinkles,
        ...h.longBeard,
        ...g.helmet,
      ],
    },
  },
  dawu: {
    dyes: { under: '#f6e6c8', sash: '#3a2a2c', skin: '#d8a07a' },
    limbs: {
      ...robed,
      skirt: [...skirts.robe, ...stitched('flame', 'trim', [70, 196, 1, 12], [84, 202, 0.7, 6], [130, 196, 1, -14])],
      cape: backs.tornCape,
      mane: h.long,
      weapon: staffs.ritualStaff,
      head: [
        ...g.plumes,
        ...warrior,
        ...eyes('old', '#c8602a'),
        ...f.bushyBrows,
        ...f.broadNose,
        ...f.warPaint,
        ...f.wrinkles,
        ...h.longBeard,
        ...h.parted,
        ...g.plumeBand,
      ],
    },
  },
  guiwang: {
    dyes: { steel: '#4a5068', cape: '#1f3a3c', sash: '#2f6a5c' },
    limbs: { ...armoured, cape: backs.tornCape, weapon: leaning(demonArms.soulAxe), head: [...lowHorns, ...d.bones] },
  },
  yanmo: {
    dyes: { skin: '#6a3a34', robe: '#3a2224', hair: '#3a2224', trim: '#ff9a3c', sash: '#a8342a' },
    limbs: {
      ...light,
      ...barefoot,
      ...molten,
      weapon: leaning(demonArms.lavaMaul),
      head: [...g.flames, placed(3, 9, 1, 0, ...g.bullHorns), ...d.lava],
    },
  },
  mijingjuling: mountainSplitter('#2f6a5c', weapons.plainAxe),
  jiulijiang: {
    headScale: 0.84,
    dyes: { steel: '#a8683a', cape: '#5a2a1c', sash: '#2b1a14' },
    limbs: {
      ...armoured,
      ...barearmed,
      cape: furCape,
      weapon: leaning(weapons.plainAxe),
      mane: h.short,
      head: [...lowHorns, ...h.skull, ...b.bronze],
    },
  },
  kuafubu: {
    headScale: 0.78,
    dyes: { robe: '#a8502a', trim: '#f2d38a', sash: '#5b2a14' },
    limbs: {
      ...light,
      ...barefoot,
      elbow: forearms.bare,
      farElbow: farForearms.bare,
      skirt: skirts.pelt,
      cape: furCape,
      mane: h.short,
      weapon: leaning(demonArms.boulderClub),
      head: [
        ...g.plumes,
        ...warrior,
        ...eyes('hero', '#8a4a1a'),
        ...f.sternBrows,
        ...f.broadNose,
        ...f.warPaint,
        ...h.fullBeard,
        ...h.wild,
        ...g.plumeBand,
      ],
    },
  },
  qiangliang: {
    dyes: { steel: '#4a6ab0', cape: '#34508a', sash: '#e8b84a' },
    limbs: {
      ...armoured,
      ...barearmed,
      cape: thunderDrums,
      weapon: staffs.thunderStaff,
      head: [...b.tiger, ...snakeInMouth],
    },
  },
  longbo: {
    headScale: 0.78,
    dyes: { sash: '#3a5a6a', robe: '#8a6a48' },
    limbs: {
      ...light,
      ...barefoot,
      cape: [placed(0, 8, 1, 0, ...caughtTortoise)],
      mane: h.long,
      weapon: staffs.fishingRod,
      head: [
        ...warrior,
        ...eyes('hero', '#3a6a7a'),
        ...f.bushyBrows,
        ...f.broadNose,
        ...f.stern,
        ...h.fullBeard,
        ...h.swept,
        ...g.strawHat,
      ],
    },
  },
  juling: mountainSplitter('#c8402c', demonArms.ironHammer),
  limu: {
    dyes: { steel: '#8fa8c0', cape: '#2f5a86', sash: '#c8402c' },
    limbs: {
      ...armoured,
      cape: [...backs.cape, ...backs.quiver],
      weapon: demonArms.lance,
      head: [...warrior, ...eyes('hero', '#3a6a9a'), ...f.swordBrows, ...f.nose, ...f.calm, ...h.goatee, ...g.helmet],
    },
  },
  shentu: {
    headScale: 0.84,
    dyes: { steel: '#6a5aa0', sash: '#c8486a' },
    limbs: {
      ...armoured,
      farElbow: [...(armoured.farElbow ?? []), ...reedRope],
      cape: [...backs.cape, ...peachBranch],
      weapon: leaning(demonArms.sabre),
      head: [
        ...warrior,
        ...eyes('fierce', '#e8a02a'),
        ...f.bushyBrows,
        ...f.broadNose,
        ...h.fullBeard,
        ...g.bareHelmet,
        ...helmetWings,
      ],
    },
  },
  tongtou: {
    headScale: 0.88,
    dyes: { steel: '#b8743a', cape: '#4a2420', sash: '#2b2521' },
    limbs: {
      ...armoured,
      cape: backs.tornCape,
      weapon: leaning(demonArms.ironHammer),
      head: [placed(0, 8, 1, 0, ...g.bullHorns), ...b.bronze],
    },
  },
  jinmushi: {
    dyes: { under: '#fbf5e6', sash: '#c2402f', scarf: '#f2c8b0' },
    limbs: {
      ...gowned,
      torso: torsos.gown,
      cape: leopardTail,
      mane: h.long,
      weapon: staffs.jadeStaff,
      head: [
        ...h.loops,
        ...woman,
        ...eyes('phoenix', '#c8862a'),
        ...f.willowBrows,
        ...f.nose,
        ...f.lips,
        ...tigerTeeth,
        ...f.flowerMark,
        ...h.parted,
        ...g.featherPins,
      ],
    },
  },
}
