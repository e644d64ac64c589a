import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import type { Wait } from './sample.ts'

/** Opens a side window of the secret realm, once its screen's state is there. */
export const openFromRealm = (id: WindowId) => async (wait: Wait) => {
  DaoyunModel.getActivity()
  DaoyunModel.sendDaoyunInfo()
  await wait()
  UIMgr.show(id)
}
