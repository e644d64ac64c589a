import { Label, marks, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { BossAdvice } from '../embattle/EmbattleOptions.ts'

/** All that the tips tell of a boss. The last three are lines joined by "|". */
export interface BossInfo extends Required<BossAdvice> {
  bossdec: string
  attackDec: string
  skillDec: string
  passiveDec: string
}

const DIFFICULTIES_PER_INFO = 4

export function infoOfStage({ copy, harder }: Row<'ChaosLabyrinthCopyRewardDB'>): BossInfo | undefined {
  return DBMgr.chaosLabyrinthBossInfoMap[copy]?.[Math.ceil(harder / DIFFICULTIES_PER_INFO) - 1]
}

/** The labels of a boss's traits, the children of one node. A tap explains one, at the x that `tipX` answers. */
export class BossTraits {
  private readonly tags: Node
  private info: BossInfo | undefined

  constructor(tags: Node, tipX: (tag: Node) => number) {
    this.tags = tags
    for (const [index, tag] of tags.children.entries()) {
      tag.on('touchend', () => {
        Object.assign(marks(tag), { desc: this.info?.bossTagesDec[index] ?? '', posX: tipX(tag) })
        UIMgr.dispatch(UIEnums.CHAOSLABYRINTHTAGTIP, 'CHAOSLABYRINTHTAGTIP', tag)
      })
    }
  }

  show(info: BossInfo | undefined): void {
    this.info = info
    for (const [index, tag] of this.tags.children.entries()) {
      const name = info?.bossTages[index]
      tag.active = name !== undefined
      tag.need('nameLbl', Label).text = name ?? ''
    }
  }
}
