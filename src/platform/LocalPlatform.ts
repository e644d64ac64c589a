import { platform } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { ChannelPlatform, type Entry, testLogin } from './ChannelPlatform.ts'
import { gatewayAddress } from './channelGateway.ts'
import type { GatewayLoginReply } from './gateway.ts'

/** A test account's id begins with the number of its server. */
const ACCOUNTS_PER_SERVER = 10_000

/** The channel of browser builds: an id is the account, and one server answers for the gateway too. */
export class LocalPlatform extends ChannelPlatform {
  protected override _platformname = 'local'

  constructor() {
    super()
    Http.gateway = Global.server || gatewayAddress()
    Http.url = Http.gateway
    if (!Global.testid) this.pollNotices()
  }

  /** There is no SDK. */
  override callSDK(): void {}

  /** Vouchers are the only money here. Whoever has enough of them never gets to the channel. */
  override pay(): void {
    TipMgr.showTip('代金符不足，此处暂无其他支付方式')
  }

  override getServers(done?: () => void): void {
    this.ask(10101, {}, servers => {
      this.servers = servers
      MsgMgr.emit('SERVERSCMP')
      done?.()
    })
  }

  override login(): void {
    if (Global.testid || this.gatewaydata) this.loginGameServer()
    else this.loginGateway()
  }

  override loginout(): void {
    platform.restart()
  }

  override loginGateway(): void {
    // A player who opens a build without an account of its own keeps the one that this device gives him.
    if (Global.isNative || !Global.playerId) void this.localPlayer
    Global.playerName = Global.playerId
    this.checkAgreement(Global.playerId)
    this.askLogin()
  }

  protected override known(reply: GatewayLoginReply): void {
    UserModel.instance.servertime = reply.systemTime
    Http.gatesession = reply.gameSessionKey
    this.setServerInfo(reply)
    this.getServers()
  }

  protected override entry(): Entry | undefined {
    const { testid, loginType } = Global
    const entry = testid
      ? { ...testLogin(testid), sId: Math.floor(Number(testid) / ACCOUNTS_PER_SERVER) }
      : super.entry()
    return entry && { ...entry, ...(loginType && { loginType }) }
  }
}
