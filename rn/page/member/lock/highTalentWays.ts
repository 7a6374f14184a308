import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { api_high_talent_unlock } from '@/page/member/api_high_talent_unlock'
import { spendUnlock } from '@/page/member/lock/spendUnlock'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'

// What can be done about somebody much sought after who is hidden.

/** Spends an unlock. Answers nothing when it was refused: the reason is a toast. */
export async function unlockHighTalent(id?: number | string): Promise<HighTalentUnlock | undefined> {
  const opened = await spendUnlock(id, () => api_high_talent_unlock({ uid2: id }))
  if (opened?.name) return { ...opened, id, unlock_name: opened.name }
  if (opened) toast('暂时无法解锁，请稍后再试')
  return undefined
}

export const askAdviser = () => void openNodePage('jobs/talent_bank_land')

export const openMemberCentre = () =>
  void openNodePage('uh_memlist', { tpl: 'show', fr: 'high_talent_block' }, { title: '会员中心' })
