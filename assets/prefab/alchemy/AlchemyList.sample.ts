/*
 * Opens the recipe window for a level 30 player without reading anything, then checks it for a
 * grown one, where herbs read as held over needed, such as 200 /2.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'nothing known', player: { level: 30 } },
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'infos/btnAlchemy': '',
      'infos/btnGray': '',
      'infos/count': '200',
      'infos/desc': '服下后生命提高240点。',
      'infos/materialNode/0/count': '200 /2',
      'infos/materialNode/2/count': '200 /1',
      'infos/elementNode/0': '20',
      'infos/elementNode/1': '4',
      'infos/elementNode/2': '16',
    },
  },
] satisfies Sample[]
