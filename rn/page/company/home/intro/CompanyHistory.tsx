import { useState } from 'react'
import { CompanyHistorySheet } from '@/page/company/home/intro/CompanyHistorySheet'
import type { HistoryEntry } from '@/page/company/home/intro/companyIntroRequests'
import { HistoryYear } from '@/page/company/home/intro/HistoryYear'
import { IntroSection } from '@/page/company/home/intro/IntroSection'

/** So many years are told before the whole of it is opened. */
const mostYears = 2

/** The latest that a company has been through. */
export function CompanyHistory({ history }: { history: readonly (readonly HistoryEntry[])[] }) {
  const [historyVisible, setHistoryVisible] = useState(false)
  return (
    <IntroSection title="发展历程" more="全部" onMore={() => setHistoryVisible(true)}>
      {history.slice(0, mostYears).map(year => (
        <HistoryYear key={JSON.stringify(year)} itemData={year} needLimitWord />
      ))}
      <CompanyHistorySheet
        historyVisible={historyVisible}
        handleHistoryCloseModal={() => setHistoryVisible(false)}
        historyData={history}
      />
    </IntroSection>
  )
}
