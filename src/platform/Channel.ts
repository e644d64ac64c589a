/** The distribution channel as the rest of the client sees it: login, pay, phone SDK, analytics and all sound. */
export interface Channel {
  /** Code of the channel, "local" in development. */
  readonly channel: string
  /** Platform name that the login sends. */
  readonly name: string
  readonly isOfficial: boolean
  /** Server time of the last game-server login, 0 after a return to the login screen. */
  prevtime: number
  /** Reply of the gateway login; absent before it and after a full return to the login screen. */
  gatewaydata?: object
  /** The player has to install a new build from the store. */
  needUpdate?: boolean

  showLogin(): void
  login(done: () => void, ...account: string[]): void
  loginout(): void
  enterGame(): void
  toTestSvr(): void
  getServers(done?: () => void): void
  forceUpdate(): void
  pay(rechargeId: number, orderId: string): void

  callSDK(method: string, ...values: (string | number)[]): void
  callSDKBack(method: string, ...values: string[]): string
  customerService(): void
  question(address: string): void
  addGroup(): void
  copy(text: string, done?: () => void): void

  roleLvUp(): void
  setRoleInfo(): void
  setSuperProperties(): void
  event(name: string, payload?: object): void
  customEvt(name: string, text: string): void
  errorReport(text: string): void

  readonly bgm: string
  enabledBgm: boolean
  enabledSound: boolean
  playBGM(name: string, factor?: number): void
  stopBGM(): void
  updateBGMVolume(): void
  reductionVolume(): void
  playSound(name: string, factor?: number): void
  stopSound(): void
  btnSound(): void
  heroSound(name: string, factor?: number): void
  stopHeroSound(): void
  stopAll(): void
}
