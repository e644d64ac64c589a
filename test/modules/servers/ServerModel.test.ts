/*
 * Checks which servers are recommended, chosen by default, listed in groups and offered on the
 * login screen. The models read the platform and the audit flag from Global, so these are put back
 * before each test, while the server lists are made up on the spot. A higher number stands for a
 * newer server, and one with FULL roles or more counts as full.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { UserModel } from '#model/UserModel.ts'
import { chooseServer } from '#modules/servers/choice.ts'
import { ServerModel } from '#modules/servers/ServerModel.ts'
import type { ServerRecord } from '#platform/gateway.ts'
import { PlatformBase } from '#platform/PlatformBase.ts'
import { Global } from '#src/Global.ts'

const FULL = 2000
const channel = new PlatformBase()

beforeEach(() => {
  Global.platform = channel
  Global.audit = false
  channel.serverInfo = { uId: 1, roleNum: 100, serverOpenPlanTime: 0 }
})

/** Servers 1, 2, 3... with so many roles each; what else is given holds for all. */
function servers(roles: number[], more: Partial<ServerRecord> = {}): ServerRecord[] {
  return roles.map((roleNum, i) => ({
    id: i + 1,
    name: `s${i + 1}`,
    url: '',
    status: 2,
    roleNum,
    recommend: '',
    openTime: 0,
    groupId: 0,
    subType: '',
    subTypeSort: 0,
    orderIndex: i + 1,
    ...more,
  }))
}

const ids = (list: readonly ServerRecord[] = []) => list.map(({ id }) => id)

test.each([
  ['the newest', [0, 0, 0, 0, 0, 0], [6, 5, 4, 3, 2]],
  ['the emptiest in place of full ones', [30, 10, 20, FULL, FULL, 5, FULL, 9], [8, 6, 2, 3, 1]],
  ['the newest of equally empty ones', [10, 10, 10, FULL, FULL, FULL, FULL], [3, 2, 1]],
  ['none that is full while there is another', [FULL, 7, FULL], [2]],
  ['nothing of nothing', [], []],
])('recommends %s', (_, roles, expected) => {
  const list = servers(roles)
  expect(ids(ServerModel.setRecommendServer(list))).toEqual(expected)
  // The chosen ones are also marked in the list itself, which keeps its own order; hence the
  // sorted comparison.
  expect(ids(list.filter(({ recommend }) => recommend === '1'))).toEqual(expected.toSorted((a, b) => a - b))
})

test('where all are full, any one will do', () => {
  // A fixed draw of 0.9 falls on server 1, the oldest and fullest of the three, so neither age nor
  // room decides here.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0.9)
  expect(ids(ServerModel.setRecommendServer(servers([FULL + 2, FULL + 1, FULL])))).toEqual([1])
})

test('accounts are spread over servers that open together', () => {
  // The clock is in milliseconds and the opening in seconds: one hour ahead.
  const opening = UserModel.instance.servertime / 1000 + 3600
  channel.serverInfo = { uId: 2.5 * FULL, roleNum: 0, serverOpenPlanTime: opening }
  expect(ids(ServerModel.setRecommendServer(servers([0, 0, 0, 0, 0, 0, 0])))).toEqual([3, 4, 5])
  // Account 5000 at 2000 for each server makes 2.5, so two servers are passed over and the third
  // is chosen. Account 10000 makes 5 and gets none, even out of six, so callers must expect
  // undefined.
  expect(ServerModel.setDefaultServer(servers([0, 0, 0, 0]))?.id).toBe(3)
  channel.serverInfo.uId = 5 * FULL
  expect(ServerModel.setDefaultServer(servers([0, 0, 0, 0, 0, 0]))).toBeUndefined()
})

test('groups come in their order, and store reviews have servers of their own', () => {
  const list = [
    ...servers([0, 0], { subType: '新区', subTypeSort: 2 }),
    ...servers([0], { id: 7 }),
    ...servers([0], { id: 8, status: '7' }),
  ]
  const shown = () => {
    ServerModel.initServerGroup(list)
    // Builds the groups anew, as the audit flag decides what goes in, and looks only at those
    // after the first two. Servers without a group name come under the heading for all.
    return ServerModel.arrGroup.slice(2).map(({ subType, servers: own }) => `${subType} ${ids(own)}`)
  }
  expect(shown()).toEqual(['所有服务器 7', '新区 1,2'])
  Global.audit = true
  expect(shown()).toEqual(['所有服务器 8'])
})

test.each<[string, number, string, boolean, number | undefined]>([
  ['the last one', 2, '2', false, 2],
  ['any in place of a last one that is gone', 9, '2', false, 3],
  ['none but those of the review', 2, '7', true, 1],
  ['nothing where only the review has servers', 1, '7', false, undefined],
])('the login screen offers %s', (_, lastServerId, status, audit, expected) => {
  Global.audit = audit
  channel.servers = { serverMap: servers([0, 0, 0], { status }) }
  channel.gatewaydata = {
    gameSessionKey: '',
    systemTime: 0,
    openId: '',
    uId: 1,
    loginAdditionInfo: {
      baseInfo: { realAuth: 1, age: 30 },
      userServerMap: [],
      lastServerId,
      roleNum: 0,
      serverOpenPlanTime: 0,
    },
  }
  expect(chooseServer(channel)?.id).toBe(expected)
})
