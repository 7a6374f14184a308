import { sample } from 'es-toolkit'

/** What the editor of a circle says while it is empty. */
export const publish_hints = [
  '今天公司里有什么新鲜事？',
  '食堂、班车、会议室，想到什么说什么',
  '有什么想问同事，又不好当面问的？',
  '夸一夸今天帮过你的同事',
] as const

export const getRandomEles = <Item>(list: readonly [Item, ...Item[]]) => sample(list)
