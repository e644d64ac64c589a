import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, HeroRecord, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'

declare module '#types' {
  interface Messages {
    /** Activates a formation, or raises it by a stage. */
    14052: { ask: { formationId: number }; answer: object }
  }

  interface Events {
    /** The position of a formation among all. */
    FORMATIONDETAILS: [index: number]
    FORMATIOLVUPSUCESS: []
  }
}

export type Formation = Row<'FormationsDB'>
export type Stage = Row<'FormationsStageDB'>

/** The rules of formations. The server hands in its own player's records. */
export class HeroFormationModel {
  static stagesOf({ type }: Formation): readonly Stage[] {
    return DBMgr.formationsStageMap[type] ?? []
  }

  /** The stage that the player has reached. */
  static stageOf(
    formation: Formation,
    reached: LoginAdditionInfo['heroFormationMap'] = UserModel.instance.formationsMap,
  ): Stage | undefined {
    return DBMgr.data.FormationsStageDB[reached[formation.id]?.stageId ?? 0] ?? this.stagesOf(formation)[0]
  }

  static isHeroReady(hero: HeroRecord | undefined, stage: Stage): boolean {
    return !!hero && hero.starLv >= stage.hero_star
  }

  static isCanUpStage(
    formationId: number,
    stage: Stage,
    heroes: ById<HeroRecord> = UserModel.instance.heroMap,
  ): boolean {
    const formation = DBMgr.data.FormationsDB[formationId]
    if (!formation || stage.id === this.stagesOf(formation).at(-1)?.id) return false
    return formation.hero.every(id => this.isHeroReady(heroes[id], stage))
  }
}
