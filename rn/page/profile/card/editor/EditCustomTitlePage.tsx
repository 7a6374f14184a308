/*
 * A page with a single input for the title, which it saves by itself and not as part of the card's
 * draft. The route brings the present title; a save sends the new one, announces the change and
 * then closes the page, in that order. A card open below shows the new title without being saved.
 */
import { useEffect, useRef, useState } from 'react'
import { TextInput } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { basicInfoChanged } from '@/core/events/userInfoChanged'
import { useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { saveCardFields } from '@/page/profile/edit/field/saveCardFields'

const route = record({ custom_title: words })

const { Box, Input, Hint } = makeParts(tokens => ({
  Box: view({ margin: 16, paddingHorizontal: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Input: part(TextInput, { height: 52, paddingVertical: 0, fontSize: 17, color: tokens['common-primary'] }),
  Hint: text({ marginHorizontal: 16, fontSize: 13, lineHeight: 20, color: tokens['common-tertiary'] }),
}))

/** What a member wants to be called in the place of company and position. */
export default function EditCustomTitlePage() {
  const context = usePageContext()
  const { tokens } = useTheme()
  // Stays the measure of what counts as a change. Without a title in the route it is the empty
  // string, so the first letter typed is a change.
  const { custom_title: before = '' } = useRoute(route)
  // The state takes the route's title only at the first draw; later draws do not overwrite what is
  // being typed.
  const [title, write] = useState(before)
  const input = useRef<TextInput>(null)
  // Compared as typed, while the save sends the title trimmed: a space added at the end already
  // counts as a change here.
  const leave = useLeave(title !== before)
  // Runs once after the first draw, when the ref has been filled.
  useEffect(() => input.current?.focus(), [])

  // Serves the button and the keyboard's submit key alike. The input is locked while isSending, so
  // the text on the screen stays the text that was sent.
  const { isSending, send: save } = useSending(async () => {
    // Without a reply the member has taken a doubtful title back.
    const reply = await saveCardFields({ custom_title: title.trim() }, 'EditCustomTitlePage', context)
    // The page stays open with the text as typed. An error thrown by saveCardFields also ends
    // here, before the event and the closing, so a refused title can be corrected and sent again.
    if (!reply) return
    // The event carries no fields: it says that something has changed, not what.
    basicInfoChanged.send({})
    goBack(context.react_id, 0, '保存成功')
  })
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={
        <TitleBar
          title="自定义头衔"
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={<RightButton onPress={save}>保存</RightButton>}
        />
      }
    >
      <Box>
        <Input
          ref={input}
          accessibilityLabel="自定义头衔"
          value={title}
          editable={!isSending}
          onChangeText={write}
          onSubmitEditing={save}
          placeholder="请填写头衔"
          placeholderTextColor={tokens['common-tertiary']}
        />
      </Box>
      <Hint>显示在你的名字旁边。不填写时，显示公司和职位。</Hint>
    </Page>
  )
}
