import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { fightersIn, layerOf, listedId } from '#scene/fighter/sides.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { RoleVo } from '#scene/vos/RoleVo.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import type { SkillCell } from '../SkillCell.ts'
import type { SkillIcon } from '../SkillIcon.ts'
import { CardType, ClearType } from './cards.ts'

/** The first checkpoints teach the plain cards alone. */
const CHECKPOINTS_WITHOUT_TALENTS = [101, 102, 103]

/** Keeps a conveyor in step with its heroes: what they grant, and how they are. */
export class TeamWatch {
  readonly #cell: SkillCell
  /** Makes each talent card's type a new one. */
  private _talentnum = 10

  constructor(cell: SkillCell) {
    this.#cell = cell
  }

  #fighter(hero: Num): RoleBase | undefined {
    const { isOwn, camp } = this.#cell
    const name = `${isOwn ? 'player' : 'eplayer'}${listedId(hero, camp)}`
    return fightersIn(layerOf(camp)).find(fighter => fighter.name === name)
  }

  clearTypeOf(hero: Num): number {
    return this.#fighter(hero)?.vo.clearType() ?? ClearType.ANY
  }

  isDown(hero: Num): boolean {
    return SkillModel.playerDie(hero, this.#cell.camp)
  }

  /** Auto play waits until a living hero has the enemy within reach; the cards of a fallen one it only gets rid of. */
  mayCast(hero: Num): boolean {
    const fighter = this.#fighter(hero)
    if (!fighter) return false
    return fighter.isDie || SkillModel.playerDis(hero, this.#cell.camp) <= fighter.vo.baseData.distance
  }

  /** The place in the line-up of a fighter; -1 for others, also for a hero's clone and the other team's heroes. */
  #placeOf({ camp, isLive, vo }: RoleBase): number {
    return camp === this.#cell.camp && isLive ? this.#cell.battleList.indexOf(String(vo.resBase.id)) : -1
  }

  #cardsOf(hero: Num): SkillIcon[] {
    return this.#cell._icons.filter(card => sameId(card.roleid, hero))
  }

  createSkillIcon({ data }: RoleVo, [count]: readonly Num[]): void {
    const cell = this.#cell
    if (data?.camp !== cell.camp || !cell.battleList.includes(String(data.roleId))) return
    for (let k = 0; k < int(count); k++) cell.createIcon(data.roleId)
  }

  playerDie(fighter: RoleBase): void {
    if (this.#placeOf(fighter) < 0) return
    for (const card of this.#cardsOf(fighter.vo.resBase.id)) card.gray = true
  }

  canSkillChange(fighter: RoleBase): void {
    if (this.#placeOf(fighter) < 0) return
    const { _silent, _icons } = this.#cell
    _silent[fighter.vo.resBase.id] = !fighter.isDie && fighter.vo.silent
    for (const card of _icons) card.silent = _silent[card.roleid] ?? false
  }

  createTalent(fighter: RoleBase): void {
    const place = this.#placeOf(fighter)
    const skill = int(fighter.vo.talentskill)
    if (place < 0 || !skill || CHECKPOINTS_WITHOUT_TALENTS.includes(SceneModel.checkpoint)) return
    this.#cell.addCard({ skill, type: CardType.TALENT + 3 * ++this._talentnum + place }, fighter.vo.resBase.id)
  }

  changeCreatTime({ camp }: RoleBase): void {
    if (camp !== this.#cell.camp) return
    const last = this.#cell.battleList.map(hero => this.#fighter(hero)).findLast(fighter => fighter && !fighter.isDie)
    this.#cell._creatscale = 1 / (1 + (last?.vo.creattime ?? 0) / 10_000)
  }

  changeClearType(camp: number, hero: Num, clearType: number): void {
    if (camp !== this.#cell.camp) return
    for (const card of this.#cardsOf(hero)) card.clearType = clearType
  }
}
