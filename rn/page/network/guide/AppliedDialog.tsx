/*
 * Shows, after a request, the companies that the new friend would bring, placed around the
 * member's own avatar. The store decides: isAppliedShown opens and closes the dialog through its
 * ref, and both the button and a tap on the mask call continueAdding, which sets the flag back.
 * NewCompanies only draws what it is handed.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { Image } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Dialog, type DialogHandle } from '@/components/overlay/Dialog'
import { dialogTitle } from '@/components/overlay/dialogTexts'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'
import { square } from '@/components/scale/square'
import type { GuideStore } from '@/page/network/guide/GuideStore'
import type { AppliedDialogData } from '@/page/network/guide/guideApi'
import companies from '@/resource/network/guide/companies.png'

const { Content, Title, Line, Count, Stage, Company, Name, People } = makeParts((tokens, isDark) => ({
  Content: view({ alignItems: 'center', paddingTop: 24, paddingBottom: 36 }),
  Title: dialogTitle(tokens, { marginBottom: 8 }),
  Line: text({ marginBottom: 12, fontSize: 14, color: isDark ? tokens['common-secondary'] : '#999999' }),
  Count: text({ color: isDark ? tokens['common-blue'] : '#3B7AFF' }),
  Stage: view({ width: pt(335), height: pt(241) }),
  Company: view({ position: 'absolute', alignItems: 'center', width: pt(100) }),
  Name: text({ marginTop: 2, fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
  People: text({ fontSize: 11, lineHeight: 15, color: tokens['common-secondary'] }),
}))

/**
 * Places for up to four companies, in the units of the 335 by 241 stage and filled in this order.
 * left and top are the corner of the avatar, not of the 100 wide box around it. The tops also
 * serve as React keys, so they must stay distinct.
 */
const slots = [
  { size: 54, top: 171, left: 58 },
  { size: 42, top: 129, left: 254 },
  { size: 42, top: 27, left: 58 },
  { size: 31, top: 11, left: 211 },
]

/**
 * The same size as Stage, so that the stretched picture and the slot coordinates share one scale.
 */
const whole = { width: pt(335), height: pt(241) }
/**
 * Centred across the stage: (335 - 62) / 2 is 136.5, rounded to 137.
 */
const own = { position: 'absolute', top: pt(88), left: pt(137), ...square(pt(62)) } as const

/** A request is out: whom its person will bring. */
export const AppliedDialog = observer(({ store }: { store: GuideStore }) => {
  // Read during the render, so that the observer follows these fields; NewCompanies is no observer
  // and gets plain values.
  const { isAppliedShown, appliedDialogData, user_info, continueAdding } = store
  const dialog = useRef<DialogHandle>(null)
  // The dialog is opened by calls on its handle, not by a prop, so the flag is carried over after
  // each change. The first run with false merely hides it.
  useEffect(() => {
    if (isAppliedShown) dialog.current?.show()
    else dialog.current?.hide()
  }, [isAppliedShown])
  return (
    <Dialog
      ref={dialog}
      dialogData={{
        contentReplaceAll: 1,
        hideCloseIcon: 1,
        confirmText: '继续添加',
        confirmStyle: 'button_xl_block_blue_round',
        onConfirmClick: continueAdding,
        onMaskClick: continueAdding,
        renderDialogContent: () => <NewCompanies found={appliedDialogData} avatar={user_info.avatar_src} />,
      }}
    />
  )
})

function NewCompanies({ found, avatar }: { found?: AppliedDialogData; avatar?: string }) {
  // Until the data is there, the count reads 4 and no company is drawn.
  const { company_infos = [], company_num = 4 } = found ?? {}
  return (
    <Content>
      <Title accessibilityRole="header">申请成功</Title>
      <Line>
        结成好友后可获得<Count>{company_num}</Count>家公司人脉
      </Line>
      <Stage>
        <Image source={companies} resizeMode="stretch" style={whole} />
        <Avatar uri={avatar} shape="round" style={own} />
        {slots.map(({ size, top, left }, index) => {
          // Companies beyond the four slots are not drawn, and a slot without one stays empty. The
          // box is shifted to centre its text under the avatar: for the first slot 58 - (50 - 27)
          // gives 35, and the middle of the box, 85, equals 58 + 27.
          const company = company_infos[index]
          return company ? (
            <Company key={top} style={{ top: pt(top), left: pt(left - (50 - size / 2)) }}>
              <Avatar uri={company.logo} shape="round" style={square(pt(size))} />
              <Name numberOfLines={1}>{company.cname}</Name>
              <People numberOfLines={1}>{`可结识${company.cnum ?? 0}人`}</People>
            </Company>
          ) : null
        })}
      </Stage>
    </Content>
  )
}
