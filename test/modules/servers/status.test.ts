/*
 * Checks that a server is held back by the time the game server has told, whatever the device
 * says.
 */
import { expect, test } from 'vitest'
import { UserModel } from '#model/UserModel.ts'
import { opensLater } from '#modules/servers/status.ts'
import type { ServerRecord } from '#platform/gateway.ts'

test('only the server’s clock, not the device’s, keeps players from a server that opens later', () => {
  const openTime = Date.now() + 60_000
  const server = { status: 4, openTime } as ServerRecord
  expect(opensLater(server)).toBe(false)
  // One second short of opening by the server's clock; until this is set, the device's minute
  // holds nobody back.
  UserModel.instance.servertime = openTime - 1000
  expect(opensLater(server)).toBe(true)
})
