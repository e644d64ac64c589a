/*
 * Shows the transition to Kunlun at a moment when its animation is under way.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The panel is dispatched from the callback of the info request, so the model has had its answer
 * first; the payload is a callback that does nothing.
 */
const open = () =>
  KunlunModel.sendKunlunInfo(() => UIMgr.dispatch(UIEnums.KUNLUNTRANSITION, 'KUNLUNTRANSITION', () => {}))

export default [{ name: 'stage', player: { grown: true }, moment: 2.1, open }] satisfies Sample[]
