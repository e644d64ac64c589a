/*
 * Opens on the event `TEAMREPRESSION` and draws two lists of bonuses, one for each kind, from
 * `DBMgr.aureoles`. For each kind `earnedBonus` picks at most one bonus from the team's heroes,
 * and its line alone gets the earned look.
 */
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { BonusKind, earnedBonus } from './teamBonuses.ts'

/**
 * Merged into the shared `Events`, from which `draw` takes the type of its payload.
 */
declare module '#types' {
  interface Events {
    /** The heroes of a team, as rows of `RoleDB`. */
    TEAMREPRESSION: [team: { teamheroList: readonly number[] }]
  }
}

const EARNED = { color: '#629B19', marker: 'icon_buzhen_dian2' }
const NOT_EARNED = { color: '#908A93', marker: 'icon_buzhen_dian' }

/** Tells how the races restrain each other, lists all team bonuses and marks those that a team earns. */
export class TeamRepression extends UIBase {
  override init(): void {
    this.openOn('TEAMREPRESSION', this.draw)
  }

  private draw({ teamheroList }: Events['TEAMREPRESSION'][0]): void {
    this.showBonuses('xiaochu', BonusKind.SYMBOLS, teamheroList)
    this.showBonuses('zhongzu', BonusKind.RACES, teamheroList)
    this.need('lb5', Label).text = DBMgr.getLang(1548 /* 人克妖、妖克鬼、鬼克… */)
    this.need('lb8', Label).text = DBMgr.getLang(1549 /* 神魔相克：攻击对方时… */)
  }

  private showBonuses(list: string, kind: number, heroes: readonly number[]): void {
    const earned = earnedBonus(kind, heroes)
    for (const [index, line] of this.need(list).children.entries()) {
      const bonus = DBMgr.aureoles[kind]?.[index]
      // The lines are fixed nodes: one without a bonus at its index is hidden, and a bonus beyond
      // the last line is not drawn.
      line.active = !!bonus
      if (!bonus) continue
      // Compared by identity, so `earnedBonus` has to return the very object that stands in
      // `DBMgr.aureoles`.
      const { color, marker } = bonus === earned ? EARNED : NOT_EARNED
      line.need('marker', Sprite).src = `ui/embattle1#${marker}`
      for (const part of ['name', 'desc'] as const) {
        line.need(part, Label).text = bonus[part]
        line.need(part).color = color
      }
    }
  }
}
