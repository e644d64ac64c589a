import { UserModel } from '#model/UserModel.ts'
import { elementOf, type Herbs, sumElements } from './rules.ts'

/** What lies ready in the alchemy's room. The popups for counts read it too. */
export class AlchemyModel {
  /** By place, from 0 on: the recipe's own herbs first, then what the player added. */
  static _materialMap: Record<number, Herbs | undefined> = {}
  /** How much of each element the recipe asks for. */
  static _curNeedNumList: number[] = []

  static getElementSumValue(): number[] {
    return sumElements(Object.values(AlchemyModel._materialMap))
  }

  /** The held herbs that carry an element and lie in no place yet. */
  static getSelectListByType(element: number): number[] {
    const placed = Object.values(AlchemyModel._materialMap).map(slot => slot?.[0])
    return Object.keys(UserModel.instance.panaceaMap)
      .map(Number)
      .filter(herb => elementOf(herb, element) > 0 && !placed.includes(herb))
      .sort((a, b) => a - b)
  }
}
