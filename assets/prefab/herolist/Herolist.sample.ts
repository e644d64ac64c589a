/*
 * Shows the hero list for a new player, one collecting pieces, and a grown one.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * The pieces case also fixes the order of cards: 80/80, 5/20, 12/80, falling from 100% through 25%
 * to 15%.
 */
export default [
  { name: 'new', event: 'HEROLIST', payload: 1 },
  {
    name: 'pieces',
    event: 'HEROLIST',
    payload: 1,
    player: { team: [1004, 1003], items: { 31001: 80, 31002: 12, 31007: 5 } },
    reads: {
      'herolist/list/view/content/0/nomax/lb_3': '80/80',
      'herolist/list/view/content/1/nomax/lb_3': '5/20',
      'herolist/list/view/content/2/nomax/lb_3': '12/80',
    },
  },
  {
    name: 'grown',
    event: 'HEROLIST',
    payload: 1,
    player: { grown: true },
    reads: { 'herolist/hero1/have/lv': '45级', 'herolist/lv1': '45' },
  },
] satisfies Sample[]
