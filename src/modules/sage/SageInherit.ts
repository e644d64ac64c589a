/*
 * Runs the window of one seat, from its details to the start of a fight. The opening event stores
 * the seat and drops the old detail; start requests a new one into SageModel.pointrqsd, and
 * showSeat reads it through viewSeat to show either the climb or the defence. showClimb prepares
 * realNum, stageId and hardId in SageModel, which challenge and startClimb rely on, so it has to
 * run before them. The fight itself begins in a callback given to the formation editor.
 */
import { SpriteNumber } from '#common/SpriteNumber.ts'
import type { Attribute } from '#db/AttritubeDB.ts'
import { Label, RichText, Skeleton } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { SageFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { num, sameId } from '#utils/num.ts'
import { previewGuards, showGuards, showTreasure } from './guards.ts'
import type { ChosenSeat } from './messages.ts'
import { CLIMBS, difficultyOf, hasLayer, layerOf, mayChangeSeat, seatRobots } from './rules.ts'
import { SageModel } from './SageModel.ts'
import { type SeatView, viewSeat } from './seatView.ts'

const DIGITS = {
  atlas: 'ui/sage',
  prefix: 'wz_swzz_0',
  last: 9,
  characters: '0123456789',
  advance: 24,
  left: 1,
} as const

/** One seat: its holder, and either the climb to it or, for the holder himself, how he has defended it. */
export class SageInherit extends UIBase {
  private seat: ChosenSeat = { point: 0 }
  /** Which of the climbs is chosen. */
  private choice = 0
  private readonly days = SpriteNumber.create()

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SAGEINHERIT', seat => {
      this.seat = seat
      SageModel.pointData = seat
      // Without this, shown would read the previous seat's detail until the new answer arrives.
      SageModel.pointrqsd = undefined
      this.showTitle()
    })
    for (const [index] of CLIMBS.entries()) {
      this.tap(`panel_right1/choose/kuang${index + 1}`, () => this.chooseClimb(index))
    }
    this.tap('panel_right1/pulic_btn_yellow', this.challenge)
    this.tap('panel_right1/lab_go', openArena)
    this.tap('panel_left/btn_jjc_zhanbao', () =>
      UIMgr.dispatch(UIEnums.SAGECHALLANGERECORD, 'SAGECHALLANGERECORD', this.seat),
    )
    // Which side applies depends on the holder, known once the detail is there; showSeat then
    // turns on one of the two.
    for (const name of ['panel_right1', 'panel_right2']) this.need(name).active = false
    const { atlas, prefix, last, characters, advance, left } = DIGITS
    this.days.sheet(atlas, prefix, last, characters, advance, 0, left)
    this.days.anchor(0, 0.5)
    this.need('panel_right2/day').add(this.days, 1)
  }

  override start(): void {
    const { point, isCrossServer, uId } = this.seat
    if (isCrossServer) {
      this.request(14534, { point }, detail => {
        // This answer calls the rank arenaRank; copying it to rankNum lets viewSeat and startClimb
        // read one name for both kinds of seats.
        SageModel.pointrqsd = { ...detail, rankNum: detail.arenaRank }
        this.showSeat()
      })
      return
    }
    this.request(14524, { point }, detail => {
      SageModel.pointrqsd = detail
      // The chosen seat carries the holder known when the window opened. If the answer names
      // another, the event tells of the change; absent and 0 both mean vacant, so they count as
      // equal.
      if ((detail.userId ?? 0) !== (uId ?? 0)) MsgMgr.emit('SAGEREFRESH')
      this.showSeat()
    })
  }

  override flushData(): void {
    this.start()
  }

  private get shown(): SeatView {
    return viewSeat(this.seat)
  }

  private get seatName(): string {
    return DBMgr.row('SageInfoDB', this.seat.point)?.name ?? ''
  }

  private showTitle(): void {
    const panel = this.need('panel_left')
    const row = DBMgr.row('SageInfoDB', this.seat.point)
    const title = panel.need('appellation', Skeleton)
    ResMgr.loadSpine(`headTitles/${row?.icon}`, title, () => title.setAnimation(0, 'animation', true))
    panel.need('lab_1', Label).text = DBMgr.getLang(2261 /* …之位 */, this.seatName)
    for (const place of [1, 2]) {
      const line = panel.need(`attr${place}`)
      // A missing pair leaves attribute undefined, which hides its line.
      const [attribute, value] = row?.titleMarkup[place - 1] ?? []
      line.active = attribute !== undefined
      if (!attribute) continue
      line.need('lb_attName', Label).text = AttMgr.attName[attribute as Attribute] ?? ''
      line.need('lb_value', Label).text = `+${AttMgr.formatValue(attribute, num(value))}`
    }
    for (const name of ['q_role', 'dk_swzz_kong', 'btn_jjc_zhanbao']) panel.need(name).active = false
  }

  private showSeat(): void {
    const { holder, name, model } = this.shown
    const panel = this.need('panel_left')
    const isOwn = sameId(holder, UserModel.instance.uId)
    const figure = panel.need('q_role', Skeleton)
    panel.need('userName', Label).text = name
    panel.need('btn_jjc_zhanbao').active = !isOwn
    panel.need('dk_swzz_kong').active = !holder
    // A vacant seat has holder 0: the figure is hidden, the empty frame shows, and no model is
    // loaded.
    figure.node.active = holder !== 0
    if (holder) {
      ResMgr.loadSpine(UserModel.instance.heroSetQForm(model), figure, () => figure.setAnimation(0, 'wait', true))
    }
    this.need('panel_right1').active = !isOwn
    this.need('panel_right2').active = isOwn
    if (isOwn) this.showDefence()
    else this.showClimb()
  }

  private chooseClimb(index: number): void {
    if (index === this.choice) return
    this.choice = index
    this.showClimb()
  }

  /**
   * Rebuilds the panel for the chosen climb. At layer 3 with choice 1, realNum is 2 and stageId 5;
   * if the seat's FirstDifficulty is 101, hardId becomes 105. formatRobotData falls back on hardId
   * here, so it must be set before the guards are built.
   */
  private showClimb(): void {
    const { layer, rank } = this.shown
    const { point } = this.seat
    const panel = this.need('panel_right1')
    SageModel.realNum = CLIMBS[this.choice] ?? 1
    SageModel.stageId = layer + SageModel.realNum
    SageModel.hardId = difficultyOf(point, SageModel.stageId)
    panel.need('rt_1', RichText).text = DBMgr.getLang(
      2260 /* 需要斗法台前…名，当前… */,
      DBMgr.row('SageInfoDB', point)?.parameter ?? 0,
      rank || DBMgr.getLang(1114 /* 未上榜 */),
    )
    panel.need('lab_1', Label).text = DBMgr.getLang(2262 /* …·第…阶 */, this.seatName, layerOf(layer) + 1)
    for (const [index] of CLIMBS.entries()) panel.need(`choose/gou${index + 1}`).active = index === this.choice
    const robots = seatRobots(point)
    const team = robots && SageModel.formatRobotData(robots.id)
    if (team) showGuards(panel.need('enemy'), team)
    else panel.need('enemy').clear()
    showTreasure(panel.need('fb'), robots?.gubaoId)
  }

  private challenge(): void {
    const { point, myPoint = 0 } = this.seat
    const { rank, layer } = this.shown
    if (!mayChangeSeat(myPoint, point)) {
      TipMgr.langTip(2266 /* 你已有席位，只能挑战更… */)
      return
    }
    // On failure checkChallge shows its own message, so none is added here.
    if (!SageModel.checkChallge(point, rank, layer)) return
    // At layer 28 of 30, a climb of 2 gives stageId 30 and fits; one of 5 gives 33 and stops here.
    if (!hasLayer(point, SageModel.stageId)) {
      TipMgr.showTip('该位置层数到达上限')
      return
    }
    const base = seatRobots(point)
    const data = base && SageModel.formatRobotData(base.id)
    if (!base || !data) return
    const name = DBMgr.getLang(2262 /* …·第…阶 */, this.seatName, layerOf(SageModel.stageId))
    const isCrossServer = this.seat.isCrossServer ?? false
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: TeamEnums.SAGECONTENDTEAM,
      bg: base.sceneImage,
      enemyInfo: previewGuards(data, name),
      cb: () => startClimb({ name, base, data, point, isCrossServer }),
    })
  }

  private showDefence(): void {
    const { layer, daysHeld, records } = this.shown
    const { defendLocalNum = 0, defendNum = 0 } = SageModel.pointrqsd ?? {}
    const panel = this.need('panel_right2')
    this.days.value = daysHeld
    panel.need('lab_1', Label).text = DBMgr.getLang(2262 /* …·第…阶 */, this.seatName, layer)
    // From the second day on this tells the total since the seat was taken, on the first day that
    // day's count. Held for 3 days with 0 today and 4 in total, it tells of 4; with both at 0,
    // lab_2 says that nobody has come.
    const repelled =
      daysHeld > 1
        ? DBMgr.getLang(2252 /* 在位期间已击退…名挑战… */, defendNum)
        : DBMgr.getLang(2251 /* 今日击退…名挑战者，守… */, defendLocalNum, this.seatName)
    panel.need('lab_2', Label).text =
      defendLocalNum > 0 || defendNum > 0 ? repelled : DBMgr.getLang(2293 /* 还没有人前来挑战 */)
    panel.need('scrollview', UIScrollView).setDataList(records)
  }
}

/** Leads to the arena, whose ranks open the seats. */
function openArena(): void {
  UIMgr.show(UIEnums.ARENA, () => {
    UIMgr.hide(UIEnums.SAGE)
    UIMgr.hide(UIEnums.SAGEINHERIT)
  })
}

/** Begins the fight. This outlives the window: another try after a defeat begins in the formation editor. */
function startClimb(fight: SageFight): void {
  const { point, isCrossServer } = fight
  // Read at each call, so a new try sends whatever climb was prepared last, not one fixed in the
  // fight.
  const { realNum, stageId } = SageModel
  const start = (rank: number) => {
    // The rank may have changed since the window opened, so it is tested again; on failure
    // checkRank opens the tip and no fight starts.
    if (!SageModel.checkRank(point, rank)) {
      MsgMgr.emit('SAGEREFRESH')
      return
    }
    // The scene state is in place before STARTGAME goes out, so its listeners find this fight.
    SceneModel.checkpoint = 0
    SceneModel.sage = fight
    MsgMgr.emit('STARTGAME')
  }
  if (isCrossServer) {
    // This answer carries no rank, so the one from the seat's detail is used; if that is absent, 0
    // fails the check.
    Http.send(14531, { point, stageNum: realNum, stageId }, () => start(SageModel.pointrqsd?.rankNum ?? 0))
  } else Http.send(14521, { point, upgradeNum: realNum, stageId }, ({ rankNum }) => start(rankNum))
}
