/*
 * Samples of the GUBAOTIP popup in four states, each pairing an event payload and a player with
 * the texts expected on screen.
 */
import { reading, type Sample } from '#src/dev/sample.ts'

/**
 * `more` is spread last, so it overrides the defaults: the compendium sample turns `lv: 0` into 10
 * and `isCompendium` into true. `player` comes after it, which is why the locked sample passes an
 * empty object first.
 */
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
  reading(
    {
      'info/atts/0': '生命：230',
      'info/atts/1': '法术防御：16',
      'info/des/score': '858',
      'info/des/suipian': '碎片：200/25',
    },
    tip('owned', 105, 4),
  ),
  reading(
    { 'info/des/score': '270', 'info/des/suipian': '碎片：0/10' },
    tip('locked', 101, 1, {}, { checkpoint: 305, items: { 1000101: 1 } }),
  ),
  reading({ 'info/timer/content/lab_day': '3' }, tip('timed', 303, 1)),
  reading(
    { 'info/atts/0': '攻击：75', 'info/atts/1': '生命：558' },
    tip('compendium', 107, 8, { lv: 10, isCompendium: true }),
  ),
]
