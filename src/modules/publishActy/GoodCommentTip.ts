/*
 * Lets the player pick a star and offers a different way on for low and high ratings. Each pick
 * stores the rating and redraws the stars and buttons from it. A low rating is submitted with its
 * comment as an event, a high one leads to the forum, and both close the window.
 */
import { EditBox, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Global } from '#src/Global.ts'

export const COMMENT_HEIGHT = 80
const LINE_SPACING = 1.3
const STARS = [1, 2, 3, 4, 5]
const BEST_RATING = 5
/** Up to this rating the player is asked why; above it, to tell others. */
const MAX_LOW_RATING = 3

/** Asks for a rating after a lucky summon. */
export class GoodCommentTip extends UIBase {
  private readonly content = this.need('inputGroup/scrollView/view/content')
  private readonly comment = this.content.need('editbox', EditBox)
  /**
   * Starting at the best rating means that the share button shows first, and the comment box only
   * after a lower pick.
   */
  private curStarId = BEST_RATING

  override init(): void {
    this.popup = Entrance.ZOOM
    for (const star of STARS) {
      this.tap(`stars/star${star}`, () => {
        this.curStarId = star
        this.updateView()
      })
    }
    const { comment } = this
    comment.node.on('editbegan', () => this.resizeComment(COMMENT_HEIGHT))
    // At a size of 20, five lines give 5 * 20 * 1.3 = 130. Two lines give 52, and the box then
    // keeps its minimum of 80.
    comment.node.on('editend', () => this.resizeComment(comment.lines.length * comment.size * LINE_SPACING))
    this.tap('btnSubmit', this.submit)
    this.tap('btnShare', this.share)
    this.updateView()
  }

  updateView(): void {
    for (const star of STARS) {
      const sprite = this.need(`stars/star${star}`, Sprite)
      if (star <= this.curStarId) ResMgr.loadSpriteFrame('ui/public', 'img_common_starda', sprite)
      else ResMgr.loadSpriteFrame('ui/public2', 'icon_common_xinxinkong', sprite)
    }
    // Ratings 1 to 3 show the comment and submit, 4 and 5 show only share.
    const isLow = this.curStarId <= MAX_LOW_RATING
    this.need('inputGroup').active = isLow
    this.need('btnSubmit').active = isLow
    this.need('btnShare').active = !isLow
  }

  /** A long comment can be scrolled; the box itself stays large enough for a finger. */
  private resizeComment(height: number): void {
    this.content.height = height
    this.content.y = COMMENT_HEIGHT / 2
    this.comment.node.height = Math.max(height, COMMENT_HEIGHT)
  }

  private submit(): void {
    Global.platform?.event('rating', { rating_star: this.curStarId, rating_comment: this.comment.text })
    this.hide()
  }

  private share(): void {
    Global.platform?.callSDK('callSDKFun', 'showForum')
    this.hide()
  }
}
