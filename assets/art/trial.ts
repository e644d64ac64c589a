import { type Art, painting, scene, tag, word } from '#art/looks.ts'
import { box, disc, fill, glow, line, oval, type Painter, ring, sheer, wash } from '#art/paint/brush.ts'
import type { Mood } from '#art/paint/moods.ts'
import { mist } from '#art/paint/rocks.ts'
import { billow, type Prop, strew, together } from '#art/paint/wilds.ts'
import { cinnabar, gold, jade } from '#art/style.ts'
import { trialBosses } from '#assets/data/features/events/monsters.ts'

// The trial of the new-hero event: the field of Zhuolu in its three days of fog, with a drum for an arena.

const fog: Mood = {
  sky: ['#16242a', '#3a5a5c', '#9fb8a4'],
  far: '#4f6f6c',
  near: '#22383a',
  ground: '#2f4643',
  light: '#e8f0c8',
  steep: 0.95,
  has: ['moon', 'clouds'],
}

/** A post with horns and a shield, as they line the arena. */
const totem: Prop = ctx => {
  line(ctx, 'M0 0V-92', '#1d2622', 8)
  disc(ctx, 0, -62, 17, '#6b3a26')
  ring(ctx, 0, -62, 17, gold.deep, 4)
  fill(ctx, 'M-4 -90Q-26 -92 -28 -116Q-16 -102 0 -102Q16 -102 28 -116Q26 -92 4 -90Z', '#d8ccb0')
}

/** A war drum of bronze and hide, seen from the side; the boss stands on it. */
const drum: Painter = (ctx, w) => {
  const [x, y, radius] = [w / 2 - 60, 560, 330]
  disc(ctx, x, y - 170, 330, glow(ctx, x, y - 170, 330, [sheer('#f0f4c8', 0.5), sheer('#c8e0c0', 0)]))
  box(ctx, x - radius, y, radius * 2, 74, 0, wash(ctx, ['#3a1c14', '#9a4a2c', '#3a1c14'], x - radius, x + radius, true))
  oval(ctx, x, y + 74, radius, 62, '#2a140f')
  oval(ctx, x, y, radius, 62, wash(ctx, ['#b89a70', '#e8d4a8'], y - 62, y + 62))
  for (const share of [0.86, 0.4]) {
    ctx.save()
    ctx.translate(x, y)
    ctx.scale(1, 0.19)
    ring(ctx, 0, 0, radius * share, cinnabar.deep, 10)
    ctx.restore()
  }
  for (let stud = 0; stud < 15; stud++) disc(ctx, x - radius + 22 + stud * 44, y + 50, 7, gold.base)
  mist(ctx, 0, 520, w, 200, 0.35)
}

export default {
  'ui/newHeroActyTrial': {
    ...Object.fromEntries(trialBosses.map(({ key, name }) => [`wz_${key}`, word(name, { h: 58, color: gold.light })])),
    dk_biaoqian: tag(jade.deep, { w: 104, h: 32 }),
    dk_jiacheng: painting(290, 132, (ctx, w, h) => {
      box(ctx, 0, 0, w, h, 10, wash(ctx, [sheer('#0f1c1c', 0.88), sheer('#0f1c1c', 0.35)], 0, w, true))
      box(ctx, 0, 0, 5, h, 2, cinnabar.base)
    }),
  },
  imgs: {
    newhero_trial: scene(fog, {
      seed: 21,
      over: together(strew(billow('#b8ccb8'), 6, [430, 480], [90, 150]), strew(totem, 9, [512, 545], [150, 210]), drum),
    }),
  },
} satisfies Art
