/*
 * Draws a small tag that opens ProfileContactDialog with the call status and the contact ways of
 * the member. The status and the ways come from two hooks, and the tag holds only whether the
 * dialog is open.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { ProfileContactDialog } from '@/page/profile/contact/ProfileContactDialog'
import { useContactWays } from '@/page/profile/contact/useContactWays'
import { usePhoneCall } from '@/page/profile/contact/usePhoneCall'

const { Tag, Words } = makeParts(tokens => ({
  Tag: touchable({
    height: 22,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ fontSize: 12, lineHeight: 16, color: tokens['common-blue'] }),
}))

/**
 * The tag is 22 high, so 10 above and 10 below give a touch area 42 high without changing the
 * layout.
 */
const aroundTag = { top: 10, bottom: 10, left: 4, right: 4 }

/** Leads to the contact ways from among the tags. */
export function ContactTag() {
  const { status, call } = usePhoneCall()
  const ways = useContactWays()
  const [isOpen, setOpen] = useState(false)
  // Either a call status or a single way is enough for the tag to appear. The check stands below
  // the hooks because React needs them called in the same order on every render.
  if (!status && ways.length === 0) return null
  return (
    <>
      <Tag hitSlop={aroundTag} onPress={() => setOpen(true)}>
        <Words>联系方式</Words>
      </Tag>
      <ProfileContactDialog
        visible={isOpen}
        onClose={() => setOpen(false)}
        virtualPhoneStatus={status}
        onCall={call}
        ways={ways}
      />
    </>
  )
}
