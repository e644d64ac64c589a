/*
 * Shows who holds a stronghold and lets the player attack or plunder a rival's. The GUILDDUELINFO
 * event sets the stronghold and opens the window, flushData requests the holder, and showOpponent
 * fills the fields that the buttons check: the team, the stars left and the attacks made. An
 * attack goes through the team editor, whose callback hands the team to SceneModel and starts the
 * game. A plunder is settled by messages alone.
 */
import { Label, Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'
import { attacksLeftText } from './holders.ts'
import { type DuelOpponent, type ShownStronghold, Side } from './messages.ts'

/** What an ally's stronghold shows. */
const showTeamInfo = [
  'img',
  'bg',
  'yulan',
  'touxiankuang',
  'starNode',
  'head',
  'title',
  'lab1',
  'lab2',
  'team',
  'dk_xmdj_dsxx',
  'dk_common_erjitc2',
  'pulic_btn_close',
]
const ALLY_SHEET = { height: 280, lowered: 150 }
const ATTACK_NODES = ['tiaozhan', 'btn1', 'btn2', 'btn3', 'lab4', 'lab5', 'lab6', 'layout1', 'layout2', 'layout3']
const PLUNDER_NODES = ['bg/souguadi', 'btn4', 'souguaReward', 'lab10']
const ATTACKS = [1, 2, 3] as const
const POINTS = ['oneStarPoint', 'tweStarPoint', 'threeStarPoint'] as const

/** A stronghold: who holds it, and for how many stars the player attacks it. An ally's can only be looked at. */
export class GuildDuelInfo extends UIBase {
  private _data: ShownStronghold | null = null
  private _selfCamp = false
  private _teamInfo: RivalTeamData | undefined
  private opponent: DuelOpponent | undefined
  /** Stars that the stronghold still holds; without any it can only be plundered. */
  private _starNum = 0
  private _extort = false
  private _challengeNum = 0
  private _isFight = true

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.hear('GUILDDUELINFO', this.showhandler)
    this.hear('GUILDDUELGONE', this.hide)
    this.tap('yulan', this.showRecords)
    for (const stars of ATTACKS) this.tap(`btn${stars}`, () => this.attack(stars))
    this.tapRequest('btn4', this.plunder)
  }

  showhandler(stronghold: ShownStronghold): void {
    const isFirst = !this._data
    this._data = stronghold
    this._selfCamp = stronghold.dir !== Side.RIVAL
    if (this._selfCamp && isFirst) this.initNode()
    else if (!this._selfCamp) this.showNodes()
    this.show()
    this.flushData()
  }

  override flushData(): void {
    const { _data: stronghold } = this
    if (!stronghold) return
    const show = this.whileOpen((opponent: DuelOpponent) => {
      // An answer for a stronghold that has been replaced in the meantime is dropped, or its
      // holder would appear under the new one.
      if (this._data === stronghold) this.showOpponent(opponent)
    })
    GuildDuelModel.sendOpponentInfo(stronghold.id, !this._selfCamp).then(show)
  }

  private showOpponent(opponent: DuelOpponent): void {
    const { guildBattleTeamInfo, rivalId, rank, name, pic, defWinNum, challengeNum, rStarNum } = opponent
    this.opponent = opponent
    // A negative rivalId stands for a made-up holder: -12 is looked up as robot 12, and the name
    // below then comes from that row as well.
    this._teamInfo = rivalId < 0 ? GuildDuelModel.formatRobotData(-rivalId) : (guildBattleTeamInfo ?? undefined)
    this._starNum = rStarNum
    this._extort = rStarNum <= 0
    this.countAttacks(challengeNum)

    this.need('lab1', Label).text = (rivalId < 0 ? this._teamInfo?.name : name) ?? ''
    this.need('lab2', Label).text = `已成功防守${defWinNum}次`
    this.need('lab3', Label).text = DBMgr.formatNum(AttMgr.totalFight)
    this.need('head/icon', Sprite).src = `icon/${UserModel.instance.userHead(pic)}`
    const row = DBMgr.row('GuildBattleRewardDB', rank)
    // Stars 1 to 3 fill lab4 to lab6 with the points and lab7 to lab9 with the power, while the
    // index 0 to 2 picks the column of the points.
    for (const [index, stars] of ATTACKS.entries()) {
      this.need(`lab${stars + 3}`, Label).text = `挑战积分+${row?.[POINTS[index] ?? 'oneStarPoint'] ?? 0}`
      this.need(`layout${stars}/lab${stars + 6}`, Label).text = DBMgr.formatNum(this.powerAt(stars))
    }
    for (const stars of ATTACKS) this.need(`starNode/star${stars}/star`).active = stars <= rStarNum
    this.showTeam()
    if (this._extort) {
      this.need('lab10', Label).text = `挑战积分+${row?.scavengePoints ?? 0}`
      GameTool.updateItems(this.need('souguaReward'), row?.searchReward)
    }
    // Not for an ally, where showNodes would bring back the attack nodes that initNode has hidden.
    if (!this._selfCamp) this.showNodes()
  }

  private showTeam(): void {
    const { heroMap, team, gubaoMap } = this._teamInfo ?? {}
    // The creature is passed on only where its id is set; with 0 or no id it counts as absent.
    const creature = team?.creaturId ? team.creatur : undefined
    GameTool.updateTeaminfo(this.need('team'), heroMap, team, creature, gubaoMap?.[team?.gubaoId ?? 0]?.star ?? 0)
  }

  /** Shows either what an attack takes or what a plunder does. */
  private showNodes(): void {
    // The two groups are switched against each other. Before the first answer _extort is false, so
    // the attack nodes show.
    for (const name of PLUNDER_NODES) this.need(name).active = this._extort
    for (const name of ATTACK_NODES) this.need(name).active = !this._extort
  }

  /** Leaves what an ally's stronghold shows, on a lower sheet. */
  initNode(): void {
    // The first child is left alone. The others shift from where they stand, so a second run would
    // lower them by another 150.
    for (const part of this.node.children.slice(1)) {
      part.active = showTeamInfo.includes(part.name)
      if (part.name === 'img') part.height = ALLY_SHEET.height
      else if (part.active) part.y -= ALLY_SHEET.lowered
    }
    this.need('bg/souguadi').active = false
    this.need('title', Label).text = '盟友信息'
  }

  private countAttacks(made: number): void {
    this._challengeNum = made
    // With 3 attacks allowed, 2 made still leave one, and 3 made leave none.
    this._isFight = DBMgr.guildBattleChallengeTime > made
    this.need('lb_1', Label).text = attacksLeftText(made)
  }

  private powerAt(stars: 1 | 2 | 3): number {
    // Reads fightStart1 to fightStart3 of the holder, or 0 while no holder is known.
    return this.opponent?.[`fightStart${stars}`] ?? 0
  }

  private attack(stars: 1 | 2 | 3): void {
    const { _teamInfo: team, opponent } = this
    // Nothing happens before the answer has come, or where the holder has no team to fight.
    if (!team || !opponent) return
    // Attacks left are checked before stars. With 2 stars remaining, an attack for 1 or 2 goes on
    // to the editor, and one for 3 only shows a tip.
    if (!this._isFight) TipMgr.showTip('没有挑战次数')
    else if (stars > this._starNum) TipMgr.showTip('据点星数不足')
    else {
      UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
        type: TeamEnums.GUILDDUEL,
        bg: DBMgr.setting('ARENA_SCENE'),
        enemyInfo: { name: '', heroMap: team.heroMap, battlePower: this.powerAt(stars) },
        // Keeps the team and the rivalId of the moment of the tap, so a holder shown here later
        // doesn't change the target.
        cb: () => startDuel(team, opponent.rivalId, stars),
      })
    }
  }

  private plunder(): void {
    if (!this._isFight) {
      TipMgr.showTip('没有挑战次数')
      return
    }
    const enter = { rivalId: this.opponent?.rivalId ?? 0, starNum: 0, extort: true }
    // The count is bound to the open window, whereas the reward tip below isn't.
    const count = this.whileOpen(() => this.countAttacks(this._challengeNum + 1))
    // Both messages go out in one call: 14703 names the target, and 14704 reports a win with empty
    // fight data, since a plunder plays no fight.
    Http.mergeSend([14703, 14704], [enter, { isWin: true, fightData: {} }], ({ 4704: { rewardMap } }) => {
      if (rewardMap) TipMgr.modifyRewardDataTip(rewardMap)
      count()
    })
  }

  private showRecords(): void {
    const { _data } = this
    if (_data) UIMgr.dispatch(UIEnums.GUILDDUELNOTICE2, 'GUILDDUELNOTICE', _data)
    this.hide()
  }
}

/** The editor is done: the fight gets the holder's team, and what so many stars do to the player's heroes. */
function startDuel(team: RivalTeamData, rivalId: number, starNum: 1 | 2 | 3): void {
  UIMgr.hide(UIEnums.GUILDDUELBATTLE)
  // Object.assign writes into the passed team itself, so the window's _teamInfo and the scene
  // share one object.
  SceneModel.guildDuel = Object.assign(team, {
    rivalId,
    starNum,
    extort: false,
    addRate: GuildDuelModel.getAddRate(starNum),
    time: GuildDuelModel.getGameTime(),
  })
  // Comes last, so that the listeners find guildDuel already set.
  MsgMgr.emit('STARTGAME')
}
