/*
 * Lets a member write a description in a full-screen modal that keeps its own draft. The draft
 * starts from the description given and goes back through onSave, or is dropped through onClose. A
 * route parameter chooses between two layouts, which differ in headings but share the input and
 * its checks. The panel does not close itself after saving; whoever shows it has to take it away.
 */
import { useEffect, useRef, useState } from 'react'
import {
  Keyboard,
  KeyboardAvoidingView,
  Modal,
  ScrollView,
  type StyleProp,
  TextInput,
  type ViewStyle,
} from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { askToLeave } from '@/core/form/useLeave'
import { toast } from '@/core/message/toast'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { isOneCharacter } from '@/page/profile/edit/description/descriptionText'

const route = record({ can_talk_collection_ab: words })

interface Props {
  description?: string
  style?: StyleProp<ViewStyle>
  onClose: () => void
  onSave: (description: string) => void
}

const { Panel, Heading, Tip, Input } = makeParts(tokens => ({
  Panel: part(KeyboardAvoidingView, { flex: 1, backgroundColor: tokens['bg-card'] }),
  Heading: text({ marginTop: 16, fontSize: 26, lineHeight: 36, fontWeight: 'bold', color: tokens['common-primary'] }),
  Tip: text({ marginTop: 6, fontSize: 15, lineHeight: 22, color: tokens['common-tertiary'] }),
  Input: part(TextInput, {
    minHeight: 240,
    marginTop: 20,
    padding: 0,
    fontSize: 16,
    lineHeight: 26,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
}))

const margins = { paddingHorizontal: 20, paddingBottom: 50 }

/** Asks for the description alone, over a step of the profile. */
export function DescribeExpPanel({ description = '', style, onClose, onSave }: Props) {
  const { tokens } = useTheme()
  const scroll = useRef<ScrollView>(null)
  // The description is read at the first mount alone. A later change of the prop does not reach
  // the draft, but it does move what leaving compares with.
  const [written, write] = useState(description)
  // Dragging or typing may leave the page scrolled down, so it returns to the top once the
  // keyboard has gone. The listener is removed with the panel.
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => scroll.current?.scrollTo({ y: 0 }))
    return () => listener.remove()
  }, [])

  // For A the title stands in the bar; for any other value, or none, the bar is blank and a large
  // heading with a tip opens the page.
  const isOlderLayout = useRoute(route).can_talk_collection_ab === 'A'
  // The back button and the system's request to close both come here. Text equal to the original
  // closes at once, anything else asks first.
  const leave = () => (written === description ? onClose() : askToLeave(onClose))
  // A text that isOneCharacter rejects brings a toast, and the panel stays open with the draft
  // intact.
  const save = () => (isOneCharacter(written) ? toast('请填写有效信息') : onSave(written))
  return (
    <Modal visible transparent animationType="slide" statusBarTranslucent onRequestClose={leave}>
      <Panel behavior="padding" style={style}>
        <TitleBar
          title={isOlderLayout ? '经历描述' : ''}
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={
            <Button type="button_s_exact_blue_round" style={{ marginRight: 6 }} onClick={save}>
              保存
            </Button>
          }
        />
        <ScrollView
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={margins}
        >
          {isOlderLayout ? null : (
            <>
              <Heading>描述一下这段经历</Heading>
              <Tip>描述超过30个字，被推荐的概率会提升37%</Tip>
            </>
          )}
          <Input
            multiline
            accessibilityLabel="经历描述"
            value={written}
            onChangeText={write}
            placeholder="做过什么，做成了什么"
            placeholderTextColor={tokens['common-tertiary']}
          />
        </ScrollView>
      </Panel>
    </Modal>
  )
}
