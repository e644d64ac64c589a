import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { teamsFirst } from './orders.ts'
import { companionsOfSet, type MultiType } from './teamSets.ts'

declare module '#types' {
  interface Events {
    /** `creatudId` is the creature of the edited team. */
    NEWEMBATTLECREATUR: [team: { creatudId?: number; isMultiType: MultiType }]
    /** `state` is 1 where a creature is deployed, and 0 where it is withdrawn. */
    NEWEMBATTLECREATURSELECT: [choice: { creaturId: number; state: number }]
  }
}

/** A copy of a creature's record, with what the teams take along. */
export interface CreatureChoice extends CreaturRecord {
  /** The creature of each team, and this one's position among them. */
  creaturList: readonly number[]
  sortIdx?: number
  curCreaturId: number
}

/** Lets the player choose a creature for a team. Its rows announce the choice; its opener applies it. */
export class newEmbattleCreatur extends UIBase {
  static isMultiType: MultiType = 0

  private readonly list = this.need('ScrollView', UIScrollView<CreatureChoice>)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('NEWEMBATTLECREATUR', this.showCreatures)
    this.hear('NEWEMBATTLECREATURSELECT', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showCreatures({ creatudId: curCreaturId = 0, isMultiType }: Events['NEWEMBATTLECREATUR'][0]): void {
    newEmbattleCreatur.isMultiType = isMultiType
    const creaturList = isMultiType
      ? companionsOfSet(isMultiType, 'creaturId', curCreaturId)
      : [curCreaturId].filter(Boolean)
    const choices = SceneModel.haveScreaturList().map((creature): CreatureChoice => {
      const index = creaturList.indexOf(creature.id)
      return { ...creature, creaturList, curCreaturId, sortIdx: index < 0 ? undefined : index }
    })
    this.need('empty').active = !choices.length
    this.list.setDataList(choices.sort(byTeamAndStrength))
  }
}

function byTeamAndStrength(one: CreatureChoice, other: CreatureChoice): number {
  return (
    teamsFirst(one.sortIdx) - teamsFirst(other.sortIdx) ||
    other.quality - one.quality ||
    (other.totalAptitude ?? 0) - (one.totalAptitude ?? 0) ||
    (other.clientFight ?? 0) - (one.clientFight ?? 0) ||
    one.workState - other.workState
  )
}
