/*
 * Builds, once when the module loads, the table that gives named people their own colours, head
 * size and drawing for each limb. In `index.ts`, `layersOf` looks a name up here if its doll is
 * "person", and `drawLimb` runs the layers of one limb from first to last, so whatever stands
 * earlier in a list lies beneath what follows. The layers receive the dyes only as they are drawn,
 * which lets many people share the same parts in different colours. The helpers spread an outfit
 * into a new object and add layers to it, and leave the shared outfit as it was.
 */
import { beastFace } from './armour.ts'
import { arms, farArms, farForearms, forearms } from './arms.ts'
import { backs } from './backs.ts'
import { beings } from './beings.ts'
import { eyes, features as f } from './faces.ts'
import { hairstyles as h } from './hair.ts'
import { headgear as g } from './headgear.ts'
import { farLegs, legs } from './legs.ts'
import { armoured, type Figure, gowned, type Limbs, light, robed, serpentine, silken } from './outfits.ts'
import { type Motif, stitched } from './patterns.ts'
import { form, type Layer, shine, stroke } from './pen.ts'
import { gauze, skirts } from './skirts.ts'
import { tools } from './tools.ts'
import { torsos } from './torsos.ts'
import { weapons } from './weapons.ts'

/** Long clothes with a motif along the hem and on the sleeve. */
const embroidered = (worn: Limbs, motif: Motif, dye: string): Limbs => ({
  ...worn,
  skirt: [
    ...(worn.skirt ?? []),
    ...stitched(
      motif,
      dye,
      [70, 196, 0.8, 12],
      [84, 202, 0.62, 6],
      [130, 196, 0.8, -14],
      [77, 178, 0.5, 10],
      [126, 176, 0.5, -10],
    ),
  ],
  arm: [...(worn.arm ?? []), ...stitched(motif, dye, [84, 130, 0.46])],
  elbow: [...(worn.elbow ?? []), ...stitched(motif, dye, [78, 163, 0.56, 60])],
})
/**
 * Lays gauze over the skirt of an outfit. The gauze comes last in the list, so it covers the cloth
 * and any motif already on it; that is why the table calls `veiled(embroidered(...))` and not the
 * other way round, which would put the motif on top of the gauze. An outfit without a skirt gets
 * one of gauze alone, and as the limb is then no longer missing, `layersOf` does not fall back to
 * `refined` for it. The other limbs are passed on unchanged.
 */
const veiled = (worn: Limbs, dye: string): Limbs => ({ ...worn, skirt: [...(worn.skirt ?? []), ...gauze(dye)] })

/** A tunic with a motif on both sides. */
const shortEmbroidered = (motif: Motif, dye: string): readonly Layer[] => [
  ...skirts.tunic,
  ...stitched(motif, dye, [76, 178, 0.62, 12], [125, 178, 0.62, -12]),
]

/** The ring that he throws, around his other hand. */
const universeRing = [
  stroke('#7a4c14', 'M104 166C104 147 134 147 134 166C134 187 104 187 104 166', 4.4, 'even'),
  stroke('#f6d06a', 'M104 166C104 147 134 147 134 166C134 187 104 187 104 166', 2.8, 'even'),
]
/**
 * A round shield for the far hand. The outline is a circle of radius 23 about (119, 164), so it
 * spans 96 to 142 across and 141 to 187 down. The golden rim runs from 98.4 to 139.6, a little
 * inside it, and the beast's face is set on the same centre as a layer of its own, above the wood.
 * All these numbers are absolute: to move the shield, shift the outline, the strokes and the
 * centre of the face together. It has to follow the forearm in `farElbow`, or the arm would be
 * drawn across it.
 */
const shield = [
  form('#7a4a2c>#4a2a1a', 'M96 164a23 23 0 1 0 46 0a23 23 0 1 0 -46 0Z', [
    stroke('#2a1512', 'M98 154H140M97 164H141M99 175H139', 0.8, 'even', 0.6),
    stroke('gold', 'M98.4 164C98.4 137 139.6 137 139.6 164C139.6 192 98.4 192 98.4 164', 3.4, 'even'),
  ]),
  beastFace(119, 164, 1.3),
]

/**
 * The base of a head, onto which the entries put eyes, brows, nose and the rest. The skull comes
 * first because the layers paint over each other; after the face it would cover it. Nothing in
 * here is tied to one person: the layers take their colours from the dyes handed over at drawing
 * time, so Houyi and Yushi can share them. Eyes are left out since their kind and colour differ
 * from entry to entry.
 */
const man = [...h.skull, ...f.man]
/**
 * The same with another face. It already contains `h.skull`, so an entry that wants this face
 * under tied hair, as `zhongkui` does, spreads `h.tied` and `f.warrior` itself instead of starting
 * from here. Beards, helmets and loose hair belong after it in a head's list, while horns that
 * should rise from behind the head go before it, as in `chiyou`.
 */
const warrior = [...h.skull, ...f.warrior]
/** With the hair up. */
const elder = [...h.tied, ...f.man]
/**
 * Hair is split around this base. Buns, loops and a knot at the back are spread before it, so that
 * the skull hides their inner ends; bangs or parted hair come after the face, so that they fall
 * over the forehead. Pins and crowns follow the hair they sit on. Long hair is not part of the
 * head at all but goes into `mane`, a limb of its own, which `headScale` does not touch.
 */
const woman = [...h.skull, ...f.woman]

/**
 * Keys are the names by which `index.ts` asks; for a name without an entry the lookup gives
 * undefined, and `personOf` draws the body instead. Within `limbs` the later key wins, so changes
 * must follow the spread outfit: `nvwa` lets `serpentine` replace parts of `silken`. `mengpo`
 * swaps the skirt before `embroidered` runs, since a skirt set afterwards would drop the motif. A
 * missing limb falls back to `refined`, but an empty list, like the cape of `shigandang`, counts
 * as given and draws nothing. `headScale` replaces the usual 0.86 and shrinks the head towards the
 * neck at y 108: with 0.8 a point at y 58 moves to 68.
 */
export const heroes: Readonly<Record<string, Figure>> = {
  houyi: {
    dyes: { sash: '#3a2a2c', trousers: '#4a2c28' },
    limbs: {
      ...light,
      skirt: shortEmbroidered('sun', 'trim'),
      cape: backs.quiver,
      weapon: weapons.sunBow,
      head: [
        ...h.ponytail,
        ...man,
        ...eyes('hero', '#8a5222'),
        ...f.swordBrows,
        ...f.nose,
        ...f.calm,
        ...h.swept,
        ...g.headband,
      ],
    },
  },
  xingtian: {
    dyes: { hair: '#2a1a16', sash: '#8a2a22' },
    limbs: {
      ...armoured,
      torso: beings.chestFace,
      arm: arms.bare,
      farArm: farArms.bare,
      elbow: forearms.bound,
      farElbow: [...farForearms.bound, ...shield],
      weapon: weapons.greatAxe,
      head: beings.stump,
    },
  },
  jingwei: {
    headScale: 0.9,
    dyes: { scarf: '#f6dccf', sash: '#c8483a' },
    limbs: {
      ...embroidered(gowned, 'wave', '#e9f6fb'),
      cape: backs.blueWings,
      mane: h.long,
      weapon: tools.featherFan,
      head: [
        ...h.buns,
        ...woman,
        ...eyes('maid', '#2f7aa0'),
        ...f.softBrows,
        ...f.nose,
        ...f.lips,
        ...h.bangs,
        ...g.featherPins,
      ],
    },
  },
  kuafu: {
    headScale: 0.8,
    dyes: { sash: '#6a2f22' },
    limbs: {
      ...light,
      leg: legs.barefoot,
      farLeg: farLegs.barefoot,
      elbow: forearms.bare,
      farElbow: farForearms.bare,
      skirt: skirts.pelt,
      weapon: weapons.peachClub,
      mane: h.short,
      head: [
        ...warrior,
        ...eyes('hero', '#8a4a1a'),
        ...f.sternBrows,
        ...f.broadNose,
        ...f.warPaint,
        ...h.fullBeard,
        ...h.wild,
      ],
    },
  },
  change: {
    dyes: { scarf: '#c4d4f2', sash: '#6f86c0', under: '#f8f6fc' },
    limbs: {
      ...veiled(embroidered(silken, 'moon', '#8fa9d0'), '#dfe9fb'),
      cape: backs.scarf,
      mane: h.long,
      weapon: tools.moon,
      head: [
        ...h.loops,
        ...woman,
        ...eyes('maid', '#4a5fa8'),
        ...f.willowBrows,
        ...f.nose,
        ...f.lips,
        ...f.flowerMark,
        ...h.parted,
        ...g.moonPin,
      ],
    },
  },
  zhongkui: {
    headScale: 0.83,
    dyes: { trim: '#2b2530', sash: '#1f1c26', under: '#f3e9d2' },
    limbs: {
      ...embroidered(robed, 'bat', '#e8b84a'),
      weapon: weapons.starSword,
      head: [
        ...h.tied,
        ...f.warrior,
        ...eyes('fierce', '#7a2a1a'),
        ...f.bushyBrows,
        ...f.broadNose,
        ...h.fullBeard,
        ...h.combed,
        ...g.judgeCap,
      ],
    },
  },
  nvjiao: {
    dyes: { tailTip: '#fff8ee', sash: '#a8324e' },
    limbs: {
      ...veiled(embroidered(silken, 'flower', '#ffe9e0'), '#fbe0e4'),
      cape: backs.foxTails,
      mane: h.long,
      weapon: tools.flameFan,
      head: [
        ...woman,
        ...eyes('phoenix', '#c8702a'),
        ...f.willowBrows,
        ...f.nose,
        ...f.lips,
        ...f.flowerMark,
        ...h.parted,
        ...g.foxEars,
      ],
    },
  },
  mengpo: {
    dyes: { sash: '#7a3a3c', under: '#dfe4e2' },
    limbs: {
      ...embroidered({ ...gowned, skirt: skirts.robe }, 'flower', '#c8483a'),
      weapon: tools.ladleStaff,
      head: [
        ...h.bun,
        ...h.tied,
        ...f.woman,
        ...eyes('old', '#4a6a6a'),
        ...f.willowBrows,
        ...f.nose,
        ...f.wrinkles,
        ...f.smile,
        ...h.combed,
        ...g.bonePin,
      ],
    },
  },
  shigandang: {
    headScale: 0.82,
    dyes: { robe: '#8a3a30', boot: '#4a4f4c', cape: '#7a3028' },
    limbs: { ...armoured, cape: [], weapon: weapons.stoneHammer, head: beings.stone },
  },
  wangliang: {
    dyes: { trim: '#7fae7a', sash: '#2a2a3a' },
    limbs: { ...robed, cape: backs.mist, weapon: weapons.ghostBow, head: [...beings.shadow, ...g.hood] },
  },
  fengbo: {
    dyes: { sash: '#2f6a7a' },
    limbs: {
      ...embroidered(robed, 'cloud', '#e6f4f2'),
      cape: backs.windBag,
      weapon: tools.palmFan,
      head: [
        ...g.antlers,
        ...h.knot,
        ...elder,
        ...eyes('old', '#2f7a80'),
        ...f.longBrows,
        ...f.nose,
        ...h.longBeard,
        ...h.combed,
        ...g.crownPin,
      ],
    },
  },
  baiyuan: {
    dyes: { robe: '#f0eadc', sash: '#3d8572', trousers: '#2f5a50', skin: '#dfa288' },
    limbs: {
      ...light,
      weapon: weapons.maidenSword,
      arm: arms.sleeve,
      farArm: farArms.sleeve,
      elbow: forearms.sleeved,
      farElbow: farForearms.sleeved,
      head: beings.ape,
    },
  },
  nezha: {
    headScale: 0.93,
    dyes: { sash: '#d8402f', trousers: '#a83a44' },
    limbs: {
      ...light,
      leg: legs.wheeled,
      farLeg: farLegs.wheeled,
      arm: arms.slimBare,
      elbow: forearms.bare,
      farElbow: [...universeRing, ...farForearms.bare],
      skirt: skirts.lotus,
      torso: torsos.bib,
      cape: backs.redSash,
      weapon: weapons.fireSpear,
      head: [
        ...h.buns,
        ...h.skull,
        ...f.girl,
        ...eyes('child', '#a8402a'),
        ...f.swordBrows,
        ...f.nose,
        ...f.smile,
        ...h.bangs,
        ...g.lotusRibbons,
      ],
    },
  },
  nvwa: {
    dyes: { scarf: '#f2d38a', sash: '#b8452f' },
    limbs: {
      ...silken,
      ...serpentine,
      cape: backs.scarf,
      mane: h.long,
      weapon: tools.fiveStone,
      head: [
        ...woman,
        ...eyes('maid', '#3f8a6a'),
        ...f.willowBrows,
        ...f.nose,
        ...f.lips,
        ...h.parted,
        ...g.serpentCrown,
      ],
    },
  },
  ziya: {
    dyes: { sash: '#3b3f55', under: '#fbf5e6' },
    limbs: {
      ...embroidered(robed, 'trigram', '#3b3f55'),
      weapon: tools.godWhip,
      head: [
        ...h.knot,
        ...elder,
        ...eyes('old', '#4a4238'),
        ...f.longBrows,
        ...f.nose,
        ...f.wrinkles,
        ...h.longBeard,
        ...h.combed,
        ...g.crownPin,
      ],
    },
  },
  shennong: {
    dyes: { trim: '#c9a25a', sash: '#7a5a2c' },
    limbs: {
      ...light,
      leg: legs.barefoot,
      farLeg: farLegs.barefoot,
      skirt: skirts.leaves,
      cape: backs.herbBasket,
      weapon: tools.herbStaff,
      mane: h.short,
      head: [
        ...g.bullHorns,
        ...elder,
        ...eyes('hero', '#5a7a2a'),
        ...f.sternBrows,
        ...f.nose,
        ...f.smile,
        ...h.goatee,
        ...h.combed,
        ...g.wreath,
      ],
    },
  },
  dayu: {
    dyes: { sash: '#8a6a3c', trousers: '#2f3f5f' },
    limbs: {
      ...light,
      leg: legs.barefoot,
      farLeg: farLegs.barefoot,
      skirt: shortEmbroidered('wave', '#d8e6f2'),
      cape: backs.strawCoat,
      weapon: tools.spade,
      head: [
        ...warrior,
        ...eyes('hero', '#3a4a6a'),
        ...f.sternBrows,
        ...f.nose,
        ...f.stubble,
        ...f.stern,
        ...h.goatee,
        ...h.swept,
        ...g.strawHat,
      ],
    },
  },
  xuanwu: {
    headScale: 0.83,
    dyes: { sash: '#1f3f48' },
    limbs: {
      ...armoured,
      cape: backs.shell,
      weapon: weapons.waterBlade,
      head: [...warrior, ...eyes('hero', '#e0b040'), ...f.sternBrows, ...f.nose, ...f.stern, ...g.helmet],
    },
  },
  yumin: {
    dyes: { sash: '#d8703a', under: '#fff6e6' },
    limbs: {
      ...light,
      skirt: skirts.feathers,
      cape: backs.sunWings,
      weapon: weapons.featherBow,
      head: [...g.plumes, ...man, ...eyes('hero', '#d8862a'), ...f.swordBrows, ...g.beak, ...h.swept, ...g.plumeBand],
    },
  },
  niutou: {
    headScale: 0.84,
    dyes: { sash: '#2f2638', trim: '#b98a5a' },
    limbs: { ...light, cape: backs.chain, weapon: weapons.trident, head: beings.ox },
  },
  wuchang: {
    dyes: { sash: '#2b2730', under: '#ffffff', skin: '#e9eef0' },
    limbs: {
      ...embroidered(robed, 'cloud', '#6a6678'),
      cape: backs.chain,
      mane: h.long,
      weapon: tools.mourningStaff,
      head: [
        ...man,
        ...eyes('phoenix', '#8a1f24'),
        ...f.swordBrows,
        ...f.nose,
        form(
          '#c8303a',
          'M110 100.6Q115 102.6 120.4 100C121 112 124 126 119 136C115 140 110 137 110 131C112 122 111 112 110 100.6Z',
          [stroke('#7a1420', 'M115.4 102Q117 118 115.4 132', 1.2)],
          { line: 0.8, depth: 2 },
        ),
        stroke('#3a2a34', 'M106 100.4Q115 103.4 123 99.4', 1.2),
        ...h.parted,
        ...g.tallHat,
      ],
    },
  },
  huapi: {
    dyes: { sash: '#c8304a', under: '#f6dce4' },
    limbs: {
      ...embroidered(silken, 'flower', '#e8788a'),
      cape: backs.paintings,
      mane: h.long,
      weapon: tools.blushBrush,
      head: [
        ...h.bun,
        ...woman,
        ...eyes('maid', '#8a3a9a'),
        ...f.willowBrows,
        ...f.nose,
        ...f.lips,
        ...h.parted,
        ...g.halfMask,
      ],
    },
  },
  chiyou: {
    headScale: 0.82,
    dyes: { cape: '#8a2a22', sash: '#8a2a22' },
    limbs: {
      ...armoured,
      cape: backs.pelt,
      mane: h.short,
      weapon: weapons.warBlade,
      head: [
        ...g.warHorns,
        ...warrior,
        ...eyes('fierce', '#e04a1a'),
        ...f.sternBrows,
        ...f.broadNose,
        ...f.warPaint,
        ...f.fangs,
        ...h.wild,
      ],
    },
  },
  hanba: {
    dyes: { scarf: '#ff9a4a', sash: '#d8482a', under: '#ffe0b0' },
    limbs: {
      ...veiled(embroidered(silken, 'flame', '#ffb45a'), '#e8702a'),
      cape: backs.scarf,
      mane: [...h.long, shine('#ff9a3a', 70, 120, 40, 0.3)],
      weapon: tools.fireOrb,
      head: [
        ...g.flames,
        ...woman,
        ...eyes('phoenix', '#e0701a'),
        ...f.willowBrows,
        ...f.nose,
        ...f.lips,
        ...f.flowerMark,
        ...h.parted,
      ],
    },
  },
  yushi: {
    dyes: { sash: '#2f4f8a', scarf: '#dceafc' },
    limbs: {
      ...embroidered(robed, 'wave', '#eaf3fd'),
      cape: backs.scarf,
      weapon: tools.umbrella,
      head: [...man, ...eyes('hero', '#3a7ac8'), ...f.swordBrows, ...f.nose, ...f.calm, ...h.swept, ...g.hood],
    },
  },
}
