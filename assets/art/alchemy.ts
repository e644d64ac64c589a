/*
 * Paints two rooms for alchemy and the tags that say whether a recipe can be made, can be studied
 * or lacks herbs. Each room passes a painter of its own that sets a furnace on an altar.
 */
import { type Art, room, tag } from '#art/looks.ts'
import { altar, furnace, lantern } from '#art/paint/rooms.ts'
import { cinnabar, gold, indigo, jade } from '#art/style.ts'

/**
 * The rooms' accent and the altars share this colour, so they change together.
 */
const FIRE = '#f0a050'

/** The guild's alchemy: a great furnace in a hall of medicine. */
export default {
  imgs: {
    alchemy_hall: room({
      color: '#2c4a40',
      accent: FIRE,
      over(ctx, w, h) {
        // The altar comes before the furnace, which would otherwise be hidden behind it.
        altar(ctx, w / 2, h * 0.78, 460, FIRE)
        furnace(ctx, w / 2, h * 0.5, 380)
        for (const x of [-420, -300, 300, 420]) lantern(ctx, w / 2 + x, 120, 20, gold.base)
      },
    }),
    alchemy_room: room({
      color: '#24352f',
      accent: FIRE,
      over(ctx, w, h) {
        altar(ctx, w / 2, h * 0.62, 560, FIRE)
        furnace(ctx, w / 2, h * 0.42, 250)
      },
    }),
  },
  'ui/alchemy': {
    bq_kelian: tag(jade.base, { w: 64, text: '可炼制' }),
    bq_kexue: tag(cinnabar.base, { w: 64, text: '可研习' }),
    bq_buzu: tag(indigo.base, { w: 64, text: '缺药材' }),
  },
} satisfies Art
