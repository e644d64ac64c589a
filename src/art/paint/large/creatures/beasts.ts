/*
 * Builds a table from creature id to the layers of its limbs, for creatures that stand on the
 * ground. Shared bases pair a trunk, a tail and a set of legs once, when the module loads; an
 * entry spreads a base and then names the keys that differ, so the order matters: a key written
 * before the spread would be overwritten. Within a limb the lists are joined from back to front,
 * which is why manes and bull horns come before a face and the single horn after it. Entries that
 * share a base share its arrays too, so build a new list instead of changing one in place.
 */
import type { Limbs } from '../outfits.ts'
import { stitched } from '../patterns.ts'
import { placed } from '../pen.ts'
import { legsOf, soleLeg } from './beastLegs.ts'
import { raptor } from './birdHeads.ts'
import { catFace, leopardLegs, leopardMarks, leopardSpots, tigerLegs, tigerMarks, tigerStripes } from './cats.ts'
import { bronze, maw, sack } from './fiends.ts'
import {
  backHorns,
  calmGuardian,
  carriedScroll,
  chinBeard,
  curlyMane,
  flowingMane,
  roaringGuardian,
  singleHorn,
} from './guardians.ts'
import {
  antlers,
  boarFace,
  boltMark,
  bristles,
  bullHorns,
  deerFace,
  forelock,
  hareEars,
  innerHorns,
  lightning,
  nosering,
  oxFace,
  singleEye,
} from './herds.ts'
import { burningBack, embers, foxFace, houndFace } from './hounds.ts'
import { headAt, mythFaces } from './mythFaces.ts'
import { bib, mane } from './pelts.ts'
import { carriedMountain, shelled } from './shells.ts'
import { tails } from './tails.ts'
import { trunkOf } from './trunks.ts'
import { beastWing } from './wings.ts'

/**
 * Holds no head, so each entry that spreads it brings its own. Body stripes go to the trunk and
 * leg stripes to `legsOf`, so legs can be swapped without losing either: yingzhao calls
 * `legsOf('hooves', tigerLegs)` after the spread and gets striped hooves.
 */
const tiger = { trunk: trunkOf('cat', tigerStripes, 'under'), tail: tails.tiger, ...legsOf('paws', tigerLegs) }
/**
 * Built like the tiger, with spots for stripes. zheng keeps the coat and legs and replaces just
 * the tail.
 */
const leopard = { trunk: trunkOf('cat', leopardSpots, 'under'), tail: tails.cat, ...legsOf('paws', leopardLegs) }
/**
 * The empty list stands for "no pattern"; it has to be there because `'under'` is the third
 * argument.
 */
const furry = { trunk: trunkOf('cat', [], 'under'), tail: tails.brush, ...legsOf('paws') }
/**
 * The third number of the clouds falls from 1.5 to 1 as x goes from 82 to 142, towards the head.
 * The flames are given by leg, one for `hind` and one for `fore`, the same keys that `tigerLegs`
 * uses.
 */
const lucky = {
  trunk: trunkOf('cat', stitched('cloud', 'hair', [82, 106, 1.5], [112, 98, 1.2], [142, 96, 1])),
  tail: tails.plume,
  ...legsOf('paws', {
    hind: stitched('flame', 'hair', [84, 142, 0.8]),
    fore: stitched('flame', 'hair', [164, 142, 0.8]),
  }),
}
/**
 * Bristles come before the trunk, so the body covers their roots.
 */
const boar = { trunk: [...bristles, ...trunkOf('boar')], tail: tails.curl, ...legsOf('hooves') }
const bull = { trunk: trunkOf('bull'), tail: tails.tuft, ...legsOf('hooves') }
const deer = { trunk: trunkOf('deer', [], 'under'), tail: tails.tuft, ...legsOf('hooves') }
/**
 * Uses the shell layers as the whole trunk, without `trunkOf`. juao repeats `shelled` in its own
 * list because a new `trunk` key replaces this one.
 */
const turtle = { trunk: shelled, tail: tails.spiked, ...legsOf('pillars') }
/**
 * A base with a head, so taotie can use it as it is. taotiehun replaces the trunk as a whole, and
 * with it go the bristles: its list starts with the fire and then the bronze body.
 */
const glutton = {
  trunk: [...bristles, ...trunkOf('boar', bronze)],
  tail: tails.spiked,
  head: [...bullHorns, ...maw],
  ...legsOf('paws'),
}
/**
 * Has neither head nor tail. Two ids point to this same object, so a change here shows in both.
 */
const whirl = { trunk: sack, wing: beastWing, ...legsOf('paws') }

/**
 * Nine locks spread over the 112 degrees from -142 to -30, around a circle of radius 20 at (196,
 * 90). That centre lies close to the (199, 82) where `manHead` sets the face; move one and the
 * other must follow.
 */
const ruff = mane(
  { on: [196, 90, 20, 20], from: -142, to: -30, count: 9, length: 37 },
  { dye: 'robe', dark: 'coat', light: 'lit' },
)
/**
 * The ruff goes first so that the face lies over the roots of its locks. The key type ties the
 * argument to `mythFaces`, so a misspelt face fails the type check.
 */
const manHead = (face: keyof typeof mythFaces) => [...ruff, ...headAt(199, 82, 1.13, mythFaces[face])]
/**
 * The bib has the same dye, `'under'`, that the tiger's trunk is given, so throat and body match.
 */
const tigerHead = (iris: string) => [...bib('under'), ...catFace(iris, tigerMarks)]
/**
 * Differs from the tiger's head in the marks alone; the outline, ears and muzzle come from the
 * same `catFace`.
 */
const leopardHead = (iris: string) => [...bib('under'), ...catFace(iris, leopardMarks)]
/**
 * The horn comes last, to stand in front of mane and brow. houwang writes the same list out by
 * hand because it wants a flowing mane.
 */
const guardianHead = (iris: string) => [...curlyMane, ...roaringGuardian(iris), ...singleHorn]
/** The fire of souls is as cold as their colours. */
const soulFire = burningBack({ dye: 'trim>robe', dark: 'robe', light: '#ffffff' })

/** What the limbs of each beast consist of. */
export const beasts: Readonly<Record<string, Limbs>> = {
  // The player's own
  baize: {
    ...lucky,
    trunk: [...lucky.trunk, ...carriedScroll],
    head: [...flowingMane(), ...calmGuardian('#3a7ab0'), ...chinBeard, ...singleHorn],
  },
  chenghuang: {
    ...furry,
    trunk: [...backHorns, ...furry.trunk],
    head: [...bib('under'), ...foxFace('#b86a1c', 'hair')],
  },
  dangkang: { ...boar, head: boarFace('#c8a02a') },
  zouwu: { ...tiger, tail: tails.plume, head: [...flowingMane(), ...catFace('#5ab0a0', tigerMarks)] },

  // Of the main line
  lili: { ...boar, head: boarFace('#7a5a30') },
  linghu: { ...furry, head: [...bib('under'), ...foxFace('#e0902a', 'trim', false)] },
  zheng: { ...leopard, tail: tails.five, head: [...leopardHead('#e8b03a'), ...singleHorn] },
  fengxi: { ...boar, head: boarFace('#e8902a', 'long') },
  jiuwei: { ...lucky, tail: tails.nine, head: [...bib('robe'), ...foxFace('#c8384a', 'trim')] },
  xuangui: { ...turtle, head: [placed(40, -3, 0.95, 0, ...raptor('#e8b03a'))] },
  kuiniu: {
    trunk: trunkOf('deer', stitched('cloud', 'trim', [84, 104, 1.3], [112, 100, 1.1], [138, 98, 0.9])),
    tail: tails.tuft,
    hind: [],
    fore: [],
    farFore: [],
    farHind: soleLeg,
    head: [...flowingMane(), ...oxFace('robe', 'trim', '#f2e06a'), ...boltMark],
  },
  tulou: { ...deer, tail: tails.short, head: [...bullHorns, ...deerFace('#c8902a'), ...innerHorns] },
  mengji: { ...leopard, head: leopardHead('#5fb0d8') },
  ershu: { ...furry, head: deerFace('#7a4a9a', hareEars) },
  zhuhuai: {
    ...bull,
    head: [...bullHorns, ...oxFace('robe', 'trim', '#8a5a30'), ...innerHorns, ...forelock, ...nosering],
  },
  yingzhao: { ...tiger, ...legsOf('hooves', tigerLegs), tail: tails.tuft, wing: beastWing, head: manHead('gardener') },
  luwu: { ...tiger, tail: tails.nine, head: manHead('warden') },
  tiangou: { ...furry, head: [...bib('#f4ead8'), ...houndFace('#e8b03a', '#f4ead8')] },
  taowu: { ...tiger, head: manHead('brute') },
  hundun: whirl,
  qiongqi: { ...tiger, wing: beastWing, head: tigerHead('#f0c83a') },
  taotie: glutton,

  // The labyrinth
  hundunhun: whirl,
  taowuhun: { ...tiger, trunk: [...soulFire, ...tiger.trunk], head: manHead('brute') },
  taotiehun: { ...glutton, trunk: [...soulFire, ...trunkOf('boar', bronze)] },
  qiongqihun: { ...tiger, wing: beastWing, head: [...tigerHead('#e8483a'), ...singleHorn] },

  // The secret realm and the secret area
  leikui: {
    ...bull,
    trunk: trunkOf('bull', lightning),
    head: [...flowingMane(), ...oxFace('robe', '#a8bcd8', '#f2e06a'), ...boltMark],
  },
  zhujian: { ...leopard, head: manHead('snowman') },
  mijingshanjun: { ...tiger, head: [...flowingMane(), ...catFace('#5fb0d8', tigerMarks)] },
  mijingpixiu: { ...lucky, wing: beastWing, head: guardianHead('#3a9a6a') },

  // Of the guild, the dungeons, the towers and the trial
  huodou: {
    ...furry,
    trunk: [...burningBack(), ...trunkOf('cat', embers)],
    tail: tails.burning,
    head: houndFace('#ff8a2c'),
  },
  feishou: { ...bull, tail: tails.spiked, head: [...bullHorns, ...oxFace('hair', '#c8c49a'), ...singleEye] },
  houwang: { ...lucky, head: [...flowingMane(36), ...roaringGuardian('#7fe0f0'), ...singleHorn] },
  pixiu: { ...lucky, head: guardianHead('#e8902a') },
  juao: { ...turtle, trunk: [...shelled, ...carriedMountain], head: [...bullHorns, ...roaringGuardian('#f2c83a')] },
  shanjun: { ...tiger, head: tigerHead('#e8b03a') },
  kaimingshou: { ...tiger, tail: tails.five, head: manHead('sentinel') },
  tuoshanlu: {
    ...deer,
    trunk: trunkOf('deer', stitched('cloud', 'trim', [84, 104, 1.4], [114, 100, 1.2], [142, 98, 1])),
    head: [...antlers, ...deerFace('#3f8a78')],
  },
  chimeiwang: { ...furry, trunk: [...soulFire, ...trunkOf('cat')], tail: tails.spiked, head: manHead('wraith') },
}
