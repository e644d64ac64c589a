/*
 * Shows the star tab for a new hero, a grown one and one at 12 stars. Growth rises by 8 points in
 * the steps shown: 100% to 108% and 124% to 132%.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * The need text brings its own slash, because it stands right behind have: '0' and '/20 ' read
 * together as 0/20.
 */
export default [
  {
    name: 'new',
    reads: {
      'rightpanel/infos/att2': '100%',
      'rightpanel/infos/natt2': '108%',
      'rightpanel/infos/items/price/item1/have': '0',
      'rightpanel/infos/items/price/item1/need': '/20 ',
      'rightpanel/infos/skills/skill1/desc/view/content/text': '一消：抡杖砸下，对命中的敌人造成攻击力130%的物理伤害。',
    },
  },
  {
    name: 'grown',
    player: { grown: true, team: [1001, 1002, 1003] },
    reads: {
      'rightpanel/infos/att2': '124%',
      'rightpanel/infos/natt2': '132%',
      'rightpanel/infos/att3': '124%',
      'rightpanel/infos/skills/skill1/lv': '等级2',
      'rightpanel/infos/items/price/item1/need': '/120 ',
      'rightpanel/infos/items/price/item2/need': '10',
    },
  },
  {
    name: 'full',
    player: { team: [1001, 1002, 1003], stars: { 1001: 12 } },
    reads: {
      'rightpanel/infos/att2': '172%',
      'rightpanel/infos/skills/skill1/lv': '等级3',
      'rightpanel/infos/items': '',
      'rightpanel/infos/natt2': '',
    },
  },
] satisfies Sample[]
