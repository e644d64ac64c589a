/*
 * Draws one entry of the server list's tab column and turns a touch on it into the selection that
 * ServerModel.tab holds, then tells listeners through UPDATESERVERS.
 */
import { showChosen } from '#common/showChosen.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Global } from '#src/Global.ts'
import { type ServerGroup, ServerModel } from './ServerModel.ts'

declare module '#types' {
  interface Events {
    /** Another tab of the server list was chosen. */
    UPDATESERVERS: []
  }
}

/** One tab of the server list. */
export class ServerTab extends Component {
  private readonly lb = this.need('lb', Label)
  private index = 0

  override onLoad(): void {
    this.node.on('touchend', this.choose, this)
  }

  showItem({ subType }: ServerGroup, index: number): void {
    this.index = index
    showChosen(this.lb, subType, index === ServerModel.tab)
  }

  private choose(): void {
    Global.platform?.btnSound()
    if (this.index === ServerModel.tab) return
    // Set before the event goes out, because Servers.showTab reads ServerModel.tab when it handles
    // UPDATESERVERS.
    ServerModel.tab = this.index
    MsgMgr.emit('UPDATESERVERS')
  }
}
