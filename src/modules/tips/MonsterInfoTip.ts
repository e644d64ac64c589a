/*
 * Shows a monster's card and, when asked, slides a panel with its skill texts out beside it. The
 * event draws the card at once and keeps the role, while the skill lines are built only when the
 * panel first unfolds. Each press of the button flips one flag, which picks the places that card
 * and panel glide to.
 */
import { Button, clone, Label, RichText, Skeleton, Sprite, stopTweens, tween } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { Dialog } from './Dialog.ts'

/** Seconds in which the skills come out from behind the card. */
const SLIDE = 0.3
const shut = { card: 0, panel: 0, opacity: 0 }
/**
 * Card and panel move apart, to the left and right of the middle; shut, both are at x 0 and the
 * panel is transparent.
 */
const open = { card: -224, panel: 232, opacity: 255 }
/** Height of the skill panel's head and foot, and that of the highest panel. */
const RIM = 60
const MAX_HEIGHT = 594.48

/**
 * An objectType that is not a key here gets no badge.
 */
const kinds: Readonly<Record<number, string>> = {
  [CampEnums.BOSS]: 'icon_common_guaiwushouling',
  [CampEnums.ELITEMONSTER]: 'icon_common_guaiwujingying',
}

/** Tells about a monster: how it looks, what it is, and what it can do. */
export class MonsterInfoTip extends Dialog {
  private readonly card = this.need('left')
  private readonly skills = this.need('right')
  private readonly figure = this.need('left/Mons_HuaShe', Skeleton)
  /** Where the figure of an average monster stands. */
  private readonly stand = { x: this.figure.node.x, y: this.figure.node.y }
  private role: Row<'RoleDB'> | undefined
  private unfolded = false
  /**
   * The lines are clones added to the list, so a second filling would show each of them twice.
   */
  private filled = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('MONSTERINFOTIP', this.meet)
    this.tap('bg', this.hide)
    this.tap('left/pulic_btn_close', this.hide)
    this.need('left/btn_common_xiao').on('click', () => this.fold())
  }

  private meet({ id, roleId, lv = 1 }: Events['MONSTERINFOTIP'][0]): void {
    // The id goes before roleId, and without a row the window is not shown.
    const role = DBMgr.row('RoleDB', id ?? roleId ?? 0)
    if (!role) return
    this.role = role
    this.draw(role)
    this.need('left/icon_common_yaoshi', Sprite).src = `ui/public#${SceneModel.jobs[role.occupation]}`
    this.need('left/wz_common_yao', Sprite).src = `ui/public#${SceneModel.zis[role.racialType]}`
    const kind = kinds[role.objectType]
    this.need('left/bq_buzhen_jinying').active = kind !== undefined
    if (kind) this.need('left/bq_buzhen_jinying', Sprite).src = `ui/public#${kind}`
    this.need('left/lab1', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}：${lv}`
    this.need('left/lab2', Label).text = role.name
    // A bar parts the lines: "a|b" is written as two lines.
    this.need('left/lab4', Label).text = (role.monsterCharacteristic ?? '').replaceAll('|', '\n')
    // With no text in any of the three groups there is nothing to unfold, so the button is hidden.
    this.need('left/btn_common_xiao').active = described(role).some(texts => texts.length > 0)
    this.show()
  }

  /** The figure stands still. */
  private draw({ actorID, MonsterDeviation: [x = 0, y = 0] = [], MonsterProportion = 10_000 }: Row<'RoleDB'>): void {
    const { node } = this.figure
    // The offset counts from the place noted at the start, not from the present one, so drawing
    // again does not make the figure drift.
    node.place(this.stand.x + x, this.stand.y + y)
    // 10000 is full size, so 15000 gives a scale of 1.5.
    node.scale = MonsterProportion / 10_000
    ResMgr.loadSpine(`role/${actorID}`, this.figure, figure => {
      figure.setAnimation(0, 'wait', true)
      figure.showLastFrame()
    })
  }

  /** Shows and hides what the monster can do. */
  private fold(): void {
    this.unfolded = !this.unfolded
    const to = this.unfolded ? open : shut
    const button = this.need('left/btn_common_xiao', Button)
    // The button stays off until the slide has ended, when the last tween step turns it on again.
    button.interactable = false
    this.skills.active = true
    if (this.unfolded) this.fill()
    for (const node of [this.card, this.skills]) stopTweens(node)
    tween(this.card).to(SLIDE, { x: to.card }).start()
    tween(this.skills)
      .to(SLIDE, { x: to.panel, opacity: to.opacity })
      .call(() => {
        button.interactable = true
        // Folded, the opacity has come down to 0 and the panel is switched off; unfolded, it is
        // 255 and the panel stays.
        this.skills.active = this.skills.opacity > 0
      })
      .start()
  }

  private fill(): void {
    if (this.filled || !this.role) return
    this.filled = true
    const view = this.need('right/scrollView/view')
    const list = view.need('content')
    const pattern = list.need('rt1')
    for (const [k, texts] of described(this.role).entries()) {
      const title = list.need(`dk_common_tipsxbt${k + 1}`)
      title.active = texts.length > 0
      for (const [n, text] of texts.entries()) {
        // Lines go right below their title, in order: with the title at index 4 they take 5, 6 and
        // so on. Later titles move down, which does no harm because each index is read when its
        // turn comes.
        const line = list.add(clone(pattern), title.index + n + 1)
        line.active = true
        line.need('', RichText).text = text
      }
    }
    // A list 200 high gives a panel of 260; one of 700 would need 760, so the panel stops at
    // 594.48 and the view gets 534.48.
    this.skills.height = Math.min(MAX_HEIGHT, list.height + RIM)
    for (const node of [view, this.need('right/scrollView')]) node.height = this.skills.height - RIM
  }
}

/** What is told of the plain attack, of the skills and of the passive ones. */
function described({ baseSkillLvGroupId, activeSkillLvGroupId, passiveSkillLvGroupId }: Row<'RoleDB'>): string[][] {
  // Skills without a row or text drop out, but an empty group keeps its place, since the position
  // in the result chooses the title in the list.
  return [baseSkillLvGroupId, activeSkillLvGroupId, passiveSkillLvGroupId].map(group =>
    group.flatMap(skill => DBMgr.row('SkillDB', skill)?.skillDes || []),
  )
}
