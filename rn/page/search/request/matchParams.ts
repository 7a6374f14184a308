import { forRun } from '@/core/storage/runMemory'

const matches = forRun(() => new Map<string, object>())

/** What requests for a word carry besides, since it was tapped on a board: the topic that is meant. */
export const getMatchParams = (query = '') => matches().get(query) ?? {}

export const setMatchParams = (query: string, params: object = {}) => void matches().set(query, params)
