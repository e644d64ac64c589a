/*
 * Binds its two buttons once, on load, and lets them read `#id` at the moment of the touch, so
 * each `draw` can give the cell another treasure without binding anew. Equipping writes straight
 * to the current team, while a swap goes through `askToSwap`.
 */
import { Component, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { EmbattleModel } from './EmbattleModel.ts'
import { askToSwap, holderName, showTeamTag } from './otherTeams.ts'
import { type OwnedTreasure, showTreasure } from './treasureRow.ts'

/** A row of the editor's treasure pickers. It gives its treasure to the team on screen, and never takes one off. */
export abstract class TreasureCell extends Component {
  #id = 0

  override onLoad(): void {
    this.need('btn_zhuangpei').on('touchend', () => {
      if (EmbattleModel.instance.getCurEmbattleTeam().setGubao(this.#id)) MsgMgr.emit('EMBATTLEZHIBAOREFRESH')
    })
    this.need('btn_replace').on('touchend', () => askToSwap('gubaoId', this.#id, DBMgr.getLang(1289 /* 至宝 */)))
  }

  protected draw(treasure: OwnedTreasure, affixCard?: Node): void {
    const model = EmbattleModel.instance
    const holder = model.gubaoInEmbattleTeam(treasure.id)
    const carried = model.getCurEmbattleTeam().gubaoId === treasure.id
    this.#id = treasure.id
    showTreasure(this.node, treasure, affixCard)
    this.need('wz_yxmj_zpz').active = carried
    // A treasure without a holder can be equipped, one held by another team can be swapped, and
    // the one this team carries offers no swap.
    this.need('btn_zhuangpei').active = !holder
    this.need('btn_replace').active = !!holder && !carried
    showTeamTag(this.need('tag'), holderName(holder))
  }
}
