import type { FirstRecharge } from '#modules/mainui/firstrecharge.ts'

/** Offers that come up after a fight. None are written yet. */
export class FcPopMgr {
  /** Learns which of them the player has bought already. */
  static init(_bought: FirstRecharge): void {}

  /** The player is back from a checkpoint of the main line. */
  static pass(_win: boolean, _checkpoint: number): void {}

  /** The player is back from a floor of the Guixu tower. */
  static guixu(_win: boolean, _floor: number): void {}
}
