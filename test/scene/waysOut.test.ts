/*
 * Plays fights and main-screen scenes through the test client while something goes wrong: a window
 * is locked or does not load, a request is refused or dropped, a popup or a figure comes late. A
 * test logs in, plants its fault just before the step that should meet it, lets game time pass and
 * then checks which windows and flags are left. Failed loads are planted by swapping the engine's
 * prefab source for a single load, and the source is put back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { figureDrawings } from '#art/paint/figureDrawings.ts'
import { assets, sources } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotType } from '#managers/plot/kinds.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { orderFight } from '#src/dev/fights.ts'
import { reachable } from '#src/dev/nodes.ts'
import { stages } from '#src/dev/stages.ts'
import { MainUI } from '#src/MainUI.ts'
import { useSources } from '#src/sources.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from './fight.ts'

// Whatever fails on the way into a fight or out of it, the player is left with something to tap.

const { ALERT, FUNOPEN, NEWEMBATTLE, NEWRESULT, PAUSEVIEW, PLOT, RENAME } = UIEnums
const FIGHT_BUTTON = 'Canvas/MainUI/bottom/btnfight'

/**
 * The number is the last checkpoint won, so the next fight on the main line is one higher: 103
 * with the default.
 */
const login = (checkpoint = 102) => game.login({ level: 30, heroLevel: 30, checkpoint }, { main: true })

// Covers a planted fault that no load has met, which would otherwise reach into the next test.
afterEach(useSources)

/** The next load of this window's file ends as the promise does. */
function intercept(id: string, outcome: () => Promise<void>): void {
  const { prefab } = sources
  // A window that is already loaded would be served from memory and never ask the source, so its
  // asset is let go first.
  const held = assets.get('prefab', id)
  if (held) assets.release(held)
  sources.prefab = path => {
    if (path !== id) return prefab?.(path)
    // Put back before the outcome is known: the fault hits one load, and a second attempt gets the
    // real file.
    useSources()
    return outcome().then(() => prefab!(path)!)
  }
}

/**
 * The rejection is created when the load asks for it, so none lies unhandled before.
 */
const failLoad = (id: string) => intercept(id, () => Promise.reject(new Error('offline')))
/**
 * Taking the warnings also empties the list, and exactly one is accepted.
 */
const expectFailedLoad = () => expect(game.takeWarnings()).toEqual([expect.stringContaining('could not be loaded')])

async function win(): Promise<void> {
  await fight.decide('win')
  await game.pass(6)
}

test.each([
  ['is locked', () => Object.assign(UIMgr, { checkFunction: (id: string) => id !== UIEnums.DAILYCOPY })],
  ['fails to load', () => failLoad(UIEnums.DAILYCOPY)],
])("the result's back button leads to the main screen when the mode's window %s", async (_, spoil) => {
  await login()
  await fight.start()
  await win()
  // Set after the win, so the fight itself runs as a main-line fight and just the way back leads
  // to the mode's window.
  SceneModel.copy = stages.copy()
  spoil()
  await game.tap(`${NEWRESULT}:right/btn_1`)
  // Taken without a check, because a failed load leaves a warning and both cases share these
  // lines.
  game.takeWarnings()
  expect([UIMgr.isShow(NEWRESULT), SceneModel.inGame]).toEqual([false, false])
})

test('a win whose result window fails to load ends on the main screen, and the next result shows', async () => {
  await login(201)
  failLoad(NEWRESULT)
  await fight.start()
  await fight.decide('win')
  await fight.until(() => !SceneModel.inGame, 10)
  expectFailedLoad()
  // The win counts although its result was never shown: 201 has become 202.
  expect(UserModel.instance.maxCheckpointId).toBe(202)
  await game.pass(10)
  // The fault was used up by the first result, so this one has to load and show the defeat.
  await fight.start()
  await fight.decide('lose')
  await fight.untilResult()
  await game.pass(4)
  expect(client.node(`${NEWRESULT}:right/tiaozhan/fail`).activeInTree).toBe(true)
})

test('the pause and the result outlast the loss of the guild, which closes all other windows', async () => {
  const loseGuild = async () => {
    // The refusal of an arbitrary guild request is how the client learns that the guild is gone.
    game.server.refuse(12541, Ret.NO_GUILD)
    Http.send(12541)
    await game.pass(1)
  }
  await login(201)
  await fight.start()
  UIMgr.show(PAUSEVIEW)
  await game.pass(1)
  await loseGuild()
  // Doubles as the check that the pause window has survived, since the fight has to go on from its
  // button.
  await game.tap(`${PAUSEVIEW}:panel/btn2`)
  await fight.decide('win')
  await fight.untilResult()
  await loseGuild()
  expect(UIMgr.isShow(NEWRESULT)).toBe(true)
})

test.each(['refuse', 'drop'] as const)("the editor closes when its opener's request meets a %s", async fault => {
  await login(201)
  Http.requestNum = 0
  await game.open(NEWEMBATTLE, 'NEWEMBATTLE', { type: TeamEnums.PVE, bg: 'leitai', cb: () => Http.send(13101) })
  await game.pass(1)
  // Planted once the editor is open and before the tap, because the callback sends its request at
  // the tap. The case's name is the server method to call.
  game.server[fault](13101)
  await game.tap(`${NEWEMBATTLE}:right/btn_battle`)
  await game.pass(4)
  expect(UIMgr.isShow(NEWEMBATTLE)).toBe(false)
  reachable(FIGHT_BUTTON)
})

test('the editor fights at the second tap when the save of its team was refused', async () => {
  await login(201)
  SceneModel.startFight()
  await game.pass(2)
  // Refuses one save; the second tap meets a willing server and has to lead into the fight.
  game.server.refuse(10105, 1)
  await game.tap(`${NEWEMBATTLE}:right/btn_battle`)
  await game.pass(1)
  await game.tap(`${NEWEMBATTLE}:right/btn_battle`)
  await fight.until(() => SceneModel.running, 10)
})

test.each(['daoyun', 'kunlun', 'multipvp', 'trial', 'guildDuel'] as const)(
  'the main line is not fought as %s, however that was left',
  async mode => {
    await login()
    // Leaves the record of another mode behind, as if its exit had not cleared it. Starting the
    // main line must drop it and choose checkpoint 103.
    Object.assign(SceneModel, { [mode]: { id: 1 } })
    await fight.start()
    expect([SceneModel[mode], SceneModel.checkpoint]).toEqual([undefined, 103])
  },
)

test('the entrance of a feature comes although its popup fails to load', async () => {
  await login(103)
  failLoad(FUNOPEN)
  await game.edit({ checkpoint: 104 })
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.pass(1)
  expectFailedLoad()
  // The flag has to be down again as well, though the window it stands for never appeared.
  expect([client.node('Canvas/MainUI/bottom/left/btn6').active, SceneModel.funopenshow]).toEqual([true, false])
})

test('an unlock popup that loads late waits for the fight that has begun meanwhile', async () => {
  await login(103)
  await game.edit({ checkpoint: 104 })
  // The fight begins between the request for the popup and its arrival: the flag is raised first,
  // and then the real file is delivered.
  intercept(FUNOPEN, async () => {
    await Promise.resolve()
    SceneModel.inGame = true
  })
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.pass(1)
  expect(UIMgr.isShow(FUNOPEN)).toBe(false)
  SceneModel.inGame = false
  await game.pass(0.5)
  expect(UIMgr.isShow(FUNOPEN)).toBe(true)
})

test('a fight waits until its figures are painted, but not for ever', async () => {
  await login()
  let arrive = () => {}
  // Keeps the callback instead of calling it, so the figures stay unpainted until the test says
  // so.
  const whenPainted = vi.spyOn(figureDrawings, 'whenPainted').mockImplementation((_, done) => {
    arrive = done
  })
  orderFight()
  await game.pass(2)
  expect(SceneModel.running).toBe(false)
  MsgMgr.emit('BLACKTIMEOUT')
  // The figures arrive after the timeout has already started the fight; the late call must not
  // stop it.
  arrive()
  whenPainted.mockRestore()
  expect(SceneModel.running).toBe(true)
})

function tellStory(): void {
  // Any dialogue row will do, but the table must hold at least one.
  PlotMgr.exePlot(Object.values(DBMgr.data.DramaplotDB).find(({ Types }) => Types === PlotType.DIALOGUE)!)
}

test('a story whose window fails to load is offered again', async () => {
  await login()
  failLoad(PLOT)
  tellStory()
  await game.pass(1)
  expectFailedLoad()
  // Agreeing to the alert tries again, and this time the window loads.
  await game.tap(`${ALERT}:ok`)
  expect(UIMgr.isShow(PLOT)).toBe(true)
})

const covers: Record<string, () => unknown> = {
  'a story': tellStory,
  'the naming window': () => UIMgr.show(RENAME),
  "the tutorial's overlay": () => Object.assign(client.node('Canvas/MainUI/guide'), { active: true }),
  "a fight's curtain": () => client.get('Canvas/MainUI', MainUI).curtain.drop(() => {}),
}

test.each(Object.keys(covers).flatMap(cover => [true, false].map(isFirst => ({ cover, isFirst }))))(
  'an alert can be answered with $cover on the screen (the alert came first: $isFirst)',
  async ({ cover, isFirst }) => {
    await login()
    const answers: boolean[] = []
    // The same two steps in either order, since what opens last might lie on top and swallow the
    // tap.
    const steps = [() => TipMgr.alert('继续？', ok => answers.push(ok)), covers[cover]!]
    for (const step of isFirst ? steps : steps.reverse()) {
      step()
      await game.pass(1)
    }
    await game.tap(`${ALERT}:ok`)
    // Exactly one answer: neither a lost tap nor a doubled one passes.
    expect(answers).toEqual([true])
  },
)

test('a login that has expired at the result is not taken for a result to send again', async () => {
  await login()
  await fight.start()
  // Planted after the start, so login and fight work and just the request at the result finds the
  // session expired.
  game.server.refuse(10103, Ret.NO_SESSION)
  await win()
  expect(client.seesLang(2029)).toBe(true)
})
