/*
 * Runs the story window as a loop of single steps. A PLOT message brings a step; showStep resets
 * the window, picks the display by the step's type and starts its timers. A tap, a timer, a choice
 * or the skip button then leads to end, which emits PLOTNEXT with the successor and the finished
 * step. The current step and the hasEnded flag are shared by all these paths, and the flag lets a
 * step end only once.
 */
import type { DramaplotRow } from '#db/DramaplotDB.ts'
import { Label, type Node, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { ZOrder } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotType } from '#managers/plot/kinds.ts'
import { plotStep } from '#managers/plot/lines.ts'
import { Global } from '#src/Global.ts'
import { fillRows } from '#utils/fillRows.ts'
import { num } from '#utils/num.ts'
import { Narrator } from './Narrator.ts'
import { StagedSummon } from './StagedSummon.ts'
import { StoryWindow } from './StoryWindow.ts'

/**
 * Child nodes that showStep switches off before each step. A panel that a step turns on has to be
 * listed here, or it would stay visible over the next step.
 */
const PANELS = [
  'bubble',
  'bubble1',
  'videoplayer',
  'main',
  'narrator1',
  'chouka',
  'zayan',
  'talk',
  'narrator',
  'img',
  'black',
]
const UNSKIPPABLE: readonly number[] = [
  PlotType.CHOICE,
  PlotType.NARRATOR,
  PlotType.RENAME,
  PlotType.STAGED_SUMMON,
  PlotType.MAIN_PANEL,
]
/** These end after their `playTime`, also without auto-advance. */
const TIMED: readonly number[] = [
  PlotType.BLACK_CARD,
  PlotType.WHITE_CARD,
  PlotType.BLACK_CARD_WITH_WORDS,
  PlotType.EYES_OPEN,
  PlotType.BACKGROUND,
]
const ENDED_BY_TAP: readonly number[] = [
  PlotType.DIALOGUE,
  PlotType.NARRATOR,
  PlotType.ANIMATION,
  PlotType.MAIN_PANEL,
  PlotType.BUBBLE,
]
const MUSIC_SHARE = 0.4
/** The end of this step is reported to the channel. */
const REPORTED_STEP = { id: 11, storyType: 3 }

/** Shows one story step at a time, and tells `PlotMgr` when it is over. */
export class Plot extends StoryWindow {
  private readonly narrator = this.need('narrator', Narrator)
  /**
   * Unset until the first PLOT message; the tap, auto and skip handlers read it without a check.
   */
  private step!: DramaplotRow
  private hasEnded = false
  private sceneName = ''

  private readonly shows: Record<number, (step: DramaplotRow) => void> = {
    [PlotType.DIALOGUE]: step => {
      this.showTalk('talk')
      this.dialogue.say(step)
    },
    [PlotType.CHOICE]: step => this.showChoices(step),
    [PlotType.NARRATOR]: step => this.narrator.show(step),
    // For this type, Name holds a duration in milliseconds instead of a speaker: "1500" moves on
    // after 1.5 seconds. Without a positive number, the step waits for a tap or its play time.
    [PlotType.ANIMATION]: ({ Background, Name }) => {
      this.playOnce(this.need('img'), `others/${Background}`)
      if (num(Name) > 0) this.scheduleOnce(this.goOn, num(Name) / SECOND_MS)
    },
    [PlotType.BLACK_CARD]: () => this.showCard('#000000'),
    [PlotType.WHITE_CARD]: () => this.showCard('#ffffff'),
    [PlotType.BLACK_CARD_WITH_WORDS]: ({ Content: [words] }) => this.showCard('#000000', words),
    [PlotType.EYES_OPEN]: () => {
      this.showTalk()
      this.showPanel('zayan')
      this.playOnce(this.need('zayan/JuQingZhengYan'), 'effect/JuQingZhengYan')
    },
    [PlotType.STAGED_SUMMON]: () => this.need('chouka', StagedSummon).show(this.goOn),
    [PlotType.MAIN_PANEL]: () => this.showPanel('main'),
    [PlotType.BUBBLE]: ({ Content }) => this.showPanel('bubble', { lb: Content[0] }),
    [PlotType.BUBBLE_WITH_CHOICE]: ({ Content: [lb, lb1, lb2] }) => this.showPanel('bubble1', { lb, lb1, lb2 }),
  }

  override init(): void {
    this.fullScreen = true
    this.node.z = ZOrder.STORY
    this.hear('PLOT', this.showStep)
    for (const name of ['bg', 'main/btn']) this.tap(name, this.onTap)
    for (const choice of [0, 1]) this.tap(`bubble1/btn${choice + 1}`, () => this.choose(choice))
    this.tap('auto', this.toggleAuto)
    // Skipping continues at the step after skipOverID: 20 leads to 21. The button is only shown
    // when skipOverID is above 0.
    this.tap('pass', () => this.end(this.step.skipOverID + 1, true))
    this.dialogue.bobArrow(1)
    this.need('auto/on').active = PlotMgr.auto
  }

  private showStep(step: DramaplotRow): void {
    const { Types: type, shake, playTime = 0 } = step
    this.step = step
    this.hasEnded = false
    // Timers left from the previous step would otherwise end this one early.
    this.stopTimers()
    for (const name of PANELS) this.need(name).active = false
    this.dialogue.showPortraits(step)
    this.need('blackBg').active = type === PlotType.DIALOGUE
    // narrator and animation bring their own picture
    this.showScene(type === PlotType.NARRATOR || type === PlotType.ANIMATION ? '' : (step.Background ?? ''))
    this.need('pass').active = !UNSKIPPABLE.includes(type) && step.skipOverID > 0
    this.showOpaque()
    // Has to follow the loop that hides the panels, as the display turns its own panel back on.
    // Types without an entry, such as MUSIC_OFF or BACKGROUND, show nothing more.
    this.shows[type]?.(step)
    // The first value is the duration in milliseconds, so 500 shakes for half a second. The window
    // is set to its origin before and after, so that no offset remains.
    if (shake && shake.length >= 2) {
      this.node.place(0, 0)
      Tool.shake(this.node, num(shake[0]) / SECOND_MS, num(shake[1]), () => this.node.place(0, 0))
    }
    playSounds(step)
    if (playTime > 0) this.scheduleOnce(this.onPlayTime, playTime / SECOND_MS)
    // Stays last: ending the step emits PLOTNEXT, and a listener may show the next step at once.
    // Any code after this would then act on that one.
    if (type === PlotType.MUSIC_OFF) this.goOn()
  }

  private showScene(name: string): void {
    // Consecutive steps with the same background keep the loaded one, without a reload or flicker.
    if (name === this.sceneName) return
    this.sceneName = name
    const holder = this.need('bg')
    holder.find('bg')?.destroy()
    if (!name) return
    ResMgr.loadPrefab(`prefab/bgs/${name}`, prefab => {
      // The prefab arrives later, when the window may be gone or another scene wanted. The search
      // for an existing child covers a change from A to B and back to A, where two loads of A can
      // both still match the name.
      if (this.valid && this.sceneName === name && !holder.find('bg'))
        holder.add(ResMgr.instantiatePrefab(prefab)).name = 'bg'
    })
  }

  private showPanel(name: string, texts: Record<string, string | undefined> = {}): void {
    this.need(name).active = true
    for (const [label, text = ''] of Object.entries(texts)) this.need(`${name}/${label}`, Label).text = text
  }

  private showTalk(part?: 'talk' | 'choice'): void {
    this.showPanel('talk')
    for (const name of ['talk', 'choice']) this.need(`talk/${name}`).active = name === part
  }

  private showChoices({ Content }: DramaplotRow): void {
    this.showTalk('choice')
    fillRows(this.need('talk/choice/choice'), Content, (option, words, index) => {
      option.need('label', Label).text = words
      // An option may still carry the handler of an earlier step, and one click would then choose
      // twice.
      option.off('click')
      option.on('click', () => this.choose(index))
    })
  }

  private showCard(color: string, words = ''): void {
    this.showPanel('black', { label: words })
    this.need('black/card').color = color
  }

  private playOnce(node: Node, path: string): void {
    node.active = true
    ResMgr.loadSpine(path, node.need('', Skeleton), skeleton => skeleton.setAnimation(0, 'animation'))
  }

  private onTap(): void {
    const type = this.step.Types
    // The finish calls act as well as answer: the first tap completes the text and returns true,
    // so only a second tap moves on. Types outside ENDED_BY_TAP ignore taps here.
    const wasUnfinished =
      (type === PlotType.DIALOGUE && this.dialogue.finishLine()) ||
      (type === PlotType.NARRATOR && this.narrator.finish())
    if (!wasUnfinished && ENDED_BY_TAP.includes(type)) this.goOn()
  }

  /** Switched on during a step, it lets that step have its time from now on. */
  private toggleAuto(): void {
    PlotMgr.auto = !PlotMgr.auto
    this.need('auto/on').active = PlotMgr.auto
    const { Types: type, playTime = 0 } = this.step
    if (PlotMgr.auto && playTime > 0 && !TIMED.includes(type)) this.scheduleOnce(this.onPlayTime, playTime / SECOND_MS)
  }

  /**
   * Auto-advance is checked when the time is up, not when the timer starts, so switching it off
   * during a step still holds that step. CHOICE always waits for the player.
   */
  private readonly onPlayTime = (): void => {
    const type = this.step.Types
    if (TIMED.includes(type) || (PlotMgr.auto && type !== PlotType.CHOICE)) this.goOn()
  }

  /**
   * A field rather than a method, so that scheduling and unscheduling get the same function. It
   * takes no argument, so nothing a caller passes can be mistaken for an option.
   */
  private readonly goOn = (): void => this.choose(0)

  private choose(option: number): void {
    this.end(this.step.nextID[option], false)
  }

  /**
   * The first of several triggers wins, such as a tap just before the timer. The flag must be set
   * before PLOTNEXT goes out: a listener that shows the next step at once clears it, and setting
   * it afterwards would leave that new step unable to end.
   */
  private end(successor: number | undefined, isSkipped: boolean): void {
    if (this.hasEnded) return
    const { step } = this
    this.hasEnded = true
    this.stopTimers()
    Global.platform?.stopSound()
    if (step.ID === REPORTED_STEP.id) {
      const report = {
        story_type: REPORTED_STEP.storyType,
        story_id: step.ID,
        story_name: step.Name2,
        is_pass: isSkipped,
      }
      Global.platform?.event('story_play', report)
    }
    MsgMgr.emit('PLOTNEXT', plotStep(successor), step)
  }

  private stopTimers(): void {
    this.unschedule(this.goOn)
    this.unschedule(this.onPlayTime)
    this.dialogue.stopTyping()
  }

  /**
   * The window still fades for a moment after this; the flag keeps taps during the fade from
   * advancing the story. A new step calls the fade off and clears the flag.
   */
  override hide(): void {
    this.stopTimers()
    this.hasEnded = true
    super.hide()
  }

  protected override close(): void {
    // a story that ends in silence must not leave the game without music
    if (Global.platform) Global.platform.enabledBgm = Global.bgm
    super.close()
    MsgMgr.emit('PLOTCLOSE')
  }
}

function playSounds({ Types: type, Music, Dubbing }: DramaplotRow): void {
  const channel = Global.platform
  if (!channel) return
  // Set anew on each step, so the step after a MUSIC_OFF has music again if the player's setting
  // allows it.
  channel.enabledBgm = Global.bgm && type !== PlotType.MUSIC_OFF
  if (type === PlotType.MUSIC_OFF) return
  if (Music) channel.playBGM(Music, MUSIC_SHARE)
  if (Dubbing) channel.playSound(Dubbing)
}
