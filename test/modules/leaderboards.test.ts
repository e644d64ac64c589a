/*
 * Drives the rank window as a player would and compares what it shows with the server's answers.
 * Most cases log in, open a page through `openBoard`, switch tabs by tapping, and read the
 * player's own row with `own`. The others cover milestone rewards, claimed in the window or asked
 * for directly with `game.ask`, and the weekly mail, which is looked up in the player's notes
 * after a jump in time.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'

const { RANK, RANKREWARD, RANKTOPFIVE, GETITEMTIP } = UIEnums
const at = (path: string) => `${RANK}:${path}`
/**
 * Rank text first, value second. Cases that only care which board is drawn look at index 1.
 */
const own = () => [client.read(at('rank/myRank/hasRank/rankLbl')), client.read(at('rank/myRank/hasRank/value/num'))]
/**
 * The tower board shows storey 1012 as `岱舆-12层`, which the cases below use to tell that board from
 * the others.
 */
const player = { checkpoint: 310, heroLevel: 20, storey: 1012 }

async function openBoard(page: number): Promise<void> {
  UIMgr.jumpPage(RANK, page)
  await game.settle()
  await game.pass(1)
}

test('each board shows the player among the others, and a closed one stays shut', async () => {
  await game.login(player, { main: true })
  await openBoard(0)
  // The expected rank is asked from the server, so the case doesn't depend on how strong the other
  // entries are.
  const { userRank } = await game.ask(12801, { start: 0, end: 100 })
  expect(own()).toEqual([`${userRank}`, `${AttMgr.totalFight}`])
  await game.tap(at('tabs/tab2'))
  expect([own()[1], client.node(at('heads/node2')).active]).toEqual(['岱舆-12层', true])
  await game.tap(at('tabs/tab5'))
  expect([own()[1], client.sees('开启')]).toEqual(['岱舆-12层', true])
})

test('a reply that comes after another tab was chosen is not drawn', async () => {
  await game.login(player, { main: true })
  await openBoard(0)
  // Held before `tab1` is tapped, so the reply can't land until `tab2` has been chosen. If it were
  // drawn then, it would replace the tower value in the player's row.
  const release = game.server.hold(12803)
  client.tap(at('tabs/tab1'))
  await game.pass(0.5)
  client.tap(at('tabs/tab2'))
  await game.pass(0.5)
  release()
  await game.settle()
  expect(own()[1]).toBe('岱舆-12层')
})

test("the server's milestones pay everybody once, and name who was first", async () => {
  // Gold starts at zero, so the 20 held after the claim is exactly the reward.
  await game.login({ ...player, items: { [ItemEnums.GOLD]: 0 } }, { main: true })
  await openBoard(2)
  expect(client.node(at('btnReward/red')).active).toBe(true)
  await game.tap(at('btnReward'))
  // Sorted by height, highest first, so index 0 is the row at the top whatever the order of the
  // cells. It is a function because claiming changes the rows: the top one goes from storey 10 to
  // storey 20.
  const rows = () => client.cells(client.node(`${RANKREWARD}:scrollView`)).toSorted((one, other) => other.y - one.y)
  const [first] = rows()
  expect(client.read(first!.need('describe'))).toBe('任意道友通关归墟·岱舆第10层')
  await game.tap(first!.need('btnReward'))
  UIMgr.hide(GETITEMTIP)
  await game.pass(1)
  expect([heldOnClient(ItemEnums.GOLD), client.read(rows()[0]!.need('describe'))]).toEqual([
    20,
    '任意道友通关归墟·岱舆第20层',
  ])
  await game.tap(rows()[0]!.need('btnInfo'))
  expect(client.node(`${RANKTOPFIVE}:item4/hasBody`).active).toBe(true)
  await expect(game.ask(12804, { rankingId: 54_808 })).rejects.toThrow()
  game.expectInSync()
})

test('whoever is the first on the server to reach a milestone is named in it', async () => {
  await game.login({ ...player, storey: 5020 }, { main: true })
  const last = Object.values(DBMgr.data.RankingRewardDB).findLast(({ rankType }) => rankType === 3)!
  const { ranks, rankingFiveInfos } = await game.ask(12805, { rankType: 3 })
  expect(ranks?.find(({ rankingId }) => rankingId === last.id)?.state).toBe(1)
  // `toMatchObject` also compares the length of arrays, so the player must be the one and only
  // entry for this milestone.
  expect(rankingFiveInfos?.[last.id]).toMatchObject([{ uId: game.player.uId, updateTime: expect.any(Number) }])
})

test('the week ends with a mail for the rank in power, also after days away', async () => {
  await game.login({ checkpoint: 310, heroLevel: 60 })
  const mails = () =>
    Object.values(game.player.notes.mails ?? {}).filter(mail => JSON.stringify(mail).includes('战力周榜'))
  // Seventeen days span at least two ends of a week, yet a single mail is expected below.
  await game.skipTo(game.now + 17 * DAY_MS)
  await game.ask(12801, { start: 0, end: 1 })
  expect(mails().length).toBe(1)
})

test('the boards of arena and competition name their made-up players', async () => {
  await game.login({ grown: true }, { main: true })
  await openBoard(3)
  const names = () => [0, 1, 2].map(place => client.read(at(`rank/topThree/top${place}/hasBody/TouXian/userName`)))
  expect(names().every(Boolean)).toBe(true)
  await game.tap(at('tabs/tab5'))
  expect([names().every(Boolean), client.node(at('heads/node5')).active]).toEqual([true, true])
})
