/*
 * Runs the window of the arena's ladder: it asks for the player's standing and his rivals, draws
 * both, and turns taps into challenges, sweeps and popups. The latest answer to 10901 stays in the
 * static `Arena.data`, which the drawing methods read. The outcome of a fight waits in
 * `SceneModel.pvpResult` and `_enemyRank` until `requestInfo` compares the ranks. While that
 * request runs, `rivalsLock` holds back the buttons of the cards, because a place may be about to
 * get another rival.
 */
import { Countdown } from '#common/Countdown.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { OWN_RANK } from '#common/ranking/places.ts'
import { TouXian } from '#common/TouXian.ts'
import { captionedTimeLeft } from '#common/timeLeft.ts'
import { Label } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { holdDuringRequest } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { ARENA_EVENT } from '#modules/activity/arenaEvent.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { challengeRival, editDefence, sweepRival } from './challenge.ts'
import type { ArenaInfo, ArenaRival } from './messages.ts'
import { RivalCard } from './RivalCard.ts'
import { loadDefence, playerInfo, robotInfo } from './rivals.ts'
import { freeChallengesPerDay, ticketItem } from './rules.ts'
import { compareRanks } from './snapshot.ts'

declare module '#types' {
  interface Events {
    /** The server has drawn other rivals, for whichever window. */
    ARENARIVALS: []
  }
}

const OPEN_SOUND = 1103
const RANKING_PAGE = 3
const SHOP_PAGE = 2
const { ARENAHISTORY, ARENARANKREWARD, ARENARANKCHANGE, ARENAACTIVITY, COMPETITIONENTRANCE, RANK, SHOP } = UIEnums
/** While one of them is open, the places in the list have to keep their rivals. */
const WINDOWS_ABOUT_A_RIVAL = [UIEnums.NEWEMBATTLE, UIEnums.PLAYERINFO]
/** A challenge only names the place: while other rivals are on their way, nobody can be challenged. */
const rivalsLock = {}

/** The arena's ladder: five rivals to fight or to sweep, and the way to everything around it. */
export class Arena extends UIBase {
  /**
   * Static, so it outlives the window: one that is opened again can draw the last answer before
   * the new one arrives.
   */
  static data: ArenaInfo | undefined
  /** The rank that the opponent of the last challenge or sweep held. */
  static _enemyRank = 0

  /**
   * The order matters: the card at index 0 is place 1, and `showRivals` counts on that when it
   * looks up `rivalMap`.
   */
  private readonly cards = [1, 2, 3, 4, 5].map(place => new RivalCard(this.need(`rivals/item${place}`)))
  private readonly cooldown = this.need('own/cooldown')

  override init(): void {
    this.popup = Entrance.POP
    RedMgr.isClickArenaRed = true
    RedMgr.updateRed(RedMgr.ARENA)
    RedMgr.updateRed(RedMgr.COMPETITION)
    this.tap('title/btn_common_back', this.back)
    this.tap('own/btnRefresh', this.refresh)
    this.tap('btn_jjc_zhanbao', () => UIMgr.show(ARENAHISTORY))
    this.tap('btn_jjc_jiangli', () => UIMgr.show(ARENARANKREWARD))
    this.tap('btn_jjc_fangshou', this.editDefence)
    this.tap('btn_jjc_paihangbang', () => UIMgr.jumpPage(RANK, RANKING_PAGE))
    this.tap('btn_jjc_shop', () => UIMgr.jumpPage(SHOP, SHOP_PAGE))
    this.tap('activity', this.openEvent)
    for (const card of this.cards) {
      for (const button of ['btnChallenge', 'btnSteamroll']) {
        // The handler gets the card and not its rival, since the rival changes with each new draw
        // and has to be read at the time of the tap.
        this.tapRequest(card.node.need(`body/${button}`), () => this.act(card), rivalsLock)
      }
      this.tapRequest(card.node.need('body/PlayerAvatar'), () => this.showInfo(card.rival), rivalsLock)
    }
    this.hear('UPDATEARANEHUOBI', this.showPurse)
    this.hear('UPDATEGOLD', this.showPurse)
    this.hear('ARENARIVALS', this.showRivals)
    this.hear('playerInfoFight', this.actFromInfo)
    // asked anew on a new day only: each request draws other rivals
    this.hear('GAMEDAYREADY', () => {
      // Needed on a new day because a hidden badge has no timer of its own that would bring it
      // back for an event that has just begun.
      this.showEvent()
      this.refreshByItself()
    })
  }

  override flushData(): void {
    this.showRivals()
    this.showPurse()
    // Asks for the rank alone. 10901 would bring it too, but would also replace the rivals the
    // player is looking at.
    this.request(10904, OWN_RANK, ({ userRank }) => {
      // The rank can arrive before the first answer to 10901, and then there is nothing to correct
      // yet.
      if (!Arena.data) return
      Arena.data.currRank = userRank
      this.showStanding(Arena.data)
      // whom he may sweep depends on his rank
      this.showRivals()
    })
  }

  override show(): void {
    super.show()
    MsgMgr.emit('SOUND', OPEN_SOUND)
    RedMgr.bindRed(RedMgr.REPORT, this.need('btn_jjc_zhanbao/red'), UIEnums.ARENA)
  }

  override start(): void {
    placeTitle(this.need('title'))
    this.need('activity').x += edgeShift()
    this.showEvent()
    this.requestInfo()
    this.schedule(this.refreshByItself, int(DBMgr.setting('ARENA_AUTOMATIC_REFRESH')))
  }

  override hide(): void {
    // Forgets where `back` should lead. Whoever wants to set `jumpPreUISave` while closing this
    // window has to do it after `hide`, as `openEvent` does.
    SceneModel.jumpPreUISave = undefined
    super.hide()
  }

  private requestInfo(): void {
    const show = (info: ArenaInfo) => {
      Arena.data = info
      // Has to run before `pvpResult` is cleared below. Clearing it keeps the next request,
      // perhaps an automatic one, from comparing the same fight again.
      const change = compareRanks(info, SceneModel.pvpResult, Arena._enemyRank)
      SceneModel.pvpResult = undefined
      if (change) UIMgr.dispatch(ARENARANKCHANGE, 'ARENARANKCHANGE', change)
      this.showAll(info)
    }
    // The same lock object is given to the buttons of the cards, which ties them to this request.
    holdDuringRequest(rivalsLock, () => this.request(10901, {}, show))
  }

  private readonly refreshByItself = (): void => {
    // A turn that falls while such a window is open is dropped, not put off. This path neither
    // checks nor restarts the cooldown of the refresh button.
    if (!WINDOWS_ABOUT_A_RIVAL.some(UIMgr.isShow)) this.requestInfo()
  }

  private refresh(): void {
    if (this.cooldown.get(Countdown)?.secondsLeft) {
      TipMgr.langTip(1198 /* 刷新冷却中，请稍后再试 */)
      return
    }
    // The setting is in seconds and the server's time in milliseconds: a setting of 10 ends the
    // cooldown 10,000 ms from now. The running countdown is itself the record that `refresh`
    // checks on the next tap.
    const end = UserModel.instance.servertime + int(DBMgr.setting('ARENA_REFRESH_INTERVAL')) * SECOND_MS
    // Gives an empty text at 0, so the label vanishes when the button can be used again.
    const format = (seconds: number) => (seconds > 0 ? DateUtil.secondsFormat(seconds, 'm:s') : '')
    Countdown.start(this.cooldown, end, { format })
    this.requestInfo()
  }

  private showAll(info: ArenaInfo): void {
    const { uId, userPicId, userLv, userPicFrame, userHeadsFrameExt, maxTianDaoId, name } = UserModel.instance
    const own = this.need('own')
    own
      .need('PlayerAvatar', PlayerAvatar)
      .updateView(uId, userPicId, userLv, userPicFrame, null, false, userHeadsFrameExt)
    const tag = own.need('TouXian', TouXian)
    tag.updateView(maxTianDaoId, name)
    tag.userNameColor = '#ffffff'
    this.showStanding(info)
    this.showRivals()
    this.showPurse()
  }

  private showStanding({ atkFightValue, defFightValue, currRank }: ArenaInfo): void {
    this.need('own/attack/power', Label).text = atkFightValue
    this.need('own/defence/power', Label).text = defFightValue
    this.need('own/rank', Label).text = DBMgr.getLang(1115 /* 第…名 */, currRank)
  }

  private showRivals(): void {
    const { data } = Arena
    if (!data) return
    this.need('own/free', Label).text = DBMgr.getLang(1195 /* 今日免费挑战次数：… */, this.freeLeft + data.extFreeNum)
    // The map counts places from 1 and the cards from 0. A place missing from the map gives
    // undefined, for which the card hides its body.
    for (const [index, card] of this.cards.entries()) card.show(data.rivalMap[index + 1], data)
  }

  private showPurse(): void {
    const purse = this.need('huobi', HuoBi)
    purse.updateView([ItemEnums.GOLD, ticketItem(), ItemEnums.ARENAMONEY])
    // Written after `updateView`, so that the first entry, the gold, ends up with the player's own
    // formatted text.
    const gold = purse.node.children[0]?.need('lb', Label)
    if (gold) gold.text = UserModel.instance.formatGold
  }

  private get freeLeft(): number {
    // With 5 free challenges a day and 2 used, 3 are left. `extFreeNum` is not part of it.
    return freeChallengesPerDay() - (Arena.data?.freeChallengeNum ?? 0)
  }

  /** A free challenge or a ticket has to be there; otherwise the tickets' sources open. */
  private mayAct(freeLeft: number): boolean {
    return freeLeft > 0 || TipMgr.checkItem(ticketItem(), 1)
  }

  private act(card: RivalCard): void {
    const { rival } = card
    if (!rival || !this.mayAct(this.freeLeft + (Arena.data?.extFreeNum ?? 0))) return
    if (card.isCHallenge) this.challenge(rival)
    else this.sweep(card, rival)
  }

  private challenge(rival: ArenaRival): void {
    // Wrapped now but called much later, after the player has lined up and the server has accepted
    // the fight.
    const hide = this.whileOpen(this.hide)
    challengeRival(rival, Arena.data?.currRank ?? 0, () => {
      Arena._enemyRank = rival.rank
      hide()
    })
  }

  private sweep(card: RivalCard, rival: ArenaRival): void {
    // Runs as soon as the sweep is answered, before the reward is shown. The rank is therefore in
    // place when closing the reward calls `requestInfo`, which compares it with the result that
    // `sweepRival` has stored.
    const swept = () => {
      Arena._enemyRank = rival.rank
    }
    sweepRival(
      rival,
      swept,
      this.whileOpen(this.requestInfo),
      this.whileOpen(() => card.offerFight(true)),
    )
  }

  private showInfo(rival: ArenaRival | undefined): void {
    const { data } = Arena
    if (!rival || !data) return
    // Taken before the defence is loaded, so the popup shows the standing as it was at the tap.
    const standing = { freeNum: this.freeLeft, currRank: data.currRank }
    const robot = robotInfo(rival, standing)
    if (robot) TipMgr.playerInfo(robot)
    else loadDefence(rival, reply => TipMgr.playerInfo(playerInfo(rival, reply, standing)))
  }

  /** The info popup offers only what the ranks say: it sweeps nobody who ranks better. */
  private actFromInfo(location: Num): void {
    // The event brings only a place, so the rival is looked up in the current data. This is why
    // the automatic refresh pauses while the info popup is open.
    const { data } = Arena
    const rival = data?.rivalMap[location]
    if (!data || !rival || !this.mayAct(this.freeLeft)) return
    // A smaller rank is better: a player at 120 has to fight a rival at 80, while a player at 80
    // sweeps a rival at 120.
    if (data.currRank > rival.rank) {
      this.challenge(rival)
      return
    }
    Http.send(10911, { location: rival.location }, ({ itemNumMap, rewardMap, rivalMap, freeChallengeNum }) => {
      UserModel.instance.updateItem(itemNumMap)
      // The reply already holds the next rivals and the used challenges, so 10901 need not be
      // asked again. It is stored before the check of `valid`, because the data outlives the
      // window.
      if (Arena.data) Object.assign(Arena.data, { rivalMap, freeChallengeNum })
      if (!this.valid) return
      this.showRivals()
      TipMgr.modifyRewardDataTip(rewardMap ?? {}, undefined, 1, SceneModel.gubaoMarkupType.ARENA)
    })
  }

  private editDefence(): void {
    const refresh = this.whileOpen(this.requestInfo)
    // The bare name is the function from `challenge.ts`, not this method, so nothing recurses.
    editDefence(() => {
      refresh()
      UIMgr.hide(UIEnums.NEWEMBATTLE)
    })
  }

  /** Shows how long the arena's event lasts, until it closes. */
  private showEvent(): void {
    const event = ActivityModel.getTemplateCurActivity(ARENA_EVENT) ?? 0
    // Without an event this is 0, which hides the badge and ends the method before any timer is
    // set.
    const secondsToClose = event ? ActivityModel.activityCloseRemainder(event) : 0
    const badge = this.need('activity')
    badge.active = secondsToClose > 0
    if (!badge.active) return
    const format = (seconds: number) => captionedTimeLeft(seconds, { caption: DBMgr.getLang(2148 /* 斗法盛会 */) })
    Countdown.start(badge.need('time'), ActivityModel.activityEndTime(event) ?? 0, { format, roundDown: true })
    // One second past the end, so that the repeated call finds no time left and hides the badge.
    this.scheduleOnce(() => this.showEvent(), secondsToClose + 1)
  }

  private openEvent(): void {
    UIMgr.show(ARENAACTIVITY, () => {
      // `leave` has to come first: it calls `hide`, which would wipe the `jumpPreUISave` set on
      // the next line.
      this.leave()
      SceneModel.jumpPreUISave = UIEnums.ARENA
    })
  }

  private leave(): void {
    UIMgr.hide(COMPETITIONENTRANCE)
    this.hide()
  }

  private back(): void {
    // Read before anything closes, as `hide` clears it. In the branches that open another window,
    // this one closes only in the callback of `show`.
    const { jumpPreUISave: previous } = SceneModel
    if (previous) UIMgr.show(previous, () => this.leave())
    else if (UIMgr.isShow(COMPETITIONENTRANCE)) this.hide()
    else UIMgr.show(COMPETITIONENTRANCE, () => this.hide())
  }
}

// Registered once, when the module loads, and not per window. The data is passed as a function
// because each answer to 10901 replaces the object.
offerForPatches(
  10901,
  () => Arena.data,
  patch => {
    if ('rivalMap' in patch) MsgMgr.emit('ARENARIVALS')
  },
)
// Both statics would otherwise carry the standing of one player over to the next.
onOtherPlayer(() => Object.assign(Arena, { data: undefined, _enemyRank: 0 }))
