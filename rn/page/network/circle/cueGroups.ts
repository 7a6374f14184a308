import { getResourceUri } from '@/core/share/getResourceUri'
import checked from '@/resource/kit/choice/checked.png'
import unchecked from '@/resource/kit/choice/unchecked.png'

/** The server's names of the groups of friends. */
export const GROUP_TYPE_MAP = { all: 'all_friend', partial: 'co_friend', circles: 'acquaint_friend' } as const

export type CueGroupKey = keyof typeof GROUP_TYPE_MAP

const selected = getResourceUri({ url: checked })

/** The marks of a choice. The special one belongs to a group that is imported already. */
export const ICONS = { SELECTED: selected, UNSELECTED: getResourceUri({ url: unchecked }), SPECIAL_SELECTED: selected }

export interface CueGroupOption {
  value: CueGroupKey
  apiParam: string
  title: string
}

export const cueGroupOptions: CueGroupOption[] = [
  { value: 'all', apiParam: GROUP_TYPE_MAP.all, title: '全部好友' },
  { value: 'partial', apiParam: GROUP_TYPE_MAP.partial, title: '同事以外的好友' },
  { value: 'circles', apiParam: GROUP_TYPE_MAP.circles, title: '好友圈以外的好友' },
]
