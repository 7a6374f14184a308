/*
 * Reads the kind of name from the route and hands NamePage the words and the search address that
 * belong to it. Because it passes `free`, a name that the server does not know can still be taken
 * with the button in the title bar.
 */
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { NamePage } from '@/page/profile/edit/suggest/getSearchSugListPage'
import {
  getProfileSugEmptySaveTip,
  getProfileSugFetchUrl,
  getProfileSugLengthLimit,
  getProfileSugPlaceholder,
  getProfileSugRightButtonText,
  getProfileSugTitleBarText,
} from '@/page/profile/edit/suggest/suggestKinds'

const route = record({ sug_type: text })

/** The name of a company, a public office, a position or a subject. */
export default function ProfileSugPage() {
  // Without a kind the title falls back to the general '名称'.
  const { sug_type = '' } = useRoute(route)
  // The limit of 40 characters given here replaces NamePage's own 50.
  return (
    <NamePage
      sug_type={sug_type}
      titleBarText={getProfileSugTitleBarText(sug_type)}
      placeholder={getProfileSugPlaceholder(sug_type)}
      maxLength={getProfileSugLengthLimit()}
      free={{ buttonText: getProfileSugRightButtonText(), emptyTip: getProfileSugEmptySaveTip(sug_type) }}
      getSugPath={(text, route, auth_info) => getProfileSugFetchUrl(sug_type, text, route, auth_info)}
    />
  )
}
