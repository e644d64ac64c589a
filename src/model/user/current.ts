import type { LoginSnapshot } from '../LoginSnapshot.ts'

/** Where `UserModel` keeps its login snapshot. The config tables read it here, and so load nothing else of the game. */
export const current: { login: LoginSnapshot | undefined } = { login: undefined }
