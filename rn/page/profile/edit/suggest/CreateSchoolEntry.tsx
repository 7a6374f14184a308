/*
 * Shows the name that the search did not know and submits it for review. The name and the login
 * come from the route, and on opening the server is asked whether a review of this name exists
 * already. A tap on the button uses that review's id or obtains a new one, then broadcasts the
 * choice to whoever waits for a school, and goes back. Without an id nothing is broadcast and the
 * page stays open.
 */
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ProfileSuggestionType } from '@/components/picker/suggestionPickers'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { readAs, record } from '@/core/record/record'
import { text as textField } from '@/core/record/values'
import { fetchEntryState, submitEntry } from '@/page/profile/edit/suggest/schoolEntry'
import { nameChosen, schoolEntryCreated } from '@/page/profile/edit/suggest/suggestAnswers'
import { getAuthInfo, readSuggestRoute } from '@/page/profile/edit/suggest/suggestKinds'

const { Content, Title, Words, Entry, EntryName, Submit } = makeParts((tokens, isDark) => ({
  Content: view({ paddingTop: 25, paddingHorizontal: 20, paddingBottom: 24 }),
  Title: text({
    fontSize: 17,
    lineHeight: 25,
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#333333',
  }),
  Words: text({ marginTop: 12, fontSize: 15, lineHeight: 22, color: isDark ? tokens['common-secondary'] : '#999999' }),
  Entry: view({
    justifyContent: 'center',
    height: 40,
    marginTop: 24,
    marginBottom: 97,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F2F4F8',
  }),
  EntryName: text({ fontSize: 15, color: isDark ? tokens['common-secondary'] : '#999999' }),
  Submit: text({ fontSize: 18, color: tokens['common-text-white'] }),
}))

/**
 * `as const` keeps '100%' a literal type; widened to string it would no longer fit a style's
 * width.
 */
const submitStyle = { width: '100%', height: 52, borderRadius: 6, backgroundColor: '#3B7AFF' } as const

/**
 * Fields may lie in the query or beside it, and those beside win because they are spread last: a
 * query with entry 'A' next to an entry 'B' reads as 'B'. A missing entry becomes an empty string.
 */
const readEntry = ({ query, ...beside }: RouteRecord) =>
  readAs(record({ entry: textField }))({ ...query, ...beside }).entry ?? ''

/** Submits a school that is not in the list. Until it has been reviewed, the member's record holds the review's id. */
export default function CreateSchoolEntry() {
  const { req, auth_info, react_id } = usePageContext()
  const { tokens } = useTheme()
  // Read once, when the page mounts. getAuthInfo can build a new object on each call, and the
  // effect below depends on login, so reading it in every render would ask the server again after
  // every render.
  const [{ entry, login, sug_type }] = useState(() => {
    const route = readSuggestRoute(req)
    const { sug_type = ProfileSuggestionType.School } = route
    return { entry: readEntry(req), login: getAuthInfo(auth_info, route), sug_type }
  })
  // Undefined covers three cases: no answer yet, a failed request, and no earlier review. In each
  // of them the button submits the name.
  const [reviewId, setReviewId] = useState<string | number>()
  useEffect(() => {
    // Who cannot know submits it again, and the server sees to that.
    fetchEntryState(entry, login).then(setReviewId, () => {})
  }, [entry, login])

  const { isSending, send: submit } = useSending(async () => {
    // A known review id spares a second submission.
    const school_entry_censor_id = reviewId ?? (await submitEntry(entry, login))
    if (!school_entry_censor_id) return toast('提交失败，请重试')
    // The answer carries the review's id in place of a school's id: '北野大学分校' with review 8801
    // reaches the asker with school_entry_censor_id 8801 and sid undefined.
    nameChosen.send({ sug_type, text: entry, school_entry_censor_id })
    schoolEntryCreated.send({})
    goBack(react_id, 0, '提交成功')
  })

  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={<TitleBar title="创建词条" dividerLine />}
    >
      <ScrollView>
        <Content>
          <Title>系统内暂时没有收录这个词条，你可以提交创建它。</Title>
          <Words>提交后将于1个工作日内审核完成，完成后小助手会发栖栖消息告诉你</Words>
          <Entry>
            <EntryName numberOfLines={1}>{entry}</EntryName>
          </Entry>
          <Button type="button_xl_block_blue_round" style={submitStyle} sending={isSending} onClick={submit}>
            <Submit>提交</Submit>
          </Button>
        </Content>
      </ScrollView>
    </Page>
  )
}
