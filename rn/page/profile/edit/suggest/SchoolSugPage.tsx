/*
 * Makes the page on which a school is chosen, by fixing NamePage's settings once when the module
 * loads.
 */
import { ProfileSuggestionType } from '@/components/picker/suggestionPickers'
import { AppConfig } from '@/core/config/AppConfig'
import { appendParams } from '@/core/util/urls'
import { getSearchSugListPage } from '@/page/profile/edit/suggest/getSearchSugListPage'
import { getAuthInfo } from '@/page/profile/edit/suggest/suggestKinds'

/**
 * Leaving out `free` makes schools differ: the list is fetched for an empty field too, and an
 * unknown name leads to the row that creates an entry.
 */
const SchoolSugPage = getSearchSugListPage({
  titleBarText: '学校名称',
  placeholder: '请输入学校名称',
  sug_type: ProfileSuggestionType.School,
  getSugPath: (query, route, auth_info) =>
    appendParams(`${AppConfig.online_url}sug/school_fullname`, { query, ...getAuthInfo(auth_info, route) }),
})

export default SchoolSugPage
