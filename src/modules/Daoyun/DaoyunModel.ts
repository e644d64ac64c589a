/** The boss of the secret realm. */
export class DaoyunModel {
  /** False once its window was open. */
  static isFirstClick = true
}
