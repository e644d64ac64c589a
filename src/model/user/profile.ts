import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import type { LoginSnapshot } from '../LoginSnapshot.ts'
import { SceneModel } from '../SceneModel.ts'
import type { UserModel } from '../UserModel.ts'

declare module '#types' {
  interface Events {
    /** Plays a row of `SoundDB`. */
    SOUND: [id: Num]
    UPDATELV: []
  }
}

const LEVEL_UP_SOUND = 3008
/** The picture of whoever has none that is known. */
const TRAVELLER = 15

/** Two servers may number their players alike. */
export function isSamePlayer(one: LoginSnapshot | undefined, other: LoginSnapshot | undefined): boolean {
  const server = (login?: LoginSnapshot) => login?.loginAdditionInfo.baseInfo.sId
  return one?.uId === other?.uId && server(one) === server(other)
}

export function setLevel({ info: { baseInfo } }: UserModel, lv: number): void {
  const old = baseInfo.userLv
  if (lv !== old && !SceneModel.isWatchingFight()) MsgMgr.emit('SOUND', LEVEL_UP_SOUND)
  Global.platform?.callSDK('setLevel', lv)
  baseInfo.userLv = lv
  if (lv > old) Global.platform?.roleLvUp()
  MsgMgr.emit('UPDATELV')
}

/** The picture of a head. */
export function userHead(id: Num): string {
  const { HeadsDB } = DBMgr.data
  return (HeadsDB[id] ?? HeadsDB[TRAVELLER])?.icon ?? ''
}

/** The skeleton of a figure that stands for a player. */
export function figure(model: Num): string {
  const { HeadsModelDB, RoleDB } = DBMgr.data
  return `role/${RoleDB[HeadsModelDB[model]?.roleId ?? 0]?.actorID ?? ''}`
}

export function updateSagePoint({ info }: UserModel, points: number, refresh: boolean): void {
  if ((info.pointNum ?? 0) === points) return
  info.pointNum = points
  if (refresh) AttMgr.updateFight()
}
