/*
 * Takes the member's true name, and optionally a new picture, as one step of the registration. The
 * name and picture live in a RealNameStore, which is filled on mount and then changed by typing
 * and by the host's broadcasts; observer redraws the page when they change. The button saves the
 * name through the store and ends the step, which happens only after a successful save or when an
 * empty name is allowed.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showActionSheet } from '@/core/message/showActionSheet'
import { toast } from '@/core/message/toast'
import { leavingPages } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { finishCurrentStep } from '@/core/share/workflow'
import { useTapOnce } from '@/core/util/useTapOnce'
import { RealNameStore } from '@/page/profile/edit/field/RealNameStore'
import { RealNameInput } from '@/page/profile/edit/RealNameInput'

/**
 * Adds the field to the shared context type. It is optional, so code that reads it has to cope
 * with undefined.
 */
declare module '@/core/page/PageContext' {
  interface PageContextValue {
    /** The group of the registration's experiment. */
    pageAB?: string
  }
}

/**
 * Inside another page the side padding is 14 instead of 24.
 */
const { Content, Title, SubTitle, Photo, PhotoHint, Name, Foot } = makeParts(tokens => ({
  Content: scrollView(
    { paddingTop: 24, paddingHorizontal: 24, paddingBottom: 24 },
    { within: { paddingHorizontal: 14 } },
  ),
  Title: text({ fontSize: 24, lineHeight: 34, fontWeight: 'bold', color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Photo: touchable({ alignItems: 'center', alignSelf: 'center', marginTop: 40 }),
  PhotoHint: text({ marginTop: 10, fontSize: 13, color: tokens['common-link'] }),
  Name: view({ marginTop: 24, paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: tokens['common-border'] }),
  Foot: view({ marginTop: 48 }),
}))

interface Props {
  realNameStore?: RealNameStore
  /** The page around it has the title bar, and says what this is about. */
  isWithin?: boolean
}

/** A step of the registration: the true name. */
const RealNameStepPage = observer(({ realNameStore: given, isWithin = false }: Props) => {
  const context = usePageContext()
  const { react_id, pageAB } = context
  const { tokens } = useTheme()
  // The function runs on the first render only, which keeps one store for the life of the
  // component. A realNameStore passed in later is not taken up.
  const [store] = useState(() => given ?? new RealNameStore())
  const { realname = '', avatar } = store
  // An absent pageAB also makes the name compulsory; only exp2 lets it be left out.
  const mustInput = pageAB !== 'exp2'

  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => void store.init(context), [])
  // Both addresses must be there, so news without a picture leaves the one in the store alone.
  useBroadcast(userInfoChanged, ({ avatar, avatar_src }) => {
    if (avatar && avatar_src) store.updateAvatar({ avatar, avatar_src })
  })

  const changePhoto = useTapOnce(() =>
    showActionSheet(react_id, ['拍照上传', '从相册中选择'], index => {
      // The sheet counts from 0 and the host from 1: index 0 asks for the camera with 1, index 1
      // for the album with 2. Any other index does nothing.
      if (index === 0 || index === 1) KeltoNative.upload_avatar?.(index === 0 ? 1 : 2)
    }),
  )
  const { isSending, send: goOn } = useSending(async () => {
    // A name of spaces counts as empty. In exp2 an empty name skips the save and goes straight on
    // to end the step.
    const isEmpty = realname.trim() === ''
    if (isEmpty && mustInput) return toast('请填写姓名')
    // The store answers false when the name was not saved, and the member stays on the page with
    // the name still there.
    if (!isEmpty && !(await store.save())) return
    // Who has left meanwhile has ended it already.
    if (!leavingPages().has(react_id)) finishCurrentStep(react_id)
  })

  // While a save is running onChangeText drops what is typed, so the name on the screen stays the
  // one being saved. Within another page the title bar and both headings are left out.
  return (
    <Page showTitleBar={!isWithin} wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <Content within={isWithin} keyboardShouldPersistTaps="handled">
        {isWithin ? null : (
          <>
            <Title>填写真实姓名</Title>
            <SubTitle>真实姓名让同事和同行更容易找到你</SubTitle>
          </>
        )}
        <Photo activeOpacity={0.8} accessibilityLabel="更换头像" onPress={changePhoto}>
          <Avatar shape="round" uri={avatar} size={96} />
          <PhotoHint>更换头像</PhotoHint>
        </Photo>
        <Name>
          <RealNameInput
            big
            value={realname}
            onChangeText={name => isSending || store.setName(name)}
            placeholder={mustInput ? '姓名（必填）' : '姓名'}
            pingV2EventNamePre="RealNameStep"
            req={context.req}
          />
        </Name>
        <Foot>
          <Button type="button_xl_block_blue_round" sending={isSending} onClick={goOn}>
            下一步
          </Button>
        </Foot>
      </Content>
    </Page>
  )
})

export default RealNameStepPage
