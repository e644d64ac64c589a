import { showPlace, showRankedPlayer } from '#common/ranking/places.ts'
import { Component } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { updateItems } from '#utils/itemCells.ts'
import { sortedEntries } from '#utils/record.ts'
import { ArenaActivity } from './ArenaActivity.ts'
import type { ArenaEventRank } from './arenaEvent.ts'
import { showDefence } from './showDefence.ts'

/** A place in the ranking of the arena's event: who holds it with which team, and what it brings. */
export class ArenaActivityItem extends Component implements ListCell<ArenaEventRank> {
  showItem(entry: ArenaEventRank): void {
    showPlace(this.need('rankImg'), this.need('rankLbl'), entry.rank)
    // made-up opponents have ids below 0, and a name
    const isTaken = entry.uId > 0 || !!entry.userName
    const body = this.need('hasBody')
    this.need('nobody').active = !isTaken
    body.active = isTaken
    if (isTaken) {
      showRankedPlayer(body, entry, entry.userLv)
      const heroes = sortedEntries(entry.heroMap ?? {}).map(([, hero]) => hero)
      showDefence(body, heroes, entry.team?.gubaoId, entry.gbStarLv)
    }
    const page = UIMgr.allModuleInstance[UIEnums.ARENAACTIVITY]
    const reward = page instanceof ArenaActivity ? page.getRankRewark(entry.rank)?.Reward : undefined
    updateItems(this.need('content'), reward)
  }
}
