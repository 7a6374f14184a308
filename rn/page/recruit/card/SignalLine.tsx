/*
 * Builds one line of text from the record's tips_ex: an optional time, a prefix, a text that can
 * be tapped if it has a url, and a suffix. A tap goes through openSignal, which records it before
 * the page opens.
 */
import dayjs from 'dayjs'
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { hostGlobals } from '@/core/host/hostGlobals'
import { openWebPage } from '@/core/navigation/openSchema'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { format_for_jobs } from '@/page/job/format_for_jobs'
import { genderText } from '@/page/person/genderText'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

interface Props {
  item: TalentItem
  /** Begins with when it was. */
  showTime?: boolean
}

const { Line, Time, Link } = makeParts(tokens => ({
  Line: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Time: text({ color: tokens['common-tertiary'] }),
  Link: text({ color: tokens['common-link'] }),
}))

/**
 * The host's own opener comes first; openWebPage is the way out where the host does not offer one.
 */
function openSignal(url: string) {
  ping('jobs_candidate_card_job_detail_click', {})
  const { native_open_schema } = hostGlobals.Kelto_Native ?? {}
  if (native_open_schema) native_open_schema(url, null)
  else openWebPage(url)
}

/**
 * Takes a number, a numeric string or a date string: '1700000000000' passes as a number, while a
 * written date gives NaN, which is falsy, and goes to dayjs.
 */
const timeOf = (crtime: TalentItem['crtime']) => Number(crtime) || dayjs(crtime).valueOf()

/** What somebody has done lately, and where to see it. */
export const SignalLine = observer(function SignalLine({ item, showTime = false }: Props) {
  const { tips_ex, crtime, gender } = watchRecord(item)
  if (!tips_ex) return null
  const { prefix = '', content: { text, url } = {}, suffix = '' } = tips_ex
  if (!prefix && !text && !suffix) return null
  // 0 stands for no time. A crtime that cannot be parsed ends as NaN and is left out likewise.
  const time = showTime && crtime ? timeOf(crtime) : 0
  return (
    <Line numberOfLines={1}>
      {time ? <Time>{format_for_jobs(time)} </Time> : null}
      {prefix.replace('{ta}', genderText({ gender }))}
      {text ? <Link onPress={url ? () => openSignal(url) : undefined}> {text}</Link> : null}
      {suffix}
    </Line>
  )
})
