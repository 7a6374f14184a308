import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, number, text } from '@/core/record/values'
import { pageNumbers } from '@/page/profile/register/complete/checkInfoFilled'
import { isStudying, type NewcomerInfo } from '@/page/profile/register/complete/newcomerInfo'
import { stepLink } from '@/page/profile/register/nextStep'

/** The next page gets it as it came. */
const ifSet: Shape<boolean | number | string> = value =>
  flag(value) ? (value as boolean | number | string) : undefined

export const newcomerRoute = record({
  pageNumber: number,
  /** The pages follow one another. */
  continuous: ifSet,
  uid: id,
  /** Stands for the login, which there is not yet. */
  register_token: text,
  pf_title: text,
  pf_sub_title: text,
  /** The newcomer says first what he is, on cards. */
  identityStyle: ifSet,
  /** The region is guessed from it. */
  subMobile: text,
  pageAB: text,
})

interface NewcomerRoute extends Shaped<typeof newcomerRoute> {}

/** The page that follows, or 0: then the registration is complete. */
export function nextPageNumber({ continuous, pageNumber = 0 }: NewcomerRoute, info: NewcomerInfo) {
  if (!continuous || pageNumber >= pageNumbers.ProfessionMajor) return 0
  return pageNumber === pageNumbers.CompanyPosition && isStudying(info) ? 0 : pageNumber + 1
}

/** What the host opens next. */
export function nextPageOf(route: NewcomerRoute, info: NewcomerInfo) {
  const pageNumber = nextPageNumber(route, info)
  if (pageNumber === 0) return {}
  const { continuous, uid, register_token, pf_title, pf_sub_title, identityStyle } = route
  return {
    nextPage: stepLink({
      pageNumber,
      component: 'RegisterProfileCompletePage',
      continuous,
      extra_window_notransparent: '1',
      ignoreLogIn: '1',
      uid,
      register_token,
      pf_title,
      pf_sub_title,
      identityStyle,
    }),
  }
}
