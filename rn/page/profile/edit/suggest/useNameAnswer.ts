/*
 * Ends a suggestion page by broadcasting the picked name through nameChosen and going back. An
 * entry with an id or sid passes at once, while one without either goes through checkEntry first.
 * A schoolEntryCreated broadcast closes the page too, but sends no nameChosen from here.
 */
import { useBroadcast } from '@/core/events/useBroadcast'
import { useSending } from '@/core/form/useSending'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useAnswerOnce } from '@/page/profile/edit/profession/useAnswerOnce'
import type { Suggestion } from '@/page/profile/edit/suggest/fetchSuggestions'
import { leftWithoutName, nameChosen, schoolEntryCreated } from '@/page/profile/edit/suggest/suggestAnswers'
import { getAuthInfo, type SuggestRoute } from '@/page/profile/edit/suggest/suggestKinds'
import { useCheckEntry } from '@/page/profile/edit/suggest/useCheckEntry'

/** Hands a name back to whoever has asked for it, and closes the page. Without one, they are told so. */
export function useNameAnswer(sug_type: string, route: SuggestRoute) {
  const { auth_info, react_id } = usePageContext()
  const isFirstAnswer = useAnswerOnce(() => leftWithoutName.send({ sug_type }))
  const close = () => goBack(react_id)
  const checkEntry = useCheckEntry()

  // The page that has submitted it has answered already.
  useBroadcast(schoolEntryCreated, () => {
    isFirstAnswer()
    close()
  })

  const { send: answer } = useSending(async (entry: Suggestion, choose_type: string) => {
    const isKnown = Boolean(entry.id || entry.sid)
    const tmp_auth_info = getAuthInfo(auth_info, route)
    const verdict = isKnown ? { isOk: true } : await checkEntry({ value: entry.text, type: sug_type, tmp_auth_info })
    // What is left after isOk is checkFieldPass, set when the member confirmed a doubtful name;
    // for a known entry nothing is left.
    const { isOk, ...passed } = verdict
    // A refused name stops before isFirstAnswer is called, so the member can still pick another.
    if (!isOk || !isFirstAnswer()) return
    nameChosen.send({ ...entry, ...passed, sug_type, choose_type })
    close()
  })
  return { answer, close }
}
