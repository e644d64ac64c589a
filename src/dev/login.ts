import { assets } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'

/** Reads the config tables and enters the local server with a new account, as windows need it. */
export async function login(origin: string): Promise<void> {
  await new Promise(done => assets.load('bytes', 'data/db', done))
  DBMgr.parse()
  Http.gateway = `${origin}/gate/api/`
  Http.url = `${origin}/s1/api/`
  const account = { loginType: 'local', code: `shot${Math.random()}` }
  const { gameSessionKey, openId } = await new Promise<{ gameSessionKey: string; openId: string }>(done =>
    Http.sendGateway(10001, account, done),
  )
  Http.session = gameSessionKey
  UserModel.instance.logindata = await new Promise(done => Http.send(10001, { ...account, code: openId, sId: 1 }, done))
  Http.session = UserModel.instance.logindata?.gameSessionKey ?? ''
}
