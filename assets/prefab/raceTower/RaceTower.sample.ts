import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = (id: number) => () => RaceTowerModel.rqstInfoData(() => UIMgr.dispatch(UIEnums.RACETOWER, 'RACETOWER', id))

export default [
  { name: 'new', player: { checkpoint: 405, heroLevel: 25 }, open: open(101) },
  { name: 'grown', player: { grown: true }, open: open(101) },
] satisfies Sample[]
