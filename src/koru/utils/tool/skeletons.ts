import type { Attachment, SpineData } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'

/** The picture that a skin has for a slot. */
export function getSpineAttachment(data: SpineData, skin: string, slot: string): Attachment | undefined {
  const place = data.slots.findIndex(({ name }) => name === slot)
  return data.skins.find(({ name }) => name === skin)?.slots[place]?.[0]
}

/** Loads a figure only for one of its pictures. */
export function loadSpineAttachment<T>(
  path: string,
  skin: string,
  slot: string,
  callback: (this: T, picture: Attachment | undefined) => void,
  target: T,
): void {
  ResMgr.loadTypeRes(path, 'spine', asset => {
    if (asset) callback.call(target, getSpineAttachment(asset.data, skin, slot))
  })
}
