/*
 * Runs the competition window, with rivals to fight or sweep, the player's own standing, the end
 * of the season and the chests. rqstMain() fetches the whole state into the static data, and the
 * update methods for standing, rivals and chests draw from it, doing nothing while it is
 * undefined. Fights work from a copy of the rival for each slot, renewed whenever the rivals are
 * drawn. Requests that replace the rivals share one lock with those that use them. Below the
 * class, the static data is tied to the server's patches and dropped for another player.
 */
import { Countdown } from '#common/Countdown.ts'
import { Stage, stageOf } from '#common/claims.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { OWN_RANK } from '#common/ranking/places.ts'
import { daysOrClockText } from '#common/timeLeft.ts'
import { Label, type Node, RichText, Skeleton, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Ret } from '#koru/net/Ret.ts'
import { holdDuringRequest } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { isRecent } from '#utils/isRecent.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import type { CompetitionMainInfo, CompetitionRival } from './messages.ts'
import { ownPerson, robotTeams, showPerson } from './rivals.ts'
import { chestBarFill, maySweep } from './rules.ts'

declare module '#types' {
  interface Events {
    /** The server has drawn other rivals, for whichever window. */
    COMPETITIONRIVALS: []
  }
}

const { COMPETITIONDETAILS, COMPETITIONVS, COMPETITIONCARD, COMPETITIONREARD } = UIEnums
const RANKING_PAGE = 5
const SHOP_PAGE = 6
const REFRESH_PAUSE_MS = 1000
/** A series or a sweep only names the place: while other rivals are on their way, neither can begin. */
const rivalsLock = {}
const CAPTION_SHIFT = 20
const NAME = { size: 24, color: '#ffffff' }
/** Animations of a chest. */
const CHESTS = { [Stage.UNDER_WAY]: '1', [Stage.CLAIMABLE]: '2', [Stage.CLAIMED]: '3' } as const

type Chest = Row<'ArenaMultiCaseDB'>

/** The three-team competition: three rivals, the week's bonus, and the chests for its victories. */
export class Competition extends UIBase {
  /** The last reply, which the server's patches keep current. */
  static data: CompetitionMainInfo | undefined

  private readonly chests = Object.values(DBMgr.data.ArenaMultiCaseDB).map(row => ({
    row,
    node: this.need(`chests/chest${row.id}`),
  }))
  /** What each slot shows: made-up rivals are filled in here, and not in the server's record. */
  private readonly rivals = new Map<Node, CompetitionRival>()
  private refreshedAt = 0

  override init(): void {
    this.popup = Entrance.POP
    RedMgr.isClickMultiRed = true
    RedMgr.updateRed(RedMgr.ARENAMULTI)
    RedMgr.updateRed(RedMgr.COMPETITION)
    this.tap('title/btn_common_back', this.hide)
    this.tapRequest('btnRefresh', this.refreshHandler, rivalsLock)
    for (const button of this.need('btns').children) this.tap(button, () => this.btnsHandler(button.name))
    for (const slot of this.need('players').children) {
      for (const name of ['pulic_btn_yellow', 'btnSteamroll']) {
        this.tapRequest(slot.need(`body/${name}`), () => this.fightHandler(slot), rivalsLock)
      }
      this.tap(slot.need('body/PlayerAvatar'), () => this.headHandle(slot))
    }
    for (const { row, node } of this.chests) {
      node.need('victory', Label).text = row.victory
      this.tapRequest(node, () => this.dailyBoxHandler(row))
    }
    this.hear('UPDATEGOLD', this.updateHuobi)
    this.hear('COMPETITIONRIVALS', this.updatePlayers)
    this.hear('GAMEDAYREADY', this.rqstMain)
  }

  override show(): void {
    super.show()
    if (SceneModel.multirspd) {
      UIMgr.dispatch(COMPETITIONDETAILS, 'COMPETITIONDETAILS')
      RedMgr.updateRed(RedMgr.ARENAMULTI)
    }
    RedMgr.bindRed(RedMgr.MULTIREWARD, this.need('btns/btn_jjc_jiangli/red'), UIEnums.COMPETITION)
  }

  override start(): void {
    placeTitle(this.need('title'))
    this.updateHuobi()
    this.rqstMain()
  }

  /** Keeps the rivals: only a new day draws others. */
  override flushData(): void {
    // Only rank and score are fetched here. While there is no data they go into a throwaway
    // object, and updateMain() returns at once.
    this.request(13672, OWN_RANK, ({ userRank, userScore }) => {
      Object.assign(Competition.data ?? {}, { currRank: userRank, score: userScore })
      this.updateMain()
    })
  }

  /** Each time the server draws other rivals. */
  rqstMain(): void {
    const show = (info: CompetitionMainInfo) => {
      // The data is stored first, because the three update methods read it from the class and not
      // from this reply.
      Competition.data = info
      SceneModel.multibuff = info.buffCode
      SceneModel.qunxianJoinNum = info.totalNum
      this.updateMain()
      this.updatePlayers()
      this.updateDailyBox()
    }
    // On opening and on a new day no tapped button holds the lock, so the request takes it itself.
    holdDuringRequest(rivalsLock, () => this.request(13670, {}, show))
  }

  updateHuobi(): void {
    const purse = this.need('huobi', HuoBi)
    purse.updateView([ItemEnums.GOLD, ItemEnums.ARENAMUTIL])
    // Gold is the first currency passed to the purse, so the first child is taken for its label.
    // The formatted amount has to be written after updateView().
    const gold = purse.node.children[0]?.need('lb', Label)
    if (gold) gold.text = UserModel.instance.formatGold
  }

  btnsHandler(button: string): void {
    // Buttons are told apart by their node names, and a name not listed here does nothing. The
    // rewards open only once the main reply has come, because that window is handed the data.
    if (button === 'btn_jjc_zhanbao') UIMgr.show(UIEnums.COMPETITIONHISTORY)
    else if (button === 'btn_jjc_fangshou') UIMgr.show(UIEnums.COMPETITIONDEF)
    else if (button === 'btn_jjc_paihangbang') UIMgr.jumpPage(UIEnums.RANK, RANKING_PAGE)
    else if (button === 'btn_jjc_shop') UIMgr.jumpPage(UIEnums.SHOP, SHOP_PAGE)
    else if (button === 'btn_jjc_jiangli' && Competition.data) {
      UIMgr.dispatch(COMPETITIONREARD, 'COMPETITIONRESULT', Competition.data)
    }
  }

  updateMain(): void {
    const { data } = Competition
    if (!data) return
    const { currRank } = data
    const own = this.need('own')
    showPerson(own, ownPerson(), NAME, false)
    // Any rank below 1, such as 0, is shown as not ranked.
    own.need('rank', Label).text =
      currRank < 1 ? DBMgr.getLang(1114 /* 未上榜 */) : DBMgr.getLang(1115 /* 第…名 */, currRank)
    own.need('score', Label).text = data.score
    own.need('power', Label).text = data.defFightValue
    // A buffCode without a row leaves both texts blank, so no earlier bonus stays on the screen.
    const bonus = DBMgr.row('ArenaMultiBuffDB', data.buffCode)
    own.need('buff', Label).text = bonus?.name ?? ''
    own.need('describe', RichText).text = bonus?.describe ?? ''
    this.updateEndTime(data.endTime)
  }

  updateEndTime(end: number): void {
    // This runs at once, for a season that is already over, and again when the countdown ends, so
    // an open window changes over by itself. An end equal to the server's time counts as over.
    const showEnd = () => {
      const isOver = end <= UserModel.instance.servertime
      this.need('season').active = !isOver
      this.need('ended').active = isOver
    }
    showEnd()
    Countdown.start(this.need('season/time'), end, { format: daysOrClockText, roundDown: true, ended: showEnd })
  }

  updatePlayers(): void {
    const { data } = Competition
    if (!data) return
    this.need('free', Label).text = data.freeChallengeNum
    const slots = this.need('players').children
    for (const [index, slot] of slots.entries()) {
      // Places run against the order of the slots: with three slots, index 0 shows place 3 and
      // index 2 shows place 1. A place without a rival hides the slot's body together with its
      // buttons.
      const rival = data.rivalMap[slots.length - index]
      slot.need('body').active = rival !== undefined
      if (rival) this.showRival(slot, { ...rival }, data)
    }
  }

  private showRival(slot: Node, rival: CompetitionRival, data: CompetitionMainInfo): void {
    this.rivals.set(slot, rival)
    // This may fill in fields of the copy, so it has to run before they are read below.
    DBMgr.formatMultiRobot(rival)
    const { uId, rivalName, rivalPic, rivalLv, rivalHeadsFrame, rivalHeadsFrameExt, tianDaoId } = rival
    const person = { uId, name: rivalName, pic: rivalPic, lv: rivalLv, title: tianDaoId }
    const body = slot.need('body')
    showPerson(body, { ...person, frame: rivalHeadsFrame ?? 1, serial: rivalHeadsFrameExt }, NAME, false)
    body.need('points/score', Label).text = rival.rivalScore
    body.need('fight/power', Label).text = rival.fightingValue ?? 0
    const isPaid = data.freeChallengeNum <= 0
    body.need('pulic_btn_yellow/cost').active = isPaid
    // With the cost shown the caption moves by 20, and with free challenges left it goes back to
    // 0.
    body.need('pulic_btn_yellow/lb').x = isPaid ? CAPTION_SHIFT : 0
    this.offerFight(slot, rival, !maySweep(data, rival.fightingValue ?? 0))
  }

  private offerFight(slot: Node, rival: CompetitionRival, isChallenge: boolean): void {
    // The flag is kept with the slot's rival so that startfight() later does what the visible
    // button says. The next drawing of the rivals decides it anew through maySweep().
    rival.isCHallenge = isChallenge
    slot.need('body/pulic_btn_yellow').active = isChallenge
    slot.need('body/btnSteamroll').active = !isChallenge
  }

  headHandle(slot: Node): void {
    const rival = this.rivals.get(slot)
    if (rival) TipMgr.multiInfo(rival.rivalId)
  }

  fightHandler(slot: Node): void {
    const rival = this.rivals.get(slot)
    if (rival) this.startfight(rival, slot)
  }

  startfight(rival: CompetitionRival, slot: Node): void {
    const isPaid = (Competition.data?.freeChallengeNum ?? 0) <= 0
    // Once the free challenges are used up, a sweep needs one ARENAMUTIL just as a fight does, and
    // without it no request goes out.
    if (isPaid && !TipMgr.checkItem(ItemEnums.ARENAMUTIL, 1)) return
    const { location } = rival
    if (rival.isCHallenge) {
      this.request(13674, { location }, ({ multiStartChallengeResultList }) => {
        // Teams from robotTeams() take precedence. Only when it has none are those of the reply
        // used, and if they are missing too the list is empty.
        const teams = robotTeams(rival.rivalId) ?? multiStartChallengeResultList ?? []
        const data = { multiStartChallengeResultList: teams }
        UIMgr.dispatch(COMPETITIONVS, 'COMPETITIONVS', { base: rival, data, fights: [] })
      })
      return
    }
    const swept = () => {
      UIMgr.show(COMPETITIONCARD)
      // The card window opens even if this one was closed meanwhile, but the state is fetched
      // again only while this one still stands.
      if (this.valid) this.rqstMain()
    }
    Http.send(13669, { location }, swept, 1, ({ data }) => {
      // The server can refuse a sweep that was offered here. The slot then turns to an ordinary
      // challenge, and the next tap on it starts a fight.
      if (data.ret === Ret.OUT_OF_REACH && this.valid) this.offerFight(slot, rival, true)
    })
  }

  refreshHandler(): void {
    if (isRecent(this.refreshedAt, REFRESH_PAUSE_MS)) return
    // The time is noted before the reply comes, so the pause of 1000 ms also holds after a request
    // that failed.
    this.refreshedAt = Date.now()
    this.request(13673, {}, ({ rivalMap }) => {
      // Only the rivals are replaced; score, chests and free challenges stay as they were.
      if (Competition.data) Competition.data.rivalMap = rivalMap
      this.updatePlayers()
    })
  }

  dailyBoxHandler(chest: Chest): void {
    const { data } = Competition
    // A claimed chest does nothing, one out of reach previews its reward, and one that is reached
    // is claimed. With 4 victories, a chest for 5 gives the preview and an unclaimed chest for 4
    // sends the request.
    if (!data || data.seasonWinAwardIdList.includes(chest.id)) return
    if (data.seasonWinNum < chest.victory) {
      TipMgr.rewardPreview(chest.reward)
      return
    }
    // The request names no chest, and the list in the reply replaces the kept one as a whole, so
    // more than one chest may change its stage.
    Http.send(13685, {}, ({ reward, seasonWinAwardIdList }) => {
      TipMgr.modifyRewardDataTip(reward, undefined, 1, SceneModel.gubaoMarkupType.COMPETITION)
      if (Competition.data) Competition.data.seasonWinAwardIdList = seasonWinAwardIdList
      // The reply counts even if the window has been closed: the data and the red dot are brought
      // up to date, and only the drawing is left out.
      if (this.valid) this.updateDailyBox()
      RedMgr.updateRed(RedMgr.MULTIBOX)
    })
  }

  updateDailyBox(): void {
    const { data } = Competition
    if (!data) return
    const { seasonWinNum: wins, seasonWinAwardIdList: claimed } = data
    this.need('chests/wins', Label).text = wins
    this.need('chests/bar', Sprite).fill = chestBarFill(
      wins,
      this.chests.map(({ row }) => row.victory),
    )
    for (const { row, node } of this.chests) {
      const stage = stageOf(wins >= row.victory, claimed.includes(row.id))
      // Only a chest that can be claimed repeats its animation. With 5 victories, an unclaimed
      // chest for 3 plays '2' in a loop, and a chest for 8 plays '1' once.
      node.need('box', Skeleton).setAnimation(0, CHESTS[stage], stage === Stage.CLAIMABLE)
    }
  }
}

offerForPatches(
  13670,
  () => Competition.data,
  patch => {
    // No window is known here, so new rivals reach an open one through the event. Changes to other
    // fields go into the data without this event.
    if ('rivalMap' in patch) MsgMgr.emit('COMPETITIONRIVALS')
  },
)
onOtherPlayer(() => {
  // The next player must not see these rivals and chests. Until his own reply arrives, the update
  // methods find nothing to draw.
  Competition.data = undefined
})
