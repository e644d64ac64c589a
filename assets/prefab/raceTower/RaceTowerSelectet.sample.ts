import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => UIMgr.show(UIEnums.RACETOWERSELECTET)

export default [
  { name: 'new', player: { checkpoint: 405, heroLevel: 25 }, open },
  { name: 'grown', player: { grown: true }, open },
] satisfies Sample[]
