import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { EmployerIndexRankItem } from '@/page/content/hot/companies/EmployerIndexRankItem'
import type { RankedCompany } from '@/page/content/hot/hotApi'

interface Props {
  company: RankedCompany
  index: number
  /** Of the row in its list. */
  exposureKey: string
  /** Begins the names of its records. */
  event: string
  /** Tells the company's page where the member comes from. */
  fr: string
}

const { Inset } = makeParts(() => ({ Inset: view({ paddingHorizontal: 12 }) }))

/** A row of a list of companies. One without a page of its own leads nowhere. */
export function RankedCompanyRow({ company, index, exposureKey, event, fr }: Props) {
  const { webcid, c_name } = company
  return (
    <Inset>
      <ExposureTracker event={`${event}.company`} extra={{ c_name, index, fr }} exposureKey={exposureKey} once>
        <EmployerIndexRankItem
          index={index}
          data={company}
          onPress={webcid ? () => openCompany({ webcid, from: fr }) : undefined}
        />
      </ExposureTracker>
    </Inset>
  )
}
