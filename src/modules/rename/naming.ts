import type { EditBox } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { fitName } from './rules.ts'

declare module '#types' {
  interface Messages {
    11402: { ask: { name: string }; answer: object }
  }
}

/** The input takes no more than a name may have. */
export function limitToName(input: EditBox): void {
  input.node.on('edited', () => {
    input.text = fitName(input.text)
  })
}

/** The name that stands in an input. An empty one is refused with a toast. */
export function typedName(input: EditBox): string {
  const name = input.text.trim()
  if (!name) TipMgr.langTip(1231 /* 名字不能为空 */)
  return name
}

/** Asks for a name; once the server has accepted it, screens and channel hear of it, and then `done`. */
export function sendName(name: string, done: () => void): void {
  Http.send(11402, { name }, () => {
    UserModel.instance.userName = name
    Global.platform?.setRoleInfo()
    MsgMgr.emit('RENAMECMP')
    done()
  })
}
