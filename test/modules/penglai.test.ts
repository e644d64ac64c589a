/*
 * Plays runs on the map of Penglaixianjing through the real screen, checks the map tables for dead
 * ends, and puts refused requests to the server directly. The run lives in the server's notes and
 * is read from there on each use; the screen gets the taps. Screen tests begin with `enter`, and
 * `standBeside` then moves the piece next to the kind of node a test needs, so that it doesn't
 * have to be played up to. `answer` carries out one node completely, including a fight or a shop.
 */
import { describe, expect, test, vi } from 'vitest'
import { Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { EventKind } from '#modules/penglai/EventKind.ts'
import type { NodeEvent } from '#modules/penglai/messages.ts'
import { Penglaixianjing } from '#modules/penglai/Penglaixianjing.ts'
import { columnOf, eventOf, isAdjacent, isRunFinished, mapOf, nodeOf } from '#modules/penglai/rules.ts'
import type { PenglaiRun } from '#server/towers/penglaiRun.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { newRole, type Role } from '#test/server/play.ts'
import type { MessageId } from '#types'
import { int } from '#utils/num.ts'
import { closePopup, confirmLineUp, hurtBoss, leaveResult, quitFight, untilFighting } from './bosses/fights.ts'
import { editor } from './embattle/editor.ts'

const { PENGLAIXIANJING: SCREEN } = UIEnums
const NEWCOMER = { checkpoint: 402, level: 25, heroLevel: 25 }

/**
 * Read through the player each time, because the day's change begins a new run.
 */
const run = () => game.player.notes.penglai
const here = () => nodeOf(run().expedition)
/**
 * An entry without an event counts as kind 0.
 */
const kindOf = (entry: NodeEvent) => eventOf(entry)?.type ?? 0
/**
 * The nodes a player could go to next: not yet dealt with and adjacent to where the piece stands.
 */
const within = (): NodeEvent[] =>
  Object.values(run().nodes).filter(entry => entry.state === 0 && isAdjacent(here(), entry.id))

/** Its tile's sign is tapped where it stands. */
async function visit(entry: NodeEvent): Promise<void> {
  // Calls the screen's handler with the node's id, so the tile needn't be scrolled into view to be
  // tapped.
  client.window(SCREEN).need('', Penglaixianjing).mapNodeHandler(entry.id)
  await game.settle()
  await game.pass(1)
}

const panels: Readonly<Record<number, string>> = {
  [EventKind.CHEST]: 'baoxiang',
  [EventKind.HIRE]: 'guyongdian',
  [EventKind.STRENGTHEN]: 'qianghuadaoju',
  [EventKind.SHOP]: 'shop',
}

/** Does what a player does at a node of any kind. */
async function answer(entry: NodeEvent): Promise<void> {
  const kind = kindOf(entry)
  // Kinds without an entry in `panels` are answered in the `fuhuo` panel. The path goes unused for
  // fights, which have a panel of their own below.
  const panel = `${SCREEN}:${panels[kind] ?? 'fuhuo'}`
  await visit(entry)
  if (kind === EventKind.FIGHT) {
    const sweep = `${SCREEN}:lanluyaosou/info/btnCrush`
    // Where sweeping is allowed the fight is skipped. Otherwise it is fought with the line-up as
    // proposed and decided as a win.
    if (client.node(sweep).active) {
      await game.tap(sweep)
      await closePopup()
    } else {
      await game.tap(`${SCREEN}:lanluyaosou/info/btnChallange`)
      await confirmLineUp()
      await fight.decide('win')
      await leaveResult()
    }
  } else {
    // These two panels offer a choice, and the second one is picked before the yellow button
    // confirms it.
    if (kind === EventKind.HIRE) await game.tap(`${panel}/info/hero/hero2`)
    if (kind === EventKind.STRENGTHEN) await game.tap(`${panel}/info/t2`)
    await game.tap(`${panel}/info/pulic_btn_yellow`)
    if (kind === EventKind.CHEST) await closePopup()
  }
  // Leaves the piece time to walk to the node. The shop only opens once it has arrived.
  await game.pass(4)
  if (kind === EventKind.SHOP) await buyAndLeave()
}

async function buyStamina(): Promise<void> {
  await game.tap(`${SCREEN}:huobi/item2/btn_common_huobijia`)
  await game.pass(1)
  await game.tap(`${SCREEN}:buyTip/ok`)
}

/** The shop has opened by itself on arrival. */
async function buyAndLeave(): Promise<void> {
  const button = `${SCREEN}:shop/info/item1/pulic_btn_yellow`
  // The button's picture tells its state: yellow while the goods can be bought, grey once they are
  // sold.
  const look = () => client.node(button).need('', Sprite).src
  expect(look()).toBe('ui/public#btn_common_yellow')
  await game.tap(button)
  await closePopup()
  expect(look()).toBe('ui/public#btn_common_hui')
  await game.tap(`${SCREEN}:shop/info/pulic_btn_yellow`)
  await game.pass(1)
  // Leaving the shop asks back first, and the screen waits for this answer.
  await game.tap(`${SCREEN}:shop/tip/ok`)
}

describe('the screen', () => {
  test('a run leads through every kind of event to the summit', async () => {
    await game.login({ ...NEWCOMER, grown: true }, { main: true })
    await game.open(SCREEN)
    await game.pass(3)
    const met = new Set<number>()
    while (!isRunFinished(run().expedition)) {
      // Without stamina no further node can be answered, so it is bought before the next step.
      if (run().expedition.stamina === 0) await buyStamina()
      // A barrier can't be answered at all, so it is never chosen as a way.
      const ways = within().filter(entry => kindOf(entry) !== EventKind.BARRIER)
      // Prefers a kind that hasn't been met, then anything but a fight, to keep the run short. The
      // last fallback relies on there being at least one open way, which the test of the map
      // tables below makes sure of.
      const next =
        ways.find(entry => !met.has(kindOf(entry))) ?? ways.find(entry => kindOf(entry) !== EventKind.FIGHT) ?? ways[0]!
      met.add(kindOf(next))
      await answer(next)
    }
    const { BARRIER, ...answerable } = EventKind
    // All kinds but the barrier were met. The default sort compares numbers as strings, which does
    // no harm here because both sides are sorted alike.
    expect([...met].sort()).toEqual(Object.values(answerable).sort())
    expect(client.sees('记得领取探索奖励呦！')).toBe(true)
    for (const box of [1, 2, 3]) {
      await game.tap(`${SCREEN}:jindutiao/HuoYueBaoXiang${box}`)
      await closePopup()
    }
    expect(run()).toMatchObject({ completeNum: 4, expedition: { rewardIdList: '1,2,3' } })
    game.expectInSync()
  })

  test('a hired hero fights under his own id, and all keep their wounds through defeat, retry and revival', async () => {
    await enter()
    await answer(await standBeside(EventKind.HIRE))
    const [hired] = Object.values(run().mercenaryMap)
    // Health is kept in parts of 10,000, so 2500 has to show up as 25 percent in the fight.
    const guards = await standBeside(EventKind.FIGHT, penglai => {
      for (const hero of Object.values(penglai.mercenaryMap)) hero.currHp = 2500
    })
    await visit(guards)
    await game.tap(`${SCREEN}:lanluyaosou/info/btnChallange`)
    await game.pass(1)
    // The second hero of the line-up is taken out to make room for the hired one.
    const [, left] = game.player.info.teamMap[TeamEnums.PL_PVE]!.teamHeroIdList.split(',')
    await editor.tapCard(int(left))
    await editor.tapCard(hired!.id!)
    await editor.fight()
    await untilFighting()
    const fighter = fight.heroes.find(({ name }) => name === `player${hired!.id}`)!
    expect(Math.round((100 * fighter.vo.curHp) / fighter.vo.hp)).toBe(25)
    const [guard] = fight.enemies
    // The guard is left with 90,000 of a billion, less than one part in 10,000. Cut down to whole
    // parts that would be 0, the mark of the dead, so the record has to say 1.
    vi.spyOn(guard!.vo, 'hp', 'get').mockReturnValue(1e9)
    guard!.vo.curHp = 9e4
    await fight.decide('lose')
    // whoever has a trace of health left is still there
    expect(Object.values(run().wounds[guards.id]!)).toContain(1)
    expect(run().mercenaryMap[hired!.id!]?.currHp).toBe(0)
    await leaveResult()
    await game.pass(3)
    await game.tap(`${SCREEN}:btns/btn_plxj_hero`)
    await game.pass(1)
    await game.tap(`${SCREEN}:hero/pulic_btn_yellow`)
    await game.pass(1)
    await game.tap(`${SCREEN}:hero/fuhuo/pulic_btn_yellow`)
    expect(run().mercenaryMap[hired!.id!]?.currHp).toBe(10_000)
    // Hiring and the lost fight have together used one of the 20 stamina. The piece hasn't moved
    // onto the guards' node, as that takes a victory.
    expect([run().expedition.stamina, nodeOf(run().expedition) === guards.id]).toEqual([19, false])
    game.expectInSync()
  })

  test('a lost fight is tried again against guards who keep their wounds', async () => {
    await enter()
    const guards = await standBeside(EventKind.FIGHT)
    await visit(guards)
    await game.tap(`${SCREEN}:lanluyaosou/info/btnChallange`)
    await confirmLineUp()
    await hurtBoss(fight.enemies[0]!.vo.hp / 2)
    await fight.decide('lose')
    // Heals the player's heroes on the server, so that they can be lined up again after the
    // defeat.
    await game.edit(({ info }) => {
      for (const hero of Object.values(info.heroMap)) hero.expeditionHp = 10_000
    })
    await fight.untilResult()
    await game.pass(3)
    await game.tap(`${UIEnums.NEWRESULT}:right/tiaozhan/fail/btn2`)
    await confirmLineUp()
    const left = fight.enemies.map(({ vo }) => vo.curHp / vo.hp)
    // One guard lost half his health before the defeat. Had the guards been renewed, the lowest
    // share would be 1; the small margin is for rounding.
    expect(Math.min(...left)).toBeLessThan(0.51)
  })

  test("an open map begins the next day's run by itself", async () => {
    await enter()
    // One step is taken first, so that the old run differs from a fresh one in its stamina as well
    // as its map.
    await answer(within()[0]!)
    const before = mapOf(run().expedition)
    await game.skipTo(game.now + DAY_MS)
    await game.pass(6)
    expect([mapOf(run().expedition) === before, run().expedition.stamina]).toEqual([false, 20])
    expect(client.read(`${SCREEN}:huobi/item2/num`)).toBe('20')
    game.expectInSync()
  })

  test.each([
    [EventKind.FIGHT, 'lanluyaosou'],
    [EventKind.SHOP, 'shop'],
  ])("what tells of an event of kind %i closes when the next day's run begins", async (kind, panel) => {
    await enter()
    await visit(await standBeside(kind))
    // For a fight the line-up editor is opened on top, so both it and the panel beneath have to
    // close.
    if (kind === EventKind.FIGHT) await game.tap(`${SCREEN}:${panel}/info/btnChallange`)
    await game.pass(1)
    const open = () => [client.node(`${SCREEN}:${panel}`).active, editor.isOpen]
    expect(open()).toEqual([true, kind === EventKind.FIGHT])
    await game.skipTo(game.now + DAY_MS)
    await game.pass(6)
    expect(open()).toEqual([false, false])
  })

  test("the player's own lists stay open over the end of the day, and tell of the new run", async () => {
    await enter()
    await standBeside(EventKind.CHEST, ({ expedition }) => {
      // One purchase of stamina made leaves one, and two strengthenings make two cells. The new
      // run has to bring the purchases back to two and empty the list.
      Object.assign(expedition, { buyStamina: 1, strengthenIdList: '1,4' })
    })
    await game.tap(`${SCREEN}:huobi/item2/btn_common_huobijia`)
    client.window(SCREEN).need('', Penglaixianjing).qianghuaHandler()
    const shown = () => [client.read(`${SCREEN}:buyTip/lab_1`), client.cells(`${SCREEN}:daoju/scrollView`).length]
    expect(shown()).toEqual(['剩余次数：1', 2])
    await game.skipTo(game.now + DAY_MS)
    await game.pass(6)
    expect([shown()[0], client.node(`${SCREEN}:daoju/dk_common_juese`).activeInTree]).toEqual(['剩余次数：2', true])
  })

  test('a fight that is quit costs nothing, and one over the end of the day leads out of it', async () => {
    await enter()
    const guards = await standBeside(EventKind.FIGHT)
    const challenge = async () => {
      await visit(guards)
      await game.tap(`${SCREEN}:lanluyaosou/info/btnChallange`)
      await confirmLineUp()
    }
    await challenge()
    await quitFight()
    await game.pass(3)
    // Stamina is taken for a result, not for setting out, so after quitting it is still the full
    // 20.
    expect(run().expedition.stamina).toBe(20)
    await challenge()
    // The day turns while the fight is still running, so its victory belongs to a run that no
    // longer exists and can't be reported.
    await game.skipTo(game.now + DAY_MS)
    await fight.decide('win')
    expect([SceneModel.running, client.texts()]).toEqual([
      false,
      expect.arrayContaining(['挑战条件已变化，请重新进入']),
    ])
    await game.open(SCREEN)
    await game.pass(3)
    // The map can differ with the new run, so only the last four digits of the node's id are
    // compared.
    expect([run().expedition.stamina, nodeOf(run().expedition) % 10_000]).toEqual([20, 101])
  })
})

test('from every place of every map there is a way on that nothing bars', () => {
  // A node draws its event from several, so it counts as barred if even one of them could be a
  // barrier.
  const isBarred = (id: number) =>
    DBMgr.data.ExpeditionNodeDB[id]!.eventId.some(
      event => kindOf({ id, eventId: event, state: 0 }) === EventKind.BARRIER,
    )
  // The last node of each map is the summit, from which no way on is needed.
  const ends = Object.values(DBMgr.expeditionNodeMap).map(nodes => nodes.at(-1)!.id)
  // Only neighbours in a higher column count. Steps sideways or back could lead round in a circle.
  const isStuck = ({ id, adjacentId }: Row<'ExpeditionNodeDB'>) =>
    !adjacentId.some(to => columnOf(to) > columnOf(id) && !isBarred(to))
  expect(Object.values(DBMgr.data.ExpeditionNodeDB).filter(node => !ends.includes(node.id) && isStuck(node))).toEqual(
    [],
  )
})

describe('the server', () => {
  // Needs a run that has begun, since the nodes are part of it.
  const first = (role: Role, kind: number) =>
    Object.values(role.record.notes.penglai.nodes).find(entry => kindOf(entry) === kind)!.id

  test.each([
    ['a node out of reach', 12007, role => ({ nodeId: first(role, EventKind.GATE) }), '离得太远了'],
    ['guards as a gift', 12007, role => ({ nodeId: first(role, EventKind.FIGHT) }), '此路不通'],
    ['a sweep before three finished runs', 12010, role => ({ nodeId: first(role, EventKind.FIGHT) }), '还不能碾压'],
    ['a box that is not reached', 12002, () => ({ id: 1 }), '还不能领取'],
    ['goods without a shop', 12005, () => ({ id: 1 }), '这里没有这件商品'],
    ['a revival of the living', 12008, () => ({}), '没有需要复活的英雄'],
    ['a result without a fight', 12006, () => ({ fightRes: true }), '战斗已结束'],
  ] as [string, MessageId, (role: Role) => object, string][])('refuses %s', (_, id, ask, reason) => {
    const role = newRole(NEWCOMER)
    // Begins the run. The requests are built afterwards from functions, because the ids of the
    // nodes are only known by then.
    role.ask(12001)
    expect(() => role.ask(id, ask(role))).toThrow(reason)
  })
})

async function enter(): Promise<void> {
  await game.login({ ...NEWCOMER, heroes: [1004, 1005] }, { main: true })
  await game.open(SCREEN)
  await game.pass(3)
}

/** Puts the piece beside the first node of a kind. */
async function standBeside(kind: number, change: (penglai: PenglaiRun) => void = () => {}): Promise<NodeEvent> {
  const entry = Object.values(run().nodes).find(one => one.state === 0 && kindOf(one) === kind)!
  // Any node that names the entry as its neighbour will do, whether or not the piece could have
  // got there.
  const from = Object.values(DBMgr.data.ExpeditionNodeDB).find(({ adjacentId }) => adjacentId.includes(entry.id))!
  await game.edit(({ notes }) => {
    notes.penglai.expedition.nodeId = from.id
    // Runs within the same edit, after the piece has been moved, so a test can adjust the run
    // before the screen hears of it.
    change(notes.penglai)
  })
  // The edit changed only the server's notes. The screen has to ask for the run again, or it would
  // go on showing the piece in its old place.
  client.window(SCREEN).need('', Penglaixianjing).rqtHandler()
  await game.settle()
  await game.pass(3)
  return entry
}
