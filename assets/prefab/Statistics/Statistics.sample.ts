import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { TeamReport } from '#modules/Statistics/teams.ts'
import { counts, team } from '#src/dev/outcomes.ts'
import type { Sample } from '#src/dev/sample.ts'

const rivals = [
  { roleId: 1004, lv: 41, star: 2 },
  { roleId: 1005, lv: 39, star: 6 },
]
const alone = { win: true, list: team, list1: [], counts }
const versus = { ...alone, list1: rivals }

const report = (name: string, datas: TeamReport[]): Sample => ({
  name,
  open() {
    Object.assign(SceneModel, {
      gubao1: { 1: 1 },
      gubao1hurts: { 1: 42_000 },
      gubao2: { 1: 2 },
      gubao2treatment: { 2: 9000 },
    })
    UIMgr.dispatch(UIEnums.STATISTICS, 'STATISTICS', { isPVP: false, datas })
  },
})

export default [
  report('monsters', [alone]),
  report('two teams', [{ ...alone, list: team.slice(1), counts: undefined }, alone]),
  report('three matches', [versus, { ...versus, win: false }, versus]),
] satisfies Sample[]
