/*
 * Edits the settings held in `Global`: switches flip flags, sliders set volumes, and `updateView`
 * redraws the controls from those values and passes the two sound flags to the channel. `saveSet`
 * gathers a run of changes into one save behind a static timer, so closing the window doesn't lose
 * it. `flush` does the pending save at once and must come before anything that ends the timers, as
 * logging out and returning to the login screen do.
 */
import { Label, type Node, platform, Slider } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { Global } from '#src/Global.ts'
import { applyFrameRate, storeSettings } from '../mainui/settings.ts'
import { hasChannelFeature, openChannelPage } from './channelPages.ts'
import { Sheet } from './Sheet.ts'

export const VOLUME_BAR_WIDTH = 689
const KNOB_X = 26
/**
 * In seconds, unlike the delay below, which goes to `setTimeout`.
 */
const SAVE_DELAY = 1
const RESTART_DELAY_MS = 200

/** Music, sounds and display. A change holds at once, and is stored within a second. */
export class Setting extends Sheet {
  /** The timer of the pending save, which outlives the window; 0 for none. */
  private static _timeout = 0

  private readonly slider1 = this.need('youxiyinyue/Slider', Slider)
  private readonly slider2 = this.need('youxiyinxiao/Slider', Slider)
  private readonly bar1 = this.slider1.need('bar')
  private readonly bar2 = this.slider2.need('bar')
  private readonly heightFrameNode = this.need('gaozhenlv/on')
  private readonly summonAnimationNode = this.need('ssdh/on')

  /** Stores at once what is waiting to be stored. */
  static flush(): void {
    if (!Setting._timeout) return
    TickerMgr.clearTimeout(Setting._timeout)
    // Without this reset `saveSet` would take the old timer for a pending one and never start
    // another.
    Setting._timeout = 0
    storeSettings()
  }

  override init(): void {
    super.init()
    this.bindSwitch('youxiyinyue/set', 'bgm')
    this.bindSwitch('youxiyinxiao/set', 'sound')
    this.bindSwitch('gaozhenlv/bg', 'heightFrame')
    this.bindSwitch('ssdh/bg', 'summonAnimation')
    this.tap('gaozhenlv/bg', applyFrameRate)
    this.bindSlider(this.slider1, 'bgmVolume')
    this.bindSlider(this.slider2, 'soundVolume')
    const collected = this.bindButton('btn_wanjiaxinxi_xinxishouji', () =>
      openChannelPage('showOstraPersonalInfoCollected'),
    )
    collected.active = hasChannelFeature('personalInfo')
    this.bindButton('btn_wanjiaxinxi_tuichudenglu', logOut)
    this.need('version', Label).text = DBMgr.getLang(1328 /* 版本号： */) + Global.hotVersion
    this.updateView()
    this.atEnd(() => Global.platform?.updateBGMVolume())
  }

  saveSet(): void {
    // A timer already running is kept, so all the steps of a drag share one save, a second after
    // the first of them.
    Setting._timeout ||= TickerMgr.setTimeout(SAVE_DELAY, Setting.flush)
  }

  private bindSwitch(path: string, flag: 'bgm' | 'sound' | 'heightFrame' | 'summonAnimation'): void {
    this.tap(path, () => {
      Global[flag] = !Global[flag]
      this.updateView()
      this.saveSet()
    })
  }

  private bindSlider(slider: Slider, volume: 'bgmVolume' | 'soundVolume'): void {
    const slide = () => {
      // The slider runs from 0 to 1 and the stored volume from 0 to 100, so the middle is kept as
      // 50; `showVolume` divides by 100 again.
      Global[volume] = 100 * slider.progress
      this.updateView()
      this.saveSet()
    }
    slider.node.on('slidebegan', slide)
    slider.node.on('slide', slide)
  }

  private bindButton(name: string, act: () => void): Node {
    const button = this.need(`btns/${name}`)
    this.tap(button, () => {
      Global.platform?.btnSound()
      act()
    })
    return button
  }

  private updateView(): void {
    const { bgm, sound, platform: channel } = Global
    this.need('youxiyinyue/gou').active = bgm
    this.need('youxiyinxiao/gou').active = sound
    // A muted line shows its slider at 0 while the stored volume stays untouched, so switching it
    // on again brings the old position back.
    showVolume(this.slider1, this.bar1, bgm ? Global.bgmVolume : 0)
    showVolume(this.slider2, this.bar2, sound ? Global.soundVolume : 0)
    showSwitch(this.heightFrameNode, Global.heightFrame)
    showSwitch(this.summonAnimationNode, Global.summonAnimation)
    if (!channel) return
    channel.enabledBgm = bgm
    channel.enabledSound = sound
  }
}

function showVolume(slider: Slider, bar: Node, percent: number): void {
  slider.progress = percent / 100
  // At 50 percent the bar is 689 * 0.5 = 344.5 wide.
  bar.width = VOLUME_BAR_WIDTH * slider.progress
}

function showSwitch(mark: Node, isOn: boolean): void {
  const knob = mark.parent?.need('btn')
  mark.active = isOn
  if (knob) knob.x = isOn ? KNOB_X : -KNOB_X
}

function logOut(): void {
  // The restart follows after 200 milliseconds, sooner than the one-second timer of a fresh change
  // would fire, so the save can't be left to it.
  Setting.flush()
  Global.platform?.loginout()
  setTimeout(() => platform.restart(), RESTART_DELAY_MS)
}

// The return to the login screen clears all timers.
onReturnToLogin(Setting.flush)
