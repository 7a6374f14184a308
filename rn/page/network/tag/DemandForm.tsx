/*
 * Draws the form for a demand that its parent owns: every change makes a new demand and goes up
 * through `onChange`, and the parent must hand it back for the form to show it. The only state
 * here is the text of a tag still being typed. Tags from the chips and typed ones both end in
 * `toggle`, which keeps each text at most once. Sending is left to the parent, with the button
 * showing whether the demand is complete.
 */
import { useState } from 'react'
import { TextInput } from 'react-native'
import { Button } from '@/components/button/Button'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { type Demand, isComplete, longestDemand, type PickedTag } from '@/page/network/tag/submitAiTag'

interface Props {
  demand: Demand
  offered: readonly string[]
  isSending: boolean
  /**
   * Gets the whole demand, not just the changed field.
   */
  onChange: (demand: Demand) => void
  onSubmit: () => void
}

const { Form, Heading, Box, Input, Count, Own } = makeParts(tokens => ({
  Form: scrollView({ flexGrow: 0, paddingHorizontal: 16 }),
  Heading: text({ marginTop: 20, marginBottom: 10, fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
  Box: view({ paddingHorizontal: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Input: part(TextInput, { width: '100%', height: 44, padding: 0, fontSize: 15, color: tokens['common-primary'] }),
  Count: text(
    { marginTop: 6, fontSize: 12, textAlign: 'right', color: tokens['common-tertiary'] },
    { over: { color: tokens['common-red'] } },
  ),
  Own: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 }),
}))

const identities = [
  { value: 1, label: '我提供服务' },
  { value: 2, label: '我找服务' },
  { value: 3, label: '我在招人' },
  { value: 4, label: '我看机会' },
]
const buttonPlace = { marginTop: 24 }
const wide = { flex: 1 }

/** A line, a role and at least one tag, offered or written by the member. */
export function DemandForm({ demand, offered, isSending, onChange, onSubmit }: Props) {
  const { tokens } = useTheme()
  // Not part of the demand until it is added: a text left in this field is not sent.
  const [own, type] = useState('')
  const { one_word_demand, identity, tags } = demand
  // Blanks at the ends do not count, though they stay in the field. The counter turns red only
  // above the limit, and typing is not stopped there.
  const length = one_word_demand.trim().length
  const isPicked = (word: string) => tags.some(({ tag_text }) => tag_text === word)
  // Tags are compared by text alone. With A and B picked, toggling A leaves B, and toggling A
  // again gives B, A. The order matters, because the first tag is the one the member is led to
  // after sending.
  const toggle = (tag: PickedTag) =>
    onChange({
      ...demand,
      tags: isPicked(tag.tag_text) ? tags.filter(({ tag_text }) => tag_text !== tag.tag_text) : [...tags, tag],
    })
  // A tag that is already picked is left alone, since `toggle` would take it off. Typing the text
  // of an offered tag picks that one and does not mark it as custom. The field is emptied in every
  // case, also when it held only blanks.
  const addOwn = () => {
    const tag_text = own.trim()
    if (tag_text && !isPicked(tag_text)) toggle({ tag_text, is_custom: !offered.includes(tag_text) })
    type('')
  }
  // The chips are the offered tags followed by picked ones not among them: offered A, B and picked
  // B, C give A, B, C. A tag of the member's own therefore disappears from the chips once it is
  // taken off.
  const picked = tags.map(({ tag_text }) => tag_text)
  return (
    <Form keyboardShouldPersistTaps="handled">
      <Box>
        <Input
          accessibilityLabel="需求"
          placeholder="例如：找做过海外渠道的朋友聊聊"
          placeholderTextColor={tokens['common-tertiary']}
          value={one_word_demand}
          onChangeText={text => onChange({ ...demand, one_word_demand: text })}
        />
      </Box>
      <Count over={length > longestDemand}>{`${length}/${longestDemand}`}</Count>

      <Heading>你的身份</Heading>
      <ChoiceChips
        size="m"
        isSingle
        accessibilityLabel="你的身份"
        options={identities}
        chosen={[identity]}
        onToggle={identity => onChange({ ...demand, identity })}
      />

      <Heading>对方的标签</Heading>
      <ChoiceChips
        size="m"
        options={[...new Set([...offered, ...picked])]}
        chosen={picked}
        onToggle={word => toggle({ tag_text: word })}
      />
      <Own>
        <Box style={wide}>
          <Input
            accessibilityLabel="自己的标签"
            placeholder="没有合适的？自己写一个"
            placeholderTextColor={tokens['common-tertiary']}
            value={own}
            onChangeText={type}
            onSubmitEditing={addOwn}
          />
        </Box>
        <Button type="button_m_exact_gray_round" onClick={addOwn}>
          添加
        </Button>
      </Own>
      <Button
        // Pressed too early it says nothing, but the press is counted.
        type={isComplete(demand) ? 'button_xl_block_blue_round' : 'button_xl_block_gray_round'}
        sending={isSending}
        onClick={onSubmit}
        style={buttonPlace}
      >
        提交
      </Button>
    </Form>
  )
}
