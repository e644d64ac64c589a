import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { WorldMapScene } from './WorldMapScene.ts'

/** A team as it is being put together. */
export interface TeamDraft {
  id: number
  heroId1: number
  heroId2: number
  heroId3: number
}

export interface ExploreHeroEntry {
  /** The same object in all entries. */
  team: TeamDraft
  heroId: number
  bonus: number
  /** The smallest bonus in the team as it was saved. */
  leastBonus: number
}

const PLACES = ['heroId1', 'heroId2', 'heroId3'] as const
const LARGE_STAR = 2
/** By quality, from 0 on; only some qualities have a frame around the head. */
const CARD_FRAMES = ['hui', 'bai', 'lv', 'lan', 'zhi', 'cheng']
const HEAD_FRAMES = ['hui', '', '', 'lan', 'zhi', 'cheng']

/** A hero who can join an exploration team. */
export class WorldExploreHeroItem extends Component implements ListCell<ExploreHeroEntry> {
  private entry: ExploreHeroEntry | undefined

  override onLoad(): void {
    this.node.on('touchend', this.toggle, this)
  }

  showItem(entry: ExploreHeroEntry): void {
    this.entry = entry
    const { team, heroId, bonus, leastBonus } = entry
    const { quality = 0, qavatar = '' } = DBMgr.data.RoleDB[heroId] ?? {}
    const home = WorldMapScene.instance.heroIdToIdMap[heroId]
    const headFrame = HEAD_FRAMES[quality]
    this.need('frame', Sprite).src = `ui/WorldExplore#dk_common_pinzhika${CARD_FRAMES[quality]}`
    this.need('head').active = true
    this.need('head/frame').active = !!headFrame
    if (headFrame) this.need('head/frame', Sprite).src = `ui/public#dk_common_pinzhi${headFrame}`
    this.need('head/icon', Sprite).src = `icon/${qavatar}`
    GameTool.heroStar(this.need('stars'), UserModel.instance.heroMap[heroId]?.starLv ?? 0, LARGE_STAR)
    this.need('lb_2', Label).text = `${bonus}%`
    this.need('dk_common_bqlv').active = !!home && home !== team.id
    this.need('dk_common_bqlv/lb_4', Label).text = DBMgr.data.WorldTeamDB[home ?? '']?.name ?? ''
    this.need('dk_common_pinzhimh').active = PLACES.some(place => team[place] === heroId)
    this.need('red').active = !home && bonus > leastBonus
  }

  /** Leaves the team, or takes its first free place. */
  private toggle(): void {
    if (!this.entry) return
    const { team, heroId } = this.entry
    const own = PLACES.find(place => team[place] === heroId)
    const place = own ?? PLACES.find(free => !team[free])
    if (!place) return
    team[place] = own ? 0 : heroId
    MsgMgr.emit('WORLDEXPLOREHEROSETING')
  }
}
