/*
 * Calls the look makers with sample arguments and gathers the results under readable labels.
 * `pages` keeps them in groups, some written out by hand and some made from the names in the
 * motif, sign and mood tables, so a new entry in those tables appears here by itself. `showcase`
 * then flattens the groups into one table of frames and adds one effect for each kind of light.
 * All of this is built once, when the module loads.
 */
import { lightKinds } from '#art/lights.ts'
import * as look from '#art/looks.ts'
import { moods } from '#art/paint/moods.ts'
import { motifs } from '#art/paint/motifs.ts'
import { altar, stall } from '#art/paint/rooms.ts'
import { signs } from '#art/paint/signs.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'

/**
 * `Object.keys` is typed as plain strings; the cast keeps the literal names, which calls such as
 * `look.item(name)` can then check.
 */
const namesOf = <T extends object>(table: T) => Object.keys(table) as (keyof T & string)[]
/**
 * Motifs take these in turn by index modulo 5, so motifs 0 and 5 are both jade and motif 6 is
 * cinnabar.
 */
const dyes = [jade.base, cinnabar.base, indigo.base, plum.base, gold.base]

/** One of each look, by the call that makes it. */
export const pages = {
  looks: {
    panel: look.panel(),
    'panel head': look.panel({ head: 50, accent: jade.deep }),
    row: look.row(),
    'row chosen': look.row({ chosen: true }),
    tab: look.tab('dark'),
    'tab chosen': look.tab('dark', { chosen: true }),
    'tab light': look.tab('light'),
    'tab light chosen': look.tab('light', { chosen: true }),
    'tab locked': look.tab('light', { locked: true }),
    button: look.button(gold.base, { text: '挑战' }),
    plate: look.plate(),
    'plate round': look.plate({ ends: 'round' }),
    veil: look.veil({ w: 80, radius: 9 }),
    bubble: look.bubble({ tail: 'left' }),
    divider: look.divider({ lozenge: true }),
    choice: look.choice(),
    groove: look.groove(),
    bar: look.bar(jade.base),
    cell: look.cell(plum.base),
    slot: look.slot(),
    hoop: look.hoop(indigo.base),
    octagon: look.octagon(gold.base),
    card: look.card(plum.base),
    'card open': look.card(plum.base, { open: true }),
    word: look.word('胜利', { h: 48 }),
    'word upright': look.word('昆仑', { upright: true }),
    tag: look.tag(indigo.base, { text: '主动' }),
    flag: look.flag(cinnabar.base, { text: '推荐' }),
    corner: look.corner(gold.base, { text: '首通' }),
    stamp: look.stamp('已领取'),
    seal: look.seal('神', { color: gold.base }),
    disc: look.disc(jade.deep),
    medal: look.medal('一'),
    rune: look.rune('雷'),
    mark: look.mark('lock'),
    knob: look.knob('gear'),
    badge: look.badge({ sign: 'plus' }),
    star: look.star(),
    item: look.item('pill', { text: '悟' }),
    medallion: look.medallion('pagoda'),
    portrait: look.portrait(12),
    beast: look.beast(3, { color: cinnabar.base }),
    ...look.each(['hall', 'palace', 'pavilion', 'pagoda', 'shop', 'dark'] as const, name => [
      `house ${name}`,
      look.house(name),
    ]),
  },
  motifs: look.each(namesOf(motifs), (name, i) => [`item ${name}`, look.item(name, { color: dyes[i % dyes.length] })]),
  signs: look.each(namesOf(signs), name => [`knob ${name}`, look.knob(name)]),
  places: {
    room: look.room(),
    'room, over: altar': look.room({
      color: indigo.base,
      accent: jade.light,
      // The position follows the size passed in: at 1000 by 500 the altar is placed at x 500, y
      // 380.
      over: (ctx, w, h) => altar(ctx, w / 2, h * 0.76, 560),
    }),
    'scene, over: altar': look.scene('night', { over: (ctx, w, h) => altar(ctx, w / 2, h * 0.76, 560, jade.light) }),
    'scene, over: stall': look.scene('dusk', {
      // Three stalls stand on one line at quarter steps of the width: for w = 800 at x 200, 400
      // and 600.
      over(ctx, w, h) {
        for (const at of [0.25, 0.5, 0.75]) stall(ctx, w * at, h * 0.8, 360)
      },
    }),
  },
  scenes: look.each(namesOf(moods), name => [`scene ${name}`, look.scene(name, { w: 560, h: 320 })]),
}

/**
 * Labels share one table here, so of two equal ones the later group would win. Prefixes such as
 * "item", "knob" and "scene" keep the generated labels apart from the plain ones.
 */
export const showcase = {
  frames: { ...pages.looks, ...pages.motifs, ...pages.signs, ...pages.scenes, ...pages.places },
  effects: Object.fromEntries(lightKinds.map(kind => [`light ${kind}`, look.light(kind)])),
}
