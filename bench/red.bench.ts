/*
 * Measures how long the red badges take to refresh after a patch changes many items of a rich
 * player. Loading the module does the setup: it widens the tables, fills the player's maps, starts
 * RedMgr and binds a badge to each key. A run then sends two patches, while the UPDATERED listener
 * groups the refreshes into batches with their times. The setup order matters, since the items to
 * change are picked from the filled bag and tables.
 */
import { setTimeout as pause } from 'node:timers/promises'
import { Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedDotKeys } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { badgesOf } from '#managers/red/items.ts'
import type { Bench } from '#src/dev/contract.ts'
import { useSources } from '#src/sources.ts'
import { usePlayer } from '#test/player.ts'
import { GameTool } from '#utils/GameTool.ts'
import { packDb } from '../scripts/packDb.ts'

const HEROES = 200
const ITEMS = 3000
const CHANGED = 100
/** Kinds of which the bag makes something: with them its badge would show at once, and nothing be looked at. */
const OPENED = [7, 15, 17, 20]
const MAIN_HEROES = [2000, 2001, 2002]

useSources()
DBMgr.parse(packDb())
const { data } = DBMgr
// With no conditions left in this table, none of them can keep a function locked for the test
// player.
for (const row of Object.values(data.FunctionUnlockDB)) row.condition = []

const info = usePlayer({ heroMap: {}, mainHeroList: MAIN_HEROES, itemNumMap: {} })
const roles = Object.values(data.RoleDB).filter(({ objectType }) => objectType === 1)
// The ids start at 2000, so the first three heroes are those that MAIN_HEROES already names. Real
// roles are reused in turn as patterns, each copy under its own id.
for (let id = 2000; id < 2000 + HEROES; id++) {
  const role = { ...roles[id % roles.length]!, id }
  data.RoleDB[id] = role
  data.atlasDB[id] = { ...Object.values(data.atlasDB)[0]!, id, heroId: id }
  info.heroMap[id] = { roleId: id, heroId: id, lv: 1, realmLv: 0, starLv: role.InitialStar, spSkillId: 1 }
  info.weaponMap[id] = { heroId: id, lv: 0, realmLv: 0, starLv: 0 }
  // Type 1 gives item 11105 and type 8 gives 11805.
  const worn = [1, 2, 3, 4, 7, 8].map(type => ({ heroId: id, type, itemId: 11_005 + 100 * type }))
  info.heroEquipMap[id] = Object.fromEntries(worn.map(piece => [piece.type, piece]))
}
const kinds = Object.values(data.itemsDB).filter(({ type }) => !OPENED.includes(type))
// Ids from 1000000 to 1002999, one of each in the bag, copied in turn from the kinds that remain.
for (let id = 1e6; id < 1e6 + ITEMS; id++) {
  data.itemsDB[id] = { ...kinds[id % kinds.length]!, id }
  info.itemNumMap[id] = 1
}

RedMgr.init()
/** Items on which badges hang. */
const changed = Object.keys(info.itemNumMap)
  .filter(id => badgesOf(data.itemsDB[id]!).length)
  .slice(0, CHANGED)
// As if every window were open.
for (const key of Object.values(RedDotKeys)) {
  const badge = new Node('red')
  badge.use(Sprite)
  RedMgr.bindRed(key, badge, 'bench')
}

/** Time of each batch of badges, and how many it refreshed. */
let batches: { time: number; badges: number }[] = []
let began = 0
let badges = 0
MsgMgr.on('UPDATERED', () => {
  // Only the first refresh of a batch starts the clock and books its end; the others just count.
  // Three events in one go make one batch with badges = 3.
  if (badges++) return
  began = performance.now()
  // Runs once the current work and its promises are done, so refreshes made in one go fall into
  // the same batch.
  setImmediate(() => {
    batches.push({ time: performance.now() - began, badges })
    badges = 0
  })
})

/** One patch, with all that it sets off. */
async function patch(what: string) {
  batches = []
  const itemNumMap = Object.fromEntries(changed.map(id => [id, { '@incr': 1 }]))
  GameTool.optData({ 10001: { loginAdditionInfo: { itemNumMap } } })
  // Batches start some time after the patch; only those finished within this wait are counted.
  await pause(700)
  // Fails loudly, as a sum over no batches would look like a very fast result.
  if (!batches.length) throw new Error('No badge hangs on what has changed')
  return [
    { what, value: batches.reduce((sum, { time }) => sum + time, 0), unit: 'ms' },
    { what, value: batches.length, unit: 'batches' },
    { what, value: batches.reduce((sum, batch) => sum + batch.badges, 0), unit: 'badges' },
  ]
}

export default {
  name: `${CHANGED} of ${ITEMS} items change, ${HEROES} heroes`,
  // One after the other, because both patches write to the same batches. The second finds the
  // counts already raised by the first.
  run: async () => [...(await patch('a patch')), ...(await patch('the same again'))],
} satisfies Bench
