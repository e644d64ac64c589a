import { afterEach, expect, vi } from 'vitest'
import splash from '#assets/prefab/start/Splash.tsx'
import { assets, make, memoryStorage, type Node, platform, sources, stage } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ReplyData } from '#koru/net/protocol.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { UserModel } from '#model/UserModel.ts'
import { seeded } from '#server/chance.ts'
import { Player } from '#server/Player.ts'
import { prepare } from '#server/prepare.ts'
import { Turn } from '#server/Turn.ts'
import { forgetLogin, login, logout } from '#src/dev/login.ts'
import { passGuides } from '#src/dev/passGuides.ts'
import { showBareScreen, showMainScreen } from '#src/dev/screens.ts'
import { start } from '#src/start.ts'
import type { Answer, Ask, EventName, Events, MessageId } from '#types'
import { packDb } from '../scripts/packDb.ts'
import { client } from './client.ts'
import { expectSameData } from './game/inSync.ts'
import { Link } from './game/Link.ts'
import { collectWarnings, takeWarnings } from './game/warnings.ts'
import { useTables } from './tables.ts'

/** What a player is to have; or, for what a set-up does not know, a function that changes him on the server. */
type Change = PlayerSetup | ((player: Player) => void)

interface Options {
  /** On the real main screen, in place of empty layers in which locked windows open too. */
  main?: boolean
  /** When the player is made and logs in; without it on a Wednesday at noon. */
  at?: Date | number
  /** Changes him further, after the set-up. */
  edit?(player: Player): void
}

/** Its reply only carries patches. */
const KEEP_ALIVE = 13712
const FIRST_ACCOUNT = 'tester'
const WEDNESDAY_NOON = new Date(2027, 0, 13, 12)
/** Seconds in which a window's entrance ends, and a second tap is no double tap any more. */
const BEAT = 0.5
/** In this time all short timers of a login have run out. */
const LAST_TIMERS_MS = 5 * SECOND_MS
/** A client that asks again at every answer would never come to rest. */
const MAX_ROUNDS = 200

let link = new Link()
let account = FIRST_ACCOUNT
let onMainScreen = false
const knownAccounts = new Set<string>()

client.begin()
useTables()
Object.assign(platform, { launchAddress: 'http://localhost/' })
collectWarnings()

afterEach(async () => {
  if (vi.isFakeTimers()) await quiet()
  expect(takeWarnings(), 'warnings').toEqual([])
  expect(link.takeUnusedFaults(), 'messages that were to fail, but were never sent').toEqual([])
})

/**
 * The screenless client, logged in to a local server in the same process; `client` reads its screen. Client and server
 * share one clock, which moves only as the test says. Any warning of either fails the test.
 */
export const game = {
  /** A new server and a new device, and on them a player who is set up so. Chance runs the same way every time. */
  async login(setup?: Change, { main = false, at = WEDNESDAY_NOON, edit }: Options = {}): Promise<void> {
    beginAnew(at)
    onMainScreen = main
    await enter(setup, edit)
  },

  /** A new server and a new device, on which the client starts as in a browser: nobody is logged in yet. */
  async launch(): Promise<void> {
    beginAnew(WEDNESDAY_NOON)
    Object.assign(platform, { launchAddress: `http://localhost/?playerId=${account}` })
    // a client on a developer's machine logs all that it does
    console.log = () => {}
    sources.bytes = packDb
    stage.canvas.add(make(splash))
    start()
    await game.settle()
  },

  /** The client forgets all but what the device has stored, and logs the same player in anew. */
  reload: (): Promise<void> => game.switchTo(account),

  /** Logs another account in to the same server, for what players do to each other. The first one is "tester". */
  async switchTo(other: string, setup?: Change): Promise<void> {
    await quiet()
    const { now } = game
    leave()
    vi.setSystemTime(now)
    account = other
    await enter(setup)
  },

  /** What was asked, and what shall go wrong: `game.server.refuse(11302)`. */
  get server(): Link {
    return link
  },

  /** The player as the server has him now, to be read only. */
  get player(): Player {
    const record = link.state.players.get(UserModel.instance.uId)
    if (!record) throw new Error('Nobody is logged in')
    return new Player(record, new Turn(link.state))
  },

  /** Changes the player on the server, as another feature would, and lets the client hear of it. */
  async edit(change: Change): Promise<void> {
    changePlayer(change)
    Http.send(KEEP_ALIVE)
    await game.settle()
  },

  /** Sends a request and answers its reply. A refusal rejects, with the server's message. */
  async ask<K extends MessageId>(id: K, params?: Ask<K>): Promise<Answer<K> & ReplyData> {
    let reply: (Answer<K> & ReplyData) | undefined
    let refusal = 'got no reply'
    Http.send(
      id,
      params,
      answer => {
        reply = answer
      },
      0,
      ({ data }) => {
        refusal = `was refused with ${data.ret}: ${data.message}`
      },
    )
    await game.settle()
    if (!reply) throw new Error(`Message ${id} ${refusal}`)
    return reply
  },

  /** Opens a window, by a message with data where one is given, and answers its root once it has its replies. */
  async open<K extends EventName>(id: WindowId, event?: K, data?: Events[K][0]): Promise<Node> {
    if (event) UIMgr.dispatch(id, event, data)
    else UIMgr.show(id)
    await game.pass(BEAT)
    if (!UIMgr.isShow(id)) throw new Error(`${id} did not open. ${link.refusals.at(-1) ?? ''}`)
    return client.window(id)
  },

  /** Taps a node, and waits for the replies and the windows that follow. */
  async tap(at: string | Node): Promise<void> {
    client.tap(at)
    await game.pass(BEAT)
  },

  /** Waits until all replies and prefabs are in, and a frame has passed that asked for no more. */
  async settle(): Promise<void> {
    for (let round = 0; round < MAX_ROUNDS; round++) {
      await quiet()
      frame()
      await nextTurn()
      if (!isBusy()) return
    }
    throw new Error(`The client asks anew in every frame, last for ${link.requests.at(-1)?.id}`)
  },

  /** Lives through so many seconds: frames, timers, requests and both clocks. */
  async pass(seconds = 0): Promise<void> {
    for (let left = Math.round(seconds * stage.rate); left > 1; left--) {
      await quiet()
      frame()
    }
    await game.settle()
  },

  /** Puts both clocks to another time, such as `game.now + DAY_MS`, and lets the countdowns notice. */
  async skipTo(time: Date | number): Promise<void> {
    vi.setSystemTime(time)
    await game.pass(1 + BEAT)
  },

  /** The time of client and server, in milliseconds. */
  get now(): number {
    return Date.now()
  },

  /** Fails where the client's copy of the player, or a reply that a model keeps, differs from the server's. */
  expectInSync(): void {
    expectSameData(game.player.record)
  },

  takeWarnings,
}

function beginAnew(at: Date | number): void {
  if (!vi.isFakeTimers()) {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] })
  }
  leave()
  vi.setSystemTime(at)
  if (!vi.isMockFunction(Math.random)) Math.random = seeded(1)
  platform.storage = memoryStorage()
  link = new Link()
  knownAccounts.clear()
  account = FIRST_ACCOUNT
}

function changePlayer(change: Change): void {
  link.edit(UserModel.instance.uId, typeof change === 'function' ? change : player => prepare(player, change))
}

/** A role exists only after its first login, so one that is to be changed logs in twice. */
async function enter(...changes: (Change | undefined)[]): Promise<void> {
  await login(account, quiet)
  const [setup] = changes
  const isNewAccount = !knownAccounts.has(account)
  knownAccounts.add(account)
  if (isNewAccount) {
    const requestCount = link.requests.length
    await passGuides(typeof setup === 'object' ? setup.guides : undefined, quiet)
    // the set-up's requests are not the player's
    link.requests.splice(requestCount)
  }
  if (changes.some(Boolean)) {
    for (const change of changes) if (change) changePlayer(change)
    logout()
    forgetLogin()
    await login(account, quiet)
  }
  if (onMainScreen) await showMainScreen()
  else showBareScreen()
  await game.settle()
}

function leave(): void {
  logout()
  vi.advanceTimersByTime(LAST_TIMERS_MS)
  forgetLogin()
}

export function frame(): void {
  vi.advanceTimersByTime(SECOND_MS / stage.rate)
  stage.step()
}

const isBusy = () => link.isBusy || assets.loading > 0
const nextTurn = () => new Promise(resolve => setImmediate(resolve))

/** Waits for what is on its way; no time passes. */
export async function quiet(): Promise<void> {
  let rounds = 0
  do {
    if (link.isBusy && ++rounds > MAX_ROUNDS) {
      throw new Error(`The client asks anew at every reply, last for ${link.requests.at(-1)?.id}`)
    }
    link.deliver()
    await nextTurn()
  } while (isBusy())
}
