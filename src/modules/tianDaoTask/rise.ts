import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { TianDaoTaskModel as Model, type Title } from './TianDaoTaskModel.ts'

/** A title is taken once, though the page is reopened or brought up to date before the reply. */
const riseLock = {}

export const remember = (name: string) => platform.storage.set(`${name}${UserModel.instance.uId}`, '1')

/** Takes the next title if all its tasks are claimed, whether or not the page is still open. */
export function takeEarnedTitle(celebrate: (title: Title) => void): void {
  const title = Model.earnedTitle
  if (!title) return
  const take = () =>
    Http.send(12205, { id: title.id }, reply => {
      // The title's bonuses count for every hero from now on.
      AttMgr.updateFight(false)
      remember('tianDaoGuide')
      Model.successData = reply
      celebrate(title)
    })
  lockDuringRequest(riseLock, take)
}

export function announceTitle(taskTb: Title): void {
  UIMgr.dispatch(UIEnums.TIANDAOTASKLVUP, 'TIANDAOTASKLVUP', { taskTb, rspd: Model.successData ?? {} })
}
