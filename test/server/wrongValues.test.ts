import { createContext, Script } from 'node:vm'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { seeded } from '#server/chance.ts'
import { enterGame } from '#server/features/login.ts'
import { features } from '#server/features.ts'
import { routesOf } from '#server/handlers.ts'
import type { Player } from '#server/Player.ts'
import { Refusal } from '#server/refusal.ts'
import { newRole, type Role } from './play.ts'

/**
 * Every handler gets every wrong value in each field that it reads, one field at a time. The other fields hold
 * `FITTING`, which the readers take for a value that passes, so that the wrong one gets as far into the rule as it can.
 */
const { FITTING, askWith } = vi.hoisted(() => {
  const FITTING = 'fitting'
  const askWith = (given: Record<string, unknown>, onRead?: (field: string) => void) =>
    new Proxy(given, {
      get(_, field) {
        if (typeof field !== 'string') return undefined
        onRead?.(field)
        return Object.hasOwn(given, field) ? given[field] : FITTING
      },
    })
  return { FITTING, askWith }
})

vi.mock('#server/read.ts', async load => {
  const real = await load<typeof import('#server/read.ts')>()
  const { DBMgr } = await import('#managers/DBMgr.ts')
  const or = (value: unknown, fitting: unknown) => (value === FITTING ? fitting : value)
  const FIRST_HERO = 1004
  return {
    ...real,
    whole: (value, min = 0, max = undefined) =>
      real.whole(or(value, Math.min(Math.max(min, 1), max ?? min + 1)), min, max),
    count: (value, max) => real.count(or(value, 1), max),
    amount: value => real.amount(or(value, 1000)),
    flag: value => real.flag(or(value, true)),
    fields: value => real.fields(or(value, askWith({}))),
    list: (value, read, longest) => real.list(or(value, [FITTING]), read, longest),
    ids: (value, longest) => real.ids(or(value, [FIRST_HERO]), longest),
    entries: (value, read, longest) => real.entries(or(value, { [FIRST_HERO]: FITTING }), read, longest),
    row: (table, id) => real.row(table, or(id, Object.keys(DBMgr.data[table])[0])),
    owned: (map, id, message) => real.owned(map, or(id, Object.keys(map ?? {})[0]), message),
  } satisfies typeof real
})

vi.mock('#server/calendar.ts', async load => {
  const real = await load<typeof import('#server/calendar.ts')>()
  const firstOf = (template?: number) =>
    Object.values(DBMgr.data.activityDB).find(({ activityId }) => activityId === (template ?? activityId))?.id
  return {
    ...real,
    openActivity: (player, id, template) =>
      real.openActivity(player, id === FITTING ? firstOf(template) : id, template),
  } satisfies typeof real
})

/** No reader lets it pass: where it turns up in a save, a value was stored unread. */
const JUNK = { junk: true }
const HUGE = 2 ** 40
const WRONG: readonly unknown[] = [
  ...[undefined, null, true, '', 'abc', '__proto__', JUNK],
  ...[0, -1, 1.5, HUGE, 1e300],
  ...[[], [JUNK], [-1], [1004, 1004], { 3: -1 }, { 3: 0.5 }, { 3: HUGE }, JSON.parse('{"__proto__":1}')],
]
const ENDLESS_LOOP_MS = 5000

type Run = (player: Player, ask: Record<string, unknown>) => unknown

const routes = routesOf(features)
const visitor = ({ record }: Player) => ({ openId: record.openId, host: 'localhost' })
/** By id, so that what begins a flow mostly comes before what ends it. */
const cases: (readonly [name: string, run: Run])[] = [
  ...[...routes.messages]
    .sort(([one], [other]) => one - other)
    .map(([id, handler]): [string, Run] => [`message ${id}`, (player, ask) => handler(player, ask, player.turn)]),
  ...[...routes.gateway].map(([id, handler]): [string, Run] => [
    `gateway message ${id}`,
    (player, ask) => handler(visitor(player), ask, player.turn),
  ]),
  ['the login', (player, ask) => enterGame(visitor(player), ask, player.turn)],
  ...features
    .flatMap(({ commands = {} }) => Object.entries(commands))
    .map(([id, command]): [string, Run] => [
      `command ${id}`,
      (player, { first, second, third }) => command(player, [first, second, third].map(String)),
    ]),
]

let role: Role

beforeAll(() => {
  vi.stubEnv('GM_LOGIN', '1')
  vi.spyOn(Math, 'random').mockImplementation(seeded(1))
  role = newRole({ grown: true })
})
afterAll(() => vi.unstubAllEnvs())

/** Only a script's time limit can end a loop that never yields. */
const watchdog = { script: new Script('act()'), context: createContext({}) }

/** Answers what is wrong with the outcome, if anything. The commit itself throws on NaN and on bad counts. */
function faultOf(run: Run, ask: Record<string, unknown>): string | undefined {
  const before = JSON.stringify(role.record)
  try {
    watchdog.context.act = () => role.change(player => run(player, ask))
    watchdog.script.runInContext(watchdog.context, { timeout: ENDLESS_LOOP_MS })
  } catch (error) {
    if (!(error instanceof Refusal)) return `${error} ${error instanceof Error ? /at .*/.exec(error.stack ?? '') : ''}`
    return JSON.stringify(role.record) === before ? undefined : 'the refusal has changed the player'
  }
  const saved = JSON.stringify([role.record, role.server.state.world(role.record.sId)])
  return saved.includes('"junk"') ? 'the value is saved unread' : undefined
}

test.each(cases)('%s takes wrong values without harm', (_, run) => {
  const { state } = role.server
  const start = { players: [role.record], worlds: [state.world(role.record.sId)], shared: state.shared }
  const faults: string[] = []
  // grows while it is walked: a wrong value may lead to fields that were not read before
  const fields = new Set<string>()
  const attempt = (given: Record<string, unknown>) => {
    const ask = askWith(given, field => fields.add(field))
    const fault = faultOf(run, ask)
    if (fault) faults.push(`${JSON.stringify(given)}: ${fault}`)
  }
  const attemptAndUndo = (given: Record<string, unknown>) => {
    attempt(given)
    state.keep(start)
  }
  attemptAndUndo({})
  for (const field of fields) for (const value of WRONG) if (!faults.length) attemptAndUndo({ [field]: value })
  attemptAndUndo(Object.fromEntries([...fields].map(field => [field, undefined])))
  // What a fitting request does stays, for the messages that go on from it.
  attempt({})
  expect(faults).toEqual([])
})
