import { defineFeature } from '#server/kit.ts'

export default defineFeature({ messages: { 13101: ({ notes }) => ({ atlasMap: notes.atlasMap ?? {} }) } })
