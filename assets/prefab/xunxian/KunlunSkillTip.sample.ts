/*
 * Opens the skill tip through a dispatched event and checks that the first entry of the model's
 * list gives the expected description.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The list is read when the sample is opened, not when the module loads.
 */
const open = () => UIMgr.dispatch(UIEnums.KUNLUNSKILLTIP, 'KUNLUNSKILLTIP', KunlunModel.getKezhiIcon()[0])

export default [
  { name: 'skill', open, reads: { 'tips/txt': '一消：抡杖砸下，对命中的敌人造成攻击力130%的物理伤害。' } },
] satisfies Sample[]
