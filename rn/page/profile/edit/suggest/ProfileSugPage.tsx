import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { NamePage } from '@/page/profile/edit/suggest/getSearchSugListPage'
import {
  getProfileSugEmptySaveTip,
  getProfileSugFetchUrl,
  getProfileSugLengthLimit,
  getProfileSugPlaceholder,
  getProfileSugRightButtonText,
  getProfileSugTitleBarText,
} from '@/page/profile/edit/suggest/suggestKinds'

/** The name of a company, a public office, a position or a subject. */
export default function ProfileSugPage() {
  const sug_type = getReqFieldCompatibility(usePageContext().req, 'sug_type') ?? ''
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
