/*
 * Lists the player's active treasures, with those the teams carry ranked by their team, and
 * announces the one picked for the edited team. `showTreasures` refills the rows at each opening
 * event, and a tap on a row's equip button sends the treasure's id and closes the window.
 */
import { type Node, ScrollView } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { teamsFirst } from './orders.ts'
import { showTeamTag } from './otherTeams.ts'
import { companionsOfSet, type MultiType, setTeamName } from './teamSets.ts'
import { showTreasure } from './treasureRow.ts'

declare module '#types' {
  interface Events {
    /** `gubaoId` is the treasure of the edited team. */
    NEWEMBATTLEGUBAO: [team: { gubaoId: number; isMultiType: MultiType }]
    NEWEMBATTLEUPDATEGUBAO: [treasure: number]
  }
}

/** Lets the player choose a treasure for a team. It only announces the choice; its opener applies it. */
export class newEmbattleGubao extends UIBase {
  private readonly list = this.need('ScrollView', ScrollView)
  private readonly affixCard = this.need('buffTip')

  override init(): void {
    this.fullScreen = true
    this.openOn('NEWEMBATTLEGUBAO', this.showTreasures)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showTreasures({ gubaoId, isMultiType }: Events['NEWEMBATTLEGUBAO'][0]): void {
    const ofSet = companionsOfSet(isMultiType, 'gubaoId', gubaoId)
    // Where the set yields nothing, the edited team's treasure stands in as a list of one, so the
    // sort below still has a place for it.
    const carried = ofSet.length ? ofSet : [gubaoId]
    const place = ({ id }: { id: number }) => teamsFirst(carried.indexOf(id))
    // `Object.values` makes a new array, so sorting leaves the player's map as it is.
    const treasures = Object.values(UserModel.instance.activeGubaoMap).sort((one, other) => place(one) - place(other))
    fillRows(this.list.content, treasures, (row, treasure) => {
      showTreasure(row, treasure, this.affixCard)
      showTeamTag(row.need('tag'), setTeamName(ofSet.indexOf(treasure.id)))
      // A treasure of any team in the set counts as carried and loses its equip button, so it
      // can't be moved from one team to another here.
      this.showEquipButton(row, treasure.id, treasure.id === gubaoId || ofSet.includes(treasure.id))
    })
    this.list.scrollTo('top')
  }

  private showEquipButton(row: Node, treasure: number, isCarried: boolean): void {
    row.need('wz_yxmj_zpz').active = isCarried
    row.need('btn_zhuangpei').active = !isCarried
    this.tap(row.need('btn_zhuangpei'), () => {
      MsgMgr.emit('NEWEMBATTLEUPDATEGUBAO', treasure)
      this.hide()
    })
  }
}
