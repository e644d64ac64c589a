import type { StandIn } from '#engine'
import { withFile } from './pictureFiles.ts'
import { standIn } from './standin.ts'

/** A frame of an atlas or an image. */
export function pictureAt(path: string, name: string): StandIn | undefined {
  return withFile(path, name, standIn(path, name))
}
