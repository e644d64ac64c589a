/*
 * Checks the hero event for a new player: targets for draws and stars, with progress at zero. The
 * list is named `scrollview` here, all in lower case, and the paths must match.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true } },
  {
    name: 'new',
    player: { checkpoint: 210, level: 12 },
    reads: {
      'scrollview/view/content/"求仙5次"/lb_3': '求仙5次',
      'scrollview/view/content/"求仙5次"/lb_2': '0/5',
      'scrollview/view/content/0/icon/0/num': '30',
      'scrollview/view/content/"求仙100次"/lb_2': '0/100',
      'scrollview/view/content/"求仙100次"/icon/1/num': '100',
      'scrollview/view/content/"英雄升星3次"/lb_3': '英雄升星3次',
      'scrollview/view/content/"英雄升星3次"/lb_2': '0/3',
    },
  },
] satisfies Sample[]
