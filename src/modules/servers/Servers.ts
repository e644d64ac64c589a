/*
 * Shows the servers by tab and keeps what it shows in the static fields of ServerModel, which
 * outlive the window. Opening empties the first two tabs and asks the platform for the list; the
 * answer leads to fill, which sorts the servers, marks where the player has roles and draws the
 * selected tab. After that, a touch on a tab comes in as UPDATESERVERS and just draws again from
 * the stored lists.
 */
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import type { AccountRole, ServerRecord } from '#platform/gateway.ts'
import { Global } from '#src/Global.ts'
import { StartPop } from '#src/StartPop.ts'
import { Dialog } from '../tips/Dialog.ts'
import { type ServerGroup, ServerModel } from './ServerModel.ts'
import { isListed, serversOf, statusIcon } from './status.ts'

const LOADING_TEXT = '正在获取服务器列表……'
const NO_ROLE = '还没有角色，请到其他分类中选择服务器'
const NO_SERVER = '暂时没有可以进入的服务器'
/** The tab of the servers where the player has a role. */
const OWN_SERVERS_TAB = 1

/** Lets the player choose a game server before the login. */
export class Servers extends Dialog {
  protected override layer = Layer.CANVAS
  private readonly tabs = this.need('tabs', UIScrollView<ServerGroup>)
  private readonly list = this.need('scrollview', UIScrollView<ServerRecord>)
  private readonly prev = this.need('prev', Label)
  private readonly tag = this.need('tag', Sprite)
  private readonly hint = this.need('hint', Label)

  override init(): void {
    this.popup = Entrance.POP
    this.hear('UPDATESERVERS', this.showTab)
    this.tap('btn_denglu_guanbi', this.hide)
  }

  override start(): void {
    ServerModel.tabs[0] = []
    ServerModel.tabs[OWN_SERVERS_TAB] = []
    this.prev.text = StartPop.lang1
    this.tag.node.active = false
    this.hint.text = LOADING_TEXT
    Global.platform?.getServers(() => {
      // The answer may come after the window is gone, when its labels and lists must no longer be
      // touched.
      if (this.valid) this.fill()
    })
  }

  private fill(): void {
    const { servers, gatewaydata } = Global.platform ?? {}
    if (!servers) return
    const roles = gatewaydata?.loginAdditionInfo.userServerMap ?? []
    // Keyed by server id, so a role that keepRole has put in twice counts once.
    const mys: Record<string, AccountRole> = Object.fromEntries(roles.map(role => [role.sId, role]))
    const listed = serversOf(servers).filter(server => isListed(server, Global.audit))
    for (const server of listed) server.mys = mys
    ServerModel.tabs[OWN_SERVERS_TAB] = listed.filter(({ id }) => mys[id])
    // The second entry stands for the last login; keepRole enters the current role twice so that
    // it also lands there.
    const last = listed.find(({ id }) => id === roles[1]?.sId)
    if (last) this.showLast(last)
    // Needs tabs[1] filled already, since it takes that list for the group of the player's own
    // servers.
    ServerModel.initServerGroup(servers.serverMap)
    ServerModel.tabs[0] = ServerModel.setRecommendServer(servers.serverMap)
    // the list may have lost groups since the tab was chosen
    if (!ServerModel.arrGroup[ServerModel.tab]) ServerModel.tab = 0
    this.showTab()
  }

  private showLast(server: ServerRecord): void {
    this.prev.text = server.name
    this.tag.node.active = true
    this.tag.src = `ui/login#${statusIcon(server, 'last')}`
  }

  private showTab(): void {
    const shown = ServerModel.tabs[ServerModel.tab] ?? []
    this.list.setDataList(shown)
    this.tabs.setDataList(ServerModel.arrGroup)
    this.hint.text = shown.length ? '' : ServerModel.tab === OWN_SERVERS_TAB ? NO_ROLE : NO_SERVER
  }

  override hide(): void {
    super.hide()
    Global.platform?.btnSound()
    MsgMgr.emit('SERVERSCMP')
  }
}
