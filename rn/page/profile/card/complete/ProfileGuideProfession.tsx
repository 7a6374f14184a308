/*
 * Asks the member to confirm his industry and his profession, and his location if the loaded card
 * has none. Closing and saving can both end in `leaveToPeople`, which opens the next page named by
 * the route and then closes this one. Without the route's flag, a save goes the card's usual way
 * through `BusinessCard_onSaveCallback`.
 */
import { readRoute } from '@/core/config/routeFields'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openRNPage } from '@/core/navigation/openSchema'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, text } from '@/core/record/values'
import { BusinessCard_onSaveCallback } from '@/page/profile/card/afterCardSave'
import { CardRoot } from '@/page/profile/card/CardRoot'
import type { GuidePage } from '@/page/profile/card/complete/GuidePage'
import { getProfileGuideCompletePage } from '@/page/profile/card/complete/getProfileGuideCompletePage'
import { Location, Major, Profession } from '@/page/profile/card/form/pickerItems'
import { DividerLine } from '@/page/profile/card/form/textBlocks'
import { packed } from '@/page/profile/edit/profession/packed'

/**
 * Lets through any object as it is, arrays included, and turns the rest into `undefined`. The test
 * of `value` is there for null, whose type is 'object' too.
 */
const fields: Shape<Record<string, unknown>> = value =>
  typeof value === 'object' && value ? (value as Record<string, unknown>) : undefined

const route = record({ isOpenRecommendPage: flag, openRecommendPageType: text, openRecommendPageParam: packed(fields) })

/** People whom the member may know wait behind the page, whether he saves or not. */
function leaveToPeople({ context, close }: GuidePage) {
  const { isOpenRecommendPage, openRecommendPageType, openRecommendPageParam = {} } = readRoute(context.req, route)
  if (isOpenRecommendPage) {
    // `component` names the page to open and is kept out of its params: { component: 'X', id: 1 }
    // opens X with { id: 1 }. The way for 'edu' does not use this split and passes the whole
    // object on.
    const { component, ...params } = openRecommendPageParam
    if (openRecommendPageType === 'edu') {
      // `fr` comes last, so it replaces one that the route may have brought.
      const query = { ...openRecommendPageParam, fr: 'edit_edu_exp' }
      openNodePage('network/contact/value_recommend_list', query, { title: '同学列表' })
    } else if (typeof component === 'string') openRNPage(context, component, params)
  }
  // Runs in every case, also when the flag is off or `component` is no string and nothing was
  // opened.
  close()
}

/** After a change of the job or the studies the industry may be another one. */
const ProfileGuideProfession = CardRoot(
  getProfileGuideCompletePage({
    pageConfig: { title: '确认行业及职业方向', subTitle: '我们将为你精准推荐行业动向' },
    forbidReqPageConfig: true,
    pingPage: 'v9/guide_step2',
    pingV2EventNamePre: 'profile_guide_step2',
    // Looks at the loaded record, not at the edited one: otherwise the row for the location would
    // vanish as soon as the member picks a city. A province or a city alone is enough to leave it
    // out.
    forms: ({ oldUserInfo: { province, city } }) => [
      Profession,
      <DividerLine key="1" />,
      Major,
      <DividerLine key="2" />,
      ...(province || city ? [] : [Location, <DividerLine key="3" />]),
    ],
    onClose: leaveToPeople,
    // With the flag set, a save leads to the same people as closing does. Otherwise the callback
    // gets the answer together with the card as it now stands in the props.
    afterSave(page, res) {
      if (readRoute(page.context.req, route).isOpenRecommendPage) leaveToPeople(page)
      else BusinessCard_onSaveCallback(res, page.props.userInfo, page.context)
    },
  }),
)
export default ProfileGuideProfession
