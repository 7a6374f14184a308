import { ComingTab } from '@/page/company/ComingTab'

/** A part of the list, as the server names it. */
export interface ContentSubTab {
  tab_id?: string
  name?: string
  tab_text?: string
}

export interface CompanyContentListProps {
  webcid?: string
  /** What the community says of the company, or what the company says itself. */
  listType: 'community' | 'enterprise'
  onTabChange: (tab: ContentSubTab) => void
}

export const CompanyContentList = ({ listType }: CompanyContentListProps) => (
  <ComingTab>{listType === 'community' ? '大家在说这家公司' : '这家公司发布的内容'}</ComingTab>
)
