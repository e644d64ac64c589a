/*
 * Logs in through the test game and feeds the client null, wrong or missing values where it
 * expects maps. The checks read the state that is left on the client or on the test server's
 * player.
 */
import { expect, test } from 'vitest'
import { UserModel } from '#model/UserModel.ts'
import { keepRole } from '#modules/servers/roles.ts'
import { Global } from '#src/Global.ts'
import { game } from '#test/game.ts'
import { optData } from '#utils/optData.ts'

const user = UserModel.instance

test('the main screen starts for a player whose gift offers are null', async () => {
  await game.login(({ info }) => Object.assign(info, { tlgMap: null }), { main: true })
  expect(user.info.tlgMap).toEqual({})
})

test('a new account whose list of roles is null gets its first one', async () => {
  await game.login()
  const account = { userServerMap: null }
  Object.assign(Global, { platform: { gatewaydata: { loginAdditionInfo: account } } })
  keepRole()
  // Global is shared, so the platform is taken away before the assertion, which could otherwise
  // fail and leave it set.
  Global.platform = undefined
  expect(account.userServerMap).toHaveLength(2)
})

test.each([{ '@set': { heroMap: null } }, { '@set': { heroMap: 7 } }, { '@del': 'heroMap' }])(
  'the heroes outlast the patch %j',
  async patch => {
    await game.login()
    // The patch travels with the next reply that the client handles, so a request has to follow
    // before the heroes are checked.
    optData({ 10001: { loginAdditionInfo: patch } })
    await game.pass(1)
    user.updateHeroList()
    expect(Object.keys(user.info.heroMap)).toHaveLength(3)
  },
)

test('saving an early scene of the story again does not make the next name free', async () => {
  await game.login()
  await game.ask(10402, { num: 0 })
  await game.ask(11402, { name: '青莲居士' })
  expect(game.player.info.changeNameNum).toBe(1)
})
