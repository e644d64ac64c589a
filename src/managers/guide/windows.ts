import { UIMgr } from '#koru/manager/UIMgr.ts'

/** Tutorial and story name a window by the last part of its id. */
export function windowName(id: string): string {
  return id.slice(id.lastIndexOf('/') + 1)
}

/** No window shows, and none is on its way. */
export function isMainScreenClear(): boolean {
  return !UIMgr.openWindows.length && !Object.values(UIMgr.loadingModule).some(Boolean)
}
