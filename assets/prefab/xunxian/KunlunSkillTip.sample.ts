import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => UIMgr.dispatch(UIEnums.KUNLUNSKILLTIP, 'KUNLUNSKILLTIP', KunlunModel.getKezhiIcon()[0])

export default [{ name: 'skill', open }] satisfies Sample[]
