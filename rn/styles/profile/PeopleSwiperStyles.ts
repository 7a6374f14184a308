/*
 * Styles a list of people as rows, with a note above, a footer and the dots of a swiper. In a row
 * the left part takes the free width, so the follow button keeps its 64 at the end. Tags wrap
 * below with a gap of 4.
 */
import { StyleSheet } from 'react-native'
import { circle } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/**
 * What both dots share; each adds its own width and colour after the spread. The negative bottom
 * margin moves them down by 16. With three pages the dots take 16 + 8 + 8, plus 2 of margin each,
 * 38 in all.
 */
const dot = { height: 3, marginHorizontal: 1, marginBottom: -16, borderRadius: 1.5 }

/** People to follow, some on each page of a swiper, whose dots stand below it. */
const PeopleSwiperStyles = StyleSheet.create({
  container: {},
  note: { height: 38, fontSize: 13, lineHeight: 38, color: color.gray_700 },
  itemWrap: {
    flexDirection: 'row',
    flexWrap: 'nowrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
  },
  itemLeft: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 12 },
  avatar: { ...circle(56), backgroundColor: '#f3f6f7' },
  leftContent: { flex: 1, marginLeft: 12 },
  divider: { height: 0.5, backgroundColor: '#eeeeee' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 44 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 33 },
  moreIcon: { width: 12, height: 12, marginLeft: 2 },
  swiperPage: {},
  swiperDot: { ...dot, width: 8, opacity: 0.5, backgroundColor: color.gray_400 },
  swiperActiveDot: { ...dot, width: 16, backgroundColor: '#1963FF' },
  followButton: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 26,
    borderRadius: 14,
    backgroundColor: color.blue_500,
  },
  followButtonTxt: { fontSize: 12, fontWeight: 'bold', color: color.gray_000 },
  tagWrapper: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 6, gap: 4 },
  tagView: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4, backgroundColor: color.gray_100 },
  tagText: { fontSize: 12, color: color.gray_700 },
})

export default PeopleSwiperStyles
