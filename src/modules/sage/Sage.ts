/*
 * Shows the holders of the seats, for one of two groups at a time, and opens a seat when it is
 * tapped. `load` requests a group, and its reply switches the tab, stores the seats and draws
 * them; a tap on a tab, a refresh message and `flushData` all go through it. `asked` runs ahead of
 * `group` until the reply arrives, which keeps quick switching in order. The shared group also
 * depends on a contest with an end time, and `state` remembers what the last check of it found.
 */
import { Countdown } from '#common/Countdown.ts'
import { DESIGN_WIDTH, Label, type Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { screenEdge } from '#utils/screenEdges.ts'
import type { SageSeat } from './messages.ts'
import { SageModel } from './SageModel.ts'

/**
 * The numbers are also the ends of the tab buttons' names: `btn1` and `btn2`.
 */
const Group = { LOCAL: 1, SHARED: 2 } as const
/** Of the contest between servers, as the last tap on its tab has found it. */
const Contest = { OPEN: 0, ENDED: 1, CLEARED: 2 } as const
const INFO_INSET = 68
const TIME_INSET = 252
const CHOSEN = { frame: 'dk_common_fenlan2_1', color: '#C06815', outline: '#FBF4B0' }
const OTHER = { frame: 'dk_common_fenlan2_2', color: '#DBF0FE', outline: '#336681' }

/** The hall of the seats: those of the player's server, and those that several servers share. */
export class Sage extends UIBase {
  private readonly seatNodes = this.need('content').children
  private readonly funId = SageModel.getFunId()
  private contest = SageModel.getCurActivityId()
  private state: number = Contest.OPEN
  /** The group that is shown, and the one that was asked for last. */
  private group: number = Group.LOCAL
  /**
   * Equal to `group` except while a reply for the other group is awaited.
   */
  private asked: number = Group.LOCAL
  private seats: readonly SageSeat[] = []

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    const rule = this.need('title/btn_common_xq')
    this.tap('title/btn_common_back', this.hide)
    this.tap(rule, () => TipMgr.commonRuleTip(DBMgr.getLang(2267 /* 1.斗法台排名达到要求… */), rule))
    this.tap('infoBtn', this.openServers)
    for (const button of this.need('btns').children) {
      this.tap(button, () => this.chooseGroup(Number(button.name.slice('btn'.length))))
    }
    // The index is what links a node to its seat id, so the nodes must stand in the order of
    // `seatIds`.
    for (const [index, seat] of this.seatNodes.entries()) this.tap(seat, () => this.openSeat(index))
    this.hear('SAGEREFRESH', () => this.load(this.group))
    this.fitScreen()
    this.startCountdown()
  }

  override start(): void {
    const group = SceneModel.enterdata?.isCrossServer ? Group.SHARED : Group.LOCAL
    // Sets tabs and colours at once; the seats follow with the reply.
    this.showGroup(group)
    this.load(group)
  }

  override flushData(): void {
    // The id is read again before `secondsLeft`, which is worked out from it.
    this.contest = SageModel.getCurActivityId()
    // on Monday the next one has begun
    if (this.secondsLeft > 0) this.state = Contest.OPEN
    this.startCountdown()
    this.load(this.group)
  }

  private fitScreen(): void {
    const edge = screenEdge()
    // Adds to the present position, so this may run just once per window. An edge 40 beyond half
    // the design width moves both nodes 40 to the left.
    for (const name of ['title', 'btns']) this.need(name).x += DESIGN_WIDTH / 2 - edge
    this.need('infoBtn').x = edge - INFO_INSET
    this.need('dk_swzz_shijiandi').x = TIME_INSET - edge
  }

  private startCountdown(): void {
    const end = this.contest ? ActivityModel.activityEndTime(this.contest) : undefined
    // No end, or one too large to be a real time, leaves the label without a countdown.
    if (!end || end >= Number.MAX_SAFE_INTEGER) return
    const format = (seconds: number) => Tool.formatDate(seconds * SECOND_MS)
    Countdown.start(this.need('dk_swzz_shijiandi/time'), end, { format, roundDown: true })
  }

  /** Seconds that the contest still runs; without one that ends, none are missing. */
  private get secondsLeft(): number {
    // Infinity lets the `> 0` checks pass without a contest; `openServers` turns it into 0 before
    // passing it on.
    return this.contest ? ActivityModel.activityEndRemainder(this.contest) : Number.POSITIVE_INFINITY
  }

  private load(group: number): void {
    // Set before the request, so that replies can be checked against it. If the shared group is
    // asked for and then the local one, the shared reply finds `asked` at 1 and is dropped.
    this.asked = group
    const show = ({ rankList }: Answer<14520>) => {
      // a late reply of the other group is not drawn
      if (group !== this.asked) return
      // The tab changes together with its seats, so the old group stays complete on screen while
      // the request runs. `seatIds` depends on the group, so this comes before `showSeats`.
      if (group !== this.group) this.showGroup(group)
      this.seats = rankList ?? []
      this.showSeats()
    }
    if (group === Group.SHARED) this.request(14530111, {}, show)
    else this.request(14520, {}, show)
  }

  private showGroup(group: number): void {
    this.group = group
    for (const name of ['infoBtn', 'dk_swzz_shijiandi']) this.need(name).active = group === Group.SHARED
    for (const button of this.need('btns').children) {
      const { frame, color, outline } = button.name === `btn${group}` ? CHOSEN : OTHER
      const label = button.need('lab', Label)
      button.need('', Sprite).src = `ui/public#${frame}`
      label.node.color = color
      label.outline = outline
    }
  }

  private get seatIds(): number[] {
    return SageModel.getSageList(this.group === Group.SHARED)
  }

  private showSeats(): void {
    for (const [index, node] of this.seatNodes.entries()) {
      const id = this.seatIds[index] ?? 0
      const title = node.need('appellation', Skeleton)
      node.name = `sage${index}`
      ResMgr.loadSpine(`headTitles/${DBMgr.row('SageInfoDB', id)?.icon}`, title, () =>
        title.setAnimation(0, 'animation', true),
      )
      this.showHolder(node, this.seatOf(id))
    }
  }

  /** Seats that the list lacks are vacant. */
  private seatOf(point: number): SageSeat {
    // Matched by `point`, so the order of the reply doesn't matter. A vacant seat has no `uId`,
    // which is what `showHolder` goes by.
    return this.seats.find(seat => seat.point === point) ?? { point }
  }

  private showHolder(node: Node, { uId, userName, userModel }: SageSeat): void {
    const figure = node.need('role', Skeleton)
    figure.node.active = !!uId
    node.need('dk_swzz_kong').active = !uId
    node.need('lb_name', Label).text = uId ? (userName ?? '') : DBMgr.getLang(1469 /* 虚位以待 */)
    // The figure of an earlier holder is already hidden above, so a vacant seat needs no loading.
    if (!uId) return
    ResMgr.loadSpine(UserModel.instance.heroSetQForm(userModel), figure, () => figure.setAnimation(0, 'wait', true))
  }

  private openSeat(index: number): void {
    const point = this.seatIds[index]
    const isCrossServer = this.group === Group.SHARED
    // A node beyond the list of ids has no seat to open.
    if (!point) return
    // `state` is as old as the last check, and it bars the shared seats only; local ones open
    // regardless.
    if (isCrossServer && this.state === Contest.ENDED) TipMgr.langTip(2401 /* 本次跨服圣位之争已经… */)
    else if (isCrossServer && this.state === Contest.CLEARED) TipMgr.langTip(2400 /* 跨服圣位之争尚未开启 */)
    else {
      // Adds the player's own `sagePoint` and the group to the seat, as the opened window gets
      // nothing else.
      const seat = { ...this.seatOf(point), myPoint: UserModel.instance.sagePoint, isCrossServer }
      UIMgr.dispatch(UIEnums.SAGEINHERIT, 'SAGEINHERIT', seat)
    }
  }

  private chooseGroup(group: number): void {
    // Checked even if the shared group is already shown, so a tap on its tab brings `state` up to
    // date.
    if (group === Group.SHARED && !this.mayEnterContest()) return
    // Compared with `asked` and not `group`, so tapping again during a request doesn't send
    // another.
    if (group !== this.asked) this.load(group)
  }

  private mayEnterContest(): boolean {
    // While the contest runs, or without one, the function's own unlock decides and `state` is
    // left as it is.
    if (this.secondsLeft > 0) return SceneModel.funOpen(this.funId, true)
    const cleared = ActivityModel.activityClearTime(this.contest ?? 0) ?? 0
    // Cleared means that less than a second is left until the clear time, or that it has passed.
    // With the server at 10,000, a clear time of 10,500 is cleared, while 12,000 is merely ended.
    // A missing clear time counts as 0 and so as long past.
    const isCleared = cleared - UserModel.instance.servertime < SECOND_MS
    this.state = isCleared ? Contest.CLEARED : Contest.ENDED
    if (isCleared) TipMgr.langTip(2400 /* 跨服圣位之争尚未开启 */)
    else TipMgr.langTip(2401 /* 本次跨服圣位之争已经… */)
    // An ended contest shows its tip but still lets the player in to look at the seats; `openSeat`
    // then refuses to open them.
    return !isCleared
  }

  private openServers(): void {
    const time = Number.isFinite(this.secondsLeft) ? this.secondsLeft : 0
    UIMgr.dispatch(UIEnums.SAGECROSSSERVER, 'SAGECROSSSERVER', { time, funId: this.funId })
  }
}
