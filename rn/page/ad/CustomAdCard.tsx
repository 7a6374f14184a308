import { observer } from 'mobx-react-lite'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { AdView } from '@/page/ad/AdView'

/** What stands among the results of a search and is none. */
export interface CustomEntry {
  isCustom?: boolean | number
  /** Others than "custom_adcard_zp" are drawn elsewhere. */
  type?: string
  id?: number | string
  fr?: string
  /** Its ad was closed: it stays so when its row is drawn anew. */
  isClosed?: boolean
}

interface Props {
  data: CustomEntry
  index?: number
}

/** An ad among the results of a search. */
export const CustomAdCard = observer(function CustomAdCard({ data, index }: Props) {
  const { isCustom, type, id, fr, isClosed } = watchRecord(data)
  if (!isCustom || isClosed || type !== 'custom_adcard_zp') return null
  const close = () => changeRecord(data, () => (data.isClosed = true))
  return <AdView key={id} index={index} fr={fr} isMember={false} hideBorder onClose={close} />
})
