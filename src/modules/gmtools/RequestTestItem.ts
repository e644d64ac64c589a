import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Row } from '#model/db.ts'

declare module '#types' {
  interface Events {
    REQUESTTESTITEMHANDLE: [command: number]
  }
}

/** A command in the drop-down list of the game masters' window. */
export class RequestTestItem extends Component {
  private command = 0

  constructor() {
    super()
    this.node.on('touchend', () => MsgMgr.emit('REQUESTTESTITEMHANDLE', this.command))
  }

  showItem({ id, dec }: Row<'GMDB'>): void {
    this.command = id
    this.need('descLbl', Label).text = dec
  }
}
