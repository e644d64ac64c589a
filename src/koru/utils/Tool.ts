import { platform } from '#engine'
import * as nodes from './tool/nodes.ts'
import * as numbers from './tool/numbers.ts'
import * as objects from './tool/objects.ts'
import * as paths from './tool/paths.ts'
import * as skeletons from './tool/skeletons.ts'
import * as texts from './tool/texts.ts'

/** The small helpers that the whole client uses; they live by topic in the folder "tool". */
export const Tool = {
  ...numbers,
  ...texts,
  ...paths,
  ...objects,
  ...nodes,
  ...skeletons,
  splitArrs: texts.str2Array,

  /** Puts a text on the clipboard. */
  copy(text: string, done?: () => void): void {
    platform.copyText(text)
    done?.()
  },
} as const
