/*
 * Samples the request tool with six added parameters, with the command list open, and with a
 * command chosen.
 */
import { EditBox, type Node, sendTouch } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { GmCommand } from '#model/gm.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The second tab comes first, since the filter field belongs to its group, which starts inactive.
 */
function listCommands(root: Node): void {
  sendTouch(root.need('menu/btn2'))
  root.need('gmGroup/xiala', EditBox).type('')
}

export default [
  { name: 'request', after: root => [1, 2, 3, 4, 5, 6].map(() => sendTouch(root.need('rqstGroup/btnAdd'))) },
  { name: 'commands', after: listCommands },
  {
    name: 'chosen',
    after(root) {
      listCommands(root)
      MsgMgr.emit('REQUESTTESTITEMHANDLE', GmCommand.HERO)
    },
  },
] satisfies Sample[]
