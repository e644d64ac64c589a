import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'

/** The features that are announced before they open. */
export class FunPreviewModel {
  static getNextUnlockPreviewTb(): Row<'FunctionPreviewDB'> | undefined {
    return DBMgr.functionPreviewArr.find(row => row.functionDisplay === 1 && !SceneModel.funOpen(row.functionID))
  }
}
