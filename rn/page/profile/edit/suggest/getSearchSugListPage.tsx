/*
 * Runs the search for a name from the first keyword to the answer. useSuggestions turns typed text
 * into a list through the kind's signed address, SuggestionView and SuggestionList show it, and a
 * tap or the save button ends in useNameAnswer's answer or close. Whether `free` is given decides
 * what becomes of an unknown name: it can be used as it stands, or be submitted on the page
 * CreateSchoolEntry.
 */
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { useSuggestions } from '@/components/input/useSuggestions'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart } from '@/components/parts/Part'
import { toast } from '@/core/message/toast'
import { openRNPage } from '@/core/navigation/openSchema'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CreateEntryRow } from '@/page/profile/edit/suggest/CreateEntryRow'
import { fetchSuggestions, type Suggestion } from '@/page/profile/edit/suggest/fetchSuggestions'
import { SuggestionList } from '@/page/profile/edit/suggest/SuggestionList'
import { SuggestionView } from '@/page/profile/edit/suggest/SuggestionView'
import { readSuggestRoute, type SuggestRoute } from '@/page/profile/edit/suggest/suggestKinds'
import { useNameAnswer } from '@/page/profile/edit/suggest/useNameAnswer'

interface NameKind {
  titleBarText: string
  placeholder: string
  /** The signed address that answers what was typed. */
  getSugPath: (text: string, route: SuggestRoute, auth_info: AuthInfo) => string
  sug_type: string
  maxLength?: number
  /** Where a name may be used though it is not known: the button that takes it, and what that says to an empty field. */
  free?: { buttonText: string; emptyTip: string }
}

const { Hint } = makeParts(tokens => ({
  Hint: textPart({ margin: 20, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * Takes out blanks inside the text as well: '粟 光' is searched and highlighted as '粟光'. The name
 * that gets saved is only trimmed, so it keeps its inner blanks.
 */
const withoutBlanks = (text: string) => text.replace(/\s/g, '')

const underReview = '经历内容审核中，请勿频繁修改'

/** The page on which a member types a name, and chooses from those that the server knows. */
export function NamePage({ titleBarText, placeholder, getSugPath, sug_type, maxLength = 50, free }: NameKind) {
  const { req, auth_info, react_id } = usePageContext()
  // Kept in state, so the route is read once and stays the same object while the page lives.
  const [route] = useState(() => readSuggestRoute(req))
  const { init_keyword = '', allowSave = true, closeButtonX = true } = route
  const { answer, close } = useNameAnswer(sug_type, route)
  const record = (event: string, fields: object) => ping(event, { req, sug_type, ...fields })

  useEffect(() => {
    ping('profile_sug_base_page_show', { req, sug_type, keyword: encodeURIComponent(init_keyword) })
  }, [req, sug_type, init_keyword])

  // The search starts from init_keyword, so a page opened with a name has suggestions for it
  // before anything is typed.
  const suggestions = useSuggestions(async typed => {
    const searchText = withoutBlanks(typed)
    // Schools can be chosen before anything is typed.
    if (!searchText && free) return []
    const { list, total } = await fetchSuggestions(getSugPath(searchText, route, auth_info))
    record('sug_query_result', { total, searchText })
    return list
  }, init_keyword)
  const { text, list, status } = suggestions
  const name = text.trim()
  // The comparison is exact: with only '北野大学' in the list, '北野大学分校' is unknown.
  const isUnknown = name !== '' && suggestions.isCurrent && !list.some(entry => entry.text === name)

  const pick = useTapOnce((entry: Suggestion) => {
    const data = encodeURIComponent(entry.text)
    // The encoded name replaces the entry's own `data` in this report only; the answer below gets
    // the entry as it came.
    record('profile_sug_base_page_sug_click', { ...entry, data, area: 'sug' })
    void answer(entry, 'sug')
  })

  // The order of the checks matters. An empty field has to be caught first, because init_keyword
  // is '' by default and an empty name would then count as unchanged and close the page. Known
  // names come before allowSave, so they can still be chosen during a review.
  function save() {
    if (!name) return toast(free?.emptyTip ?? '')
    // A name that stays keeps all that belongs to it.
    if (name === init_keyword) return close()
    const known = list.find(entry => entry.text === name)
    if (known) return pick(known)
    if (!allowSave) return toast(underReview)
    // Only a name goes out here, with no id from the server.
    void answer({ text: name, data: name }, 'input')
  }

  const createEntry = useTapOnce(() => {
    if (!allowSave) return toast(underReview)
    record('profile_sug_base_page_create_entry_click', { sug_text: encodeURIComponent(name) })
    const { tmp_u = -1, tmp_access_token = '' } = route
    // The login of a registration travels along, since the next page reads it from its own route
    // and submits with it when there is no ordinary login.
    openRNPage(react_id, 'CreateSchoolEntry', { entry: name, sug_type, tmp_u, tmp_access_token })
  })

  // The loader appears only while there is nothing to list and something was asked for; a free
  // page with an empty field shows an empty list instead. 'handled' lets the first tap on a row
  // choose it while the keyboard is open, where otherwise that tap would merely close the
  // keyboard.
  return (
    <SuggestionView
      title={titleBarText}
      placeholder={placeholder}
      maxLength={maxLength}
      isStep={!closeButtonX}
      rightText={free?.buttonText}
      text={text}
      onChangeText={suggestions.type}
      onSave={save}
      onCancel={close}
    >
      {list.length === 0 && (name || !free) && status !== 'success' ? (
        <BlockLoader status={status} onErrorClick={suggestions.retry} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          <SuggestionList
            list={list}
            typed={withoutBlanks(suggestions.for ?? '')}
            current={init_keyword}
            onPick={pick}
          />
          {isUnknown && !free ? <CreateEntryRow keyword={name} onPress={createEntry} /> : null}
          {isUnknown && free && list.length === 0 ? (
            <Hint>{allowSave ? `没有找到相近的名称，点“${free.buttonText}”即可使用` : '没有找到相近的名称'}</Hint>
          ) : null}
        </ScrollView>
      )}
    </SuggestionView>
  )
}

/**
 * Call it once, outside any render: each call returns a new component, and React would mount that
 * afresh, losing the typed text.
 */
export const getSearchSugListPage = (kind: NameKind) => () => <NamePage {...kind} />
