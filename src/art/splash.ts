import type { StandIn } from '#engine'
import { type Picture, painted } from './looks.ts'
import { withFile } from './pictureFiles.ts'
import { gold } from './style.ts'

/** The splash shows before the descriptions of all other pictures have been loaded. */
export const splashPictures: Readonly<Record<string, Picture>> = {
  logo: painted('logo', { w: 520, h: 190, text: '沧海志异', color: gold.base }),
  denglu: painted('seascape', { w: 1680, h: 720 }),
}

export function splashPictureAt(path: string, name: string): StandIn | undefined {
  return withFile(path, name, splashPictures[name])
}
