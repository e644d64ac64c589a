import { type Art, item, painting, room, tag } from '#art/looks.ts'
import { box, disc, glow, line, mix, type Painter, ring, sheer, wash } from '#art/paint/brush.ts'
import { lantern } from '#art/paint/rooms.ts'
import { cinnabar, gold, indigo, jade, paper } from '#art/style.ts'

/** A low round table on a red carpet, seen from above. */
const table: Painter = (ctx, w, h) => {
  ctx.save()
  ctx.translate(w / 2, h / 2)
  ctx.scale(1, h / w)
  disc(ctx, 0, 0, w / 2, sheer(cinnabar.deep, 0.75))
  ring(ctx, 0, 0, w / 2 - 8, sheer(gold.light, 0.8), 3)
  disc(ctx, 0, 10, w * 0.3, '#3a2216')
  disc(ctx, 0, -6, w * 0.3, glow(ctx, 0, -30, w * 0.4, ['#c08a52', '#7c4a28']))
  ring(ctx, 0, -6, w * 0.3 - 6, sheer(gold.pale, 0.5), 2)
  ctx.restore()
}

/** Boards that run towards the player, from the foot of the back wall on. */
const woodenFloor: Painter = (ctx, w, h) => {
  const top = h * 0.24
  box(ctx, 0, top, w, h - top, 0, wash(ctx, ['#6b4028', '#8d5a38', '#5d3722'], top, h))
  for (let board = -12; board <= 12; board++) {
    line(ctx, `M${w / 2 + board * 70} ${top}L${w / 2 + board * 150} ${h}`, sheer('#2e1a10', 0.45), 2)
  }
  box(ctx, 0, top - 10, w, 12, 0, '#3a2014')
}

const freeSeat: Painter = (ctx, w) => {
  disc(ctx, w / 2, w / 2, w / 2 - 2, sheer(jade.deep, 0.85))
  ring(ctx, w / 2, w / 2, w / 2 - 4, mix(jade.light, paper.light, 0.4), 2)
  ctx.fillStyle = paper.light
  ctx.fillRect(w / 2 - 9, w / 2 - 2, 18, 4)
  ctx.fillRect(w / 2 - 2, w / 2 - 9, 4, 18)
}

/** The guild's banquet: its hall, the tables and the dishes. */
export default {
  imgs: {
    banquet_hall: room({
      color: '#5a2a1e',
      accent: gold.light,
      over(ctx, w, h, look) {
        woodenFloor(ctx, w, h, look)
        for (const x of [-520, -260, 0, 260, 520]) lantern(ctx, w / 2 + x, 86, 22)
      },
    }),
  },
  'ui/GuildBanquet': {
    img_ghyh_zhuo: painting(360, 200, table),
    btn_ghyh_jia: painting(52, 52, freeSeat),
    bq_ghyh_zhu: tag(cinnabar.base, { w: 26, text: '主' }),
    bq_ghyh_bin: tag(indigo.base, { w: 26, text: '宾' }),
  },
  icon: {
    banquet_suyan: item('herb', { w: 120, color: jade.base }),
    banquet_xianyan: item('dish', { w: 120, color: indigo.base }),
    banquet_yaochi: item('fruit', { w: 120, color: gold.base }),
  },
} satisfies Art
