import { SECOND_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'
import { incubationSeconds } from '../rules.ts'

/** Whole seconds until an egg is ready whose incubation began at `start`, in milliseconds. */
export function incubationLeft(start: number): number {
  return Math.max(0, incubationSeconds() - Math.floor((UserModel.instance.servertime - start) / SECOND_MS))
}
