/*
 * Lists the player's creatures for a team, or shows the `empty` node when there are none. The list
 * is fetched once, when the window is made, and sorted again whenever entries are asked for.
 */
import { Entrance } from '#koru/ui/window.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { EmbattleModel } from './EmbattleModel.ts'
import { teamsFirst } from './orders.ts'
import { Picker } from './Picker.ts'

/** Picks the creature that fights with a team. */
export class EmbattleCreatur extends Picker<CreaturRecord> {
  protected readonly companion = 'creaturId'
  private readonly creatures = SceneModel.haveScreaturList()

  override init(): void {
    super.init()
    this.popup = Entrance.ZOOM
    this.need('empty').active = !this.creatures.length
    this.list.node.active = this.creatures.length > 0
  }

  protected entries(): CreaturRecord[] {
    const place = ({ id }: CreaturRecord) => teamsFirst(EmbattleModel.instance.creaturInTeamIndex(id))
    // Sorts the fetched array in place. Later keys decide ties: place of the holding team, lower
    // `workState`, then higher quality, fight value and aptitude. With equal place and state,
    // quality 5 stands before quality 4.
    return this.creatures.sort(
      (one, other) =>
        place(one) - place(other) ||
        one.workState - other.workState ||
        other.quality - one.quality ||
        (other.clientFight ?? 0) - (one.clientFight ?? 0) ||
        (other.totalAptitude ?? 0) - (one.totalAptitude ?? 0),
    )
  }
}
