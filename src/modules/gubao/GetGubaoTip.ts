import { Label } from '#engine'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { skillAt } from './skills.ts'
import { TreasureReveal } from './TreasureReveal.ts'

declare module '#types' {
  interface Events {
    /** The player has seen a new treasure that no callback waited for: the draw shows its next one. */
    CallSHowNextGubao: []
  }
}

/** Celebrates a treasure that the player has just gained. */
export class GetGubaoTip extends TreasureReveal {
  override init(): void {
    this.openInTurn('GETGUBAOTIP', this.showTreasure)
  }

  private showTreasure({ id, isShowFight, cb }: Events['GETGUBAOTIP'][0]): boolean {
    const next = cb ?? (() => MsgMgr.emit('CallSHowNextGubao'))
    const row = DBMgr.row('GubaoDB', id)
    if (!row) return false
    const { description, progress } = skillAt(row, 1)
    const attributes = row.attribute.flatMap(key => DBMgr.data.GubaoAttritubeDB[key]?.gradeAttribute.slice(0, 1) ?? [])
    if (row.type === TreasureKind.SUPREME) this.need('t2/title', Label).text = DBMgr.getLang(1446 /* 主动技能 */)
    this.need('fgx').active = row.type === TreasureKind.ANCIENT
    this.need('pro').active = progress !== undefined
    this.need('pro', Label).text = `${progress} `
    this.reveal({ row, attributes, description, isShowFight }, next)
    return true
  }
}
