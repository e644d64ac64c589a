/*
 * Shows the seat popup in its four situations: a vacant seat, one held by another, a shared one
 * and the player's own. The first three open by event with a seat number, while the last goes
 * through openOwnSeat, because the player must hold the seat first.
 */
import { LOWEST_SEAT, openOwnSeat } from '#src/dev/sage.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The player's rank is 22 in the first three samples, so it meets the limit of 150 but misses
 * those of 10 and 5. The own seat is read from panel_right2, the others from panel_right1.
 */
export default [
  {
    name: 'vacant',
    player: { grown: true },
    event: 'SAGEINHERIT',
    payload: { point: LOWEST_SEAT },
    reads: {
      'panel_left/attr1/lb_value': '+4%',
      'panel_right1/lab_1': '水正·第1阶',
      'panel_right1/enemy/0/lv': '40级',
      'panel_right1/rt_1': '需要斗法台前150名，当前22',
      'panel_right1/choose/kuang3': '攀登5阶',
    },
  },
  {
    name: 'held',
    player: { grown: true },
    event: 'SAGEINHERIT',
    payload: { point: 1, myPoint: 0 },
    reads: {
      'panel_left/attr1/lb_value': '+8%',
      'panel_right1/enemy/0/lv': '58级',
      'panel_right1/rt_1': '需要斗法台前10名，当前22',
    },
  },
  {
    name: 'shared',
    player: { grown: true },
    event: 'SAGEINHERIT',
    payload: { point: 11, isCrossServer: true },
    reads: {
      'panel_left/attr1/lb_value': '+12%',
      'panel_right1/enemy/0/lv': '60级',
      'panel_right1/rt_1': '需要斗法台前5名，当前22',
    },
  },
  {
    name: 'own',
    player: { grown: true },
    open: openOwnSeat,
    reads: {
      'panel_left/btn_jjc_zhanbao': '',
      'panel_left/attr1/lb_value': '+4%',
      'panel_right2/scrollview/view/content/item/lb_3': '已攀登1阶',
    },
  },
] satisfies Sample[]
