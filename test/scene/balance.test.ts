import { expect, test } from 'vitest'
import { monsters } from '#assets/data/mainLine/index.ts'
import { BELONGINGS, checkpointRows, heroLevels } from '#assets/data/mainLine/rows.ts'
import { sendTouch, stage } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { EQUIPMENT_SLOTS } from '#model/equipSlots.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { equipRowOf, scoreOf } from '#modules/hero/equipment.ts'
import { orderCap, starCap } from '#modules/hero/levelRules.ts'
import { seeded } from '#server/chance.ts'
import { passCheckpoint } from '#server/features/mainLine.ts'
import { isUnlocked, type Player, powerOf, slotOf } from '#server/kit.ts'
import { game } from '#test/game.ts'
import { newRole, type Role } from '#test/server/play.ts'
import { int } from '#utils/num.ts'
import { fight } from './fight.ts'

// The main line is measured by the least that a player can have: his first three heroes, in the gear of its chests.

const TEAM = [1004, 1003, 1007]
const FRAGMENT_CHEST = 7030
const checkpoints = Object.values(checkpointRows)
const levelFor = (id: number) => heroLevels[id] ?? 0
const bosses = monsters.filter(({ rank }) => rank === 'boss').map(({ id }) => id)
const hasBoss = (id: number) => bosses.includes(checkpointRows[id]?.MonsterinFormation[0]?.[0] ?? 0)

/** Dresses the team in the best that the checkpoints before this one give. */
function dress(player: Player, id: number): void {
  const prizes = checkpoints.flatMap(one => (one.id < id ? [...one.firstReward, ...one.boxReward] : []))
  const pieces = prizes.map(([item]) => int(item)).sort((one, other) => scoreOf(other) - scoreOf(one))
  for (const { type, feature } of EQUIPMENT_SLOTS) {
    const best = pieces.find(item => equipRowOf(item)?.type === type)
    for (const hero of TEAM) {
      if (best && isUnlocked(player, feature, player.info.heroMap[hero])) slotOf(player.info, hero, type).itemId = best
    }
  }
}

/** Plays a checkpoint with the team at a level; on auto, or with a tap on any card once a second. */
async function play(id: number, heroLevel: number, how: 'auto' | 'tapping' = 'auto', seed = 1) {
  const star = 2 + Math.max(0, Math.ceil(heroLevel / 10) - 3)
  const stars = Object.fromEntries(TEAM.map(hero => [hero, star]))
  const setup = { level: 40, checkpoint: checkpointRows[id]?.preposition, heroLevel, stars }
  await game.login(setup, { main: true, edit: player => dress(player, id) })
  Math.random = seeded(seed)
  await fight.start({ heroes: TEAM, auto: how === 'auto' })
  let frames = 0
  await fight.until(() => {
    const cards = ++frames % stage.rate === 0 && how === 'tapping' ? fight.game._skillcell._icons : []
    const card = cards[Math.floor(Math.random() * cards.length)]
    if (card) sendTouch(card.touchNode)
    return SceneModel.readyResult
  })
  await fight.untilResult()
  return { won: game.player.info.mainLineInfoResult.maxCheckpointId === id, seconds: frames / stage.rate }
}

test.each([
  [101, 'tapping'],
  [105, 'tapping'],
  [109, 'auto'],
  [110, 'tapping'],
  [110, 'auto'],
] as const)('heroes who were never raised win %i by %s', async (id, how) => {
  expect(await play(id, 1, how)).toMatchObject({ won: true })
})

const hardest = checkpoints.map(({ id }) => id).filter(id => id > 200 && (hasBoss(id) || id % 100 === 9))

test.each(hardest)('heroes of the level that %i asks for win it in 20 to 60 seconds', async id => {
  // The cards may come badly once; a test must not hang on the luck of one deal.
  const first = await play(id, levelFor(id))
  const { won, seconds } = first.won && first.seconds < 60 ? first : await play(id, levelFor(id), 'auto', 2)
  expect(won).toBe(true)
  expect(seconds).toBeGreaterThan(20)
  expect(seconds).toBeLessThan(60)
})

test.each([
  [210, 10],
  [304, 10],
  [310, 10],
  [407, 10],
  [410, 10],
  [510, 10],
  [610, 12],
])('%i is lost by heroes who are %i levels short', async (id, missing) => {
  expect(await play(id, levelFor(id) - missing)).toMatchObject({ won: false })
})

/** Raises the team level by level, with a breakthrough or a star where one is due. The server refuses what can't be paid. */
function raise(role: Role, level: number): void {
  const choices = DBMgr.data.itemsDB[FRAGMENT_CHEST]?.param2 ?? []
  for (let lv = role.info.heroMap[TEAM[0]!]!.lv; lv < level; lv++) {
    for (const heroId of TEAM) {
      const hero = role.info.heroMap[heroId]!
      if (lv === starCap(hero)) {
        const position = choices.findIndex(([item]) => item === DBMgr.data.RoleDB[heroId]?.debrisItemsID) + 1
        const chests = DBMgr.heroStarUp(heroId, hero.starLv)!.requirDebris / Number(choices[0]?.[1])
        role.ask(10307, { itemId: FRAGMENT_CHEST, positionMap: { [position]: chests } })
        role.ask(10202, { heroId })
      }
      if (lv === orderCap(hero)) role.ask(10211, { heroId })
      role.ask(10210, { heroId })
    }
  }
}

test('victories and chests alone pay for the level and the power that each checkpoint asks for', () => {
  const role = newRole({ items: { 3: 0, 40001: 0, 20500: 0 } })
  for (const { id, name, chapterId, BattlePower, boxReward } of checkpoints) {
    raise(role, levelFor(id))
    expect((powerOf(role.record, TEAM) * BELONGINGS[chapterId - 1]!) / BattlePower, name).toBeCloseTo(1, 1)
    // The way into the fight checks the player's level.
    role.ask(10102)
    role.change(passCheckpoint)
    if (boxReward.length) role.ask(10110)
  }
  const highestWanted = Math.max(...Object.values(DBMgr.data.ShopDB).map(goods => goods.limitLevel))
  expect(role.info.baseInfo.userLv).toBeGreaterThanOrEqual(highestWanted)
})
