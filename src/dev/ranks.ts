/*
 * Fills a ranking list, the player's own row and the side menu with fixed data. The list gets its
 * callbacks first, then the entries, then the own row.
 */
import { padRanks } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { RankMenu } from '#common/ranking/RankMenu.ts'
import { Component, Label } from '#engine'
import { updateTeaminfo } from '#utils/teamInfo.ts'

const entries = [
  { id: 2, name: '云中君不见蓬莱', pic: 1, tianDaoId: 3, userTitle: 1, userModel: 1, score: 9800 },
  { id: 3, name: '青丘', pic: 5, tianDaoId: 1, userModel: 2, score: 7600 },
]
/**
 * Keyed by role id, so 1001 gives { roleId: 1001, lv: 40, starLv: 4 }; the team string below names
 * the same three ids.
 */
const heroes = Object.fromEntries([1001, 1002, 1003].map(roleId => [roleId, { roleId, lv: 40, starLv: 4 }]))

/** Fills the sheet "prefab/dev/Ranks". */
export class RankSample extends Component {
  override start(): void {
    const list = new RankList<(typeof entries)[number]>(this.need('rank'), {
      player: entry => entry,
      row(body, { score }) {
        body.need('score', Label).text = score
      },
      teams: group => updateTeaminfo(group.need('info'), heroes, { teamHeroIdList: '1001,1002,1003' }),
    })
    list.show(padRanks(entries, 30))
    // The own score is written straight into the row that `showOwn` returns.
    list.showOwn(12).need('score', Label).text = 320
    new RankMenu(this.need('cebian'), () => {}).select(0, 1)
  }
}
