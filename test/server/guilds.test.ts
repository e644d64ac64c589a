import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { openFeatures } from '#test/tables.ts'
import { BareServer, type Role } from './play.ts'

const READY = { level: 30, checkpoint: 601, items: { 4: 5000 } }
const [OPEN_GUILD, GUILD_WITH_CHECK] = [1, 2]

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }))
afterEach(() => vi.useRealTimers())

function newServer(): BareServer {
  const server = new BareServer()
  openFeatures(Feature.GUILD)
  return server
}

const found = (role: Role, name = '四海盟') => role.ask(12504, { name, flag: 1, notice: '' })

test('an open guild takes a player at once; made-up officers accept him after a while', () => {
  const server = newServer()
  const [eager, patient] = [server.enter(READY), server.enter(READY)]
  eager.ask(12510, { gId: OPEN_GUILD })
  expect(eager.info.slefMember).toMatchObject({ guild: OPEN_GUILD, position: 3 })

  patient.ask(12506, { gId: GUILD_WITH_CHECK })
  expect(patient.ask(12501).applyList).toEqual([GUILD_WITH_CHECK])
  vi.advanceTimersByTime(30 * SECOND_MS)
  expect(patient.ask(12501).guildMemberMap?.[patient.uId]).toMatchObject({ position: 3 })
  expect(server.pushes).toContainEqual(expect.objectContaining({ to: [patient.uId], id: 100003 }))
})

test('a founded guild gets enough applicants for the duel', () => {
  const leader = newServer().enter(READY)
  found(leader)
  for (let minute = 0; minute < 12; minute++) {
    vi.advanceTimersByTime(MINUTE_MS)
    leader.ask(12508)
  }
  const members = Object.keys(leader.ask(12501).guildMemberMap ?? {})
  expect(members.length).toBeGreaterThanOrEqual(DBMgr.guildBattleActivenumber)
})
