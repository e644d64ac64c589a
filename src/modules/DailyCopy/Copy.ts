import { UIBase } from '#koru/ui/UIBase.ts'

/** A window without content or id. */
export class Copy extends UIBase {}
