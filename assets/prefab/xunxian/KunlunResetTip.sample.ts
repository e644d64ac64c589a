import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => KunlunModel.sendKunlunInfo(() => UIMgr.show(UIEnums.KUNLUNRESETTIP))

export default [{ name: 'underway', player: { grown: true }, open }] satisfies Sample[]
