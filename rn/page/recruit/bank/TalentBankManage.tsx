/*
 * Puts the groups of the talent bank and the latest moves of its talents under two tabs, and loads
 * the bank again when word comes that groups were edited or filled. The bank is loaded here and
 * handed down to the groups, while the moves see to their own loading.
 */
import { debounce } from 'es-toolkit'
import { useEffect, useState } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { Pane } from '@/components/tab/Pane'
import { hearAll } from '@/core/events/broadcastOf'
import { useRecord } from '@/core/list/useRecord'
import { BankGroups } from '@/page/recruit/bank/BankGroups'
import { fetchBank } from '@/page/recruit/bank/bankApi'
import { TalentMoves } from '@/page/recruit/bank/TalentMoves'
import { talentGroupEdited, talentGroupFilled } from '@/page/recruit/recruiterBroadcasts'

const titleTabs = ['人才管理', '人才动态']

/** The recruiter's talent bank: its groups, and what the talents in them have done lately. */
export default function TalentBankManage() {
  const [tabIndex, setTab] = useState(0)
  // Turns true at the first visit to the second tab and never back: the moves aren't loaded before
  // somebody wants them, and afterwards stay mounted while the other tab is in front.
  const [isMovesOpen, setMovesOpen] = useState(false)
  const bank = useRecord({ fetcher: fetchBank })
  const { retry } = bank
  useEffect(() => {
    // A talent's new groups are told by both.
    const reload = debounce(retry, 50)
    // Cancelling goes in with the two subscriptions, so a reload still waiting out its 50 ms is
    // dropped when the page goes.
    return hearAll(talentGroupEdited.hear(reload), talentGroupFilled.hear(reload), reload.cancel)
  }, [retry])

  const choose = (index: number) => {
    setTab(index)
    if (index === 1) setMovesOpen(true)
  }
  return (
    <Page CustomTitleBar={<TitleBar titleTabs={titleTabs} currentIndex={tabIndex} onTabChange={choose} />}>
      <Pane isActive={tabIndex === 0}>
        <RecordLoader record={bank}>{bank => <BankGroups bank={bank} />}</RecordLoader>
      </Pane>
      {isMovesOpen ? (
        <Pane isActive={tabIndex === 1}>
          <TalentMoves />
        </Pane>
      ) : null}
    </Page>
  )
}
