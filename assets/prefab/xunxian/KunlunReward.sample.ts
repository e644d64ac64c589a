import { type Node, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => KunlunModel.sendKunlunInfo(() => UIMgr.show(UIEnums.KUNLUNREWARD))

export default [
  { name: 'first', player: { grown: true }, open },
  { name: 'normal', player: { grown: true }, open, after: (root: Node) => sendTouch(root.need('btn2')) },
] satisfies Sample[]
