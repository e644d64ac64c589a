/*
 * Samples of the hero level screen: a new hero, one at the cap of its stage, a grown team, a
 * follower and a hero at full level. The readings fix the numbers the player sees, so a change in
 * attribute or cost formulas shows up here.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Returns a function, so the hero is chosen when the sample opens and not while the list is being
 * built. The id has to be in `SceneModel` before the window is shown, because `show` is not given
 * it.
 */
const openFor = (hero: number) => () => {
  SceneModel.panelheroid = hero
  UIMgr.show(UIEnums.HERO)
}

/**
 * The breakthrough sample stands exactly at the limit, 10 of /10, where the costs change: 5 and
 * 2000 instead of the 22 and 100 of a level 1 hero.
 */
export default [
  {
    name: 'new',
    reads: {
      'lefthero/lb_fight': '2065',
      'rightpanel/infos/lv': '1',
      'rightpanel/infos/lv1': '/10',
      'rightpanel/infos/hp': '1456',
      'rightpanel/infos/atk': '146',
      'rightpanel/infos/df': '50',
      'rightpanel/infos/mf': '39',
      'rightpanel/infos/skills/skill2/lock/lv': '10级',
      'rightpanel/infos/consume/layoutNd/0/num1': '22',
      'rightpanel/infos/consume/layoutNd/1/num1': '100',
      'rightpanel/infos/consume/btnone/label': '可一键升至15级',
    },
  },
  {
    name: 'breakthrough',
    player: { heroLevel: 10, items: { 20500: 5 } },
    reads: {
      'lefthero/lb_fight': '3443',
      'rightpanel/infos/hp': '2635',
      'rightpanel/infos/atk': '264',
      'rightpanel/infos/df': '90',
      'rightpanel/infos/mf': '70',
      'rightpanel/infos/consume/layoutNd/0/num1': '5',
      'rightpanel/infos/consume/layoutNd/1/num1': '2000',
      'rightpanel/infos/lv': '10',
      'rightpanel/infos/lv1': '/10',
    },
  },
  {
    name: 'grown',
    player: { grown: true, team: [1001, 1002, 1003], stars: { 1001: 8 } },
    reads: {
      'rightpanel/infos/lv1': '/50',
      'rightpanel/infos/consume/layoutNd/0/num1': '4950',
      'rightpanel/infos/consume/layoutNd/1/num1': '4500',
    },
  },
  {
    name: 'follower',
    player: { heroes: [1002] },
    open: openFor(1002),
    reads: {
      'lefthero/lb_fight': '2397',
      'rightpanel/infos/hp': '2125',
      'rightpanel/infos/atk': '119',
      'rightpanel/infos/df': '75',
      'rightpanel/infos/mf': '69',
      'FuncBtns/btn_weapon/lb1': '5星',
    },
  },
  { name: 'full', player: { grown: true, heroLevel: 60 }, reads: { 'rightpanel/infos/consume': '' } },
] satisfies Sample[]
