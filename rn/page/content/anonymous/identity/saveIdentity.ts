/*
 * Sends the member's changes of identity to the server and, once it has accepted them, broadcasts
 * them to the pages that show them. Picture, introduction and labels run inside `succeeds`, which
 * turns a thrown error into a toast and `false`. The nickname goes by another request and hands
 * its reply to the caller. The broadcast comes after the awaited request, so a failed save changes
 * no page.
 */
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { isSameId } from '@/core/util/isSameId'
import {
  avatarChanged,
  introChanged,
  labelsChanged,
  nicknameChanged,
} from '@/page/content/anonymous/identity/identityEvents'
import { type LabelChoice, updateProfileInfo } from '@/page/content/gossip/api/profileApi'
import { submitIdentifyInfo } from '@/page/content/gossip/identityApi'
import type { IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'

export type ExpKind = 'work' | 'edu'
type Labels = readonly IdentityExpItem[]

// Each answers whether the server has taken it. Where it refuses, the member has read why.

/** `show` puts it into the page before the others learn of it. */
export const saveAvatar = (url: string, show?: (url: string) => void) =>
  succeeds(async () => {
    const { avatar_result } = await updateProfileInfo({ avatar_url: url })
    if (avatar_result?.text) toast(avatar_result.text)
    show?.(url)
    avatarChanged.send({ url })
  })

/**
 * Not wrapped in `succeeds`: a rejection reaches the caller, who has to handle it, and no
 * broadcast is sent.
 */
export async function saveNickname(nickname: string) {
  const reply = await submitIdentifyInfo({ nickname })
  nicknameChanged.send({ nickname })
  return reply
}

export const saveIntro = (introduction: string) =>
  succeeds(async () => {
    await updateProfileInfo({ introduction })
    introChanged.send({ introduction })
  })

/** For each label that can be shown, whether it is. */
export const formatExpParams = (selectable: Labels, chosen: Labels): LabelChoice =>
  selectable.map(({ id }) => ({ id, status: chosen.some(label => isSameId(label.id, id)) ? 1 : 0 }))

export const saveLabels = (type: ExpKind, selectable: Labels, chosen: Labels, show: (labels: Labels) => void) =>
  succeeds(async () => {
    const list = formatExpParams(selectable, chosen)
    const reply = await updateProfileInfo(type === 'work' ? { profession_list: list } : { education_list: list })
    const { status, text } = (type === 'work' ? reply.profession_result : reply.education_result) ?? {}
    // A missing result becomes `{}` above, so its undefined status also counts as a refusal.
    // Throwing skips `show` and the broadcast and leaves the message to `succeeds`.
    if (status !== 1) throw { msg: text || '保存失败，请稍后重试' }
    show(chosen)
    labelsChanged.send({ type, list: [...chosen] })
  })

async function succeeds(save: () => Promise<void>) {
  try {
    await save()
    return true
  } catch (error) {
    toast_error_handler(error)
    return false
  }
}
