/*
 * Shows the artifact page without a player setup, with a new hero, with a grown one and with a
 * fully refined artifact.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { refineTo, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The new hero has five stars, yet the artifact's own stars count: skills unlock at 1, 3 and 5,
 * recast lines at 2 and 4.
 */
export default [
  { name: 'empty' },
  {
    name: 'new',
    player: { team: [1001, 1002, 1003], stars: { 1001: 5 } },
    reads: {
      'rightpanel/infos/skills/view/content/skill1/lock/lb': '1星解锁',
      'rightpanel/infos/skills/view/content/skill2/lock/lb': '3星解锁',
      'rightpanel/infos/lock1/lb': '2星解锁重铸属性',
      'rightpanel/infos/lock2/lb': '4星解锁重铸属性',
      'rightpanel/infos/skills/view/content/skill3/lock/lb': '5星解锁',
    },
  },
  {
    name: 'grown',
    player: smith,
    reads: {
      'rightpanel/infos/lv': '8',
      'rightpanel/infos/atts/0/value': '154',
      'rightpanel/infos/atts/1/value': '1444',
    },
  },
  {
    name: 'full',
    player: smith,
    async after(_root, wait) {
      await refineTo(6, wait)
      // The page is already open here, so it has to be told of the change, and only after the
      // refining has finished.
      MsgMgr.emit('YIBAOUPDATE')
    },
    reads: { 'rightpanel/infos/atts/0/value': '212', 'rightpanel/infos/atts/1/value': '1972' },
  },
] satisfies Sample[]
