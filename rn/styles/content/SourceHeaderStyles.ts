/*
 * Pairs themed parts, whose text takes its colour from the caller, with a plain sheet for the
 * icons and the title's row. A header needs both, and its icons must be tinted separately, since
 * only the text parts know `textColor`.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/**
 * Turns the prop's value into a style: '#FFFFFF' gives { color: '#FFFFFF' }.
 */
const textColor = (color: string) => ({ color })

/** The head of a panel: a title, descriptions, and a line that leads to their source, in the caller's `textColor`. */
export const SourceHeaderStyles = makeParts(() => ({
  HeaderContent: view({ paddingTop: 12 }),
  Title: text(
    {
      flexShrink: 1,
      marginRight: 28,
      fontFamily: 'PingFangSC-Medium',
      fontSize: 18,
      lineHeight: 25,
      fontWeight: 'bold',
    },
    { textColor },
  ),
  Desc: text({ marginTop: 4, marginHorizontal: 16, marginBottom: 12, fontSize: 12, lineHeight: 17 }, { textColor }),
  TipDesc: text({ marginHorizontal: 16, marginBottom: 4, fontSize: 13, lineHeight: 19 }, { textColor }),
  From: touchable({ flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 16 }),
  FromText: text({ flexShrink: 1, fontSize: 13 }, { textColor }),
}))

/**
 * The row's left margin of 16 lines the title up with the descriptions.
 */
export const styles = StyleSheet.create({
  icon: { width: 18, height: 18, marginRight: 8 },
  topicIcon: { width: 16, height: 16, marginRight: 4 },
  titleWrapper: { flexDirection: 'row', alignItems: 'center', marginLeft: 16 },
})
