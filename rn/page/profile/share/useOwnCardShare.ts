/*
 * Chooses at most one tip for the owner's visit and sends the own card to WeChat from the tip or
 * the menu. One MpShareTips holds the records of both experiments: it gets the configuration,
 * loads what was stored, and only then is asked for a tip. A press on the tip goes on into the
 * same share as the menu, through the sheet to send, which finds out the name others may see
 * before anything goes out.
 */
import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showProgressWhenSlow } from '@/core/message/progress'
import { showActionSheet } from '@/core/message/showActionSheet'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { nativeShare } from '@/core/share/nativeShare'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { getUserNameInfo } from '@/page/person/settings/privacyApi'
import { MpShareTips } from '@/page/profile/share/MpShareTips'
import { cardUpdatedText, getShareTips1Exp3 } from '@/page/profile/share/shareTexts'

/**
 * The sheet answers with an index into this list. Both entries use the same channel and differ in
 * the event they report.
 */
const ways = [
  { title: '分享到微信群', event: 3 },
  { title: '分享给微信好友', event: 4 },
] as const

/** Who hides the true name is not given away by the own card. */
async function nameToShare(name = '') {
  // A failure is passed on to send, which shows it and shares nothing; falling back to `name` here
  // could reveal a hidden one.
  const { mask_realname, profile_nickname = '' } = await getUserNameInfo()
  return mask_realname === 1 ? profile_nickname : name
}

/** Hands the own card on through WeChat, and invites the owner to do so. */
export function useOwnCardShare() {
  const { react_id, req, auth_info } = usePageContext()
  const { data } = useFetchBasic()
  const isMe = useEffectEvent(() => Boolean(data?.isMe))
  // Kept in state so that one instance lasts over all renders: it remembers whose tip is shown and
  // which events were told. isMe is a function because the data may arrive after the first render.
  const [tips] = useState(() => new MpShareTips(req, isMe, auth_info.u))
  const [tip, setTip] = useState<string>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    if (!data?.isMe) return
    let isOpen = true
    const { share_mp_cfg } = data
    tips.setShareMpCfgV2(share_mp_cfg)
    tips.setAddExpAndModifyContact(Boolean(share_mp_cfg?.add_exp_and_modify_contact))
    const choose = () => {
      // Experiment 3 is asked only when experiment 2 has no tip, because a due answer there
      // already uses up a turn and marks the tip as its own.
      if (tips.shouldShowMpShareTips1Exp2()) return cardUpdatedText
      return tips.shouldShowMpShareTips1Exp3() ? getShareTips1Exp3(share_mp_cfg, tips.getRealExp3Group()) : undefined
    }
    // The check of isOpen comes before choose, so a page that has closed meanwhile uses up no
    // turn.
    void tips.init().then(() => isOpen && setTip(choose()))
    return () => {
      isOpen = false
    }
  }, [data?.isMe])

  async function send({ event }: (typeof ways)[number]) {
    tips.tellTap(event)
    const { id, name, avatar, company, position } = data?.card ?? {}
    try {
      const shown = await openAfterAsking('share_own_card', () => showProgressWhenSlow(nameToShare(name)))
      // Only undefined stops here; an empty name goes on with the title that names nobody. The
      // page may also have closed while the name was fetched.
      if (shown === undefined || !pageTrackOf(react_id)) return
      const title = shown ? `${shown}的名片` : '我的栖栖名片'
      nativeShare({
        react_id,
        channel: 'wechat',
        title,
        name: shown,
        desc: [company, position].filter(Boolean).join(' · '),
        url: `${AppConfig.node}contact/detail/${id}`,
        icon_url: avatar,
        // Ours until the server's own is known.
        wechat_mini_program: { path: `pages/contact/detail?uid=${id}`, title },
      })
    } catch (error) {
      toast_error_handler(error)
    }
  }
  const share = () => {
    tips.tellTap(2)
    showActionSheet(
      react_id,
      ways.map(({ title }) => title),
      index => {
        const way = ways[index]
        if (way) void send(way)
      },
    )
  }

  return {
    share,
    tip,
    /** The bubble stands there, and does not come back for a while. */
    onTipShown: () => tips.saveMpShareTips1LastShow(),
    pressTip() {
      setTip(undefined)
      tips.tellTap(6)
      share()
    },
    closeTip() {
      setTip(undefined)
      tips.tellTap(7)
      // Saves once more after onTipShown, now as closed by hand, which in experiment 3 lengthens
      // the pause from 3 to 7 days.
      tips.saveMpShareTips1LastShow(true)
    },
  }
}
