/*
 * Checks the secret area: its windows in a running game, the rules for cards, rewards, affixes and
 * opening days, and the server's conditions for stars and stages. The window tests all begin with
 * enter, which taps its way through cards and regions to the list of stages. They compare what is
 * shown with the client's model and with the notes the server keeps on the player. The rules are
 * called directly on data tables, and the server tests begin and end fights by message.
 */
import { describe, expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { changedSlots } from '#modules/HunDun/HunDunCiTiao.ts'
import { HunDunModel } from '#modules/HunDun/HunDunModel.ts'
import { cardPlaces } from '#modules/HunDun/Hundun.ts'
import { listedRewards, nextReward } from '#modules/HunDun/rules.ts'
import { isOpenAt, timeLine } from '#modules/HunDun/typeCells.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { newRole, type Role } from '#test/server/play.ts'
import { useTables } from '#test/tables.ts'
import { closePopup, confirmLineUp, hurtBoss, leaveResult, quitFight } from './fights.ts'

const { HUNDUN, HUNDUNTYPESELECT: TYPES, HUNDUNDIFFICULTY: STAGES, HUNDUNREWARD: REWARDS, HUNDUNCITIAO } = UIEnums
const NEWCOMER = { checkpoint: 409, level: 32, heroLevel: 30 }
const KEY = 53001

async function enter(setup: PlayerSetup): Promise<void> {
  await game.login(setup, { main: true })
  await game.open(HUNDUN)
  await game.pass(1)
  await game.tap(`${HUNDUN}:cards/card`)
  await game.pass(1)
  // the finger lands on the middle one of the five regions
  await game.tap(`${TYPES}:mask`)
  await game.pass(4)
}

/**
 * The client's own knowledge of the stage on which enter ends; undefined as long as it hasn't been
 * beaten.
 */
const stars = () => HunDunModel.secretareaMap[1301]?.starList

describe('the screens', () => {
  test('a victory returns to its stage with new stars, opens the next one and takes a free attempt', async () => {
    await enter(NEWCOMER)
    await game.tap(`${STAGES}:main/right/btnChallenge`)
    await confirmLineUp()
    await quitFight()
    await game.pass(2)
    // Quitting leaves all three free attempts and records nothing for the stage. The victory below
    // takes one attempt and earns all three stars.
    expect([client.read(`${STAGES}:main/right/cost/num`), stars()]).toEqual(['免费次数：3', undefined])
    await game.tap(`${STAGES}:main/right/btnChallenge`)
    await confirmLineUp()
    await fight.decide('win')
    await leaveResult()
    await game.pass(3)
    expect([client.read(`${STAGES}:main/right/cost/num`), stars()]).toEqual(['免费次数：2', [1, 2, 3]])
    const [, second] = client.cells(`${STAGES}:main/tabs`)
    await game.tap(second!)
    expect(client.window(STAGES).need('main/right/btnQuick').active).toBe(false)
    expect(second!.need('selected').active).toBe(true)
    game.expectInSync()
  })

  test('a hoarder who turns up after the boss reopens the fight, which is won whatever follows', async () => {
    await enter(NEWCOMER)
    // A chance that is drawn as 0 falls under any positive probability, so the hoarder is sure to
    // come. The real randomness returns once the fight has begun, or the whole fight would run on
    // zeros.
    const chance = vi.spyOn(Math, 'random').mockReturnValue(0)
    await game.tap(`${STAGES}:main/right/btnChallenge`)
    await confirmLineUp()
    chance.mockRestore()
    await fight.until(() => fight.fell('enemies') ?? fight.game._hidepass)
    // The boss must be there and the display back before he is hurt, since hurtBoss takes the
    // first enemy it finds.
    await fight.until(() => fight.enemies.some(one => one.isBoss) && fight.game.hud.isShown, 5)
    // He loses 60 percent of his health and then time runs out. The report still counts as a
    // victory and lists four drops for lost health, but none for his death.
    await hurtBoss(fight.enemies[0]!.vo.hp * 0.6)
    await fight.decide('timeUp')
    expect(game.server.asked(12303)).toMatchObject([
      { isWin: true, challengeEndInfo: { hpDropNumMap: { 5300001: 4 } } },
    ])
    expect(game.server.asked(12303)).not.toMatchObject([{ challengeEndInfo: { dieDropList: expect.anything() } }])
    await leaveResult()
    expect(game.player.notes.secretArea.stages[1301]?.starList).toContain(1)
    game.expectInSync()
  })

  test('a quick clear takes a key once no attempt is free, and beaten stages are rewarded', async () => {
    await enter({ grown: true, items: { [KEY]: 1 } })
    const [first] = client.cells(`${STAGES}:main/tabs`)
    await game.tap(first!)
    // Three runs use up the free attempts and the fourth takes the only key. The rewards of each
    // run have to be closed before the next tap.
    for (let run = 0; run < 4; run++) {
      await game.tap(`${STAGES}:main/right/btnQuick`)
      await closePopup()
    }
    expect([game.player.info.itemNumMap[KEY], client.read(`${STAGES}:main/right/cost/num`)]).toEqual([0, '0/1'])
    await game.tap(`${STAGES}:main/btnReward`)
    await game.pass(1)
    await game.tap(client.cells(`${REWARDS}:scrollView`)[0]!.need('btnGet'))
    await closePopup()
    expect(game.player.notes.secretArea.rewards).toEqual([101])
    // The reward after the claimed one asks for ten beaten stages, which this player has already.
    expect(client.read(`${STAGES}:main/btnReward/lb`)).toBe('10/10')
    game.expectInSync()
  })

  test('three affixes are kept for the area, a fourth is refused', async () => {
    await enter(NEWCOMER)
    // Opens the affix window by calling the component's method instead of tapping a button. The
    // call sits inside the search, which ends at the component that has the method and answers
    // with something truthy.
    client
      .window(STAGES)
      .components.find(one => 'openCiTiaoUI' in one && typeof one.openCiTiaoUI === 'function' && one.openCiTiaoUI())
    await game.settle()
    await game.pass(1)
    // The first three taps choose affixes, the fourth brings up the message. The bonus of 60
    // percent and the saved list show that the fourth has changed nothing.
    for (const cell of client.cells(`${HUNDUNCITIAO}:panel/scrollView`).slice(0, 4)) await game.tap(cell)
    expect(client.sees('最多选择三条词缀')).toBe(true)
    expect(client.read(`${HUNDUNCITIAO}:panel/bonus`)).toBe('奖励加成：+60%')
    await game.tap(`${HUNDUNCITIAO}:panel/btnOk`)
    expect([game.player.notes.secretArea.affixes, UIMgr.isShow(HUNDUNCITIAO)]).toEqual([{ 1: [1, 2, 3] }, false])
  })
})

describe('rules', () => {
  useTables()

  // The chosen card stands in the middle at 528, the one after it on the right at 880 and the one
  // before it on the left at 176. The row is a ring: with card 2 chosen, card 0 follows it on the
  // right.
  test.each([
    [0, [528, 880, 176]],
    [1, [176, 528, 880]],
    [2, [880, 176, 528]],
  ])('with card %i chosen, the three stand at %o', (chosen, places) => {
    expect(cardPlaces(3, chosen)).toEqual(places)
  })

  test('the reward that waits comes before the next one, and claimed ones leave the list by their place', () => {
    // Ten beaten stages with one star each. With reward 101 claimed, the next asks for 10 and is
    // due; with 102 claimed as well, the next asks for 15.
    const beaten = Object.fromEntries(Array.from({ length: 10 }, (_, id) => [id, { starList: [1], pass: false }]))
    expect([nextReward(1, beaten, [101])?.par, nextReward(1, beaten, [101, 102])?.par]).toEqual([10, 15])
    expect(listedRewards(1, beaten, [101]).map(({ id }) => id)).toEqual([102, 103, 104, 105, 106])
  })

  test('changed affixes are told by their slots', () => {
    // Order alone is no change. Going from [1] to [3, 1] adds one affix, which is told as slot 2
    // and not as the slot where the 3 stands.
    expect([changedSlots([1, 2], [2, 1]), changedSlots([1], [3, 1]), changedSlots([], [])]).toEqual([[], [2], []])
  })

  test('an entry that is closed names its days', () => {
    const entry = { sort: [3, 7], name: '', icon: '' }
    // 13 January 2027 is a Wednesday and the 17th a Sunday, days 3 and 7 of the entry. At 11
    // o'clock on an open day the entry is still closed, at 12 it is open.
    const at = (day: number, hour: number) => new Date(2027, 0, day, hour).getTime()
    expect([isOpenAt(entry, at(13, 12)), isOpenAt(entry, at(13, 11)), isOpenAt(entry, at(17, 12))]).toEqual([
      true,
      false,
      true,
    ])
    expect(timeLine(entry, at(14, 12))).toBe(`周三/周日${DBMgr.getLang(1315)}`)
  })
})

describe('the server', () => {
  const counts = { eliminateNum: 0, oneEliminateNum: 0, twoEliminateNum: 0 }
  const endInfo = { ...counts, damage: 0, lordNum: 0, monumentNum: 0, remainhero: 3, remainTime: 100 }
  // The stage is named only when the fight begins; the report of its end refers to that fight.
  // Further members replace those of a victory with three heroes and time left.
  const win = (role: Role, id: number, more = {}) => {
    role.ask(12302, { id })
    return role.ask(12303, { isWin: true, challengeEndInfo: { ...endInfo, ...more } })
  }

  test('stars add up, and two of them open the next stage', () => {
    const role = newRole(NEWCOMER)
    // One hero left and no time remaining earns just the first star, too little for the next
    // stage. The second victory has time left and adds star 3, which makes two. The missing star 2
    // shows that three heroes would have been needed.
    win(role, 1101, { remainhero: 1, remainTime: -1 })
    expect(() => role.ask(12302, { id: 1102 })).toThrow('前一重达到两星后开启')
    win(role, 1101, { remainhero: 1 })
    expect(role.ask(12301, {}).secretareaMap[1101]).toEqual({ starList: [1, 3], pass: false })
    expect(win(role, 1102).win).toBe(true)
  })

  test.each([
    [12302, { id: 2101 }, '通关5-6后开启'],
    [12304, { id: 101 }, '通关的关卡还不够多'],
    [12306, { id: 1101 }, '三星通关后才能速通'],
    [12305, { id: 1101, buffIdList: [1, 2, 3, 4] }, '请求有误'],
  ] as const)('%i with %o is refused', (message, ask, reason) => {
    expect(() => newRole(NEWCOMER).ask(message, ask)).toThrow(reason)
  })
})
