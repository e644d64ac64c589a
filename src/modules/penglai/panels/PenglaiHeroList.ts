/*
 * Lists the heroes of the run with their health, strongest first, and raises the fallen for a
 * price. The main list and the question about the price are separate layers: askRevival() only
 * opens the question, and revive() checks the cost and the need before it asks the server. The
 * reply is written into the hero map of SceneModel, from which the list is then drawn again.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PopupManager } from '#managers/PopupManager.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { reviveCost } from '../rules.ts'
import { headIn, Panel } from './Panel.ts'
import { HEALTH_SCALE } from './PenglaiFightTip.ts'

/**
 * The width at health 10000, as 0.0207 × 10000 = 207; it caps the bar for any higher value.
 */
const FULL_BAR = 207

/** A hired hero was hired at a node. */
const healthOf = (hero: ExpeditionHero): number => (hero.nodeId ? hero.currHp : hero.expeditionHp) ?? 0

/** Everybody who can fight in this run, own heroes and hired ones, and the way to raise the fallen. */
export class PenglaiHeroList extends Panel {
  /**
   * The cost is a pair, first the item and then how many of it; it is read once, when the panel is
   * made.
   */
  private readonly itemId = reviveCost()[0]
  private readonly itemNum = reviveCost()[1]
  private readonly question = this.need('fuhuo')
  private readonly rows = new BoundRows<ExpeditionHero>(this.need('scrollView/view/content'), (row, hero) =>
    row.on('click', () => TipMgr.listedHeroInfoTip(hero())),
  )

  constructor(node: Node) {
    // Here the close button sits directly under the panel's node, not under 'info' as in the
    // default paths.
    super(node, ['blackBg', 'pulic_btn_close'])
    this.question.active = false
    this.tap('pulic_btn_yellow', () => this.askRevival())
    this.tapRequest('fuhuo/pulic_btn_yellow', () => this.revive())
    for (const path of ['pulic_btn_green', 'pulic_btn_close', 'blackBg']) {
      this.tap(`fuhuo/${path}`, () => {
        this.question.active = false
      })
    }
  }

  updataView({ heroList }: { heroList: ById<ExpeditionHero> }): void {
    // Level 50 with 3 stars and quality 4 ranks 5000 + 30 + 4 = 5034. Ten stars weigh as much as
    // one level, so stars and quality decide only between close levels.
    const rank = ({ roleId, lv, starLv }: ExpeditionHero) =>
      100 * lv + 10 * starLv + (DBMgr.data.RoleDB[roleId]?.quality ?? 0)
    // Object.values makes a new array, so sorting leaves the caller's map alone.
    const heroes = Object.values(heroList).sort((one, other) => rank(other) - rank(one))
    this.rows.fill(heroes, (row, hero) => {
      const health = healthOf(hero)
      headIn(row.need('wupin'), hero)
      row.need('name', Label).text = DBMgr.data.RoleDB[hero.roleId]?.alias ?? ''
      row.need('dk_common_xuanzhong').active = false
      row.need('bq_plxj_yizhenwang').active = health <= 0
      row.need('bq_plxj_zhu').active = Boolean(hero.nodeId)
      row.need('btn_common_jdtx2').width = Math.min(FULL_BAR, HEALTH_SCALE * health)
    })
    this.show()
  }

  private askRevival(): void {
    const { itemId, itemNum, question } = this
    question.need('labs/lab2', Label).text = `${itemNum}${DBMgr.getLang(1511 /* 仙玉，复活所有倒下的… */)}`
    question.need('has/lab4', Label).text = UserModel.instance.getItemNumFormat(itemId)
    for (const group of ['labs', 'has']) question.need(`${group}/itemIcon`, Sprite).src = smallIconOf(itemId)
    question.active = true
    PopupManager.popup2(question)
  }

  private revive(): void {
    // The map is held from here on, so the reply changes the same heroes that were checked, even
    // if SceneModel has been given another map by then.
    const { penglaiHerolist: heroes } = SceneModel
    if (UserModel.instance.getItemNum(this.itemId) < this.itemNum) return void TipMgr.langTip(1427 /* 所需道具不足 */)
    // An empty map also ends here, since every() is true for it.
    if (Object.values(heroes).every(hero => healthOf(hero) > 0))
      return void TipMgr.langTip(1526 /* 没有需要复活的英雄 */)
    Http.send(12008, {}, ({ itemNumMap, mercenaryIdToHpMap, heroIdToHpMap }) => {
      UserModel.instance.updateItem(itemNumMap)
      // Hired heroes keep their health in currHp and own ones in expeditionHp, just as healthOf()
      // reads them. Ids that are not in the map are passed over.
      for (const [id, currHp] of Object.entries(mercenaryIdToHpMap ?? {})) Object.assign(heroes[id] ?? {}, { currHp })
      for (const [id, expeditionHp] of Object.entries(heroIdToHpMap ?? {}))
        Object.assign(heroes[id] ?? {}, { expeditionHp })
      // The model is up to date by now; only the drawing needs the screen.
      if (!this.isThere) return
      this.updataView({ heroList: heroes })
      this.question.active = false
    })
  }
}
