import { plainReq } from '@/core/config/routeFields'
import { avatarTapAction } from '@/page/profile/card/form/avatarTapAction'
import type { FormScope } from '@/page/profile/card/form/FormItem'

/** Offers the ways to another picture. The records say on which page, and how the member came there. */
export const handleEditAvatar = (scope: FormScope, pageName: string, source: string) =>
  avatarTapAction(scope, true, { ...plainReq(scope.context.req), page_name: pageName, source })
