import type { ComponentProps } from 'react'
import { TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import { ApplyTabs } from '@/page/recruit/workbench/ApplyTabs'
import { InteractionTabs } from '@/page/recruit/workbench/InteractionTabs'

interface Props extends ComponentProps<typeof ApplyTabs>, ComponentProps<typeof InteractionTabs> {
  selectTab?: TabKey
}

/** Chooses a list within a tab of the workbench, and narrows it down. */
export function ApplicantFilterBar({ selectTab = TAB.RECOMMEND, ...bar }: Props) {
  if (selectTab === TAB.APPLY) return <ApplyTabs {...bar} />
  return selectTab === TAB.INTERACTIVE ? <InteractionTabs {...bar} /> : null
}
