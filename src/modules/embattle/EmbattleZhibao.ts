import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from './EmbattleModel.ts'
import { teamsFirst } from './orders.ts'
import { Picker } from './Picker.ts'

/** `type` in `GubaoDB`. */
const SUPREME = 1

/** Picks one of the supreme treasures for a team. */
export class EmbattleZhibao extends Picker<number> {
  protected readonly companion = 'gubaoId'

  protected entries(): number[] {
    const place = (id: number) => teamsFirst(EmbattleModel.instance.gubaoInTeamIndex(id))
    const owned = UserModel.instance.getGubaoTypeList(SUPREME).map(Number)
    return owned.sort((one, other) => place(one) - place(other))
  }
}
