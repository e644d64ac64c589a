import type { Feature } from './handlers.ts'
import { login } from './login.ts'

/** Whoever answers messages. */
export const features: readonly Feature[] = [login]
