/*
 * Plays the ladder arena from its entrance window onwards: challenges, sweeps, new rivals,
 * reports, and the rank as other windows show it. `enter` takes the way a player would, and
 * `challenge` carries one fight from the card through line-up and result back to the arena. The
 * ladder is shared world state in which an index plus one is a rank, so some tests change it
 * directly and then emit AWAKE to bring the client up to date.
 */
import { expect, test } from 'vitest'
import { Sprite, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Arena } from '#modules/arena/Arena.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { fight } from '#test/scene/fight.ts'
import { confirmLineUp, leaveResult, quitFight } from './bosses/fights.ts'

const {
  ARENA,
  ARENARANKCHANGE,
  ARENAHISTORY,
  EASYCRUSHING,
  COMPETITIONENTRANCE,
  PLAYERINFO,
  ITEMWAY,
  RANK,
  ARENARANKREWARD,
} = UIEnums
const TICKET = 13
const NEWCOMER: PlayerSetup = { checkpoint: 203, heroLevel: 20 }

const card = (place: number, path = '') => `${ARENA}:rivals/item${place}/body${path}`
const rankShown = () => client.read(`${ARENA}:own/rank`)

async function enter(setup = NEWCOMER): Promise<void> {
  await game.login(setup, { main: true })
  await game.open(COMPETITIONENTRANCE)
  await game.tap(`${COMPETITIONENTRANCE}:img_sjdj_rukou1`)
  await game.pass(1)
}

async function challenge(place: number, outcome: 'win' | 'lose'): Promise<void> {
  await game.tap(card(place, '/btnChallenge'))
  await confirmLineUp()
  await fight.decide(outcome)
  await leaveResult()
  await game.pass(1)
}

test('a victory takes the rank, tells so with the reward, and stands in the reports; a defeat and a quit change nothing', async () => {
  await enter()
  expect(rankShown()).toBe('第122名')
  await challenge(1, 'lose')
  expect([rankShown(), UIMgr.isShow(ARENARANKCHANGE)]).toEqual(['第122名', false])
  await game.tap(card(1, '/btnChallenge'))
  await confirmLineUp()
  await quitFight()
  await leaveResult()
  // Read just before the winning fight, because the player takes over exactly this rank and the
  // rival in place 1 may have changed since the window opened.
  const rank = Arena.data!.rivalMap[1]!.rank
  await challenge(1, 'win')
  expect([rankShown(), client.read(`${ARENARANKCHANGE}:rank2/tiao1/old`)]).toEqual([`第${rank}名`, '122'])
  expect(SceneModel.pvp).toBeUndefined()
  await game.tap(`${ARENARANKCHANGE}:blackBg`)
  await game.tap(`${ARENA}:btn_jjc_zhanbao`)
  await game.pass(1)
  const rows = client.cells(`${ARENAHISTORY}:scrollView`)
  // All three fights are reported, the one that was quit included, with the latest on top: a rise
  // from 122 to the rival's rank.
  expect([rows.length, client.read(rows[0]!.need('change/lb'))]).toEqual([3, `排名上升${122 - rank}名`])
  game.expectInSync()
})

test('weaker rivals are swept; without free challenges it takes tickets, which can be bought on the spot', async () => {
  await enter({ grown: true, items: { [TICKET]: 0 } })
  for (let sweep = 0; sweep < 5; sweep++) {
    await game.tap(card(5, '/btnSteamroll'))
    await game.pass(1)
    // the rewards lie over its middle
    sendTouch(client.node(`${EASYCRUSHING}:heidi`))
    await game.pass(1)
  }
  expect(client.read(`${ARENA}:own/free`)).toBe('今日免费挑战次数：0')
  await game.tap(card(5, '/btnSteamroll'))
  await game.pass(1)
  // The count is still five: without a ticket the tap opens the ways to get one and sends nothing.
  expect([UIMgr.isShow(ITEMWAY), game.server.asked(10911).length]).toEqual([true, 5])
  UIMgr.hide(ITEMWAY)
  await game.ask(11302, { id: 54001, num: 1 })
  await game.tap(card(5, '/btnSteamroll'))
  expect([game.server.asked(10911).length, heldOnClient(TICKET)]).toEqual([6, 0])
})

test('a refused sweep turns into a challenge, and the way back leads through the entrance', async () => {
  await enter({ grown: true })
  game.server.refuse(10911, Ret.OUT_OF_REACH)
  await game.tap(card(5, '/btnSteamroll'))
  expect(client.node(card(5, '/btnChallenge')).active).toBe(true)
  await game.tap(`${ARENA}:title/btn_common_back`)
  await game.pass(1)
  expect([UIMgr.isShow(ARENA), UIMgr.isShow(COMPETITIONENTRANCE)]).toEqual([false, true])
})

test('nobody is swept while other rivals are on their way', async () => {
  await enter({ grown: true })
  // Holds back the answer with the new rivals until `arrive` is called. The sweep tapped in
  // between is dropped and not saved for later, so there is still no request after their arrival.
  const arrive = game.server.hold(10901)
  await game.tap(`${ARENA}:own/btnRefresh`)
  await game.tap(card(5, '/btnSteamroll'))
  arrive()
  await game.settle()
  expect(game.server.asked(10911)).toEqual([])
  await game.tap(card(5, '/btnSteamroll'))
  expect(game.server.asked(10911)).toHaveLength(1)
})

test("other windows that ask for the arena's state redraw its rivals, so that a tap meets whom it shows", async () => {
  await enter()
  await game.tap(`${ARENA}:btn_jjc_jiangli`)
  await game.pass(1)
  UIMgr.hide(UIEnums.ARENARANKREWARD)
  const shown = Arena.data!.rivalMap[1]!
  expect(client.read(card(1, '/rank'))).toBe(`第${shown.rank}名`)
  // Opening the rewards has made the server answer anew, and a challenge refers to the rivals of
  // its latest answer. A card that still showed the earlier ones would lead to somebody else.
  expect(game.player.replies[10901].rivalMap[1]!.rivalId).toBe(shown.rivalId)
})

test('a waking tab shows the rank that was lost meanwhile, and draws no other rivals in any window', async () => {
  await enter({ grown: true })
  await game.open(UIEnums.COMPETITION)
  await game.open(RANK)
  await game.tap(`${RANK}:tabs/tab3`)
  await game.open(ARENARANKREWARD)
  // Counts the requests that draw rivals. The cast is needed because the array's elements are
  // typed as plain numbers, not as the two ids.
  const draws = () => [10901, 13670].map(id => game.server.asked(id as 10901 | 13670).length)
  const before = draws()
  const { ladder } = game.player.world.arena
  const rank = ladder.indexOf(game.player.uId) + 1
  await game.edit(player => {
    // Inserting an entry at the player's own index moves him, and everyone below him, down by one.
    player.editWorld('arena').ladder.splice(rank - 1, 0, -1)
  })
  MsgMgr.emit('AWAKE')
  await game.pass(1)
  expect(draws()).toEqual(before)
  const own = [`${ARENA}:own/rank`, `${COMPETITIONENTRANCE}:img_sjdj_rukou1/info1/rank`, `${ARENARANKREWARD}:my/rank`]
  expect(own.map(path => client.read(path))).toEqual([`第${rank + 1}名`, `${rank + 1}`, `${rank + 1}`])
  expect(client.read(`${RANK}:rank/myRank/hasRank/value/num`)).toBe(`${Arena.data!.defFightValue}`)
})

test.each(['that rival', 'somebody else'])(
  'a rival who ranks above the player since %s has beaten him is fought and not swept',
  async winner => {
    await enter({ grown: true })
    const { currRank, rivalMap } = Arena.data!
    const rival = Object.values(rivalMap).find(({ rank }) => rank > currRank)!
    const isRival = winner === 'that rival'
    expect(client.node(card(rival.location, '/btnSteamroll')).active).toBe(true)
    await game.edit(player => {
      const { ladder } = player.editWorld('arena')
      // Indexes are ranks less one. Either the rival and the player swap places, or the player
      // swaps with the entry eight ranks below: from 50 he falls to 58, and a rival at 55 is then
      // above him without having moved.
      const [own, other] = [currRank - 1, isRival ? rival.rank - 1 : currRank + 7]
      ;[ladder[own], ladder[other]] = [ladder[other]!, ladder[own]!]
    })
    MsgMgr.emit('AWAKE')
    await game.pass(1)
    expect(client.node(card(rival.location, '/btnChallenge')).active).toBe(true)
    expect(client.read(card(rival.location, '/rank'))).toBe(`第${isRival ? currRank : rival.rank}名`)
  },
)

test("another player's card shows his defence, which is fought as he has left it, and he is told", async () => {
  await game.login({ grown: true }, { main: true })
  await game.ask(10901)
  await game.switchTo('other', { grown: true })
  await game.open(ARENA)
  await game.edit(({ replies, world, uId }) => {
    // Finds the first positive id on the ladder that is not the current player's own, and the card
    // in place 1 is then made to stand for that player.
    const rival = world.arena.ladder.find(id => id > 0 && id !== uId) ?? 0
    Object.assign(replies[10901].rivalMap[1]!, { rivalId: rival, uId: rival, rivalName: '故人' })
  })
  await game.tap(card(1, '/PlayerAvatar'))
  await game.pass(1)
  expect(client.window(PLAYERINFO).need('heroes').children).toHaveLength(3)
  UIMgr.hide(PLAYERINFO)
  await challenge(1, 'win')
  await game.switchTo('tester')
  await game.open(ARENAHISTORY)
  const [report] = client.cells(`${ARENAHISTORY}:scrollView`)
  // The report is the defender's view of the fight, so the other player's victory appears as his
  // defeat.
  expect(report!.need('outcome', Sprite).src).toBe('ui/Arena#wz_jjc_sb')
})

test.each([
  ['open', () => {}],
  ['below the card of a rival', () => game.tap(card(1, '/PlayerAvatar'))],
])('a new day brings the free challenges back while the window is %s', async (_, cover) => {
  await enter()
  await challenge(5, 'lose')
  expect(client.read(`${ARENA}:own/free`)).toBe('今日免费挑战次数：4')
  await cover()
  // The window is neither reopened nor uncovered after this, so the count has to go from 4 back to
  // 5 by itself.
  await game.skipTo(game.now + DAY_MS)
  await game.pass(2)
  expect(client.read(`${ARENA}:own/free`)).toBe('今日免费挑战次数：5')
})
