/*
 * Plays main-line fights through the started client against a test server, from the login to the
 * screen that follows the result. A test logs in, starts or orders a fight, steers its outcome
 * with the `fight` helpers, and then compares what the client shows with the requests that
 * `game.server` noted. Replies can be held, lost, swallowed or refused, so that time-outs, repeats
 * and late answers can be played at will. The client, the models and the tables are shared by the
 * whole file, which is why `expectIdle` looks for leftovers after a fight has ended or failed to
 * begin.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { CntLoading } from '#common/CntLoading.ts'
import { Node, platform, stage } from '#engine'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { EffectType, LifeCycle } from '#scene/kinds.ts'
import { orderFight } from '#src/dev/fights.ts'
import { BOSS_WAVE, stages } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from './fight.ts'

import { effect, lasting, life, newId } from './rows.ts'

/**
 * Names of the alert's two buttons as `game.tap` takes them: the id of the window, a colon, and
 * the button.
 */
const OK = `${UIEnums.ALERT}:ok`
const CANCEL = `${UIEnums.ALERT}:cancel`

/**
 * The default of 101 is what later numbers build on: the next fight is 102, so `passed()` reads
 * 102 after one win and stays at 101 after a loss.
 */
const login = (checkpoint = 101) => game.login({ level: 10, heroLevel: 10, checkpoint }, { main: true })
const passed = () => game.player.info.mainLineInfoResult.maxCheckpointId

// Spies sit on shared objects such as `UIMgr` and on table rows, so one left in place would change
// the tests after it.
afterEach(() => void vi.restoreAllMocks())

/** The main screen is back, and nothing of the fight is left. */
async function expectIdle(): Promise<void> {
  // The curtain and the main screen get half a second to settle before they are looked at.
  await game.pass(0.5)
  // Falsy covers both good outcomes: a curtain that is hidden and one that is not on the stage at
  // all.
  expect(stage.find('Canvas/curtain')?.active).toBeFalsy()
  expect(client.node('Canvas/MainUI/topui').active).toBe(true)
  expect([SceneModel.running, SceneModel.inGame, fight.game.node.active]).toEqual([false, false, false])
  // Speed and pause are global, so a fight that ended without resetting them would make the next
  // one run fast or stand still.
  expect([Global.rate, Global.pause, ResMgr.gamespines.size]).toEqual([1, false, 0])
}

// The logins with 0 and 104 lead to the two kinds of entrance; `boss` is text for the title and
// has no part in the fight.
test.each([
  { checkpoint: 0, boss: 'leaps from its lair' },
  { checkpoint: 104, boss: 'awakes before the camera' },
])('a checkpoint whose boss $boss is played to its win', async ({ checkpoint }) => {
  await login(checkpoint)
  await fight.start({ auto: true })
  // Noted while the fight runs, to be compared with the player's highest checkpoint after the win.
  const played = SceneModel.checkpoint
  await fight.until(() => fight.game._bossshowshan)
  const boss = fight.game._showboss!
  // While the entrance is shown the boss takes no part yet and the cards cannot be cleared; his
  // loss of hp further down proves that he joined in afterwards.
  expect([boss.active, fight.game._skillcell.canclear]).toEqual([false, false])
  await fight.until(() => boss.vo.curHp < boss.vo.hp, 30)
  expect(boss.active).toBe(true)
  await fight.untilContact()
  // The hero nearest to the camera's middle counts. With heroes 150 and 400 away from it the value
  // is 150, which passes on a stage 1000 wide, as the limit there is 250.
  const offMiddle = Math.min(...fight.heroes.map(({ x }) => Math.abs(x - fight.game._scene.cameraX)))
  expect(offMiddle, 'the sides meet in view').toBeLessThan(stage.width / 4)

  await fight.untilResult()
  expect(passed()).toBe(played)
  // The one-element array also demands that there was exactly one report, and its damage has to
  // equal the total that the fight itself kept.
  expect(game.server.asked(10103)).toMatchObject([{ isWin: true, challengeEndInfo: { damage: fight.game._allhurt } }])
  game.expectInSync()
  MsgMgr.emit('ENDGAME')
  await expectIdle()
})

// The reply to the result raises the level at once, yet the window has to show the rise from the
// old state. So `SceneModel` must hold the values from before, while `UserModel` already has the
// new ones.
test('the result window learns the level and the chapter from before the reply', async () => {
  const rows = Object.values(DBMgr.data.ThreadCheckpointsDB)
  const last = rows.findLast(row => row.chapterId === 1)!
  // Logging in at the row before the chapter's last makes that last row the next fight, so that
  // winning it completes chapter 1.
  await game.login({ level: 10, checkpoint: rows[rows.indexOf(last) - 1]!.id }, { main: true })
  // The reward is 5 more than level 10 requires. From 0 experience this gives level 11 with 5 left
  // over, the pair expected of `UserModel` below.
  vi.spyOn(last, 'firstReward', 'get').mockReturnValue([[1, DBMgr.data.LeaderLvUpDB[10]!.requirExp + 5]])
  await fight.start()
  await fight.decide('win')
  const { plv, pexp, newChapter } = SceneModel
  expect([plv, pexp, newChapter]).toEqual([10, 0, true])
  expect([UserModel.instance.userLv, UserModel.instance.userExp]).toEqual([11, 5])
})

test.each(['lose', 'timeUp'] as const)('%s is reported once, as a loss', async outcome => {
  await login()
  await fight.start()
  await fight.decide(outcome)
  // Asks to leave a fight that is already decided, which must not lead to a second report.
  MsgMgr.emit('PAUSEEXIETRESULT')
  await fight.untilResult()
  // Five more seconds give a surplus report the time to appear; without them a late one would go
  // unnoticed.
  await game.pass(5)
  expect(game.server.asked(10103)).toMatchObject([{ isWin: false }])
  expect(passed()).toBe(101)
})

describe('a start that fails', () => {
  test('a refusal gives the main screen back, and the next fight is of the main line again', async () => {
    await login()
    // 15202 is refused because the fight ordered here is a trial and not one of the main line.
    game.server.refuse(15202)
    // Windows are kept from opening for this test, so nothing has to be tapped away after the
    // refusal.
    vi.spyOn(UIMgr, 'show').mockImplementation(() => {})
    orderFight({ scene: { trial: stages.trial() } })
    await game.pass(2)
    await expectIdle()
    await fight.start()
    // The trial must not linger in `SceneModel`: the next start is checkpoint 102, and it is the
    // first to ask for 10102.
    expect([SceneModel.checkpoint, game.server.asked(10102).length]).toEqual([102, 1])
  })

  test.each([OK, CANCEL])('a silent server ends in an alert, and its late reply starts nothing (%s)', async button => {
    await login()
    // `hold` keeps back the answer to 10102 until the function it returns is called.
    const reply = game.server.hold(10102)
    orderFight()
    // Eleven seconds outlast the client's patience with a request, so the alert is up when the
    // late reply arrives.
    await game.pass(11)
    expect(client.sees(DBMgr.getLang(1378))).toBe(true)
    reply()
    await game.pass(1)
    // Either button has to end in the idle main screen; the reply that came in between must not
    // have begun a fight.
    await game.tap(button)
    await expectIdle()
  })

  test('a reconnect, which closes the alert of the time-out, leaves no black screen', async () => {
    await login()
    const spinner = new CntLoading(Object.assign(new Node(), { active: false }))
    // Ties a spinner of the test's own to the connection: it shows when `NETERROR` carries true
    // and hides when it carries false.
    MsgMgr.on('NETERROR', lost => (lost ? spinner.show() : spinner.hide()))
    const reply = game.server.hold(10102)
    orderFight()
    await game.pass(11)
    // Shown by hand before the held reply is let go, so the answer arrives while the spinner
    // covers the screen.
    spinner.show()
    reply()
    await game.pass(1)
    await game.tap(OK)
    await expectIdle()
  })

  test('a stage that the tables lack ends the attempt at once', async () => {
    await login()
    orderFight({ scene: { checkpoint: 99 } })
    await expectIdle()
    // Exactly one warning may have been given, and it has to name the checkpoint that was asked
    // for.
    expect(game.takeWarnings()).toEqual([expect.stringContaining('no checkpoint 99')])
  })
})

describe('a result that fails', () => {
  test('a lost reply is asked for again, and counts once', async () => {
    await login()
    await fight.start()
    // The server gets the request but its answer goes astray, so the client cannot know that the
    // win was counted and has to ask again.
    game.server.lose(10103)
    await fight.decide('win')
    await fight.untilResult()
    // Two requests but one step forward, from 101 to 102: a repeated result must not be counted a
    // second time.
    expect([game.server.asked(10103).length, passed()]).toEqual([2, 102])
    game.expectInSync()
  })

  test('a server that is gone from the middle of the fight on gets the result, though the reconnect repeats another request', async () => {
    await login()
    await fight.start({ auto: true })
    await fight.untilContact()
    const { http } = platform
    // Lets each request fail: after 100 ms `done` gets the status 0 and an empty text.
    // `setTimeout` runs at once and its handle is bound into `abort`, so an aborted request does
    // not call back later.
    platform.http = { request: (_, done) => ({ abort: clearTimeout.bind(null, setTimeout(done, 100, 0, '')) }) }
    await fight.until(() => fight.game._showresult)
    await game.pass(30)
    // Another request is sent during the outage, so the reconnect has something else to repeat and
    // the result must find its own way out.
    Http.send(13712)
    await game.pass(30)
    expect(UIMgr.isShow(UIEnums.NEWRESULT)).toBe(false)
    // The real transport has to be back before `reSend`, or the repeated request would fail like
    // those before it.
    platform.http = http
    Http.reSend()
    await fight.until(() => UIMgr.isShow(UIEnums.NEWRESULT), 5)
    // One request is right here although the client tried for long: the attempts made during the
    // outage went to the replaced transport and did not reach the server.
    expect([game.server.asked(10103).length, passed()]).toEqual([1, 102])
  })

  // In one case the server swallows every reply, in the other it loses twelve to the result alone
  // while other requests are answered. The first recovers by itself; the second needs a tap on the
  // alert.
  test.each(['all replies', 'only those to the result'])(
    'a victory counts once and is shown, though %s get lost for long',
    async which => {
      await login()
      await fight.start()
      // ten repeats, and one more once others are answered
      for (let time = 0; time < 12; time++) if (which !== 'all replies') game.server.lose(10103)
      game.server.swallows = which === 'all replies'
      await fight.decide('win')
      // Long enough for the client to use up its own repeats before the server answers again.
      await game.pass(45)
      game.server.swallows = false
      if (which !== 'all replies') await game.tap(OK)
      await game.pass(5)
      // The empty list of refusals shows that the server accepted the repeats of a result it had
      // already counted.
      expect([UIMgr.isShow(UIEnums.NEWRESULT), passed(), game.server.refusals]).toEqual([true, 102, []])
    },
  )

  test('after a refusal the player sends it again, or leaves', async () => {
    await login()
    await fight.start()
    // Two refusals are queued: one for the first report and one for the repeat that the OK button
    // sends. Cancel then leaves the fight uncounted, at 101.
    game.server.refuse(10103)
    game.server.refuse(10103)
    await fight.decide('win')
    await game.pass(1)
    await game.tap(OK)
    await game.tap(CANCEL)
    expect([game.server.asked(10103).length, passed()]).toEqual([2, 101])
    await expectIdle()
  })
})

// Each row brings the client to one stage of a fight and leaves it there. The arrays serve as
// sequences: their elements are evaluated in order, so each `await` is over before the next step
// begins.
test.each<[string, () => Promise<unknown>]>([
  ['before the set-up', async () => orderFight({ scene: { daoyun: stages.daoyun() } })],
  ['behind the curtain', async () => [game.server.hold(10102), orderFight(), await game.pass(1)]],
  ['in a paused fight', async () => [await fight.start(), await fight.untilContact(), MsgMgr.emit('GAMEPAUSE')]],
  ['in the result window', async () => [await fight.start(), await fight.decide('lose'), await fight.untilResult()]],
])('a return to the login %s leaves nothing to the next fight', async (_, begin) => {
  await login()
  await begin()
  await game.reload()
  // Waits as long as the time-out tests do, so that a request or timer surviving the reload would
  // show itself before the next fight.
  await game.pass(11)
  await expectIdle()
  await fight.start()
  await fight.decide('win')
  expect(passed()).toBe(102)
})

test('a hidden tab, whose timers run without frames, finds the fight whole', async () => {
  await login()
  orderFight({ auto: true })
  // Timers advance a second at a time and no frame is drawn. Replies are therefore delivered by
  // hand, and loading is awaited in each round.
  for (let second = 0; second < 60; second++) {
    await vi.advanceTimersByTimeAsync(1000)
    game.server.deliver()
    await client.loaded()
  }
  // A minute of timers must not have used up any of the fight's time; its clock and cards begin
  // once frames are drawn again.
  expect(fight.game._gametime).toBe(fight.game._alltime)
  await fight.until(() => fight.game._skillcell._icons.length > 0, 3)
  await fight.untilResult()
  expect([game.server.asked(10103).length, passed()]).toEqual([1, 102])
})

test.each([1, 2])('a boss who rises again has his bar back (%i in the wave)', async count => {
  await game.login({ grown: true }, { main: true })
  const wave = DBMgr.data.MonsterWaveDB[BOSS_WAVE]!
  // Repeats the first entry `count` times: with 2, a list [a, b] becomes [a, a], which makes a
  // wave of two equal bosses.
  const copies = <T>(list: T[]) => Array.from({ length: count }, () => list[0]!)
  const id = newId()
  const monsters = { monsterID: copies(wave.monsterID), monsterLevel: copies(wave.monsterLevel) }
  // Stored under a new id, so the table's own boss wave stays as it was for other tests.
  DBMgr.data.MonsterWaveDB[id] = { ...wave, ...monsters, id }
  await fight.start({ scene: { checkpoint: 0, copy: { ...stages.copy(), monsterWaveID: [id] } } })
  await fight.until(() => fight.enemies.length === count && fight.game.hud.isShown)
  const [hero, boss] = [fight.heroes[0]!, fight.enemies[0]!]
  const { rate } = Global
  expect(rate).toBe(1.5)

  boss.addBuff(effect(EffectType.ReviveSelf, [10_000, 5000], life(LifeCycle.SingleUse)), boss)
  // The damage equals his whole hp, so this one blow kills him and sets off the revival added just
  // before.
  boss.getHurt([DamageEnums.NOMAL, DamageEnums.REAL, -boss.vo.hp, hero, boss])
  // Comes after the blow; from here on no enemy can be killed while the bars are being checked.
  for (const enemy of fight.enemies) enemy.addBuff(effect(EffectType.Invulnerable, [0], lasting()), enemy)
  await game.pass(4)
  const bars = fight.game.hud.boss
  // Both the single bar and the list are searched, since the number of bosses decides which is in
  // use. `activeInTree` also leaves out bars whose parent is hidden.
  const shown = [bars.singleBar, ...bars._mBossHpList].filter(({ bosshp }) => bosshp.activeInTree)
  expect([shown.length, shown.some(bar => bar.role === boss), Global.rate]).toEqual([count, true, rate])
})

describe('the last of a side', () => {
  test.each(['heroes', 'enemies'] as const)('of the %s rises again, and clock, cards and HUD go on', async side => {
    await login()
    await fight.start()
    // Cuts the later waves, so that the enemies who fall are really the last of their side.
    fight.game._waves.length = 1
    await fight.untilContact()
    // Has to be picked before `fell`, since nobody on that side is alive afterwards.
    const last = fight[side].find(one => one.isLive)!
    fight.fell(side)
    last.revive = last.vo.hp
    for (const fighter of [...fight.heroes, ...fight.enemies])
      fighter.addBuff(effect(EffectType.Invulnerable, [0], lasting()), last)
    // The clock counts down: a smaller value after four seconds proves that it did not stop when
    // the side fell.
    const clock = fight.game._gametime
    await game.pass(4)
    expect([fight.game._gametime < clock, fight.game._skillcell.stop, fight.game.hud.isShown]).toEqual([
      true,
      false,
      true,
    ])
  })

  test('is a summon, and its death loses the fight', async () => {
    await login()
    await fight.start()
    await fight.untilContact()
    // The own heroes are gone before the summon appears, so it is all that keeps the fight open.
    fight.fell('heroes')
    MsgMgr.emit('CREATEENEMYBYID', { id: 2001, lv: 99, camp: 1, lifetime: 4000, offset: [fight.heroes[0]!.x, 0] })
    // Without this the summon could win, and the loss at its death would not be seen.
    for (const enemy of fight.enemies) enemy.addBuff(effect(EffectType.Invulnerable, [0], lasting()), enemy)
    await fight.until(() => SceneModel.readyResult, 10)
    expect(fight.game._playeralldie).toBe(true)
  })
})

test('heroes enter a fight with the attributes that their windows show', async () => {
  await game.login({ grown: true }, { main: true })
  await fight.start()
  // Others may stand on the heroes' side, as a summon does, and they have no window to compare
  // with.
  for (const { vo } of fight.heroes.filter(one => one.isPlayer)) {
    const keys = ['hp', 'atk', 'physicsDef', 'crit'] as const
    expect(keys.map(key => vo.prewarAtt(key))).toEqual(keys.map(key => AttMgr.myHerePanelAtt(vo.roleId, key)))
  }
})

test('the cards of a fight end with it, and let go of their pictures', async () => {
  await login()
  await fight.start()
  await fight.until(() => fight.game._skillcell._icons.length > 2)
  // The pictures are collected first, because after `ENDGAME` the cards may no longer lead to
  // them.
  const cards = fight.game._skillcell._icons.map(card => card.icon)
  MsgMgr.emit('ENDGAME')
  expect(cards.filter(card => card.valid)).toEqual([])
})
