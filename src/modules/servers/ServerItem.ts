/*
 * Shows one server with its status and the player's role there, and makes it the current server
 * when touched. onLoad binds the touch, showItem stores the record that choose later needs, and
 * choose closes the window.
 */
import { Component, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ServerRecord } from '#platform/gateway.ts'
import { Global } from '#src/Global.ts'
import { openingText, Status, statusIcon, statusOf } from './status.ts'

/** One server of the list, with the player's role there. */
export class ServerItem extends Component {
  private readonly recommend = this.need('recommend')
  private readonly lb = this.need('lb', Label)
  private readonly tag = this.need('tag', Sprite)
  private readonly roleName = this.need('name', Label)
  private readonly lv = this.need('lv', Label)
  private readonly label = this.need('label')
  private server: ServerRecord | undefined

  override onLoad(): void {
    this.node.on('touchend', this.choose, this)
  }

  showItem(server: ServerRecord): void {
    this.server = server
    const role = server.mys?.[server.id]
    this.recommend.active = server.recommend === '1'
    this.lb.text = server.name
    this.tag.src = `ui/login#${statusIcon(server, 'list')}`
    const waits = statusOf(server) === Status.NOT_OPEN
    // The name line serves two ends: a server not yet open shows its opening text even if a role
    // exists; otherwise the role's name shows, or the line is hidden.
    this.roleName.text = waits ? openingText(server) : (role?.rName ?? '')
    this.roleName.node.active = waits || role !== undefined
    this.lv.text = role?.rLv ?? ''
    this.lv.node.active = role !== undefined
    this.label.active = role !== undefined
  }

  private choose(): void {
    const { platform } = Global
    // Before the first showItem there is no server, so a touch does nothing.
    if (!platform || !this.server) return
    platform.btnSound()
    // a slow one would let him in after all
    Http.endLogin()
    // Set before hiding, because closing is what passes the choice on.
    platform.curserver = this.server
    // the window tells the login screen
    UIMgr.hide(UIEnums.SERVERS)
  }
}
