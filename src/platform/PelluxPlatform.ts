/*
 * Takes the account from the phone SDK's login answer, logs it in at the gateway, and lets a later
 * `login` go on to the chosen game server. SDK calls return no result that is used here: the
 * outcome comes back through the handlers that the constructor registers. Payments lock their
 * product until the SDK reports an end or the lock runs out.
 */
import { platform } from '#engine'
import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { channelSetting } from '#src/settings.ts'
import { hearSdk } from './answers.ts'
import { gatewayOf } from './channelGateway.ts'
import { GatePlatform } from './GatePlatform.ts'
import type { LoginCallback } from './PlatformBase.ts'

/** Holds until the SDK has answered, at the longest. */
const PAY_LOCK = 600_000

/** The partner's Android builds. */
export class PelluxPlatform extends GatePlatform {
  protected override _platformname = 'halvik'
  protected override _groupcode = channelSetting('PELLUX', 'GROUP_KEY')
  /** The account that the SDK has logged in. */
  private account = ''

  constructor() {
    super()
    hearSdk({
      loginServer: answer => this.loginGateway(answer),
      payCallBack: answer => this.payCallBack(answer),
      onLogoutSuccess: () => platform.restart(),
    })
    // Sets the gateway address, so it has to come before the SDK is asked for an account to send
    // there.
    this.begin(gatewayOf('PELLUX'))
    this.tryLogin()
  }

  /** The SDK's login goes on by itself; whoever still waits for it asks again. */
  override login(done?: LoginCallback): void {
    this._logincb = done
    // After a game server answers that the session has ended, the base clears `gatewaydata` and
    // calls this again; the kept account then goes straight back to the gateway.
    if (this.gatewaydata) this.loginGameServer()
    else if (this.account) this.enterGateway(this.account)
    else this.tryLogin()
  }

  override loginGateway(answer = ''): void {
    // Only the text before the first comma counts: "u7,x" gives "u7". An empty answer leaves the
    // earlier account in place.
    const [account] = answer.split(',')
    if (!account) return
    this.account = account
    this.enterGateway(account)
  }

  override loginout(): void {
    // The client restarts only once `onLogoutSuccess` arrives.
    this.sdk('loginout')
  }

  protected override report({ newUser }: LoginSnapshot): void {
    if (!newUser) this.sdk('setRoleInfo', this.roleInfo)
  }

  override roleLvUp(): void {
    this.sdk('roleLvUp', this.roleInfo)
  }

  private get roleInfo(): string {
    const { uId: id, userName: name, userLv: lv, gold } = UserModel.instance
    return JSON.stringify({ sid: this.curserver?.id, sname: this.curserver?.name, id, name, lv, gold })
  }

  override pay(rechargeId: number, orderId: string): void {
    const row = this.order(rechargeId, orderId, PAY_LOCK)
    if (!row) return
    const { userName, uId } = UserModel.instance
    const request = {
      ProductName: row.productName,
      PayMoney: row.price,
      CpOrderId: orderId,
      ExtraParams: row.priceParameter,
      ServerName: this.curserver?.name,
      RoleName: userName,
      ProdectId: row.id,
      CpServerId: this.curserver?.id,
      RoleId: uId,
      ProductDesc: row.productDesc,
    }
    this.sdk('pay', JSON.stringify(request))
  }

  /** "0" says that the payment failed, "1" that it has begun, "2" that it is done. */
  private payCallBack(answer: string): void {
    const [orderId = '', status] = answer.split(',')
    // "1" keeps the lock, so the same product is refused until a final answer or for 600,000 ms,
    // ten minutes.
    if (status !== '0' && status !== '2') return
    // With order "A5" noted for row 12, "A5,2" frees row 12.
    delete this._paylock[this._orders[orderId] ?? '']
    if (status === '0') this.payFailed()
  }
}
