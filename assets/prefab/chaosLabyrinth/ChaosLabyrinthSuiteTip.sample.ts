/*
 * Opens the suite tip for four ids at -456, the x of the first entrance card.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'edge',
    event: 'CHAOSLABYRINTHSUITETIP',
    payload: { targetPosX: -456, ids: [1, 2, 3, 4] },
    reads: { 'tips/0/nameLbl': '厚土【4】', 'tips/0/descLbl': '生命提高2%。', 'tips/1/nameLbl': '焚天【2】' },
  },
] satisfies Sample[]
