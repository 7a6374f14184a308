import { shuffle } from 'es-toolkit'

/** What the buttons of the visitors' kinds say. */
export const ACTION_COPIES = ['立即揭秘', '一探究竟', '看看是谁', '查看详情', '了解详情']
export const ACTION_COPY_POOL = ACTION_COPIES

export const pickRandomUnique = <Item>(list: readonly Item[], count: number) =>
  shuffle(list).slice(0, Math.max(0, count))

export const pickActionCopies = () => pickRandomUnique(ACTION_COPIES, 3)
