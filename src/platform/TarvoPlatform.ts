/*
 * Adapts the publisher's login flow to the store a build went out through. The store code from the
 * SDK settles the server type, the question before exit and the way of updating. A login notes
 * whether it made the role, and the next role report hands that on and forgets it. Local runs use
 * the development gateway and the test servers.
 */
import { platform } from '#engine'
import { Http } from '#koru/net/Http.ts'
import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import { Global } from '#src/Global.ts'
import { gatewayOf } from './channelGateway.ts'
import type { Notices, ServerRecord } from './gateway.ts'
import { PublisherPlatform } from './PublisherPlatform.ts'
import { roleInfo } from './reports.ts'
import { mergeStates } from './serverList.ts'

/** The SDK could not fetch the servers. */
const NO_LIST = '1001'

/** The publisher's Android builds, which go out through many stores. */
export class TarvoPlatform extends PublisherPlatform {
  protected readonly _offical = new Set(['tarvogame', 'kuaibao', 'taptap'])
  /** Code of the store, once the SDK has told it. */
  protected _channel = ''
  /** The last login made the role, and the SDK has yet to hear of it. */
  protected _newUser = false

  constructor() {
    super()
    // Fields of this class get their values only once super() has returned. Begun from a base
    // constructor, the flow could meet an undefined _offical or _channel.
    this.begin()
  }

  protected override get settingName(): 'TARVO' {
    return 'TARVO'
  }

  override get os(): string {
    return Global.isIOS ? 'iOS' : 'Android'
  }

  override get channel(): string {
    // An empty answer is not kept, so the next read asks the SDK again.
    this._channel ||= this.sdk('getOstraChannel')
    return this._channel
  }

  override get isOfficial(): boolean {
    return this._offical.has(this.channel)
  }

  /** The store wants the player to be asked before he leaves. */
  get needExitInfo(): boolean {
    return this.isOfficial || this.channel === 'huawei'
  }

  protected override greet(): void {
    this.setSuperProperties()
  }

  protected override get answers(): Record<string, (text: string) => void> {
    return {
      ...super.answers,
      errorBack: code => {
        if (code === NO_LIST) this.noServers()
      },
    }
  }

  protected override meet(account: string): void {
    this.checkAgreement(account)
  }

  protected override sameAccount(account: string): void {
    if (!this.servers) this.logAccountIn(account)
  }

  protected override get serverType(): string {
    if (Global.isLocal) return 'test_server'
    // Replaces the first "server" only: "test_server" would turn into "test_channel".
    return this.isOfficial ? super.serverType : super.serverType.replace('server', 'channel')
  }

  protected override takeNotices(notices: Notices): void {
    Global.isQuestionActy = this.isOfficial
    super.takeNotices(notices)
  }

  protected override chooseGateway(): void {
    if (Global.isLocal) {
      Global.audit = false
      Http.gateway = gatewayOf('TARVO', 'DEVELOPMENT_')
    } else super.chooseGateway()
    // Worked out last, because it depends on the audit flag that the local branch has just set. A
    // local run is never online.
    Global.isOnline = !Global.isLocal && !Global.audit
  }

  /** The gateway knows how full the servers are. */
  protected override setServersState(servers: ServerRecord[]): void {
    // Handed to ask twice, so that the list can also be shown without the gateway's states.
    const show = () => this.showServers()
    this.ask(
      10101,
      {},
      ({ serverMap }) => {
        mergeStates(servers, serverMap)
        show()
      },
      show,
    )
  }

  protected override report(player: LoginSnapshot): void {
    this._newUser = player.newUser
    this.event('mgame_login')
    super.report(player)
  }

  protected override roleInfo(server: ServerRecord): string {
    const isNew = this._newUser
    // Cleared as it is read: the first report after such a login says newUser "1", a later one, as
    // at a level-up, "0".
    this._newUser = false
    return roleInfo(server, isNew)
  }

  protected override offlineGame(): void {
    this.loginout()
    platform.restart()
  }

  protected override exitGame(): void {
    if (this.needExitInfo) this.askExit()
    else this.sdk('exit')
  }

  override forceUpdate(): void {
    if (this.channel === 'taptap') this.sdk('callSDKFun', 'updateGame')
    else super.forceUpdate()
  }
}
