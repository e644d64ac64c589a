/*
 * Supplies the pictures of the reward-recovery screen as a plain table from picture names to art.
 * The forest scene is the one entry with painting of its own, a soft light and an hourglass.
 */
import { type Art, item, panel, scene, tab, word } from '#art/looks.ts'
import { disc, glow, sheer } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { gold, jade, paper } from '#art/style.ts'

/** Rewards that were missed: time that can be turned back. */
export default {
  'ui/rewardRetrieve': {
    dk_zhaohui_yeqian: tab('dark', { chosen: true }),
    dk_zhaohui_wanfa: panel({ plain: true, color: paper.light, accent: jade.light }),
    img_zhaohui_shalou: item('hourglass', { color: jade.base }),
    wz_zhaohui: word('奖励找回', { h: 54, color: gold.light }),
  },
  imgs: {
    reward_retrieve: scene('forest', {
      seed: 12,
      over(ctx, w, h) {
        // The disc and its glow share centre and radius, and the glow reaches zero opacity at 260,
        // so the light ends without a visible edge.
        disc(
          ctx,
          w * 0.72,
          h * 0.22,
          260,
          glow(ctx, w * 0.72, h * 0.22, 260, [sheer('#fff2c0', 0.8), sheer('#fff2c0', 0)]),
        )
        drawMotif(ctx, 'hourglass', w * 0.8, h * 0.19, 170, gold.base)
      },
    }),
  },
} satisfies Art
