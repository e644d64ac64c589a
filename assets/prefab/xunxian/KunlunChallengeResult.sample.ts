import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => KunlunModel.sendKunlunInfo(() => UIMgr.show(UIEnums.KUNLUNCHALLENGERESULT))

export default [{ name: 'record', player: { grown: true }, open }] satisfies Sample[]
