/*
 * Tells an event page by page beneath a picture and leads it through the stages in `Stage`.
 * `advance` drives this: it shows the next page, or moves to the next stage once the pages run
 * out. At the choice a story offers its answers, while a game opens the link game and closes this
 * window. The reply to an answer shows the outcome and jumps to the last stage. The opening event
 * may carry a later stage, and `hide` shows the reward once the outcome has been reached.
 */
import { Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import { LinkGameModel } from '#modules/linkGame/LinkGameModel.ts'
import { EventType } from './eventKinds.ts'
import { keepExploration } from './keepExploration.ts'
import { type WorldEvent, WorldMapRefreshEnum } from './WorldMapScene.ts'

/**
 * The numbers must stay in order: `advance` adds 1 to move on, and `hide` compares with `OUTCOME`.
 */
const Stage = { INTRODUCTION: 1, CHOICE: 2, OUTCOME: 3, DONE: 4 } as const
const ANSWER_BUTTONS = [1, 2, 3, 4]
/** Of the box around the text. */
const BOX_MARGIN = 20
const DOUBLE_TAP_SECONDS = 0.4

/** A short illustrated tale in which the player chooses an answer, or plays the link game. */
export class WorldRepeatEvent extends UIBase {
  private readonly textLayout = this.need('layout')
  private readonly box = this.need('dk_qiyu_duihuamh')
  private readonly choices = this.need('choose')
  private event!: WorldEvent
  private stage: number = Stage.INTRODUCTION
  /** Pages that were told in this stage. */
  private told = 0
  private reward: readonly Pair[] | undefined
  /** Something has just come up under the finger: the second tap of a double tap is not meant for it. */
  private ignoresTaps = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDREPEATEVENT', this.openEvent)
    for (const path of ['img_tansuo_shijian1', 'dk_qiyu_duihuamh', 'an_jqdh_xjt']) {
      this.tap(path, () => this.ignoresTaps || this.advance())
    }
    this.tap('blackBg', this.hide)
  }

  private get isGame(): boolean {
    return DBMgr.data.WorldOverallEventsDB[this.event.eventId]?.type === EventType.GAME
  }

  private openEvent(event: WorldEvent): void {
    this.event = event
    this.stage = event.stage ?? Stage.INTRODUCTION
    this.choices.active = false
    const game = this.isGame && DBMgr.row('WorldGamesDB', event.eventId)
    // Each find earns one more entry from the front of the list: `boxNum` 2 gives the first two,
    // and no finds give an empty reward.
    if (game) this.reward = game.reward.slice(0, event.boxNum ?? 0)
    else this.layAnswers()
    const picture = (game || DBMgr.data.WorldRepeatEventsDB[event.eventId])?.illustration1
    this.need('img_tansuo_shijian1', Sprite).src = `imgs/${picture}`
    this.advance()
  }

  /** The answers stand in another order each time. */
  private layAnswers(): void {
    const options = DBMgr.row('WorldRepeatEventsDB', this.event.eventId)?.option ?? []
    // Shuffles a copy, because `answer` finds the outcome text by the option's position in the
    // table's own order.
    const shuffled = LinkGameModel.instance.shuffleArray([...options])
    for (const [index, number] of ANSWER_BUTTONS.entries()) {
      const button = this.choices.need(`ch${number}`)
      const option = shuffled[index]
      // With three options the fourth button is hidden.
      button.active = option !== undefined
      if (option === undefined) continue
      button.need('lb', Label).text = DBMgr.row('WorldRepeatEventsRewardDB', option)?.copy ?? ''
      // all answers are locked together: only one can be given
      this.tap(button, () => this.ignoresTaps || this.lockDuring(this.choices, () => this.answer(option)))
    }
  }

  private ignoreDoubleTap(): void {
    this.ignoresTaps = true
    this.scheduleOnce(() => {
      this.ignoresTaps = false
    }, DOUBLE_TAP_SECONDS)
  }

  private showText(text: string): void {
    this.need('layout/tip', Label).text = text
  }

  private advance(): void {
    const { eventId } = this.event
    if (this.stage === Stage.DONE) this.hide()
    else if (this.stage === Stage.CHOICE) this.showChoice()
    else {
      const { description1 = [], description2 = [] } =
        (this.isGame ? DBMgr.data.WorldGamesDB : DBMgr.data.WorldRepeatEventsDB)[eventId] ?? {}
      // With two pages, the first call shows page 0, the second page 1, and the third finds
      // nothing at index 2. It then enters the next stage and calls itself, so that same tap
      // already shows what comes next and a stage without pages is passed unnoticed.
      const page = (this.stage === Stage.INTRODUCTION ? description1 : description2)[this.told++]
      if (page === undefined) {
        this.stage++
        // Both page lists share this counter, so the outcome would start in the middle without the
        // reset.
        this.told = 0
        this.advance()
      } else this.showText(page)
    }
  }

  private showChoice(): void {
    if (this.isGame) {
      UIMgr.show(UIEnums.LINKGAME)
      this.hide()
      return
    }
    // The stage stays at the choice until the reply comes, so further taps on the picture or the
    // text end here.
    if (this.choices.active) return
    this.choices.active = true
    this.need('an_jqdh_xjt').active = false
    this.ignoreDoubleTap()
  }

  private answer(option: number): void {
    const { id, eventId } = this.event
    const row = DBMgr.row('WorldRepeatEventsDB', eventId)
    const reward = DBMgr.row('WorldRepeatEventsRewardDB', option)?.reward ?? []
    // Stays false if the window was left before the reply, as `tellOutcome` is then skipped. Only
    // in that case does the reply show the reward itself; otherwise `hide` does, so it appears
    // once.
    let isTold = false
    const tellOutcome = this.whileOpen(() => {
      isTold = true
      this.choices.active = false
      this.need('an_jqdh_xjt').active = true
      this.ignoreDoubleTap()
      this.reward = reward
      // The outcome of an answer is a single text, so the stage skips `OUTCOME` and the next tap
      // closes the window.
      this.stage = Stage.DONE
      // The texts stand in the same order as the options: the third option takes the text at index
      // 2. An option that is not in the list gives an empty text.
      this.showText((row?.description2[row.option.indexOf(option)] ?? '').replace(/[\r\n]/g, ''))
      this.need('img_tansuo_shijian1', Sprite).src = `imgs/${row?.illustration2}`
    })
    Http.mergeSend([13516, 13511], [{ id, option }, {}], ({ 3511: exploration }) => {
      // The fresh exploration data is kept whether or not the window is still open.
      keepExploration(exploration, WorldMapRefreshEnum.EVENT_FINISH, id)
      tellOutcome()
      // whoever has left meanwhile still learns what he got
      if (!isTold) TipMgr.showItems(reward)
      AttMgr.updateFight(false)
    })
  }

  override update(): void {
    // The box follows the text as its height changes: a layout 180 high gives a box of 200.
    this.box.height = this.textLayout.height + BOX_MARGIN
  }

  /** The reward has been granted by the time that the outcome is told. */
  override hide(): void {
    // Read before closing, while `isShow` still tells whether the window was open. Leaving before
    // the outcome shows no reward.
    const isOver = this.isShow && this.stage >= Stage.OUTCOME
    super.hide()
    if (isOver) TipMgr.showItems(this.reward)
  }
}
