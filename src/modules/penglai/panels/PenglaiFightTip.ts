/*
 * Shows the guards of a node with their health and the rewards, and offers either a fight or a
 * sweep. A fight goes through two steps: fighthandler() opens the line-up window with the guards,
 * and that window is handed startGame() as its callback, which fills SceneModel and emits
 * STARTGAME. A sweep asks the server directly and then has the whole expedition read anew.
 */
import { playClick } from '#common/AudioBtn.ts'
import { type Node, Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { PenglaiModel } from '../PenglaiModel.ts'
import { expeditionPower } from '../power.ts'
import { canSweep, eventOf } from '../rules.ts'
import { NodePanel } from './EventPanel.ts'
import { headIn } from './Panel.ts'
import { showDrop } from './showDrop.ts'

/**
 * Put together from the tapped node and the server's reply about its guards; eventId is what
 * eventOf() needs to find the texts.
 */
export interface FightOffer {
  eventId: number
  lineupId: number
  nodeId: number
  stamina: number
  /** The guards by role. */
  monsterMap: ById<ExpeditionHero>
}

/** Pixels of a health bar for each ten-thousandth. */
export const HEALTH_SCALE = 0.0207

/** The guards of a node, whom the player fights or, after some finished runs, sweeps aside. */
export class PenglaiFightTip extends NodePanel<FightOffer> {
  /**
   * The treasure's node is a child of the same parent, hence the filter by name. The order of the
   * slots matters: slot i shows the role at ranks[i].
   */
  private readonly slots = this.need('info/embattle').children.filter(({ name }) => name.startsWith('hero'))

  constructor(node: Node) {
    super(node)
    this.tap('info/btnChallange', () => this.fighthandler())
    this.tapRequest('info/btnCrush', () => this.on_btnCrush_tap())
    this.tap('info/embattle/gubao', () => this.showTreasure())
  }

  protected override draw({ monsterMap }: FightOffer, event: Row<'ExpeditionEventDB'>): void {
    const { ranks = [] } = this.lineUp ?? {}
    for (const [index, slot] of this.slots.entries()) {
      const hero = monsterMap[ranks[index] ?? 0]
      // A place without a guard hides its slot, which also keeps an earlier node's hero from
      // showing there.
      slot.active = hero !== undefined
      if (!hero) continue
      const { currHp = 0 } = hero
      headIn(slot.need('head'), hero)
      // Health of 5000 gives 0.0207 × 5000 = 103.5 pixels, and 10000 gives 207.
      slot.need('btn_common_jdtx2').width = HEALTH_SCALE * currHp
      slot.need('bq_plxj_yizhenwang').active = currHp <= 0
    }
    this.need('info/embattle/gubao/icon', Sprite).src = `icon/${this.treasure?.icon ?? ''}`
    showDrop(this.need('info/items'), event.parameter[1])
    // At most one of the two buttons shows: a sweep replaces the fight, and out of reach both stay
    // hidden. Until the expedition has been read, the finished runs count as 0.
    const sweeps = canSweep(event, PenglaiModel.rspdInfoData?.completeNum ?? 0)
    this.need('info/btnCrush').active = this._isActive && sweeps
    this.need('info/btnChallange').active = this._isActive && !sweeps
  }

  private get lineUp(): Row<'ExpeditionLineupDB'> | undefined {
    return DBMgr.row('ExpeditionLineupDB', this._data?.lineupId ?? 0)
  }

  private get treasure(): Row<'ActiveGubaoDB'> | undefined {
    return DBMgr.data.ActiveGubaoDB[this.lineUp?.gubao ?? 0]
  }

  /** The window for treasures knows only those that are worn; of these it is the skill that counts. */
  private showTreasure(): void {
    const { id = 0, skill = 0 } = this.treasure ?? {}
    if (DBMgr.data.GubaoDB[id]) TipMgr.gubaoTip(id)
    else if (skill) TipMgr.showSkillTip(skill)
  }

  fight(hero: ExpeditionHero): number {
    return expeditionPower(hero)
  }

  fighthandler(): void {
    const { _data: data } = this
    const event = data && eventOf(data)
    if (!event) return
    playClick()
    // Without stamina the line-up window does not open at all.
    if (data.stamina <= 0) return void TipMgr.langTip(1368 /* 仙露不足，无法挑战 */)
    const guards = Object.values(data.monsterMap)
    const battlePower = guards.reduce((sum, hero) => sum + this.fight(hero), 0)
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: TeamEnums.PL_PVE,
      bg: event.sceneImage,
      enemyInfo: {
        name: event.name,
        heroMap: data.monsterMap,
        battlePower,
        heroids: guards.map(({ roleId }) => roleId),
      },
      // startGame() reads _data again when it is called, so it works on whatever offer the panel
      // holds by then.
      cb: () => this.startGame(),
    })
  }

  startGame(): void {
    const { _data: data } = this
    const event = data && eventOf(data)
    if (!event) return
    // After a lost fight its retry leaves the guards there as they stand now.
    const { prevdata } = SceneModel
    const monsterMap = prevdata?.monsterMap ?? data.monsterMap
    // Taken once only: left in place, these guards would also replace those of the next node to be
    // fought.
    if (prevdata) delete prevdata.monsterMap
    SceneModel.checkpoint = 0
    // Filled before STARTGAME goes out, so that its listeners find the fight's data ready.
    SceneModel.penglaixianjing = {
      sceneImage: event.sceneImage,
      event,
      data: { ...data, monsterMap },
      team: [],
      gubao: this.lineUp?.gubao ?? 0,
    }
    MsgMgr.emit('STARTGAME')
  }

  on_btnCrush_tap(): void {
    if (!this._data) return
    playClick()
    // This bypasses send(), so the screen's callback does not run. The reply carries neither the
    // expedition nor changed nodes, which is why UPDATEPENGLAI follows.
    Http.send(12010, { nodeId: this._data.nodeId }, ({ itemNumMap, dropItemMap }) => {
      UserModel.instance.updateItem(itemNumMap)
      TipMgr.modifyRewardDataTip(dropItemMap)
      this.hide()
      MsgMgr.emit('UPDATEPENGLAI')
    })
  }
}
