import type { ComponentType } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { RankList } from '@/page/search/request/homeRecords'

export interface SearchBoardBlockProps {
  rankList?: readonly RankList[]
  sid?: string
  /** What stands in the place of words, by the name that a list gives. */
  customViews?: Record<string, ComponentType>
  initialPage?: number
  /** In the place of the usual way to search. */
  doSearch?: (word: string, ptype?: string) => void
  tabTitleStyle?: StyleProp<TextStyle>
  tabContainerStyle?: StyleProp<ViewStyle>
}

/** What others search for, in ranked lists. */
export const SearchBoardBlock = (_props: SearchBoardBlockProps) => null
