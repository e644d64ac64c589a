/*
 * Opens the one-key upgrade from level 1 to 15 with a given cost.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Used both as the cost and as the items held, so the player can just pay. 12,500 is shown cut to
 * 1.2万, not rounded up.
 */
const oneconsume = { 3: 12_500, 20500: 5, 40001: 4130 }

export default [
  {
    name: 'short',
    event: 'HEROONEUP',
    payload: { id: 1004, oneconsume, onelv: 15 },
    player: { items: oneconsume },
    reads: { lv1: '1级', lv2: '15级', 'layoutNd/0/num1': '1.2万', 'layoutNd/1/num1': '5', 'layoutNd/2/num1': '4130' },
  },
] satisfies Sample[]
