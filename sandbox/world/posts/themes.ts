/*
 * Turns a short table of rows into a map of themes keyed by id. Theme 34 alone starts with a
 * follower, member 1001; the others start with an empty set.
 */
import { worldPart } from '../worldPart'

export interface Theme {
  id: number
  text: string
  slogan?: string
  /** Members by id. */
  followers: Set<number>
}

const samples: [id: number, text: string, slogan?: string][] = [
  [31, '年终总结大赛', '写就有奖'],
  [32, '我的第一份工作'],
  [33, '三十岁以后还要不要回老家发展', '说说你的选择'],
  [34, '办公室里的小确幸'],
  [35, '面试复盘'],
]

/** What posts are written about, by id. */
export const themes = worldPart(
  () =>
    new Map(
      samples.map(([id, text, slogan]): [number, Theme] => [
        id,
        { id, text, slogan, followers: new Set(id === 34 ? [1001] : []) },
      ]),
    ),
)
