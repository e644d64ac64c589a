/*
 * Plays the change from one difficulty to the next. A raise starts three cloud animations in a
 * chain, and the last hands over to a banner that first shows the difficulty left behind and then
 * swaps to the new one. The old difficulty comes from the raise's row but the new one from the
 * model, which must therefore be up to date before the banner swaps. All later steps are timed
 * from the moment the banner appears.
 */
import { Label, Skeleton, Sprite, tween } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { playOnce } from '#utils/playOnce.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import { ENDLESS } from './rules.ts'

type Raise = Events['DAOYUNUPHARD'][0]

/** Seconds after the clouds have parted. */
const MOMENTS = { light: 0.5, change: 0.6, end: 1.5 }
const CLOSING_SECONDS = 0.3

/**
 * The names of the difficulties lie in a row in the language table: `hard` 3 reads text 2171.
 */
const difficultyText = (hard: number) => DBMgr.getLang(2168 + hard)

/** Clouds cover the screen, and part before the next difficulty. */
export class DaoyunUpHard extends UIBase {
  private readonly clouds = this.need('dazhuanchang', Skeleton)
  private readonly banner = this.need('banner')

  override init(): void {
    this.openOn('DAOYUNUPHARD', this.playClouds)
  }

  private playClouds(raise: Raise): void {
    this.banner.active = false
    playOnce(this.clouds, 'dazhuanchang1', () =>
      playOnce(this.clouds, 'dazhuanchang2', () => {
        playOnce(this.clouds, 'dazhuanchang3', () => this.announce(raise))
        // Runs as soon as the third animation has been started, not when it ends, so whatever it
        // sets off happens while the clouds are still moving. The banner does wait for that end.
        raise.cb1(true)
      }),
    )
  }

  private announce({ db, cb2 }: Raise): void {
    const { banner } = this
    const base = banner.need('di')
    // ENDLESS is 7, so leaving difficulty 6 leads there: both endless marks replace `lb1` and
    // `lb3`, while `lb2` still names difficulty 6.
    const leadsToEndless = db.hard === ENDLESS - 1
    this.clouds.node.active = false
    banner.need('hardImg', Sprite).src = `ui/Daoyun#${db.hardPicture}`
    banner.need('lb1', Label).text = difficultyText(db.hard)
    banner.need('lb2', Label).text = difficultyText(db.hard)
    banner.need('lb3', Label).text = leadsToEndless ? '' : difficultyText(db.hard + 1)
    for (const name of ['lb1', 'lb3']) banner.need(name).active = !leadsToEndless
    for (const name of ['endless1', 'endless2']) banner.need(name).active = leadsToEndless

    banner.active = true
    banner.opacity = 0
    tween(base).to(0.1, { scale: 0.96 }).to(0.4, { scale: 1 }).start()
    // The banner is gone after 0.1 + 0.9 = 1 second. The swap at 0.6 has to fall within that time
    // to be seen; `finish` follows at 1.5.
    tween(banner)
      .to(0.1, { opacity: 255 })
      .delay(0.9)
      .call(() => {
        banner.active = false
      })
      .start()
    this.scheduleOnce(() => this.need('spine', Skeleton).setAnimation(0, 'animation'), MOMENTS.light)
    this.scheduleOnce(() => this.showNewDifficulty(), MOMENTS.change)
    this.scheduleOnce(() => this.finish(cb2), MOMENTS.end)
  }

  private showNewDifficulty(): void {
    const row = DBMgr.data.DaoYunSecretRealmRewardDB[DaoyunModel.getConfigId() ?? 0]
    // Without a row for the model's id the banner keeps the old difficulty, and the sequence still
    // runs to its end.
    if (!row) return
    const label = this.banner.need('lb1', Label)
    this.banner.need('hardImg', Sprite).src = `ui/Daoyun#${row.hardPicture}`
    label.node.active = row.hard !== ENDLESS
    label.text = row.hard === ENDLESS ? '' : difficultyText(row.hard)
    this.banner.need('endless1').active = row.hard === ENDLESS
  }

  private finish(done: Raise['cb2']): void {
    // The closing effect belongs to `cb2` and is skipped without one; the window hides 0.3 seconds
    // later either way.
    if (done) this.need('uiEft_dymj_ndsx', Skeleton).setAnimation(0, 'animation')
    done?.()
    this.scheduleOnce(() => this.hide(), CLOSING_SECONDS)
  }
}
