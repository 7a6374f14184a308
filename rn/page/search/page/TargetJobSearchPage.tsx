/*
 * Lets one job be picked from a word search and broadcasts the choice instead of returning it. A
 * tap on a result sends the message, and the page listens for the same message and closes on it,
 * so the two are tied together by the broadcast alone. The title and what its button does follow
 * the state of the search steps.
 */
import { useEffect } from 'react'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { SearchField } from '@/components/input/SearchField'
import { Page } from '@/components/page/Page'
import { useTheme } from '@/components/theme/useTheme'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { JobResultList } from '@/page/search/page/JobResultList'
import { useWordSearch } from '@/page/search/page/useWordSearch'
import { WordSearchViews } from '@/page/search/page/WordSearchViews'

/** The page that asked for a job has one. It may be a web page, which then says so itself. */
const targetJobChosen = broadcastOf<object>({ action: 'member_job_matching_job_chosen', from: 'rn' })

/**
 * Stands outside the component so that each render passes the same object.
 */
const bold = { fontWeight: 'bold' } as const

/** Looks for the job to which the member wants to be matched, and hands it to whoever asked. */
export default function TargetJobSearchPage() {
  const { react_id, req } = usePageContext()
  const { isDark, tokens } = useTheme()
  const page = useWordSearch('job')
  const { searchBarBtnStatus, word, search } = page
  const { inputRef, value, onChangeText, onFocus } = page.bar

  const recordShow = useEffectEvent(() => ping({ event_name: 'job_analyse_search_job_show', req }))
  // The empty list makes this one record for each time the page is mounted, however often it
  // renders.
  useEffect(() => recordShow(), [])
  // `react_id` tells the host which page has to go. Where the host has no `close_self`, the page
  // stays open.
  useBroadcast(targetJobChosen, () => KeltoNative.close_self?.(react_id))

  // Four fields of the record are sent, and its `id` goes out under the name `jid`.
  const choose = useTapOnce(({ id: jid, ejid, position, company }: JobCardRecord) =>
    targetJobChosen.send({ jid, ejid, position, company }),
  )
  // In the 'back' state the title asks for a choice and the button goes back. In the others the
  // title speaks of searching and the button cancels the search.
  const isBack = searchBarBtnStatus === 'back'
  return (
    <Page
      CustomTitleBar={
        <FadingTitleBar
          title={isBack ? '选择目标职位' : '搜索目标职位'}
          transparentStatusBarBg
          bgColor={isDark ? tokens['bg-page'] : '#F4F5FA'}
          getTitleColor={() => tokens['common-primary']}
          style={bold}
          closeFunc={isBack ? page.handleSearchBack : page.handleSearchCancel}
        />
      }
    >
      <SearchField
        ref={inputRef}
        value={value}
        placeholder="搜职位/搜公司"
        onChangeText={onChangeText}
        onFocus={onFocus}
        onSubmitEditing={() => {
          // Blank text starts no search, and ' 产品 ' is searched for as '产品'.
          if (value.trim()) search(value.trim())
        }}
      />
      <WordSearchViews page={page}>
        <JobResultList key={word} word={word} onChoose={choose} />
      </WordSearchViews>
    </Page>
  )
}
