import { Component, Label } from '#engine'
import { Global } from '../../Global.ts'
import { MsgMgr } from '../../koru/manager/MsgMgr.ts'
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
  private readonly selected = this.need('selected')
  private index = 0

  override onLoad(): void {
    this.node.on('touchend', this.choose, this)
  }

  showItem({ subType }: ServerGroup, index: number): void {
    const isChosen = index === ServerModel.tab
    this.index = index
    this.lb.text = subType
    this.lb.node.color = isChosen ? '#ffffff' : '#524c39'
    this.selected.active = isChosen
  }

  private choose(): void {
    Global.platform?.btnSound()
    if (this.index === ServerModel.tab) return
    ServerModel.tab = this.index
    MsgMgr.emit('UPDATESERVERS')
  }
}
