/*
 * Draws the state of each stronghold on the map: name, reach, first conqueror, badge and clouds.
 * `refresh` reads the user and scene models anew for every marker, while `showBadge` can update a
 * single one. `liftClouds` compares the player's progress with what the device remembers, animates
 * the difference, and saves the new progress only after the animation, so that clouds which were
 * never seen to go are lifted next time.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label, type Node, tween } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { canClaimBox, levelsOf } from './rules.ts'
import { WorldMapScene } from './WorldMapScene.ts'

const OUT_OF_REACH_COLOR = '#d86a5a'
const NAME = { size: 16, tagScale: 0.6, color: '#ffffff' }
/** The clouds fly apart, and a moment later the map remembers that they have gone. */
const CLOUDS = { distance: 400, seconds: 1, doneAfterMs: 1300 }

const { GIFT, YELLOW } = GameEnum.RedDotTypeEnum

/** The strongholds on the map, with their badges and the clouds over those that the player hasn't reached. */
export class StrongholdMarkers {
  private readonly markers: readonly Node[]
  private readonly clouds: Node
  /**
   * The badge style last set for each stronghold, so that the same image isn't set again. An entry
   * stays while its badge is hidden, since the image stays too.
   */
  private readonly badgeStyles = new Map<number, number>()

  constructor(markers: Node, clouds: Node) {
    this.markers = markers.children
    this.clouds = clouds
  }

  get all(): readonly Node[] {
    return this.markers
  }

  showNames(): void {
    for (const [index, marker] of this.markers.entries()) {
      // The order of the children is the order of the ids: the child at index 0 is stronghold 1.
      // `showMarker` and `showBadge` rely on the same offset.
      marker.need('lb_name', Label).text = DBMgr.data.strongholdDB[index + 1]?.name ?? ''
    }
  }

  refresh(): void {
    for (const [index, marker] of this.markers.entries()) this.showMarker(index + 1, marker)
  }

  private showMarker(id: number, marker: Node): void {
    const { maxShId } = UserModel.instance
    const clouds = this.clouds.find(`q${id}`)
    if (clouds) clouds.active = !WorldMapScene.instance.shIdEnable(id)
    marker.color = id > maxShId ? OUT_OF_REACH_COLOR : '#ffffff'
    marker.need('fight').active = id === maxShId && SceneModel.funOpen(Feature.STRONGHOLDS)
    this.showFirst(id, marker)
    this.showBadge(id)
  }

  private showFirst(id: number, marker: Node): void {
    const first = WorldMapScene.instance.firstInfoMap[id]
    const [avatar, tag] = [marker.need('PlayerAvatar', PlayerAvatar), marker.need('TouXian', TouXian)]
    // Both nodes are switched before the early return, so a marker without a first conqueror shows
    // neither.
    avatar.node.active = tag.node.active = first !== undefined
    if (!first) return
    avatar.updateView(first.uId ?? 0, first.pic, null, first.userHeadsFrame, first.userTitle, false)
    tag.updateView(first.tianDaoId, first.name ?? '')
    tag.userNameFontSize = NAME.size
    tag.tagScale = NAME.tagScale
    tag.userNameColor = NAME.color
  }

  /** An attack waits at the stronghold that is to be taken next, a box at one of those before it. */
  showBadge(id: number): void {
    const badge = this.markers[id - 1]?.need('red')
    if (!badge) return
    const style = this.badgeStyle(id)
    badge.active = style !== undefined
    if (style === undefined || this.badgeStyles.get(id) === style) return
    this.badgeStyles.set(id, style)
    GameTool.setRedDotImgByType(style, badge)
  }

  private badgeStyle(id: number): typeof GIFT | typeof YELLOW | undefined {
    const { maxShId } = UserModel.instance
    const { residueNum, strongholdAckNum, idToHpMap, rewardIdList } = WorldMapScene.instance
    if (!SceneModel.funOpen(Feature.STRONGHOLDS)) return undefined
    // The attack is tested before the boxes, so a stronghold that has both shows the attack.
    if (id === maxShId && residueNum > 0 && strongholdAckNum <= 0) return YELLOW
    const hasGift = id <= maxShId && levelsOf(id).some(level => canClaimBox(level, idToHpMap, rewardIdList))
    return hasGift ? GIFT : undefined
  }

  /** Blows the clouds off the strongholds that were unlocked since the player last saw it. */
  liftClouds(): void {
    const { instance } = WorldMapScene
    const { maxShId } = UserModel.instance
    const { maxShId: shownShId } = instance.getlocalStorage()
    if (maxShId === shownShId) return
    // With 3 remembered and 5 reached, `q4` and `q5` are lifted; the id is the group's name
    // without its first letter. Groups that are already hidden are left out.
    const covered = this.clouds.children.filter(group => {
      const id = Number(group.name.slice(1))
      return group.active && id > shownShId && id <= maxShId
    })
    for (const group of covered) blowAway(group)
    // past the last stronghold there is nothing to lift, and still something to remember
    if (covered.length === 0) instance.saveLocalStorage()
  }
}

function blowAway(group: Node): void {
  for (const piece of group.children) {
    // Each piece flies straight away from the group's origin: one at (3, 4) has length 5 and moves
    // by (240, 320). A piece right at the origin would divide by zero; with 1 instead it stays in
    // place and only fades.
    const length = Math.hypot(piece.x, piece.y) || 1
    const [x, y] = [(piece.x / length) * CLOUDS.distance, (piece.y / length) * CLOUDS.distance]
    tween(piece).by(CLOUDS.seconds, { x, y, opacity: -255 }).start()
  }
  // The delay outlasts the one-second flight. Progress is saved even if the map has been left
  // meanwhile, but the group may be destroyed by then and is only touched while valid.
  TimeMgr.setTimeout(() => {
    WorldMapScene.instance.saveLocalStorage()
    if (group.valid) group.active = false
  }, CLOUDS.doneAfterMs)
}
