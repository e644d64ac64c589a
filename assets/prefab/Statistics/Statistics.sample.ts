/*
 * Opens the battle statistics with prepared reports for one, two or three matches, and gives the
 * figures some rows must read.
 */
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
/**
 * Keeps the own team and adds rivals in list1, which alone leaves empty.
 */
const versus = { ...alone, list1: rivals }

const report = (name: string, datas: TeamReport[], reads?: Sample['reads']): Sample => ({
  name,
  reads,
  open() {
    // Treasure figures are taken from the model and not from the payload, so they are set before
    // the window is dispatched. 42,000 reads as 4.2万 and 19.8%, which puts the side's total near
    // 212,000 with the treasure counted in.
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
  report('monsters', [alone], {
    'pve/user1/num1': '12.8万',
    'pve/user1/pro1': '60.4%',
    'pve/user2/pro2': '79.9%',
    'pve/user3/pro1': '2.4%',
    'pve/gubao/num1': '4.2万',
    'pve/gubao/pro1': '19.8%',
  }),
  report('two teams', [{ ...alone, list: team.slice(1), counts: undefined }, alone]),
  report('three matches', [versus, { ...versus, win: false }, versus], {
    'pvp/user4/num1': '5.2万',
    'pvp/user4/pro1': '85.5%',
    'pvp/user5/pro3': '57.1%',
    'pvp/gubao/gubao2/pro3': '42.9%',
  }),
] satisfies Sample[]
