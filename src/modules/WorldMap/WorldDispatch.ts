/*
 * Shows one mission in three states: nobody sent, somebody away, or back with the reward to
 * collect. `showMission` sets the event and the mission that all else reads, then draws. Before
 * the start, the chooser window answers with a message that sets `chosenId`; `send` and `collect`
 * each pair their request with one for the exploration data, pass that on, and close the window.
 * While somebody is away, `update` follows the clock and switches the buttons when the time is up.
 */
import { Label, RichText, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { type Mission, rewardOf, wantedCreature } from './dispatchRules.ts'
import { Dispatch } from './eventKinds.ts'
import { keepExploration } from './keepExploration.ts'
import { conditionText, storyText } from './missionText.ts'
import { missionTimeLeft } from './WorldMapEventItem.ts'
import { type WorldEvent, WorldMapRefreshEnum } from './WorldMapScene.ts'

/** How each kind of mission shows who goes: the picture's scale, and what stands for an unknown reward. */
const SHOWS: Readonly<Record<number, { scale: number; preview: number }>> = {
  [Dispatch.HERO]: { scale: 0.7, preview: 41 },
  [Dispatch.CREATURE]: { scale: 0.5, preview: 42 },
  [Dispatch.TREASURE]: { scale: 1, preview: 43 },
  [Dispatch.TALENT]: { scale: 0.7, preview: 45 },
  [Dispatch.FRIEND]: { scale: 0.7, preview: 45 },
}
/** Silhouettes of the creatures that missions ask for, by group. */
const CREATURE_SHADOWS = ['dk_qiyu_fenghuangweixuan', 'dk_qiyu_qilinweixuan', 'dk_qiyu_kunweixuan']

/** A mission: its story, who is sent, and what comes back. */
export class WorldDispatch extends UIBase {
  /**
   * Set by `showMission`, as is the mission. The getters read both without a check, so nothing may
   * draw before it has run.
   */
  private event!: WorldEvent
  private mission!: Mission
  private chosenId = 0
  /** Seconds until who was sent is back, as the window shows them. */
  private remaining = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WOLRDPATCH', this.showMission)
    this.hear('WORLDDISPATCHFINISH', this.choose)
    for (const name of ['btn_qiyu_jia', 'btn_xiaoyouxi_qiehuan']) this.tap(name, this.openChooser)
    this.tap('pulic_btn_zi', this.hide)
    this.tapRequest('pulic_btn_yellow', this.send)
    this.tapRequest('getReward', this.collect)
    this.tap('dk_jqdh_dibu', () => TipMgr.itemTip(this.previewItem))
  }

  private get isAway(): boolean {
    // `dValue` holds the id of who was sent, and 0 means nobody; `showMission` also takes it over
    // as the choice.
    return this.event.dValue > 0
  }

  private get previewItem(): number {
    return SHOWS[this.mission.dispatch]?.preview ?? 0
  }

  private showMission(event: WorldEvent): boolean {
    const mission = DBMgr.row('WorldOverallEventsDB', event.eventId)
    // Leaves before any field is changed, so the event and the mission always belong together.
    if (!mission) return false
    // A copy, because `openChooser` writes `chooseId` into it, which must not reach the sender's
    // object.
    this.event = { ...event }
    this.mission = mission
    this.chosenId = event.dValue
    this.remaining = this.timeLeft
    this.need('lb_name', Label).text = mission.name
    this.need('scrollview/view/content/lb', Label).text = storyText(mission)
    this.need('dk_qiyu_tiaojian').active = !this.isAway
    this.need('dk_qiyu_tiaojian/rt_1', RichText).text = conditionText(mission)
    this.need('barbg').active = this.isAway
    this.drawChoice()
    this.drawButtons()
    return true
  }

  private choose(id: number): void {
    this.chosenId = id
    this.drawChoice()
    this.drawButtons()
  }

  private drawChoice(): void {
    const { mission, chosenId } = this
    const picture = this.need('img', Sprite)
    picture.src = this.pictureOfChosen()
    picture.node.scale = SHOWS[mission.dispatch]?.scale ?? 1
    // Either the reward is shown or the preview in its place, never both. The choice matters to
    // the reward, hence the redraw in `choose`.
    const reward = rewardOf(mission, chosenId)
    this.need('reward').active = !!reward
    GameTool.updateItems(this.need('reward'), reward ? [reward] : [])
    const { icon, quality } = DBMgr.row('itemsDB', this.previewItem) ?? {}
    const preview = this.need('dk_jqdh_dibu', Sprite)
    preview.node.active = !reward
    preview.src = `ui/public#quality0${quality}`
    this.need('dk_jqdh_dibu/icon', Sprite).src = `icon/${icon}`
  }

  /** A creature that went and was released since is still shown as one of its kind. */
  private pictureOfChosen(): string {
    const { mission, chosenId } = this
    const frame = (name = '') => `ui/WorldExplore#${name}`
    if (mission.dispatch === Dispatch.CREATURE) {
      const { creaturNo = 0 } = UserModel.instance.creaturMap[chosenId] ?? {}
      const kind = DBMgr.data.CreaturroleDB[creaturNo] ?? wantedCreature(mission)
      // The shadow goes by the first condition, counted from 1: group 2 takes the second name. A
      // mission without conditions counts as group 1.
      return chosenId && kind ? `roleBig/${kind.drawing}` : frame(CREATURE_SHADOWS[(mission.conditions[0] ?? 1) - 1])
    }
    if (mission.dispatch === Dispatch.TREASURE) {
      const treasure = DBMgr.data.GubaoDB[chosenId]
      return treasure ? `icon/${treasure.img}` : frame('dk_qiyu_gubaoweixuan')
    }
    // All other kinds of mission take the chosen id as a row of `RoleDB`.
    const role = DBMgr.data.RoleDB[chosenId]
    return role ? `roleBig/${role.drawing}` : frame('dk_qiyu_yingxiongweishangzheng')
  }

  private drawButtons(): void {
    const { isAway, chosenId } = this
    // Before the start, the choice decides between the add button with the grey one and the switch
    // button with the yellow one. Once somebody is away, the time left decides between
    // `dispatched` and `getReward`.
    const shown = {
      btn_qiyu_jia: !isAway && !chosenId,
      btn_xiaoyouxi_qiehuan: !isAway && chosenId > 0,
      pulic_btn_zi: !isAway,
      pulic_btn_yellow: !isAway && chosenId > 0,
      btnGray: !isAway && !chosenId,
      dispatched: isAway && this.remaining > 0,
      getReward: isAway && this.remaining <= 0,
    }
    for (const [name, isShown] of Object.entries(shown)) this.need(name).active = isShown
    if (isAway) this.drawTime()
  }

  private get timeLeft(): number {
    return missionTimeLeft(this.event) ?? 0
  }

  private drawTime(): void {
    // The bar fills as time passes: with 150 of 600 seconds left it stands at 0.75.
    this.need('barbg/bar').scaleX = 1 - this.remaining / this.mission.countdown
    this.need('barbg/time', Label).text = Tool.timeTransitionString(this.remaining)
  }

  override update(): void {
    // Buttons and time are redrawn only when the value has changed. The step to 0 is what brings
    // up `getReward`.
    if (this.remaining === this.timeLeft) return
    this.remaining = this.timeLeft
    this.drawButtons()
  }

  private openChooser(): void {
    // Lets the list mark the current choice. The new one comes back through `WORLDDISPATCHFINISH`,
    // which `choose` hears.
    this.event.chooseId = this.chosenId
    if (this.mission.dispatch === Dispatch.CREATURE) {
      UIMgr.dispatch(UIEnums.WORLDDISPATCHCREATUR, 'WORLDDISPATCHCREATUR', this.event)
    } else UIMgr.dispatch(UIEnums.WORLDHEROORGUBAOCHOOSE, 'WORLDHEROORGUBAOCHOOSE', this.event)
  }

  private send(): void {
    if (!this.chosenId) return
    const { id } = this.event
    const close = this.whileOpen(this.hide)
    Http.mergeSend([13519, 13511], [{ id, value: this.chosenId }, {}], ({ 3511: exploration }) => {
      // Stands outside the wrapped `close`, so the new exploration data is kept even if the window
      // was closed before the reply.
      keepExploration(exploration, WorldMapRefreshEnum.REFRESH_ALL_EVENT)
      close()
    })
  }

  private collect(): void {
    // Copied before the request, since `showMission` may put another event into the window before
    // the reply; the plot must tell of the one that was collected.
    const event = { ...this.event }
    const close = this.whileOpen(this.hide)
    Http.mergeSend([13517, 13511], [{ id: event.id }, {}], ({ 3517: { awardMap }, 3511: exploration }) => {
      keepExploration(exploration, WorldMapRefreshEnum.EVENT_FINISH, event.id)
      UIMgr.dispatch(UIEnums.WORLDPLOT, 'WORLDPLOT', { ...event, awardMap })
      close()
    })
  }
}
