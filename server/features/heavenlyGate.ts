import { defineFeature } from '#server/kit.ts'

/** Nobody has summoned at the gate yet. */
export default defineFeature({ messages: { 14450: () => ({}) } })
