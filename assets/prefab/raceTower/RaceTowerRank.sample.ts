import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true }, open: () => UIMgr.jumpPage(UIEnums.RACETOWERRANK, 301) },
] satisfies Sample[]
