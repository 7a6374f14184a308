import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import board from '@/resource/hot/board.png'
import boardTall from '@/resource/hot/boardTall.png'
import cup from '@/resource/hot/cup.png'
import rules from '@/resource/hot/rules.png'
import help from '@/resource/kit/icon/help.png'

interface BoardHeaderInfo {
  banner: { uri: string; width: number; height: number }
  /** The phases of the campaign in which it is shown. */
  show: readonly string[]
  /** 1 for a row with the awards. */
  show_tab?: number
  /** Where the list begins. */
  offset_top: number
  title?: { icon: string; icon_style: ImageStyle; text: string; text_style: TextStyle; show_desc: number }
  /** The way to the rules. */
  rule: { icon: string; text_style?: TextStyle; show_text?: boolean; wrapper_style?: ViewStyle }
}

const headers: readonly BoardHeaderInfo[] = [
  {
    show: ['2'],
    banner: { uri: getResourceUri({ url: board }), width: 375, height: 145 },
    offset_top: 145,
    title: {
      icon: getResourceUri({ url: cup }),
      icon_style: { width: 12, height: 14 },
      text: '年度TOP300企业',
      text_style: { color: '#15161F' },
      show_desc: 1,
    },
    rule: { icon: getResourceUri({ url: help }), text_style: { color: '#6E727A', fontWeight: 'normal' } },
  },
  {
    show: ['3'],
    banner: { uri: getResourceUri({ url: boardTall }), width: 375, height: 446 },
    show_tab: 1,
    offset_top: 312,
    rule: {
      icon: getResourceUri({ url: rules }),
      show_text: false,
      wrapper_style: { position: 'absolute', top: 48, right: 0, width: 29, height: 72 },
    },
  },
]

/** What stands above the employers in this phase, as wide as the page. Nothing for a phase without a header. */
export function getHeaderInfo(show_w: number, boardType?: number | string) {
  const info = headers.find(({ show }) => show.includes(String(boardType)))
  if (!info?.banner.uri) return undefined
  const { height, width } = info.banner
  return { ...info, banner: { ...info.banner, show_w, show_h: Math.floor((height / width) * show_w) } }
}
