import type { Sample } from '#src/dev/sample.ts'

const tip = (
  name: string,
  id: number,
  starLv: number,
  more = {},
  player: Sample['player'] = { grown: true },
): Sample => ({
  name,
  player,
  event: 'GUBAOTIP',
  payload: { id, lv: 0, starLv, isShowBth: true, isCompendium: false, ...more },
})

export default [
  tip('owned', 105, 4),
  tip('locked', 101, 1, {}, { checkpoint: 305, items: { 1000101: 1 } }),
  tip('timed', 303, 1),
  tip('compendium', 107, 8, { lv: 10, isCompendium: true }),
]
