/*
 * Tells that a position is published and lets the recruiter choose how to go on. A choice hands
 * over a callback, which is kept while the modal goes; once it is dismissed, the result is cleared
 * from the store and the callback runs. So navigation starts after the dialog is gone, and a
 * single choice takes effect.
 */
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { Image } from 'react-native'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { useSending } from '@/core/form/useSending'
import { memberKindOf } from '@/page/recruit/publish/after/memberKind'
import {
  askForAdviser,
  type Close,
  closeByMask,
  declineInvitations,
  goOnAfterChoice,
} from '@/page/recruit/publish/after/resultChoices'
import { type PublishResult, usePublishStore } from '@/page/recruit/publish/data/PublishStore'
import invited from '@/resource/recruit/position/invited.png'
import published from '@/resource/recruit/position/published.png'

const { Scroll, Title, BigTitle, Words, Buttons } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0 }),
  Title: text({
    marginTop: 12,
    fontSize: 18,
    fontWeight: '600',
    lineHeight: 26,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  BigTitle: text({
    marginTop: 4,
    fontSize: 20,
    fontWeight: '600',
    lineHeight: 28,
    textAlign: 'center',
    color: tokens['common-blue'],
  }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 21, textAlign: 'center', color: tokens['common-secondary'] }),
  Buttons: view({ gap: 8, paddingTop: 24, paddingBottom: 8, paddingHorizontal: 32 }),
}))

const small = { img: published, size: { width: 142, height: 142 } }
/**
 * An empty `bigTitle` leaves its line out.
 */
const looks = {
  success: { ...small, title: '职位发布成功', bigTitle: '', words: '系统会为这个职位智能邀约匹配的人才，帮你约聊。' },
  upgrade: {
    img: invited,
    size: { width: 335, height: 123 },
    title: '升级企业会员',
    bigTitle: '可享专属职位智能邀约特权',
    words: '职位已发布成功',
  },
  free: {
    ...small,
    title: '限免职位发布成功',
    bigTitle: '',
    words: '升级招聘会员可开启专属智能邀约系统帮你约聊匹配人才',
  },
}

/** A position is published. It can have talents invited to it, which takes a membership. */
export const PublishResultDialog = observer(function PublishResultDialog() {
  const { result } = usePublishStore()
  return result ? <ResultSheet {...result} /> : null
})

/**
 * Apart from the observer above, so that its state begins anew when a result appears after none:
 * open, with nothing chosen.
 */
function ResultSheet({ free_job }: PublishResult) {
  const store = usePublishStore()
  const [isOpen, setOpen] = useState(true)
  // A ref, since a choice must count at once, before the next drawing, and must still be readable
  // in `end`.
  const next = useRef<() => unknown>(undefined)
  // What was chosen first counts.
  const close: Close = callback => {
    // While an adviser is being asked the other buttons still work. If 升级会员 is tapped meanwhile,
    // the adviser's later call ends here and does not lead elsewhere.
    if (next.current) return
    next.current = callback
    setOpen(false)
  }
  const end = () => {
    // Clearing the result takes this sheet out of the tree. The callback comes after it, and is
    // missing if the modal goes without a choice.
    store.update({ result: undefined })
    next.current?.()
  }
  // Its sending state marks the adviser's button alone.
  const adviser = useSending(() => askForAdviser(store, close))
  const isMember = memberKindOf(store) === 'recruitmentMem'
  // Membership outranks the free position: a member with `free_job` true sees `success`, while
  // others see `free` or, with it false, `upgrade`.
  const { img, size, title, bigTitle, words } = looks[isMember ? 'success' : free_job ? 'free' : 'upgrade']
  return (
    <Settling>
      <PopupModal
        visible={isOpen}
        titleStyle={low}
        onClose={() => closeByMask(store, close)}
        onDismiss={end}
        footer={
          <Buttons>
            <Button type="button_xl_block_blue_round" onClick={() => goOnAfterChoice(store, close)}>
              {isMember ? '保留智能邀约' : '升级会员'}
            </Button>
            {isMember ? (
              <Button type="button_xl_block_gray_round" onClick={() => declineInvitations(store, close)}>
                暂不需要
              </Button>
            ) : (
              <Button type="button_xl_block_gray_round" sending={adviser.isSending} onClick={adviser.send}>
                咨询专属顾问
              </Button>
            )}
          </Buttons>
        }
      >
        <Scroll contentContainerStyle={content}>
          <Image source={img} style={size} />
          <Title accessibilityRole="header">{title}</Title>
          {bigTitle ? <BigTitle>{bigTitle}</BigTitle> : null}
          <Words>{words}</Words>
        </Scroll>
      </PopupModal>
    </Settling>
  )
}

// Holds the cross alone.
const low = { height: 40 }
const content = { alignItems: 'center', paddingHorizontal: 20 } as const
