import type { Skeleton } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import type { Row } from '#model/db.ts'

/** Lets a creature of this kind stand there. */
export function showIdleFigure(skeleton: Skeleton, kind: Row<'CreaturroleDB'> | undefined): void {
  if (kind) ResMgr.loadSpine(`role/${kind.actorID}`, skeleton, () => skeleton.setAnimation(0, ActEnums.IDLE, true))
}
