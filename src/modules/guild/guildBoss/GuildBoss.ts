/*
 * Runs the window of the guild's bosses, from choosing one to opening, fighting or sweeping it.
 * The static index selects the boss, and the getters derive from it and from the last reply.
 * updataView requests that boss's state; showState stores the reply and redraws the panels from
 * it. Opening a boss or sweeping it ends in another updataView, so the numbers shown come from the
 * server again. Entering a fight saves the index, which start uses once to return to the same
 * boss.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { DungeonType } from '#scene/modes/reports.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { Office } from '../rules.ts'
import type { BossEntry } from './GuildBossTabItem.ts'
import type { GuildBossState } from './messages.ts'
import { GuildCopyType, pointsPercent } from './rules.ts'

type Boss = Row<'GuildCopyDB'>

const TOP_FIGHTERS = 5
const SWEEP_TIP = 'GuildBossFastTip'
const LEFT_PANELS = ['left', 'tabs']
const RIGHT_PANELS = ['btns', 'guildRank', 'name']

/**
 * The first entry of the formation stands for the boss, and its first value is the row in
 * `RoleDB`. An empty formation falls back to row 0.
 */
export const bossRole = ({ MonsterinFormation }: Boss) => DBMgr.row('RoleDB', MonsterinFormation[0]?.[0] ?? 0)

/** The bosses of the guild: who opened them, what each member did to them, and the way into the fight. */
export class GuildBoss extends UIBase {
  /**
   * Index into guildBossDataArr, not a boss id. It is static, but start sets it anew each time.
   */
  static _selectIndex = 0
  /** The boss with which the window opens again after a fight; -1 for none. */
  static _lastIndex = -1

  /**
   * The last accepted reply. It is undefined until the first one arrives, which is why its readers
   * fall back to 0 or blank.
   */
  private state: GuildBossState | undefined
  private isLeader = false
  private isOpen = false
  private backdrop: Node | undefined
  private shownScene = ''

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.hear('GUILDBOSSTABHANDLE', this.chooseTab)
    // The confirmation tip shown by askToOpen answers through this event, so the opening itself
    // starts here and not at the button.
    this.hear('COMCONFIRMTIPBTNHANGLE', this.openBoss)
    this.hear('GUILDBOSSREST', this.updataView)
    this.tap('title/btn_common_back', this.goBack)
    this.tap('title/btn_common_xq', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(2123 /* 1.第一位首领每日常驻… */), this.need('title/btn_common_xq')),
    )
    this.tap('btns/btnChallenge', this.challenge)
    this.tap('btns/btnOpen', this.askToOpen)
    this.tap('btns/btnFast', this.sweep)
    this.tap('name/btnInfo', this.showBossInfo)
    this.tap('left/btnRank', () => UIMgr.dispatch(UIEnums.GUILDHARMRANKS, 'GUILDHARMRANKS', this.boss.id))
    this.tap('guildRank', () => UIMgr.show(UIEnums.GUILDBOSSRANK))
  }

  override start(): void {
    placeTitle(this.need('title'))
    // The shift is added to the current position, so running it again on the same nodes would move
    // them further.
    for (const name of LEFT_PANELS) this.need(name).x -= edgeShift()
    for (const name of RIGHT_PANELS) this.need(name).x += edgeShift()
    RedMgr.bindRed(RedMgr.GUILDBOSSRANKREWARD, this.need('guildRank/red'), UIEnums.GUILDBOSS)
    // With -1 the first boss is selected, with 2 the third. This must come before updataView,
    // which reads the index through `boss`. Clearing the saved value afterwards makes it count for
    // one opening only.
    GuildBoss._selectIndex = Math.max(0, GuildBoss._lastIndex)
    GuildBoss._lastIndex = -1
    this.updataView()
  }

  override flushData(): void {
    this.updataView()
  }

  private get boss(): Boss {
    // An index outside the list yields row 0 of the table, so callers can rely on getting a boss.
    return DBMgr.guildBossDataArr[GuildBoss._selectIndex] ?? DBMgr.row('GuildCopyDB', 0)!
  }

  private get attempts(): number {
    return this.state?.extraMap?.[this.boss.id] ?? 0
  }

  private get openPrice(): readonly [item: number, count: number] {
    // Only the first cost is read. A boss without one gets [0, 0], which showButtons takes as
    // having no price to show.
    const [item = 0, count = 0] = this.boss.openConsume[0] ?? []
    return [int(item), int(count)]
  }

  private get guildPool(): number {
    return UserModel.instance.guildMember?.contribute ?? 0
  }

  /** Asks how things stand with the selected boss. A reply for another one comes too late. */
  updataView(): void {
    const copyId = this.boss.id
    this.request(12522, { copyId }, state => {
      // `boss` is read again when the reply arrives, while copyId still holds the boss that was
      // asked about. They differ if another tab was chosen meanwhile.
      if (copyId === this.boss.id) this.showState(state)
    })
  }

  private showState(state: GuildBossState): void {
    // Smaller office numbers rank higher, so leadership means at most VICE_LEADER. Without member
    // data the player counts as an ordinary member and can't open bosses.
    this.isLeader = (UserModel.instance.guildMember?.position ?? Office.MEMBER) <= Office.VICE_LEADER
    // The state and both flags have to be set before the drawing methods below, since these take
    // no arguments and read the fields.
    this.state = state
    // The map holds the time that a boss still stays open; 0 or no entry means closed.
    this.isOpen = (state.copyInfoMap?.[this.boss.id] ?? 0) > 0
    this.showTabs()
    this.showBoss()
    this.showDamages()
    this.showButtons()
    this.refreshGuildRank()
    this.showScene()
  }

  private showTabs(): void {
    const { copyInfoMap, extraMap } = this.state ?? {}
    const now = UserModel.instance.servertime
    // The rows are cloned so that the list's entries share no nested data with the table.
    // Remaining time becomes a point in time: 500 left at server time 1000 gives a closesAt of
    // 1500.
    const bosses = Tool.deepClone(DBMgr.guildBossDataArr).map(
      (boss): BossEntry => ({
        ...boss,
        closesAt: now + (copyInfoMap?.[boss.id] ?? 0),
        attempts: extraMap?.[boss.id] ?? 0,
      }),
    )
    this.need('tabs').active = bosses.length > 0
    this.need('tabs/scrollView', UIScrollView).setDataList(bosses)
  }

  private chooseTab({ index }: { index: number }): void {
    if (index === GuildBoss._selectIndex) return
    GuildBoss._selectIndex = index
    this.updataView()
  }

  private showBoss(): void {
    const role = bossRole(this.boss)
    this.need('name/lb', Label).text = role?.name ?? ''
    const figure = this.need('boss', Skeleton)
    // The proportion is in ten-thousandths: 8000 gives a height scale of 0.8. The width gets -0.8,
    // which mirrors the figure at the same size.
    figure.node.scaleY = this.boss.proportion / 10_000
    figure.node.scaleX = -figure.node.scaleY
    ResMgr.loadSpine(`role/${role?.actorID}`, figure, () => figure.setAnimation(0, 'wait', true))
  }

  private showScene(): void {
    const scene = this.boss.sceneImage
    // The state is redrawn on each refresh, but the backdrop is loaded only when the scene
    // changes. The name is noted before loading, so a refresh during the load doesn't start a
    // second one.
    if (scene === this.shownScene) return
    this.shownScene = scene
    const show = this.whileOpen((prefab: Parameters<typeof ResMgr.instantiatePrefab>[0]) => {
      // If another scene was chosen during the load, this prefab is out of date and dropped. The
      // old backdrop is destroyed only once its successor is ready, so the window isn't bare in
      // between.
      if (scene !== this.shownScene) return
      this.backdrop?.destroy()
      this.backdrop = this.need('bg').add(ResMgr.instantiatePrefab(prefab))
    })
    ResMgr.loadPrefab(`prefab/bgs/${scene}`, show)
  }

  private showDamages(): void {
    const { topCopyUserList, harmSort = 0, harm = 0 } = this.state ?? {}
    // The list is brought to five places whatever the reply holds. With two fighters, the last
    // three rows get undefined and show their "empty" node.
    const places = Array.from({ length: TOP_FIGHTERS }, (_, place) => topCopyUserList?.[place])
    fillRows(this.need('left/top'), places, (row, fighter, place) => {
      row.need('place', Label).text = place + 1
      row.need('name', Label).text = fighter?.name ?? ''
      row.need('damage', Label).text = fighter ? DBMgr.formatNum(fighter.harm) : ''
      row.need('empty').active = !fighter
    })
    // A place of 0 means unranked: a text replaces the number, and the damage stays blank.
    this.need('left/own/place', Label).text = harmSort || DBMgr.getLang(1114 /* 未上榜 */)
    this.need('left/own/damage', Label).text = harmSort ? DBMgr.formatNum(harm) : ''
    GameTool.updateItems(this.need('left/drops'), this.boss.dropShow)
  }

  private showButtons(): void {
    const { attempts, isOpen, isLeader } = this
    const buttons = this.need('btns')
    buttons.active = true
    // A boss of type ALWAYS shows the fight button without having been opened. The open button and
    // its cost appear only in the opposite case.
    const canFight = this.boss.type === GuildCopyType.ALWAYS || isOpen
    buttons.need('btnChallenge').active = buttons.need('times').active = canFight
    buttons.need('times', Label).text = `${DBMgr.getLang(1491 /* 剩余次数 */)}:  ${attempts}`
    buttons.need('btnChallenge/red').active = attempts > 0
    const [item, count] = this.openPrice
    const open = buttons.need('btnOpen')
    open.active = !canFight
    // For ordinary members the button is merely grey and still takes taps; askToOpen then tells
    // them who may open a boss.
    open.need('', Sprite).src = `ui/public#${isLeader ? 'pulic_btn_yellow' : 'btn_common_hui'}`
    buttons.need('cost').active = !canFight && item > 0
    if (item) buttons.need('cost/icon', Sprite).src = `icon/${DBMgr.row('itemsDB', item)?.icon}_xiao`
    buttons.need('cost/num', Label).text = count
    const damage = this.state?.localMaxDamage ?? 0
    // A sweep needs an earlier damage to settle by and an attempt left. The result only colours
    // the button; sweep checks the conditions again when it is tapped.
    const canSweep = damage > 0 && attempts > 0
    buttons.need('btnFast', Sprite).src = `ui/public#${canSweep ? 'btn_common_blue' : 'btn_common_hui'}`
    buttons.need('fast', Label).text = damage
      ? DBMgr.getLang(2295 /* 按最高伤害…结算 */, Tool.formatNumFloor(damage, 1))
      : ''
  }

  // Opening a boss

  private askToOpen(): void {
    const [id, consumeCount] = this.openPrice
    if (this.isLeader) TipMgr.comConfirmTip({ id, consumeCount })
    else TipMgr.langTip(1602 /* 只有盟主和副盟主可以开启 */)
  }

  private openBoss(): void {
    // The balance is checked on confirmation, so a change while the tip was open is taken into
    // account. If it falls short, no request is sent.
    if (this.guildPool < this.openPrice[1]) {
      TipMgr.langTip(1598 /* 仙盟活跃度不足 */)
      return
    }
    // The boss is kept for the reply, so the message names the one that was opened even if another
    // tab is selected by then.
    const { boss } = this
    this.lockDuring('btns/btnOpen', () => {
      this.request(12523, { copyId: boss.id }, () => {
        MsgMgr.emit('COMCONFIRMTIPHIDE')
        TipMgr.langTip(1604 /* …已开启，快去挑战吧 */, bossRole(boss)?.name ?? '')
        this.updataView()
      })
    })
  }

  // The fight

  private challenge(): void {
    if (!this.isOpen) TipMgr.langTip(1850 /* 首领尚未开启 */)
    else if (this.attempts <= 0) TipMgr.langTip(1119 /* 今日挑战次数已用完 */)
    else {
      // The formation is spread into a new outer array, so adding or removing entries in the
      // editor leaves the table's row as it was. The entries themselves are shared.
      const { MonsterinFormation, BattlePower, sceneImage } = this.boss
      UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
        type: TeamEnums.GUILDBOSS,
        bg: sceneImage,
        enemyInfo: {
          name: DBMgr.getLang(1599 /* 仙盟首领 */),
          heroMap: [...MonsterinFormation],
          battlePower: BattlePower,
        },
        cb: () => this.realEnter(),
      })
    }
  }

  /** The fight writes into what it is handed, so it gets a copy of the row. */
  realEnter(): void {
    SceneModel.guildBoss = { ...this.boss, isNewRocord: this.state?.harm ?? 0 }
    SceneModel.checkpoint = 0
    // The index is saved before the game starts, because start would otherwise select the first
    // boss when the window opens again.
    GuildBoss._lastIndex = GuildBoss._selectIndex
    MsgMgr.emit('STARTGAME')
  }

  private showBossInfo(): void {
    // The first entry is read as id and level; an empty formation gives id 0 at level 1.
    const [id = 0, lv = 1] = this.boss.MonsterinFormation[0] ?? []
    TipMgr.MonsterInfoTip({ id, lv })
  }

  // The sweep

  private sweep(): void {
    // The checks run from the attempts to the damage to the contribution, and the first that fails
    // ends the sweep. The contribution must cover the boss's opening price: 300 against a price of
    // 500 is refused.
    const damage = this.state?.localMaxDamage ?? 0
    if (this.attempts <= 0) return
    if (damage <= 0) TipMgr.langTip(2275 /* 请先亲自挑战一次 */)
    else if (this.guildPool < this.openPrice[1]) TipMgr.langTip(1598 /* 仙盟活跃度不足 */)
    else if (SceneModel.getFucEveryDayEnable(SWEEP_TIP)) {
      // While the daily tip is enabled, its window receives the sweep as a callback and nothing is
      // sent yet. Otherwise the sweep starts at once.
      const sweep = { damage, copyId: this.boss.id, cb: () => this.fastHnadler() }
      UIMgr.dispatch(UIEnums.GUILDBOSSFASTTIP, 'GUILDBOSSFASTTIP', sweep)
    } else this.fastHnadler()
  }

  fastHnadler(): void {
    // Id and type are taken before the request, so the report after the reply concerns the boss
    // that was swept, whatever is selected then.
    const { id: copyId, type: copyType } = this.boss
    this.lockDuring('btns/btnFast', () => {
      Http.send(12529, { copyId, copyType }, ({ rewardItemMap, shareResult }) => {
        const reward = SceneModel.modifyRewardData(rewardItemMap, shareResult)
        UIMgr.dispatch(UIEnums.EASYCRUSHING, 'EASYCRUSHING', reward)
        // This window listens to the event itself and answers with updataView, which brings the
        // new number of attempts.
        MsgMgr.emit('GUILDBOSSREST')
        SceneModel.postMopUp(DungeonType.guildBoss, copyId, 1, {}, rewardItemMap ?? {})
      })
    })
  }

  // The guild's rank

  refreshGuildRank(): void {
    // Rank 0 stands for no rank: it selects the plain frame and shows "noRank" in place of the
    // number.
    const { guildRankNum = 0, guildPoints = 0, userpoints = 0 } = this.state ?? {}
    const panel = this.need('guildRank')
    panel.need('frame', Sprite).src = `ui/GuildBoss#dk_fmfz_dikuang0${guildRankNum ? 1 : 0}`
    panel.need('rank').active = guildRankNum > 0
    panel.need('noRank').active = !guildRankNum
    panel.need('rank', Label).text = guildRankNum
    panel.need('points', Label).text = guildPoints
    panel.need('share', Label).text = `${userpoints}（${pointsPercent(userpoints, guildPoints)}%）`
    const reward = DBMgr.getGuildRankReward(guildRankNum)?.reward
    panel.need('noReward').active = !reward
    GameTool.updateItems(panel.need('rewards'), reward)
  }

  /** The ranking window has heard of a newer rank. */
  refreshGuildRankData(rank: number, points: number): void {
    // Before the first reply there is nothing to update, and that reply brings rank and points
    // itself. Afterwards the values are written into the state, so a later redraw keeps them, and
    // the player's share is worked out against the new total.
    if (!this.state) return
    Object.assign(this.state, { guildRankNum: rank, guildPoints: points })
    this.refreshGuildRank()
  }

  private goBack(): void {
    this.hide()
    UIMgr.show(UIEnums.GUILDMAINUI)
  }
}
