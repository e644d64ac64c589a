/*
 * Paints the backdrops and ornaments of the activity hall's pages, and the plaques of the
 * collection titles. Each backdrop starts from a mood, a named scene or a room, and a painter
 * passed as over adds what is special to the page. The plaques come from the list of titles: a
 * title's position in it sets colour and jewels, and the same plaque is used both as a still icon
 * and inside an animated head title.
 */
import { collage } from '#art/collage.ts'
import { type Art, item, painting, panel, room, scene } from '#art/looks.ts'
import {
  box,
  darker,
  disc,
  fill,
  glow,
  letter,
  lighter,
  line,
  type Painter,
  rim,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { hall, stairs, tower } from '#art/paint/halls.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { halo, rays } from '#art/paint/ornaments.ts'
import { altar, lantern } from '#art/paint/rooms.ts'
import { boulder, crystals, flowers, lightning, type Prop, place, strew, together, tree } from '#art/paint/wilds.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, plum } from '#art/style.ts'
import { collectionTitles, titlePicture } from '#assets/data/features/hallPages/collectionTitles.ts'

// The pages of the activity hall: the drowned tower, the mountain of swords, the arena at dawn, the peach garden, the altar.

/** From the middle of the screen to the left part of a page, which it shows beside its list. */
const LEFT = { tower: 840 - 220, altar: 840 - 204 } as const

/**
 * The cave mood is spread first, so the fields below replace its own and the others are kept. The
 * list in has is replaced as a whole, not added to; the same goes for the storm.
 */
const abyss: Mood = {
  ...moods.cave,
  sky: ['#071a26', '#0f3a4a', '#2f7f86'],
  far: '#1d5560',
  near: '#0b2630',
  ground: '#143640',
  light: '#9fe8dc',
  has: ['glow', 'stars'],
}
const storm: Mood = {
  ...moods.mountains,
  sky: ['#1a1824', '#43364a', '#b5705a'],
  far: '#57455a',
  near: '#2a222e',
  ground: '#3a2f38',
  light: '#ffc58a',
  steep: 1,
  has: ['clouds', 'embers'],
}

const drownedTower: Painter = (ctx, w, h, look) => {
  // Counted from the left of a picture whose middle is at 840, so it gives 620 and fits only a
  // backdrop 1680 wide.
  const x = LEFT.tower
  disc(ctx, x, 330, 330, glow(ctx, x, 330, 330, [sheer('#9fe8dc', 0.5), sheer('#9fe8dc', 0)]))
  tower(ctx, x, 600, 330, 6, '#5d8a8a', '#1d4f5c')
  // place wants a share of the width, so the fixed x is divided by w. The boulder comes after the
  // tower and covers its foot.
  place(boulder('#0f2a33'), x / w, 640, 110)(ctx, w, h, look)
}

/** A blade that stands in the rock, with a ribbon at its hilt. */
const greatSword: Prop = (ctx, roll) => {
  // Between -0.175 and 0.175, about 10 degrees to either side. The turn is around the origin,
  // where the blade meets the rock, so the foot stays in place.
  const lean = (roll() - 0.5) * 0.35
  ctx.rotate(lean)
  fill(ctx, 'M-7 0L-8 -66H8L7 0Z', wash(ctx, ['#e8ecf0', '#8d96a4', '#4e5664'], -8, 8, true))
  line(ctx, 'M0 0V-64', sheer('#ffffff', 0.5), 1.2)
  fill(ctx, 'M-16 -66H16L12 -72H-12Z', gold.base)
  fill(ctx, 'M-3 -72H3V-92H-3Z', '#4a2a22')
  disc(ctx, 0, -95, 4.5, gold.light)
  // Takes a second roll for the bend of the ribbon, so ribbons differ as well as angles.
  line(ctx, `M3 -88Q18 ${-92 - roll() * 8} 26 -76`, cinnabar.base, 2.6)
}

const dawnArena: Painter = (ctx, w) => {
  // Stairs, hall and lanterns share the axis 116 right of the middle; move them together.
  stairs(ctx, w / 2 + 116, 420, 720, 420, 1100)
  hall(ctx, w / 2 + 116, 430, 620, 2, jade.deep)
  // Three lanterns on each side, 380, 470 and 560 from the axis and each 60 lower than the last,
  // so the rows spread outwards as they come down.
  for (const side of [-1, 1])
    for (const step of [0, 1, 2]) lantern(ctx, w / 2 + 116 + side * (380 + 90 * step), 300 + 60 * step, 20)
}

/** A hanging scroll: two rods, and silk between them. */
const hangingScroll = painting(196, 316, (ctx, w, h) => {
  box(ctx, 8, 12, w - 16, h - 24, 4, wash(ctx, ['#7ba08c', '#4f7a68'], 0, h))
  box(ctx, 16, 26, w - 32, h - 52, 4, wash(ctx, ['#fffaf0', '#f1e4c8'], 26, h - 26))
  rim(ctx, 16, 26, w - 32, h - 52, 4, sheer(gold.deep, 0.6), 2)
  // The rods are painted last and overlap the silk by 6 at both ends, which hides its cut edges.
  // Each gets a gold cap at either end.
  for (const y of [4, h - 18]) {
    box(ctx, 0, y, w, 14, 7, wash(ctx, ['#a5663a', '#5a2f1c'], y, y + 14))
    for (const x of [0, w - 12]) box(ctx, x, y, 12, 14, 5, gold.base)
  }
})

const signboard = painting(280, 74, (ctx, w, h) => {
  box(ctx, 2, 2, w - 4, h - 4, 10, wash(ctx, ['#7c2f22', '#4a1812'], 0, h))
  rim(ctx, 5, 5, w - 10, h - 10, 8, gold.base, 3)
  rim(ctx, 11, 11, w - 22, h - 22, 5, sheer(gold.light, 0.5), 1.5)
})

/**
 * Colours repeat after four titles: the fifth, with order 4, is jade again like the first. The
 * number of jewels still tells them apart.
 */
const PLAQUES = [jade.deep, indigo.deep, plum.deep, cinnabar.deep] as const

/** A title's plaque; the higher the title, the more jewels it has. */
const plaque = (name: string, order: number) =>
  painting(160, 66, (ctx, w, h) => {
    // The remainder keeps a position from the list within the four colours, which is why the value
    // can be asserted to exist.
    const color = PLAQUES[order % PLAQUES.length]!
    // The gold shape is painted whole and the coloured one 8 further in at the tips, so what
    // remains visible of the gold forms the border.
    fill(
      ctx,
      `M4 ${h / 2}L20 8H${w - 20}L${w - 4} ${h / 2}L${w - 20} ${h - 8}H20Z`,
      wash(ctx, [gold.light, gold.deep], 8, h - 8),
    )
    fill(
      ctx,
      `M12 ${h / 2}L24 13H${w - 24}L${w - 12} ${h / 2}L${w - 24} ${h - 13}H24Z`,
      wash(ctx, [lighter(color, 0.25), darker(color, 0.15)], 13, h - 13),
    )
    // The first title already has one jewel, because the count includes order itself. The row is
    // centred: order 2 puts jewels at -16, 0 and 16. With order 6 it is 106 wide and still fits
    // the straight upper edge of 120; longer rows would pass the corners.
    for (let jewel = 0; jewel <= order; jewel++) disc(ctx, w / 2 + (jewel - order / 2) * 16, 9, 5, cinnabar.light)
    letter(ctx, name, w / 2, h / 2 + 2, { size: 26, fill: gold.pale, rim: ink.deep, font: fonts.brush })
  })

/**
 * The halo is 180 by 110 behind a plaque of 160 by 66, so light shows all round. It fades from .2
 * to .7 and back, ending as it began, so a repeat does not jump. The plaque has no moves of its
 * own.
 */
const headTitle = (id: number, name: string, order: number) =>
  collage(
    titlePicture(id),
    {
      shine: { picture: painting(180, 110, halo), additive: true },
      plaque: { picture: plaque(name, order) },
    },
    { animation: { seconds: 2.4, moves: { shine: { fade: '0:.2 .5:.7 1:.2' }, plaque: {} } } },
  )

/**
 * Icons and head titles are keyed by titlePicture(id). If two titles gave the same key, the later
 * one would silently replace the earlier.
 */
export default {
  'ui/guixuactivity': {
    dk_gxcg_guangyun: painting(300, 300, halo),
    icon_gxcg_zixuan: item('chest', { w: 150, color: gold.base }),
    dk_gxcg_jindu: panel({ plain: true, color: '#123640', accent: '#5fa8a4' }),
  },
  'ui/combatpowerActy': {
    dk_zxrw_zhanqi: panel({ plain: true, color: '#3a2326', accent: gold.deep }),
    icon_zxrw_zhileichui: item('sword', { w: 140, color: gold.base }),
  },
  'ui/HeroCollect': {
    dk_yxsj_huajuan: hangingScroll,
    dk_yxsj_chenghao: panel({ plain: true, color: '#2c4a3e', accent: gold.base }),
  },
  'ui/CallActivity': { dk_xsqx_paibian: signboard },
  icon: Object.fromEntries(collectionTitles.map(({ id, name }, order) => [titlePicture(id), plaque(name, order)])),
  headTitles: Object.fromEntries(
    collectionTitles.map(({ id, name }, order) => [titlePicture(id), headTitle(id, name, order)]),
  ),
  imgs: {
    bg_guixuhuodong: scene(abyss, {
      seed: 12,
      over: together(strew(crystals('#5fc8c0'), 9, [600, 690], [40, 90]), drownedTower),
    }),
    bg_zhanlihuodong: scene(storm, {
      seed: 6,
      over: together(place(lightning, 0.72, 330, 300), strew(greatSword, 11, [520, 700], [170, 330])),
    }),
    bg_doufahuodong: scene('heaven', { seed: 8, over: dawnArena }),
    bg_yingxionghuodong: scene('forest', {
      seed: 3,
      over: together(
        strew(tree('#5a3a30', '#e8a0b0'), 7, [512, 550], [200, 280]),
        strew(flowers('#f2b8c4'), 14, [560, 700], [30, 60]),
      ),
    }),
    bg_qiuxianhuodong: room({
      color: indigo.deep,
      accent: gold.light,
      over: (ctx, _w, _h, look) => {
        // The shift and the opacity are meant for the rays alone. Without save and restore the
        // altar would be painted displaced and at 0.35 too.
        ctx.save()
        // The rays fill a square of 460, so moving it by half of that puts their middle on the
        // altar's axis.
        ctx.translate(LEFT.altar - 230, 30)
        ctx.globalAlpha = 0.35
        rays(22, gold.light)(ctx, 460, 460, look)
        ctx.restore()
        altar(ctx, LEFT.altar, 480, 380, gold.light)
      },
    }),
  },
} satisfies Art
