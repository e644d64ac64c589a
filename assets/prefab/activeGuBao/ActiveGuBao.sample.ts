import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const atLevel = (level: number, star: number) => () => {
  UserModel.instance.activeGubaoLv = level
  for (const id of [1, 7, 8]) UserModel.instance.updateActiveGubaoMap({ id, star })
  MsgMgr.emit('ACTIVEGUBAOSTARUPFINISH')
}

export default [
  { name: 'new', player: { checkpoint: 610, items: { 33001: 40, 33003: 20 } } },
  { name: 'grown', player: { grown: true } },
  { name: 'break', player: { grown: true, items: { 232: 1 } }, after: atLevel(9, 8) },
  { name: 'full', player: { grown: true }, after: atLevel(40, 12) },
] satisfies Sample[]
