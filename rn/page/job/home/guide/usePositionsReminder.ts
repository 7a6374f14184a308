import { useRef, useState } from 'react'
import type { PageSide } from '@/core/events/pageSwitch'
import { usePageContext } from '@/core/page/PageContext'
import type { McEntranceConfig } from '@/page/job/home/GalleryEntrance'
import { opportunityPage } from '@/page/job/home/header/openOpportunities'
import type { JobTab } from '@/page/job/home/JobTab'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

/** A web page is named by its address, which may be encoded. */
export function pageNameOf({ kt_page_name = '' }: PageSide) {
  try {
    return decodeURIComponent(kt_page_name)
  } catch {
    return kt_page_name
  }
}

export const isOpportunityPage = (side: PageSide) => pageNameOf(side).includes(opportunityPage)

const hasLogos = ({ unhandled_logo_list = [] }: McEntranceConfig) => unhandled_logo_list.length > 0

/** Who has looked at the opportunities and left some unanswered is told so. */
export function usePositionsReminder({ header }: JobTab) {
  const page = usePageContext()
  const hadNews = useRef(false)
  const [isDue, setDue] = useState(false)

  /** The member goes to the opportunities. */
  const noteNews = () => {
    const config = header.mc_entrance_config
    hadNews.current = Boolean(config.dot || config.badge) && hasLogos(config)
  }
  /** The member comes back from there, and this is what the server says now. */
  const startPositionsReminder = (config: McEntranceConfig) => {
    if (!hadNews.current || !hasLogos(config)) return
    updateTimeFlags('mcEntranceAvatarRotationAnimation', page)
    setDue(true)
  }
  return { isShowPositionsReminder: isDue && hasLogos(header.mc_entrance_config), noteNews, startPositionsReminder }
}
