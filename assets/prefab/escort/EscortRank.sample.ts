import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const tab = (name: string, page: number, grown = true): Sample => ({
  name,
  player: grown ? { grown } : { checkpoint: 308 },
  open: () => UIMgr.jumpPage(UIEnums.ESCORTRANK, page),
})

export default [
  tab('last week', 1),
  tab('this week', 2),
  tab('unranked', 2, false),
  tab('rewards', 3),
] satisfies Sample[]
