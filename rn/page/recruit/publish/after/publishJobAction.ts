import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { openRNPage, openWebPage } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'
import { showcaseJobAdded } from '@/page/person/showcase/showcaseNews'
import { exposureSource, type MemberKind } from '@/page/recruit/publish/after/memberKind'
import { ensureUserV41Status } from '@/page/recruit/publish/after/workbenchVersion'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'

const newWorkbench = { from: 'recruitorTabTopRight', client: 'app', data_version: '4.1' }

export const getJobManagementPageUrl = ({ isV41 }: PublishStore, fields: object = {}) =>
  appendParams(`${AppConfig.node}jobs/b/job_management_page`, {
    fr: 'publish_job',
    ...fields,
    ...(isV41 && newWorkbench),
  })

/** Sells the membership for hiring, and leads on to the positions. */
function memberCentreUrl(store: PublishStore) {
  const { page, formType } = store
  const { u, mem_info } = page.auth_info
  const fr = exposureSource(store)
  const pay_success_link = getJobManagementPageUrl(store, {
    needAuth: 'publish_job_need_auth',
    uid: u,
    fr: (mem_info?.mem_id ?? 6) === 6 ? 'b_mbr_co' : fr,
    platform: isIOS() ? 'ios' : 'android',
    needShowVerifyStatusDialog: 1,
  })
  return appendParams(`${AppConfig.node}uh_memlist`, { tpl: 'show', mem_id: 5, fr, formType, pay_success_link })
}

function backToShowcase({ route, page, memInfo }: PublishStore) {
  // The list that has opened the form waits for the news; otherwise it opens now.
  if (route.source === 'profile_showcase')
    openRNPage(page, 'ProfileJobShowCaseList', { isMe: true, isMember: Number(memInfo.mem_st === 1) })
  else showcaseJobAdded.send({})
}

/** Where the recruiter goes once a position is published. `hasChosen`: the way to the membership was offered already. */
export async function publishJobAction(
  store: PublishStore,
  kind: MemberKind,
  mem_id: number,
  meetLimit: string,
  hasChosen = false,
) {
  const { route, closePage } = store
  if (route.fr === 'profile_showcase') {
    backToShowcase(store)
    return closePage()
  }
  await ensureUserV41Status(store)
  // Who has left meanwhile is led nowhere.
  if (store.isClosed) return

  const openPositions = () => openWebPage(getJobManagementPageUrl(store), '职位管理')
  if (kind === 'recruitmentMem' || mem_id === 5) {
    closePage()
    openPositions()
  } else if (meetLimit !== 'meetLimit' || hasChosen) {
    openPositions()
    closePage()
  } else {
    closePage()
    openWebPage(memberCentreUrl(store), '会员中心')
  }
}
