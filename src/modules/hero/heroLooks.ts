import { type Node, type Skeleton, Sprite } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { heroStar } from '#utils/stars.ts'

// The pictures and sounds that present a hero, in whichever window.

export type Role = Row<'RoleDB'>

const LARGE_STARS = 2
/** An artifact with more stars than this changes its hero's look. */
const PLAIN_WEAPON_STARS = 3
/** Heroes' frames exist for these qualities; any other takes the nearest. */
const FRAMED_QUALITIES = { lowest: 3, highest: 5 }

export function framedQuality({ quality }: Role): number {
  return Math.min(Math.max(quality, FRAMED_QUALITIES.lowest), FRAMED_QUALITIES.highest)
}

export const bigFigureScale = ({ proportion }: Role) => proportion / 10_000

export function bigFigurePlace({ deviation: [x = 0, y = 0] }: Role): { x: number; y: number } {
  return { x, y }
}

export function showBigFigure(figure: Skeleton, role: Role, loaded?: () => void): void {
  ResMgr.loadSpine(`roleBig/${role.actorIDBig}`, figure, () => {
    figure.setAnimation(0, 'animation', true)
    loaded?.()
  })
}

export const skinOf = (weaponStars: number) => (weaponStars > PLAIN_WEAPON_STARS ? 'yibao' : 'yuanshi')

/** The figure that he fights with, dressed as the player's artifact of him says. */
export function showSmallFigure(figure: Skeleton, role: Role, loaded?: () => void): void {
  ResMgr.loadSpine(`role/${role.actorID}`, figure, () => {
    figure.skin = skinOf(UserModel.instance.weaponMap[role.id]?.starLv ?? 0)
    figure.setAnimation(0, ActEnums.IDLE, true)
    loaded?.()
  })
}

export function showLargeStars(row: Node, stars: number): void {
  heroStar(row, stars, LARGE_STARS)
}

export const nameFrameOf = (role: Role) => `ui/public#${SceneModel.heroQualityMap[framedQuality(role)]?.img}`
export const nameImageOf = ({ actorID }: Role) => `heroname/${actorID}`
export const jobIconOf = ({ occupation }: { occupation: number }) => `ui/public#${SceneModel.jobs[occupation]}`
export const raceBadgeOf = ({ racialType }: Role) => `ui/public#${SceneModel.racialTypeImg[racialType]}`

export const levelText = (level: number) => `${level}${DBMgr.getLang(1000 /* 级 */)}`

export function skillIconOf(skill: Num | undefined): string {
  const row = DBMgr.data.SkillDB[skill ?? 0]
  return row ? `icon/${row.skillIcon}` : ''
}

/** Gives the sprites below a node their pictures, by their paths. */
export function showPictures(root: Node, pictures: Readonly<Record<string, string>>): void {
  for (const [path, src] of Object.entries(pictures)) root.need(path, Sprite).src = src
}

export function playVoice({ voice }: Role): void {
  Global.platform?.stopHeroSound()
  if (voice) Global.platform?.heroSound(voice)
}
