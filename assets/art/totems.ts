/*
 * Draws two families of totems and their effects. For the races, one table yields icons, carved
 * stones and a pair of effects each; for the heroes, another yields round star pictures in colour
 * and in grey, with their names. The painters work in proportion to the picture's size or from its
 * edges, and `collage` sets some of them in motion. Effects that repeat end at the values they
 * began with.
 */
import { collage } from '#art/collage.ts'
import { type Art, each, item, medallion, painting, scene, seal, stamp, tab, word } from '#art/looks.ts'
import {
  box,
  darker,
  dice,
  disc,
  glow,
  letter,
  lighter,
  type Painter,
  rim,
  ring,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { moods } from '#art/paint/moods.ts'
import { gilt, glint, halo, medal, rays } from '#art/paint/ornaments.ts'
import { cinnabar, fonts, gold, grey, indigo, ink, jade, paper, plum, races } from '#art/style.ts'

// The totems of the races

const raceTotems = [
  { race: 1, word: 'shen', sign: '神', motif: 'herb' },
  { race: 3, word: 'ren', sign: '人', motif: 'cauldron' },
  { race: 4, word: 'yao', sign: '妖', motif: 'paw' },
  { race: 5, word: 'gui', sign: '鬼', motif: 'lamp' },
  { race: 6, word: 'mo', sign: '魔', motif: 'banner' },
] as const

/** A carved stone that bears the emblem of a race above its sign. */
const stele =
  (color: string, sign: string, motif: Motif): Painter =>
  (ctx, w, h, look) => {
    // The shading spans .22 to .78 of the width, slightly more than the stone's .25 to .75, so the
    // stone's edges are not quite at the darkest shade.
    const stone = wash(ctx, [darker(color, 0.7), darker(color, 0.3), darker(color, 0.75)], w * 0.22, w * 0.78, true)
    // In a picture of 220 by 372 the stone runs from 132 down to 356. Its top lies under the medal
    // and its foot under the gilt base, which starts at 338, so both must be drawn after it.
    box(ctx, w * 0.25, w * 0.6, w * 0.5, h - w * 0.6 - 16, 8, stone)
    rim(ctx, w * 0.25, w * 0.6, w * 0.5, h - w * 0.6 - 16, 8, ink.black, 3)
    // The inner frame ends at 328, ten above the base.
    rim(ctx, w * 0.29, w * 0.7, w * 0.42, h - w * 0.7 - 44, 4, sheer(gold.light, 0.6), 2)
    box(ctx, w * 0.19, h - 34, w * 0.62, 30, 6, gilt(ctx, h - 34, h))
    rim(ctx, w * 0.19, h - 34, w * 0.62, 30, 6, ink.black, 3)
    letter(ctx, sign, w / 2, (w + h - 40) / 2, { size: w * 0.3, fill: gold.light, font: fonts.brush, rim: ink.black })
    // The medal gets the width as its height too, which keeps it round and in the top square of a
    // taller picture.
    medal(darker(color, 0.25), 10)(ctx, w, w, look)
    ring(ctx, w / 2, w / 2, w * 0.4, sheer(gold.light, 0.5), 2)
    drawMotif(ctx, motif, w / 2, w / 2, w * 0.62, lighter(color, 0.2))
  }

/**
 * Two entries per race, flattened into one list that the export turns into an object: for `shen`
 * they are `uiEft_tt_shen_up` and `uiEft_tt_shen_down`, each with an animation called `shen`. The
 * field `word` is renamed so as not to hide the imported `word`.
 */
const raceEffects = raceTotems.flatMap(({ race, word: name, sign, motif }) => {
  const color = lighter(races[race], 0.3)
  const [up, down] = [`uiEft_tt_${name}_up`, `uiEft_tt_${name}_down`]
  // Twenty rays are 18 degrees apart, so a turn of 36 lets them repeat unnoticed. The stone drifts
  // by 10 and back within the same 4 seconds.
  const totem = collage(
    up,
    {
      rays: { picture: painting(480, 480, rays(20)), y: 76, tinted: true, additive: true },
      stele: { picture: painting(220, 372, stele(races[race], sign, motif)) },
    },
    {
      [name]: {
        seconds: 4,
        color,
        moves: { rays: { turn: '0:0 1:-36', steady: true, fade: '0:.6' }, stele: { shift: '0:0,0 .5:0,10 1:0,0' } },
      },
    },
  )
  // Lasts as long as the stone's effect, so started together they stay in step: the light is
  // weakest at half time, when the stone is furthest from its place.
  const ground = collage(
    down,
    { light: { picture: painting(380, 100, halo), tinted: true, additive: true } },
    { [name]: { seconds: 4, color, moves: { light: { fade: '0:1 .5:.5 1:1' } } } },
  )
  return [
    [up, totem],
    [down, ground],
  ] as const
})

// The totems of heroes

const constellations = [
  ['suanni', '狻猊', gold.base],
  ['qinglong', '青龙', jade.base],
  ['baihu', '白虎', indigo.light],
  ['zhuque', '朱雀', cinnabar.base],
  ['xuanwu', '玄武', indigo.base],
  ['qilin', '麒麟', plum.base],
] as const

/** A round piece of the night sky, with the beast's character faint behind its stars. */
const sky =
  (name: string, color: string): Painter =>
  (ctx, w) => {
    const middle = w / 2
    disc(ctx, middle, middle, middle, glow(ctx, middle, middle, middle, [darker(color, 0.45), darker(color, 0.85)]))
    // Only the last character of the name is drawn, so faint that the stars over it stand out.
    letter(ctx, name.slice(-1), middle, middle, {
      size: w * 0.62,
      fill: sheer(lighter(color, 0.3), 0.16),
      font: fonts.brush,
    })
    // The seed comes from the name, not the colour, so the coloured and the grey picture of a
    // beast have the same stars. An empty name has no code point and falls back to 1.
    const roll = dice(name.codePointAt(0) ?? 1)
    for (let star = 0; star < 70; star++) {
      // The square root spreads the stars evenly over the area: a roll of .25 lands at half the
      // reach, within which lies a quarter of the disc. Without it they would crowd the middle.
      // Taking 6 off the radius keeps whole stars inside the edge.
      const [turn, reach] = [roll() * Math.PI * 2, Math.sqrt(roll()) * (middle - 6)]
      disc(
        ctx,
        middle + Math.cos(turn) * reach,
        middle + Math.sin(turn) * reach,
        0.6 + roll(),
        sheer(paper.light, 0.55),
      )
    }
  }

/** The rim of an astronomer's disc, with its degrees. */
const dial =
  (color: string): Painter =>
  (ctx, w) => {
    const middle = w / 2
    disc(ctx, middle, middle, middle, darker(color, 0.5))
    for (const radius of [middle - 3, middle - 28]) ring(ctx, middle, middle, radius, gilt(ctx, 0, w), 4)
    // The rings above are placed from the corner, but the marks need the origin in the middle so
    // that each `rotate` swings around it.
    ctx.translate(middle, middle)
    for (let mark = 0; mark < 56; mark++) {
      ctx.rotate((Math.PI * 2) / 56)
      // Long and short marks alternate. At a width of 500 they begin 226 from the centre, just
      // outside the inner ring at 222, and reach 242 or 234, short of the outer ring at 247.
      box(ctx, -1, middle - 24, 2, mark % 2 ? 8 : 16, 0, sheer(gold.light, 0.7))
    }
  }

/**
 * The second argument of `medal` grows with the size: 2.5 for the small socket of 30, about 4.2
 * for the one of 50.
 */
const socket = (size: number) => painting(size, size, medal(ink.soft, size / 12))
/**
 * Bright along its middle and clear at both sides, so the narrow strip has no hard edges.
 */
const beam: Painter = (ctx, w, h) =>
  box(ctx, 0, 0, w, h, 0, wash(ctx, [sheer(gold.base, 0), gold.pale, sheer(gold.base, 0)], 0, w, true))

/**
 * Two plays share the layers. `dianliang` runs for .7 seconds, in which light and glint swell past
 * their final size; the glint settles at .7, the size at which the repeating `xunhuan` starts, so
 * its size does not jump from one to the other.
 */
const litHole = collage(
  'tutengdianliang',
  {
    light: { picture: painting(130, 130, halo), tinted: true, additive: true },
    core: { picture: painting(50, 50, medal(gold.light)) },
    glint: { picture: painting(86, 86, glint) },
  },
  {
    xunhuan: {
      seconds: 2,
      color: gold.base,
      moves: { light: { fade: '0:.6 .5:1 1:.6' }, core: {}, glint: { stretch: '0:.7,.7 .5:1,1 1:.7,.7' } },
    },
    dianliang: {
      seconds: 0.7,
      color: gold.light,
      moves: {
        light: { stretch: '0:.2,.2 .5:2.4,2.4 1:1,1' },
        core: { fade: '0:0 .4:1' },
        glint: { turn: '0:0 1:-180', stretch: '0:0,0 .5:2,2 1:.7,.7' },
      },
    },
  },
)

/** The icons of effects are named by their keys. */
const effectSigns = { hp: '命', atk: '攻', physicsDef: '防', magicDef: '抗', physicsDefPen: '穿', magicDefPen: '透' }

/**
 * The seals made from a string of characters are named by place, not by sign: the first is
 * `img_tt_sx02` and the eighth `img_tt_sx09`. That is why a character may occur twice, and why
 * inserting one renames all that follow. The grey star pictures take the names of the coloured
 * ones with `an` added.
 */
export default {
  imgs: {
    bg_qiyuntuteng: scene('dusk', { seed: 5 }),
    bg_yingxiongtuteng: scene({ ...moods.night, has: ['stars', 'clouds'] }, { seed: 9 }),
  },
  icon: {
    Item_101: item('gem', { color: indigo.light }),
    ...each(constellations, ([key, name, color]) => [`tuteng_${key}`, painting(440, 440, sky(name, color))]),
    ...each(constellations, ([key, name]) => [`tuteng_${key}an`, painting(440, 440, sky(name, grey))]),
    ...each(constellations, ([key, name]) => [`tutengName_${key}`, word(name, { h: 40 })]),
  },
  'ui/RaceTotem': each(raceTotems, ({ race, motif }) => [
    `icon_tuteng_${race}`,
    medallion(motif, { w: 88, color: darker(races[race], 0.25), accent: lighter(races[race], 0.2) }),
  ]),
  'ui/totem1': {
    img_tt_tutengdi: painting(500, 500, dial(cinnabar.deep)),
    img_tt_tutengdi1: painting(500, 500, dial(indigo.deep)),
    btn_tt_xiaodian: socket(30),
    btn_tt_dadian: socket(50),
    totems_light2: painting(3, 100, (ctx, w, h) => box(ctx, 0, 0, w, h, 0, sheer(paper.shade, 0.5))),
    btn_up_tt_xuanze: tab('dark'),
    btn_down_tt_xuanze: tab('dark', { chosen: true }),
    bq_tt_yidianliang: stamp('已点亮', { w: 150, h: 96, color: jade.base }),
    ...each('命攻防暴挡中闪中', (sign, n) => [`img_tt_sx0${n + 2}`, seal(sign, { w: 26, color: indigo.base })]),
  },
  'ui/public': {
    ...each(Object.entries(effectSigns), ([key, sign]) => [key, seal(sign, { w: 30, color: ink.soft })]),
    totems: seal('星', { w: 30, color: gold.deep }),
  },
  effect: {
    ...Object.fromEntries(raceEffects),
    tutengdianliang: litHole,
    lianjie: collage(
      'lianjie',
      { beam: { picture: painting(12, 150, beam) } },
      { animation: { seconds: 2, moves: { beam: { fade: '0:.7 .5:1 1:.7' } } } },
    ),
  },
} satisfies Art
