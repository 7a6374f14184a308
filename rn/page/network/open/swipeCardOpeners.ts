import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

const title = '选择好友'

/** People card by card, to be picked or passed over. */
export const openTinder = (query: object = {}) =>
  openNodePage('network/contact/recommended_into_tinder_card', { title, ...query }, { title, flag: false })

interface TalentList {
  /** Another screen in its place. */
  component?: string
  [field: string]: unknown
}

export const openTalentList = ({ component = 'FeaturedTalentDetail', ...params }: TalentList = {}) =>
  openRNPage(currentPage, component, params)
