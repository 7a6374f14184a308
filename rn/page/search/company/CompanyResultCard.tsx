import type { StyleProp, ViewStyle } from 'react-native'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { CompanyCard } from '@/page/company/CompanyCard'
import type { CompanyResult } from '@/page/search/request/searchRecords'

export interface CompanyResultCardProps {
  company: CompanyResult
  /** Which of its tabs a tap opens. */
  tab?: number
  sid?: string
  /** The tap was on the card or on something in it. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A company that was found: how many members work there, its ranking, its reviews, what is said about it. */
export function CompanyResultCard({ company, onPress, style }: CompanyResultCardProps) {
  const { webcid, user_text, job_text, show_job, concern_status } = company
  const open = () => {
    onPress?.()
    if (webcid) openCompany({ webcid: String(webcid), from: 'search_jump_company_rn' })
  }
  const members = user_text ? `${user_text}栖栖用户` : ''
  const jobs = show_job === 1 && job_text ? `· ${job_text}职位` : ''
  return (
    <CompanyCard
      company={company}
      bottomText={members + jobs}
      concernStatus={concern_status}
      clickCompanyCallback={open}
      style={style}
    />
  )
}
