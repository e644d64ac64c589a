import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = (tag: number) => () =>
  Http.send(13670, {}, info => UIMgr.dispatch(UIEnums.COMPETITIONREARD, 'COMPETITIONRESULT', { ...info, tag }))

export default [
  { name: 'tasks', player: { grown: true }, open: open(1) },
  { name: 'ranks', player: { grown: true }, open: open(2) },
] satisfies Sample[]
