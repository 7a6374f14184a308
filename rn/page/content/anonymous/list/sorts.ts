import type { SortOrder } from '@/page/content/anonymous/list/TabSort'

const newAnswer: SortOrder = { id: 'gossips', name: '新回复' }
const newPost: SortOrder = { id: 'time_gossips', name: '新发布' }

/** The orders in which the posts of a company's circle may stand. */
export const sorts: readonly SortOrder[] = [newAnswer, newPost, { id: 'hot_gossips', name: '最热' }]

/** Circles that join several companies do not know the hottest. */
export const sorts2: readonly SortOrder[] = [newAnswer, newPost]
