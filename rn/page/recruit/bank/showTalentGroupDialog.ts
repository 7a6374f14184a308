import { omit, pick } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { readJson, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { TagGroup } from '@/core/host/methods/PanelMethods'
import { showProgressWhenSlow } from '@/core/message/progress'
import { tellOldHost } from '@/core/message/tellOldHost'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { codeOf } from '@/core/request/Reply'
import { groupKinds, joinGroupNames, readTicked } from '@/page/recruit/bank/talentGroups'
import { talentGroupFilled } from '@/page/recruit/recruiterBroadcasts'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

interface Options {
  /** Groups of the whole company too. */
  offersCorporate?: boolean
  /** For the host's own records. */
  widgetParams?: object
}

type Ticked = NonNullable<ReturnType<typeof readTicked>>

const groupsOfKind = record({ list: listOf(record({ name: text }, 'name')) })
const groupList = readAs(record({ user_group: groupsOfKind, mbr_group: groupsOfKind }))

/** Of a talent, what records may tell: neither a phone number nor a résumé. */
const told = ['uid', 'ejid', 'jid', 'group_name', 'recall_src', 'trackable_token'] as const

const addressOf = (path: string) => `${AppConfig.online_url}enterprise/talent_pool/${path}`

const dialogTexts = (isKept: boolean) => ({
  title: isKept ? '修改分组' : '加入人才库',
  unselected_tip: isKept
    ? '未选中任何组，确定后该人才将被移出人才库'
    : '当前未选中任何分组，点击确定候选人不会被添加进人才库中',
})

/**
 * Puts a talent into groups of the talent bank, or takes them out: the host shows the groups and saves the choice.
 * `onChosen` learns the names of the new groups, joined by "/": `list.change(talent, { group_name })`.
 */
export const showTalentGroupDialog = (
  talent: Pick<TalentItem, 'uid' | 'group_name'>,
  onChosen: (group_name: string, groups: Ticked) => void,
  { offersCorporate = true, widgetParams = pick(talent as TalentItem, told) }: Options = {},
) =>
  openAfterAsking('talent groups', async () => {
    const { uid = '', group_name } = talent
    if (!KeltoNative.native_show_tagged_dialog) return tellOldHost()
    try {
      const asked = workbenchGet('sdk/jobs/talent_bank/group_list', { uid2: uid, client: 'app' })
      const reply = await showProgressWhenSlow(asked)
      // Without the groups that hold the talent, a yes would take them out of all.
      if (codeOf(reply.code) !== 0) return
      const { user_group = {}, mbr_group = {} } = groupList(reply)
      const personal: TagGroup = {
        group_key: groupKinds.personal.ticked,
        title: '个人人才分组',
        operation_url: addressOf('user_group/add'),
        ...omit(user_group, ['list']),
        data: user_group.list ?? [],
      }
      const corporate: TagGroup = {
        group_key: groupKinds.corporate.ticked,
        title: '企业人才分组',
        operation_url: addressOf('mbr_group/add?client=app'),
        data: mbr_group.list ?? [],
        max_line: 2,
        ...omit(mbr_group, ['list']),
      }
      const dialog = {
        ...dialogTexts(Boolean(group_name)),
        confirm_url: addressOf('group_talent/modify?client=app'),
        button1: '取消',
        button2: '确定',
        uid,
        groups: offersCorporate ? [corporate, personal] : [personal],
        log_parameter: {
          trigger_from: 'talent_bank',
          from_id: 'talent_bank_index',
          widget_params: toJson(widgetParams),
        },
      }
      const take = (answer: string) => {
        const groups = readTicked(readJson<unknown>(answer, [])) ?? []
        onChosen(joinGroupNames(groups), groups)
        talentGroupFilled.send({})
      }
      KeltoNative.native_show_tagged_dialog(toJson(dialog), () => {}, take)
    } catch (error) {
      toast_error_handler(error, '网络错误，请重试')
    }
  })
