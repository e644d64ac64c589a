/*
 * Shows the entrance page for a player who still has a locked entry and for a grown one.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => UIMgr.show(UIEnums.XUNXIANENTRANCE)

/**
 * The pattern matches part of the label: at checkpoint 401, entry 20 must name stage 4-2 as its
 * condition.
 */
export default [
  { name: 'locked', player: { checkpoint: 401 }, main: true, open, reads: { 'layout/20': /通关4-2后开启/ } },
  { name: 'grown', player: { grown: true }, main: true, open },
] satisfies Sample[]
