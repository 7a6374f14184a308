import { screenRoute } from '@/core/navigation/screenRoute'
import { companyUrl } from '../../api/pictures/urls'
import { sampleCompanies } from '../companies'
import { worldPart } from '../worldPart'

/** What a company tells those who follow it. */
export interface CompanyMessage {
  id: number
  type: number
  name: string
  avatar: string
  text: string
  target: string
  at: number
  /** Those that are folded behind it. */
  folded?: CompanyMessage[]
}

const news = ['发布了新职位', '更新了公司相册', '回答了你关注的问题', '发布了一条动态', '有了一条新的点评']
const hour = 3_600_000

/** The newest first, and how many of them a member has not read: the host tells that as well. */
export const companyNotices = worldPart(({ start }) => {
  const message = (index: number): CompanyMessage => {
    const { id: company, name } = sampleCompanies[index % sampleCompanies.length] as (typeof sampleCompanies)[number]
    return {
      id: 89_100 - index,
      type: 1 + (index % news.length),
      name,
      avatar: companyUrl(company),
      text: news[index % news.length] ?? '',
      target: screenRoute('CompanyIndex', { webcid: company, fr: 'company_notice' }),
      at: start - (index + 1) * 7 * hour,
    }
  }
  const messages = Array.from({ length: 47 }, (_, index) => message(index))
  const [first] = messages
  if (first) first.folded = [message(60), message(61), message(62)]
  return { messages, unread: new Map([[1001, 3]]) }
})
