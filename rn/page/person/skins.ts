import type { ImageSourcePropType } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { getResourceUri } from '@/core/share/getResourceUri'

/** The look that a member gives the head of the own page, in light and in dark. */
interface Skin {
  textColor: readonly [string, string]
  head: readonly [string, string]
  darkHead: readonly [string, string]
}

const plain: Skin = {
  textColor: ['#0052FF', '#6F9EFF'],
  head: ['#C9DAFF', '#EDF2FF'],
  darkHead: ['#1C2B52', '#141A2C'],
}

const skins: Readonly<Record<string, Skin>> = {
  forest: { textColor: ['#0E7A54', '#5CCBA1'], head: ['#B9E3CF', '#EAF7F0'], darkHead: ['#16382B', '#12211B'] },
  dawn: { textColor: ['#B3431F', '#F0906E'], head: ['#FFD0B8', '#FFF1E8'], darkHead: ['#4A2A1E', '#231815'] },
  member_gold: { textColor: ['#8A5A00', '#E3B877'], head: ['#EBD3A0', '#FBF4E4'], darkHead: ['#4A3A1C', '#241E12'] },
  member_ink: { textColor: ['#2F3B66', '#A3B1E3'], head: ['#B9C2DE', '#EEF0F7'], darkHead: ['#2A3152', '#171A28'] },
  level_aurora: { textColor: ['#5A3FC0', '#AE9CFF'], head: ['#CFC4FF', '#DDF4FF'], darkHead: ['#2C2356', '#152C3C'] },
  anniversary: { textColor: ['#C4274A', '#FF8AA3'], head: ['#FFC4CF', '#FFEFE3'], darkHead: ['#4A1C2A', '#2A1B18'] },
}

/** For who has a membership. */
export const MEMBER_HOME_STYLE_NAME_LIST: readonly string[] = ['member_gold', 'member_ink']
/** For who has reached a level. */
export const LEVEL_HOME_STYLE_NAME_LIST: readonly string[] = ['level_aurora']

interface Dressed {
  activitySkin?: string | number
  memlist?: { mem_info?: { member?: { home_style_name?: string } } }
}

/** The skin of a profile, or of one that is tried on. A campaign's covers the member's own. */
export const getSkinName = ({ activitySkin, memlist }: Dressed = {}) =>
  String(activitySkin || memlist?.mem_info?.member?.home_style_name || '')

export const skinOf = (name = ''): Skin => (Object.hasOwn(skins, name) && skins[name]) || plain

export const getSkinTextColor = (name?: string, isDark = false) => skinOf(name).textColor[isDark ? 1 : 0]

/** Masks, which take the colour of the skin's texts. */
export const getCommentIcon = (_name?: string, _useV6?: boolean): ImageSourcePropType => iconPictures.comment
export const getLikeIcon = (_name?: string, useV6?: boolean): ImageSourcePropType =>
  useV6 ? iconPictures.like : iconPictures.liked

interface SearchBarInfo {
  textColor: string
  icon: string
  barStyle: { backgroundColor: string }
}

/** How a bar looks that lies over a skin, and once the page has scrolled beneath it. */
export interface SkinTheme {
  navIcons: { color: string }
  scrolledNavIcons?: { color: string }
  searchBarInfo: SearchBarInfo
  scrolledSearchBarInfo?: SearchBarInfo
}

const icon = getResourceUri({ url: iconPictures.search })

/** Without a skin there is no theme: the bar keeps the look of the page. */
export function getTheme(name?: string, _isNew?: boolean): Partial<SkinTheme> {
  if (!name || !Object.hasOwn(skins, name)) return {}
  return {
    navIcons: { color: '#15161F' },
    searchBarInfo: {
      textColor: getSkinTextColor(name),
      icon,
      barStyle: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
    },
    scrolledSearchBarInfo: { textColor: '#6E727A', icon, barStyle: { backgroundColor: '#F4F5FA' } },
  }
}

export const getCardV2Theme = getTheme
export const getSpecialTheme = getTheme

/** The field style of the card was an experiment, which has ended. */
export const useIsFieldStyleVariable = () => false
