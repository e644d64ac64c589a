/*
 * Takes the duel of two guilds through its day, from the match over preparation and fighting to
 * the settlement. Most tests move the clock, give the windows some seconds to ask the server and
 * then check which of them are open and what they say. The clock runs forward only, so a test
 * takes the phases in the order of the day. Other tests send requests themselves, to check the
 * server's rules without the windows. The end covers dragging the field and the rhythm of requests
 * when an answer is late.
 */
import { describe, expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DAY_MS, HOUR_MS, MINUTE } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { Side } from '#modules/guild/guiildDuel/messages.ts'
import { nextMatchTime, Part, Phase, starBars } from '#modules/guild/guiildDuel/rules.ts'
import { duelDay, phaseOf } from '#server/guilds/duelDay.ts'
import { join } from '#server/guilds/membership.ts'
import type { Player } from '#server/Player.ts'
import { untilDuel } from '#src/dev/duels.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { leaveGuild } from '#test/guild.ts'
import { fight } from '#test/scene/fight.ts'
import { closePopup, confirmLineUp, leaveResult } from '../bosses/fights.ts'

const {
  GUILDDUEL: HOME,
  GUILDDUELBATTLE: FIELD,
  GUILDDUELINFO: INFO,
  GUILDDUELNOTICE: NOTICE,
  GUILDDUELRESULT: RESULT,
  GUILDDUELTIP: TIP,
} = UIEnums
const PLAYER = { checkpoint: 410, level: 30, heroLevel: 30, heroes: [1001, 1002, 1005, 1006] } satisfies PlayerSetup
/**
 * Has a value only once the duel has been loaded, hence after openDuel. It is read anew at each
 * use, as an answer may have replaced it.
 */
const sides = () => GuildDuelModel.mutualInfo!
const joinFirst = (player: Player) => join(player, { id: 1 }, player.uId)

async function enter(): Promise<void> {
  await game.login(PLAYER, { main: true, edit: joinFirst })
}

/**
 * Forgetting activeInfo before the dispatch keeps the home window from starting with the phase
 * that was known before the jump. The two seconds leave time for the answer and for windows that
 * open by themselves.
 */
async function openDuel(phase: Parameters<typeof untilDuel>[0]): Promise<void> {
  await game.skipTo(game.now + untilDuel(phase, game.now))
  GuildDuelModel.activeInfo = undefined
  UIMgr.dispatch(HOME, 'GUILDDUEL')
  await game.pass(2)
}

const showStronghold = async (id: number, dir: Side = Side.RIVAL) => {
  UIMgr.dispatch(INFO, 'GUILDDUELINFO', { id, dir })
  await game.pass(1)
}

describe('the rules', () => {
  // The match is at 5:00. Preparation is on at 0.6 hours, fighting runs from 1 to 16 and settling
  // from there to 24, where the next match begins without a gap. The bounds themselves, 1, 16 and
  // 24, already belong to the later phase.
  test('a day has all phases, and the next match follows the last at once', () => {
    const match = new Date(2027, 0, 13, 5).getTime()
    const phaseAfter = (hours: number) => phaseOf(match + hours * HOUR_MS, duelDay(match + hours * HOUR_MS))
    expect([0, 0.6, 1, 15.9, 16, 23.9, 24].map(phaseAfter)).toEqual([
      Phase.MATCHING,
      Phase.PREPARING,
      Phase.FIGHTING,
      Phase.FIGHTING,
      Phase.SETTLING,
      Phase.SETTLING,
      Phase.MATCHING,
    ])
    expect(nextMatchTime(match) - match).toBe(24 * HOUR_MS)
  })

  // Equal stars give equal bars, and a side without stars gets none. The two lengths do not have a
  // fixed sum: 480 in the first row and 560 in the others.
  test.each([
    [45, 45, 240, 240],
    [90, 0, 560, 0],
    [60, 90, 160, 400],
  ])('%i stars against %i', (selfStarNum, rivalStarNum, own, rival) => {
    expect(starBars({ selfStarNum, rivalStarNum })).toEqual({ own, rival })
  })
})

test('a duel from its match to its rewards', async () => {
  await enter()
  await openDuel('matching')
  expect([UIMgr.isShow(TIP), client.window(HOME).need('btn1').active]).toEqual([true, false])
  UIMgr.hide(TIP)

  await openDuel('preparing')
  await game.tap(`${HOME}:btn3`)
  await game.pass(1)
  expect(UIMgr.isShow(UIEnums.NEWEMBATTLE)).toBe(true)
  UIMgr.hide(UIEnums.NEWEMBATTLE)
  await game.pass(1)

  await openDuel('fighting')
  // The line-up could still be opened during the preparation above; once the fighting has begun
  // the server refuses to change it.
  await expect(
    game.ask(10105, { teamType: 92, teamHeroIdList: [1001], leaderHeroId: 1001, assistHeroIdList: null }),
  ).rejects.toThrow('当前防守阵容已锁定')
  await game.tap(`${HOME}:btn1`)
  await game.pass(1)
  expect([UIMgr.isShow(HOME), client.read(`${FIELD}:bottom/lab`)]).toEqual([false, '剩余进攻次数: 3/3'])
  // The last stronghold of the list that still has its three stars, so a victory can take all of
  // them.
  const weakest = sides().rivalSHList!.findLast(({ starNum }) => starNum === 3)!
  // Both are noted before the attack. A player without any of item 31 has no entry for it, hence
  // the 0.
  const [before, coins] = [sides().rivalStarNum!, game.player.info.itemNumMap[31] ?? 0]
  await showStronghold(weakest.uId)
  await game.tap(`${INFO}:btn3`)
  await confirmLineUp()
  expect([SceneModel.enterName, game.server.asked(14703)]).toEqual([
    '仙盟对决',
    [{ rivalId: weakest.uId, starNum: 3, extort: false }],
  ])
  await fight.decide('win')
  await leaveResult()
  const team = [{ roleType: 1 }, { roleType: 1 }, { roleType: 1 }]
  expect(game.server.asked(14704)).toMatchObject([{ isWin: true, fightData: { dataList: team } }])
  expect([UIMgr.isShow(FIELD), SceneModel.guildDuel]).toEqual([true, undefined])
  // The victory takes the stronghold's three stars from the rival's total.
  expect(sides().rivalStarNum).toBe(before - 3)
  expect(client.read(`${FIELD}:bottom/lab`)).toBe('剩余进攻次数: 2/3')
  expect(game.player.info.itemNumMap[31]).toBeGreaterThan(coins)

  await showStronghold(weakest.uId)
  // Without stars a stronghold can no longer be attacked; the fourth button takes the place of the
  // first.
  expect([client.window(INFO).need('btn1').active, client.window(INFO).need('btn4').active]).toEqual([false, true])
  await game.tap(`${INFO}:btn4`)
  await closePopup()
  // Plundering costs an attempt just as the attack did: 3, then 2, then 1.
  expect(client.read(`${INFO}:lb_1`)).toBe('剩余进攻次数: 1/3')
  UIMgr.hide(INFO)
  UIMgr.hide(FIELD)

  await openDuel('settling')
  expect([UIMgr.isShow(RESULT), game.player.notes.mails]).toEqual([
    true,
    expect.toSatisfy(mails => Object.values(mails as object).some(mail => mail.mailTitle === '仙盟对决奖励')),
  ])
  expect(client.window(RESULT).need('topThree/top0/hasBody').active).toBe(true)
  await game.tap(`${RESULT}:btn1`)
  await game.pass(1)
  // The button leads to the auction and closes both windows of the duel behind it.
  expect([UIEnums.AUCTION, HOME, RESULT].map(id => UIMgr.isShow(id))).toEqual([true, false, false])
})

test('who is removed from the guild during an attack is asked how to go on, and gets out', async () => {
  await enter()
  await openDuel('fighting')
  await game.tap(`${HOME}:btn1`)
  await game.pass(1)
  await showStronghold(sides().rivalSHList!.findLast(({ starNum }) => starNum === 3)!.uId)
  await game.tap(`${INFO}:btn3`)
  await confirmLineUp()
  game.server.edit(UserModel.instance.uId, leaveGuild)
  // The guild is already lost on the server, so the result of the running fight is answered with
  // the same reason that a real loss of the guild would give.
  game.server.refuse(14704, Ret.NO_GUILD)
  await fight.decide('win')
  await game.pass(3)
  const alert = client.window(UIEnums.ALERT)
  expect(client.seesLang(3601)).toBe(true)
  await game.tap(alert.need('cancel'))
  await game.pass(3)
  // Cancelling has to lead all the way out: no fight, no window left from the duel, and the main
  // screen back in view.
  expect([SceneModel.inGame, UIMgr.openWindows.map(({ uiname }) => uiname)]).toEqual([false, []])
  expect(client.node('Canvas/MainUI/bottom').activeInTree).toBe(true)
})

test('every open window goes on to the next phase, whichever asks first', async () => {
  await enter()
  const SIGN = `${UIEnums.GUILDMAINUI}:bg/guildduelState/state`
  await openDuel('matching')
  expect(UIMgr.isShow(TIP)).toBe(true)
  // The hour of today's match, from which the phases below are reckoned: 0.5, 1, 16 and 24 hours
  // later.
  const [match = 0] = [new Date(game.now).setHours(5, 0, 0, 0)]
  await game.skipTo(match + 0.5 * HOUR_MS)
  await game.pass(2)
  // The tip belongs to the matching and must go by itself when the preparation begins, while the
  // home window stays and changes its buttons.
  expect([UIMgr.isShow(TIP), client.window(HOME).need('btn3').active]).toEqual([false, true])
  await game.open(UIEnums.GUILDMAINUI)
  expect(client.read(SIGN)).toBe('备战中...')
  await game.skipTo(match + HOUR_MS)
  // No window is opened again between the phases. The sign in the guild's window and the button in
  // the home window have to change together.
  await game.pass(2)
  expect([client.read(SIGN), client.window(HOME).need('btn1').active]).toEqual(['激战中...', true])
  await game.open(FIELD)
  await game.skipTo(match + 16 * HOUR_MS)
  await game.pass(2)
  expect([client.read(SIGN), client.read(`${FIELD}:top/time`)]).toEqual(['结算中...', '战斗结算中'])
  await game.open(RESULT)
  await showStronghold(sides().rivalSHList![0]!.uId)
  expect(UIMgr.isShow(INFO)).toBe(true)
  await game.skipTo(match + 24 * HOUR_MS)
  await game.pass(2)
  // With the next match the old duel is over, so none of its windows may go on showing it.
  expect([HOME, FIELD, INFO, RESULT].filter(id => UIMgr.isShow(id))).toEqual([])
})

test.each(['fighting', 'settling'] as const)(
  'who sleeps from the %s of one duel into the next finds none of its windows',
  async phase => {
    await enter()
    await openDuel(phase)
    await game.open(FIELD)
    await game.open(NOTICE)
    await game.open(RESULT)
    await showStronghold(sides().rivalSHList![0]!.uId)
    // Sets the clock without running the timers in between, as on a device that slept. At noon the
    // next duel is already being fought, so the windows find themselves in a phase of fighting
    // again, but in another duel.
    vi.setSystemTime(new Date(game.now + DAY_MS).setHours(12))
    await game.pass(3)
    expect([HOME, FIELD, NOTICE, INFO, RESULT].filter(id => UIMgr.isShow(id))).toEqual([])
  },
)

test('a guild without a rival hears of the auctions too', async () => {
  await game.login(PLAYER, { main: true })
  await game.ask(12504, { name: '独行盟', flag: 1, notice: '' })
  // Ten seconds before 21:00, when settling begins, 16 hours after the match at 5:00. The 15
  // seconds below cross that point while the window is open.
  await game.skipTo(new Date(game.now).setHours(20, 59, 50))
  await game.open(UIEnums.GUILDMAINUI)
  const bubble = client.window(UIEnums.GUILDMAINUI).need('bg/AutionBubble')
  const before = bubble.active
  await game.pass(15)
  // The guild takes no part in the duel, yet its bubble comes on as the phase changes.
  expect([GuildDuelModel.activeInfo?.gStatus, before, bubble.active]).toEqual([Part.ABSENT, false, true])
})

test('the field follows the finger to the end of its line, and a drag opens nothing', async () => {
  await enter()
  await openDuel('fighting')
  await game.tap(`${HOME}:btn1`)
  await game.pass(1)
  const line = client.window(FIELD).need('moveNode/roleMgr')
  // Goes through the stage's touches, and gives back where the line has come to rest half a second
  // after the lift.
  const drag = async (from: number, to: number) => {
    stage.touches.press(1, from, 300)
    stage.touches.move(1, to, 300)
    stage.touches.lift(1, to, 300)
    await game.pass(0.5)
    return line.x
  }
  // The line's x falls as the finger goes right: 400 to the right gives -400, and 100 back to the
  // left gives -300.
  expect([await drag(100, 500), await drag(200, 100)]).toEqual([-400, -300])
  // However far the finger goes, x stays between this bound and 0. The drag to the left below
  // reaches the other end.
  expect(await drag(0, 9000)).toBe(stage.width - 3 * 1140)
  expect([await drag(1000, -9000), UIMgr.isShow(INFO)]).toEqual([0, false])
})

test('a hero attacks once, and nobody plunders a stronghold that still stands', async () => {
  await enter()
  await openDuel('fighting')
  const [first, second] = sides().rivalSHList!.filter(({ starNum }) => starNum === 3)
  const attack = (rivalId = 0, more = {}) => game.ask(14703, { rivalId, starNum: 1, extort: false, ...more })
  // A claim of 0 stars with extort asks for plunder, but the stronghold still has three, so the
  // server sees a count that does not match its own.
  await expect(attack(first!.uId, { starNum: 0, extort: true })).rejects.toThrow('据点星数已有变化')
  await attack(first!.uId)
  // The attack is lost, and its heroes are spent all the same: the next one is refused although it
  // aims at another stronghold.
  await game.ask(14704, { isWin: false, fightData: {} })
  await expect(attack(second!.uId)).rejects.toThrow('有英雄已在本场对决中出战')
  // The only attack has been reported already, so there is no fight left that this victory could
  // belong to.
  await expect(game.ask(14704, { isWin: true, fightData: {} })).rejects.toThrow()
  game.expectInSync()
})

test('the main screen says that the guild is fighting, but not to who has left it', async () => {
  await enter()
  const bubble = client.node('Canvas/MainUI/bottom/right/an_zhucheng_gonghui/qipao')
  const before = bubble.active
  // Leaving the guild must put the bubble out at once, although the phase of fighting goes on.
  await game.ask(12514)
  expect([before, bubble.active]).toEqual([true, false])
})

// The prepared answers say that there is no duel and that the phase ends now, just when the next
// match is due. They are enough for the 14 requests counted below.
test('a duel that is late is asked for every five seconds, but once a minute where there is none', async () => {
  await enter()
  for (let reply = 0; reply < 15; reply++) game.server.amend(14710, { status: Phase.NONE, endTime: game.now })
  await game.skipTo(nextMatchTime(game.now))
  const asked: number[] = []
  // These spans are in seconds, unlike the constants whose names end in MS.
  for (const seconds of [MINUTE, 3 * MINUTE]) {
    // Emptied before each span, so that the second count does not include the first.
    game.server.requests.length = 0
    await game.pass(seconds)
    asked.push(game.server.asked(14710).length)
  }
  // Five seconds apart gives 11 requests within the first minute. After that the client takes it
  // that no duel is coming and asks 3 times in three minutes.
  expect(asked).toEqual([11, 3])
})
