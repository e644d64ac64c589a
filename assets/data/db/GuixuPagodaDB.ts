import { byId } from '../byId.ts'
import { pagodas } from '../features/towers/guixu.ts'

/** A mountain of the Guixu tower. */
export interface GuixuPagodaRow {
  id: number
  name: string
  /** How many storeys it has. */
  layer: number
}

export const rows = byId(pagodas)
