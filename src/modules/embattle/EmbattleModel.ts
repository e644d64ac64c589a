export class EmbattleModel {
  static readonly instance = new EmbattleModel()

  /** Above 0 a line-up is on its way into a fight and can't be edited. */
  fightState = 0
}
